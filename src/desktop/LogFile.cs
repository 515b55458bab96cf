namespace Driftward.Desktop;

/// <summary>Writes the developer log to game.log. The last run's log, or the older part of a long one, is kept as game.old.log.</summary>
public sealed class LogFile : IDisposable
{
    private const int MostBytes = 2 * 1024 * 1024;

    private readonly Lock gate = new();
    private readonly string path;
    private StreamWriter writer;

    public LogFile(string dataDirectory)
    {
        path = Path.Combine(dataDirectory, "game.log");
        writer = Begin();
        Log.Written += Write;
    }

    public void Dispose()
    {
        Log.Written -= Write;
        lock (gate) writer.Dispose();
    }

    private StreamWriter Begin()
    {
        if (File.Exists(path)) File.Move(path, Path.ChangeExtension(path, ".old.log"), overwrite: true);
        // A buffer would keep what a full disk has refused, and throw it up again on closing.
        var unbuffered = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write, BufferSize = 0 };
        return new StreamWriter(path, unbuffered) { AutoFlush = true };
    }

    private void Write(Log.Level level, string message)
    {
        lock (gate)
        {
            try
            {
                writer.WriteLine($"{Time.Clock.GetLocalNow():yyyy-MM-dd HH:mm:ss.fff} {level,-7} {message}");
                if (writer.BaseStream.Position < MostBytes) return;
                writer.Dispose();
                writer = Begin();
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException or ObjectDisposedException)
            {
                // There is nowhere left to report this, and the game can do without its log.
            }
        }
    }
}
