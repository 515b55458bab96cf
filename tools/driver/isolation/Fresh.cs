using System.Diagnostics;
using System.Globalization;
using System.Reflection;

namespace Driftward.Driver;

/// <summary>
/// Runs code in a process of its own, so that every static starts afresh. The variables that the code captures are copied in. What comes
/// back is its result and its changes to objects of .NET's own types, such as lists.
/// </summary>
public static class Fresh
{
    /// <summary>Throws when the code does, or when it logged an error that <see cref="LoggedErrors.Expect"/> did not take.</summary>
    public static void Run(Action code) => Invoke(code);

    public static T Run<T>(Func<T> code) => (T)Invoke(code)!;

    private static object? Invoke(Delegate code)
    {
        using var folder = new TempFolder();
        string file = Path.Combine(folder.Path, "call");
        var graph = new ObjectGraph();
        using (var call = new BinaryWriter(File.Create(file))) graph.Write(call, code);

        using var process = Process.Start(StartInfo(file))!;
        process.WaitForExit();
        if (process.ExitCode != 0) throw new InvalidOperationException($"The game's process ended with code {process.ExitCode}.");

        using var answer = new BinaryReader(File.OpenRead(file));
        graph.ReadChanges(answer);
        return graph.Read(answer) is string failure ? throw new InvalidOperationException(failure) : graph.Read(answer);
    }

    /// <summary>This assembly as the program, with the libraries of whichever program is calling.</summary>
    private static ProcessStartInfo StartInfo(string file)
    {
        string libraries = ((string)AppContext.GetData("APP_CONTEXT_DEPS_FILES")!).Split(';')[0];
        string runtime = libraries.Replace(".deps.json", ".runtimeconfig.json");
        string program = typeof(Fresh).Assembly.Location;
        return new ProcessStartInfo("dotnet", ["exec", "--depsfile", libraries, "--runtimeconfig", runtime, program, file])
        {
            // Most of a short run is compiling, which this protection slows down.
            Environment = { ["DOTNET_EnableWriteXorExecute"] = "0", ["DOTNET_EnableDiagnostics"] = "0" },
        };
    }

    private static void Main(string[] args)
    {
        Locale.Adopt(CultureInfo.InvariantCulture);
        CultureInfo.CurrentUICulture = CultureInfo.InvariantCulture;
        var graph = new ObjectGraph();
        Delegate code;
        using (var call = new BinaryReader(File.OpenRead(args[0]))) code = (Delegate)graph.Read(call)!;

        LoggedErrors.Watch();
        Rng.Seed(1);
        object? result = null;
        List<string> failures = [];
        try { result = code.Method.Invoke(code.Target, BindingFlags.DoNotWrapExceptions, null, null, null); }
        catch (Exception failure) { failures.Add(failure.ToString()); }
        if (LoggedErrors.Count > 0) failures.Insert(0, LoggedErrors.Describe());

        using var answer = new BinaryWriter(File.Create(args[0]));
        graph.WriteChanges(answer);
        graph.Write(answer, failures.Count > 0 ? string.Join('\n', failures) : null);
        graph.Write(answer, result);
    }
}
