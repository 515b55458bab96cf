/*
 * Fixes the size of the shield when the status is applied.
 */
namespace Driftward.Game;

/// <summary>A shield that absorbs a multiple of the caster's damage.</summary>
public sealed class SkillData_Function_Abnormal_ProtectShield : SkillData_Function_Abnormal
{
    public float shieldValuePerByDamage = 1;

    public override AbnormalType GetAbnormalType => AbnormalType.Common_ProtectShield;
    public float ShieldValuePerByDamage => shieldValuePerByDamage;

    /// <summary>
    /// The fraction is cut off: a multiple of 1.5 with 15 damage gives a shield of 22.
    /// </summary>
    protected override void SetAbnormal_Func(Abnormal_Script effect, Character_Script target) =>
        effect.GetFunctionClass_Func<Abnormal_Function_ProtectShield>().SetData_Func(OfCasterDamage(shieldValuePerByDamage));
}
