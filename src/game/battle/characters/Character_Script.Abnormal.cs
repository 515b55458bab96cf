/*
 * Hands questions and changes about status effects to abnormalConditionClass and keeps no state of
 * its own. The stats come back through here: a DataControl that has to be worked out asks
 * TryGetStatChangerList_Func for the changers of its stat. Walking and animation ask
 * IsAbnormalFunctionState_Func at the moment they need the answer, so there is no separate flag to
 * keep in step with the effects.
 */
using System.Diagnostics.CodeAnalysis;

namespace Driftward.Game;

// What the rest of the game asks of a character's status effects.
public abstract partial class Character_Script
{
    public void AttachAbnormalCondition_Func(Abnormal_Script effect) => abnormalConditionClass.AttachAbnormalCondition_Func(effect);

    public void DetachAbnormalCondition_Func(Abnormal_Script effect) => abnormalConditionClass.DetachAbnormalCondition_Func(effect);

    public bool TryGetAbnormal_Func(AbnormalType abnormalType, [NotNullWhen(true)] out Abnormal_Script? effect) =>
        abnormalConditionClass.TryGetAbnormal_Func(abnormalType, out effect);

    public bool IsAbnormalState_Func(AbnormalType abnormalType) => abnormalConditionClass.IsAbnormalState_Func(abnormalType);

    public bool IsAbnormalFunctionState_Func(AbnormalFunctionType functionType) =>
        abnormalConditionClass.IsAbnormalFunctionState_Func(functionType);

    /// <param name="isInstance">Hands out a copy, for a walk during which effects may begin or end.</param>
    public bool TryGetAbnormalFunctionClassList_Func(
        AbnormalFunctionType functionType, [NotNullWhen(true)] out List<Abnormal_Function_Script>? list, bool isInstance = false)
    {
        // After false the list may be null, so the copy below is made only once the lookup has
        // succeeded.
        if (!abnormalConditionClass.TryGetAbnormalFunctionClassList_Func(functionType, out list))
            return false;

        // The new list holds the same function objects. An effect that ends during the walk
        // changes the component's list and not this one, where a foreach over the changed list
        // would throw.
        if (isInstance)
            list = [.. list];
        return true;
    }

    /// <summary>The active function of this type that began first, if any.</summary>
    public T? GetAbnormalFunction_Func<T>(AbnormalFunctionType functionType) where T : Abnormal_Function_Script =>
        TryGetAbnormalFunctionClassList_Func(functionType, out var list) ? (T)list[0] : null;

    /// <summary>
    /// For a stat, false and an empty list mean the same: DataControl then leaves it at its origin.
    /// </summary>
    public bool TryGetStatChangerList_Func(
        CharStatType statType, [NotNullWhen(true)] out List<Abnormal_Function_StatChanger_Script>? list) =>
        abnormalConditionClass.TryGetStatChangerList_Func(statType, out list);

    public bool IsDmgEvtCtrl_Func(Abnormal_Function_DamageEventControl_Script.DamageEventControlType guard) =>
        abnormalConditionClass.IsDmgEvtCtrl_Func(guard);

    public void SetActivatingEffect_Func(AbnormalType abnormalType, Effect_WaitCall_Script effect) =>
        abnormalConditionClass.SetActivatingEffect_Func(abnormalType, effect);
}
