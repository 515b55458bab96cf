namespace Driftward.Game;

/// <summary>A test that must hold at the moment at which a skill, an option or a follow-up function tries to fire.</summary>
public abstract class SkillData_ActivateCondition : Component, IPooler
{
    protected Character_Script? subscribedCharClass;

    public enum ActivateCondition
    {
        None = 0,
        FocusTargetHave = 10,
        NoMoveOrderState = 20,
        Targeted = 30,
        HurtAnyOne = 40,
        CheckRange = 50,
        Probability = 60,
        AttackCount = 70,
        HpCondition = 80,
        OnTimeInterval = 90,
        CheckCurrentAni = 100,
        CharAlive = 110,
    }

    public abstract ActivateCondition GetActivateCondition { get; }

    /// <summary>A condition is only asked while it is subscribed.</summary>
    protected Character_Script Owner => subscribedCharClass!;

    /// <summary>Builds the activate condition of an equipment option.</summary>
    public static SkillData_ActivateCondition Activate_Func(
        EquipOptionPartData.IEquipOptionPartData_Activate iActivateData, float bonusValue, Character_Script subscribeCharClass,
        Node parentTrf)
    {
        var condition = Equipment_Option_Script.TakePart<SkillData_ActivateCondition>(iActivateData.GetPoolingType, parentTrf);
        condition.Init_Func();
        condition.SetData_EquipOption_Func(iActivateData, bonusValue);
        condition.Subscribe_Func(subscribeCharClass);
        return condition;
    }

    /// <summary>Asks in order and stops at the first that fails, as some conditions act when they are asked.</summary>
    public static bool AllHold(SkillData_ActivateCondition[] conditions) =>
        Array.TrueForAll(conditions, static condition => condition.CheckCondition_Func());

    public void InitializedByPoolingSystem() => Init_Func();

    public virtual void Init_Func() => subscribedCharClass = null;

    public virtual void SetData_EquipOption_Func(EquipOptionPartData.IEquipOptionPartData_Activate iActivateData, float bonusValue) { }

    public virtual void Subscribe_Func(Character_Script subscribeCharClass) => subscribedCharClass = subscribeCharClass;

    public abstract bool CheckCondition_Func();

    public void Deactivate_Func() => subscribedCharClass = null;
}
