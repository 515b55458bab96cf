/*
 * Checks when routines run, end and stop, relative to the step counter. Note is the usual probe:
 * it writes down the step in which it begins and the one in which it ends, with a given number of
 * yields between. Fresh.Run starts the counter at zero, so the expected texts can name exact
 * steps.
 */
namespace Driftward.Tests;

public class RoutineTests
{
    /// <summary>
    /// Has nothing of its own; a routine just needs some component to run on.
    /// </summary>
    private sealed class Host : Component;

    [Fact]
    public void ARoutineRunsToItsFirstYieldAtOnceAndGivesNoHandleWhenItEndsThere() => Fresh.Run(() =>
    {
        List<string> seen = [];
        var host = NewHost();
        Assert.Null(host.StartRoutine(Note(seen, "quick", steps: 0)));
        Assert.NotNull(host.StartRoutine(Note(seen, "slow", steps: 1)));
        Assert.Equal(["quick begins 0", "quick ends 0", "slow begins 0"], seen);
    });

    /// <summary>
    /// The second child begins in step 2, where the first ended, and as it never yields it ends
    /// there too. Steps count on at scale zero, so routines that wait by yielding null are not held
    /// up.
    /// </summary>
    [Fact]
    public void AParentGoesOnInTheStepInWhichItsChildEndsEvenAtScaleZero() => Fresh.Run(() =>
    {
        List<string> seen = [];
        IEnumerator Parent()
        {
            yield return Note(seen, "first", steps: 2);
            yield return Note(seen, "second", steps: 0);
        }
        Time.Scale = 0;
        NewHost().StartRoutine(Parent());
        Steps.Run(5);
        Assert.Equal(["first begins 0", "first ends 2", "second begins 2", "second ends 2"], seen);
    });

    [Fact]
    public void HidingEndsRoutinesBelowForGoodButTheOneThatHidRunsToItsYield() => Fresh.Run(() =>
    {
        List<string> seen = [];
        var top = NewHost();
        IEnumerator Hide()
        {
            yield return null;
            // The routine that hides its own node is in the middle of running, so it still reaches
            // the next line and is dropped at its yield.
            top.Node.Shown = false;
            seen.Add("after hiding");
            yield return null;
            seen.Add("after the yield");
        }
        top.StartRoutine(Hide());
        top.Node.AddChild("child").Add(new Host()).StartRoutine(Note(seen, "child", steps: 3));
        Steps.Run();
        // Showing the node again must not revive anything: five more steps would be enough for
        // both missing entries.
        top.Node.Shown = true;
        Steps.Run(5);
        Assert.Equal(["child begins 0", "after hiding"], seen);
    });

    [Fact]
    public void AnExceptionIsLoggedAndEndsOnlyItsOwnRoutine() => Fresh.Run(() =>
    {
        List<string> seen = [];
        static IEnumerator Fail()
        {
            // Yielding first puts the exception into a later step, so StartRoutine has already
            // returned a handle to look at.
            yield return null;
            throw new InvalidOperationException("broken");
        }
        var host = NewHost();
        var failing = host.StartRoutine(Fail())!;
        host.StartRoutine(Note(seen, "other", steps: 2));
        Steps.Run(2);
        // Claims the logged error; an unclaimed one would make Fresh.Run throw, as the next test
        // shows.
        LoggedErrors.Expect("broken");
        Assert.False(failing.IsRunning);
        Assert.Contains("other ends 2", seen);
    });

    [Fact]
    public void AnUnexpectedLoggedErrorFailsTheTest() =>
        Assert.Contains("surprise", Assert.Throws<InvalidOperationException>(() => Fresh.Run(() => Log.Error("surprise"))).Message);

    private static Host NewHost() => Node.Create("host").Add(new Host());

    private static IEnumerator Note(List<string> seen, string name, int steps)
    {
        seen.Add($"{name} begins {Time.StepCount}");
        for (int i = 0; i < steps; i++) yield return null;
        seen.Add($"{name} ends {Time.StepCount}");
    }
}
