/*
 * Keeps the comparison and the threshold in one data object and copies both into each finish
 * condition it spawns.
 */
namespace Driftward.Game;

/// <summary>The status ends when its bearer's share of hit points passes a threshold.</summary>
public sealed class SkillData_Funcition_Abnormal_FinishCondition_HpCondition
    : SkillData_Funcition_Abnormal_FinishCondition, SkillData_ActivateCondition_HpCondition.IValueConditionData
{
    public required SkillData_ActivateCondition_HpCondition.ValueConditionData valueConditionData;

    public override FinishCondition GetFinishCondition => FinishCondition.HpCondition;
    public CompareType CompareType => valueConditionData.compareType;
    public float PercentValue => valueConditionData.percentValue;

    public SkillData_ActivateCondition_HpCondition.ValueConditionData GetValueConditionData_Func() => valueConditionData;

    /// <summary>
    /// Can run more than once on one object, since the pool's initialization, the owning status and
    /// the builder of equipment parts all lead here.
    /// </summary>
    public override void Init_Func() => valueConditionData.Init_Func();

    /// <summary>
    /// The pool chosen by GetFinishCondition must supply this type, or the cast throws.
    /// </summary>
    protected override void Fill(Abnormal_FinishCondition_Script condition) =>
        ((Abnormal_FinishCondition_HpCondition_Script)condition).SetData_HpCondition_Func(CompareType, PercentValue);
}
