/*
 * Makes a fresh random test at each check, so two checks in a row can differ and a caller should
 * keep the result if it needs it twice. The chance is the field's own value until SetData_Func or
 * an equipment option replaces it.
 */
namespace Driftward.Game;

/// <summary>Holds by chance.</summary>
public sealed class SkillData_ActivateCondition_Probability : SkillData_ActivateCondition
{
    public float probabilityValue;

    public override ActivateCondition GetActivateCondition => ActivateCondition.Probability;
    public float ProbabilityValue => probabilityValue;

    public void SetData_Func(float probabilityValue) => this.probabilityValue = probabilityValue;

    public override void SetData_EquipOption_Func(EquipOptionPartData.IEquipOptionPartData_Activate iActivateData, float bonusValue)
    {
        // The option's own result replaces the chance, and bonusValue plays no part. Option data
        // of another type leaves the chance unchanged.
        if (iActivateData is EquipOptionPartData_Activate_Propability chance) probabilityValue = chance.floatDataGroup.floatData.result;
    }

    public override bool CheckCondition_Func() => VKT_Library.CheckRandom_Func(probabilityValue);
}
