namespace Driftward.Game;

/// <summary>Runs routines that outlive whoever started them, and offers the waits that the whole game uses.</summary>
public static partial class Coroutine_C
{
    private const float DefaultWait = 0.02f;

    // A float such as 0.1 lies a hair above its six steps, which must not cost a seventh.
    private const double Tolerance = 1e-6;

    /// <summary>Every step is a fixed step, so this is the plain wait of one.</summary>
    public static object? WaitForFixedUpdate => null;

    private static CoroutineClass_C Host => CoroutineClass_C.Instance;

    /// <summary>A time of 0 or less costs no step.</summary>
    public static IEnumerator GetWaitForSeconds_Cor(float time = DefaultWait, bool isUnscaledTime = false)
    {
        var end = Now(isUnscaledTime) + time - Tolerance;
        while (Now(isUnscaledTime) < end)
            yield return null;
    }

    /// <summary>Waits in game time and reports the elapsed seconds in every step but the last.</summary>
    public static IEnumerator GetWaitForSeconds_Cor(Action<float>? progressTimeDel, float time = DefaultWait)
    {
        var begin = Time.Game;
        while (Time.Game - begin < time - Tolerance)
        {
            progressTimeDel?.Invoke((float)(Time.Game - begin));
            yield return null;
        }
    }

    /// <summary>Whether game time has reached a moment.</summary>
    public static bool HasCome(double moment) => Time.Game >= moment - Tolerance;

    /// <returns>Null when the routine ended without waiting.</returns>
    public static Routine? StartCoroutine_Func(IEnumerator routine, string? key = null) => Host.StartCoroutine_Func(routine, key);

    public static Routine? StartCoroutine_Func(IEnumerator routine, Action doneDel, string? key = null) =>
        Host.StartCoroutine_Func(routine, doneDel, key);

    public static void StopCoroutine_Func(Routine? handle) => handle?.Stop();

    public static void StopCoroutine_Func(string key) => Host.StopCoroutine_Func(key);

    public static void StopAllCoroutine_Func() => Host.StopRoutines();

    /// <summary>Calls the action after the delay, unless the handle is stopped first.</summary>
    public static Routine? Invoke_Func(Action action, float delay, bool isUnscaledTime = false) =>
        StartCoroutine_Func(Invoke_Cor(action, delay, isUnscaledTime));

    public static IEnumerator Invoke_Cor(Action action, float delay, bool isUnscaledTime = false) =>
        CoroutineClass_C.StartCoroutine_Cor(GetWaitForSeconds_Cor(delay, isUnscaledTime), action);

    private static double Now(bool isUnscaledTime) => isUnscaledTime ? Time.Real : Time.Game;
}
