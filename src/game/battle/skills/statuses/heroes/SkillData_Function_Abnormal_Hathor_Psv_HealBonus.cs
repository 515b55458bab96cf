/*
 * Writes one number to the effect's HealBonus stat, which is a different stat from the HealPower
 * that WhiteAngel_Heal writes.
 */
namespace Driftward.Game;

/// <summary>Hathor's better recovery from heals.</summary>
public sealed class SkillData_Function_Abnormal_Hathor_Psv_HealBonus : SkillData_Function_Abnormal
{
    public float healBonus = 1;

    public override AbnormalType GetAbnormalType => AbnormalType.Hathor_Psv_HealBonus;
    public float HealBonus => healBonus;

    protected override void SetAbnormal_Func(Abnormal_Script effect, Character_Script target) =>
        SetStat(effect, CharStatType.HealBonus, healBonus);
}
