/*
 * Takes the data folder from the command line and plays the game on it. Main passes the parsed
 * folder to Play, which builds the host and then stays in RunInWindow until the loop ends. The
 * window is disposed before the host, so the quitting that saves comes last.
 */
using System.CommandLine;
using System.Runtime;

namespace Driftward.Desktop;

internal static class Program
{
    private static int Main(string[] args)
    {
        var dataDirectory = new Option<string>("--data-dir")
        {
            Description = "The folder for the save, the settings and the log.",
            HelpName = "DIR",
            DefaultValueFactory = _ => GameHost.DefaultDataDirectory,
        };
        dataDirectory.Validators.Add(given =>
        {
            // Without the option there are no tokens, so the default folder goes unchecked; a
            // blank one, as in --data-dir " ", is refused.
            if (given.Tokens is [var folder] && string.IsNullOrWhiteSpace(folder.Value)) given.AddError("--data-dir needs a folder.");
        });
        var command = new RootCommand("Driftward: sail, fight and grow your crew.") { dataDirectory };
        command.SetAction(parsed => Play(parsed.GetRequiredValue(dataDirectory)));
        return CommandLine.Conclude(CommandLine.Run(command, args));
    }

    private static void Play(string dataDirectory)
    {
        Display.Require();
        using var host = new GameHost(dataDirectory, new DeviceClock());
        // The runtime notes what a launch has to compile, and at the next one compiles it ahead on another core.
        ProfileOptimization.SetProfileRoot(Path.GetFullPath(dataDirectory));
        ProfileOptimization.StartProfile("startup.profile");
        // A fault after starting is not caught here and passes through unchanged.
        try { RunInWindow(); }
        catch (Exception fault) when (Engine.IsStarting)
        {
            Log.Exception(fault);
            Engine.Abandon();
            // Goes on unwrapped, so that its message gains no second prefix.
            if (fault is StartupException) throw;
            throw new StartupException($"Driftward could not start: {fault.GetBaseException().Message}", fault);
        }
    }

    private static void RunInWindow()
    {
        using var window = new GameWindow();
        Typefaces.Require();
        Speaker.Install();
        new GameLoop(window).Run();
    }
}
