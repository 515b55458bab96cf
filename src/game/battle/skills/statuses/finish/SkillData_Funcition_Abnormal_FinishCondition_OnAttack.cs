/*
 * Carries the attack kind and the count that end a status, and Fill copies both into the running
 * condition.
 */
namespace Driftward.Game;

/// <summary>The status ends when its bearer has begun or landed so many attacks.</summary>
public sealed class SkillData_Funcition_Abnormal_FinishCondition_OnAttack : SkillData_Funcition_Abnormal_FinishCondition
{
    public required SkillData_BeginCondition_OnAttack.AttackType attackType;
    public int baseCount;

    public override FinishCondition GetFinishCondition => FinishCondition.OnAttack;
    public SkillData_BeginCondition_OnAttack.AttackType AttackType => attackType;
    public int BaseCount => baseCount;

    /// <summary>
    /// The condition must be an Abnormal_FinishCondition_OnAttack, in step with GetFinishCondition;
    /// the cast throws on another kind.
    /// </summary>
    protected override void Fill(Abnormal_FinishCondition_Script condition) =>
        ((Abnormal_FinishCondition_OnAttack)condition).SetData_OnAttack_Func(attackType, baseCount);
}
