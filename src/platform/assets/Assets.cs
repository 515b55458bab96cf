namespace Driftward.Platform;

/// <summary>Finds the authored files.</summary>
public static class Assets
{
    /// <summary>The nearest "assets" folder above the program.</summary>
    public static string Root { get => field ??= FindRoot(); set; }

    public static string PathOf(string relativePath) => Path.Combine(Root, relativePath);

    public static bool Exists(string relativePath) => File.Exists(PathOf(relativePath));

    public static string ReadText(string relativePath) => Read(relativePath, file => new StreamReader(file).ReadToEnd());

    /// <summary>
    /// Runs a reader on the open file; whatever goes wrong becomes an error that names the file. A reader gets no path, since those of XML
    /// would take it for a URI and look for "%20" as a blank.
    /// </summary>
    public static T Read<T>(string relativePath, Func<Stream, T> reader)
    {
        try
        {
            using var file = File.OpenRead(PathOf(relativePath));
            return reader(file);
        }
        catch (Exception exception) when (exception is not (AssetException or StartupException))
        {
            throw new AssetException(relativePath, Exists(relativePath) ? exception.GetBaseException().Message : "the file is missing");
        }
    }

    /// <summary>The names of the files under a folder, relative to it and without their extension, in order.</summary>
    public static IEnumerable<string> List(string folder, string extension) => Directory
        .EnumerateFiles(PathOf(folder), "*" + extension, SearchOption.AllDirectories)
        .Select(file => Path.GetRelativePath(PathOf(folder), file)[..^extension.Length].Replace('\\', '/'))
        .Order(StringComparer.Ordinal);

    private static string FindRoot()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder is not null; folder = folder.Parent)
        {
            string root = Path.Combine(folder.FullName, "assets");
            if (Directory.Exists(Path.Combine(root, "art"))) return root;
        }
        throw new StartupException("The game's assets folder was not found beside or above the program.");
    }
}
