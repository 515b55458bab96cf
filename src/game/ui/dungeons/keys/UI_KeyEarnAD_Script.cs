/*
 * Offers keys of one dungeon for watching an advertisement, while subclasses decide how many and
 * how the number is written. Activate_Func fills the pop-up and shows either the advertisement
 * button or the done button. CallBtn_ShowAD_Func starts the advertisement, and its callback pays
 * the keys, counts the use and closes the pop-up.
 */
using static Driftward.Game.ScreenServices;
using BaseStageData = Driftward.Game.DataBase_Manager.Stage.BaseStageData;

namespace Driftward.Game;

/// <summary>The pop-up that offers keys for an advertisement. All four dungeons share one daily allowance.</summary>
public abstract class UI_KeyEarnAD_Script : Component
{
    public required Parts parts;

    private UI_ItemElem_Script? keyElemClass;
    /// <summary>
    /// Not cleared on closing, so the advertisement's callback can still tell which key to pay.
    /// </summary>
    private BaseStageData baseDungeonData;

    private ItemType KeyType => EnumChange.GetDungeonKeyItemType_Func(baseDungeonData);
    private ADvertiseSystem_Manager.AdType AdType => ADvertiseSystem_Manager.GetAdType_TowerKeyEarn_Func(baseDungeonData);

    public virtual void Activate_Func(BaseStageData dungeon)
    {
        Deactivate_Func();
        baseDungeonData = dungeon;
        parts.groupObj.Shown = true;
        UI_Lobby_Manager.Instance.SetSibling_Func(true, Node);

        // Shows the text of the offer, not a drawn number, as a tower's quantity is not known yet.
        keyElemClass = UI_ItemElem_Common_Script.Activate_Func(KeyType, GetEarnKeyQuantityStr_Func(), parts.elemGroupTrf);
        parts.keyNameTmp.Text = Texts.GetLcz_Func(KeyType);
        parts.titleTmp.SetLcz_Func(GameDataKeys.Localize_UIKeyReward);
        parts.closeTmp.SetLcz_Func(GameDataKeys.Localize_UICloseEmptySpace);
        parts.adBtnTmp.SetLcz_Func(GameDataKeys.Localize_UIKeyEarn);
        parts.doneBtnTmp.SetLcz_Func(GameDataKeys.Localize_UIComplete);

        int allowance = Tuning.Count(GameDataKeys.Define_TOWERKEY_AD_MAX);
        // With an allowance of 3 and 1 use, 2 remain and the advertisement is offered; after 3
        // uses 0 remain and the done button takes its place.
        int remaining = allowance - User.stage.GetTowerKeyEarnCnt_Func();
        parts.remainCntTmp.Text = Lcz.Format(GameDataKeys.Localize_UIRemainingCnt, remaining, allowance);
        (parts.adBtnObj.Shown, parts.doneBtnObj.Shown) = (remaining > 0, remaining <= 0);
        // An impression is logged only when the advertisement button is really shown.
        if (remaining > 0) LogSystem_Manager.Instance.SetAD_Impression_Func(AdType);
    }

    public void Deactivate_Func()
    {
        keyElemClass?.Deactivate_Func();
        keyElemClass = null;
        parts.groupObj.Shown = false;
    }

    public void CallBtn_ShowAD_Func() =>
        ADvertiseSystem_Manager.Instance.ShowAD_Func(CallDel_ShowAdDone_Func, AdType);

    public void CallBtn_Close_Func() => Deactivate_Func();

    protected abstract int GetEarnKeyQuantity_Func();

    protected abstract string GetEarnKeyQuantityStr_Func();

    private void CallDel_ShowAdDone_Func()
    {
        // The quantity is asked for once, here, so a random draw happens once for each payout.
        PayOut(UI_RewardPopUp_Manager.ActiveType.WealthEarn, [new(KeyType, GetEarnKeyQuantity_Func())]);
        User.stage.SetAddTowerKeyEarnRemainCnt_Func();
        Deactivate_Func();
    }

    /// <summary>The widgets of the pop-up. The done button stands in for the advertisement's once the allowance is used up.</summary>
    public sealed class Parts
    {
        public required Node groupObj, elemGroupTrf, adBtnObj, doneBtnObj;
        public required Label titleTmp, keyNameTmp, remainCntTmp, closeTmp, adBtnTmp, doneBtnTmp;
    }
}
