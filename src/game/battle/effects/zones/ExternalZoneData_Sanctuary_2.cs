/*
 * Adds a freezing tick to the healing zone by filling the zone's second function set before the
 * base fills the first, so the pooled zone must have two sets, each with a stay function.
 */
namespace Driftward.Game;

/// <summary>Describes healing ground that may also freeze the enemies on it.</summary>
public sealed class ExternalZoneData_Sanctuary_2 : ExternalZoneData_Sanctuary_1
{
    public float frozenInterval = 1, frozenPropability = 1, frozenTime = 1;

    public override Zone_Script.ZoneType GetZoneType => Zone_Script.ZoneType.Sanctuary_2;
    public float FrozenPropability => frozenPropability;

    protected override void SetUp(Zone_Script zone, Character_Script caster)
    {
        zone.SetUpTick<ZoneData_Function_Frozen>(1, frozenInterval).SetData_Frozen_Func(frozenPropability, frozenTime);
        base.SetUp(zone, caster);
    }
}
