/*
 * Writes atkSpeed to the effect's AttackInterval stat, so despite its name the number acts on an
 * interval. It is 0 until set.
 */
namespace Driftward.Game;

/// <summary>Robin's faster shooting.</summary>
public sealed class SkillData_Function_Abnormal_Hunter_RapidShot : SkillData_Function_Abnormal
{
    public float atkSpeed;

    public override AbnormalType GetAbnormalType => AbnormalType.Hunter_RapidShot;
    public float AtkSpeed => atkSpeed;

    protected override void SetAbnormal_Func(Abnormal_Script effect, Character_Script target) =>
        SetStat(effect, CharStatType.AttackInterval, atkSpeed);
}
