/*
 * Builds tweens that move or scale a node. The public methods supply a reader for the starting
 * value and a writer for each step, and From joins them into a tween that dies with the node. The
 * reader runs once, after any delay, so a tween later in a sequence starts where the earlier ones
 * left the node, and a replay reuses that first value.
 */
namespace Driftward.Platform;

/// <summary>The usual tweens on a node. Each reads its starting value when it begins to play.</summary>
public static class NodeTweens
{
    public static Tween MoveTo(this Node node, Vector2 position, float duration) =>
        From(node, duration, () => node.Position, (from, t) => node.Position = Vector2.Lerp(from, position, t));

    public static Tween LocalMoveTo(this Node node, Vector2 position, float duration) =>
        From(node, duration, () => node.LocalPosition, (from, t) => node.LocalPosition = Vector2.Lerp(from, position, t));

    public static Tween OffsetTo(this Node node, Vector2 offset, float duration) =>
        From(node, duration, () => node.Offset, (from, t) => node.Offset = Vector2.Lerp(from, offset, t));

    public static Tween ScaleTo(this Node node, Vector2 scale, float duration) =>
        From(node, duration, () => node.LocalScale, (from, t) => node.LocalScale = Vector2.Lerp(from, scale, t));

    public static Tween ScaleTo(this Node node, float scale, float duration) => node.ScaleTo(new Vector2(scale), duration);

    /// <summary>Swells by <paramref name="power"/> and wobbles back to where it began.</summary>
    public static Tween PunchScale(this Node node, float power, float duration, int swingsPerSecond = 10)
    {
        // Half a second at 10 gives 5 - 1 = 4 half waves, alternately swelling and shrinking. The
        // minimum of 1 keeps short punches from standing still.
        int swings = Math.Max(1, (int)(swingsPerSecond * duration) - 1);
        // The factor 1 - t damps the wave to zero, so the scale ends exactly at its start.
        Vector2 Swell(float t) => new(power * (1 - t) * float.SinPi(t * swings));
        return From(node, duration, () => node.LocalScale, (from, t) => node.LocalScale = from + Swell(t))
            .Eased(Ease.Linear);
    }

    /// <summary>Moves in <paramref name="hops"/> arcs of the given height.</summary>
    public static Tween JumpTo(this Node node, Vector2 position, float height, float duration, int hops = 1) =>
        From(node, duration, () => node.Position, (from, t) =>
        {
            float hop = t * hops % 1;
            // The parabola peaks at 1 when hop is .5: with two hops, t = .25 reaches full height.
            // At t = 1 hop wraps to 0, which lands the node on the target.
            node.Position = Vector2.Lerp(from, position, t) + new Vector2(0, 4 * height * hop * (1 - hop));
        }).Eased(Ease.Linear);

    private static Tween From(Node node, float duration, Func<Vector2> read, Action<Vector2, float> apply)
    {
        Vector2 start = default;
        return new Tween(duration, t => apply(start, t), () => start = read()).TiedTo(node);
    }
}
