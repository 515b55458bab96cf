namespace Driftward.Driver;

/// <summary>The errors that the game has logged and nobody expected. Tests and tools fail on any.</summary>
public static class LoggedErrors
{
    private const int MostDescribed = 5;

    private static readonly List<string> Errors = [];
    private static bool isWatching;

    public static int Count => Errors.Count;

    public static void Watch()
    {
        if (isWatching) return;
        isWatching = true;
        Log.Written += static (level, message) =>
        {
            if (level != Log.Level.Error) return;
            lock (Errors) Errors.Add(message);
        };
    }

    /// <summary>Takes the errors logged so far that contain the text; throws when there is none.</summary>
    public static void Expect(string text)
    {
        if (Errors.RemoveAll(error => error.Contains(text, StringComparison.Ordinal)) == 0)
            throw new InvalidOperationException($"No error containing \"{text}\" was logged.");
    }

    /// <summary>Takes every error logged so far, for a caller that reports them itself.</summary>
    public static string[] TakeAll()
    {
        lock (Errors)
        {
            string[] taken = [.. Errors];
            Errors.Clear();
            return taken;
        }
    }

    public static string Describe() => $"{Count} error(s) logged:\n{string.Join("\n", Errors.Distinct().Take(MostDescribed))}";
}
