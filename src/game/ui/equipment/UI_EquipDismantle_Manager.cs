/*
 * Shows what a piece would return and, once the player agrees, pays it and removes the piece.
 * Activate_Func remembers the key and builds the icons, and CallBtn_Dismantle_Func looks the piece
 * up again by that key. Preview and payment both come from ReturnsOf, so they follow the same
 * sums. Other screens learn of the removal through Subscribe_Func.
 */
using static Driftward.Game.GameDataKeys;
using static Driftward.Game.ScreenServices;
using BaseItemData = Driftward.Game.DataBase_Manager.Item.BaseItemData;

namespace Driftward.Game;

/// <summary>Turns a piece that nobody wears into gold and scrolls.</summary>
public sealed class UI_EquipDismantle_Manager : Component
{
    public static UI_EquipDismantle_Manager Instance = null!;

    public required Node groupObj, iconGroupTrf, wealthElemGroupTrf;
    public required Label titleTmp, nameTmp, wealthTitleTmp, descTmp, closeTmp, dismantleTmp;

    /// <summary>
    /// Holds the piece's icon and those of the returns together, so that Deactivate_Func can close
    /// them in one go.
    /// </summary>
    private readonly List<UI_ItemElem_Script> icons = [];
    private readonly Observer_Action<int> dismantleDoneObs = new();
    /// <summary>
    /// Stays at -1 until the first opening. Closing doesn't reset it, so it counts only while the
    /// pop-up is open.
    /// </summary>
    private int userEquipKey = -1;

    public IEnumerator Init_Cor()
    {
        Instance = this;
        Deactivate_Func();
        yield return UI_Title_Manager.Instance.OnLoading_Cor(1);
    }

    public void Activate_Func(int userEquipKey)
    {
        groupObj.Shown = true;
        UI_Global_Manager.Instance.SetSibling_Func(true, Node);
        this.userEquipKey = userEquipKey;

        var piece = OwnedEquip(userEquipKey);
        nameTmp.Text = piece.GetNameLcz_Func();
        icons.Add(UI_ItemElem_Equip_Script.Activate_AutoArmedCheck_Func(piece, iconGroupTrf));
        // ReturnsOf gives one entry per item: 100 of an item from the kind of piece and 50 of it
        // from the level make one icon of 150. Items with a quantity of 0 are dropped.
        icons.AddRange(ReturnsOf(piece).Select(item => UI_ItemElem_Common_Script.Activate_Func(item, wealthElemGroupTrf)!));

        titleTmp.SetLcz_Func(Localize_UIEquipmentDismantle);
        wealthTitleTmp.SetLcz_Func(Localize_UIRewardPopUpWealth);
        descTmp.SetLcz_Func(Localize_UIEquipmentDismantleDesc);
        closeTmp.SetLcz_Func(Localize_UIClose);
        dismantleTmp.SetLcz_Func(Localize_UIDismantle);
    }

    public void Deactivate_Func()
    {
        icons.CloseAll(icon => icon.Deactivate_Func());
        groupObj.Shown = false;
    }

    /// <summary>Hears the key of each dismantled piece.</summary>
    public void Subscribe_Func(Action<int> del) => dismantleDoneObs.Subscribe_Func(del);

    public void Unsubscribe_Func(Action<int> del) => dismantleDoneObs.Unsubscribe_Func(del);

    public void CallBtn_Close_Func() => Deactivate_Func();

    public void CallBtn_Dismantle_Func()
    {
        // Must come before the removal, because the returns are worked out from the piece, which
        // is found by its key.
        PayOut(UI_RewardPopUp_Manager.ActiveType.WealthEarn, ReturnsOf(OwnedEquip(userEquipKey)));

        User.equipment.RemoveEquip_Func(userEquipKey);
        // Listeners are called after the piece has been removed. They should use the key to find
        // what they hold themselves, not to look up the piece.
        dismantleDoneObs.Notify_Func(userEquipKey);
        Deactivate_Func();
    }

    /// <summary>What the kind of piece returns and what its level returns, summed by item.</summary>
    private static BaseItemData[] ReturnsOf(UserData_Equipment piece) =>
    [
        .. piece.GetEquipData_Func().dismatleRewardDataArr
            .Concat(Data.equipment.GetUpCostData_Func(piece.equipLv).GetDismantleRewardDataArr_Func(piece.GetJob_Func()))
            .Where(item => item.quantity > 0)
            .GroupBy(item => item.itemType, (itemType, items) => new BaseItemData(itemType, items.Sum(item => item.quantity))),
    ];
}
