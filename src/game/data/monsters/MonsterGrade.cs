namespace Driftward.Game;

/// <summary>Boss is the elite form of a monster; ChapBoss ends a world.</summary>
public enum MonsterGrade
{
    None = 0,
    Normal = 1,
    Boss = 2,
    ChapBoss = 3,
}
