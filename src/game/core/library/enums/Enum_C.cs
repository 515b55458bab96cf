namespace Driftward.Game;

/// <summary>Lists and checks the values of enumerations.</summary>
public static class Enum_C
{
    /// <summary>Every declared value in ascending order, negative ones last.</summary>
    public static T[] GetEnumItemAll_Func<T>() where T : struct, Enum => Enum.GetValues<T>();

    /// <summary>Whether the value is a declared one other than None.</summary>
    public static bool IsKnown<T>(this T value) where T : struct, Enum => value.ToInt() != 0 && Enum.IsDefined(value);
}
