namespace Brumwick.ReserveSystem;

/// <summary>Turns many requests for a costly action into at most one call an interval of real time.</summary>
public sealed class ReserveSystem(float nextChangeTime, Action callback, Component coroutineCallerObj)
{
    private double timer;
    private bool isReserve;
    private Routine? cor;

    /// <summary>Drops a pending reservation and starts to watch, provided that the owner is live.</summary>
    public void Activate_Func()
    {
        Deactivate_Func();
        timer = Time.Real;
        isReserve = false;
        if (coroutineCallerObj.Node.IsLive)
            cor = coroutineCallerObj.StartRoutine(Reserve_Cor());
    }

    /// <summary>An immediate call neither clears a reservation nor delays it.</summary>
    public void OnReserve_Func(bool isImmediate = false)
    {
        if (isImmediate)
            callback();
        else
            isReserve = true;
    }

    public void Deactivate_Func()
    {
        cor?.Stop();
        cor = null;
    }

    private IEnumerator Reserve_Cor()
    {
        while (true)
        {
            if (isReserve && timer <= Time.Real)
            {
                isReserve = false;
                timer = Time.Real + nextChangeTime;

                // One call that throws must not end the watch: the game's saving hangs on it.
                Callback.Raise(callback);
            }

            yield return null;
        }
    }
}
