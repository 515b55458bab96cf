namespace Equipment;

/// <summary>The four slots of an option.</summary>
public enum OptionPartType
{
    None = 0,
    Begin = 10,
    Activate = 20,
    Function = 30,
    Finish = 40,
}
