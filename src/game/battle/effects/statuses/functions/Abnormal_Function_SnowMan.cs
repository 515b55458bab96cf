/*
 * Ties an owner to a caster: Apply listens for the caster's death, which finishes the curse, while
 * Deactivate_Func summons the snow man at the owner's position if a death ended it.
 * SetData_SnowMan_Func must come before Apply, or there is no caster to listen to.
 */
namespace Driftward.Game;

/// <summary>A curse: should its owner die under it, a snow man rises there for the caster. It lifts when the caster dies.</summary>
public sealed class Abnormal_Function_SnowMan : Abnormal_Function_Script
{
    private Character_Script? callerCharClass;
    private float snowManDmgPer, snowManDurationTime, atkSpdUpValue;

    public override AbnormalFunctionType FunctionType => AbnormalFunctionType.SnowMan_Curse;

    public void SetData_SnowMan_Func(Character_Script callerCharClass, float snowManDmgPer, float snowManDurationTime, float atkSpdUpValue)
    {
        this.callerCharClass = callerCharClass;
        (this.snowManDmgPer, this.snowManDurationTime, this.atkSpdUpValue) = (snowManDmgPer, snowManDurationTime, atkSpdUpValue);
    }

    public override void Deactivate_Func(bool isInit, bool isOverLap, bool isByDeath, bool isListOut)
    {
        // An end for another reason summons nothing, and neither does a curse whose caster or
        // owner is null.
        if (isByDeath && callerCharClass is not null && subscribedCharClass is { } owner)
            Abnormal_Summon_Script.Activate_Summon_SnowMan_Func(
                callerCharClass, owner.GetPos_Func(), snowManDmgPer, snowManDurationTime, atkSpdUpValue);
        base.Deactivate_Func(isInit, isOverLap, isByDeath, isListOut);
        // Cleared only after the base call, because Undo needs the caster to unsubscribe from its
        // death.
        callerCharClass = null;
    }

    protected override void Apply(Character_Script owner) => callerCharClass?.Subscribe_Death_Func(CallDel_CallerDeath_Func);

    protected override void Undo(Character_Script owner) => callerCharClass?.Unsubscribe_Death_Func(CallDel_CallerDeath_Func);

    private void CallDel_CallerDeath_Func(IFieldSearchable caller) => Finished_Func();
}
