/*
 * Gathers the figures that describe a passive skill at one level step, chosen in OfPassive by
 * skill type and levelIndex. Values come from the skill data by way of Fn, First and Condition,
 * except for a few that are read from projectiles. For those, OfProjectile borrows a projectile
 * from the pool, reads it and gives it back, so working out a figure can touch the pool.
 */
namespace Driftward.Game;

internal sealed partial class SkillNumbers
{
    private int AttackCount => ((SkillData_BeginCondition_OnAttack)Skill().beginCondtionArr[0]).IntervalCount;
    private SkillData_Function_Abnormal_PoisonArmor Thorns => First<SkillData_Function_Abnormal_PoisonArmor>();
    private SkillData_Function_Abnormal_Meteus_Psv RisingStar => First<SkillData_Function_Abnormal_Meteus_Psv>(1);
    private SkillData_Function_Abnormal_Brunhild_Psv Thirst => First<SkillData_Function_Abnormal_Brunhild_Psv>(2);

    /// <summary>
    /// The healing figures sit one step further in: the effect found first is the preparing one,
    /// and its afterAbnormalClass holds the interval and the amount.
    /// </summary>
    private SkillData_Function_Abnormal_BeHard_Active Recovery =>
        (SkillData_Function_Abnormal_BeHard_Active)First<SkillData_Function_Abnormal_BeHard_Prepare>(1).afterAbnormalClass!;

    /// <summary>
    /// Adds levelIndex to the enum value, so the snowball types must follow
    /// Projectile_SnowBall_Abnormal_1 without gaps in level order: step 0 uses that value, step 2
    /// the one two higher. Every read of this property takes a projectile out of the pool and puts
    /// it back; Gunnhild_Passive at step 0 does so three times.
    /// </summary>
    private SkillData_FDW_Projectile_Abnormal_SnowMan Curse => OfProjectile(
        PoolingType.Projectile_SnowBall_Abnormal_1 + levelIndex,
        ball => ball.GetProjectileAbnormalClass_Func<SkillData_FDW_Projectile_Abnormal_SnowMan>(AbnormalType.Summon)!);

    /// <summary>
    /// A pair without an arm, such as ExplosionAttack at 0, gives an empty array. ExplosionAttack
    /// at 2 reports growth and not size: hit ranges of 3 and 2 give 3 / 2 - 1 = 0.5 before Percent.
    /// The last arm of Ragnar_Passive negates its stat, so a stored drop comes out as a positive
    /// number. The mana value of Meteus_Passive is cast to int, which drops any fraction: 12.7
    /// would give 12.
    /// </summary>
    private object[] OfPassive(SkillType skillType) => (skillType, levelIndex) switch
    {
        (SkillType.WhiteAngel, 0 or 2) => [HpPercent(0), Percent(First<SkillData_Function_Abnormal_WhiteAngel_Mana>().manaBonus)],
        (SkillType.WhiteAngel, _) => [HpPercent(1), Percent(First<SkillData_Function_Abnormal_WhiteAngel_Heal>(1).healBonus)],

        (SkillType.ManaDrain, 0 or 2) => [First<SkillData_Function_ManaHeal>().manaHealValue.ToString_Func()],
        (SkillType.ManaDrain, _) => [Percent(((SkillData_Function_Heal)Fn(function: 1)).healValuePer)],

        (SkillType.BeHard, 0 or 2) => [Percent(Change(Fn()))],
        (SkillType.BeHard, 1) => [Timer(Fn(skill: 1)), Tenths(Recovery.healInterval), Percent(Recovery.healPer)],
        (SkillType.BeHard, 3) => [Tenths(Recovery.healInterval), Percent(Recovery.healPer)],

        (SkillType.Friendship, 0 or 2) => [Percent(Change(Fn()))],
        (SkillType.Friendship, _) => [Percent(Change(Fn(), stat: 1))],

        (SkillType.Hunter, 0 or 2) => [ChancePercent(0)],
        (SkillType.Hunter, _) => [Timer(Fn(skill: 1)), Percent(First<SkillData_Function_Abnormal_Hunter_RapidShot>(1).atkSpeed)],

        (SkillType.TripleShot, 0 or 2) => [ChancePercent(0)],
        (SkillType.TripleShot, _) => [ChancePercent(1), Tenths(Timer(Fn(skill: 1)))],

