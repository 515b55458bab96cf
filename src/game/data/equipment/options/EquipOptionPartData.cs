/*
 * Ties each option part to its slot and to its pooled battle component, both fixed by the subclass
 * through the constructor. The nested interfaces make an option's four fields accept only parts of
 * the matching slot, and type each part's detail by that slot's own enum.
 */
namespace Driftward.Game;

/// <summary>One slot of an option. In battle it becomes a pooled skill component of the same kind.</summary>
public abstract class EquipOptionPartData(OptionPartType partType, PoolingType poolingType)
{
    public interface IEquipOptionPartData<out TKind> where TKind : struct, Enum
    {
        PoolingType GetPoolingType { get; }
        TKind GetPartDetailType { get; }
        bool IsContainData { get; }
    }

    public interface IEquipOptionPartData_Begin : IEquipOptionPartData<BeginType>;

    public interface IEquipOptionPartData_Activate : IEquipOptionPartData<ActivateType>;

    public interface IEquipOptionPartData_Function : IEquipOptionPartData<FunctionType>;

    public interface IEquipOptionPartData_Finish : IEquipOptionPartData<FinishType>;

    public OptionPartType GetOptionPartType => partType;
    public PoolingType GetPoolingType => poolingType;
    public bool IsContainData => this is EquipOptionPartData_ContainData;
}
