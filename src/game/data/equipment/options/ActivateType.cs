namespace Equipment;

/// <summary>The gate that a tried option must pass.</summary>
public enum ActivateType
{
    None = 0,
    Probability = 10,
}
