namespace Driftward.Game;

/// <summary>The named places on a figure.</summary>
public enum BoneType
{
    None = 0,
    FirePos = 1,
    Overhead = 2,
    Hitted = 3,
    Bow = 10,
}
