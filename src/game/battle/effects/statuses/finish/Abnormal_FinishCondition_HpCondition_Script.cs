/*
 * Compares the target's HealthPointPer with a set value whenever its hit points change, and ends
 * the effect once the comparison holds; SetData_HpCondition_Func must come before activation.
 */
namespace Driftward.Game;

/// <summary>Ends its effect as soon as the target's hit-point fraction meets a comparison, which may be at once.</summary>
public sealed class Abnormal_FinishCondition_HpCondition_Script : Abnormal_FinishCondition_Script
{
    public override FinishCondition GetFinishCondition => FinishCondition.HpCondition;
    public CompareType CompareType { get; private set; }
    public float PercentValue { get; private set; }

    public void SetData_HpCondition_Func(CompareType compareType, float percentValue) =>
        (CompareType, PercentValue) = (compareType, percentValue);

    protected override void Watch(Character_Script target) => target.Subscribe_HpChanged_Func(CallDel_HpChanged_Func, true);

    protected override void Unwatch(Character_Script target) => target.Unsubscribe_HpChanged_Func(CallDel_HpChanged_Func);

    private void CallDel_HpChanged_Func()
    {
        // The target cannot be null here, because the base class sets it before Watch and clears
        // it only after Unwatch.
        if (VKT_Library.GetResult_Func(CompareType, PercentValue, subscribeCharClass!.HealthPointPer))
            Finished_Func();
    }
}
