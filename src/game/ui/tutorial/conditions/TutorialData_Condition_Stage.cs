namespace Driftward.Game;

/// <summary>The world and the stage within it have each reached a number. They are compared apart, not as a pair.</summary>
public sealed class TutorialData_Condition_Stage(int currentWorldID, int currentStageID) : TutorialData_Condition
{
    public override ConditionType GetConditionType => ConditionType.ClearStage;

    public override bool IsConditionDone_Func() =>
        UserSystem_Manager.Instance.stage.GetCurrentWorldID_Func() >= currentWorldID
        && UserSystem_Manager.Instance.stage.GetWonStageNum_Func() >= currentStageID;
}
