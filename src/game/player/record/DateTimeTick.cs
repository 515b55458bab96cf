namespace Driftward.Game;

/// <summary>A local moment of the game clock, saved as its tick count.</summary>
public struct DateTimeTick(DateTime dateTime)
{
    public long tick = dateTime.Ticks;

    public readonly DateTime GetTime => ToTime(tick);

    /// <summary>The time left until the moment, counted from the start of the calendar; zero once it has passed.</summary>
    public readonly DateTime GetRemainTime => ToTime(GetTime.Ticks - TimeSystem_Manager.Now.Ticks);

    public static implicit operator DateTimeTick(DateTime dateTime) => new(dateTime);

    /// <summary>The moment of a tick count; counts outside the calendar give its nearest end.</summary>
    public static DateTime ToTime(long tick) => new(Math.Clamp(tick, 0, DateTime.MaxValue.Ticks));
}
