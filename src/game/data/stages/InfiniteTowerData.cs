using BaseItemData = Driftward.Game.DataBase_Manager.Item.BaseItemData;

namespace Driftward.Game;

/// <summary>A floor of any of the three towers, whose tables have the same columns.</summary>
public sealed class InfiniteTowerData : TowerIceRow
{
    public new readonly WorldType worldType;

    /// <summary>Paid for every clear.</summary>
    public readonly BaseItemData[] rewardDataArr;

    /// <summary>Paid for the first clear only.</summary>
    public new readonly BaseItemData[] rewardDataArr_Once;

    public InfiniteTowerData(string key) : base(key)
    {
        BaseItemData Reward(string column, int count) => new(ReadEnum<ItemType>(column), count);
        BaseItemData[] always = [Reward(nameof(Item1), ItemCount1), Reward(nameof(Item2), ItemCount2)];
        rewardDataArr = ItemCount3 > 0 ? [.. always, Reward(nameof(Item3), ItemCount3)] : always;
        rewardDataArr_Once = ReadList(nameof(rewardDataArr_Once), BaseItemData.Parse);
        worldType = ReadEnum<WorldType>(nameof(worldType));
    }

    public int GetFloorOrder => floorID + 1;

    public MainLdData GetLevelDesignData_Func() => DataBase_Manager.Instance.levelDesign.GetMainLd_Func(levelDesign);

    public ElementalType GetElementalType_Func() => EnumChange.GetElementalType_Func(worldType);
}
