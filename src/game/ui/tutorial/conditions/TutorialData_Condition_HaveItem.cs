namespace Driftward.Game;

/// <summary>At least so much of each item is held.</summary>
public sealed class TutorialData_Condition_HaveItem(params DataBase_Manager.Item.BaseItemData[] conditionItemDataArr)
    : TutorialData_Condition
{
    public override ConditionType GetConditionType => ConditionType.HaveItem;

    public override bool IsConditionDone_Func() =>
        conditionItemDataArr.All(item => UserSystem_Manager.Instance.item.GetItemQuantity_Func(item.itemType) >= item.quantity);
}
