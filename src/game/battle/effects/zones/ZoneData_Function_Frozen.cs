/*
 * Keeps a freeze chance and duration, set through SetData_Frozen_Func before the zone opens, and
 * leaves the attempt on each target to the stored FrozenData.
 */
namespace Driftward.Game;

/// <summary>May freeze a character.</summary>
public sealed class ZoneData_Function_Frozen : ZoneData_Function
{
    private Abnormal_Script.FrozenData frozenData;

    public override FunctionType GetFunctionType => FunctionType.Frozen;

    public void SetData_Frozen_Func(float frozenPropability, float frozenDurationTime) =>
        frozenData = new(frozenPropability, frozenDurationTime);

    public override void Activate_Func(IFieldSearchable iTarget) => frozenData.TryFreeze_Func(iTarget);
}
