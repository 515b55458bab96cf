/*
 * Turns the boss to the first target found and swings; without a target the pattern ends at once.
 */
namespace Driftward.Game;

/// <summary>The boss swings at one target, and hits when that is close enough.</summary>
public sealed class Skill_ChapBoss_MeleeSingleAttack_Script : Skill_ChapBoss_Script
{
    private const float FollowThroughSeconds = .25f;

    public float attackRange = 1, damage = 1;

    protected override IEnumerator OnProgressSkill_Cor()
    {
        if (GetTargetCharClassArr_Func(1) is not [var target, ..]) yield break;
        subscribedCharClass.SetDirection_Func(target);
        PlayAni_Func(AnimationType.Attack);
        // Distance is judged as the swing starts, not when it ends. A target beyond attackRange
        // takes no damage, yet the boss still spends the follow-through.
        if (CharPos.CheckClose_Func(target.GetPos_Func(), attackRange))
            target.OnDamaged_Func(OfBossDamage(damage), subscribedCharClass, DamagePrintType.NormalHit, 0);
        yield return Coroutine_C.GetWaitForSeconds_Cor(FollowThroughSeconds);
    }
}
