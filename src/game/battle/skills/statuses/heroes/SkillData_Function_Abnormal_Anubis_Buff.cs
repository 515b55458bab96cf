/*
 * Hands its two numbers to a status effect as stat values, both in one SetStats call.
 */
namespace Driftward.Game;

/// <summary>Anubis's faster attacks and feet.</summary>
public sealed class SkillData_Function_Abnormal_Anubis_Buff : SkillData_Function_Abnormal
{
    /// <summary>
    /// AttackInterval is a time between attacks, so here the smaller number is the faster one.
    /// </summary>
    public float attackInterval = 1, moveSpeed = 1;

    public override AbnormalType GetAbnormalType => AbnormalType.Anubis_Buff;
    public float AttackInterval => attackInterval;
    public float MoveSpeed => moveSpeed;

    protected override void SetAbnormal_Func(Abnormal_Script effect, Character_Script target) =>
        SetStats(effect, new(CharStatType.AttackInterval, attackInterval), new(CharStatType.MoveSpeed, moveSpeed));
}
