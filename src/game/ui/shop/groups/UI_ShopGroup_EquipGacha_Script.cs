/*
 * Offers the equipment draws, one of which depends on advertisement views: while views remain the
 * first paid draw is closed, and otherwise it is opened. Opening subscribes to the key quantity,
 * to advertisement views and to midnight, each of which refreshes its own part of the group, and
 * closing drops all three. A lock covers the group until the player reaches the unlocking world.
 */
using static Driftward.Game.ScreenServices;
using AdType = Driftward.Game.UI_ShopElem_AD_Script.AdType;

namespace Driftward.Game;

/// <summary>The equipment draws. The single one is free for an advertisement while the day has views left.</summary>
public sealed class UI_ShopGroup_EquipGacha_Script : UI_ShopGroup_Script, UI_ShopGroup_Script.IFixedEpic
{
    public required Label epicFixedTmp, haveKeyTmp, lockTmp;
    public required Node lockGroupObj;
    public required UI_ShopElem_AD_Script adElemClass;
    /// <summary>The paid draw that stands in for the free one, then the draw that is always offered.</summary>
    public required UI_ShopElem_EquipGacha_Script[] itemElemClassArr;

    public override GroupType GetGroupType => GroupType.EquipGacha;

    /// <summary>
    /// Lists the closed draw too, so that the base initializes, closes and translates it with the
    /// rest. Only opening is selective, through ActivateElems.
    /// </summary>
    public override IEnumerable<UI_ShopElem_Script> Elems => [adElemClass, .. itemElemClassArr];

    /// <summary>
    /// With an unlocking world of 3, a player in world 2 is locked out and one in world 3 is not.
    /// </summary>
    public bool IsLock => User.stage.GetCurrentWorldID_Func() < UnlockWorld;

    public bool IsRemainAd => adElemClass.RemainingViews > 0;

    private static int UnlockWorld => Tuning.Count(GameDataKeys.Define_EQUIP_UNLOCK_WORLD);

    public override void Activate_Func()
    {
        lockGroupObj.Shown = IsLock;
        User.item.Subscribe_ItemQuantityChanged_Func(
            ItemType.KeyEquipBox, CallDel_KeyChanged_Func, isCallBack: true);
        Shop.Subscribe_OnAdView_Func(CallDel_AdView_Func);
        // The day's views can change at midnight, so the choice between free and paid draw is made
        // again without reopening the group.
        TimeSystem_Manager.TrySubscribe_Midnight_Func(SyncBtn_Func);
        base.Activate_Func();
    }

    public override void Deactivate_Func()
    {
        User.item.Unsubscribe_ItemQuantityChanged_Func(ItemType.KeyEquipBox, CallDel_KeyChanged_Func);
        Shop.Unsubscribe_OnAdView_Func(CallDel_AdView_Func);
        TimeSystem_Manager.Unsubscribe_Midnight_Func(SyncBtn_Func);
        base.Deactivate_Func();
    }

    public override void SetLanguage_Func(LanguageType languageType = LanguageType.None)
    {
        base.SetLanguage_Func(languageType);
        epicFixedTmp.Text = UI_ShopGroup_CP_Script.FixedFormat.GetFixedFormat_Func(
            GameDataKeys.Define_DRAW_EQUIPMENT_EPICCOUNT, Shop.GetNoEpicCount_Func(GachaSystem_Manager.GachaType.ShopGachaCommonEquip),
            GameDataKeys.Localize_UIShopEpicWeaponFixed, languageType);
        lockTmp.Text = IsLock ? Lcz.Format(GameDataKeys.Localize_ToastUnlockContentCondition, UnlockWorld) : "";
    }

    /// <summary>
    /// The Epic count is read only while the text is written, so translating the group again is
    /// what refreshes it.
    /// </summary>
    public void SyncEpicFixedValue_Func() => SetLanguage_Func();

    public void CallBtn_PopUpPer_Func() => UI_GachaPerInfo_Manager.Instance.Actiavte_Func(
        Data.once.GetOnceData_Func(GameDataKeys.Once_OnceGacha_Equip)!.value1, GachaData.PoolCategory.Weapon);

    protected override void ActivateElems()
    {
        SyncBtn_Func();
        itemElemClassArr[1].Activate_Func();
    }

    private void SyncBtn_Func()
    {
        // This method runs on opening, at midnight and after an equipment advertisement, so the
        // shop's notice in the menu is checked at each of these.
        UI_BottomMenu_Manager.Instance.CheckNoticeState_Func(UI_BottomMenu_Manager.MenuType.Shop);
        adElemClass.Activate_Func();
        if (IsRemainAd) itemElemClassArr[0].Deactivate_Func();
        else itemElemClassArr[0].Activate_Func();
    }

    private void CallDel_KeyChanged_Func(ItemType itemType, int quantity) => haveKeyTmp.SetText_Func(quantity);

    private void CallDel_AdView_Func(AdType adType, int views)
    {
        if (adType == AdType.EquipGacha) SyncBtn_Func();
    }
}
