/*
 * Fills a skill icon through UI_HeroInfo_SkillElem_Script.ShowIcon, so that it gets the same
 * sprite and background as the icon there, and writes name and level into one label.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>A skill's icon over its name and level.</summary>
public sealed class UI_HeroInfo_SkillLearnElem_Script : Component
{
    public required Image skillSpriteImg, skillBgImg;
    public required Label botTmp;

    public void Activate_Func(SkillType skillType, int lv)
    {
        UI_HeroInfo_SkillElem_Script.ShowIcon(skillType, skillSpriteImg, skillBgImg);
        botTmp.Text = $"{Texts.GetLcz_SkillName_Func(skillType)} {Lcz.Level(lv)}";
    }
}
