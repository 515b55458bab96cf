using System.Security.Cryptography;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Driftward.Desktop;

/// <summary>
/// The data folder's preferences.json, sealed with a checksum of what it holds. A write replaces the file in one step and keeps the
/// previous one as the backup; a damaged file is set aside first. While it is open, no other copy of the game can use the folder.
/// </summary>
public sealed class PreferenceFile : IPreferenceStore, IDisposable
{
    public const string FileName = "preferences.json";
    public const string BackupName = "preferences.backup.json";

    /// <summary>The member with the checksum. It comes first, so that whoever edits a file by hand can take out its line.</summary>
    private const string Seal = "seal";

    private static readonly JsonSerializerOptions Format =
        new() { WriteIndented = true, Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    private readonly string directory;
    private readonly FileStream folderLock;

    /// <summary>The save and the backup as they were found, as far as they are there.</summary>
    private readonly List<StoredFile> found = [];
    private StoredFile? loaded;

    /// <exception cref="StartupException">
    /// The folder cannot be written to, another copy of the game is using it, or a file in it cannot be opened. That may be sound, so it
    /// is left alone.
    /// </exception>
    public PreferenceFile(string dataDirectory)
    {
        directory = Path.GetFullPath(dataDirectory);
        string lockPath = PathOf("game.lock");
        try
        {
            Directory.CreateDirectory(directory);
            Unprotect(lockPath);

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

        foreach (string name in new[] { FileName, BackupName }) Find(name);
    }

    public bool IsDamaged => found is [{ Damage: not null }, ..];

    public string? Failure { get; private set; }

    public IEnumerable<Dictionary<string, string>> Whole => found.Where(file => file.Damage is null).Select(file => file.Values!);

    public Dictionary<string, string> Load()
    {
        loaded = found.Find(file => file.Damage is null) ?? found.Find(file => file.Values is not null);
        if (loaded is null && found.Find(file => file.IsAsSaved) is { } whole)
        {
            throw new StartupException(
                $"{PathOf(whole.Name)} is undamaged, but this version of Driftward cannot load it and leaves it as it is: {whole.Damage}");
        }

        return loaded is null ? [] : new(loaded.Values!);
    }

    public bool TryGiveUp(Exception fault)
    {
        if (loaded is null) return false;
        Log.Warning($"{loaded.Name} cannot be used. {fault}");
        loaded.Damage ??= fault.Message;
        loaded.Values = null;
        return true;
    }

    public bool TrySave(IReadOnlyDictionary<string, string> values)
    {
        try
        {
            Insist(() => Write(values));
            if (Failure is not null) Tell("Saving works again.");
            Failure = null;
        }
        catch (Exception error) when (IsFileFault(error))
        {
            // The write is repeated until it succeeds, and once is enough to say so.
            if (Failure is null) Tell($"The game could not be saved in {this} and keeps trying: {error.Message}", Log.Error);
            Failure = error.Message;
        }

        return Failure is null;
    }

    public void Dispose() => folderLock.Dispose();

    /// <summary>For messages to the player.</summary>
    public override string ToString() => PathOf(FileName);

    private static bool IsFileFault(Exception error) => error is IOException or UnauthorizedAccessException;

    /// <summary>EWOULDBLOCK as Linux and macOS number it, or the sharing violation of Windows.</summary>
    private static bool IsHeldByAnother(IOException error) => error.HResult is 11 or 35 or unchecked((int)0x80070020);

    /// <summary>On Windows a virus scanner or an indexer that looks into a file keeps it from being replaced for a moment.</summary>
    private static void Insist(Action write)
    {
        for (int tries = 1; ; tries++)
        {
            try
            {
                write();
                return;
            }
            catch (Exception error) when (OperatingSystem.IsWindows() && tries < 10 && IsFileFault(error)) { Thread.Sleep(20); }
        }
    }

    /// <summary>What was copied from a read-only medium may be read-only itself, and Windows then lets nobody replace it.</summary>
    private static void Unprotect(string path)
    {
        var file = new FileInfo(path);
        if (OperatingSystem.IsWindows() && file is { Exists: true, IsReadOnly: true }) file.IsReadOnly = false;
    }

    private static bool TryMove(string from, string to)
    {
        try { File.Move(from, to, overwrite: true); }
        catch (Exception error) when (IsFileFault(error)) { return false; }

        return true;
    }

    private static void Tell(string message, Action<string>? log = null)
    {
        (log ?? Log.Warning)(message);
        CommandLine.Print(message);
    }

    private string PathOf(string name) => Path.Combine(directory, name);

    private static string SealOf(IEnumerable<KeyValuePair<string, string>> values) =>
        Convert.ToHexString(SHA256.HashData(JsonSerializer.SerializeToUtf8Bytes(values)));

    private void Find(string name)
    {
        var file = new StoredFile(name);
        try
        {
            using var stream = File.OpenRead(PathOf(name));
            file.Values = JsonSerializer.Deserialize<Dictionary<string, string>>(stream) ?? throw new JsonException("It holds no object.");
            bool isSealed = file.Values.Remove(Seal, out string? seal);
            file.IsAsSaved = isSealed && seal == SealOf(file.Values);
            if (isSealed && !file.IsAsSaved) file.Damage = "Its seal does not fit.";
        }
        catch (FileNotFoundException) { return; }
        catch (JsonException error) { file.Damage = error.Message; }
        catch (Exception error) when (IsFileFault(error))
        {
            // Beside a whole save the backup is not needed.
            if (found is [{ Damage: null }]) return;
            folderLock.Dispose();
            throw new StartupException($"{PathOf(name)} cannot be read: {error.Message}", error);
        }

        found.Add(file);
    }

    private void Write(IReadOnlyDictionary<string, string> values)
    {
        string temporary = PathOf("preferences.tmp"), save = PathOf(FileName), backup = PathOf(BackupName);
        foreach (string path in (string[])[temporary, save, backup]) Unprotect(path);
        using (var file = File.Create(temporary))
        {
            JsonSerializer.Serialize(file, new Dictionary<string, string>(values.Prepend(new(Seal, SealOf(values)))), Format);
            file.Flush(flushToDisk: true);
        }

        SetDamagedAside();
        try
        {
            if (File.Exists(save)) File.Replace(temporary, save, backup);
            else File.Move(temporary, save);
        }
        catch (Exception error) when (IsFileFault(error))
        {
            // On Windows no backup can be renewed while another program has it open. The save does not wait for that.
            if (!TryMove(temporary, save)) throw;
        }
    }

    /// <summary>Renames the damaged files to names that nothing overwrites.</summary>
    private void SetDamagedAside()
    {
        foreach (var file in found.FindAll(file => file.Damage is not null))
        {
            string refuge = Enumerable.InfiniteSequence(1, 1)
                .Select(n => PathOf($"preferences.damaged-{n}.json"))
                .First(path => !Path.Exists(path));
            File.Move(PathOf(file.Name), refuge);
            found.Remove(file);
            Log.Warning($"{file.Name} is damaged and has been set aside as {refuge}. {file.Damage}");
        }
    }

    private sealed class StoredFile(string name)
    {
        public string Name => name;

        /// <summary>Null when nothing in it can be used.</summary>
        public Dictionary<string, string>? Values { get; set; }

        /// <summary>It has a seal, and that fits.</summary>
        public bool IsAsSaved { get; set; }

        /// <summary>What is wrong with it; null when it is whole.</summary>
        public string? Damage { get; set; }
    }
}
