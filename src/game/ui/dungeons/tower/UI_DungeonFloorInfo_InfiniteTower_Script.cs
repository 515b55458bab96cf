/*
 * Supplies the tower's part of the floor pop-up, whose frame lies in the base class: the stage
 * type, the tower's name as subtitle, and the reward icons.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>What a tower floor pays for every clear, and for the first.</summary>
public sealed class UI_DungeonFloorInfo_InfiniteTower_Script : UI_DungeonFloorInfo_Script
{
    protected override StageType GetStageType => StageType.InfiniteTower;

    protected override string GetSubtitle(ElementalType elementalType) =>
        Texts.GetLcz_InfiniteTowerName_Func(elementalType);

    /// <summary>
    /// Runs lazily: an icon is made only when the caller asks for the next one, so going through
    /// the result twice would make two sets. Rewards for every clear come before those paid once.
    /// </summary>
    protected override IEnumerable<UI_ItemElem_Script?> ShowRewards(ElementalType elementalType, int floorID, Node parentTrf)
    {
        var floor = Data.stage.GetTowerData_Func(elementalType, floorID);
        foreach (var item in floor.rewardDataArr) yield return UI_ItemElem_Common_Script.Activate_Func(item, parentTrf);
        foreach (var item in floor.rewardDataArr_Once)
            yield return UI_ItemElem_Bubble_Script.Activate_Func(
                UI_ItemElem_Bubble_Script.BubbleType.Once, item.itemType, item.quantity, parentTrf);
    }
}
