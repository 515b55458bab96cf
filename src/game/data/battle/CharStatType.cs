namespace Driftward.Game;

/// <summary>The stats that effects and equipment can change.</summary>
public enum CharStatType
{
    None = 0,
    MoveSpeed = 1,
    AttackInterval = 2,
    Damage = 3,
    CritPer = 4,
    CritDmg = 5,
    HpMax = 6,
    EnergyBonus = 7,
    HealPower = 8,
    HealBonus = 9,
    DefencePoint = 10,
}
