namespace Driftward.Game;

/// <summary>How a floating combat number is shown.</summary>
public enum DamagePrintType
{
    None = 0,
    NormalHit = 10,
    CriticalHit = 30,
    Heal = 50,
    CriticalHeal = 60,
    Poison = 70,
    EnergyRecovery = 80,
    ProtectShield = 90,
    Burn = 100,
    StatChanger = 110,
}
