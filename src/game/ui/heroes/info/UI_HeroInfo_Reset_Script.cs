/*
 * Shows what a hero's levels would give back and, once the player agrees, resets the hero and
 * hands that refund over. Activate_Func works out the refund for the hero's level at that moment
 * and keeps it with the hero's key until Deactivate_Func clears both. CallBtn_Okay_Func reaches
 * OnReset_Func directly when the reset is free, or else through the confirm popup, which gets the
 * price and the callback. SyncResetPackage_Func redraws the price and the package button, and can
 * be called again while the panel is open.
 */
using static Driftward.Game.GameDataKeys;
using static Driftward.Game.ScreenServices;
using ConfirmType = Driftward.Game.UI_ConfirmPopUp_Manager.ConfirmType;

namespace Driftward.Game;

/// <summary>Sets a hero back to level 1 and hands back all that its levels cost, for diamonds or, with the package, for nothing.</summary>
public sealed class UI_HeroInfo_Reset_Script : Component
{
    private const string PackageKey = "Pack_HeroInfo_LVReset1";

    public required Node groupObj, elemGroupTrf, lvResetPackageBtnObj;
    public required Image gradeImg;
    public required Label titleTmp, gradeTmp, currentLvTmp, refundTmp;
    public required Label descTmp, closeBtnTmp, okayBtnTmp, refundCostTmp, lvResetPackageBtnTmp;

    private readonly List<UI_ItemElem_Common_Script> elemClassList = [];
    private int userHeroKey = -1;
    private DataBase_Manager.Hero.LvCostData refundData;

    private static bool IsFree => User.common.GetLvResetFree_Func();
    private static int Price => Tuning.Count(Define_HEROINFO_LVREFUNDCOST);

    public void Init_Func() => Deactivate_Func();

    public void Activate_Func(int userHeroKey)
    {
        var hero = OwnedHero(userHeroKey);
        (this.userHeroKey, refundData) = (userHeroKey, Data.hero.GetLvRefundValue_Func(hero.level));
        // Must be shown before SyncResetPackage_Func runs below, because that method returns at
        // once while the group is hidden.
        groupObj.Shown = true;

        gradeImg.SetNativeSize_Func(Data.ui.GetHeroGradeIconSprite_Func(hero.heroGrade));
        gradeTmp.Text = Texts.GetLcz_Func(hero.heroGrade);
        currentLvTmp.SetText_Func(hero.level, isContainComma: false);
        elemClassList.AddRange(refundData.Items().Select(item => UI_ItemElem_Common_Script.Activate_Func(item, elemGroupTrf)!));

        titleTmp.SetLcz_Func(Localize_UILvReset);
        refundTmp.SetLcz_Func(Localize_UILvResetRefundWealth);
        descTmp.SetLcz_Func(Localize_UILvResetDesc);
        closeBtnTmp.SetLcz_Func(Localize_UIClose);
        okayBtnTmp.SetLcz_Func(Localize_UIOkay);
        SyncResetPackage_Func();
    }

    public void Deactivate_Func()
    {
        elemClassList.CloseAll(elem => elem.Deactivate_Func());
        (userHeroKey, refundData) = (-1, default);
        groupObj.Shown = false;
    }

    public void SyncResetPackage_Func()
    {
        if (!groupObj.Shown) return;

        refundCostTmp.Text = IsFree ? Lcz.Text(Localize_UIFree) : Price.ToString_Func();
        lvResetPackageBtnObj.Shown = !IsFree;
        lvResetPackageBtnTmp.SetLcz_Func(Localize_PackFullScreen1);
    }

    public void CallBtn_Okay_Func()
    {
        // Read again at the press, so a reset that became free while the panel was open skips the
        // popup.
        if (IsFree) OnReset_Func();
        else UI_ConfirmPopUp_Manager.Instance.Activate_Immediately_Func(ConfirmType.HeroLvReset, Price, OnReset_Func);
    }

    public void CallBtn_Close_Func() => Deactivate_Func();

    public void CallBtn_LvResetPackage_Func() => UI_Package_Manager.Instance.Activate_Func(PackageKey);

    private void OnReset_Func()
    {
        // The refund was worked out at activation, so setting the level back first does not shrink
        // it. Deactivate_Func has to come last because it wipes the key and the refund used here.
        User.hero.LevelReset_Func(userHeroKey);
        refundData.HandBack();
        UI_HeroInfo_Manager.Instance.isNeedSortUserHeroList = true;
        Deactivate_Func();
    }
}
