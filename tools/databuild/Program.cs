namespace Driftward.DataBuild;

/// <summary>Turns assets/data and assets/text into the game-data resource, its key constants and its row classes.</summary>
internal static class Program
{
    private static int Main(string[] args)
    {
        if (args is not [var assets, var output])
        {
            Console.Error.WriteLine("Usage: Driftward.DataBuild ASSETS-FOLDER OUTPUT-FOLDER");
            return 2;
        }

        try
        {
            var tables = ReadTables(assets);
            Directory.CreateDirectory(output);
            WriteIfChanged(Path.Combine(output, "gde_data.json"), ResourceWriter.Write(tables));
            WriteIfChanged(Path.Combine(output, "GameDataKeys.g.cs"), CodeWriter.Keys(tables));
            WriteIfChanged(Path.Combine(output, "GameDataRows.g.cs"), CodeWriter.Rows(tables));
            return 0;
        }
        catch (SourceException error)
        {
            // The form that MSBuild and editors show as an error at that line.
            Console.Error.WriteLine($"{error.Place}: error DATA: {error.Message}");
            return 1;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Console.Error.WriteLine($"{assets}: error DATA: {error.Message}");
            return 1;
        }
    }

    private static List<Table> ReadTables(string assets)
    {
        var data = Path.Combine(assets, "data");
        var progression = Path.Combine(data, "progression");
        var written = Directory.GetFiles(data, "*.table", SearchOption.AllDirectories)
            .Where(file => Path.GetDirectoryName(file) != progression)
            .Order(StringComparer.Ordinal)
            .Select(TableFile.Read);
        return [.. written, .. new Progression(progression).Tables(), TextFiles.Read(Path.Combine(assets, "text"))];
    }

    /// <summary>An untouched file keeps its time stamp, so retuning a value recompiles nothing.</summary>
    private static void WriteIfChanged(string path, string text)
    {
        if (!File.Exists(path) || File.ReadAllText(path) != text)
            File.WriteAllText(path, text);
    }
}
