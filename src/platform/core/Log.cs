namespace Driftward.Platform;

/// <summary>The developer log. Whoever hosts the engine decides where its lines go.</summary>
public static class Log
{
    public enum Level { Info, Warning, Error }

    public static event Action<Level, string>? Written;

    public static void Info(string message) => Written?.Invoke(Level.Info, message);
    public static void Warning(string message) => Written?.Invoke(Level.Warning, message);
    public static void Error(string message) => Written?.Invoke(Level.Error, message);
    public static void Exception(Exception exception) => Error(exception.ToString());
}
