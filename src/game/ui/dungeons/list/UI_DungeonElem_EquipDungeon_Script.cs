namespace Driftward.Game;

/// <summary>The equipment dungeon in the list of dungeons.</summary>
public sealed class UI_DungeonElem_EquipDungeon_Script : UI_DungeonElem_Script
{
    public override StageType GetStageType => StageType.EquipDungeon;

    protected override string Title => Lcz.Text(GameDataKeys.Localize_UIDungeonName4);
}
