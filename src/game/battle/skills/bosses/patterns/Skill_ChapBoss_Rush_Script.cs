/*
 * Marks a line for waitTime, then dashes to its fixed end point with a trigger switched on that
 * damages the heroes it meets. Init_Func and Subscribed_Func must have run first, as they prepare
 * the trigger, its callback and the damage.
 */
namespace Driftward.Game;

/// <summary>The boss shows a line, then charges along it through every hero in the way.</summary>
public sealed class Skill_ChapBoss_Rush_Script : Skill_ChapBoss_Aimed
{
    public float damage = 1, waitTime = 1, moveSpeed = 1;
    public required Trigger_FieldSearchable_Script triggerClass;

    private int damageValue;

    public override void Init_Func()
    {
        triggerClass.Init_Func();
        base.Init_Func();
    }

    public override void Subscribed_Func(Character_Script charClass)
    {
        base.Subscribed_Func(charClass);
        // Worked out once, when the skill gets its boss, and then used for each hit of each
        // charge.
        damageValue = OfBossDamage(damage);
        triggerClass.Subscribe_Func(CallDel_OnTrigger_Func);
    }

    public override void Deactivate_Func(bool isDeactivateImmediately = false)
    {
        // A charge cut short would otherwise leave the trigger on and still hurting heroes.
        triggerClass.SetActive_Func(false);
        base.Deactivate_Func(isDeactivateImmediately);
    }

    protected override IEnumerator OnProgressSkill_Cor()
    {
        if (GetTargetPos_Func() is not { } point) yield break;
        yield return Aim_Cor(point, waitTime);
        triggerClass.SetActive_Func(true);
        PlayAni_Func(AnimationType.Move, isLooping: true);
        // The end point stays the one that was marked, even if the target has moved.
        yield return Dash_Cor(() => point, moveSpeed);
        triggerClass.SetActive_Func(false);
        PlayAni_Func(AnimationType.Attack);
        yield return Coroutine_C.GetWaitForSeconds_Cor(FollowThroughSeconds);
        warningClass.Deactivate_Func();
    }

    /// <summary>
    /// Anything but a hero gives null in the cast and is passed over.
    /// </summary>
    private void CallDel_OnTrigger_Func(IFieldSearchable met) =>
        (met as Hero_Script)?.OnDamaged_Func(damageValue, subscribedCharClass, DamagePrintType.NormalHit, 0);
}
