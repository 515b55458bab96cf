namespace Driftward.Dev;

/// <summary>Checks all content against all code, by every class that derives from <see cref="ContentRules"/>.</summary>
public static class ContentCheck
{
    /// <summary>Every problem, as a line that begins with its file and key.</summary>
    public static List<string> Run() =>
        [.. Fresh.Run(() => CheckTables(new DataFixture())).Union(Fresh.Run(CheckRunningGame))];

    /// <summary>Only the rules that need no running game. Call it inside <see cref="Fresh.Run"/>.</summary>
    public static List<string> CheckTables(DataFixture data)
    {
        List<string> problems = [];
        if (Attempt("assets/data: loading", problems, () => data.Load()))
            Apply(needsGame: false, problems);
        return problems;
    }

    private static List<string> CheckRunningGame()
    {
        List<string> problems = [];
        Attempt("src/content: start-up", problems, () => GameDriver.PlayHere(new GameSetup(), _ => Apply(needsGame: true, problems)));
        return problems;
    }

    private static void Apply(bool needsGame, List<string> problems)
    {
        var all = typeof(ContentRules).Assembly.GetTypes()
            .Where(type => type.IsSubclassOf(typeof(ContentRules)) && !type.IsAbstract)
            .OrderBy(type => type.Name, StringComparer.Ordinal)
            .Select(type => (ContentRules)Activator.CreateInstance(type)!);
        foreach (var rules in all.Where(rules => rules.NeedsGame == needsGame))
        {
            Attempt($"tools/dev/check: {rules.GetType().Name}", problems, rules.Check);
            problems.AddRange(rules.Problems.Distinct());
        }
    }

    /// <summary>Turns what the work throws or logs into problems, so that the check goes on. False when it threw.</summary>
    internal static bool Attempt(string place, List<string> problems, Action work)
    {
        try
        {
            work();
            return true;
        }
        catch (Exception failure)
        {
            if (failure is GameDataException { Row: { } row }) place = $"{ContentRules.FileOfRow(row)}: {row}";
            problems.Add($"{place}: {(failure is StartupException or AssetException ? failure.Message : failure)}");
            return false;
        }
        finally
        {
            problems.AddRange(LoggedErrors.TakeAll().Distinct().Select(error => $"{place}: {error}"));
        }
    }
}
