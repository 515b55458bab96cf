/*
 * Passes the Enter event of the field system on to the callback and ignores its other stage
 * events. The owner is not consulted, so the condition fires whichever character it is bound to.
 */
namespace Driftward.Game;

/// <summary>Fires once a stage, when its first field starts.</summary>
public sealed class SkillData_BeginCondition_EnterStage : SkillData_BeginCondition
{
    protected override void Listen(Character_Script owner) => FieldSystem_Manager.Instance.Subscribe_StageEvent_Func(OnStageEvent);

    protected override void StopListening(Character_Script owner) => FieldSystem_Manager.Instance.Unsubscribe_StageEvent_Func(OnStageEvent);

    private void OnStageEvent(FieldSystem_Manager.StageEvent stageEvent)
    {
        if (stageEvent == FieldSystem_Manager.StageEvent.Enter) Fire();
    }
}
