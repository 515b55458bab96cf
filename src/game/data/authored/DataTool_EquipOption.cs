namespace Driftward.Game;

/// <summary>Every option that a weapon can roll.</summary>
public sealed class DataTool_EquipOption
{
    public required EquipOptionData[] eodArr;
}
