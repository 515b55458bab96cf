/*
 * Writes its numbers into the parts of the status it applies: a chance, a poison with its timer,
 * and a stat change. Those parts then act on whoever strikes the bearer.
 */
using StatData = Driftward.Game.Abnormal_Function_StatChanger_Script.StatData;

namespace Driftward.Game;

/// <summary>Whoever strikes the target may be poisoned and have stats changed.</summary>
public sealed class SkillData_Function_Abnormal_PoisonArmor : SkillData_Function_Abnormal
{
    public required Abnormal_Script.PoisonData poisonData;
    public StatData[] statDataArr = [];

    public override AbnormalType GetAbnormalType => AbnormalType.Common_PoisonArmor;
    public Abnormal_Script.PoisonData PoisonData => poisonData;
    public StatData[] StatDataArr => statDataArr;

    protected override void SetAbnormal_Func(Abnormal_Script effect, Character_Script target)
    {
        // The status must be laid out in this order: a probability as first activate condition, a
        // poison with a timer as first function, a stat change as second. Any other type in these
        // places makes a cast throw.
        var thorns = effect.GetFunctionClass_Func<Abnormal_Function_WhenAttackedCall>();
        var poison = (SkillData_Function_Abnormal_Poison)thorns.functionClassArr[0];
        ((SkillData_ActivateCondition_Probability)thorns.activateConditionClassArr[0]).SetData_Func(poisonData.poisoningPer);
        poison.SetData_Func(poisonData.damagePer);
        ((SkillData_Funcition_Abnormal_FinishCondition_Timer)poison.finishConditionClass!).SetData_Func(poisonData.durationTime);
        ((SkillData_Function_Abnormal_StatChange)thorns.functionClassArr[1]).SetData_Func(statDataArr);
    }
}
