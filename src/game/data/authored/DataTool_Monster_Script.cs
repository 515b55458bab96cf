namespace Driftward.Game;

/// <summary>The authored side of one monster: its portraits.</summary>
public sealed class DataTool_Monster_Script
{
    public required PortraitData portraitData;

    public MonsterData GenerateMonsterData_Func(MonsterRow monsterTableData) => new(monsterTableData.key, portraitData);

    public WorldBossData GenerateWorldBossData_Func(WorldBossRow worldBossTableData) => new(worldBossTableData.key, portraitData);

    /// <summary>One picture for each rank.</summary>
    public sealed class PortraitData
    {
        public required Sprite normalImg, eliteImg;
        public required PlacedSprite chapBossWarningImg;
    }
}
