namespace Equipment;

/// <summary>What an option does.</summary>
public enum FunctionType
{
    None = 0,
    Heal = 10,
    ManaHeal = 20,
    StatChange = 30,
}
