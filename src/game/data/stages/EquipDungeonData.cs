/*
 * Reads a floor's rewards from its table row and draws the field on which it is fought. The
 * constructor parses the chance rewards and the fixed ones separately, then joins them in one
 * array. Both kinds answer to TryGetBaseItemData_Func, so a caller can go through the joined array
 * without asking which kind it has. The field is drawn later through the level designs, which must
 * be ready by then.
 */
using BaseItemData = Driftward.Game.DataBase_Manager.Item.BaseItemData;

namespace Driftward.Game;

/// <summary>A floor of the equipment dungeon.</summary>
public sealed class EquipDungeonData : DungeonEquipRow
{
    public readonly int floorID;
    public readonly RewardData_Per[] rewardPerDataArr;
    public readonly RewardData[] rewardDataArr;

    /// <summary>The chance rewards, then the fixed ones.</summary>
    public readonly RewardData[] rewardDataTotalArr;

    public EquipDungeonData(string key, int floorID) : base(key)
    {
        this.floorID = floorID;
        rewardPerDataArr = ReadList(nameof(percentRewardArr), text =>
        {
            // In order: item type, chance, minimum, maximum. The fixed rewards below have no
            // chance, and so one field fewer.
            var fields = Split(text, 4);
            return new RewardData_Per(ParseEnum<ItemType>(fields[0]), fields[1].ToFloat(), fields[2].ToInt(), fields[3].ToInt());
        });
        rewardDataArr = ReadList(nameof(fixedRewardArr), text =>
        {
            var fields = Split(text, 3);
            return new RewardData(ParseEnum<ItemType>(fields[0]), fields[1].ToInt(), fields[2].ToInt());
        });
        rewardDataTotalArr = [.. rewardPerDataArr, .. rewardDataArr];
    }

    /// <summary>Draws anew at every call.</summary>
    public MainLdData GetLevelDesignData_Func()
    {
        var designs = DataBase_Manager.Instance.levelDesign;
        // Two draws: first one of the floor's groups, then one field within that group.
        var group = designs.GetLevelDesignRow_Func(levelDesignKeyList.GetRandItem_Func());
        return designs.GetMainLd_Func(group.levelDesignList.GetRandItem_Func());
    }

    /// <summary>A reward that always drops. The maximum itself is drawn only when it equals the minimum.</summary>
    public class RewardData(ItemType itemType, int quantityMin, int quantityMax)
    {
        public readonly ItemType itemType = itemType;
        public readonly int quantityMin = quantityMin, quantityMax = quantityMax;

        public virtual bool TryGetBaseItemData_Func(out BaseItemData baseItemData)
        {
            // With 2 and 5 this draws 2, 3 or 4; with 3 and 3 it gives 3.
            baseItemData = new BaseItemData(itemType, Random_C.Random_Func(quantityMin, quantityMax));
            return true;
        }

        public string GetQuantityStr_Func() => quantityMin == quantityMax
            ? quantityMin.ToString()
            : quantityMin.ToString_Func() + StringBuilder_C.Wave + quantityMax.ToString_Func();
    }

    /// <summary>A reward that drops by chance.</summary>
    public sealed class RewardData_Per(ItemType itemType, float rewardPer, int quantityMin, int quantityMax)
        : RewardData(itemType, quantityMin, quantityMax)
    {
        /// <summary>
        /// A share from 0 to 1, so 0.25 drops about one time in four.
        /// </summary>
        public readonly float rewardPer = rewardPer;

        public override bool TryGetBaseItemData_Func(out BaseItemData baseItemData)
        {
            // The base method doesn't run when the roll fails, so the item must have a value
            // before it. Only a result of true makes that value meaningful.
            baseItemData = default;
            return Random_C.Random_Func(0f, 1f) <= rewardPer && base.TryGetBaseItemData_Func(out baseItemData);
        }
    }
}
