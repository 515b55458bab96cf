/*
 * Supplies the equipment dungeon's part of the floor pop-up: its stage type, its fixed name and
 * its reward icons. The element passed in changes neither the name nor the rewards.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>What a floor of the equipment dungeon may drop, and what it always does.</summary>
public sealed class UI_DungeonFloorInfo_EquipDungeon_Script : UI_DungeonFloorInfo_Script
{
    protected override StageType GetStageType => StageType.EquipDungeon;

    protected override string GetSubtitle(ElementalType elementalType) => Lcz.Text(GameDataKeys.Localize_UIDungeonName4);

    /// <summary>
    /// Runs lazily, making each icon as the caller asks for it. Rewards with a chance come first
    /// and carry that chance.
    /// </summary>
    protected override IEnumerable<UI_ItemElem_Script?> ShowRewards(ElementalType elementalType, int floorID, Node parentTrf)
    {
        var floor = Data.stage.GetEquipDungeonData_Func(floorID);
        foreach (var reward in floor.rewardPerDataArr)
            yield return UI_ItemElem_Gacha_Script.Activate_Func(reward.itemType, reward.GetQuantityStr_Func(), reward.rewardPer, parentTrf);
        // These have no chance to show, only a quantity.
        foreach (var reward in floor.rewardDataArr)
            yield return UI_ItemElem_Common_Script.Activate_Func(
                reward.itemType, reward.GetQuantityStr_Func(), parentTrf, 1, ItemCategory.Wealth);
    }
}
