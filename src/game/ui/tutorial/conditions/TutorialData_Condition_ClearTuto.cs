/*
 * Looks each listed group up by its ID in the user's tutorial progress; with no groups listed, All
 * gives true and the condition holds.
 */
namespace Driftward.Game;

/// <summary>Other groups have been finished.</summary>
public sealed class TutorialData_Condition_ClearTuto(params TutorialData_Group[] conditionClearTutoGroupArr) : TutorialData_Condition
{
    public override ConditionType GetConditionType => ConditionType.ClearTuto;

    public override bool IsConditionDone_Func() =>
        conditionClearTutoGroupArr.All(group => UserSystem_Manager.Instance.tutorial.IsClearTuto_Func(group.groupID));
}
