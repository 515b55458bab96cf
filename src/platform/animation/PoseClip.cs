namespace Driftward.Platform;

/// <summary>
/// An animation of a <see cref="Figure"/>: curves over seconds for its parts, by name, and events. Figures of one body plan share it;
/// tracks for parts that a figure lacks are ignored.
/// </summary>
public sealed class PoseClip(string name, float duration)
{
    /// <summary>The track that moves the whole figure about its feet.</summary>
    public const string Root = "root";

    public sealed record Event(float Time, string Name, string Value);

    private readonly Dictionary<string, Track> tracks = [];
    private readonly List<Event> events = [];

    public string Name => name;
    public float Duration => duration;

    /// <summary>In order of time.</summary>
    public IReadOnlyList<Event> Events => events;

    /// <summary>Degrees, anticlockwise, as the figure faces left.</summary>
    public PoseClip Turn(string part, Curve degrees) => Change(part, track => track with { Turn = degrees });

    /// <summary>Pixels of the figure, Y up; forward is negative X.</summary>
    public PoseClip Move(string part, Curve x, Curve y) => Change(part, track => track with { X = x, Y = y });

    public PoseClip Scale(string part, Curve x, Curve y) => Change(part, track => track with { ScaleX = x, ScaleY = y });

    /// <summary>Fades the part with those that follow it.</summary>
    public PoseClip Fade(string part, Curve opacity) => Change(part, track => track with { Opacity = opacity });

    public PoseClip Emit(float time, string value, string? eventName = null)
    {
        time = Math.Min(time, duration);
        events.Insert(events.FindLastIndex(other => other.Time <= time) + 1, new Event(time, eventName ?? value, value));
        return this;
    }

    internal PartPose Sample(string part, float time) => tracks.TryGetValue(part, out var track)
        ? new PartPose(
            new Vector2(track.X.At(time), track.Y.At(time)),
            new Vector2(track.ScaleX.At(time), track.ScaleY.At(time)),
            track.Turn.At(time),
            track.Opacity.At(time))
        : PartPose.Rest;

    private PoseClip Change(string part, Func<Track, Track> change)
    {
        tracks[part] = change(tracks.GetValueOrDefault(part, Track.Still));
        return this;
    }

    private sealed record Track(Curve X, Curve Y, Curve ScaleX, Curve ScaleY, Curve Turn, Curve Opacity)
    {
        public static readonly Track Still = new(0, 0, 1, 1, 0, 1);
    }
}
