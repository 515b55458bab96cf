namespace Driftward.Game;

/// <summary>The looks of one kind of stage in one theme, by world grade.</summary>
public sealed class DataTool_FieldViewData_Stage_Script
{
    public required DataTool_FieldViewData_WorldGrade_Script[] worldGradeArr;
}
