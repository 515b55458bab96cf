namespace Brumwick.DataStructure;

/// <summary>A list that is walked round and round. The cursor moves before it reads, so the first take gives the second item.</summary>
public sealed class CirculateQueue<T>
{
    private readonly List<T> circulateList = [];

    public T GetItem => circulateList[GetCirculateID];

    public int Count => circulateList.Count;

    public int GetCirculateID { get; private set; }

    public void SetID_Func(int id) => GetCirculateID = id;

    public int GetIndexToItem_Func(T item) => circulateList.IndexOf(item);

    public T GetItemToIndex_Func(int index) => circulateList[index];

    /// <summary>The queue's own list, not a copy.</summary>
    public List<T> GetItemList_Func() => circulateList;

    public void Enqueue_Func(T item) => circulateList.AddNewItem_Func(item);

    public void Enqueue_Func(T[] items) => circulateList.AddNewItem_Func(items);

    /// <summary>Moves the cursor and gives the item under it, which stays in the list.</summary>
    public T Dequeue_Func(bool isReverse = false)
    {
        if (isReverse)
            GetCirculateID = GetCirculateID > 0 ? GetCirculateID - 1 : Count - 1;
        else
            GetCirculateID = GetCirculateID + 1 < Count ? GetCirculateID + 1 : 0;
        return GetItem;
    }

    /// <summary>Removing an earlier item leaves the cursor on the item it was on.</summary>
    public void Remove_Func(T item)
    {
        var index = circulateList.IndexOf(item);
        if (index < 0)
            return;

        if (index < GetCirculateID)
            GetCirculateID--;
        circulateList.RemoveAt(index);
    }

    public void Clear_Func()
    {
        GetCirculateID = 0;
        circulateList.Clear();
    }
}
