using System.CommandLine;

namespace Driftward.Desktop;

/// <summary>Runs a command so that whatever its user can put right is reported in one line.</summary>
public static class CommandLine
{
    public static int Run(Command command, string[] args)
    {
        Locale.Adopt(Locale.OfSystem());
        var parsed = command.Parse(args);
        if (parsed.Errors is [var error, ..]) return Fail($"{error.Message} Try --help.", 2);
        try { return parsed.Invoke(new InvocationConfiguration { EnableDefaultExceptionHandler = false }); }
        catch (Exception problem) when (problem is StartupException or AssetException or IOException or UnauthorizedAccessException)
        {
            return Fail(problem.Message, 1);
        }
        catch (Exception fault)
        {
            // An exception that nobody catches ends the process without unwinding, and the game saves as it unwinds.
            return Fail(fault.ToString(), 1);
        }
    }

    private static int Fail(string message, int exitCode)
    {
        Console.Error.WriteLine(message);
        return exitCode;
    }
}
