/*
 * Fixes the slot to Begin, so a trigger supplies just its pool and its detail type.
 */
namespace Driftward.Game;

/// <summary>When an option is tried.</summary>
public abstract class EquipOptionPartData_Begin(PoolingType poolingType, BeginType detailType)
    : EquipOptionPartData(OptionPartType.Begin, poolingType), EquipOptionPartData.IEquipOptionPartData_Begin
{
    public BeginType GetPartDetailType => detailType;
}
