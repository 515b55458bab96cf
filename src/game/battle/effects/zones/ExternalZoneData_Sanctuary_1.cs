/*
 * Takes a zone from the pool, lets SetUp fill its tick functions and only then opens it, because
 * opening starts the ticks with the intervals set by then.
 */
namespace Driftward.Game;

/// <summary>Describes healing ground.</summary>
public class ExternalZoneData_Sanctuary_1 : ExternalZoneData
{
    public float healInterval = 1;

    /// <summary>Over the whole duration, as a fraction of the caster's damage.</summary>
    public float healPerTotal = 1;

    public override Zone_Script.ZoneType GetZoneType => Zone_Script.ZoneType.Sanctuary_1;
    public float HealInterval => healInterval;
    public float HealPerTotal => healPerTotal;

    public sealed override void Activate_Func(Character_Script caster, Vector2 pos)
    {
        var zone = FieldPool.Take<Zone_Script>(GetPoolingType_Func());
        SetUp(zone, caster);
        zone.Activate_Func(caster, sizeType, pos, durationTime);
    }

    public sealed override PoolingType GetPoolingType_Func() => PoolingSystem_Manager.GetPoolingType_Func(GetZoneType);

    /// <summary>
    /// Splits the total over the ticks and cuts it to a whole number: damage 100, healPerTotal 1,
    /// healInterval 1 and durationTime 5 give 20 a tick.
    /// </summary>
    protected virtual void SetUp(Zone_Script zone, Character_Script caster) =>
        zone.SetUpTick<ZoneData_Function_Heal>(0, healInterval)
            .SetData_Heal_Func((int)(healPerTotal * caster.Damage * healInterval / durationTime));
}
