namespace Driftward.Game;

/// <summary>The side a character fights on.</summary>
public enum CharacterType
{
    None = 0,
    Hero = 1,
    Monster = 2,
}
