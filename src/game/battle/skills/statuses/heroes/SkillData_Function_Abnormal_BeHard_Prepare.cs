namespace Driftward.Game;

/// <summary>The quiet spell that Thebe needs before recovering.</summary>
public sealed class SkillData_Function_Abnormal_BeHard_Prepare : SkillData_Function_Abnormal
{
    public override AbnormalType GetAbnormalType => AbnormalType.BeHard_Prepare;
}
