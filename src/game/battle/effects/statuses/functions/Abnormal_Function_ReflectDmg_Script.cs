namespace Driftward.Game;

/// <summary>Returns a share of each hit on its owner to the attacker.</summary>
public sealed class Abnormal_Function_ReflectDmg_Script : Abnormal_Function_Script
{
    private float reflectDmgPer;

    public override AbnormalFunctionType FunctionType => AbnormalFunctionType.ReflectDmg;

    public void SetData_Func(float reflectDmgPer) => this.reflectDmgPer = reflectDmgPer;

    /// <param name="attacker">Null for poison, which has nobody to hit back at.</param>
    public void OnReflect_Func(int dmg, IFieldSearchable? attacker, DamagePrintType printType)
    {
        if (reflectDmgPer > 0)
            attacker?.OnDamaged_Func((int)(reflectDmgPer * dmg), subscribedCharClass, printType, 0);
    }
}
