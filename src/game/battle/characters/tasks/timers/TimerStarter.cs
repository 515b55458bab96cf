namespace Driftward.Game;

/// <summary>Sets a deadline that other tasks can watch.</summary>
public sealed class TimerStarter(
    Shared<double> deadline, Shared<bool> isRunning, float timerValue, float randomMin = 0, float randomMax = 0)
    : ActionTask
{
    protected override void Act() =>
        (isRunning.Value, deadline.Value) = (true, Time.Game + timerValue + Random_C.Random_Func(randomMin, randomMax));
}
