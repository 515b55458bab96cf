using Driftward.Desktop;

namespace Driftward.Dev;

/// <summary>Writes every piece and effect as a WAV file.</summary>
public static class SoundsCommand
{
    /// <returns>The exit code: 1 if a score could not be read.</returns>
    public static int Run(string dir)
    {
        var songbook = Speaker.Songbook;
        var exitCode = 0;
        foreach (var name in songbook.Names)
        {
            try
            {
                var recording = songbook.Render(name);
                var file = new FileInfo(Path.Combine(dir, name + ".wav"));
                file.Directory?.Create();
                recording.SaveWav(file.FullName);
                Console.WriteLine($"{name,-32}{recording.Seconds,6:F1} s");
            }
            catch (InvalidDataException fault)
            {
                Console.Error.WriteLine(fault.Message);
                exitCode = 1;
            }
        }
        return exitCode;
    }
}
