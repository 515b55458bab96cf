/*
 * Carries one amount, multiplied by the weapon's rolled bonus: the nested initializer sets that
 * flag on the group's existing FloatData.
 */
namespace Driftward.Game;

/// <summary>Restores the wearer's mana.</summary>
public sealed class EquipOptionPartData_Function_ManaHeal()
    : EquipOptionPartData_FunctionContainData(PoolingType.SkillData_Function_ManaHeal, FunctionType.ManaHeal)
{
    public FloatDataGroup floatDataGroup = new() { floatData = { isEffectedRandValue = true } };

    public override GenericData GetGenericData => floatDataGroup;
}
