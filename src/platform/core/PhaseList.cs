namespace Driftward.Platform;

/// <summary>The members of one phase of the step, in joining order. They may join and leave while it runs.</summary>
internal sealed class PhaseList<T> where T : class
{
    private readonly List<T?> items = [];
    private bool hasGaps;

    public void Add(T item) => items.Add(item);

    public void Remove(T item)
    {
        for (int i = items.Count - 1; i >= 0; i--)
        {
            if (!ReferenceEquals(items[i], item)) continue;
            items[i] = null;
            hasGaps = true;
            return;
        }
    }

    /// <summary>Calls every member; those that join meanwhile wait for the next run.</summary>
    public void Run(Action<T> call)
    {
        if (hasGaps) items.RemoveAll(static item => item is null);
        hasGaps = false;
        for (int i = 0, count = items.Count; i < count; i++)
        {
            if (items[i] is not { } item) continue;
            try { call(item); }
            catch (Exception exception) when (!Engine.IsStarting) { Log.Exception(exception); }
        }
    }
}
