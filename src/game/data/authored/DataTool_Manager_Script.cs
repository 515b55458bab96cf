namespace Driftward.Game;

/// <summary>Gathers the authored content that the database joins with its tables.</summary>
public sealed class DataTool_Manager_Script
{
    public required Dictionary<HeroType, DataTool_HeroData_Script> heroDataToolDic;
    public required Dictionary<MonsterType, DataTool_Monster_Script> monsterDataToolDic;
    public required Dictionary<WorldType, DataTool_World_Script> worldDataArrToolDic;
    public required LevelDesignData_Script[] fieldLevelDesignClassArr;
    public required DataTool_FieldViewData_Script fieldViewDataClass;

    /// <summary>Each group's monsters in the order Grass, Desert, Snow, Volcano.</summary>
    public required Dictionary<MonsterGroup, MonsterType[]> monsterLDDataToolDic;

    public required Dictionary<ItemGrade, Sprite> itemElemBgSpriteDic;
    public required Dictionary<ItemType, Sprite> itemIconSpriteDic;
    public required DataTool_EquipOption equipOptionDataClass;
    public required Dictionary<EquipmentType, Sprite> equipitemIconSpriteDic;
}
