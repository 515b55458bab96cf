namespace Driftward.Game;

/// <summary>Takes a fraction off every hit on its owner.</summary>
public sealed class Abnormal_Function_DamageResist : Abnormal_Function_Script
{
    private float resistPer;

    public override AbnormalFunctionType FunctionType => AbnormalFunctionType.DamageResist;

    public void SetData_Func(float resistPer) => this.resistPer = resistPer;

    public int CalcResistResult_Func(int dmg) => resistPer > 0 ? (int)((1 - resistPer) * dmg) : dmg;
}
