namespace Driftward.Game;

/// <summary>An end of a stat change that needs no values.</summary>
public abstract class EquipOptionPartData_Finish(PoolingType poolingType, FinishType detailType)
    : EquipOptionPartData(OptionPartType.Finish, poolingType), EquipOptionPartData.IEquipOptionPartData_Finish
{
    public FinishType GetPartDetailType => detailType;
}
