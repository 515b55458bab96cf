/*
 * Registers itself with ProtectShieldManager on Apply and withdraws on Undo, exposing the amount
 * it brings. SetData_Func belongs before Apply, so that the value is in place when the manager
 * receives this function.
 */
namespace Driftward.Game;

/// <summary>Adds to its owner's protection shield.</summary>
public sealed class Abnormal_Function_ProtectShield : Abnormal_Function_Script
{
    public override AbnormalFunctionType FunctionType => AbnormalFunctionType.ProtectShield;
    public int ShieldValue { get; private set; }

    public void SetData_Func(int shieldValue) => ShieldValue = shieldValue;

    protected override void Apply(Character_Script owner) => ProtectShieldManager.Attach_Func(owner, this);

    protected override void Undo(Character_Script owner) => ProtectShieldManager.Detach_Func(owner, this);
}
