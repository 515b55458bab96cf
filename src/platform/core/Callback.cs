namespace Driftward.Platform;

/// <summary>Calls the handlers of an event one by one, so that one that throws is logged and harms no other.</summary>
public static class Callback
{
    public static void Raise(Action? handlers)
    {
        foreach (var handler in Delegate.EnumerateInvocationList(handlers))
        {
            try { handler(); }
            catch (Exception exception) when (!Engine.IsStarting) { Log.Exception(exception); }
        }
    }

    public static void Raise<T>(Action<T>? handlers, T argument)
    {
        foreach (var handler in Delegate.EnumerateInvocationList(handlers))
        {
            try { handler(argument); }
            catch (Exception exception) when (!Engine.IsStarting) { Log.Exception(exception); }
        }
    }
}
