/*
 * Only picks the status; the base class applies it unchanged.
 */
namespace Driftward.Game;

/// <summary>Stuns the target.</summary>
public sealed class SkillData_Function_Abnormal_Stun : SkillData_Function_Abnormal
{
    public override AbnormalType GetAbnormalType => AbnormalType.Stun;
}
