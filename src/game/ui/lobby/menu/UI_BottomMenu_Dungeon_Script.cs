/*
 * Rechecks the dungeon tab's notice whenever the quantity of one of its keys changes. The base
 * class calls Activate_Unlock_Func only for an unlocked tab, and Deactivate_Func removes the same
 * handlers.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>The dungeons' tab, which is marked while the player holds a key to an open one.</summary>
public sealed class UI_BottomMenu_Dungeon_Script : UI_BottomMenu_Script
{
    private static readonly ItemType[] KeyItemTypeArr =
        [ItemType.KeyFireTower, ItemType.KeyIceTower, ItemType.KeyGrassTower, ItemType.KeyEquipDungeon];

    protected override bool HasNotice => UI_Dungeon_Manager.Instance.IsNoticeOn_Func();

    public override void Deactivate_Func(bool isInit = false)
    {
        // No handler has been added yet at init.
        if (!isInit)
        {
            foreach (var key in KeyItemTypeArr)
                User.item.Unsubscribe_ItemQuantityChanged_Func(key, CallDel_KeysChanged_Func);
        }

        base.Deactivate_Func(isInit);
    }

    protected override void Activate_Unlock_Func()
    {
        // The base Activate_Func checks the notice right after this, so the first state needs no
        // key change.
        foreach (var key in KeyItemTypeArr)
            User.item.Subscribe_ItemQuantityChanged_Func(key, CallDel_KeysChanged_Func, false);
    }

    private void CallDel_KeysChanged_Func(ItemType itemType, int quantity) => CheckNoticeState_Func();
}
