using System.Text.Encodings.Web;
using System.Text.Json;

namespace Driftward.Desktop;

/// <summary>
/// The data folder's preferences.json. A write replaces the file in one step and keeps the previous one as the backup, and a damaged
/// file is set aside, never overwritten. While it is open, no other copy of the game can use the folder.
/// </summary>
public sealed class PreferenceFile : IPreferenceStore, IDisposable
{
    public const string FileName = "preferences.json";
    public const string BackupName = "preferences.backup.json";

    private static readonly JsonSerializerOptions Format =
        new() { WriteIndented = true, Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    private readonly string directory;
    private readonly FileStream folderLock;
    private string? loadedName;
    private bool hasSetAside;
    private bool isFailing;

    /// <exception cref="StartupException">The folder cannot be written to, or another copy of the game is using it.</exception>
    public PreferenceFile(string dataDirectory)
    {
        directory = Path.GetFullPath(dataDirectory);
        string lockPath = PathOf("game.lock");
        try
        {
            Directory.CreateDirectory(directory);

            // The system lets go of this lock when the process ends, however it ends.
            folderLock = new FileStream(lockPath, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (IOException error) when (IsHeldByAnother(error))
        {
            throw new StartupException($"Driftward is already running on the data folder {directory}. Close that copy first.", error);
        }
        catch (Exception error) when (IsFileFault(error))
        {
            throw new StartupException($"The data folder {directory} cannot be used: {error.Message}", error);
        }
    }

    /// <exception cref="StartupException">A file is there but cannot be opened. It may be sound, so it is left alone.</exception>
    public Dictionary<string, string> Load()
    {
        var values = TryLoad(FileName) ?? TryLoad(BackupName);
        if (loadedName == BackupName) Tell($"The backup {PathOf(BackupName)} is loaded in place of the save.");
        else if (values is null && hasSetAside) Tell("There is no usable backup, so a new game begins.");
        return values ?? [];
    }

    public bool TrySave(IReadOnlyDictionary<string, string> values)
    {
        try
        {
            Write(values);
            if (isFailing) Tell("Saving works again.");
            isFailing = false;
        }
        catch (Exception error) when (IsFileFault(error))
        {
            // The write is repeated until it succeeds, and once is enough to say so.
            if (!isFailing) Tell($"The game could not be saved and keeps trying: {error.Message}", Log.Error);
            isFailing = true;
        }

        return !isFailing;
    }

    public bool TrySetAside(string reason)
    {
        if (loadedName is not { } name) return false;

        string refuge = Shelter(name, File.Move);
        (loadedName, hasSetAside) = (null, true);
        Tell($"{name} is damaged and has been set aside as {refuge}. {reason}");
        return true;
    }

    public Dictionary<string, string> PeekOlder()
    {
        try { return loadedName == FileName ? Read(BackupName) : []; }
        catch (Exception error) when (error is JsonException || IsFileFault(error)) { return []; }
    }

    public void KeepCopies(string reason)
    {
        var copies = new[] { FileName, BackupName }.Where(name => File.Exists(PathOf(name))).Select(name => Shelter(name, File.Copy));
        Tell($"{loadedName} is damaged and there is no better backup, so it has been mended. {reason} Kept: {string.Join(", ", copies)}");
    }

    public void Dispose() => folderLock.Dispose();

    private static bool IsFileFault(Exception error) => error is IOException or UnauthorizedAccessException;

    /// <summary>EWOULDBLOCK as Linux and macOS number it, or the sharing violation of Windows.</summary>
    private static bool IsHeldByAnother(IOException error) => error.HResult is 11 or 35 or unchecked((int)0x80070020);

    private static void Tell(string message, Action<string>? log = null)
    {
        (log ?? Log.Warning)(message);
        Console.Error.WriteLine(message);
    }

    private string PathOf(string name) => Path.Combine(directory, name);

    /// <summary>Moves or copies a file to a name that nothing overwrites, and gives that path.</summary>
    private string Shelter(string name, Action<string, string> transfer)
    {
        string refuge = Enumerable.InfiniteSequence(1, 1)
            .Select(n => PathOf($"preferences.damaged-{n}.json"))
            .First(path => !Path.Exists(path));
        try { transfer(PathOf(name), refuge); }
        catch (Exception error) when (IsFileFault(error))
        {
            throw new StartupException($"{PathOf(name)} is damaged and cannot be set aside: {error.Message}", error);
        }

        return refuge;
    }

    private Dictionary<string, string> Read(string name)
    {
        using var file = File.OpenRead(PathOf(name));
        return JsonSerializer.Deserialize<Dictionary<string, string>>(file) ?? throw new JsonException("It holds no object.");
    }

    private Dictionary<string, string>? TryLoad(string name)
    {
        try
        {
            loadedName = name;
            return Read(name);
        }
        catch (FileNotFoundException)
        {
            loadedName = null;
            return null;
        }
        catch (JsonException error)
        {
            TrySetAside(error.Message);
            return null;
        }
        catch (Exception error) when (IsFileFault(error))
        {
            throw new StartupException($"{PathOf(name)} cannot be read: {error.Message}", error);
        }
    }

    private void Write(IReadOnlyDictionary<string, string> values)
    {
        string temporary = PathOf("preferences.tmp");
        using (var file = File.Create(temporary))
        {
            JsonSerializer.Serialize(file, values, Format);
            file.Flush(flushToDisk: true);
        }

        if (File.Exists(PathOf(FileName))) File.Replace(temporary, PathOf(FileName), PathOf(BackupName));
        else File.Move(temporary, PathOf(FileName));
    }
}
