namespace Brumwick.Observer;

/// <summary>The ordered subscriber list under every event.</summary>
public class Observer_Manager<TSubscriber> where TSubscriber : notnull
{
    private readonly List<TSubscriber> subscriberList = [];

    // Where each running notification stands, innermost last. Changes to the list shift these along with the entries.
    private readonly List<int> cursors = [];

    public bool HasSubscriber => subscriberList.Count > 0;

    /// <returns>Whether the subscriber was in the list already.</returns>
    public bool Subscribe_Func(TSubscriber subscriber, int insertID = -1, bool isEnableOverlap = false)
    {
        var wasSubscribed = subscriberList.Contains(subscriber);
        if (!wasSubscribed || isEnableOverlap)
        {
            var position = insertID == -1 ? subscriberList.Count : insertID;
            subscriberList.Insert(position, subscriber);
            ShiftCursorsAfter(position, 1);
        }

        return wasSubscribed;
    }

    public bool Unsubscribe_Func(TSubscriber subscriber)
    {
        var position = subscriberList.IndexOf(subscriber);
        if (position < 0)
            return false;

        subscriberList.RemoveAt(position);
        ShiftCursorsAfter(position, -1);
        return true;
    }

    public bool UnsubscribeAll_Func()
    {
        var hadSubscriber = HasSubscriber;
        subscriberList.Clear();
        for (var i = 0; i < cursors.Count; i++)
            cursors[i] = 0;
        return hadSubscriber;
    }

    public bool CheckSubscriber_Func(TSubscriber subscriber) => subscriberList.Contains(subscriber);

    public int GetSubscriberNum_Func() => subscriberList.Count;

    public void AccessWholeSubscriber_Func(Action<TSubscriber> action)
    {
        for (var i = 0; i < subscriberList.Count; i++)
            action(subscriberList[i]);
    }

    /// <summary>Calls each subscriber at most once, last to first, whatever the callbacks do to the list meanwhile.</summary>
    protected bool Notify<TArguments>(TArguments arguments, Action<TSubscriber, TArguments> call)
    {
        if (!HasSubscriber)
            return false;

        var depth = cursors.Count;
        cursors.Add(subscriberList.Count);
        try
        {
            while (cursors[depth] > 0)
                call(subscriberList[--cursors[depth]], arguments);
        }
        finally
        {
            cursors.RemoveAt(depth);
        }

        return true;
    }

    private void ShiftCursorsAfter(int position, int shift)
    {
        for (var i = 0; i < cursors.Count; i++)
        {
            if (position < cursors[i])
                cursors[i] += shift;
        }
    }
}
