namespace Driftward.Game;

/// <summary>The game's one clock, with the timers for midnight, countdowns and play time.</summary>
public static class TimeSystem_Manager
{
    private const float PlayTimeInterval = 10;
    private const float MidnightCheckInterval = 1;
    private const float TickInterval = 0.5f;

    private static readonly Observer_Action midnightObs = new();
    private static readonly Observer_Action<DateTime> timerObs = new();

    /// <summary>The end of the day for which the record's dates were checked.</summary>
    private static DateTime midnight;

    /// <summary>Local wall-clock time: the time server's when there is one that answers, otherwise the device's.</summary>
    public static DateTime Now
    {
        get
        {
            if (IsNetworkTimeFailed) Time.Network!.Restart();
            var universal = Time.Network is { HasFailed: false } network ? network.UtcNow : Time.Clock.GetUtcNow();
            return TimeZoneInfo.ConvertTime(universal, Time.Clock.LocalTimeZone).DateTime;
        }
    }

    /// <summary>A time server is set and does not answer. Having none is no failure.</summary>
    public static bool IsNetworkTimeFailed => Time.Network is { HasFailed: true };

    public static void Init_Func() => Time.Network?.Restart();

    public static void GameStart_Func()
    {
        var common = UserSystem_Manager.Instance.common;
        common.SetRetention_Func(common.GetPlayTimeDay_Func());

        Coroutine_C.StartCoroutine_Func(PlayTime_Cor(PlayTimeInterval));
        Coroutine_C.StartCoroutine_Func(CheckMidnight_Cor());
        Coroutine_C.StartCoroutine_Func(OnTimer_Cor());
    }

    /// <summary>Checks the record's dates, at its loading and then before anybody is told of a midnight.</summary>
    public static void CheckDates_Func()
    {
        midnight = GetMidNight_Func();
        UserSystem_Manager.Instance.CheckDates_Func();
    }

    public static DateTime GetMidNight_Func() => Now.GetMidNight_Func();

    public static TimeSpan GetRemainMidNight_Func()
    {
        var now = Now;
        return now.GetMidNight_Func() - now;
    }

    /// <summary>The start of the next Monday.</summary>
    public static DateTime GetNextDayOfWeek_Func() => Now.GetNextDayOfWeek_Func(DayOfWeek.Monday);

    public static DateTime GetNextBeginningOfMonth_Func() => Now.GetNextBeginningOfMonth_Func();

    public static DateTime GetAfterDay_Func(int days, bool isMidnight = false) => Now.GetAfterDay_Func(days, isMidnight);

    public static void Subscribe_Midnight_Func(Action del) => midnightObs.Subscribe_Func(del);

    /// <returns>False when it was subscribed already.</returns>
    public static bool TrySubscribe_Midnight_Func(Action del) => !midnightObs.Subscribe_Func(del);

    public static void Unsubscribe_Midnight_Func(Action del) => midnightObs.Unsubscribe_Func(del);

    public static bool IsSubscribe_OnTimer_Func(Action<DateTime> del) => timerObs.CheckSubscriber_Func(del);

    public static void Subscribe_OnTimer_Func(Action<DateTime> del, bool isCallback = true)
    {
        timerObs.Subscribe_Func(del);
        if (isCallback) del(Now);
    }

    public static void Unsubscribe_OnTimer_Func(Action<DateTime> del) => timerObs.Unsubscribe_Func(del);

    // The timers raise through Callback because a routine ends with its first exception, and these must last the whole run.
    private static IEnumerator PlayTime_Cor(float interval)
    {
        while (true)
        {
            double begin = Time.Real;
            yield return Coroutine_C.GetWaitForSeconds_Cor(interval, isUnscaledTime: true);
            Callback.Raise(UserSystem_Manager.Instance.common.SetAddPlayTime_Func, Time.Real - begin);
        }
    }

    private static IEnumerator CheckMidnight_Cor()
    {
        while (true)
        {
            // A late answer of the time server can also take the date back, and the next midnight with it.
            if (midnight < Now || midnight > GetMidNight_Func())
            {
                Callback.Raise(CheckDates_Func);
                Callback.Raise(static () => midnightObs.Notify_Func());
            }

            yield return Coroutine_C.GetWaitForSeconds_Cor(MidnightCheckInterval, isUnscaledTime: true);
        }
    }

    private static IEnumerator OnTimer_Cor()
    {
        while (true)
        {
            Callback.Raise(static () => timerObs.Notify_Func(Now));
            yield return Coroutine_C.GetWaitForSeconds_Cor(TickInterval, isUnscaledTime: true);
        }
    }
}
