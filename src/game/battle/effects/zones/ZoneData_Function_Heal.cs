/*
 * Heals a target by a fixed amount per call, which is zero until SetData_Heal_Func has stored one.
 */
namespace Driftward.Game;

/// <summary>Heals.</summary>
public sealed class ZoneData_Function_Heal : ZoneData_Function
{
    private int tickHealValue;

    public override FunctionType GetFunctionType => FunctionType.Heal;

    public void SetData_Heal_Func(int tickHealValue) => this.tickHealValue = tickHealValue;

    public override void Activate_Func(IFieldSearchable iTarget) => iTarget.OnHeal_Func(tickHealValue, false);
}
