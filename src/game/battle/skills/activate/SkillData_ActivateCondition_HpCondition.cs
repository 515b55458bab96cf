/*
 * Compares the owner's HealthPointPer with a threshold at each check. The comparison and the
 * threshold are either set on the condition itself or copied in Init_Func from another condition
 * with the comparison reversed, so Init_Func has to run before the first check of a condition that
 * is linked in this way.
 */
namespace Driftward.Game;

/// <summary>Holds while the owner's share of hit points is above or below a threshold.</summary>
public sealed class SkillData_ActivateCondition_HpCondition
    : SkillData_ActivateCondition, SkillData_ActivateCondition_HpCondition.IValueConditionData
{
    public required ValueConditionData valueConditionData;

    public interface IValueConditionData
    {
        CompareType CompareType { get; }
        float PercentValue { get; }

        ValueConditionData GetValueConditionData_Func();
    }

    public override ActivateCondition GetActivateCondition => ActivateCondition.HpCondition;
    public CompareType CompareType => valueConditionData.compareType;
    public float PercentValue => valueConditionData.percentValue;

    public ValueConditionData GetValueConditionData_Func() => valueConditionData;

    public override void Init_Func()
    {
        base.Init_Func();
        // ValueConditionData is a mutable struct, so this call must go straight to the field;
        // through GetValueConditionData_Func it would change a copy and be lost.
        valueConditionData.Init_Func();
    }

    public override bool CheckCondition_Func() => VKT_Library.GetResult_Func(CompareType, PercentValue, Owner.HealthPointPer);

    public struct ValueConditionData
    {
        public CompareType compareType;
        public float percentValue;

        /// <summary>When set, this condition holds exactly when that one does not.</summary>
        public IValueConditionData? oppositeIValueConditionData;

        public void Init_Func()
        {
            // Reads the other condition's values as they stand now. With a threshold of 0.3 there,
            // this one also gets 0.3 and the opposite comparison. If the other is itself derived
            // from a third, it must have been initialised first.
            if (oppositeIValueConditionData is { } opposite)
                (compareType, percentValue) = (VKT_Library.GetOppositeType_Func(opposite.CompareType), opposite.PercentValue);
        }
    }
}
