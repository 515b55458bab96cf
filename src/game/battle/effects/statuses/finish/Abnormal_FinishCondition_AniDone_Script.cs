/*
 * Listens for the clips that the target completes and ends the effect when CheckCallAni_Func
 * matches one to the kind stored by SetData_Func.
 */
namespace Driftward.Game;

/// <summary>Ends its effect when the target completes a clip of one kind.</summary>
public sealed class Abnormal_FinishCondition_AniDone_Script : Abnormal_FinishCondition_Script
{
    public AnimationType checkDoneAniType;

    /// <summary>
    /// AttackDone is returned whatever kind of clip is awaited, and the base class chooses the pool
    /// by it.
    /// </summary>
    public override FinishCondition GetFinishCondition => FinishCondition.AttackDone;

    public void SetData_Func(AnimationType aniType) => checkDoneAniType = aniType;

    protected override void Watch(Character_Script target) => target.Subscribe_DoneAni_Func(CallDel_DoneAni_Func);

    protected override void Unwatch(Character_Script target) => target.Unsubscribe_DoneAni_Func(CallDel_DoneAni_Func);

    private void CallDel_DoneAni_Func(PoseClip clip)
    {
        if (subscribeCharClass?.CheckCallAni_Func(clip, checkDoneAniType) == true)
            Finished_Func();
    }
}
