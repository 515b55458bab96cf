/*
 * Forwards to the shared SummonMonster_Cor with its own summonTime.
 */
namespace Driftward.Game;

/// <summary>The monster rises on its spot after a warning.</summary>
public sealed class SkillData_SummonWay_StandOnGround : SkillData_SummonWay
{
    public float summonTime = 1;

    public override SummonWay GetSummonWay => SummonWay.StandOnGround;

    /// <summary>
    /// callerCharClass is not used, since the monster appears at spawnPos itself. The target,
    /// callback, grade and warning radius are passed on as they came.
    /// </summary>
    public override IEnumerator OnSummonWay_Func(
        Character_Script callerCharClass, Vector2 spawnPos, MonsterType summonMonsterType, Character_Script? targetCharClass,
        Action<Monster_Script>? summonedCallback, MonsterGrade summonMonsterGrade, float warningRadius) =>
        SkillData_Function.SummonMonster_Cor(
            spawnPos, summonMonsterType, summonTime, targetCharClass, summonedCallback, summonMonsterGrade, warningRadius);
}
