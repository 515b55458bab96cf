/*
 * Notes the target positions, winds up for waitTime, then hands the noted positions to Shot_Func.
 * As they are not read again, a hero who moves during the wind-up can avoid the shot.
 */
namespace Driftward.Game;

/// <summary>The boss winds up and shoots at where its target stood.</summary>
public class Skill_ChapBoss_RangeAttack_Script : Skill_ChapBoss_Script
{
    private const float FollowThroughSeconds = .5f;

    public required ProjectileType projectileType;
    public float damage = .1f, waitTime = 1;

    protected override IEnumerator OnProgressSkill_Cor()
    {
        if (GetTargetPosArr_Func(0) is not [_, ..] points) yield break;
        PlayAni_Func(AnimationType.Move, isLooping: true);
        yield return Coroutine_C.GetWaitForSeconds_Cor(waitTime);
        PlayAni_Func(AnimationType.Attack);
        Shot_Func(points, OfBossDamage(damage));
        yield return Coroutine_C.GetWaitForSeconds_Cor(FollowThroughSeconds);
    }

    /// <summary>
    /// The points hold at least one entry, since the pattern ends earlier without any. An override
    /// can use the rest of them; this version shoots at the first.
    /// </summary>
    protected virtual void Shot_Func(Vector2[] points, int damageValue) =>
        SkillData_Function.Shoot(subscribedCharClass, projectileType, damageValue, points[0]);
}
