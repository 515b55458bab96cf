using System.Globalization;

namespace Driftward.DataBuild;

/// <summary>The typed rows of one schema, in order.</summary>
public sealed class Table(string schema, string source, IEnumerable<string> columnHeads)
{
    /// <summary>Numbers start at 0, as nothing in the tables has a use for less.</summary>
    public const int MostNumber = 1_000_000_000;

    public enum Kind { Text, Int, Float, Bool, List }

    public sealed record Column(string Name, Kind Kind);

    /// <summary>A cell is a string, int, float, bool or string[], as its column's kind says.</summary>
    /// <param name="Place">Where the row is written, or the file that it is spelt out from.</param>
    public sealed record Row(string Place, string Key, IReadOnlyDictionary<string, object> Cells)
    {
        public T Get<T>(string column) =>
            Cells.GetValueOrDefault(column) is T cell ? cell : throw Wrong($"its column '{column}' is missing or of another type.");

        public SourceException Wrong(string problem) => new(Place, $"Row '{Key}': {problem}");
    }

    public string Schema => schema;

    /// <summary>The file that a designer edits to change these rows.</summary>
    public string Source => source;

    public IReadOnlyList<Column> Columns { get; } = ParseHeads(columnHeads, source);
    public List<Row> Rows { get; } = [];

    public void Add(string key, params object[] cells) => Add(source, key, cells);

    /// <summary>Adds a row as written at <paramref name="place"/>. Cells left off the end are empty.</summary>
    public void AddWritten(string place, string key, string[] cells)
    {
        if (key.Length == 0 || !key.All(letter => char.IsAsciiLetterOrDigit(letter) || letter == '_'))
            throw new SourceException(place, $"The key '{key}' must consist of letters, digits and underscores.");
        if (Rows.Exists(row => row.Key == key))
            throw new SourceException(place, $"The key '{key}' is taken already.");
        if (cells.Length > Columns.Count)
            throw new SourceException(place, $"Row '{key}' has {cells.Length} cells for {Columns.Count} columns.");

        Add(place, key, [.. Columns.Select((column, index) => ParseCell(column.Kind, cells.ElementAtOrDefault(index) ?? "")
            ?? throw new SourceException(place, $"Row '{key}', column '{column.Name}': '{cells[index]}' is no {Describe(column.Kind)}."))]);
    }

    private void Add(string place, string key, object[] cells) =>
        Rows.Add(new Row(place, key, Columns.Zip(cells).ToDictionary(pair => pair.First.Name, pair => pair.Second)));

    private static Column[] ParseHeads(IEnumerable<string> heads, string source)
    {
        Column[] columns = [.. heads.Select(head => ParseHead(head, source))];
        foreach (var twice in columns.CountBy(column => column.Name).Where(name => name.Value > 1))
            throw new SourceException(source, $"The column '{twice.Key}' is listed more than once.");
        return columns;
    }

    private static Column ParseHead(string head, string source) => head.Split(':') switch
    {
        [var name] => new Column(name, Kind.Text),
        [var name, var kindName] when Enum.TryParse(kindName, ignoreCase: true, out Kind kind) => new Column(name, kind),
        _ => throw new SourceException(source, $"The column '{head}' has no known type."),
    };

    private static string Describe(Kind kind) => kind is Kind.Int or Kind.Float ? $"{kind} from 0 to {MostNumber}" : $"{kind}";

    private static object? ParseCell(Kind kind, string text) => kind switch
    {
        Kind.Text => text,
        Kind.List => text.Split(';', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries),
        Kind.Int when text == "" => 0,
        Kind.Int when int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out var whole) && whole <= MostNumber => whole,
        Kind.Float when text == "" => 0f,
        Kind.Float when float.TryParse(text, NumberStyles.AllowDecimalPoint, CultureInfo.InvariantCulture, out var number)
            && number <= MostNumber => number,
        Kind.Bool when text is "" or "no" or "yes" => text == "yes",
        _ => null,
    };
}
