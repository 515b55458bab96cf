namespace Driftward.Game;

/// <summary>The status ends when the number of heroes in the stage changes.</summary>
public sealed class SkillData_Funcition_Abnormal_FinishCondition_ChangeHeroNum : SkillData_Funcition_Abnormal_FinishCondition
{
    public override FinishCondition GetFinishCondition => FinishCondition.HeroNumChanged;
}
