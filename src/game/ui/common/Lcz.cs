using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>Texts in the player's language, for screens that put one together. A whole label takes <c>SetLcz_Func</c>.</summary>
public static class Lcz
{
    public static string Text(string key) => Texts.GetLcz_Func(key);

    public static string Format(string key, params ReadOnlySpan<object?> values) => string.Format(Locale.Numbers, Text(key), values);

    /// <summary>Such as "Lv. 12".</summary>
    public static string Level(int lv) => Format(GameDataKeys.Localize_UILvValue, lv);
}
