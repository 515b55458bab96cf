namespace Driftward.Game;

/// <summary>Decides where an item is listed and how a reward of it is handed out.</summary>
public enum ItemCategory
{
    None = 0,
    Wealth = 10,
    Stone = 20,
    Box = 30,
    Key = 40,
    Scroll = 50,
    Common = 60,
    Equipment = 100,
    Gacha = 500,
    Hero = 1000,
}
