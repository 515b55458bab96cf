namespace Driftward.Game;

/// <summary>An end of a stat change that has values.</summary>
public abstract class EquipOptionPartData_FinishContainData(PoolingType poolingType, FinishType detailType)
    : EquipOptionPartData_ContainData(OptionPartType.Finish, poolingType), EquipOptionPartData.IEquipOptionPartData_Finish
{
    public FinishType GetPartDetailType => detailType;
}
