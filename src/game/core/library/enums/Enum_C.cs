namespace Driftward.Game;

/// <summary>Lists enumerations.</summary>
public static class Enum_C
{
    /// <summary>Every declared value in ascending order, negative ones last.</summary>
    public static T[] GetEnumItemAll_Func<T>() where T : struct, Enum => Enum.GetValues<T>();
}
