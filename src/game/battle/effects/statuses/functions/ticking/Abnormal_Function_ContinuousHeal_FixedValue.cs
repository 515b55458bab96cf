/*
 * Supplies a preset amount to the base class, whose routine asks for it at each heal.
 */
namespace Driftward.Game;

/// <summary>Heals the same amount at every tick.</summary>
public sealed class Abnormal_Function_ContinuousHeal_FixedValue : Abnormal_Function_ContinuousHeal
{
    private int healValue;

    public override ContinueHealType GetContinueHealType => ContinueHealType.FixedValue;

    public void SetData_Func(float interval, int healValue)
    {
        // Calls the base overload, which stores the interval that the routine waits between heals.
        SetData_Func(interval);
        this.healValue = healValue;
    }

    protected override int GetHealValue_Func(Character_Script owner) => healValue;
}
