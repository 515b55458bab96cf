using System.Diagnostics.CodeAnalysis;

namespace Driftward.Game;

/// <summary>A status effect on one character: functions that act while it lasts, and a finish condition that ends it.</summary>
public partial class Abnormal_Script : Component, IPooler
{
    public static readonly List<Abnormal_Script> AbnormalClassList = [];

    public AbnormalType abnormalType;
    public Abnormal_Function_Script[] functionClassArr = [];
    public bool isSetParentTargetChar = true;

    /// <summary>Whether a second application merges into the one that the target has already.</summary>
    public bool isConsiderIdenticalState;

    /// <summary>"Begin" plays when the effect takes hold, "start" also when it is merged, "activating" loops while it lasts.</summary>
    public EffectType beginEffectClass, baseStartEffectClass, baseActivatingEffectClass, baseFinishEffectClass;

    public SoundDataTable.SfxType beginSfxType, baseStartSfxType, baseActivatingSfxType, baseFinishSfxType;

    protected Character_Script? subscribedCharClass;

    private readonly Observer_Action deactivateObsClass = new();
    private SkillData_Function_Abnormal? afterAbnormalClass;
    private Effect_WaitCall_Script? activatingEffectClass;

    // Counts the ends, so that an activation notices that one of its own steps ended it, even if the pool has lent it out again.
    private int endCount;

    public AbnormalType GetAbnormalType => abnormalType;
    public Abnormal_Function_Script[] FunctionClassArr => functionClassArr;
    public Abnormal_FinishCondition_Script? FinishConditionClass { get; private set; }
    public bool IsActivateIcon { get; private set; }
    public bool IsActivateTxt { get; private set; }

    /// <summary>True from taking hold until the end begins.</summary>
    public bool IsRunning { get; private set; }

    /// <summary>Permanent effects show none.</summary>
    public bool ShowsIcons => IsActivateIcon && FinishConditionClass?.GetFinishCondition != FinishCondition.Infinite;

    private IFieldSearchable? Provoker =>
        (GetFunctionClass_Func(AbnormalFunctionType.Provoke) as Abnormal_Function_Provoke_Script)?.callerIFS;

    public static void DeactivateAll_Func() =>
        FieldPool.Drain(AbnormalClassList, static effect => effect.Deactivate_Func(isImmediately: true, isListOut: false));

    void IPooler.InitializedByPoolingSystem() => Init_Func();

    public virtual void Init_Func()
    {
        foreach (var function in functionClassArr)
            function.Init_Func();
        Deactivate_Func(isInit: true);
    }

    /// <summary>An effect that a dead target refuses, or that merges into another, goes straight back to its pool.</summary>
    public virtual void Activate_Func(
        Character_Script targetCharClass, Abnormal_FinishCondition_Script? finishConditionClass, bool isActivateIcon = true,
        bool isActivateTxt = true, SkillData_Function_Abnormal? afterAbnormalClass = null)
    {
        (subscribedCharClass, FinishConditionClass, this.afterAbnormalClass) = (targetCharClass, finishConditionClass, afterAbnormalClass);
        (IsActivateIcon, IsActivateTxt) = (isActivateIcon, isActivateTxt);
        finishConditionClass?.SetData_Func(this);
        finishConditionClass?.Node.SetParent(Node);

        if (!targetCharClass.IsAlive)
        {
            Deactivate_Func(isOverLap: true, isListOut: false);
            return;
        }

        if (TryMerge(targetCharClass))
            Deactivate_Func(isOverLap: true, isListOut: false);
        else if (!TryTakeHold(targetCharClass))
            return;
        CombatCue.Play(baseStartEffectClass, baseStartSfxType, targetCharClass);
    }

    /// <summary>The normal end. The follow-up effect is applied first, so the target is never without one of the two.</summary>
    public void Finished_Func(bool isListOut = true)
    {
        if (!IsRunning)
            return;

        var (run, next) = (endCount, afterAbnormalClass);
        afterAbnormalClass = null;
        next?.Activate_Abnormal_Func(subscribedCharClass!);
        if (run == endCount)
            Deactivate_Func(isListOut: isListOut);
    }

    /// <summary>Does nothing to an effect that has ended already.</summary>
    /// <param name="isImmediately">Skips the finish visuals.</param>
    /// <param name="isOverLap">The effect never took hold.</param>
    public virtual void Deactivate_Func(
        bool isInit = false, bool isImmediately = false, bool isOverLap = false, bool isByDeath = false, bool isListOut = true)
    {
        if (!isInit && !isOverLap && !IsRunning)
            return;

        endCount++;
        if (IsRunning)
        {
            IsRunning = false;
            subscribedCharClass!.DetachAbnormalCondition_Func(this);
            SetEffectFinish_Func(subscribedCharClass, isImmediately);
        }

        FinishConditionClass?.Deactivate_Func(isInit: false, isOverLap);
        deactivateObsClass.Notify_Func();
        deactivateObsClass.UnsubscribeAll_Func();
        foreach (var function in functionClassArr)
            function.Deactivate_Func(isInit, isOverLap, isByDeath, isListOut);
        if (!IsAnotherCallDeactivateDone_Func())
            DeativateDone_Func(isInit, isListOut);
    }

