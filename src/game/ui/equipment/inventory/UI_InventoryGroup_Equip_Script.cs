/*
 * Fills the inventory's equipment tab with one icon per owned piece. Opening builds the icons and
 * subscribes to removals, so a piece that goes away while the tab is open loses its icon without a
 * rebuild. Closing releases the icons and the subscription.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>The inventory's equipment. A tap shows a piece, and offers to dismantle one that nobody wears.</summary>
public sealed class UI_InventoryGroup_Equip_Script : UI_InventoryGroup_Script
{
    private readonly Dictionary<int, UI_ItemElem_Equip_Script> equipElemClassDic = [];

    public override TapType GetTapType => TapType.Equipment;

    public override void Actiavte_Func()
    {
        foreach (var piece in User.equipment.GetUserEquipData_Func())
        {
            // The callback captures the piece's record, so whether it is worn is decided at the
            // tap and not when the list is built.
            equipElemClassDic[piece.userEquipKey] = UI_ItemElem_Equip_Script.Activate_AutoArmedCheck_Func(
                piece, ElemGroupTrf, selectCallback: _ => CallDel_SelectElem_Func(piece));
        }

        scrollRect.ShowFromTop();
        User.equipment.Subscribe_OnEquipRemoveObs_Func(CallDel_RemoveEquip_Func);
    }

    public override void Deactivate_Func()
    {
        foreach (var icon in equipElemClassDic.Values) icon.Deactivate_Func();
        equipElemClassDic.Clear();
        User.equipment.Unsubscribe_OnEquipRemoveObs_Func(CallDel_RemoveEquip_Func);
    }

    /// <summary>
    /// A worn piece opens as Simple, which has no buttons and so cannot be dismantled from here.
    /// </summary>
    private static void CallDel_SelectElem_Func(UserData_Equipment piece) => UI_EquipInfo_Manager.Instance.Actiavte_Func(
        piece.userEquipKey, piece.IsArmed_Func() ? UI_EquipInfo_Script.InfoType.Simple : UI_EquipInfo_Script.InfoType.OnlyDismantle);

    private void CallDel_RemoveEquip_Func(int userEquipKey)
    {
        // A key without an icon in this list is ignored.
        if (equipElemClassDic.Remove(userEquipKey, out var icon)) icon.Deactivate_Func();
    }
}
