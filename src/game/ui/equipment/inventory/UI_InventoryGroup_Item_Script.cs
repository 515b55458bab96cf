/*
 * Fills the grid with an icon for each known item type that the player holds and that may show in
 * the inventory, and keeps the icons in step with the quantities. Opening creates an icon and a
 * subscription for each type. A later change refreshes the icon or drops it, and closing drops the
 * rest. The dictionary of icons by type ties these steps together.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>The inventory's items. A tap explains one, or offers to use it.</summary>
public sealed class UI_InventoryGroup_Item_Script : UI_InventoryGroup_Script
{
    public required UI_ItemInfo_Script itemInfoClass;
    public required UI_ItemInfo_Consumable_Script consumableItemInfoClass;

    private readonly Dictionary<ItemType, UI_ItemElem_Common_Script> commonItemElemClassDic = [];

    public override TapType GetTapType => TapType.Item;

    public override void Init_Func()
    {
        itemInfoClass.Init_Func();
        consumableItemInfoClass.Init_Func();
    }

    public override void Actiavte_Func()
    {
        var held = User.item.GetUserItemDataAll_Func()
            .FindAll(item => item is { quantity: > 0, IsKnown: true } && item.GetItemData_Func().isShowInventory);
        foreach (var item in held)
        {
            commonItemElemClassDic[item.itemType] =
                UI_ItemElem_Common_Script.Activate_Func(item.itemType, item.quantity, ElemGroupTrf, selectCallback: CallDel_Selected_Func)!;
            // The handler looks the icon up by type, so the icon is stored before the subscription
            // can report a change.
            User.item.Subscribe_ItemQuantityChanged_Func(item.itemType, CallDel_ItemQuantityChanged_Func, isCallBack: true);
        }

        scrollRect.ShowFromTop();
    }

    public override void Deactivate_Func()
    {
        // Drop removes entries, so the loop walks a copy of the keys.
        foreach (var itemType in commonItemElemClassDic.Keys.ToArray()) Drop(itemType);
    }

    private void CallDel_Selected_Func(UI_ItemElem_Script icon)
    {
        var itemData = Data.item.GetItemData_Func(((UI_ItemElem_Common_Script)icon).GetItemType);
        (itemData.isConsumable ? consumableItemInfoClass : itemInfoClass).Activate_Func(itemData);
    }

    private void CallDel_ItemQuantityChanged_Func(ItemType itemType, int quantity)
    {
        if (quantity <= 0)
        {
            Drop(itemType);
            return;
        }

        commonItemElemClassDic[itemType].SyncQuantity_Func();
        commonItemElemClassDic[itemType].SetNoticeMark_Func(quantity);
    }

    private void Drop(ItemType itemType)
    {
        // Unsubscribing comes first: a change reported for a type without an icon would make the
        // handler's dictionary lookup throw.
        User.item.Unsubscribe_ItemQuantityChanged_Func(itemType, CallDel_ItemQuantityChanged_Func);
        if (commonItemElemClassDic.Remove(itemType, out var icon)) icon.Deactivate_Func();
    }
}
