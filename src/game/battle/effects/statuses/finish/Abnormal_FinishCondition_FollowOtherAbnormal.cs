/*
 * Subscribes Finished_Func to the deactivation of the followed effect, which must be set before
 * Activate_Func; with null there is nothing to wait for.
 */
namespace Driftward.Game;

/// <summary>Ends its effect together with another one.</summary>
public sealed class Abnormal_FinishCondition_FollowOtherAbnormal : Abnormal_FinishCondition_Script
{
    public Abnormal_Script? followAbnormalClass;

    public override FinishCondition GetFinishCondition => FinishCondition.FollowAbnormal;

    public void SetData_FollowAbnormal_Func(Abnormal_Script? followed) => followAbnormalClass = followed;

    public override void Deactivate_Func(bool isInit, bool isOverLap)
    {
        // The base call runs Unwatch, which still needs the followed effect to unsubscribe.
        // Clearing the field first would leave the handler attached.
        base.Deactivate_Func(isInit, isOverLap);
        followAbnormalClass = null;
    }

    protected override void Watch(Character_Script target) => followAbnormalClass?.Subscribe_Deactivate_Func(Finished_Func);

    protected override void Unwatch(Character_Script target) => followAbnormalClass?.Unsubscribe_Deactivate_Func(Finished_Func);
}
