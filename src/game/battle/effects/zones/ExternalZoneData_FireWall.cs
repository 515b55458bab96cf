/*
 * Carries the settings of a burning zone and opens it through the zone's static factory, which
 * takes a zone from the pool and turns dealDmgTotal into damage per tick.
 */
namespace Driftward.Game;

/// <summary>Describes burning ground.</summary>
public sealed class ExternalZoneData_FireWall : ExternalZoneData
{
    /// <summary>Over the whole duration, as a fraction of the caster's damage.</summary>
    public float dealDmgTotal = 1;

    public override Zone_Script.ZoneType GetZoneType => Zone_Script.ZoneType.FireWall;
    public float DealDmgTotal => dealDmgTotal;

    public override void SetData_Func(ExternalZoneData template)
    {
        base.SetData_Func(template);
        // The cast throws when the template describes another kind of zone.
        dealDmgTotal = ((ExternalZoneData_FireWall)template).dealDmgTotal;
    }

    public override void Activate_Func(Character_Script caster, Vector2 pos) =>
        Zone_Script.Activate_FireWall_Func(caster, sizeType, pos, durationTime, dealDmgTotal);

    public override PoolingType GetPoolingType_Func() => PoolingType.ZoneData_FireWall;
}
