/*
 * Works out the heal from the caster's damage when the status is applied.
 */
namespace Driftward.Game;

/// <summary>Heals by a share of the caster's damage, again and again.</summary>
public sealed class SkillData_Function_Abnormal_ContinueHeal : SkillData_Function_Abnormal
{
    public float healInterval = 1, healValuePer = 1;

    public override AbnormalType GetAbnormalType => AbnormalType.Common_ContinueHeal;
    public float HealInterval => healInterval;
    public float HealValuePer => healValuePer;

    /// <summary>
    /// OfCasterDamage cuts off the fraction: a share of 0.5 with 25 damage heals 12, and a result
    /// below 1 heals 0.
    /// </summary>
    protected override void SetAbnormal_Func(Abnormal_Script effect, Character_Script target) =>
        effect.GetFunctionClass_Func<Abnormal_Function_ContinuousHeal_FixedValue>().SetData_Func(
            healInterval, OfCasterDamage(healValuePer));
}
