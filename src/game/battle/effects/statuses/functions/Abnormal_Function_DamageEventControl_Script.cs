/*
 * Holds five independent guard flags and answers whether each is raised, through a property or by
 * enum value. SetData_Func sets them together from one DmgEvtCtrlData, and since neither Apply nor
 * Undo is overridden, the class only answers questions and does nothing to its owner itself.
 */
namespace Driftward.Game;

/// <summary>Guards its owner against the consequences of a hit.</summary>
public sealed class Abnormal_Function_DamageEventControl_Script : Abnormal_Function_Script
{
    public bool isUnstoppable, isUnbeatable, isUnflinch, isUnpushable, isIndifference;

    public enum DamageEventControlType { None, Unstoppable, Unbeatable, Unflinch, Unpushable, Indifference }

    public override AbnormalFunctionType FunctionType => AbnormalFunctionType.DamagedEventControl;

    /// <summary>A hit does not interrupt its walk.</summary>
    public bool IsUnstoppable => isUnstoppable;

    /// <summary>A hit does no damage.</summary>
    public bool IsUnbeatable => isUnbeatable;

    public bool IsUnflinch => isUnflinch;
    public bool IsUnpushable => isUnpushable;

    /// <summary>The attacker does not become its target.</summary>
    public bool IsIndifference => isIndifference;

    /// <summary>
    /// Overwrites all five flags, so a guard left out of the data is lowered, not kept:
    /// new(isUnflinch: true) leaves the other four false.
    /// </summary>
    public void SetData_Func(DmgEvtCtrlData data) => (isUnstoppable, isUnbeatable, isUnflinch, isUnpushable, isIndifference) =
        (data.isUnstoppable, data.isUnbeatable, data.isUnflinch, data.isUnpushable, data.isIndifference);

    /// <summary>
    /// None and unknown values answer false, so a new guard type without its own arm here would
    /// look lowered.
    /// </summary>
    public bool IsDmgEvtCtrl_Func(DamageEventControlType type) => type switch
    {
        DamageEventControlType.Unstoppable => isUnstoppable,
        DamageEventControlType.Unbeatable => isUnbeatable,
        DamageEventControlType.Unflinch => isUnflinch,
        DamageEventControlType.Unpushable => isUnpushable,
        DamageEventControlType.Indifference => isIndifference,
        _ => false,
    };

    /// <summary>Which guards to raise.</summary>
    public struct DmgEvtCtrlData(
        bool isUnstoppable = false, bool isUnbeatable = false, bool isUnflinch = false, bool isUnpushable = false,
        bool isIndifference = false)
    {
        public bool isUnstoppable = isUnstoppable, isUnbeatable = isUnbeatable, isUnflinch = isUnflinch;
        public bool isUnpushable = isUnpushable, isIndifference = isIndifference;

        /// <summary>
        /// Constructor flags default to false, so one added later must be passed here too or it
        /// would stay down.
        /// </summary>
        public static DmgEvtCtrlData GetAllActivate_Func() => new(true, true, true, true, true);
    }
}
