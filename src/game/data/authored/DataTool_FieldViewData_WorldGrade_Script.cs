namespace Driftward.Game;

/// <summary>One look of a field: its ground, and the scenery that stands in for each kind of object.</summary>
public sealed class DataTool_FieldViewData_WorldGrade_Script
{
    public required Sprite fieldBgSprite;
    public required Dictionary<FieldObject_Script.ObjectType, Sprite> fieldObjClassDic;
}
