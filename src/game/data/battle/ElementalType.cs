namespace Driftward.Game;

/// <summary>Fire beats Grass, Grass beats Ice, Ice beats Fire.</summary>
public enum ElementalType
{
    None = 0,
    Fire = 10,
    Ice = 20,
    Grass = 30,
}
