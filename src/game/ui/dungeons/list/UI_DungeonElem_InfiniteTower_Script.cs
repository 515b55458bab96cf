/*
 * Takes its element when it is constructed, which tells the towers apart although they share one
 * stage type.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>One element's tower in the list of dungeons.</summary>
public sealed class UI_DungeonElem_InfiniteTower_Script(ElementalType elementalType) : UI_DungeonElem_Script
{
    public override StageType GetStageType => StageType.InfiniteTower;
    public ElementalType GetElementalType => elementalType;

    protected override string Title => Texts.GetLcz_InfiniteTowerName_Func(elementalType);
}
