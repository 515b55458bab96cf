namespace Driftward.Game;

/// <summary>The stat change has no end of its own.</summary>
public sealed class EquipOptionPartData_Finish_Infinite()
    : EquipOptionPartData_Finish(PoolingType.SD_F_A_FinishCondition_Infinite, FinishType.Infinite);
