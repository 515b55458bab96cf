namespace Brumwick.Wrapping;

/// <summary>A fixed-size array addressed by the integer values of an enumeration.</summary>
public sealed class WrapperObject<TEnum, TValue>(int count) where TEnum : struct, Enum
{
    private readonly TValue[] data = new TValue[count];

    public TValue this[TEnum key]
    {
        get => data[key.ToInt()];
        set => data[key.ToInt()] = value;
    }
}
