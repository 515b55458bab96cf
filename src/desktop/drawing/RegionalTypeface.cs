using Driftward.Game;

namespace Driftward.Desktop;

/// <summary>Chinese and Japanese share characters but draw many of them differently, so the fonts follow the player's language.</summary>
internal sealed class RegionalTypeface : Component, IUpdated
{
    public void Update()
    {
        var wanted = LocalizationSystem_Manager.Instance?.languageType == LanguageType.Tw ? Typefaces.Chinese : Typefaces.Installed;
        if (Glyph.Typeface != wanted) Glyph.Typeface = wanted;
    }
}
