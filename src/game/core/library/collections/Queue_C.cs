/*
 * Keeps its items in a list and leaves adding and taking to the list's extension methods.
 */
using System.Diagnostics.CodeAnalysis;

namespace Brumwick.DataStructure;

/// <summary>A first-in, first-out queue that warns of duplicates.</summary>
public sealed class Queue_C<T>
{
    private readonly List<T> queueList = [];

    public int QueueItemNum => queueList.Count;

    public bool HasItem => queueList.Count > 0;

    public void Enqueue_Func(T item) => queueList.AddNewItem_Func(item);

    public T Dequeue_Func() => queueList.GetTakeItem_Func();

    public bool Dequeue_Func([MaybeNullWhen(false)] out T item)
    {
        // Read before the take, because removing the only item would make HasItem false.
        var hadItem = HasItem;
        item = hadItem ? Dequeue_Func() : default;
        return hadItem;
    }
}
