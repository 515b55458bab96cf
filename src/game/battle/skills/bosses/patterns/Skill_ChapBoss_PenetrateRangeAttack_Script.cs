/*
 * Takes one aim point, shows the line to it for waitTime, then fires at that same point, so heroes
 * can step aside. The line stays up through the follow-through and is then taken down.
 */
namespace Driftward.Game;

/// <summary>The boss shows a line of fire, then shoots along it.</summary>
public sealed class Skill_ChapBoss_PenetrateRangeAttack_Script : Skill_ChapBoss_Aimed
{
    public required ProjectileType projectileType;
    public float waitTime = 1, damage = .1f;

    protected override IEnumerator OnProgressSkill_Cor()
    {
        if (GetTargetPos_Func() is not { } point) yield break;
        PlayAni_Func(AnimationType.Move, isLooping: true);
        yield return Aim_Cor(point, waitTime);
        PlayAni_Func(AnimationType.Attack);
        SkillData_Function.Shoot(subscribedCharClass, projectileType, OfBossDamage(damage), point);
        yield return Coroutine_C.GetWaitForSeconds_Cor(FollowThroughSeconds);
        warningClass.Deactivate_Func();
    }
}
