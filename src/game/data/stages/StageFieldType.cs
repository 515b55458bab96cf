namespace Driftward.Game;

/// <summary>What awaits the party on one field of a stage.</summary>
public enum StageFieldType
{
    None = 0,
    WorldBoss = 3,
    Normal = 4,
    Elite = 5,
    InfiniteTower = 10,
    EquipDungeon = 20,
}
