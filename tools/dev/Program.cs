/*
 * Sets up the command line of the development tools: Main adds a subcommand for each tool to a
 * root command and hands that to CommandLine.Run with the arguments. Each builder method declares
 * its own arguments and options and passes them to Define, with a lambda that reads the parsed
 * values, calls the tool and returns the exit code. The commands are all built on each run, so
 * slow work belongs in the lambdas, not in the builders.
 */
using System.CommandLine;
using Driftward.Desktop;

namespace Driftward.Dev;

internal static class Program
{
    /// <summary>
    /// One option object is shared by the play, monkey, bot and balance commands, so a change to
    /// its default reaches all four.
    /// </summary>
    private static readonly Option<int> Seed = new("--seed") { Description = "Seeds the random generator.", DefaultValueFactory = _ => 1 };

    private static int Main(string[] args) => CommandLine.Run(
        new RootCommand("Driftward's development tools.") { Check(), Gallery(), Sounds(), Play(), Bot(), Balance(), Monkey(), Bench() },
        args);

    private static Command Check() => Define("check", "Checks all content against all code.", [], _ =>
    {
        // The problems go to the error stream and their count to standard output. One problem is
        // enough for exit code 1, so a calling script can stop on it.
        var problems = ContentCheck.Run();
        foreach (var problem in problems) Console.Error.WriteLine(problem);
        Console.WriteLine($"{problems.Count} problems");
        return problems.Count == 0 ? 0 : 1;
    });

    private static Command Gallery()
    {
        var directory = new Argument<string>("DIR");
        var language = new Option<LanguageType>("--language") { DefaultValueFactory = _ => LanguageType.English };
        var only = new Option<string>("--only") { Description = "Only the chapters whose names begin with this." };
        return Define("gallery", "Draws every screen, figure, field and effect as PNG files.", [directory, language, only],
            parsed => GalleryCommand.Run(parsed.GetRequiredValue(directory), parsed.GetValue(language), parsed.GetValue(only)));
    }

    private static Command Sounds()
    {
        var directory = new Argument<string>("DIR");
        return Define("sounds", "Writes every piece and effect as a WAV file.", [directory],
            parsed => SoundsCommand.Run(parsed.GetRequiredValue(directory)));
    }

    private static Command Play()
    {
        var script = new Argument<string>("SCRIPT") { Description = "A file of commands, or - for standard input." };
        var folder = new Option<string>("--data-dir") { Description = "By default a temporary folder." };
        var now = new Option<DateTimeOffset>("--now") { DefaultValueFactory = _ => GameSetup.DefaultNow };
        var window = new Option<bool>("--window") { Description = "Shows the game while it is played." };
        // Left out, the option gives the PlayCommand.Start member whose value is 0, so reordering
        // that enum can change the default start.
        var from = new Option<PlayCommand.Start>("--from") { Description = "The save to start from in a folder that has none." };
        return Define("play", "Plays a script against the real game.", [script, folder, Seed, now, window, from], parsed => PlayCommand.Run(
            parsed.GetRequiredValue(script),
            parsed.GetValue(from),
            new GameSetup
            {
                Folder = parsed.GetValue(folder), Seed = parsed.GetValue(Seed), Now = parsed.GetValue(now),
                IsWatched = parsed.GetValue(window), IsPaced = true,
            }));
    }

    private static Command Monkey()
    {
        var taps = new Option<int>("--taps") { DefaultValueFactory = _ => 10_000 };
        // Run takes its writer as a parameter, so the tests can pass a StringWriter and read the
        // script and summary that go to the console here.
        return Define("monkey", "Plays at random and prints a script that repeats whatever breaks.", [Seed, taps],
            parsed => MonkeyCommand.Run(parsed.GetValue(Seed), parsed.GetValue(taps), new GameSetup(), Console.Out));
    }

    private static Command Bot()
    {
        var days = new Option<int>("--days") { DefaultValueFactory = _ => 1 };
        // A count of 0 or less becomes a parse error here instead of reaching BotCommand; the
        // default of 1 passes.
        days.Validators.Add(given =>
        {
            if (given.GetValueOrDefault<int>() < 1) given.AddError("--days must be at least 1.");
        });
        return Define("bot", "Plays from a first launch as a sensible player who pays nothing.", [Seed, days],
            parsed => BotCommand.Run(parsed.GetValue(Seed), parsed.GetValue(days)));
    }

    private static Command Balance()
    {
        var everyRow = new Option<bool>("--every-row") { Description = "Instead, has a fully grown party fight every stage and floor." };
        return Define("balance", "Measures how far each hero and each element takes a party.", [Seed, everyRow],
            parsed => BalanceCommand.Run(parsed.GetValue(Seed), parsed.GetValue(everyRow)));
    }

    private static Command Bench()
    {
        // The type is nullable so that leaving the option out gives null, which can be told from
        // the trial whose value is 0.
        var only = new Option<BenchCommand.Trial?>("--only") { Description = "Only this trial." };
        var height = new Option<int>("--height") { Description = "The window's height in pixels.", DefaultValueFactory = _ => 960 };
        return Define("bench", "Measures the real game's speed and memory.", [only, height],
            parsed => BenchCommand.Run(parsed.GetValue(only), parsed.GetValue(height)));
    }

    /// <summary>
    /// Arguments are positional, so their order in the symbols list is the order in which the user
    /// types them: play takes its script first. A symbol that is neither an argument nor an option
    /// is left out silently. The action's result is the exit code.
    /// </summary>
    private static Command Define(string name, string description, Symbol[] symbols, Func<ParseResult, int> action)
    {
        var command = new Command(name, description);
        foreach (var argument in symbols.OfType<Argument>()) command.Add(argument);
        foreach (var option in symbols.OfType<Option>()) command.Add(option);
        command.SetAction(action);
        return command;
    }
}
