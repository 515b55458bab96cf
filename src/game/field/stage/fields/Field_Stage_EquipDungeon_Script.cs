namespace Driftward.Game;

/// <summary>The one field of an equipment-dungeon floor.</summary>
public sealed class Field_Stage_EquipDungeon_Script : Field_Stage_Script
{
    public override StageFieldType GetStageFieldType => StageFieldType.EquipDungeon;
}
