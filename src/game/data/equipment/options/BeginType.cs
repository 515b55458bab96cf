namespace Equipment;

/// <summary>When an option is tried.</summary>
public enum BeginType
{
    None = 0,
    OnFieldEvent = 10,
    OnAttack = 20,
    EnterStage = 30,
}
