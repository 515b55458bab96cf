namespace Driftward.Game;

/// <summary>One field that the tables can name: a spawn plan on a view. The names of their nodes are their pool keys.</summary>
public sealed class LevelDesignData_Script
{
    public required string name;
    public required StageFieldType stageType;
    public required Template<MonsterLevelDesign_Script> monsterLDClass;
    public required Template<Field_Stage_View_Script> viewClass;
}
