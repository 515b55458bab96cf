namespace Driftward.Game;

/// <summary>A part with values, which both the battle and the option's description read.</summary>
public abstract partial class EquipOptionPartData_ContainData(OptionPartType partType, PoolingType poolingType)
    : EquipOptionPartData(partType, poolingType)
{
    /// <summary>Null for the HP conditions, whose battle components keep their own settings.</summary>
    public virtual GenericData? GetGenericData => null;

    /// <summary>The values of one part.</summary>
    public abstract class GenericData
    {
        protected abstract Data[] Holders { get; }

        /// <summary>False, with the empty text, when none of the values has a placeholder.</summary>
        public bool TryGetAutoFormatting_Func(string lcz, float bonusValue, float skillValue, out string result)
        {
            var isFilled = false;
            foreach (var holder in Holders)
            {
                if (holder.TryGetAutoFormatting_Func(lcz, bonusValue, skillValue, out var filled))
                    (lcz, isFilled) = (filled, true);
            }

            result = isFilled ? lcz : "";
            return isFilled;
        }
    }

    public abstract class GenericData<T> : GenericData
    {
        public abstract Data<T> GetData1 { get; }
        protected override Data[] Holders => [GetData1];
    }

    public abstract class GenericData<T1, T2> : GenericData
    {
        public abstract Data<T1> GetData1 { get; }
        public abstract Data<T2> GetData2 { get; }
        protected override Data[] Holders => [GetData1, GetData2];
    }

    public sealed class FloatDataGroup : GenericData<float>
    {
        public FloatData floatData = new();

        public override Data<float> GetData1 => floatData;
    }
}
