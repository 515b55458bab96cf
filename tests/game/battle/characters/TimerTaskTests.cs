/*
 * Ticks timer tasks by hand against a stepped clock, with no tree, to pin down when they fire and
 * when a deadline's flag falls.
 */
namespace Driftward.Tests;

public sealed class TimerTaskTests
{
    [Fact]
    public void ATimerFiresOncePerPeriodCountedFromWhenItIsFirstAsked() => Fresh.Run(() =>
    {
        var timer = new VKT_Timer(.74f, .25f, .25f);
        // These seconds pass before the first Tick and must not count, or step 0 would fire.
        Steps.Seconds(5);
        var firings = new List<int>();
        for (var step = 0; step < 130; step++)
        {
            if (timer.Tick())
                firings.Add(step);
            Assert.False(timer.Tick());
            Steps.Run();
        }

        Assert.Equal([60, 121], firings);
    });

    [Fact]
    public void ADeadlinesFlagStaysUpUntilItIsSeenToHavePassed() => Fresh.Run(() =>
    {
        var (deadline, flag) = (new Shared<double>(), new Shared<bool>());
        var (isRunning, isSet) = (new IsTimerCalculating(deadline, flag), new IsChecker(flag));
        Steps.Seconds(5);
        new TimerStarter(deadline, flag, .75f, .25f, .25f).Tick();
        Steps.Seconds(.9);
        Assert.True(isRunning.Tick());

        Steps.Seconds(.2);
        // The tuple is evaluated left to right: the flag outlives the deadline until the middle
        // Tick finds it passed and lowers it.
        Assert.Equal((true, false, false), (isSet.Tick(), isRunning.Tick(), isSet.Tick()));
    });
}
