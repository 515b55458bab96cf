namespace Driftward.Game;

/// <summary>The beat on which the remaining times of the screens are rewritten.</summary>
internal static class Countdown
{
    /// <summary>Seconds of game time.</summary>
    public const float Interval = .5f;

    public static IEnumerator Forever_Cor(Action write)
    {
        while (true)
        {
            write();
            yield return Coroutine_C.GetWaitForSeconds_Cor(Interval);
        }
    }

    /// <summary>Hands out the time that is left, and ends when there is none.</summary>
    public static IEnumerator Until_Cor(DateTime end, Action<TimeSpan> write)
    {
        while (end - TimeSystem_Manager.Now is { Ticks: > 0 } remaining)
        {
            write(remaining);
            yield return Coroutine_C.GetWaitForSeconds_Cor(Interval);
        }
    }
}
