/*
 * Writes one number to the effect's HealPower stat through SetStat, not to the HealBonus stat that
 * Hathor's status changes.
 */
namespace Driftward.Game;

/// <summary>Nana's stronger healing.</summary>
public sealed class SkillData_Function_Abnormal_WhiteAngel_Heal : SkillData_Function_Abnormal
{
    public float healBonus = 1;

    public override AbnormalType GetAbnormalType => AbnormalType.WhiteAngel_Heal;
    public float HealBonus => healBonus;

    protected override void SetAbnormal_Func(Abnormal_Script effect, Character_Script target) =>
        SetStat(effect, CharStatType.HealPower, healBonus);
}
