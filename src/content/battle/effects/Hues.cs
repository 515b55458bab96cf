/*
 * Keeps the tints of effects in one palette, written as red, green and blue bytes, so that trails
 * and glows can ask for a colour by name and a changed value recolours each place that uses it.
 */
namespace Driftward.Content;

/// <summary>The colours of magic and debris.</summary>
internal static class Hues
{
    public static readonly Color White = Color.White, Gold = Color.Hex(0xFFD84A), Ember = Color.Hex(0xFF8A3C), Flame = Color.Hex(0xF2564D);
    public static readonly Color Frost = Color.Hex(0xBDEEFF), Ice = Color.Hex(0x45B8FF), Mana = Color.Hex(0x6C8CFF);
    public static readonly Color Life = Color.Hex(0xC8FF7A), Rose = Color.Hex(0xFF8FB8), Blood = Color.Hex(0xE8335A);
    public static readonly Color Venom = Color.Hex(0xB266FF), Night = Color.Hex(0x5B3FA8), Jade = Color.Hex(0x3FE0A8);
    public static readonly Color Dust = Color.Hex(0xFFF3DC), Smoke = Color.Hex(0x6B5A78);
    public static readonly Color Stone = Color.Hex(0xA7A3B5), Sand = Color.Hex(0xE0A55E);
}
