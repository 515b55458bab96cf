namespace Driftward.Game;

/// <summary>A gate that a tried option must pass.</summary>
public abstract class EquipOptionPartData_ActivateContainData(PoolingType poolingType, ActivateType detailType)
    : EquipOptionPartData_ContainData(OptionPartType.Activate, poolingType), EquipOptionPartData.IEquipOptionPartData_Activate
{
    public ActivateType GetPartDetailType => detailType;
}
