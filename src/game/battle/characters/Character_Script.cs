namespace Driftward.Game;

/// <summary>A hero or a monster.</summary>
public abstract class Character_Script : Component
{
    public abstract CharacterType CharType { get; }
}
