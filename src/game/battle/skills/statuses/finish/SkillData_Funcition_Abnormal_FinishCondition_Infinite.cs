namespace Driftward.Game;

/// <summary>The status lasts as long as its bearer.</summary>
public sealed class SkillData_Funcition_Abnormal_FinishCondition_Infinite : SkillData_Funcition_Abnormal_FinishCondition
{
    public override FinishCondition GetFinishCondition => FinishCondition.Infinite;
}
