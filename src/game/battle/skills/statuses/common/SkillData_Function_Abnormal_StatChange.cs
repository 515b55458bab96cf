/*
 * Scales the base values by the optional bonus at each activation and hands the result to the
 * status. The base values stay as they are, so repeated activations don't compound.
 */
using StatData = Driftward.Game.Abnormal_Function_StatChanger_Script.StatData;

namespace Driftward.Game;

/// <summary>Raises or lowers stats, each by a fraction.</summary>
public class SkillData_Function_Abnormal_StatChange : SkillData_Function_Abnormal
{
    public StatData[] baseStatDataArr = [];

    /// <summary>Scales all values at each application.</summary>
    public SkillData_Function_Abnormal_StatChange_Bonus? bonusClass;

    private StatData[]? currentStatDataArr;

    public override AbnormalType GetAbnormalType => AbnormalType.Common_StatChanger;
    public StatData[] BaseStatDataArr => baseStatDataArr;

    /// <summary>
    /// Takes a copy of the array, so replacing entries in the caller's array later has no effect
    /// here.
    /// </summary>
    public void SetData_Func(StatData[] statDataArr) => baseStatDataArr = [.. statDataArr];

    public override void SetData_EquipOption_Function_Func(
        EquipOptionPartData.IEquipOptionPartData_Function iFunctionData, float bonusValue)
    {
        // Replaces all base values by a single one: 0.2 with a bonus of 1.5 gives 0.3. Data of
        // another kind changes nothing.
        if (iFunctionData is EquipOptionPartData_Function_StatChange { dataGroup: var values })
            baseStatDataArr = [new StatData(values.charStatTypeData.result, values.valuePerData.result * bonusValue)];
    }

    /// <summary>
    /// One value other than 0 is enough; an empty array gives false.
    /// </summary>
    public override bool IsActivateFunction_Func() => Array.Exists(baseStatDataArr, static stat => stat.value != 0);

    public override void Activate_Func(Character_Script subscribedCharClass, Character_Script targetCharClass)
    {
        var factor = bonusClass?.OnActivate_Func(subscribedCharClass, targetCharClass) ?? 1;
        // Leaves before the base call, so neither status nor cues appear.
        if (factor == 0) return;
        // With 3 heroes and a bonusValue of 1 the factor is 3, so 0.1 becomes 0.3.
        currentStatDataArr = Array.ConvertAll(baseStatDataArr, stat => new StatData(stat.charStatType, stat.value * factor));
        base.Activate_Func(subscribedCharClass, targetCharClass);
    }

    public override void Deactivate_Func() => currentStatDataArr = null;

    /// <summary>
    /// The base values serve when the status is applied directly, as an after-status is, with no
    /// activation to scale them.
    /// </summary>
    protected override void SetAbnormal_Func(Abnormal_Script effect, Character_Script target) =>
        SetStats(effect, currentStatDataArr ?? baseStatDataArr);
}
