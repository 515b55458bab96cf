namespace Driftward.Game;

/// <summary>The status ends at any change of its bearer's hit points.</summary>
public sealed class SkillData_Funcition_Abnormal_FinishCondition_HpChanged : SkillData_Funcition_Abnormal_FinishCondition
{
    public override FinishCondition GetFinishCondition => FinishCondition.HpChanged;
}
