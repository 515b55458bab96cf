namespace Driftward.Game;

/// <summary>An ordinary or elite field of the adventure.</summary>
public sealed class Field_Stage_Normal_Script : Field_Stage_Script
{
    public override StageFieldType GetStageFieldType => StageFieldType.Normal;
}
