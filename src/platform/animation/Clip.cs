namespace Driftward.Platform;

/// <summary>An animation of nodes: curves over seconds, and events. It is built for the very nodes that it moves.</summary>
public sealed class Clip(string name, float duration)
{
    private readonly List<Action<float>> tracks = [];
    private readonly List<(float Time, Action Call)> events = [];

    public string Name => name;
    public float Duration => duration;
    public bool Loop { get; init; }

    /// <summary>In order of time.</summary>
    public IReadOnlyList<(float Time, Action Call)> Events => events;

    /// <summary>Sets the node's offset.</summary>
    public Clip Move(Node node, Curve x, Curve y) => Drive(time => node.Offset = new Vector2(x.At(time), y.At(time)));

    /// <summary>Moves the node relative to the offset that it has now.</summary>
    public Clip Nudge(Node node, Curve x, Curve y)
    {
        var rest = node.Offset;
        return Drive(time => node.Offset = rest + new Vector2(x.At(time), y.At(time)));
    }

    public Clip Scale(Node node, Curve scale) => Drive(time => node.LocalScale = new Vector2(scale.At(time)));
    public Clip Scale(Node node, Curve x, Curve y) => Drive(time => node.LocalScale = new Vector2(x.At(time), y.At(time)));
    public Clip Rotate(Node node, Curve degrees) => Drive(time => node.LocalRotation = degrees.At(time));
    public Clip Fade(Node node, Curve opacity) => Drive(time => node.Opacity = opacity.At(time));
    public Clip Tint(Visual visual, Color from, Color to, Curve mix) => Drive(time => visual.Color = Color.Lerp(from, to, mix.At(time)));

    /// <summary>Shows the node from one moment until another.</summary>
    public Clip Show(Node node, float from, float until = float.PositiveInfinity) =>
        Drive(time => node.Shown = time >= from && time < until);

    /// <summary>Any other track: it is given the clip's time.</summary>
    public Clip Drive(Action<float> track)
    {
        tracks.Add(track);
        return this;
    }

    public Clip Event(float time, Action call)
    {
        time = Math.Min(time, duration);
        events.Insert(events.FindLastIndex(other => other.Time <= time) + 1, (time, call));
        return this;
    }

    /// <summary>An event on the last frame.</summary>
    public Clip OnEnd(Action call) => Event(duration, call);

    /// <summary>Shows one frame, without events.</summary>
    public void Pose(float time)
    {
        foreach (var track in tracks) track(time);
    }
}
