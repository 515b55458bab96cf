namespace Driftward.Game;

/// <summary>Its owner does not attack.</summary>
public sealed class Abnormal_Function_Unattackable_Script : Abnormal_Function_Script
{
    public override AbnormalFunctionType FunctionType => AbnormalFunctionType.Unattackable;
}
