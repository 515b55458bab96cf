/*
 * Takes a projectile from the pool, loads it with statuses and an optional fire wall, and launches
 * it at a character or a point. Nothing is struck here: the deal's callback travels in the launch
 * data, so hits can be reported after the launch.
 */
namespace Driftward.Game;

/// <summary>Fires a projectile, which may carry statuses and leave a fire wall.</summary>
public sealed class SkillData_Function_Deal_Way_Projectile : SkillData_Function_Deal_Way
{
    public required ProjectileType projectileType;
    public SkillData_FDW_Projectile_Abnormal[] abnormalClassArr = [];
    public ExternalZoneData_FireWall? zoneData;

    /// <summary>How many targets end the flight; 0 passes through all.</summary>
    public int penetrationNum = 1;

    public Abnormal_Function_DisperseProjectile_Script.DisperseData disperseData;

    public override WayType GetWayType => WayType.Projectile;
    public SkillData_FDW_Projectile_Abnormal[] AbnormalClassArr => abnormalClassArr;
    public ExternalZoneData_FireWall? ZoneData => zoneData;

    /// <summary>
    /// Load is evaluated before Launch, so the projectile has its statuses and fire wall before it
    /// starts. The type to hit is taken from the target.
    /// </summary>
    public override void Activate_Func(Character_Script caster, Character_Script target, int dealValue, float pushValue) =>
        Load().Activate_Func(Launch(caster, target.GetType_Func(), dealValue, pushValue), target);

    public override void Activate_Func(
        Character_Script caster, Vector2 point, FieldSearchableType targetType, int dealValue, float pushValue) =>
        Load().Activate_Func(Launch(caster, targetType, dealValue, pushValue), point);

    private Projectile_Script Load()
    {
        // Each call takes a projectile of its own, so a splash over three targets fires three.
        var projectile = PoolingSystem_Manager.Instance.Spawn_Func(projectileType)!;
        foreach (var status in abnormalClassArr) projectile.SetData_Func(status);
        if (zoneData is not null) projectile.SetData_Func(zoneData);
        return projectile;
    }

    private Projectile_Script.ActiveData Launch(Character_Script caster, FieldSearchableType targetType, int dealValue, float pushValue) =>
        Projectile_Script.ActiveData.ActiveData_Func(
            caster, dealValue, DamagePrintType.NormalHit, targetType, penetrationNum, onTriggerDel, disperseData, pushValue);
}
