namespace Driftward.Game;

/// <summary>The status ends when its bearer completes a kind of clip.</summary>
public sealed class SkillData_Funcition_Abnormal_FinishCondition_AniDone : SkillData_Funcition_Abnormal_FinishCondition
{
    public required AnimationType checkDoneAniType;

    public override FinishCondition GetFinishCondition => FinishCondition.AttackDone;

    protected override void Fill(Abnormal_FinishCondition_Script condition) =>
        ((Abnormal_FinishCondition_AniDone_Script)condition).SetData_Func(checkDoneAniType);
}
