namespace Driftward.Game;

/// <summary>The adventure and the two kinds of dungeon.</summary>
public enum StageType
{
    None = 0,
    Normal = 10,
    InfiniteTower = 20,
    EquipDungeon = 30,
}
