using System.Text.Json;

namespace Driftward.Platform;

/// <summary>One row of <see cref="GameData"/>. A cell that cannot be read fails with a message that names its row and column.</summary>
public abstract class DataRow(string key)
{
    public readonly string key = key;

    public override string ToString() => key;

    protected int ReadInt(string column) => Read(column, static cell => cell.GetInt32());

    protected float ReadFloat(string column) => Read(column, static cell => cell.GetSingle());

    protected bool ReadBool(string column) => Read(column, static cell => cell.GetBoolean());

    protected string ReadText(string column) => Read(column, TextOf);

    protected List<string> ReadList(string column) => Read(column, static cell => cell.EnumerateArray().Select(TextOf).ToList());

    protected T ReadText<T>(string column, Func<string, T> parse) => Read(column, cell => parse(TextOf(cell)));

    protected T[] ReadList<T>(string column, Func<string, T> parse) =>
        Read(column, cell => cell.EnumerateArray().Select(TextOf).Select(parse).ToArray());

    public T ReadEnum<T>(string column) where T : struct, Enum => ReadText(column, ParseEnum<T>);

    /// <summary>As <see cref="ReadEnum"/>, but a blank cell gives the enumeration's zero.</summary>
    protected T ReadOptionalEnum<T>(string column) where T : struct, Enum =>
        string.IsNullOrWhiteSpace(ReadText(column)) ? default : ReadEnum<T>(column);

    /// <summary>The enumeration value of a name in any letter case.</summary>
    public static T ParseEnum<T>(string name) where T : struct, Enum =>
        Enum.TryParse(name, ignoreCase: true, out T value) && Enum.IsDefined(value)
            ? value
            : throw new FormatException($"'{name}' is no {typeof(T).Name}.");

    /// <summary>The fields of a text that must have at least <paramref name="count"/> of them.</summary>
    public static string[] Split(string text, int count, char separator = ',') =>
        text.Split(separator) is var fields && fields.Length >= count
            ? fields
            : throw new FormatException($"'{text}' needs {count} fields separated by '{separator}'.");

    public GameDataException Damaged(string column, string reason, Exception? cause = null) =>
        new($"The game data is damaged in row '{key}', column '{column}': {reason}", cause) { Row = key };

    private T Read<T>(string column, Func<JsonElement, T> read)
    {
        if (!GameData.Row(key).TryGetProperty(column, out var cell))
            throw Damaged(column, "The cell is missing.");

        try
        {
            return read(cell);
        }
        catch (Exception error) when (error is FormatException or InvalidOperationException or ArgumentException or OverflowException)
        {
            throw Damaged(column, error.Message, error);
        }
    }

    private static string TextOf(JsonElement cell) => cell.GetString() ?? throw new FormatException("The cell holds no text.");
}
