/*
 * Runs a summoned unit's attack cycle: a routine counts up to the interval, turns the unit to its
 * summoner's target and starts the attack clip, and the clip's attack event fires the shot and
 * restarts the count. Init_Func must come first to connect the unit and the event; SpawnDone_Func
 * then starts the routine and Deactivate_Func stops it.
 */
namespace Driftward.Game;

/// <summary>Makes a skeletal unit shoot at its summoner's target.</summary>
public sealed class Abnormal_Summon_Attack_Script : Component
{
    public required ProjectileType projectileType;

    private Abnormal_Summon_Script abnormalSummonClass = null!;
    private float attackIntervalCalc, attackInterval;
    private int damage;
    private Vector2 targetPos;

    public void Init_Func(Abnormal_Summon_Script unit)
    {
        abnormalSummonClass = unit;
        // Init_Func should run once per unit, as a second handler would fire a second shot for the
        // same event.
        unit.GetAnimationState_Func()!.Emitted += CallDel_AniEvent_Func;
    }

    public void SpawnDone_Func(float attackInterval, int dmg)
    {
        (attackIntervalCalc, this.attackInterval, damage) = (0, attackInterval, dmg);
        StartRoutine(CheckAttack_Cor());
    }

    /// <summary>
    /// Applies to the count already running: lowered from 2 to 1 with 1.5 counted, the unit may
    /// attack at the next check.
    /// </summary>
    public void SetInterval_Func(float interval) => attackInterval = interval;

    public void OnAttack_Func(IFieldSearchable target)
    {
        Projectile_Script.Activate_Func(projectileType, GetLaunchData(), target);
        abnormalSummonClass.SetDirection_Func(target.GetPos_Func(), isImmediateChange: true);
    }

    public void OnAttack_Func(Vector2 targetPos)
    {
        Projectile_Script.Activate_Func(projectileType, GetLaunchData(), targetPos);
        abnormalSummonClass.SetDirection_Func(targetPos, isImmediateChange: true);
    }

    public void Deactivate_Func() => StopRoutines();

    private Projectile_Script.ActiveData GetLaunchData() =>
        Projectile_Script.ActiveData.ActiveData_Func(
            abnormalSummonClass.GetSubscribeChar_Func(), damage, abnormalSummonClass.GetFirePos_Func());

    private IEnumerator CheckAttack_Cor()
    {
        while (true)
        {
            if (attackIntervalCalc < attackInterval)
            {
                attackIntervalCalc += Time.Delta;
            }
            else if (abnormalSummonClass.GetCurrentAniType_Func() != AnimationType.Attack
                && abnormalSummonClass.TryGetTarget_Func(out var target))
            {
                // Remembered for a shot whose target is gone by the time the clip reaches its
                // event.
                targetPos = target.GetPos_Func();
                abnormalSummonClass.SetDirection_Func(targetPos, isImmediateChange: false);
                // The count stays full until the event resets it; meanwhile the check for the
                // Attack clip keeps this from restarting each frame. A clip cut short before its
                // event can therefore be tried again without a new wait.
                abnormalSummonClass.PlayAni_Func(AnimationType.Attack);
            }

            yield return null;
        }
    }

    private void CallDel_AniEvent_Func(PoseClip.Event aniEvent)
    {
        if (aniEvent.Value != DataBase_Manager.Battle.OnAttackEvent)
            return;

        attackIntervalCalc = 0;
        // Asks for the target anew, so the shot goes to whomever the summoner targets now, not
        // when the clip began.
        if (abnormalSummonClass.TryGetTarget_Func(out var target))
            OnAttack_Func(target);
        else
            OnAttack_Func(targetPos);
    }
}
