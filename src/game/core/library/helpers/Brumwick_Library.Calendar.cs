namespace Driftward.Game;

// The boundaries on which the daily, weekly and monthly resets hang. Each lies strictly after the moment given.
public static partial class Brumwick_Library
{
    public static DateTime ToDateTime_Func(this TimeSpan span) => new(span.Ticks);

    public static DateTime GetMidNight_Func(this DateTime time) => new DateTime(time.Year, time.Month, time.Day).AddDays(1);

    public static DateTime GetNextDayOfWeek_Func(this DateTime time, DayOfWeek target)
    {
        var midnight = time.GetMidNight_Func();
        return midnight.AddDays((target - midnight.DayOfWeek + 7) % 7);
    }

    public static DateTime GetNextBeginningOfMonth_Func(this DateTime time) => new DateTime(time.Year, time.Month, 1).AddMonths(1);

    /// <param name="isMidnight">Goes on to the midnight that ends the day reached.</param>
    public static DateTime GetAfterDay_Func(this DateTime time, int days, bool isMidnight = false) =>
        isMidnight ? time.AddDays(days).GetMidNight_Func() : time.AddDays(days);
}
