/*
 * Builds a status effect and applies it in one call. Take borrows an Abnormal_Script of the wanted
 * type from the pool, its generic form also fills in the data of one function, and ActivateFor
 * adds a timer and starts the effect on the target. The data must be set before ActivateFor,
 * because activation runs the functions at once.
 */
using DmgEvtCtrlData = Driftward.Game.Abnormal_Function_DamageEventControl_Script.DmgEvtCtrlData;
using StatData = Driftward.Game.Abnormal_Function_StatChanger_Script.StatData;

namespace Driftward.Game;

// Timed effects for callers that have no skill part to describe them. A duration of 0 never runs out.
// Each gives null when the effect did not take hold, so nobody keeps an object that is back in its pool.
public partial class Abnormal_Script
{
    public static Abnormal_Script? Activate_StatChange_Func(Character_Script target, float durationTime, params StatData[] statDataArr) =>
        Activate_StatChange_Func(target, durationTime, isActivateIcon: true, isActivateTxt: true, statDataArr);

    public static Abnormal_Script? Activate_StatChange_Func(
        Character_Script target, float durationTime, bool isActivateIcon, bool isActivateTxt, params StatData[] statDataArr) =>
        Take<Abnormal_Function_StatChanger_Script>(AbnormalType.Common_StatChanger, changer => changer.SetData_Func(statDataArr))
            .ActivateFor(target, durationTime, isActivateIcon, isActivateTxt);

    /// <param name="damagePer">The whole damage, as a fraction of the poisoned character's own damage stat.</param>
    public static Abnormal_Script? Activate_Poison_Func(Character_Script target, float damagePer, float durationTime) =>
        Take<Abnormal_Function_ContinuousDeal_Script>(
            AbnormalType.Poison, deal => deal.SetData_Func((int)(target.Damage * damagePer), durationTime))
            .ActivateFor(target, durationTime);

    /// <summary>
    /// Only the duration is set here; what the effect does comes from the functions that its pooled
    /// template carries.
    /// </summary>
    public static Abnormal_Script? Activate_Stun_Func(Character_Script target, float durationTime) =>
        Take(AbnormalType.Stun).ActivateFor(target, durationTime);

    /// <summary>Only characters can be provoked.</summary>
    public static Abnormal_Script? Activate_Provoke_Func(IFieldSearchable callerIFS, IFieldSearchable iTarget, float durationTime) =>
        iTarget is Character_Script target
            ? Take<Abnormal_Function_Provoke_Script>(AbnormalType.Common_Provoke, provoke => provoke.SetData_Func(callerIFS))
                .ActivateFor(target, durationTime)
            : null;

    public static Abnormal_Script? Activate_DmgEvtCtrl_Func(Character_Script target, float durationTime, DmgEvtCtrlData data) =>
        TakeDmgEvtCtrl(data).ActivateFor(target, durationTime);

    public static Abnormal_Script? Activate_Frozen_Func(Character_Script target, float durationTime) =>
        Take(AbnormalType.Frozen).ActivateFor(target, durationTime);

    public static Abnormal_Script? Activate_Untargetable_Func(Character_Script target, float durationTime) =>
        Take(AbnormalType.Common_NonTargetableState).ActivateFor(target, durationTime);

    public static Abnormal_Script? Activate_Unattackable_Func(Character_Script target, float durationTime) =>
        Take(AbnormalType.Common_NonAttackable).ActivateFor(target, durationTime);

    public static Abnormal_Script? Activate_ContinueHeal_Func(Character_Script target, float durationTime, float interval, int healValue) =>
        Take<Abnormal_Function_ContinuousHeal_FixedValue>(AbnormalType.Common_ContinueHeal, heal => heal.SetData_Func(interval, healValue))
            .ActivateFor(target, durationTime);

    /// <summary>
    /// Gives an effect that is filled but not yet applied. The caller has to activate it, since a
    /// plain Deactivate_Func ignores an effect that never ran and would not return it to the pool.
    /// </summary>
    internal static Abnormal_Script TakeDmgEvtCtrl(DmgEvtCtrlData data) =>
        Take<Abnormal_Function_DamageEventControl_Script>(AbnormalType.Common_DamagedEventControl, control => control.SetData_Func(data));

    internal static Abnormal_Script Take<TFunction>(AbnormalType type, Action<TFunction> fill) where TFunction : Abnormal_Function_Script
    {
        var effect = Take(type);
        // Throws when the template has no such function, so a mismatch of type and class shows
        // before the target is touched.
        fill(effect.GetFunctionClass_Func<TFunction>());
        return effect;
    }

    internal Abnormal_Script? ActivateFor(
        Character_Script target, float durationTime, bool isActivateIcon = true, bool isActivateTxt = true)
    {
        var timer = FieldPool.Take<Abnormal_FinishCondition_Timer_Script>(PoolingType.Abnormal_FinishCondition_Timer);
        timer.SetData_Timer_Func(durationTime);
        Activate_Func(target, timer, isActivateIcon, isActivateTxt);
        // Null does not mean that the target is free of the effect. If a stun merges into one
        // already there, the old stun's timer gets the new duration and runs on, while this object
        // ends and null is returned.
        return IsRunning ? this : null;
    }

    /// <summary>
    /// The effect later goes back by its own abnormalType through the same mapping, so a template
    /// must carry the type it is taken by.
    /// </summary>
    private static Abnormal_Script Take(AbnormalType type) =>
        FieldPool.Take<Abnormal_Script>(PoolingSystem_Manager.GetPoolingType_Func(type));
}
