namespace Driftward.Desktop;

/// <summary>A folder of scores and the patches they share. A score is named by its path, such as "music/lobby".</summary>
public sealed class Songbook(string folder)
{
    private const string Extension = ".score";

    private readonly Lazy<Dictionary<string, Patch>> patches = new(() => PatchReader.Read(Path.Combine(folder, "instruments.patches")));

    public IEnumerable<string> Names => Directory.EnumerateFiles(folder, "*" + Extension, SearchOption.AllDirectories)
        .Select(file => Path.GetRelativePath(folder, file)[..^Extension.Length].Replace('\\', '/'))
        .Order();

    public static bool IsMusic(string name) => name.StartsWith("music/", StringComparison.Ordinal);

    public Score Read(string name) => ScoreReader.Read(Path.Combine(folder, name + Extension), patches.Value);

    public Recording Render(string name) => Synthesiser.Render(Read(name));
}
