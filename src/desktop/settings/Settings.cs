using System.Text.Json;
using System.Text.Json.Serialization;

namespace Driftward.Desktop;

/// <summary>The data folder's settings.json. Whatever it leaves out keeps its default.</summary>
public sealed class Settings
{
    public const string FileName = "settings.json";

    private static readonly JsonSerializerOptions Format = new()
    {
        PropertyNamingPolicy = JsonNamingPolicy.CamelCase,
        PropertyNameCaseInsensitive = true,
        IgnoreReadOnlyProperties = true,
        RespectNullableAnnotations = true,
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
        ReadCommentHandling = JsonCommentHandling.Skip,
        AllowTrailingCommas = true,
        WriteIndented = true,
        Converters = { new JsonStringEnumConverter(JsonNamingPolicy.CamelCase, allowIntegerValues: false) },
    };

    /// <summary>The host that is asked for the time. When it is empty none is asked and the machine's clock is trusted.</summary>
    public string TimeServer { get; set; } = "";

    public ServiceSettings Services { get; set; } = new();

    /// <summary>Reads the file. When there is none it writes the defaults, so that the player can see what there is to set.</summary>
    /// <exception cref="StartupException">The file cannot be read or is malformed.</exception>
    public static Settings Load(string dataDirectory)
    {
        var path = Path.Combine(dataDirectory, FileName);
        try
        {
            // An empty file is what a full disk leaves of the defaults.
            return new FileInfo(path) is { Exists: true, Length: > 0 }
                ? JsonSerializer.Deserialize<Settings>(File.ReadAllText(path), Format) ?? throw new JsonException(null, "$", 0, 0)
                : WriteDefaults(path);
        }
        catch (JsonException error)
        {
            // The parser's own message is left out because it may quote a key.
            throw new StartupException(
                $"{path} is not valid at line {error.LineNumber + 1} ({error.Path}). Correct it, or delete it to get the defaults.");
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            throw new StartupException($"{path} cannot be used: {error.Message}");
        }
    }

    private static Settings WriteDefaults(string path)
    {
        var settings = new Settings();
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        File.WriteAllText(path, JsonSerializer.Serialize(settings, Format) + Environment.NewLine);
        return settings;
    }
}
