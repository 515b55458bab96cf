namespace Driftward.Game;

/// <summary>The looks of one theme's fields, by kind of stage.</summary>
public sealed class DataTool_FieldViewData_World_Script
{
    public required Dictionary<StageType, DataTool_FieldViewData_Stage_Script> fieldViewDataDic;
}
