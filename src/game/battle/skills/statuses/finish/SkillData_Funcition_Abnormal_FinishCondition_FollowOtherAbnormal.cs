/*
 * Hands the status to be followed to each finish condition spawned from this.
 */
namespace Driftward.Game;

/// <summary>The status ends with another one.</summary>
public sealed class SkillData_Funcition_Abnormal_FinishCondition_FollowOtherAbnormal : SkillData_Funcition_Abnormal_FinishCondition
{
    private Abnormal_Script? followAbnormal;

    public override FinishCondition GetFinishCondition => FinishCondition.FollowAbnormal;
    public Abnormal_Script? FollowAbnormalClass => followAbnormal;

    /// <summary>
    /// Has to be called before Spawn_Func, because Fill passes the reference on without a null
    /// test. A later call affects only conditions spawned afterwards.
    /// </summary>
    public void SetData_Func(Abnormal_Script followAbnormal) => this.followAbnormal = followAbnormal;

    protected override void Fill(Abnormal_FinishCondition_Script condition) =>
        ((Abnormal_FinishCondition_FollowOtherAbnormal)condition).SetData_FollowAbnormal_Func(followAbnormal!);
}
