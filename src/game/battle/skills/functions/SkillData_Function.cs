/*
 * Applies one effect of a skill to a character or a point and can chain further effects from it.
 * The overload for a searchable thing narrows it to a character; the character overload then turns
 * the caster, lets the caster-only overload store the caster and play the casting cues, plays the
 * target cue and starts the after-functions. The point overload takes the same steps but starts no
 * after-functions. Overrides that call the base get the caster stored, which later callbacks read.
 * Init_Func prepares the guard and the nested functions and has to come before the first
 * application.
 */
namespace Driftward.Game;

/// <summary>Does something to a target or at a point. The base turns the caster, plays the cues and runs the follow-up functions.</summary>
public abstract partial class SkillData_Function : Component, IPooler
{
    public bool isDontLookAt;
    public EffectType castingEff, targetOnEff;
    public SoundDataTable.SfxType castingSfx;
    public CameraSystem_Manager.ShakeType shakeType;

    /// <summary>Guards the after-functions.</summary>
    public SkillData_ActivateCondition? afterActivateConditionClass;

    /// <summary>Applied to the same target afterwards.</summary>
    public SkillData_Function[] afterFunctionClassArr = [];

    /// <summary>The caster of the latest application.</summary>
    protected Character_Script subscribedCharClass = null!;

    public enum FunctionType
    {
        None = 0,
        Deal = 1,
        Heal = 2,
        Abnormal = 3,
        Cure = 10,
        ManaHeal = 20,
        AirBorne = 30,
        SpawnZone = 40,
        Jump = 50,
        TargetChange = 60,
        NormalAtkChange = 70,
        Deal_After = 80,
    }

    public abstract FunctionType GetFunctionType { get; }
    public SkillData_ActivateCondition? AfterActivateConditionClass => afterActivateConditionClass;
    public SkillData_Function[] AfterFunctionClassArr => afterFunctionClassArr;
    public Character_Script SubscribedCharClass => subscribedCharClass;

    /// <summary>Builds the function of an equipment option.</summary>
    public static SkillData_Function Activate_Func(
        EquipOptionPartData.IEquipOptionPartData_Function iFunction, float bonusValue, Node parentTrf)
    {
        // Init_Func runs before the option's values are written, so those values have the last
        // word. A kind that does not override SetData_EquipOption_Function_Func keeps its own
        // fields, because the base ignores the data.
        var function = Equipment_Option_Script.TakePart<SkillData_Function>(iFunction.GetPoolingType, parentTrf);
        function.Init_Func();
        function.SetData_EquipOption_Function_Func(iFunction, bonusValue);
        return function;
    }

    public static void ActivateAfter_Func(
        Character_Script subscribedCharClass, IFieldSearchable iTarget, SkillData_Function[] afterFunctionClassArr,
        SkillData_ActivateCondition? afterConditionClass)
    {
        // Activable returns a finished array, so the guard and the filter are settled before the
        // first function runs. What one function does can neither unlock nor block the next.
        foreach (var function in Activable(subscribedCharClass, afterFunctionClassArr, afterConditionClass))
            function.Activate_Func(subscribedCharClass, iTarget);
    }

    public static void ActivateAfter_Func(
        Character_Script subscribedCharClass, Vector2 targetPos, FieldSearchableType targetSearchableType,
        SkillData_Function[] afterFunctionClassArr, SkillData_ActivateCondition? afterConditionClass)
    {
        // The same guard and filter apply here, but each function acts through its point overload,
        // which in the base does not chain any further.
        foreach (var function in Activable(subscribedCharClass, afterFunctionClassArr, afterConditionClass))
            function.Activate_Func(subscribedCharClass, targetPos, targetSearchableType);
    }

    /// <summary>Only some kinds can follow another function; the rest are skipped.</summary>
    public static bool IsActivableAfter_Func(SkillData_Function function) => function.IsActivateFunction_Func() && function switch
    {
        SkillData_Function_Abnormal { GetAbnormalType: var status } =>
            status is AbnormalType.Common_StatChanger or AbnormalType.Poison or AbnormalType.Stun,
        { GetFunctionType: var kind } =>
            kind is FunctionType.Deal or FunctionType.Cure or FunctionType.AirBorne or FunctionType.SpawnZone or FunctionType.TargetChange,
    };

