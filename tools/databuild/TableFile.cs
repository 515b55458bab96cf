namespace Driftward.DataBuild;

/// <summary>Reads a .table file: a line of column heads, then a row a line, with cells between bars. See assets/data/README.md.</summary>
public static class TableFile
{
    private const string NoHeads = "The table does not begin with its column heads, of which 'key' is the first.";

    public static Table Read(string path) => Parse(path, File.ReadAllLines(path));

    public static Table Parse(string path, IEnumerable<string> lines)
    {
        Table? table = null;
        foreach (var (place, line) in Entries(path, lines))
        {
            var cells = line.Split('|', StringSplitOptions.TrimEntries);
            if (table is null)
                table = cells[0] == "key" ? new Table(SchemaOf(path), path, cells[1..]) : throw new SourceException(place, NoHeads);
            else
                table.AddWritten(place, cells[0], cells[1..]);
        }

        return table ?? throw new SourceException(path, NoHeads);
    }

    /// <summary>The lines that are neither blank nor comments, each with its file and line number.</summary>
    public static IEnumerable<(string Place, string Line)> Entries(string path, IEnumerable<string> lines) =>
        lines.Index()
            .Where(line => !string.IsNullOrWhiteSpace(line.Item) && !line.Item.StartsWith('#'))
            .Select(line => ($"{path}({line.Index + 1})", line.Item));

    private static string SchemaOf(string path) =>
        string.Concat(Path.GetFileNameWithoutExtension(path).Split('-').Select(word => char.ToUpperInvariant(word[0]) + word[1..]));
}
