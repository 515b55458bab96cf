/*
 * Spawns the monster at the caster's position and then makes it jump to spawnPos.
 */
namespace Driftward.Game;

/// <summary>The caster throws the monster to its spot. It gets no target, and the caller no callback.</summary>
public sealed class SkillData_SummonWay_Throw : SkillData_SummonWay
{
    private const float LandingRadius = .5f;

    public float throwSpeed = 1, jumpHeight = 1, minDurationTime = 1, maxDurationTime = 1;

    public override SummonWay GetSummonWay => SummonWay.Throw;

    public override IEnumerator OnSummonWay_Func(
        Character_Script callerCharClass, Vector2 spawnPos, MonsterType summonMonsterType, Character_Script? targetCharClass,
        Action<Monster_Script>? summonedCallback, MonsterGrade summonMonsterGrade, float warningRadius)
    {
        // As this is an iterator, nothing is spawned until the coroutine takes its first step.
        var from = callerCharClass.GetPos_Func();
        var monster = StageSystem_Manager.Instance.MonsterSpawn_Func(summonMonsterType, from, summonMonsterGrade, 0);
        // A distance of 6 at speed 3 takes 2 seconds, which a maximum of 1 cuts to 1. Math.Clamp
        // throws if the minimum exceeds the maximum.
        var duration = Math.Clamp(Vector2.Distance(from, spawnPos) / throwSpeed, minDurationTime, maxDurationTime);
        SkillData_Function_Jump.Jump_Func(monster, spawnPos, jumpHeight, duration, LandingRadius, null, isWarningPrint: true);
        // Ends without waiting for the landing.
        yield break;
    }
}
