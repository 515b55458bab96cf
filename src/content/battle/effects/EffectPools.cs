/*
 * Lists a pool entry for each poolable effect, pairing its key with a function that builds the
 * template node. Statuses, summons, projectiles, zones and visuals are listed by their enum or
 * table and built by the Build method of their own class, while components without wiring go
 * through Bare, which names the node after the key.
 */
using static Driftward.Content.PoolCatalogue;
using static Driftward.Game.PoolingSystem_Manager;

namespace Driftward.Content;

/// <summary>The pools of status effects, summons, projectiles, zones and visual effects.</summary>
public static class EffectPools
{
    /// <summary>
    /// The list is put together anew at each read. A new zone, projectile, summon or visual type
    /// gets its entry by itself, but its Build must then know it. A new status gets one only
    /// through a row in the table of Statuses, as Types returns that table's keys.
    /// </summary>
    public static IEnumerable<PoolingData> Entries =>
    [
        .. Statuses.Types.Select(type => Entry(GetPoolingType_Func(type), () => Statuses.Build(type))),
        Bare<Abnormal_FinishCondition_Timer_Script>(PoolingType.Abnormal_FinishCondition_Timer),
        Bare<Abnormal_FinishCondition_HeroNumChanged_Script>(PoolingType.Abnormal_FinishCondition_HeroNumChange),
        Bare<Abnormal_FinishCondition_HpCondition_Script>(PoolingType.Abnormal_FinishCondition_HpCondition),
        Bare<Abnormal_FinishCondition_AniDone_Script>(PoolingType.Abnormal_FinishCondition_AniDone),
        Bare<Abnormal_FinishCondition_Infinite_Script>(PoolingType.Abnormal_FinishCondition_Infinite),
        Bare<Abnormal_FinishCondition_OnDamaged_Script>(PoolingType.Abnormal_FinishCondition_OnDamaged),
        Bare<Abnormal_FinishCondition_FollowOtherAbnormal>(PoolingType.Abnormal_FinishCondition_FollowAbnormal),
        Bare<Abnormal_FinishCondition_HpChanged>(PoolingType.Abnormal_FinishCondition_HpChanged),
        Bare<Abnormal_FinishCondition_OnAttack>(PoolingType.Abnormal_FinishCondition_OnAttack),
        Bare<Abnormal_FinishCondition_OnSkill>(PoolingType.Abnormal_FinishCondition_OnSkill),

        .. AllBut<Abnormal_Summon_Script.SummonType>().Select(type => Entry(GetPoolingType_Func(type), () => Summons.Build(type))),

        .. AllBut<ProjectileType>().Select(type => Entry(GetPoolingType_Func(type), () => Projectiles.Build(type))),
        Bare<Projectile_Abnormal_Poison>(PoolingType.Projectil_Abnormal_Poison),
        Bare<Projectile_Abnormal_Frozen>(PoolingType.Projectil_Abnormal_Frozen),
        Bare<Projectile_Abnormal_SnowMan>(PoolingType.Projectil_Abnormal_Summon),

        .. AllBut<Zone_Script.ZoneType>().Select(type => Entry(GetPoolingType_Func(type), () => Zones.Build(type))),
        Bare<ExternalZoneData_FireWall>(PoolingType.ZoneData_FireWall),

        .. AllBut<EffectType>().Select(type => Entry(GetPoolingType_Func(type), () => Visuals.Build(type))),
    ];

    /// <summary>
    /// Without an argument this leaves out the enum's zero value, which stands for no type and has
    /// nothing to build. Except also drops repeats, so two names for one value give a single entry.
    /// </summary>
    private static IEnumerable<T> AllBut<T>(T excluded = default) where T : struct, Enum => Enum.GetValues<T>().Except([excluded]);

    /// <summary>A component that needs no wiring.</summary>
    private static PoolingData Bare<T>(PoolingType key) where T : Component, new() =>
        Entry(key, () => new Node(key.ToString()).Add(new T()).Node);
}
