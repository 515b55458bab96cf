/*
 * Checks hero skills against their animation clips and object pools, and then the boss patterns.
 * Check first fills pools, which CheckPart and CheckBosses read, so that step has to stay in
 * front. For each hero it goes through the active and passive skills of all levels: CheckHitEvents
 * compares the hit groups with the events in the clips, and CheckPart looks at the components
 * below the skill's node, taking their timings from PacesOf. CheckBosses works on table rows and
 * boss data and does not depend on the heroes.
 */
namespace Driftward.Dev;

/// <summary>Hero skills fit their clips and pools, and the chapter bosses' patterns can run.</summary>
public sealed class SkillRules : ContentRules
{
    private const string File = "src/content/battle/skills";

    /// <summary>
    /// Holds the pooling types that the catalogue can supply; a status effect or boss pattern
    /// outside this set is reported.
    /// </summary>
    private readonly HashSet<PoolingType> pools = [];

    public override bool NeedsGame => true;

    public override void Check()
    {
        pools.UnionWith(PoolCatalogue.Entries.Select(entry => entry.poolingType));
        foreach (var type in Every.Value<HeroType>())
        {
            var hero = Data.hero.GetHeroData_Func(type);
            var clips = hero.GetSdaData_Func(HeroGrade.Normal);
            Require(hero.actSkillClassArr.Length == HeroSkills.Levels && hero.psvSkillClassArr.Length == HeroSkills.Levels,
                File, type, "needs both skills at every level");
            // The distance is taken between enum values at the first level: an active skill
            // numbered 21 needs a passive one numbered 31. New SkillType values must keep this
            // spacing.
            Require(hero.psvSkillClassArr[0][0].skillType - hero.actSkillClassArr[0].skillType == 10, File, type,
                "its passive SkillType must lie 10 above its active one");
            // A level has one active skill but may have several passive ones, so the passive
            // arrays are flattened before they are joined to the active ones.
            foreach (var skill in hero.actSkillClassArr.Concat(hero.psvSkillClassArr.SelectMany(level => level)))
            {
                CheckHitEvents(skill, clips);
                foreach (var part in skill.Node.GetAllBelow<Component>()) CheckPart(skill, part);
            }
        }

        CheckBosses();
    }

    /// <summary>
    /// The last group ends the skill, so its event ID sets how many hits a clip must have. IDs
    /// count from 0: a last ID of 2 means 3 hit events, and it also needs at least 3 groups.
    /// </summary>
    private void CheckHitEvents(Skill_Hero_Script skill, HeroData.SdaData? clips)
    {
        var (groups, name) = (skill.aniCallOrderArr, skill.Node.Name);
        var lastID = groups[^1].aniEventID;
        Require(lastID < groups.Length, File, name, "the last group's hit event must be below the number of groups, or it never runs");
        Require(groups.All(group => group.aniEventID <= lastID), File, name, "a group comes after the last one, which ends the skill");
        // Null and an empty array differ here. Null, for AnimationType.None, means that the skill
        // plays no clip and has one hit, so its last ID must be 0. An empty array means that a
        // clip was expected but none is there, and this also covers animation types without an
        // arm.
        var played = skill.skillAniType switch
        {
            AnimationType.None => null,
            AnimationType.Hero_ActiveSkill_1 => clips?.actSkillAniArr_1 ?? [],
            AnimationType.Hero_ActiveSkill_2 => clips?.actSkillAniArr_2 ?? [],
            AnimationType.Hero_PassiveSkill_1 => clips?.psvSkillAniArr_1 ?? [],
            _ => [],
        };
        // Without a clip, the activation itself is the one hit.
        var hits = played?.Select(clip => clip.Events.Count(hit => hit.Value == DataBase_Manager.Battle.OnAttackEvent)) ?? [1];
        // DefaultIfEmpty turns a missing clip into a count of 0, because All would pass on an
        // empty sequence. If there are several clips, each must have the full number of hits.
        Require(
            hits.DefaultIfEmpty().All(count => count == lastID + 1), File, name, $"needs a clip with {lastID + 1} hit events (SkillHits)");
    }

