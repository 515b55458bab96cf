/*
 * Holds the poison values that a projectile deal loads onto its projectile, under the Poison
 * status kind.
 */
namespace Driftward.Game;

/// <summary>A chance to poison.</summary>
public sealed class SkillData_FDW_Projectile_Abnormal_Poison : SkillData_FDW_Projectile_Abnormal
{
    public required Abnormal_Script.PoisonData poisonData;

    public override AbnormalType GetAbnormalType => AbnormalType.Poison;
    public Abnormal_Script.PoisonData PoisonData => poisonData;
}
