/*
 * Each condition class returns one of these values, and the base class chooses the pool by it.
 */
namespace Driftward.Game;

/// <summary>What ends a status effect.</summary>
public enum FinishCondition
{
    None = 0,
    Timer = 10,
    HeroNumChanged = 20,
    HpCondition = 30,
    AttackDone = 40,
    Infinite = 50,
    OnDamaged = 60,
    FollowAbnormal = 70,
    HpChanged = 80,
    OnAttack = 90,
    OnSkill = 100,
}
