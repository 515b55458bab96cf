/*
 * Shows the lobby's inventory button and keeps its notice mark in step with the item stock. While
 * active it listens to the quantities of the item types in the notice categories. The callback can
 * only switch the mark on, so UseConsumableItem_Func has to be called after items are used to
 * switch it off. Both go through SetNoticeMark_Func, which also has the bottom menu check its own
 * notice.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>The lobby's inventory button. Rewards fly to it, and it wears a red dot while a hero stone can be used.</summary>
public sealed class UI_InventoryBtn_Manager : Component
{
    private const float PunchPower = .2f, PunchSeconds = .2f;

    public static UI_InventoryBtn_Manager Instance = null!;

    public required Node iconRtrf;
    public required UI_NoticeMark_Script noticeMarkClass;

    public bool IsNoticeMarkOn => noticeMarkClass.IsActivate;

    /// <summary>
    /// Worked out anew at each use. Activate_Func and Deactivate_Func must get the same types from
    /// it, or subscriptions would be left behind. A category without a list adds none.
    /// </summary>
    private static IEnumerable<ItemType> NoticeItemTypes =>
        UI_ItemElem_Script.GetNoticeCategoryArr.SelectMany(category => Data.item.GetItemTypeList_Func(category) ?? []);

    public void Init_Func()
    {
        Instance = this;
        iconRtrf.SetRecyclePunchTwn_Func(PunchPower, PunchSeconds);
        noticeMarkClass.Init_Func();
        Deactivate_Func(isInit: true);
    }

    public void Activate_Func()
    {
        // While the tutorial keeps the inventory locked, the button stays hidden and nothing is
        // subscribed.
        if (!UI_TutorialSystem_Manager.Instance.IsUnlockUi_Func(TutorialData_Action_UiControl.UiControlType.Inventory)) return;

        Node.Shown = true;
        foreach (var type in NoticeItemTypes)
            User.item.Subscribe_ItemQuantityChanged_Func(type, CallDel_ItemQuantityChanged_Func, isCallBack: true);
    }

    public void Deactivate_Func(bool isInit = false)
    {
        // Skipped at start-up, when there are no subscriptions to remove.
        if (!isInit)
        {
            foreach (var type in NoticeItemTypes) User.item.Unsubscribe_ItemQuantityChanged_Func(type, CallDel_ItemQuantityChanged_Func);
            SetNoticeMark_Func(false);
        }

        Node.Shown = false;
    }

    public void SetNoticeMark_Func(bool isOn)
    {
        noticeMarkClass.SetState_Func(isOn);
        UI_BottomMenu_Manager.Instance.CheckNoticeState_Func(UI_BottomMenu_Manager.MenuType.MainLobby);
    }

    /// <summary>Puts the red dot out when no stone is left to use.</summary>
    public void UseConsumableItem_Func()
    {
        // One type with enough items keeps the mark on, even if the type just used has run out.
        if (IsNoticeMarkOn && !NoticeItemTypes.Any(IsUsable)) SetNoticeMark_Func(false);
    }

    public Vector2 GetIconPos_Func() => iconRtrf.Position;

    public void OnPunchIcon_Func() => iconRtrf.OnPunch_Func();

    public void CallBtn_Inventory_Func() => UI_Inventory_Manager.Instance.Activate_Func();

    /// <summary>
    /// Reaching the required quantity is enough: with 10 required, 9 does not count and 10 does.
    /// </summary>
    private static bool IsUsable(ItemType itemType) =>
        User.item.GetItemQuantity_Func(itemType) >= Data.item.GetItemData_Func(itemType).requireQuantity;

    private void CallDel_ItemQuantityChanged_Func(ItemType itemType, int quantity)
    {
        // Checking the mark first avoids a further bottom menu check at each gain while it is
        // already on.
        if (!IsNoticeMarkOn && IsUsable(itemType)) SetNoticeMark_Func(true);
    }
}
