/*
 * Holds the shared flat colours, each made once from a red-green-blue hex number and read-only
 * from then on.
 */
namespace Driftward.Content;

/// <summary>The game's colours.</summary>
public static class Palette
{
    /// <summary>
    /// Ink is both the outline of Kit.Text and the fill of Kit.InkText, so a change to it shows in
    /// both.
    /// </summary>
    public static readonly Color Ink = Color.Hex(0x2B1D3A), Panel = Color.Hex(0xFFF3DC);
    public static readonly Color Dark = Color.Hex(0x3B2F5C), Brown = Color.Hex(0x9A5B2E), Gold = Color.Hex(0xFFE27A);
    public static readonly Color Yellow = Color.Hex(0xFFC93C), Green = Color.Hex(0x6FD24B), Blue = Color.Hex(0x45A8F0);
    public static readonly Color Red = Color.Hex(0xF2564D), Grey = Color.Hex(0xA7A3B5), Purple = Color.Hex(0xB266FF);
    public static readonly Color Fire = Color.Hex(0xFF7043), Ice = Color.Hex(0x5CCBFF), Grass = Color.Hex(0x7AD151);

    /// <summary>What lies between a pop-up and the screen behind it.</summary>
    public static readonly Color Dim = Color.Hex(0x1A1230, .84f);
}
