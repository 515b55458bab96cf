namespace Driftward.Platform;

/// <summary>A running resumable routine. Yield null to wait one step, or another routine to run it to its end.</summary>
public sealed class Routine
{
    private static readonly PhaseList<Routine> Running = new();

    private readonly Stack<IEnumerator> stack = new(2);
    private readonly Component host;
    private long lastStep;
    private bool isListed;

    private Routine(Component host) => this.host = host;

    public bool IsRunning { get; private set; } = true;

    /// <summary>Ends the routine and whatever it yielded. One that stops itself still runs to its next yield.</summary>
    public void Stop()
    {
        if (!IsRunning) return;
        IsRunning = false;
        host.Forget(this);
        if (isListed) Running.Remove(this);
    }

    internal static Routine? Start(Component host, IEnumerator body)
    {
        var routine = new Routine(host);
        host.Remember(routine);
        routine.stack.Push(body);
        routine.Resume();
        if (!routine.IsRunning) return null;
        routine.isListed = true;
        Running.Add(routine);
        return routine;
    }

    internal static void StepAll() => Running.Run(static routine =>
    {
        if (routine.lastStep < Time.StepCount) routine.Resume();
    });

    private void Resume()
    {
        lastStep = Time.StepCount;
        try
        {
            while (IsRunning && stack.TryPeek(out var body))
            {
                if (!body.MoveNext()) stack.Pop();
                else if (body.Current is IEnumerator inner) stack.Push(inner);
                else if (body.Current is Routine other) stack.Push(other.Join());
                else return;
            }
        }
        catch (Exception exception) when (!Engine.IsStarting)
        {
            Log.Exception(exception);
        }
        Stop();
    }

    private IEnumerator Join()
    {
        while (IsRunning) yield return null;
    }
}
