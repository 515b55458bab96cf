/*
 * Provides the routines that bosses start for announced summons and blows, and the plain shot that
 * they share. Each routine puts a circle on the ground, waits as long as the circle was given,
 * then spawns, strikes or shoots. A routine that is stopped during the wait does none of these.
 */
namespace Driftward.Game;

// Summons and blows that a circle on the ground announces. The circle times itself, so it goes even when its routine is stopped.
public abstract partial class SkillData_Function
{
    /// <summary>
    /// The callback comes last, when the monster stands on the field and has its target. A caller
    /// that counts open summons must reset its count itself if it stops the routine, as no callback
    /// comes then.
    /// </summary>
    public static IEnumerator SummonMonster_Cor(
        Vector2 spawnPos, MonsterType summonMonsterType, float summonTime, Character_Script? targetCharClass,
        Action<Monster_Script>? summonedCallback, MonsterGrade summonMonsterGrade, float warningRadius)
    {
        SkillData_Warning.Announce(warningRadius, spawnPos, summonTime, linger: 0);
        yield return Coroutine_C.GetWaitForSeconds_Cor(summonTime);
        var monster = StageSystem_Manager.Instance.MonsterSpawn_Func(summonMonsterType, spawnPos, summonMonsterGrade, 0);
        // The hero may have died during the wait, so this is checked only now.
        if (targetCharClass is { IsAlive: true }) monster.AddTarget_Func(targetCharClass, false);
        summonedCallback?.Invoke(monster);
    }

    /// <summary>
    /// Those struck are looked up in the circle after the wait: a hero who leaves it in time is
    /// spared, and one who walks in late is hit. Without an effect the blow still lands.
    /// </summary>
    public static IEnumerator SpawnAttack_Cor(
        Character_Script callerCharClass, Vector2 targetPos, float spawnTime, int damageValue, float spawnArea,
        PoolingType oneShotEffectPoolingType, float pushValue)
    {
        var warning = SkillData_Warning.Announce(spawnArea, targetPos, spawnTime);
        yield return Coroutine_C.GetWaitForSeconds_Cor(spawnTime);
        if (oneShotEffectPoolingType != PoolingType.None)
            PoolingSystem_Manager.Instance.Spawn_Func<Effect_Script>(oneShotEffectPoolingType)?.Activate_Func(targetPos);
        SkillData_FocusTarget.TryGetEffectedTarget_Func(warning, out var struck);
        foreach (var hero in struck.OfType<Hero_Script>()) hero.OnDamaged_Func(damageValue, callerCharClass, pushValue);
    }

    /// <summary>
    /// Translates the effect into its pooling type and leaves the rest to the overload above.
    /// </summary>
    public static IEnumerator SpawnAttack_Cor(
        Character_Script callerCharClass, Vector2 targetPos, float spawnTime, int damageValue, float spawnArea, EffectType effectType,
        float pushValue) =>
        SpawnAttack_Cor(
            callerCharClass, targetPos, spawnTime, damageValue, spawnArea, PoolingSystem_Manager.GetPoolingType_Func(effectType),
            pushValue);

    /// <summary>
    /// Here the circle is only a warning and spawnArea sets its size; the damage goes with the
    /// projectile, which is launched after the wait.
    /// </summary>
    public static IEnumerator SpawnAttack_Cor(
        Character_Script callerCharClass, Vector2 targetPos, float spawnTime, int damageValue, float spawnArea,
        ProjectileType projectileType)
    {
        SkillData_Warning.Announce(spawnArea, targetPos, spawnTime);
        yield return Coroutine_C.GetWaitForSeconds_Cor(spawnTime);
        Shoot(callerCharClass, projectileType, damageValue, targetPos);
    }

    /// <summary>Fires a plain shot at a point; it hits whatever its kind of projectile hits.</summary>
    internal static void Shoot(Character_Script shooter, ProjectileType projectileType, int damage, Vector2 point)
    {
        // The muzzle position is read at launch, so a shooter that moved during a wait fires from
        // where it stands now.
        var launch = Projectile_Script.ActiveData.ActiveData_Func(
            shooter, damage, shooter.GetBonePos_Func(BoneType.FirePos), DamagePrintType.NormalHit, FieldSearchableType.None, 1, null, 0);
        Projectile_Script.Activate_Func(projectileType, launch, point);
    }
}
