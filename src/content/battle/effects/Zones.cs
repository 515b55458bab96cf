/*
 * Builds the template node of a ground zone: a look, a capsule on a child node that notices feet,
 * and one or more sets of data that say who is affected and how. Burn, Heal and Freeze each make
 * one set through Ticking, and a zone may combine them, as Sanctuary_2 heals heroes and freezes
 * monsters.
 */
using static Driftward.Game.Zone_Script;

namespace Driftward.Content;

/// <summary>Burning and healing ground.</summary>
public static class Zones
{
    private const int ScorchLayer = 5;

    public static Node Build(ZoneType type)
    {
        var node = new Node(type.ToString());
        var area = node.AddChild("Collider");
        // The new[] in the Sanctuary_2 arm gives the whole switch its type, as a bare list in
        // brackets has none; without it this would not compile. FireWall has no zone effect here.
        var (look, sets) = type switch
        {
            ZoneType.FireWall => (EffectType.None, [Burn(node)]),
            ZoneType.Sanctuary_1 => (EffectType.Zone_Sanctuary_Large_1, [Heal(node)]),
            ZoneType.Sanctuary_2 => (EffectType.Zone_Sanctuary_Large_2, new[] { Heal(node), Freeze(node) }),
            ZoneType.None => throw new ArgumentOutOfRangeException(nameof(type)),
        };
        node.Add(new Zone_Script
        {
            zoneType = type,
            baseZoneEffect = look,
            internalZoneDataArr = sets,
            colliderClass = area.Add(new Zone_Collider_Script
            {
                thisCol = area.Add(new CapsuleCollider { Notices = DataBase_Manager.Field.LayerMask_Feet }),
            }),
        });
        return node;
    }

    private static InternalZoneData Burn(Node node)
    {
        var burn = Ticking(node, FieldSearchableType.Monster, new ZoneData_Function_Deal());
        burn.enterFunctionClass = node.Add(new ZoneData_Function_BodyColorChange { layer = ScorchLayer, color = Color.Hex(0xFFB08A) });
        // Leaving has to name the same layer as entering, so that it is the scorch tint that is
        // taken off and no other.
        burn.exitFunctionClass = node.Add(new ZoneData_Function_BodyColorChange { layer = ScorchLayer, isAdditional = false });
        return burn;
    }

    private static InternalZoneData Heal(Node node) => Ticking(node, FieldSearchableType.Hero, new ZoneData_Function_Heal());

    private static InternalZoneData Freeze(Node node) => Ticking(node, FieldSearchableType.Monster, new ZoneData_Function_Frozen());

    /// <summary>
    /// Puts the function on the zone's own node and makes it the single stay entry, so that it
    /// works on those who remain inside.
    /// </summary>
    private static InternalZoneData Ticking(Node node, FieldSearchableType whom, ZoneData_Function function) =>
        new() { focusTarget = whom, stayDataArr = [new() { functionClass = node.Add(function) }] };
}
