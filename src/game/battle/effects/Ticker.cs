namespace Driftward.Game;

/// <summary>The routine behind everything that acts once per interval of game time.</summary>
internal static class Ticker
{
    /// <summary>Runs until it is stopped, and never ticks twice in one step.</summary>
    public static IEnumerator Repeat_Cor(float interval, Action tick, bool isFirstAtOnce)
    {
        if (isFirstAtOnce)
            tick();
        while (true)
        {
            yield return interval > 0 ? Coroutine_C.GetWaitForSeconds_Cor(interval) : null;
            tick();
        }
    }
}
