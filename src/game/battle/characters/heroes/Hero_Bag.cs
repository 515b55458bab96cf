namespace Driftward.Game;

/// <summary>The gold and wood that a hero carries to the storage box. Only delivery empties it.</summary>
public sealed class Hero_Bag
{
    private int goldData, resourceData;

    public void CollectItem_Func(bool isGold, int itemValue) => Part(isGold) += itemValue;

    public void SetValue_Func(bool isGold, int setValue) => Part(isGold) = setValue;

    public int GetHaveValue_Func(bool isGold) => Part(isGold);

    public bool IsEmpty_Func(bool isGold) => Part(isGold) == 0;

    /// <summary>Takes up to <paramref name="submitValue"/>; false when there was nothing.</summary>
    public bool TryTakeContentsInBag_Func(bool isGold, int submitValue, out int takeValue)
    {
        var wasEmpty = IsEmpty_Func(isGold);
        takeValue = Math.Min(submitValue, Part(isGold));
        Part(isGold) -= takeValue;
        return !wasEmpty;
    }

    private ref int Part(bool isGold) => ref isGold ? ref goldData : ref resourceData;
}
