using System.Text.Json;

namespace Driftward.Platform;

/// <summary>
/// The loaded game-data resource: rows with keys, grouped by schema and in order. The first row of a key is the one read.
/// </summary>
public static class GameData
{
    private static readonly Dictionary<string, JsonElement> rows = [];
    private static readonly Dictionary<string, List<string>> keysBySchema = [];

    public static IEnumerable<string> Schemas => keysBySchema.Keys;

    /// <summary>Loads the resource of that name, which the build puts beside the program.</summary>
    public static void Load(string name) => Parse(ReadResource(name));

    public static string ReadResource(string name)
    {
        try
        {
            return File.ReadAllText(Path.Combine(AppContext.BaseDirectory, name + ".json"));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            throw new GameDataException($"The game data '{name}' cannot be read: {error.Message}", error);
        }
    }

    /// <summary>Replaces the loaded rows by those of an object of schema to array of rows, each an object with a "key".</summary>
    public static void Parse(string json)
    {
        rows.Clear();
        keysBySchema.Clear();
        try
        {
            foreach (var schema in JsonElement.Parse(json).EnumerateObject())
            {
                var keys = keysBySchema[schema.Name] = [];
                foreach (var row in schema.Value.EnumerateArray())
                {
                    keys.Add(row.GetProperty("key").GetString() ?? throw new JsonException($"A row of {schema.Name} has no key."));
                    rows.TryAdd(keys[^1], row);
                }
            }
        }
        catch (Exception error) when (error is JsonException or InvalidOperationException or KeyNotFoundException)
        {
            throw new GameDataException($"The game data is damaged: {error.Message}", error);
        }
    }

    /// <summary>The keys of a schema's rows in the order of the resource, repeated ones included.</summary>
    public static IReadOnlyList<string> Keys(string schema) =>
        keysBySchema.TryGetValue(schema, out var keys) ? keys : throw new GameDataException($"The game data has no table '{schema}'.");

    /// <summary>Builds one object for each row of a schema, in the order of the resource.</summary>
    public static T[] Rows<T>(string schema, Func<string, T> build) => [.. Keys(schema).Select(build)];

    internal static JsonElement Row(string key) =>
        rows.TryGetValue(key, out var row) ? row : throw new GameDataException($"The game data has no row '{key}'.");
}
