namespace Equipment;

/// <summary>The pool that an option slot of a weapon is rolled from.</summary>
public enum OptionCategory
{
    None = 0,
    Common = 10,
    Conditional = 20,
}
