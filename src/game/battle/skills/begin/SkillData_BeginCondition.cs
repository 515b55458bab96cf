/*
 * Turns some event in the game into a call of one callback. Subclasses attach their handlers in
 * Listen, detach them in StopListening and call Fire when the event suits them. An instance goes
 * through Init_Func, then its settings, then Subscribe_Func, and Deactivate_Func ends the
 * subscription so that the instance can be bound to a character again.
 */
namespace Driftward.Game;

/// <summary>Listens for the moment at which a skill or an equipment option tries to fire.</summary>
public abstract class SkillData_BeginCondition : Component, IPooler
{
    protected Character_Script? subscribeCharClass;

    private Action? beginConditionDoneDel;

    /// <summary>Builds the begin condition of an equipment option.</summary>
    public static SkillData_BeginCondition Activate_Func(
        EquipOptionPartData.IEquipOptionPartData_Begin iBeginData, Action beginConditionDoneDel, float bonusValue,
        Character_Script subscribeCharClass, Node parentTrf)
    {
        var condition = Equipment_Option_Script.TakePart<SkillData_BeginCondition>(iBeginData.GetPoolingType, parentTrf);
        condition.Init_Func(beginConditionDoneDel);
        condition.SetData_EquipOption_Func(iBeginData, bonusValue);
        // Subscribing comes last because Listen may already fire, as in
        // SkillData_BeginCondition_ByCall, or read the settings to choose its event, as in
        // SkillData_BeginCondition_OnAttack.
        condition.Subscribe_Func(subscribeCharClass);
        return condition;
    }

    public void InitializedByPoolingSystem() { }

    public virtual void Init_Func(Action beginConditionDoneDel) => this.beginConditionDoneDel = beginConditionDoneDel;

    public virtual void SetData_EquipOption_Func(EquipOptionPartData.IEquipOptionPartData_Begin iBeginData, float floatingValue) { }

    public void Subscribe_Func(Character_Script subscribeCharClass)
    {
        this.subscribeCharClass = subscribeCharClass;
        Listen(subscribeCharClass);
    }

    public void Deactivate_Func()
    {
        // Clearing the owner afterwards makes a second call do nothing, and a condition that was
        // never subscribed skips StopListening altogether.
        if (subscribeCharClass is not null) StopListening(subscribeCharClass);
        subscribeCharClass = null;
    }

    protected abstract void Listen(Character_Script owner);

    protected abstract void StopListening(Character_Script owner);

    /// <summary>
    /// Without a callback from Init_Func, the event passes with no effect.
    /// </summary>
    protected void Fire() => beginConditionDoneDel?.Invoke();
}
