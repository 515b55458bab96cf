/*
 * Passes the clip and the unflinch setting to the status before it is activated.
 */
namespace Driftward.Game;

/// <summary>Swaps the target's attack clip for another.</summary>
public sealed class SkillData_Function_Abnormal_ChangeAtkAni : SkillData_Function_Abnormal
{
    public AnimationType aniType = AnimationType.Hero_PassiveSkill_1;
    public AbnormalType abnormalType = AbnormalType.Common_ChangeAtkAni;
    public bool isUnflinch = true;

    public override AbnormalType GetAbnormalType => abnormalType;

    /// <summary>
    /// The status is chosen by abnormalType and may have no such function; then nothing is set and
    /// it still applies.
    /// </summary>
    protected override void SetAbnormal_Func(Abnormal_Script effect, Character_Script target) =>
        effect.FunctionClassArr.OfType<Abnormal_Function_ChangeAtkAni_Script>().FirstOrDefault()?.SetData_Func(aniType, isUnflinch);
}
