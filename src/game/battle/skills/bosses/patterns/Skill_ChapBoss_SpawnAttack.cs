/*
 * Starts a series of blows at SpawnInterval, each in a routine of its own that announces the spot
 * and strikes after SpawnTime. The skill's row gives the number, the timing and the kind of blow,
 * which Blow turns into a routine.
 */
namespace Driftward.Game;

/// <summary>The boss brings down a series of announced blows or shots.</summary>
public sealed class Skill_ChapBoss_SpawnAttack : Skill_ChapBoss_Script
{
    public AnimationType attackReadyAniType = AnimationType.Move, attackAniType = AnimationType.Attack;

    public enum SpawnAttackType
    {
        None = 0,
        Projectile = 1,
        effect = 2,
    }

    public override SkillType GetSkillType => SkillType.ChapBoss_SpawnAttack;

    private int SpawnCount => chapBossSkillData.count;
    private float SpawnArea => chapBossSkillData.area;
    private float SpawnTime => chapBossSkillData.fVar1;
    private float SpawnInterval => chapBossSkillData.fVar2;

    protected override IEnumerator OnProgressSkill_Cor()
    {
        var damage = OfBossDamage(chapBossSkillData.attackRate);
        // The loop does not wait for a blow to land. With a count of 3, a SpawnTime of 1 and an
        // interval of .4, blows start at 0, .4 and .8 seconds and strike at 1, 1.4 and 1.8. A
        // count of 0 still gives one blow.
        for (var spawn = 1; ; spawn++)
        {
            // With no hero alive or no target found, the blow goes to a random spot in the field.
            var point = StageSystem_Manager.Instance.CheckHeroAlive_Func() && GetTargetPos_Func() is { } aim
                ? FieldSystem_Manager.Instance.GetValidPos_Func(aim)
                : FieldSystem_Manager.Instance.GetRandPosInFieldArea_Func();
            PlayAni_Func(attackReadyAniType, isLooping: true);
            if (Blow(point, damage) is { } blow) StartRoutine(blow);
            PlayAni_Func(attackAniType);
            if (spawn >= SpawnCount) yield break;
            yield return Coroutine_C.GetWaitForSeconds_Cor(SpawnInterval);
        }
    }

    private IEnumerator? Blow(Vector2 point, int damage)
    {
        var (boss, name) = (subscribedCharClass, chapBossSkillData.strVar);
        // Text that does not parse leaves None, which gives no routine: the boss then goes through
        // its animations without a blow.
        Enum.TryParse(chapBossSkillData.strVar2, ignoreCase: true, out SpawnAttackType way);
        return way switch
        {
            SpawnAttackType.effect =>
                SkillData_Function.SpawnAttack_Cor(boss, point, SpawnTime, damage, SpawnArea, name.ToEnum<EffectType>(), 0),
            SpawnAttackType.Projectile =>
                SkillData_Function.SpawnAttack_Cor(boss, point, SpawnTime, damage, SpawnArea, name.ToEnum<ProjectileType>()),
            _ => null,
        };
    }
}
