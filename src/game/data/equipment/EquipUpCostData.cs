using BaseItemData = Driftward.Game.DataBase_Manager.Item.BaseItemData;

namespace Driftward.Game;

/// <summary>One weapon level: what a try at the next costs, and what dismantling at it returns.</summary>
public sealed class EquipUpCostData : EquipUpCostRow
{
    private const int MostScrollReturns = 3;

    private static readonly BaseItemData[] GetDismantelRewardDataArr = new BaseItemData[1 + MostScrollReturns];

    public new readonly ItemType itemType;
    public new readonly HeroGrade scrollGrade;
    public readonly DismantleRewardData[] dismantleDataArr;

    public EquipUpCostData(string key) : base(key)
    {
        itemType = ReadEnum<ItemType>(nameof(itemType));
        scrollGrade = ReadEnum<HeroGrade>(nameof(scrollGrade));
        dismantleDataArr = ReadList(nameof(dismantleRewardDataArr), text =>
        {
            var fields = Split(text, 2);
            return new DismantleRewardData(ParseEnum<HeroGrade>(fields[0]), fields[1].ToInt());
        });
        if (dismantleDataArr.Length > MostScrollReturns)
            throw Damaged(nameof(dismantleRewardDataArr), $"At most {MostScrollReturns} kinds of scroll are returned.");
    }

    public BaseItemData GetCostWealth_Func() => new(itemType, itemValue);

    public ItemType GetScrollType_Func(HeroJob heroJob) => EnumChange.GetScrollType_Func(heroJob, scrollGrade);

    public BaseItemData GetCostScroll_Func(HeroJob heroJob) => new(GetScrollType_Func(heroJob), scrollValue);

    /// <summary>Gold, then scrolls, then entries of type None. All rows share the array: use it before the next call.</summary>
    public BaseItemData[] GetDismantleRewardDataArr_Func(HeroJob heroJob)
    {
        var rewards = GetDismantelRewardDataArr;
        Array.Fill(rewards, new BaseItemData(ItemType.None, -1));
        rewards[0] = new BaseItemData(ItemType.Gold, dismantleReward_Gold);
        for (var i = 0; i < dismantleDataArr.Length; i++)
            rewards[i + 1] =
                new BaseItemData(EnumChange.GetScrollType_Func(heroJob, dismantleDataArr[i].grade), dismantleDataArr[i].quantity);
        return rewards;
    }

    /// <summary>Scrolls of a grade, for the weapon's own job.</summary>
    public readonly record struct DismantleRewardData(HeroGrade grade, int quantity);
}
