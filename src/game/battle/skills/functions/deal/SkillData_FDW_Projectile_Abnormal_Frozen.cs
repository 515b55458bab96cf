/*
 * Holds the freeze values that a projectile deal loads onto its projectile, under the Frozen
 * status kind.
 */
namespace Driftward.Game;

/// <summary>A chance to freeze.</summary>
public sealed class SkillData_FDW_Projectile_Abnormal_Frozen : SkillData_FDW_Projectile_Abnormal
{
    public required Abnormal_Script.FrozenData frozenData;

    public override AbnormalType GetAbnormalType => AbnormalType.Frozen;
    public Abnormal_Script.FrozenData FrozenData => frozenData;
}
