namespace Driftward.Game;

/// <summary>An item has been earned, and at least so much of it is held.</summary>
public sealed class TutorialData_Begin_HaveItem(DataBase_Manager.Item.BaseItemData conditionItemData) : TutorialData_Begin
{
    public override BeginType GetBeginType => BeginType.HaveItem;

    public bool CheckPass_Func(ItemType itemType, int quantity) =>
        itemType == conditionItemData.itemType && quantity >= conditionItemData.quantity;
}
