/*
 * Pairs the amount of a heal with the stat it is taken from, and hands both to the description
 * code through GetGenericData. The amount is multiplied by the weapon's rolled bonus unless the
 * flag is cleared on the instance.
 */
namespace Driftward.Game;

/// <summary>Heals the wearer.</summary>
public sealed class EquipOptionPartData_Function_Heal()
    : EquipOptionPartData_FunctionContainData(PoolingType.SkillData_Function_Heal, FunctionType.Heal)
{
    public DataGroup dataGroup = new();

    public override GenericData GetGenericData => dataGroup;

    /// <summary>The heal, as a fraction of a stat.</summary>
    public sealed class DataGroup : GenericData<float, CharStatType>
    {
        public FloatData healValuePerData = new() { isEffectedRandValue = true };
        public CharStatTypeData charStatTypeData = new();

        public override Data<float> GetData1 => healValuePerData;
        public override Data<CharStatType> GetData2 => charStatTypeData;
    }
}
