namespace Driftward.Game;

/// <summary>None stands for the player's language wherever a text is looked up. The numbers are stored in saves.</summary>
public enum LanguageType
{
    None = 0,
    English = 1,
    Japanese = 2,
    Tw = 3,
    De = 4,
    Fr = 5,
    Pt = 6,
    Es = 7,
    Ru = 8,
    Korea = 9,
}
