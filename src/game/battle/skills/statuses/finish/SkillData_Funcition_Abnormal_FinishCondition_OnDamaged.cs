namespace Driftward.Game;

/// <summary>The status ends when its bearer is hurt.</summary>
public sealed class SkillData_Funcition_Abnormal_FinishCondition_OnDamaged : SkillData_Funcition_Abnormal_FinishCondition
{
    public override FinishCondition GetFinishCondition => FinishCondition.OnDamaged;
}
