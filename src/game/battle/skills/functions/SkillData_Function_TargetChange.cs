/*
 * Switches the caster to a new target once the base has played the cues and run the
 * after-functions.
 */
namespace Driftward.Game;

/// <summary>Makes the caster go for the target.</summary>
public sealed class SkillData_Function_TargetChange : SkillData_Function
{
    public bool isResetTargetList = true;

    public override FunctionType GetFunctionType => FunctionType.TargetChange;

    public override void Activate_Func(Character_Script subscribedCharClass, Character_Script targetCharClass)
    {
        base.Activate_Func(subscribedCharClass, targetCharClass);
        // Clearing has to come before adding, or the new target would go too.
        if (isResetTargetList) subscribedCharClass.ClearTarget_Func();
        subscribedCharClass.AddTarget_Func(targetCharClass, false);
    }
}
