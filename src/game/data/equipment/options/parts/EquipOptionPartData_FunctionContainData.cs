/*
 * Fixes the slot to Function, so an effect supplies just its pool, its kind and its values.
 */
namespace Driftward.Game;

/// <summary>What an option does.</summary>
public abstract class EquipOptionPartData_FunctionContainData(PoolingType poolingType, FunctionType detailType)
    : EquipOptionPartData_ContainData(OptionPartType.Function, poolingType), EquipOptionPartData.IEquipOptionPartData_Function
{
    public FunctionType GetPartDetailType => detailType;
}
