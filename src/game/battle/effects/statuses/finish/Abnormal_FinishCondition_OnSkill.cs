namespace Driftward.Game;

/// <summary>Ends its effect when the target uses a skill.</summary>
public sealed class Abnormal_FinishCondition_OnSkill : Abnormal_FinishCondition_Script
{
    public override FinishCondition GetFinishCondition => FinishCondition.OnSkill;

    protected override void Watch(Character_Script target) => target.Subscribe_OnSkill_Func(Finished_Func, -1);

    protected override void Unwatch(Character_Script target) => target.Unsubscribe_OnSkill_Func(Finished_Func);
}
