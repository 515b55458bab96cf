namespace Driftward.Game;

/// <summary>Fires on every tick of the stage timer.</summary>
public sealed class SkillData_BeginCondition_OnTimer : SkillData_BeginCondition
{
    // Heroes are placed before their stage is the current field, so the subscription cannot depend on that.
    protected override void Listen(Character_Script owner) =>
        StageSystem_Manager.Instance.Subscribe_Timer_Func(OnTick, FieldSystem_Manager.Instance.IsStage);

    protected override void StopListening(Character_Script owner) => StageSystem_Manager.Instance.Unsubscribe_Timer_Func(OnTick);

    private void OnTick(float secondsLeft) => Fire();
}
