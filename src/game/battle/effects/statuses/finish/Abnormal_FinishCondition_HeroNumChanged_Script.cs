/*
 * Listens to the stage's number of active heroes, not to the target, and ends the effect at the
 * first notification.
 */
namespace Driftward.Game;

/// <summary>Ends its effect when a hero joins or leaves the stage.</summary>
public sealed class Abnormal_FinishCondition_HeroNumChanged_Script : Abnormal_FinishCondition_Script
{
    public override FinishCondition GetFinishCondition => FinishCondition.HeroNumChanged;

    protected override void Watch(Character_Script target) =>
        StageSystem_Manager.Instance.Subscribe_ActiveHeroNum_Func(CallDel_HeroNum_Func);

    protected override void Unwatch(Character_Script target) =>
        StageSystem_Manager.Instance.Unsubscribe_ActiveHeroNum_Func(CallDel_HeroNum_Func);

    /// <summary>
    /// The number itself is not looked at, so a rise and a fall have the same result.
    /// </summary>
    private void CallDel_HeroNum_Func(int heroNum) => Finished_Func();
}
