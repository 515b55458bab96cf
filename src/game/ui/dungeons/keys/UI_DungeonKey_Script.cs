/*
 * Keeps a key counter and a refill timer up to date by subscribing to the player's items and to
 * the refill of one dungeon. Activate_Func subscribes and Deactivate_Func unsubscribes; both find
 * the key and the refill through GetBaseDungeonData.
 */
using static Driftward.Game.ScreenServices;
using BaseStageData = Driftward.Game.DataBase_Manager.Stage.BaseStageData;

namespace Driftward.Game;

/// <summary>How many keys of a dungeon the player holds, and the time until the next.</summary>
public sealed class UI_DungeonKey_Script : Component
{
    public required Image keyImg;
    public required Label quantityTmp, fillTimerTmp;

    private Action<bool>? onKeyHave;

    public BaseStageData GetBaseDungeonData { get; private set; }

    private ItemType KeyType => EnumChange.GetDungeonKeyItemType_Func(GetBaseDungeonData);

    private DungeonKeyRefillSystem_Manager.DungeonKeyRefill Refill =>
        DungeonKeyRefillSystem_Manager.Instance.GetTowerKeyRefillClass_Func(
            GetBaseDungeonData.stageType, GetBaseDungeonData.elementalType)!;

    /// <param name="onKeyHave">Told at once, and after every change, whether any key is held.</param>
    public void Activate_Func(BaseStageData dungeon, Action<bool>? onKeyHave = null)
    {
        // Drops the subscriptions for the previous dungeon, so that its changes cannot overwrite
        // the new one's labels.
        Deactivate_Func();
        (GetBaseDungeonData, this.onKeyHave) = (dungeon, onKeyHave);
        keyImg.Sprite = Data.ui.GetItemSprite_Func(KeyType);
        fillTimerTmp.Text = Refill.GetRefillTime_Func();
        // The immediate callback fills the quantity label and tells onKeyHave the first state, so
        // both must be ready by now.
        User.item.Subscribe_ItemQuantityChanged_Func(KeyType, CallDel_KeyQuantityChanged_Func, isCallBack: true);
        Refill.Subscribe_Func(CallDel_OnTimer_Func);
    }

    public void Deactivate_Func()
    {
        // Nothing is subscribed before the first activation or after a close, so repeated calls
        // are harmless. The reset at the end must stay last, because KeyType and Refill are
        // derived from the dungeon.
        if (GetBaseDungeonData.stageType == StageType.None) return;
        User.item.Unsubscribe_ItemQuantityChanged_Func(KeyType, CallDel_KeyQuantityChanged_Func);
        Refill.Unsubscribe_Func(CallDel_OnTimer_Func);
        (GetBaseDungeonData, onKeyHave) = (default, null);
    }

    private void CallDel_KeyQuantityChanged_Func(ItemType itemType, int quantity)
    {
        quantityTmp.Text = $"{quantity}/{DungeonKeyRefillSystem_Manager.GetKeyMaxQuantity_Func(GetBaseDungeonData.stageType)}";
        onKeyHave?.Invoke(quantity > 0);
    }

    private void CallDel_OnTimer_Func(string text) => fillTimerTmp.Text = text;
}
