namespace Driftward.Game;

/// <summary>The looks of the fields, by world theme.</summary>
public sealed class DataTool_FieldViewData_Script
{
    public required Dictionary<WorldType, DataTool_FieldViewData_World_Script> viewLdDataDic;
}
