namespace Driftward.Game;

/// <summary>Holds a battle and its timer, or lets them go on.</summary>
public sealed class TutorialData_Action_IngameBattlePause : TutorialData_Action
{
    public required bool isPause;

    public override ActionType GetActionType => ActionType.IngameBattlePause;
}
