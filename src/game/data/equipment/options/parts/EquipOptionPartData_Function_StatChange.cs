/*
 * Pairs the size of a stat change with the stat it works on, and hands both to the description
 * code through GetGenericData. The size is multiplied by the rolled bonus unless its flag is
 * cleared.
 */
namespace Driftward.Game;

/// <summary>Changes one of the wearer's stats.</summary>
public sealed class EquipOptionPartData_Function_StatChange()
    : EquipOptionPartData_FunctionContainData(PoolingType.SkillData_Function_Abnormal_StatChange, FunctionType.StatChange)
{
    public DataGroup dataGroup = new();

    public override GenericData GetGenericData => dataGroup;

    /// <summary>The change, as a fraction of the stat.</summary>
    public sealed class DataGroup : GenericData<float, CharStatType>
    {
        public FloatData valuePerData = new() { isEffectedRandValue = true };
        public CharStatTypeData charStatTypeData = new();

        /// <summary>
        /// Comes before the stat in Holders, so its placeholder is filled first.
        /// </summary>
        public override Data<float> GetData1 => valuePerData;
        public override Data<CharStatType> GetData2 => charStatTypeData;
    }
}
