using System.Text.Json;
using System.Text.Json.Nodes;

namespace Driftward.Tests;

/// <summary>A save as the game wrote it, of a player with some of everything, a minute after <see cref="GameSetup.DefaultNow"/>.</summary>
internal static class FullSave
{
    public static readonly DateTimeOffset Now = GameSetup.DefaultNow.AddMinutes(2);

    public static string Text { get; } = JsonNode.Parse(typeof(FullSave).Assembly.GetManifestResourceStream("full-save.json")!)!
        [SaveSystem_Manager.SaveKey]!.GetValue<string>();

    /// <summary>The record with other JSON at a path such as "itemDataList.0.quantity"; null takes out what is there.</summary>
    public static string With(string path, string? json, string? text = null)
    {
        const string mark = "the place";
        var root = JsonNode.Parse(text ?? Text)!;
        var owner = path.Split('.')[..^1].Aggregate(root, (node, name) => (node is JsonArray ? node[int.Parse(name)] : node[name])!);
        string last = path.Split('.')[^1];
        if (owner is JsonArray array) array.RemoveAt(int.Parse(last));
        else owner.AsObject().Remove(last);
        if (json is null) return root.ToJsonString();

        if (owner is JsonArray) owner.AsArray().Insert(int.Parse(last), mark);
        else owner[last] = mark;
        return root.ToJsonString().Replace($"\"{mark}\"", json);
    }

    /// <summary>Every member and element at any depth, by its path.</summary>
    public static IEnumerable<(string Path, JsonNode? Value)> Members(JsonNode? node, string prefix = "") =>
        (node switch
        {
            JsonObject record => record.Select(member => (Path: prefix + member.Key, member.Value)),
            JsonArray array => array.Select((element, index) => (Path: prefix + index, Value: element)),
            _ => [],
        }).SelectMany(member => Members(member.Value, member.Path + ".").Prepend(member));

    public static Dictionary<string, string> Values(string text) => Members(JsonNode.Parse(text))
        .Where(member => member.Value is null or JsonValue).ToDictionary(member => member.Path, member => $"{member.Value}");

    /// <summary>Puts records into a data folder, and gives the setup that launches on it.</summary>
    public static GameSetup Store(TempFolder folder, string save, string? backup) =>
        StoreFiles(folder, AsFile(save), backup is null ? null : AsFile(backup));

    public static GameSetup StoreFiles(TempFolder folder, string save, string? backup)
    {
        File.WriteAllText(Path.Combine(folder.Path, PreferenceFile.FileName), save);
        if (backup is not null) File.WriteAllText(Path.Combine(folder.Path, PreferenceFile.BackupName), backup);
        return new GameSetup { Folder = folder.Path, Now = Now };
    }

    /// <summary>The file of an earlier build, without a seal.</summary>
    public static string AsFile(string text) =>
        JsonSerializer.Serialize(new Dictionary<string, string> { [SaveSystem_Manager.SaveKey] = text });

    /// <summary>The file as the game writes it.</summary>
    public static string Sealed(string text)
    {
        using var folder = new TempFolder();
        using var file = new PreferenceFile(folder.Path);
        Assert.True(file.TrySave(new Dictionary<string, string> { [SaveSystem_Manager.SaveKey] = text }));
        return File.ReadAllText(Path.Combine(folder.Path, PreferenceFile.FileName));
    }
}
