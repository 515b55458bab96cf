namespace Driftward.Game;

/// <summary>Short access to the constants table.</summary>
internal static class Tuning
{
    public static float Value(string key) => DataBase_Manager.Instance.define.GetValue_Func(key);

    /// <summary>A constant that serves as a count: its value truncated toward zero.</summary>
    public static int Count(string key) => (int)Value(key);
}
