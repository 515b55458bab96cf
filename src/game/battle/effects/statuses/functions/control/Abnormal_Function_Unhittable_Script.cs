namespace Driftward.Game;

/// <summary>Nobody starts an attack on its owner.</summary>
public sealed class Abnormal_Function_Unhittable_Script : Abnormal_Function_Script
{
    public override AbnormalFunctionType FunctionType => AbnormalFunctionType.Unhittable;
}
