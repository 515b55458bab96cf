/*
 * Writes one number to the effect's EnergyBonus stat, the one behind the mana named here. It is 0
 * until set.
 */
namespace Driftward.Game;

/// <summary>Nana's faster mana gain.</summary>
public sealed class SkillData_Function_Abnormal_WhiteAngel_Mana : SkillData_Function_Abnormal
{
    public float manaBonus;

    public override AbnormalType GetAbnormalType => AbnormalType.WhiteAngel_Mana;
    public float ManaBonus => manaBonus;

    protected override void SetAbnormal_Func(Abnormal_Script effect, Character_Script target) =>
        SetStat(effect, CharStatType.EnergyBonus, manaBonus);
}
