namespace Driftward.Game;

/// <summary>The one field of a tower floor.</summary>
public sealed class Field_Stage_InfiniteTower_Script : Field_Stage_Script
{
    public override StageFieldType GetStageFieldType => StageFieldType.InfiniteTower;
}
