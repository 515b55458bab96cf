using System.Text;
using System.Text.Json;

namespace Driftward.Desktop;

/// <summary>One line of JSON an event. When the file is full its older half is dropped.</summary>
public sealed class EventFile(string path, TimeProvider clock, int maxBytes = 2 * 1024 * 1024)
{
    public const string FileName = "events.jsonl";

    private bool hasWarned;

    public static IEnumerable<AnalyticsParameter> ToParameters(IReadOnlyDictionary<string, string> values) =>
        values.Select(pair => new AnalyticsParameter(pair.Key, pair.Value));

    public void Append(string service, string name, IEnumerable<AnalyticsParameter> parameters)
    {
        var values = new Dictionary<string, object>();
        foreach (var parameter in parameters)
            values[parameter.Name] = parameter.Value;

        var json = JsonSerializer.Serialize(new { time = clock.GetUtcNow(), service, name, parameters = values });
        var line = Encoding.UTF8.GetBytes(json + "\n");
        try
        {
            if (new FileInfo(path) is { Exists: true } file && file.Length + line.Length > maxBytes)
                DropOlderHalf();
            File.AppendAllBytes(path, line);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // Events are sent in the middle of granting rewards, so a full disk must not get in the way.
            if (!hasWarned)
                Log.Warning($"Events cannot be written to {path}: {error.Message}");
            hasWarned = true;
        }
    }

    private void DropOlderHalf()
    {
        var bytes = File.ReadAllBytes(path).AsSpan();
        var newer = bytes[Math.Max(0, bytes.Length - maxBytes / 2)..];
        File.WriteAllBytes(path, newer[(newer.IndexOf((byte)'\n') + 1)..]);
    }
}
