/*
 * Holds a duration that code or an equip option can replace before Fill copies it into the running
 * timer.
 */
namespace Driftward.Game;

/// <summary>The status ends after some seconds.</summary>
public sealed class SkillData_Funcition_Abnormal_FinishCondition_Timer : SkillData_Funcition_Abnormal_FinishCondition
{
    public float durationTime;

    public override FinishCondition GetFinishCondition => FinishCondition.Timer;

    public void SetData_Func(float durationTime) => this.durationTime = durationTime;

    /// <summary>
    /// The option's result replaces the duration and is not added to it. bonusValue is not read,
    /// and other kinds of option change nothing.
    /// </summary>
    public override void SetData_EquipOption_Func(EquipOptionPartData.IEquipOptionPartData_Finish iFinishData, float bonusValue)
    {
        if (iFinishData is EquipOptionPartData_Finish_Timer timer) durationTime = timer.floatDataGroup.floatData.result;
    }

    protected override void Fill(Abnormal_FinishCondition_Script condition) =>
        ((Abnormal_FinishCondition_Timer_Script)condition).SetData_Timer_Func(durationTime);
}
