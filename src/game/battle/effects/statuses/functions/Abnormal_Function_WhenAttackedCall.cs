/*
 * Listens for hits on its owner and, when the activation conditions all hold, runs the skill
 * functions with the owner as user and the attacker as target. Init_Func prepares conditions and
 * functions; Apply then starts the conditions and the listener, and Undo stops them in reverse
 * order.
 */
namespace Driftward.Game;

/// <summary>Answers each hit on its owner with skill functions aimed at the attacker.</summary>
public sealed class Abnormal_Function_WhenAttackedCall : Abnormal_Function_Script
{
    public required SkillData_ActivateCondition[] activateConditionClassArr;
    public required SkillData_Function[] functionClassArr;

    public override AbnormalFunctionType FunctionType => AbnormalFunctionType.WhenAttackedCall;
    public SkillData_ActivateCondition[] ActivateConditionClassArr => activateConditionClassArr;
    public SkillData_Function[] FunctionClassArr => functionClassArr;

    public override void Init_Func()
    {
        foreach (var condition in activateConditionClassArr)
            condition.Init_Func();
        foreach (var function in functionClassArr)
            function.Init_Func();
    }

    protected override void Apply(Character_Script owner)
    {
        // Conditions start before the listener, so that no hit is judged by one that is not yet
        // subscribed.
        foreach (var condition in activateConditionClassArr)
            condition.Subscribe_Func(owner);
        owner.Subscribe_OnDamagedAttacker_Func(CallDel_Attacked_Func);
    }

    protected override void Undo(Character_Script owner)
    {
        // Removed first, so that a hit cannot query conditions that are already deactivated.
        owner.Unsubscribe_OnDamagedAttacker_Func(CallDel_Attacked_Func);
        foreach (var condition in activateConditionClassArr)
            condition.Deactivate_Func();
    }

    /// <param name="attacker">Null for poison, which has nobody to answer.</param>
    private void CallDel_Attacked_Func(IFieldSearchable? attacker)
    {
        // All is true for an empty array, so without conditions each hit that has an attacker is
        // answered. It stops at the first condition that fails and leaves the later ones unasked.
        if (attacker is null || subscribedCharClass is not { } owner
            || !activateConditionClassArr.All(condition => condition.CheckCondition_Func()))
            return;

        foreach (var function in functionClassArr)
            function.Activate_Func(owner, attacker);
    }
}
