namespace Driftward.Game;

/// <summary>A side, seen from the character that acts.</summary>
public enum TargetAlly
{
    None = 0,
    Ally = 1,
    Enemy = 2,
    All = 3,
}
