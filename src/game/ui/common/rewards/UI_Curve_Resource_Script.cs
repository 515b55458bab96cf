/*
 * Carries one share of a debt on a flying icon. UI_Curve_Manager splits the debt and gives each
 * icon its amount through SetData_Func. A real landing pays, plays the counter's effects and asks
 * for a save, while a forced one only pays.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>A flying icon that pays a share of a debt as it lands.</summary>
public sealed class UI_Curve_Resource_Script : UI_Curve_Script
{
    public required Image resourceImg;

    private Debt debt = null!;
    private int quantity;

    public override PoolingType GetPoolingType => PoolingType.UI_Curve_Resource;

    public void SetData_Func(Vector2 startPos, Vector2 arrivePos, Debt debt, int value, Action? del)
    {
        SetData_Func(startPos, arrivePos, del);
        resourceImg.Sprite = Data.ui.GetItemSprite_Func(debt.ItemType);
        (this.debt, quantity) = (debt, value);
    }

    public override void CurveArrive_Func(bool isForced)
    {
        debt.Pay(quantity);
        // Keeps a share from being paid twice: an icon forced to pay 30 flies on and pays 0 when
        // it lands.
        quantity = 0;
        if (!isForced) Land(debt.ItemType);
        base.CurveArrive_Func(isForced);
    }

    private static void Land(ItemType itemType)
    {
        // Launch has given this manager the number of Exp icons, and each landing is reported to
        // it here.
        if (itemType == ItemType.Exp) UI_UserLvUp_Manager.Instance.EnterExpElem_Func();
        if (UI_Top_Manager.Instance.IsTopItemType_Func(itemType)) UI_Top_Manager.Instance.CallCurveElem_OnPunch_Func(itemType);
        else UI_InventoryBtn_Manager.Instance.OnPunchIcon_Func();
        PlaySfx(
            itemType == ItemType.Diamond ? SoundDataTable.SfxType.Diamond_Collect : SoundDataTable.SfxType.CommonCollect);
        Saving.Soon();
    }
}
