using System.CommandLine;

namespace Driftward.Desktop;

/// <summary>Runs a command so that whatever its user can put right is reported in one line.</summary>
public static class CommandLine
{
    private static bool hasConsole = true;

    public static int Run(Command command, string[] args)
    {
        Locale.Adopt(Locale.OfSystem());
        hasConsole = WindowsConsole.TryJoin();
        var parsed = command.Parse(args);
        if (parsed.Errors is [var error, ..]) return Fail($"{error.Message} Try --help.", 2);
        try { return parsed.Invoke(new InvocationConfiguration { EnableDefaultExceptionHandler = false }); }
        catch (Exception problem) when (problem is StartupException or AssetException or IOException or UnauthorizedAccessException)
        {
            return Fail(problem.Message.Trim().ReplaceLineEndings(" "), 1);
        }
        catch (Exception fault)
        {
            // An exception that nobody catches ends the process without unwinding, and the game saves as it unwinds.
            return Fail(fault.ToString(), 1);
        }
    }

    /// <summary>Fails from within a native library's callback, which no exception can leave.</summary>
    internal static void Exit(string message) => Environment.Exit(Conclude(Fail(message, 1)));

    /// <summary>The game's exit code, which is a failure also when only its last save failed.</summary>
    internal static int Conclude(int exitCode) =>
        Preferences.IsFailing
            ? Fail($"Driftward could not save in {Preferences.Store}, and the latest progress is lost: {Preferences.Store!.Failure}", 1)
            : exitCode;

    /// <summary>Prints if that can be done, since messages may go to a file on a full disk, a terminal that has gone or nowhere.</summary>
    internal static void Print(string message)
    {
        try { Console.Error.WriteLine(message); }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { }
    }

    private static int Fail(string message, int exitCode)
    {
        if (hasConsole) Print(message);
        else WindowsConsole.ShowInstead(message);
        return exitCode;
    }
}
