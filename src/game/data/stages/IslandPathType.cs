namespace Driftward.Game;

/// <summary>The shape of the path between a world's islands.</summary>
public enum IslandPathType
{
    None = 0,
    ShortA = 1,
    ShortB = 2,
    AngleA = 3,
    AngleB = 4,
    CurveA = 5,
    CurveB = 6,
    WindingA = 7,
    WindingB = 8,
}
