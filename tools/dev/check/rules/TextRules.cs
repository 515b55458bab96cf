using System.Text.RegularExpressions;
using Driftward.DataBuild;

namespace Driftward.Dev;

/// <summary>Every language has each English text once and no other, with the same placeholders and tags.</summary>
public sealed partial class TextRules : ContentRules
{
    /// <summary>A brace that belongs to no placeholder matches alone, as it would make formatting throw.</summary>
    [GeneratedRegex(@"\{\d+(:[^{}]*)?\}|[{}]")]
    private static partial Regex Placeholder { get; }

    [GeneratedRegex("<[^<>]*>")]
    private static partial Regex Tag { get; }

    public override void Check() => Check(Assets.PathOf("text"));

    public void Check(string folder)
    {
        ILookup<string, string> Read(string language) =>
            TextFiles.Entries(TextFiles.PathOf(folder, language)).ToLookup(entry => entry.Key, entry => entry.Text);

        var english = Read(TextFiles.English);
        foreach (string language in TextFiles.Languages.Except([TextFiles.English]))
            Compare($"assets/text/{language}.txt", english, Read(language));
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

            void RequireSame(string what, Func<string, IEnumerable<string>> find)
            {
                string wanted = string.Concat(find(original)), found = string.Concat(find(text));
                Require(found == wanted, file, entry.Key, $"the {what} are '{found}', and in English '{wanted}'");
            }
        }
    }

    private static IEnumerable<string> Found(Regex pattern, string text) => pattern.Matches(text).Select(match => match.Value);
}
