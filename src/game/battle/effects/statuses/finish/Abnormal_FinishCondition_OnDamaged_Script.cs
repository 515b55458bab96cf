/*
 * Listens to the damage values reported for the target and ends the effect at the first one above
 * 0, so a hit reported as 0 or less leaves it running.
 */
namespace Driftward.Game;

/// <summary>Ends its effect when a hit costs the target hit points.</summary>
public sealed class Abnormal_FinishCondition_OnDamaged_Script : Abnormal_FinishCondition_Script
{
    public override FinishCondition GetFinishCondition => FinishCondition.OnDamaged;

    protected override void Watch(Character_Script target) => target.Subscribe_OnDamagedValue_Func(CallDel_Damaged_Func);

    protected override void Unwatch(Character_Script target) => target.Unsubscribe_OnDamagedValue_Func(CallDel_Damaged_Func);

    private void CallDel_Damaged_Func(int dmg)
    {
        if (dmg > 0)
            Finished_Func();
    }
}
