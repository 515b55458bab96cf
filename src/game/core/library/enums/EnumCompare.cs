/*
 * Supplies one shared comparer per enumeration type that matches and hashes keys by integer value,
 * and copies existing dictionaries into new ones that use it.
 */
namespace EnumCompare;

/// <summary>Compares enumeration keys by their integer value.</summary>
public sealed class EnumCompare<T> : IEqualityComparer<T> where T : struct, Enum
{
    public static EnumCompare<T> Instance { get; } = new();

    public static Dictionary<T, TValue> GetEnumDic_Func<TValue>(Dictionary<T, TValue> source) => new(source, Instance);

    public bool Equals(T x, T y) => x.ToInt() == y.ToInt();

    public int GetHashCode(T value) => value.ToInt();
}
