namespace Equipment;

/// <summary>How an option's stat change ends.</summary>
public enum FinishType
{
    None = 0,
    Infinite = 10,
    Timer = 20,
}
