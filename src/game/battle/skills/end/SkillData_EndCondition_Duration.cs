namespace Driftward.Game;

/// <summary>Ends the skill some seconds after its last group.</summary>
public sealed class SkillData_EndCondition_Duration : SkillData_EndCondition
{
    public required float durationTime;

    public override void OnSkillActivateDone_Func() => StartRoutine(Coroutine_C.Invoke_Cor(endDel, durationTime));

    public override void Deactivate_Func() => StopRoutines();
}
