namespace Driftward.Game;

/// <summary>How a measured value must stand to a threshold.</summary>
public enum CompareType
{
    None = 0,
    Over = 10,
    Under = 20,
    EqualOrOver = 30,
    EqualOrUnder = 40,
}
