namespace Driftward.Dev;

/// <summary>
/// Chooses where a monkey taps. Even chance alone would close every screen before getting anywhere in it, and seldom finish a battle,
/// so its temper changes every so often.
/// </summary>
internal sealed class MonkeyAim(int seed)
{
    private enum Temper { Curious, Lingering, Warlike }

    private const int TapsPerTemper = 250;

    /// <summary>How often a tap goes against the temper.</summary>
    private const double Whim = .06;

    private static readonly string[] WaysToBattle = ["Enter", "Next", "Retry", "Challenge", "Adventure"];

    private readonly Random random = new(seed);
    private readonly Dictionary<string, int> touches = [];

    /// <param name="taps">How many it has made so far.</param>
    public Vector2 Choose(int taps)
    {
        var temper = random.NextDouble() < Whim ? Temper.Curious : (Temper)((taps / TapsPerTemper + seed) % 3);
        PointerTarget[] targets = [.. Sight.Nodes.Select(node => node.Get<PointerTarget>()).OfType<PointerTarget>()];
        random.Shuffle(targets);
        return temper switch
        {
            Temper.Warlike when !WayHome.IsInBattle => LeastTouched(targets, LeadsToBattle) ?? LeastTouched(targets, WayHome.IsWayOut),
            Temper.Warlike => LeastTouched(targets, LeadsToBattle) ?? LeastTouched(targets, Stays),
            Temper.Lingering => LeastTouched(targets, Stays),
            _ => LeastTouched(targets, _ => true),
        } ?? Within(Canvas.Bounds);
    }

    public Vector2 Within(Rect rect) => rect.Min + rect.Size * new Vector2(random.NextSingle(), random.NextSingle());

    private static bool LeadsToBattle(Node button) => WaysToBattle.Contains(button.Name);

    private static bool Stays(Node button) => !WayHome.IsWayOut(button) && !button.Name.EndsWith("Tab", StringComparison.Ordinal);

    /// <summary>Of the first few that can be reached, which draws it into the corners of the game.</summary>
    private Vector2? LeastTouched(PointerTarget[] targets, Func<Node, bool> isWanted)
    {
        var choices = (
            from target in targets
            where target is Button or Slider && isWanted(target.Node)
            let point = Within(target.Node.WorldRect)
            where Canvas.Bounds.Contains(point) && Pointer.HitTest(point) == target
            select (target.Node.Path, Point: point)).Take(random.Next(1, 4)).ToArray();
        if (choices.Length == 0) return null;

        var (path, spot) = choices.MinBy(choice => touches.GetValueOrDefault(choice.Path));
        touches[path] = touches.GetValueOrDefault(path) + 1;
        return spot;
    }
}
