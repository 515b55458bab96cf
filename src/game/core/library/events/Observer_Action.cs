/*
 * Events with zero to three arguments on top of Observer_Manager, which keeps the subscribers and
 * runs the loop. Each Notify_Func hands over its arguments as one value, with a static lambda that
 * unpacks them for the subscriber, so no closure is allocated.
 */
namespace Brumwick.Observer;

/// <summary>An event. It notifies the latest subscriber first and tells whether anybody listened.</summary>
public sealed class Observer_Action : Observer_Manager<Action>
{
    public bool Notify_Func() => Notify(default(ValueTuple), static (subscriber, _) => subscriber());
}

/// <inheritdoc cref="Observer_Action"/>
public sealed class Observer_Action<T> : Observer_Manager<Action<T>>
{
    /// <summary>
    /// An exception from a subscriber reaches the caller, and the subscribers not yet called are
    /// skipped.
    /// </summary>
    public bool Notify_Func(T value) => Notify(value, static (subscriber, argument) => subscriber(argument));
}

/// <inheritdoc cref="Observer_Action"/>
public sealed class Observer_Action<T1, T2> : Observer_Manager<Action<T1, T2>>
{
    public bool Notify_Func(T1 first, T2 second) => Notify((first, second), static (subscriber, a) => subscriber(a.first, a.second));
}

/// <inheritdoc cref="Observer_Action"/>
public sealed class Observer_Action<T1, T2, T3> : Observer_Manager<Action<T1, T2, T3>>
{
    public bool Notify_Func(T1 first, T2 second, T3 third) =>
        Notify((first, second, third), static (subscriber, a) => subscriber(a.first, a.second, a.third));
}
