/*
 * Sums the damage its owner reports between Apply and Undo, then pays back a fraction as one heal.
 * At 0.3, hits of 50 and 45 give 28.5, which is cut to 28.
 */
namespace Driftward.Game;

/// <summary>When it ends, heals its owner by a fraction of the damage taken meanwhile.</summary>
public sealed class Abnormal_Function_DamageRestore : Abnormal_Function_Script
{
    public EffectType restoreEffectClass;

    private float resotrePer;
    private int totalDmg;

    public override AbnormalFunctionType FunctionType => AbnormalFunctionType.DamageRestore;

    public void SetData_Func(float restorePer) => resotrePer = restorePer;

    protected override void Apply(Character_Script owner)
    {
        // Damage from an earlier use of this instance must not be healed again.
        totalDmg = 0;
        owner.Subscribe_OnDamagedValue_Func(CallDel_Damaged_Func);
    }

    protected override void Undo(Character_Script owner)
    {
        // Comes before the early return so that a dead owner is unsubscribed too.
        owner.Unsubscribe_OnDamagedValue_Func(CallDel_Damaged_Func);
        if (!owner.IsAlive || resotrePer <= 0)
            return;

        owner.OnHeal_Func((int)(resotrePer * totalDmg), false);
        CombatCue.Play(restoreEffectClass, owner);
    }

    private void CallDel_Damaged_Func(int dmg) => totalDmg += dmg;
}
