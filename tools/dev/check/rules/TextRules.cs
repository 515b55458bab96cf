using System.Text.RegularExpressions;
using Driftward.DataBuild;

namespace Driftward.Dev;

/// <summary>
/// Every language has each English text once and no other, with the same placeholders, tags and figures, and worded to suit any count.
/// </summary>
public sealed partial class TextRules : ContentRules
{
    /// <summary>A brace that belongs to no placeholder matches alone, as it would make formatting throw.</summary>
    [GeneratedRegex(@"\{\d+(:[^{}]*)?\}|[{}]")]
    private static partial Regex Placeholder { get; }

    [GeneratedRegex("<[^<>]*>")]
    private static partial Regex Tag { get; }

    [GeneratedRegex(@"(?<![{#=\d])\d+(?![\d}])")]
    private static partial Regex Figure { get; }

    /// <summary>Written out, it would not follow the player's number format.</summary>
    [GeneratedRegex(@"\d[.,\u00A0]\d|\d{4}")]
    private static partial Regex FormattedNumber { get; }

    /// <summary>Its form depends on how the value before it is read out.</summary>
    [GeneratedRegex(@"\}(은|는|이|가|을|를|과|와|으로|로)\b")]
    private static partial Regex KoreanParticle { get; }

    [GeneratedRegex(@"(?<=[.!?])\s+|\n")]
    private static partial Regex SentenceEnd { get; }

    [GeneratedRegex(@"\p{L}{2,}.*?\P{L}\p{L}{2,}")]
    private static partial Regex TwoWords { get; }

    /// <summary>In a text of another script, where only the game's name and abbreviations such as "Lv" are in Latin letters.</summary>
    [GeneratedRegex("(?<![A-Za-z])(?!Driftward)[A-Za-z]?[a-z]{2,}")]
    private static partial Regex LatinWord { get; }

    public override void Check() => Check(Assets.PathOf("text"));

    public void Check(string folder)
    {
        ILookup<string, string> Read(string language) =>
            TextFiles.Entries(TextFiles.PathOf(folder, language)).ToLookup(entry => entry.Key, entry => entry.Text);

        var english = Read(TextFiles.English);
        var sentences = english.SelectMany(entry => entry).SelectMany(SentencesOf).ToHashSet();
        foreach (string language in TextFiles.Languages.Except([TextFiles.English]))
        {
            Compare($"assets/text/{language}.txt", english, Read(language));
            foreach (var entry in Read(language))
                RequireTranslated(language, entry.Key, entry.First(), sentences);
        }

        foreach (string language in TextFiles.Languages)
            foreach (var entry in Read(language)) CheckNumbers(language, entry.Key, RichText.Strip(entry.First()));
    }

    /// <summary>A word after a placeholder that is in the plural, or that the count would inflect, told by its ending.</summary>
    private static string? CountedNoun(string language) => language switch
    {
        "en" => @"(?!(of|to|for|and|has) )(\w+ )?\w+[^\Ws]s",
        "fr" or "es" or "pt" => @"(?!(dans|sans|mais|más|tras)\b)\w{3,}[sx]",
        "de" => @"(\p{Ll}+e )?(?!Energie|Chance|Schaden|\w*[sS]tärke)\p{Lu}\w+en?",
        "ru" => @"(?!энергии|брони|урона)\w{2,}(ов|ев|ей|ок|[аяыи])",
        "ko" or "jp" or "tw" => null,
        _ => throw new InvalidOperationException($"{nameof(CountedNoun)} does not say whether a count changes a noun in '{language}'."),
    };

    /// <summary>One word may well be the same in two languages. Two in a row are not, and neither is one in another script.</summary>
    private static IEnumerable<string> SentencesOf(string text) =>
        SentenceEnd.Split(Plain(text)).Select(sentence => sentence.Trim()).Where(sentence => TwoWords.IsMatch(sentence));

    private static string Plain(string text) => Placeholder.Replace(RichText.Strip(text), " ");

    private void RequireTranslated(string language, string key, string text, HashSet<string> english)
    {
        string? left = language is "ko" or "jp" or "tw" or "ru" && LatinWord.Match(Plain(text)) is { Success: true } word
            ? word.Value
            : SentencesOf(text).FirstOrDefault(english.Contains);
        Require(left is null, $"assets/text/{language}.txt", key, $"'{left}' is still in English");
    }

    private void CheckNumbers(string language, string key, string text)
    {
        string file = $"assets/text/{language}.txt";
        Require(!FormattedNumber.IsMatch(text), file, key, "a number with separators must be a placeholder");
        Require(!KoreanParticle.IsMatch(text), file, key, "a particle after a placeholder does not suit every value");

        // A skill's counts are fixed, and HeroScreenRules reads them in place. In a product's name the placeholder is a hero.
        if (CountedNoun(language) is not { } noun || Regex.IsMatch(key, "^(SkillDesc|GoodsName)")) return;
        var counted = Regex.Match(text, $@"\{{\d\}}\s{noun}\b");
        Require(!counted.Success, file, key, $"'{counted}' does not suit every count; put the count last, or abbreviate the word");
    }

    private void Compare(string file, ILookup<string, string> english, ILookup<string, string> translated)
    {
        foreach (var entry in translated)
        {
            Require(english.Contains(entry.Key), file, entry.Key, "the key is not in en.txt");
            Require(entry.Count() == 1, file, entry.Key, "the key is listed more than once");
        }

        foreach (var entry in english)
        {
            string original = entry.First(), text = translated[entry.Key].FirstOrDefault("");
            bool isThere = !string.IsNullOrWhiteSpace(text);
            Require(isThere, file, entry.Key, "the text is missing");
            if (!isThere) continue;

            RequireSame("placeholders", written => Found(Placeholder, written).Order(StringComparer.Ordinal));
            RequireSame("tags", written => Found(Tag, written));
            foreach (string figure in Found(Figure, RichText.Strip(original)).Except(Found(Figure, text)))
                Require(false, file, entry.Key, $"the figure {figure} of the English text is missing");

            void RequireSame(string what, Func<string, IEnumerable<string>> find)
            {
                string wanted = string.Concat(find(original)), found = string.Concat(find(text));
                Require(found == wanted, file, entry.Key, $"the {what} are '{found}', and in English '{wanted}'");
            }
        }
    }

    private static IEnumerable<string> Found(Regex pattern, string text) => pattern.Matches(text).Select(match => match.Value);
}
