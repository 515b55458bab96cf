namespace Driftward.Desktop;

/// <summary>Writes the developer log to game.log. The last run's log, or the older part of a long one, is kept as game.old.log.</summary>
public sealed class LogFile : IDisposable
{
    private const int MostBytes = 2 * 1024 * 1024;

    private readonly Lock gate = new();
    private readonly string path;
    private StreamWriter? writer;

    public LogFile(string dataDirectory)
    {
        path = Path.Combine(dataDirectory, "game.log");
        Log.Written += Write;
    }

    public void Dispose()
    {
        Log.Written -= Write;
        lock (gate) writer?.Dispose();
    }

    private static bool IsFileFault(Exception error) => error is IOException or UnauthorizedAccessException;

    private StreamWriter Begin()
    {
        try
        {
            if (File.Exists(path)) File.Move(path, Path.ChangeExtension(path, ".old.log"), overwrite: true);
        }
        catch (Exception error) when (IsFileFault(error))
        {
            // On Windows a program that shows either file keeps it from being renamed. Then the old log is continued.
        }

        // A buffer would keep what a full disk has refused, and throw it up again on closing.
        var file = new FileStream(path, FileMode.OpenOrCreate, FileAccess.Write, FileShare.ReadWrite, bufferSize: 0);
        if (file.Length < MostBytes) file.Seek(0, SeekOrigin.End);
        else file.SetLength(0);
        return new StreamWriter(file) { AutoFlush = true };
    }

    private void Write(Log.Level level, string message)
    {
        lock (gate)
        {
            try
            {
                writer ??= Begin();
                writer.WriteLine($"{Time.Clock.GetLocalNow():yyyy-MM-dd HH:mm:ss.fff} {level,-7} {message}");
                if (writer.BaseStream.Position < MostBytes) return;
                writer.Dispose();
                writer = null;
            }
            catch (Exception error) when (IsFileFault(error) || error is ObjectDisposedException)
            {
                // There is nowhere left to report this, and the game can do without its log. The next line tries again.
            }
        }
    }
}
