/*
 * Pins down the timing of delayed calls, keyed routines, reserved calls and curved flights, at
 * sixty steps a second. Each test sets up its objects inside Fresh.Run, advances the clock through
 * Steps and then reads what its callbacks recorded. The expected numbers are step counts or follow
 * from them, so a change to the step rate would shift them.
 */
namespace Driftward.Tests;

public class RoutineHostTests
{
    /// <summary>
    /// A delay of .1 seconds is 6 steps, or 3 at double speed. At scale 0 only the unscaled call
    /// comes, and -1 means that none came within the 20 steps.
    /// </summary>
    [Theory]
    [InlineData(0f, 1f, false, 0)]
    [InlineData(.1f, 1f, false, 6)]
    [InlineData(.1f, 2f, false, 3)]
    [InlineData(.1f, 0f, false, -1)]
    [InlineData(.1f, 0f, true, 6)]
    public void ADelayedCallFollowsItsClock(float delay, float timeScale, bool isUnscaled, long expectedStep) => Fresh.Run(() =>
    {
        Time.Scale = timeScale;
        long calledAt = -1;
        Coroutine_C.Invoke_Func(() => calledAt = Time.StepCount, delay, isUnscaled);
        Steps.Run(20);
        Assert.Equal(expectedStep, calledAt);
    });

    [Fact]
    public void AKeyStopsOnlyItsFirstRoutineAndTheHostOutlivesItsScene() => Fresh.Run(() =>
    {
        Scenes.Register("Passing", _ => []);
        Scenes.Load("Passing");
        Steps.Run();
        var finished = new List<string>();
        foreach (var name in new[] { "first", "second" })
            Coroutine_C.StartCoroutine_Func(Coroutine_C.GetWaitForSeconds_Cor(1), () => finished.Add(name), "key");

        // Both routines are still waiting here, so the key has to pick one of two.
        Coroutine_C.StopCoroutine_Func("key");
        Scenes.Unload("Passing");
        Steps.Seconds(2);

        Assert.Equal(["second"], finished);
    });

    [Fact]
    public void ReservedCallsCollapseToOneAnIntervalAndSurviveAFailure() => Fresh.Run(() =>
    {
        var calls = new List<long>();
        var reserve = new ReserveSystem(3, () =>
        {
            calls.Add(Time.StepCount);
            if (calls.Count == 1)
                throw new IOException("disk full");
        }, Coroutine_C.CoroutineClass_C.Instance);
        Time.Scale = 0;
        reserve.Activate_Func();

        for (var i = 0; i < 3; i++)
        {
            reserve.OnReserve_Func();
            Steps.Seconds(.5);
        }

        // Three half-second waits put this at step 90. The immediate call neither uses up nor
        // delays the pending one, which is due 180 steps after the first.
        reserve.OnReserve_Func(isImmediate: true);
        Steps.Seconds(10);

        Assert.Equal(3, calls.Count);
        Assert.Equal([1, 90], calls[..2]);
        Assert.InRange(calls[2], 181, 182);
        LoggedErrors.Expect("disk full");
    });

    [Fact]
    public void AFlightStopsJustShortOfItsGoalAndCallsBackOnce() => Fresh.Run(() =>
    {
        var curves = Node.Create("Curves").Add(new CurveSystem_Class());
        var (flyer, goal, arrivals) = (Node.Create("Flyer"), new Vector2(10, 0), 0);

        // Time that passed before the start must not count towards the flight's own second.
        Steps.Seconds(3);
        curves.OnCurve_Func(new CurvedClass(flyer, () => arrivals++, curvingTime: 1, pushPower: 2), goal);
        Steps.Run(59);
        Assert.Equal(0, arrivals);
        Steps.Run(30);

        Assert.Equal(1, arrivals);
        Assert.InRange(Vector2.Distance(flyer.Position, goal), .01f, .5f);
    });
}
