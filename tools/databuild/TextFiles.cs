namespace Driftward.DataBuild;

/// <summary>
/// Joins the files of assets/text into the Localize table. English lists the keys and stands in for a missing translation.
/// </summary>
public static class TextFiles
{
    public const string English = "en";
    public static readonly string[] Languages = ["ko", English, "jp", "tw", "de", "fr", "pt", "es", "ru"];

    public static string PathOf(string folder, string language) => Path.Combine(folder, language + ".txt");

    public static Table Read(string folder)
    {
        var texts = Languages.Select(language => Entries(PathOf(folder, language)).ToLookup(entry => entry.Key, entry => entry.Text))
            .ToArray();

        var table = new Table("Localize", PathOf(folder, English), Languages);
        foreach (var (place, key, english) in Entries(PathOf(folder, English)))
            table.AddWritten(place, key, [.. texts.Select(language => language[key].FirstOrDefault(english))]);
        return table;
    }

    /// <summary>The entries of one language in file order; none when the language has no file.</summary>
    public static IEnumerable<(string Place, string Key, string Text)> Entries(string path)
    {
        foreach (var (place, line) in TableFile.Entries(path, File.Exists(path) ? File.ReadAllLines(path) : []))
        {
            if (line.Split('\t', 2) is not [var key, var text])
                throw new SourceException(place, "A text entry is a key, a tab and the text.");
            yield return (place, key, text.Replace("\\n", "\n"));
        }
    }
}