        (SkillType.ExplosionAttack, 1) =>
            [Tenths(((SkillData_ActivateCondition_OnTimeInterval)Condition(1)).interval), Percent(Change(Fn(skill: 1)))],
        (SkillType.ExplosionAttack, 2) =>
            [Percent(HitRange(PoolingType.Projectile_Horus_LargeExplosion) / HitRange(PoolingType.Projectile_Horus_SmallExplosion) - 1)],
        (SkillType.ExplosionAttack, 3) => [Percent(Change(Fn(skill: 1)))],

        (SkillType.WeaknessAttack, 0 or 2) => [AttackCount],
        (SkillType.WeaknessAttack, _) => [Percent(Change(Fn(skill: 1)))],

        (SkillType.Hathor_Passive, 0 or 2) => [HpPercent(0), Percent(First<SkillData_Function_Abnormal_Hathor_Psv_Def>().defenceValue)],
        (SkillType.Hathor_Passive, _) => [HpPercent(1), Percent(First<SkillData_Function_Abnormal_Hathor_Psv_HealBonus>(1).healBonus)],

        (SkillType.Sigurd_Passive, 0 or 2) =>
            [((SkillData_Funcition_Abnormal_FinishCondition_OnAttack)First<SkillData_Function_Abnormal>().finishConditionClass!).baseCount],
        (SkillType.Sigurd_Passive, _) => [Percent(Change(Fn(), stat: 1))],

        (SkillType.Ragnar_Passive, 0) =>
            [Percent(Thorns.poisonData.poisoningPer), Tenths(Thorns.poisonData.durationTime), Percent(Thorns.poisonData.damagePer)],
        (SkillType.Ragnar_Passive, 2) => [Percent(Thorns.poisonData.poisoningPer), Percent(Thorns.poisonData.damagePer)],
        (SkillType.Ragnar_Passive, _) => [-Percent(Thorns.statDataArr[0].value)],

        (SkillType.Frigg_Passive, 0 or 2) => [Tenths(Timer(Fn())), ShieldPercent],
        (SkillType.Frigg_Passive, _) => [Percent(Change(Fn(group: 1)))],

        (SkillType.Meteus_Passive, 0 or 2) => [ChancePercent(0), (int)First<SkillData_Function_ManaHeal>().GetManaHealValue_Func()],
        (SkillType.Meteus_Passive, _) => [Percent(RisingStar.increaseDmgPer), Percent(RisingStar.totalIncreaseDmgPer)],

        (SkillType.Gunnhild_Passive, 0 or 2) =>
            [Percent(Curse.snowManDmgPer), Tenths(Curse.snowManDurationTime), Tenths(Curse.abnormalDurationTime)],
        (SkillType.Gunnhild_Passive, _) => [Percent(Curse.atkSpdUpValue)],

        (SkillType.Brunhild_Passive, 0 or 2) => [ChancePercent(1), Tenths(Timer(Fn(function: 1)))],
        (SkillType.Brunhild_Passive, _) => [Percent(Thirst.probability), Percent(Thirst.absorbPerValue)],

        (SkillType.Heimdall_Passive, 0) => [AttackCount, Percent(First<SkillData_Function_Heal>().healValuePer)],
        (SkillType.Heimdall_Passive, 2) => [Percent(First<SkillData_Function_Heal>().healValuePer)],
        (SkillType.Heimdall_Passive, _) => [Tenths(Timer(Fn(function: 1))), Percent(Change(Fn(function: 1)))],

        _ => [],
    };

    private static float HitRange(PoolingType poolingType) => OfProjectile(poolingType, projectile => projectile.HitRange);

    /// <summary>
    /// What read returns is used after the projectile is back in the pool, as Curse does with its
    /// effect data, so it must stay valid once the projectile is despawned.
    /// </summary>
    private static T OfProjectile<T>(PoolingType poolingType, Func<Projectile_Script, T> read)
    {
        var projectile = PoolingSystem_Manager.Instance.Spawn_Func<Projectile_Script>(poolingType)!;
        var value = read(projectile);
        // Goes back under the type it was spawned with; without this, each figure read would leave
        // one more projectile out of the pool.
        PoolingSystem_Manager.Instance.Despawn_Func(poolingType, projectile);
        return value;
    }

    private SkillData_ActivateCondition Condition(int skill) => Skill(skill).activateConditionArr[0];

    private int ChancePercent(int skill) => Percent(Chance(Condition(skill)));

    /// <summary>
    /// Works only where the first activate condition of that skill is an
    /// SkillData_ActivateCondition_HpCondition; another kind makes the cast throw.
    /// </summary>
    private int HpPercent(int skill) => Percent(((SkillData_ActivateCondition_HpCondition)Condition(skill)).PercentValue);
}
