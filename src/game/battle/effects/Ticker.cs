namespace Driftward.Game;

/// <summary>The routine behind everything that acts once per interval of game time.</summary>
internal static class Ticker
{
    /// <summary>Runs until it is stopped, and never ticks twice in one step.</summary>
    public static IEnumerator Repeat_Cor(float interval, Action tick, bool isFirstAtOnce)
    {
        if (isFirstAtOnce)
            tick();
        // The beat is counted from the start. Counted from each tick, it would fall behind by what is left of every tick's step.
        for (var due = Time.Game + interval; ; due += interval)
        {
            do yield return null;
            while (!Coroutine_C.HasCome(due));
            tick();
        }
    }
}