    /// <summary>True for a kind that calls <see cref="DeativateDone_Func"/> itself, later.</summary>
    public virtual bool IsAnotherCallDeactivateDone_Func() => false;

    public virtual void DeativateDone_Func(bool isInit, bool isListOut)
    {
        (afterAbnormalClass, FinishConditionClass, activatingEffectClass, subscribedCharClass) = (null, null, null, null);
        (IsActivateIcon, IsActivateTxt) = (false, false);
        Node.Shown = false;
        if (isInit)
            return;

        FieldPool.Return(GetPoolingType_Func(), this);
        if (isListOut)
            AbnormalClassList.Remove(this);
    }

    public virtual PoolingType GetPoolingType_Func() => PoolingSystem_Manager.GetPoolingType_Func(abnormalType);

    public void Subscribe_Deactivate_Func(Action action) => deactivateObsClass.Subscribe_Func(action);

    public void Unsubscribe_Deactivate_Func(Action action) => deactivateObsClass.Unsubscribe_Func(action);

    public bool TryGetFunctionClass_Func(AbnormalFunctionType type, [NotNullWhen(true)] out Abnormal_Function_Script? function) =>
        (function = GetFunctionClass_Func(type)) is not null;

    public Abnormal_Function_Script? GetFunctionClass_Func(AbnormalFunctionType type) =>
        Array.Find(functionClassArr, function => function.FunctionType == type);

    /// <summary>The first function of a class that the template must have.</summary>
    public T GetFunctionClass_Func<T>() where T : Abnormal_Function_Script =>
        functionClassArr.OfType<T>().FirstOrDefault() ?? throw new InvalidOperationException($"{Node.Name} has no {typeof(T).Name}.");

    /// <summary>Adopts the looping visual of an ending effect, or ends it when this effect has its own.</summary>
    public void SetActivatingEffect_Func(Effect_WaitCall_Script effect)
    {
        if (activatingEffectClass is null)
            activatingEffectClass = effect;
        else
            effect.Deactivate_Func();
    }

    private bool TryMerge(Character_Script target)
    {
        if (!isConsiderIdenticalState || !target.TryGetAbnormal_Func(abnormalType, out var old))
            return false;

        // All summons are of one type, so the old one may be a spirit that came before the shield.
        if (abnormalType == AbnormalType.Summon)
        {
            target.abnormalConditionClass.FinishShields_Func();
            return false;
        }

        if (abnormalType == AbnormalType.Sacrifice_Caller || Provoker != old.Provoker)
        {
            old.Finished_Func();
            return false;
        }

        if (FinishConditionClass is Abnormal_FinishCondition_Timer_Script fresh)
            (old.FinishConditionClass as Abnormal_FinishCondition_Timer_Script)?.ResetTime_Func(fresh.BaseTime);
        return true;
    }

    /// <summary>False when a function or the finish condition ended the effect on the spot.</summary>
    private bool TryTakeHold(Character_Script target)
    {
        var run = endCount;
        IsRunning = true;
        Node.Shown = true;
        OnActivatingEffect_Func(target);

        target.AttachAbnormalCondition_Func(this);
        for (var i = 0; i < functionClassArr.Length && run == endCount; i++)
            functionClassArr[i].Activate_Func(target, this);
        if (run == endCount)
            ArmFinishCondition(target);
        if (run != endCount)
            return false;

        if (isSetParentTargetChar)
            Node.SetParent(target.GetTrf_Func());
        CombatCue.Play(beginEffectClass, beginSfxType, target);
        AbnormalClassList.AddNewItem_Func(this);
        return true;
    }

    /// <summary>A condition that fails to start must not leave the effect half applied and out of the clean-up's reach.</summary>
    private void ArmFinishCondition(Character_Script target)
    {
        try
        {
            FinishConditionClass?.Activate_Func(target);
        }
        catch (Exception exception)
        {
            Log.Exception(exception);
        }
    }

    private void OnActivatingEffect_Func(Character_Script target)
    {
        if (baseActivatingEffectClass != EffectType.None)
            activatingEffectClass = Effect_Script.Activate_Func(baseActivatingEffectClass, target) as Effect_WaitCall_Script;
        CombatCue.Play(baseActivatingSfxType);
    }

    private void SetEffectFinish_Func(Character_Script target, bool isImmediately)
    {
        var loop = activatingEffectClass;
        activatingEffectClass = null;
        if (!isImmediately && isConsiderIdenticalState && target.IsAbnormalState_Func(abnormalType))
        {
            if (loop is not null)
                target.SetActivatingEffect_Func(abnormalType, loop);
            return;
        }

        loop?.Deactivate_Func();
        if (!isImmediately)
            CombatCue.Play(baseFinishEffectClass, baseFinishSfxType, target);
    }
}
