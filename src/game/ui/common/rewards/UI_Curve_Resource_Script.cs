using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>A flying icon that carries a share of an earned item.</summary>
public sealed class UI_Curve_Resource_Script : UI_Curve_Script
{
    public required Image resourceImg;

    private ItemType itemType;
    private int quantity;

    public override PoolingType GetPoolingType => PoolingType.UI_Curve_Resource;

    public void SetData_Func(Vector2 startPos, Vector2 arrivePos, ItemType itemType, int value, Action? del)
    {
        SetData_Func(startPos, arrivePos, del);
        resourceImg.Sprite = Data.ui.GetItemSprite_Func(itemType);
        (this.itemType, quantity) = (itemType, value);
    }

    public override void CurveArrive_Func(bool isForced)
    {
        Unload();
        if (!isForced) Land();
        base.CurveArrive_Func(isForced);
    }

    private void Unload()
    {
        int carried = quantity;
        quantity = 0;
        if (carried > 0)
            User.item.TryControlItem_Func(UserSystem_Manager.ValueControlType.Earn, itemType, carried, false);
    }

    private void Land()
    {
        if (itemType == ItemType.Exp) UI_UserLvUp_Manager.Instance.EnterExpElem_Func();
        if (UI_Top_Manager.Instance.IsTopItemType_Func(itemType)) UI_Top_Manager.Instance.CallCurveElem_OnPunch_Func(itemType);
        else UI_InventoryBtn_Manager.Instance.OnPunchIcon_Func();
        PlaySfx(
            itemType == ItemType.Diamond ? SoundDataTable.SfxType.Diamond_Collect : SoundDataTable.SfxType.CommonCollect);
        Saving.Soon();
    }
}
