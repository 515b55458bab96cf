namespace Driftward.Game;

/// <summary>The status ends when its bearer uses a skill.</summary>
public sealed class SkillData_Funcition_Abnormal_FinishCondition_OnSkill : SkillData_Funcition_Abnormal_FinishCondition
{
    public override FinishCondition GetFinishCondition => FinishCondition.OnSkill;
}
