namespace Driftward.Game;

/// <summary>The theme of a world.</summary>
public enum WorldType
{
    None = 0,
    Grass = 10,
    Desert = 20,
    Snow = 30,
    Volcano = 40,
}
