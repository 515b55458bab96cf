using System.Globalization;

namespace Driftward.Driver;

/// <summary>The locale of a computer whose owner speaks one of the game's languages.</summary>
public static class Locales
{
    public static CultureInfo Of(LanguageType language) => new(language switch
    {
        LanguageType.English or LanguageType.None => "en-US",
        LanguageType.Japanese => "ja-JP",
        LanguageType.Tw => "zh-TW",
        LanguageType.De => "de-DE",
        LanguageType.Fr => "fr-FR",
        LanguageType.Pt => "pt-BR",
        LanguageType.Es => "es-ES",
        LanguageType.Ru => "ru-RU",
        LanguageType.Korea => "ko-KR",
    });
}