    private void CheckPart(Skill_Hero_Script skill, Component part)
    {
        // Reports under the name of the skill and adds the type of the part, since many parts can
        // lie below one skill.
        void Need(bool holds, string what) => Require(holds, File, skill.Node.Name, $"its {part.GetType().Name} {what}");

        // Parts without timings give an empty array and pass.
        Need(PacesOf(part).All(pace => pace > 0), "has an interval, duration or speed of 0");
        Need(part is not SkillData_BeginCondition_ByCall, "never fires in a stage; begin on EnterStage or OnFieldEvent");
        // The end condition is tested first, so the pooling type is not asked of a status that has
        // none.
        if (part is SkillData_Function_Abnormal status)
            Need(status.finishConditionClass is not null && pools.Contains(status.GetPoolingType_Func()), "needs an end and a pool");
        if (part is SkillData_Function function)
            Need(function.afterFunctionClassArr.All(SkillData_Function.IsActivableAfter_Func), "has an after-function that cannot be one");
        if (part is SkillData_Function_DealAfter afterHit)
            Try(File, skill.Node.Name, afterHit.CallUnitTest_Function_Func);
    }

    /// <summary>
    /// Lists the timings that must be above 0 for each type of part. The first matching arm wins,
    /// so a type must stand above any listed base type of its own, or its further intervals would
    /// go unchecked. A new part with a timing needs an arm here to be checked.
    /// </summary>
    private static float[] PacesOf(Component part) => part switch
    {
        SkillData_ActivateCondition_OnTimeInterval condition => [condition.interval],
        SkillData_Funcition_Abnormal_FinishCondition_Timer timer => [timer.durationTime],
        SkillData_Function_Abnormal_BeHard_Active heal => [heal.healInterval],
        SkillData_Function_Abnormal_ContinueHeal heal => [heal.healInterval],
        SkillData_Function_Abnormal_PoisonArmor armor => [armor.poisonData.durationTime],
        SkillData_FDW_Projectile_Abnormal_Poison poison => [poison.poisonData.durationTime],
        SkillData_FDW_Projectile_Abnormal_Frozen frost => [frost.frozenData.frozenTime],
        SkillData_Abnormal_Summon_FireSpirit spirit => [spirit.healInterval],
        SkillData_Abnormal_Summon_ScareCrow crow => [crow.provokeInterval, crow.provokeTime],
        ExternalZoneData_Sanctuary_2 zone => [zone.durationTime, zone.healInterval, zone.frozenInterval, zone.frozenTime],
        ExternalZoneData_Sanctuary_1 zone => [zone.durationTime, zone.healInterval],
        ExternalZoneData zone => [zone.durationTime],
        SkillData_Function_Jump jump => [jump.jumpSpeed],
        _ => [],
    };

    private void CheckBosses()
    {
        foreach (var row in GameData.Rows(WorldBossSkillRow.Schema, key => new WorldBossSkillData(key)))
        {
            Require(pools.Contains(PoolingSystem_Manager.GetPoolingType_Func(row.SkillType)), row, "its kind of pattern has no pool");
            // strVar2 says which enum strVar must name, and case is ignored in both. Any other
            // word in strVar2 gives false.
            var namesItsBlow = row.strVar2.ToLowerInvariant() switch
            {
                "effect" => Enum.TryParse<EffectType>(row.strVar, ignoreCase: true, out _),
                "projectile" => Enum.TryParse<ProjectileType>(row.strVar, ignoreCase: true, out _),
                _ => false,
            };
            // The result matters for ChapBoss_SpawnAttack alone; rows of other kinds pass whatever
            // these two columns hold.
            Require(row.SkillType != SkillType.ChapBoss_SpawnAttack || namesItsBlow, row,
                "strVar2 and strVar must name an effect or a projectile");
        }

        // OfType drops the nulls of monster types that have no world boss data.
        foreach (var boss in Every.Value<MonsterType>().Select(Data.monster.GetWorldBossData_Func).OfType<WorldBossData>())
        {
            // One pattern has to meet both conditions at once: a hpRateCondition of 1 or more, so
            // that it applies at full HP, and a skillDelay that is not negative.
            Require(boss.patternBaseDataArr.Any(pattern => pattern is { hpRateCondition: >= 1, skillDelay: >= 0 }), boss,
                "needs a pattern that repeats at full HP, or the boss stands idle");
        }
    }
}
