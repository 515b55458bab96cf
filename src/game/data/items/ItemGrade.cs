namespace Driftward.Game;

/// <summary>Picks the background of an item's icon.</summary>
public enum ItemGrade
{
    None = 0,
    Wealth = 10,
    Material = 20,
    Normal = 30,
    Rare = 40,
    Epic = 50,
    Legend = 60,
    Myth = 70,
    Ultimate = 80,
}
