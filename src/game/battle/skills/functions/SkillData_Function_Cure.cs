namespace Driftward.Game;

/// <summary>Only plays its cues and runs its after-functions; it removes no status.</summary>
public sealed class SkillData_Function_Cure : SkillData_Function
{
    public override FunctionType GetFunctionType => FunctionType.Cure;
}
