/*
 * Sets up the effect's continuous heal with an interval, a share and the stat that the share is
 * taken of.
 */
namespace Driftward.Game;

/// <summary>Thebe's recovery: a share of a stat, again and again.</summary>
public sealed class SkillData_Function_Abnormal_BeHard_Active : SkillData_Function_Abnormal
{
    /// <summary>
    /// Both stay 0 until data sets them, while the stat falls back to HpMax.
    /// </summary>
    public float healInterval, healPer;
    public CharStatType relativeType = CharStatType.HpMax;

    public override AbnormalType GetAbnormalType => AbnormalType.BeHard_Active;
    public float HealInterval => healInterval;
    public float HealPer => healPer;

    protected override void SetAbnormal_Func(Abnormal_Script effect, Character_Script target) =>
        effect.GetFunctionClass_Func<Abnormal_Function_ContinuousHeal_RelativeStat>().SetData_Func(healInterval, healPer, relativeType);
}
