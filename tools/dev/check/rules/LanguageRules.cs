/*
 * Matches the text files with the LanguageType values through the display name that each side
 * gives, then checks that the locale of each language leads back to it.
 */
using Driftward.DataBuild;

namespace Driftward.Dev;

/// <summary>Every file of texts is shown as exactly one language, which a first launch in its locale chooses.</summary>
public sealed class LanguageRules : ContentRules
{
    public override void Check()
    {
        var languages = Every.Value<LanguageType>();
        var byName = languages.ToLookup(language => Data.localize.GetLcz_Func(GameDataKeys.Localize_Language, language));
        foreach (string code in Assets.List("text", ".txt"))
        {
            string name = TextFiles.Entries(Assets.PathOf($"text/{code}.txt"))
                .FirstOrDefault(entry => entry.Key == GameDataKeys.Localize_Language).Text;
            // A lookup returns an empty group for an unknown name, so a name that fits no language
            // fails here just as one shared by two does.
            Require(byName[name].Count() == 1, $"assets/text/{code}.txt", GameDataKeys.Localize_Language,
                $"'{name}' must be the name of exactly one LanguageType");
        }

        foreach (var language in languages)
        {
            Require(!byName[""].Contains(language), "src/game/data/text/DataBase_Manager.Localize.cs", language, "has no column");
            // This is a round trip from language to locale and back, so if two languages shared a
            // locale, one of them would fail.
            Require(EnumChange.GetCustomLanguageType_Func(Locales.Of(language)) == language, "src/game/core/library/enums/EnumChange.cs",
                language, $"is not chosen for the locale {Locales.Of(language)}");
        }
    }
}
