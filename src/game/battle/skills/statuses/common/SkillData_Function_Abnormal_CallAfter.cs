namespace Driftward.Game;

/// <summary>Applies any status just as its template describes it.</summary>
public sealed class SkillData_Function_Abnormal_CallAfter : SkillData_Function_Abnormal
{
    public required AbnormalType afterCallAbnormalClass;

    public override AbnormalType GetAbnormalType => afterCallAbnormalClass;
}
