namespace Driftward.Game;

/// <summary>Passes a share of its owner's damage to a protector.</summary>
public sealed class Abnormal_Function_DamageShare_Script : Abnormal_Function_Script
{
    private IFieldSearchable? shareTarget;
    private float sharePer;

    public override AbnormalFunctionType FunctionType => AbnormalFunctionType.DamageShare;

    public void SetData_Func(IFieldSearchable? shareTarget, float sharePer) => (this.shareTarget, this.sharePer) = (shareTarget, sharePer);

    /// <returns>The damage that stays with the owner.</returns>
    public int OnShareDamage_Func(int dmg, IFieldSearchable? attacker, DamagePrintType printType)
    {
        // Two who protect each other would pass a share of nothing back and forth for ever.
        var shared = (int)(sharePer * dmg);
        if (shared < 1 || shareTarget?.IsAlive_Func() != true)
            return dmg;

        shareTarget.OnDamaged_Func(shared, attacker, printType, 0);
        return Math.Max(dmg - shared, 0);
    }

    protected override void Undo(Character_Script owner) => shareTarget = null;
}
