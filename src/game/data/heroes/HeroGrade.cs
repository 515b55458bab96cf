namespace Driftward.Game;

/// <summary>Tens give the base grade and ones the plus step. The numbers are stored in saves.</summary>
public enum HeroGrade
{
    None = 0,
    Normal = 10,
    Normal_Plus = 11,
    Rare = 20,
    Rare_Plus = 21,
    Epic = 30,
    Epic_Plus = 31,
    Legend = 40,
    Legend_Plus = 41,
    Myth = 50,
    Myth_Plus = 51,
}
