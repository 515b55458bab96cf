namespace Driftward.Game;

/// <summary>A one-time benefit.</summary>
public sealed class OnceData : OnceRow
{
    public new readonly OnceType onceType;

    /// <summary>Only a hero draw has one.</summary>
    public readonly ValueData? valueData;

    public OnceData(string key) : base(key)
    {
        onceType = ReadEnum<OnceType>(nameof(onceType));
        if (onceType == OnceType.Gacha_AllHero)
            valueData = new ValueData_Gacha(ReadOptionalEnum<HeroType>(nameof(value1)));
    }

    public enum ValueType { None = 0, Gacha = 1 }

    /// <summary>The parameter of a benefit.</summary>
    public abstract record ValueData(ValueType GetValueType);

    /// <summary>The hero that a draw favours, or None.</summary>
    public sealed record ValueData_Gacha(HeroType heroType) : ValueData(ValueType.Gacha);
}
