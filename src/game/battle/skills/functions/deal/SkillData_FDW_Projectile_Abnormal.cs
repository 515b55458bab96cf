namespace Driftward.Game;

/// <summary>The values of a status that a projectile carries to what it hits.</summary>
public abstract class SkillData_FDW_Projectile_Abnormal : Component
{
    public abstract AbnormalType GetAbnormalType { get; }
}
