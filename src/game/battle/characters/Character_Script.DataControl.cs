namespace Driftward.Game;

public abstract partial class Character_Script
{
    private interface IDataControl
    {
        float Value { get; }

        void SetCurrentValue_Func(bool isCalculating);
    }

    /// <summary>One stat: its origin, and its value under the stat changers, which is worked out when it is next read.</summary>
    /// <param name="calcCurrentValue">Takes the origin and the total factor: 1 plus what every changer adds.</param>
    public sealed class DataControl<T>(Character_Script charClass, CharStatType statType, Func<T, float, T> calcCurrentValue) : IDataControl
        where T : struct, INumber<T>
    {
        private T currentValue;

        /// <summary>Told of every change at once; such a stat is never left dirty.</summary>
        public Action<T>? Changed { get; init; }

        public bool IsDirtyValue { get; private set; } = true;

        public T OriginValue { get; private set; }

        public T CurrentValue
        {
            get
            {
                if (IsDirtyValue)
                    CalcCurrentValue_Func();
                return currentValue;
            }
        }

        float IDataControl.Value => float.CreateTruncating(CurrentValue);

        public void SetOriginValue_Func(T value)
        {
            OriginValue = value;
            SetCurrentValue_Func(isCalculating: true);
        }

        public void SetCurrentValue_Func(bool isCalculating)
        {
            IsDirtyValue = true;
            if (isCalculating)
                CalcCurrentValue_Func();
            Changed?.Invoke(CurrentValue);
        }

        private void CalcCurrentValue_Func()
        {
            (IsDirtyValue, currentValue) = (false, OriginValue);
            if (!charClass.TryGetStatChangerList_Func(statType, out var changers) || changers.Count == 0)
                return;

            var factor = 1f;
            foreach (var changer in changers)
                factor += changer.GetValue_Func(statType);
            currentValue = calcCurrentValue(OriginValue, factor);
        }
    }
}
