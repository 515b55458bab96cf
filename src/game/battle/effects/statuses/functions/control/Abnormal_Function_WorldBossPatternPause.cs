namespace Driftward.Game;

/// <summary>Holds a chapter boss's countdown to its next pattern.</summary>
public sealed class Abnormal_Function_WorldBossPatternPause : Abnormal_Function_Script
{
    public override AbnormalFunctionType FunctionType => AbnormalFunctionType.WorldBossPatternPause;
}
