namespace Driftward.Game;

/// <summary>Passes by chance; the value is a fraction.</summary>
public sealed class EquipOptionPartData_Activate_Propability()
    : EquipOptionPartData_ActivateContainData(PoolingType.SkillData_Activate_Probability, ActivateType.Probability)
{
    public FloatDataGroup floatDataGroup = new();

    public override GenericData GetGenericData => floatDataGroup;
}
