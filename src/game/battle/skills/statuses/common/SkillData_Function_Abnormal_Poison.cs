/*
 * Turns the caster's damage into a whole number and hands it to the status together with the
 * duration.
 */
namespace Driftward.Game;

/// <summary>Deals a multiple of the caster's damage over the status's timer.</summary>
public sealed class SkillData_Function_Abnormal_Poison : SkillData_Function_Abnormal
{
    public float damagePer;

    public override AbnormalType GetAbnormalType => AbnormalType.Poison;

    public void SetData_Func(float damagePer) => this.damagePer = damagePer;

    protected override void SetAbnormal_Func(Abnormal_Script effect, Character_Script target)
    {
        // The duration is read from the finish condition, so one that is missing or not a timer
        // gives 0.
        var duration = (finishConditionClass as SkillData_Funcition_Abnormal_FinishCondition_Timer)?.durationTime ?? 0;
        effect.GetFunctionClass_Func<Abnormal_Function_ContinuousDeal_Script>().SetData_Func(OfCasterDamage(damagePer), duration);
    }
}
