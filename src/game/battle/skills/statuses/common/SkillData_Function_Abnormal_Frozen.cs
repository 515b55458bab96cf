/*
 * Only picks the status; the base class applies it unchanged.
 */
namespace Driftward.Game;

/// <summary>Freezes the target.</summary>
public sealed class SkillData_Function_Abnormal_Frozen : SkillData_Function_Abnormal
{
    public override AbnormalType GetAbnormalType => AbnormalType.Frozen;
}
