namespace Driftward.Game;

/// <summary>Ends the skill with its last group.</summary>
public sealed class SkillData_EndCondition_Immediately : SkillData_EndCondition
{
    public override void OnSkillActivateDone_Func() => endDel();
}
