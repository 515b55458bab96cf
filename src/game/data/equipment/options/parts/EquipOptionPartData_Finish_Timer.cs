namespace Driftward.Game;

/// <summary>The stat change ends after a time; the value is seconds.</summary>
public sealed class EquipOptionPartData_Finish_Timer()
    : EquipOptionPartData_FinishContainData(PoolingType.SD_F_A_FinishCondition_Timer, FinishType.Timer)
{
    public FloatDataGroup floatDataGroup = new();

    public override GenericData GetGenericData => floatDataGroup;
}
