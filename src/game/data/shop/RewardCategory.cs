namespace Driftward.Game;

/// <summary>A product hands out items and one-time benefits.</summary>
public enum RewardCategory
{
    None = 0,
    Item = 10,
    Once = 20,
}
