namespace Driftward.Game;

/// <summary>One level design: a kind of field, a spawn plan and a layout, under the name by which the tables ask for it.</summary>
public sealed record LevelDesignData_Script(
    string name, StageFieldType stageType, LevelDesignData_Script.Template monsterLDClass, LevelDesignData_Script.Template viewClass)
{
    /// <summary>The name is the key of the template's pool.</summary>
    public sealed record Template(string name, Func<Node> build);
}
