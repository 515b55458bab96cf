/*
 * Builds three skill pop-ups, each a Kit.PopUp whose nodes go to a script on its root, with the
 * taps wired to that script afterwards. Description lists a text per skill level, Learn shows the
 * gain and the costs before the player agrees, and Learned shows the stats gained. Learn and
 * Learned share SkillLabel for the framed icon and the line under it.
 */
using static Driftward.Content.HeroWidgets;

namespace Driftward.Content;

/// <summary>The pop-ups that describe a skill, ask whether to learn it and celebrate it.</summary>
internal static class SkillPopUps
{
    public static UI_HeroInfo_SkillInfo_Script Description(Node parent)
    {
        var popUp = Kit.PopUp(parent, "SkillInfo", height: 1100, width: 980, Tone.Purple);
        // Four cards fit: 4 × 204 + 3 × 12 = 852 of 860. A higher MaxSkillLv needs a taller column
        // and pop-up.
        var column = Kit.Column(popUp.Body, 868, 860, gap: 12).Top(64);
        // ToArray is needed because rows is read twice below; a lazy query would add a second set
        // of cards to the column.
        var rows = Enumerable.Range(1, DataBase_Manager.Skill.MaxSkillLv).Select(level =>
        {
            var card = Kit.Card(column, 868, 204);
            var tag = Kit.Inset(card, 132, 132).Left(24, 6);
            return (
                Level: Kit.InkText(tag, 40, 120).Saying(GameDataKeys.Localize_UILvValue, level),
                Text: Kit.InkText(card, 38, 0).AlignedLeft().Stretched(180, 16, 28, 28));
        }).ToArray();

        // The first row's level label is skipped, so the two arrays are one apart: descLvTmpArr[0]
        // is the label of level 2, whose text is descTmpArr[1].
        var panel = popUp.Root.Add(new UI_HeroInfo_SkillInfo_Script
        {
            groupObj = popUp.Group, nameTmp = popUp.Title, heroSkillTypeTmp = Kit.InkText(popUp.Body, 44, 0).TopBand(56),
            descTmpArr = [.. rows.Select(row => row.Text)], descLvTmpArr = [.. rows.Skip(1).Select(row => row.Level)],
        });
        popUp.ClosesBy(panel.CallBtn_Close_Func);
        return panel;
    }

    public static UI_HeroInfo_SkillLearn_Script Learn(Node parent)
    {
        var popUp = Kit.PopUp(parent, "SkillLearn", height: 1060, width: 1000, Tone.Purple);
        var showcase = Kit.Showcase(popUp.Body, 380, Palette.Purple);
        // The icon is drawn on this button's face, so a tap on it reaches CallBtn_SkillElem_Func.
        var skill = Kit.Tappable(showcase, "AboutSkill", 220, 220).Top(40);
        var label = SkillLabel(showcase, skill.Face);
        Kit.Icon(skill.Face, "icons/symbols/info", 72).TopRight(-24, -20);

        var gain = Kit.Inset(popUp.Body, 0, 0).TopBand(96, 404);
        Kit.Icon(gain, "icons/stats/power", 72).Left(24);
        Kit.Icon(gain, "icons/symbols/upgrade", 64).Right(24);
        // Costs makes its last counter .78 as wide, so a width of 296 just fits: 296 + 296 +
        // 230.88 and two gaps of 32 come to 886.88 of 888.
        var costs = Kit.Row(popUp.Body, 888, 80, gap: 32).Top(592, 10);
        var cancel = Kit.Button(popUp.Footer, "Cancel", Tone.Blue, 320, 136);
        var okay = Kit.Button(popUp.Footer, "Learn", Tone.Yellow, 420, 136).Shining();

        var learn = popUp.Root.Add(new UI_HeroInfo_SkillLearn_Script
        {
            groupObj = popUp.Group, titleTmp = popUp.Title, learnElemClass = label, closeBtnTmp = cancel.Label, OkayBtnTmp = okay.Label,
            powerTmp = Kit.InkText(gain, 44, 400).AlignedLeft().Left(112),
            powerValueTmp = Kit.InkText(gain, 52, 240).AlignedRight().Right(100).Tinted(GainColor),
            ingredientTmp = Caption(popUp.Body, 532), ingredientDataArr = Costs(costs, 296),
        });
        skill.Clicked += learn.CallBtn_SkillElem_Func;
        cancel.Clicked += learn.CallBtn_Cancel_Func;
        okay.Clicked += learn.CallBtn_Okay_Func;
        // Dismissing the pop-up counts as Cancel, so only the Learn button reaches
        // CallBtn_Okay_Func.
        popUp.ClosesBy(learn.CallBtn_Cancel_Func, hasCross: false);
        return learn;
    }

    public static UI_HeroInfo_SkillLearnResult_Script Learned(Node parent)
    {
        var popUp = Kit.PopUp(parent, "SkillLearned", height: 900, ribbon: Tone.Red);
        var showcase = Kit.Showcase(popUp.Body, 380, Palette.Yellow);
        // A plain box takes the place of Learn's button, so the icon has no tap of its own here.
        var label = SkillLabel(showcase, Kit.Box(showcase, "skill", 220, 220).Top(40));
        Kit.Sparkles(showcase, 600, 300);
        Kit.Confetti(Kit.Box(popUp.Panel, "burst").Top(200));

        // The column must have its width before Gains runs, since the rows copy it. They take 4 ×
        // 72 + 3 × 8 = 312 of its 320.
        var result = popUp.Root.Add(new UI_HeroInfo_SkillLearnResult_Script
        {
            groupObj = popUp.Group, lvUpTmp = popUp.Title, closeDescTmp = popUp.Hint, elemClass = label,
            statGainInfo = Gains(Kit.Column(popUp.Body, 808, 320, gap: 8).Top(404)),
        });
        popUp.ClosesBy(result.CallBtn_Close_Func, hasCross: false);
        // The panel takes the taps that land on it, so they don't reach the button outside; this
        // one lets a tap on the body close the pop-up too.
        popUp.Body.Add(new Button()).Clicked += result.CallBtn_Close_Func;
        return result;
    }

    /// <summary>
    /// The frame and icon go on the spot the caller picks, while the text and the script go on the
    /// showcase. Both callers pass a spot of 220, the size used for the frame.
    /// </summary>
    private static UI_HeroInfo_SkillLearnElem_Script SkillLabel(Node showcase, Node spot)
    {
        var (frame, icon) = SkillIcon(spot, 220);
        return showcase.Add(new UI_HeroInfo_SkillLearnElem_Script
        {
            skillBgImg = frame, skillSpriteImg = icon, botTmp = Kit.InkText(showcase, 52, 0).BottomBand(80, 20, 16),
        });
    }
}
