/*
 * Writes one number to the effect's DefencePoint stat through SetStat, and reads nothing from the
 * target on the way.
 */
namespace Driftward.Game;

/// <summary>Hathor's added defence.</summary>
public sealed class SkillData_Function_Abnormal_Hathor_Psv_Def : SkillData_Function_Abnormal
{
    public float defenceValue = 1;

    public override AbnormalType GetAbnormalType => AbnormalType.Hathor_Psv_Def;
    public float DefenceValue => defenceValue;

    protected override void SetAbnormal_Func(Abnormal_Script effect, Character_Script target) =>
        SetStat(effect, CharStatType.DefencePoint, defenceValue);
}
