/*
 * Shows one skill icon with its lock, level and selection marks. Activate_Func draws all but the
 * level number, which SetLv_Func writes; SetLv_Func also sets the lock again, so of the two the
 * later call decides whether the icon looks locked. A tap is handed to UI_HeroInfo_Manager.
 * ShowIcon is static because the learn pop-up draws its icon with it too.
 */
using static Driftward.Game.ScreenServices;
using HeroSkillType = Driftward.Game.Skill_Hero_Script.HeroSkillType;

namespace Driftward.Game;

/// <summary>The icon of a hero's active or passive skill. A tap opens its description.</summary>
public sealed class UI_HeroInfo_SkillElem_Script : Component, IWhichOne
{
    public required HeroSkillType heroSkillType;
    public required Node selectedObj, skillLvGroupObj;
    /// <summary>Shown while the skill is locked.</summary>
    public required Node[] unlockGroupObjArr;
    public required Image elementBgImg, skillIconImg;
    public required Label skillLvTmp, unlockConditionTmp, nameTmp;

    /// <summary>
    /// The lock has no field of its own: it is read back from the first lock object, so the array
    /// needs at least one entry, and SetLock_Func has to keep them alike.
    /// </summary>
    public bool IsLock => unlockGroupObjArr[0].Shown;
    public HeroSkillType GetHeroSkillType => heroSkillType;

    public void Activate_Func(SkillType skillType, bool isLock, bool isPrintName, bool isSetLvObj)
    {
        ShowIcon(skillType, skillIconImg, elementBgImg);
        SetLock_Func(isLock);
        SelectCancel_Func();
        nameTmp.Text = isPrintName ? Texts.GetLcz_SkillName_Func(skillType) : "";
        skillLvGroupObj.Shown = isSetLvObj;
        unlockConditionTmp.SetLcz_Func(
            GameDataKeys.Localize_UISkillUnlockLv, Data.skill.GetSkillUnlockConditionLv_Func(HeroSkillType.Passive, 1));
    }

    /// <param name="lv">0 locks the icon.</param>
    public void SetLv_Func(int lv)
    {
        SetLock_Func(lv <= 0);
        skillLvTmp.SetText_Func(lv);
    }

    public void SetLock_Func(bool isLock)
    {
        foreach (var obj in unlockGroupObjArr) obj.Shown = isLock;
        skillLvTmp.Node.Shown = !isLock;
    }

    public void Selected_Func(bool repeat) => selectedObj.Shown = !repeat;

    public void SelectCancel_Func() => selectedObj.Shown = false;

    public void CallBtn_Selected_Func() => UI_HeroInfo_Manager.Instance.SelectedSkillElem_Func(this);

    internal static void ShowIcon(SkillType skillType, Image iconImg, Image bgImg)
    {
        bool hasIcon = Data.skill.TryGetSkillIconSprite_Func(skillType, out var spriteData);
        // Without a sprite the image is emptied and the background turns white, so a reused icon
        // keeps nothing of the skill it showed before.
        iconImg.SetNativeSize_Func(hasIcon ? spriteData!.sprite : null);
        bgImg.Color = hasIcon ? spriteData!.GetBgColor : Color.White;
    }
}
