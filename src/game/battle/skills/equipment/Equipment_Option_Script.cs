/*
 * Joins a begin condition, an optional activate condition and a function into one option that acts
 * for its wearer. Activate_Func takes the option from the pool and Activating_Func fits its parts.
 * From then on the begin condition's callback leads to TryActivate_Func, which runs the function
 * through aniCallOrder. Deactivate_Func takes the parts down and returns them and the option to
 * their pools, so it must be called once for each activation.
 */
namespace Driftward.Game;

/// <summary>One equipment option in battle: a skill without clip or end condition, put together from pooled parts.</summary>
public sealed class Equipment_Option_Script : Component, IPooler
{
    /// <summary>It has no function but the option's, and none while the option rests in its pool.</summary>
    public required SkillData_FunctionGroup aniCallOrder;

    private Character_Script? subscribeCharClass;
    private SkillData_BeginCondition? beginCondtion;
    private SkillData_ActivateCondition? activateCondition;
    private SkillData_Function? function;
    /// <summary>
    /// Remembered from the option's data, because a part must go back to the pool it came from.
    /// </summary>
    private PoolingType beginPoolType, activatePoolType, functionPoolType, finishPoolType;
    private bool isRunning;

    public static Equipment_Option_Script Activate_Func(
        string optionKey, float bonusValue, Character_Script subscribeCharClass, Node parentTrf, float skillStat)
    {
        var option = FieldPool.Take<Equipment_Option_Script>(PoolingType.Equipment_Option);
        option.Node.SetParent(parentTrf);
        option.Activating_Func(optionKey, bonusValue, subscribeCharClass, skillStat);
        return option;
    }

    public void InitializedByPoolingSystem()
    {
        aniCallOrder.Init_Func(isLastData: true);
        // The option is still being set up by the pool, so it is hidden but not returned.
        Deactivate_Func(isInit: true);
    }

    /// <summary>An option that is unknown, or lacks a begin part or a function, does nothing.</summary>
    public void Activating_Func(string optionKey, float bonusValue, Character_Script subscribeCharClass, float skillStat)
    {
        Node.Shown = true;
        this.subscribeCharClass = subscribeCharClass;
        if (DataBase_Manager.Instance.equipment.GetOptionData_Func(optionKey)
            is not { iBegin: { } begin, iFunction: { } functionData } option)
            return;

        // The item's stat raises the bonus: a skillStat of .2 and a bonusValue of 10 give 12. The
        // function and its finish part get this value, while both conditions get the plain 10.
        var value = (skillStat + 1) * bonusValue;
        function = SkillData_Function.Activate_Func(functionData, value, Node);
        aniCallOrder.functionClassArr = [function];
        functionPoolType = functionData.GetPoolingType;
        if (functionData.GetPartDetailType == FunctionType.StatChange && option.iFinish is { } finish)
        {
            ((SkillData_Function_Abnormal)function).SetData_EquipOption_Finish_Func(finish, value, Node);
            finishPoolType = finish.GetPoolingType;
        }

        if (option.iActivate is { } activate)
        {
            activateCondition = SkillData_ActivateCondition.Activate_Func(activate, bonusValue, subscribeCharClass, Node);
            activatePoolType = activate.GetPoolingType;
        }

        // Fitted last, because its callback can set the option off: by then the function and the
        // activate condition must be in place, or the option would run empty or unchecked.
        beginCondtion =
            SkillData_BeginCondition.Activate_Func(begin, CallDel_BeginConditionDone_Func, bonusValue, subscribeCharClass, Node);
        beginPoolType = begin.GetPoolingType;
    }

    /// <summary>
    /// Returns false without running when the option is already at work, the field is not playing,
    /// or the activate condition refuses. A missing activate condition counts as consent.
    /// </summary>
    public bool TryActivate_Func()
    {
        // An option that heals on a change of hit points would otherwise set itself off without end.
        if (isRunning || !FieldSystem_Manager.Instance.IsPlaying || activateCondition?.CheckCondition_Func() == false) return false;
        isRunning = true;
        // The flag is cleared even if the function throws; otherwise the option would refuse to
        // run from then on.
        try { aniCallOrder.Activate_Func(subscribeCharClass!); }
        finally { isRunning = false; }
        return true;
    }

    public void Deactivate_Func(bool isInit = false)
    {
        Node.Shown = false;
        if (isInit) return;
        // The parts are shut down before any goes back to its pool, with the begin condition
        // first, as it is the one that sets the option off. An option that was never fitted has
        // null parts, which are skipped.
        beginCondtion?.Deactivate_Func();
        activateCondition?.Deactivate_Func();
        aniCallOrder.Deactivate_Func();
        (function as SkillData_Function_Abnormal)?.SetData_ReturnPool_Func(finishPoolType);
        Return(ref beginCondtion, beginPoolType);
        Return(ref activateCondition, activatePoolType);
        Return(ref function, functionPoolType);
        // The function now belongs to its pool, so the group must not keep a reference to it.
        aniCallOrder.functionClassArr = [];
        subscribeCharClass = null;
        FieldPool.Return(PoolingType.Equipment_Option, this);
    }

    /// <summary>Takes a part from its pool and puts it under an option.</summary>
    internal static T TakePart<T>(PoolingType pool, Node parent) where T : Component
    {
        var part = FieldPool.Take<T>(pool);
        part.Node.SetParent(parent);
        return part;
    }

    /// <summary>
    /// Nulling the field matters for reuse: an option without an activate condition would otherwise
    /// go on asking the one from its last use.
    /// </summary>
    private static void Return<T>(ref T? part, PoolingType pool) where T : class
    {
        if (part is not null) FieldPool.Return(pool, part);
        part = null;
    }

    /// <summary>
    /// The result is dropped, so a refused trigger is lost and not tried again later.
    /// </summary>
    private void CallDel_BeginConditionDone_Func() => TryActivate_Func();
}
