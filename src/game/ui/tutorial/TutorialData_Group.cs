namespace Driftward.Game;

/// <summary>A run of steps that is played once. One that is interrupted starts again from its first step.</summary>
public sealed class TutorialData_Group
{
    /// <summary>Stored in saves.</summary>
    public required string groupID;

    public required TutorialData_Begin[] beginClassArr;
    public required TutorialData_Step[] stepClassArr;
    public TutorialData_Condition[] conditionClassArr = [];

    public bool IsConditionDone_Func() => conditionClassArr.All(condition => condition.IsConditionDone_Func());
}