    public static bool IsActivableAfter_Func(Character_Script subscribedCharClass, SkillData_ActivateCondition? afterConditionClass)
    {
        // The guard is bound to this caster just before it is asked, because the caster is only
        // known now. A missing guard counts as passed.
        afterConditionClass?.Subscribe_Func(subscribedCharClass);
        return afterConditionClass?.CheckCondition_Func() ?? true;
    }

    public void InitializedByPoolingSystem() => Init_Func();

    /// <summary>
    /// An override with parts of its own has to call this as well, or the guard and the
    /// after-functions stay uninitialised.
    /// </summary>
    public virtual void Init_Func() => InitAll(afterActivateConditionClass, afterFunctionClassArr);

    public virtual void SetData_EquipOption_Function_Func(
        EquipOptionPartData.IEquipOptionPartData_Function iFunctionData, float bonusValue)
    { }

    /// <summary>Functions act on heroes and monsters only.</summary>
    public void Activate_Func(Character_Script subscribedCharClass, IFieldSearchable iTarget)
    {
        // Null and things that are not characters are passed over, without cues or
        // after-functions.
        if (iTarget is Character_Script character) Activate_Func(subscribedCharClass, character);
    }

    public virtual void Activate_Func(Character_Script subscribedCharClass, Character_Script targetCharClass)
    {
        if (!isDontLookAt) subscribedCharClass.SetDirection_Func(targetCharClass);
        Activate_Func(subscribedCharClass);
        CombatCue.Play(targetOnEff, targetCharClass);
        // Kinds that answer true start their after-functions from a callback of their own, so
        // running them here too would apply them twice.
        if (!IsAfterFunctionCallAnother_Func()) ActivateAfter_Func(subscribedCharClass, targetCharClass);
    }

    public virtual void Activate_Func(Character_Script subscribedCharClass, Vector2 targetPos, FieldSearchableType targetSearchableType)
    {
        if (!isDontLookAt) subscribedCharClass.SetDirection_Func(targetPos);
        Activate_Func(subscribedCharClass);
        CombatCue.Play(targetOnEff, targetPos);
    }

    /// <summary>What every application begins with.</summary>
    public virtual void Activate_Func(Character_Script subscribedCharClass)
    {
        // Stored before a subclass goes on with its own work, since a deal's hit callback can read
        // it while the application is still running.
        this.subscribedCharClass = subscribedCharClass;
        CombatCue.Play(castingEff, subscribedCharClass);
        CombatCue.Play(castingSfx);
        CombatCue.Shake(shakeType);
    }

    public void ActivateAfter_Func(Character_Script subscribedCharClass, IFieldSearchable iTarget) =>
        ActivateAfter_Func(subscribedCharClass, iTarget, afterFunctionClassArr, afterActivateConditionClass);

    public SkillData_Function? GetAfterFunction_Func(FunctionType functionType) => FirstOfType(afterFunctionClassArr, functionType);

    /// <summary>True for kinds that run their after-functions themselves, when their blow lands.</summary>
    public virtual bool IsAfterFunctionCallAnother_Func() => false;

    /// <summary>Called when the function has been applied to all the characters of its group.</summary>
    public virtual void ActivateDone_Func() { }

    public virtual void Finished_Func() { }

    public virtual void Deactivate_Func() { }

    /// <summary>False when the function would do nothing.</summary>
    public virtual bool IsActivateFunction_Func() => true;

    protected static void InitAll(SkillData_ActivateCondition? guard, SkillData_Function[] functions)
    {
        // Each nested Init_Func initialises its own after-functions in turn, so one call reaches
        // the whole tree. The tree must have no loops, or this would recurse without end.
        guard?.Init_Func();
        foreach (var function in functions) function.Init_Func();
    }

    /// <summary>
    /// Searches this one array and not the functions nested deeper; gives the first match in array
    /// order, or null.
    /// </summary>
    protected static SkillData_Function? FirstOfType(SkillData_Function[] functions, FunctionType functionType) =>
        Array.Find(functions, function => function.GetFunctionType == functionType);

    /// <summary>
    /// The guard is asked once for the whole set, then each function is tested by its kind. Given a
    /// Heal and a Cure, a passing guard lets only the Cure through, and a failing guard gives an
    /// empty array.
    /// </summary>
    private static SkillData_Function[] Activable(
        Character_Script caster, SkillData_Function[] functions, SkillData_ActivateCondition? guard) =>
        IsActivableAfter_Func(caster, guard) ? Array.FindAll(functions, IsActivableAfter_Func) : [];
}
