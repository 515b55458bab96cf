/*
 * Keeps the sea colours in one table that FieldLooks, DriftingIslands and StageMap walk to make
 * their entries for each world, so a new row also calls for that world's pictures.
 */
namespace Driftward.Content;

/// <summary>The colours of one kind of world's sea.</summary>
public sealed record FieldTheme(WorldType World, Color Sea, Color Waves, Color Foam)
{
    public static readonly FieldTheme[] All =
    [
        new(WorldType.Grass, Color.Hex(0x35B6E0), Color.White, Color.White),
        new(WorldType.Desert, Color.Hex(0x2FC4C0), Color.Hex(0xF4FFF6), Color.Hex(0xF4FFF6)),
        new(WorldType.Snow, Color.Hex(0x3D7FC9), Color.Hex(0xE9F4FB), Color.Hex(0xE9F4FB)),
        new(WorldType.Volcano, Color.Hex(0x5A3E78), Color.Hex(0xFFB48A), Color.Hex(0xE3BFE0)),
    ];
}
