using Orvane.PoolingSystem;

namespace Driftward.Driver;

/// <summary>
/// Logs an error for a pooled object that is returned twice or lost. Going from the lobby to a stage or back clears the field and
/// closes every screen, so whatever stays out of its pool across that is lost.
/// </summary>
internal sealed class PoolWatch : Component, IUpdated
{
    /// <summary>Seconds that the last effects, numbers and toasts are given to fade.</summary>
    private const double Grace = 6;

    private bool isInBattle;
    private double? changedAt;

    public static void Install()
    {
        Scenes.Lasting.AddChild("PoolWatch").Add(new PoolWatch());

        // A pool shrugs the second return off, but by then somebody else might have been using the object.
        Log.Written += static (level, message) =>
        {
            if (level == Log.Level.Warning && message.StartsWith(PoolingContainer.ReturnedTwice, StringComparison.Ordinal))
                Log.Error($"A pooled object was returned twice. {message}\n{Environment.StackTrace}");
        };
    }

    void IUpdated.Update()
    {
        if (WayHome.IsInBattle != isInBattle) (isInBattle, changedAt) = (!isInBattle, Time.Real);
        if (changedAt is not { } change || Time.Real < change + Grace) return;
        changedAt = null;
        foreach (var (pooled, since) in PoolingSystem_Manager.Instance.Lent)
        {
            if (since >= change - 1 || IsKept(pooled)) continue;
            Log.Error($"A pooled object was lost: {pooled.GetType().Name} at {((Component)pooled).Node.Path}, out since {since:0} s.");
        }
    }

    /// <summary>An offer's badge outlasts a battle, and a health bar stays with a character that is reused at once.</summary>
    private static bool IsKept(IPooler pooled) => pooled is UI_FrontPackage_Badge_Script or UI_FieldCharHpBar_Script;
}
