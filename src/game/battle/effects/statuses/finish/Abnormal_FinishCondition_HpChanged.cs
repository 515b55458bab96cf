namespace Driftward.Game;

/// <summary>Ends its effect at any change of the target's hit points.</summary>
public sealed class Abnormal_FinishCondition_HpChanged : Abnormal_FinishCondition_Script
{
    public override FinishCondition GetFinishCondition => FinishCondition.HpChanged;

    protected override void Watch(Character_Script target) => target.Subscribe_HpChanged_Func(Finished_Func, false);

    protected override void Unwatch(Character_Script target) => target.Unsubscribe_HpChanged_Func(Finished_Func);
}
