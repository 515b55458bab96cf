using System.Text.Json;

namespace Driftward.Driver;

/// <summary>What must hold whatever the player does. Each check throws a <see cref="DriverException"/> when it does not.</summary>
public static class Soundness
{
    private const int Context = 80;

    /// <summary>How the names of the members begin in which -1 stands for none.</summary>
    private static readonly string[] Optional = ["highestHeroGradeID", "retention", "userHeroKey_"];

    /// <summary>No number in the record is negative, and it loads back equal.</summary>
    public static void CheckRecord()
    {
        if (Records.Live is null) return;
        string text = UserSystem_Manager.Instance.GetSaveUserData_Fun();
        using var document = JsonDocument.Parse(text);
        if (FindNegative(document.RootElement, "") is { } negative) throw new DriverException($"The record's {negative}.");

        var record = RecordJson.Read(text, UserData.Initialize());
        if (RecordMigration.Apply(record)) throw new DriverException("The record would be changed on loading.");
        RequireEqual(text, RecordJson.Write(record));
    }

    /// <summary>Runs a game that has just been launched up to where it has read its record.</summary>
    public static void CheckLoaded(GameDriver game, string expected)
    {
        game.Until(() => Records.Live is not null, 60, "the record");
        RequireEqual(expected, RecordJson.Write(game.Record));
    }

    private static string? FindNegative(JsonElement json, string name) => json.ValueKind switch
    {
        JsonValueKind.Object => json.EnumerateObject()
            .Select(member => FindNegative(member.Value, member.Name) is { } found ? $"{name}.{found}".TrimStart('.') : null)
            .FirstOrDefault(found => found is not null),
        JsonValueKind.Array => json.EnumerateArray().Select(item => FindNegative(item, name)).FirstOrDefault(found => found is not null),
        JsonValueKind.Number when json.GetDouble() is var value and < 0 && !(value == -1 && Optional.Any(name.StartsWith)) =>
            $"{name} is {json}",
        _ => null,
    };

    internal static void RequireEqual(
        string saved, string loaded, string fault = "The record does not load back equal.", string other = "loaded")
    {
        if (saved == loaded) return;
        int start = Math.Max(0, saved.AsSpan().CommonPrefixLength(loaded) - Context);
        string Part(string text) => string.Concat(text.Skip(start).Take(2 * Context));
        throw new DriverException($"{fault}\nsaved:  {Part(saved)}\n{other}: {Part(loaded)}");
    }
}
