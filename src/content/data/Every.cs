namespace Driftward.Content;

/// <summary>Goes through the values of an enumeration that stand for something in the game.</summary>
public static class Every
{
    /// <summary>In ascending order, without None and Test.</summary>
    public static T[] Value<T>() where T : struct, Enum =>
        [.. Enum.GetValues<T>().Where(value => value.ToString() is not ("None" or "Test"))];

    /// <summary>The pictures in a folder that are named after the values.</summary>
    public static Dictionary<T, Sprite> Picture<T>(string folder) where T : struct, Enum =>
        Value<T>().ToDictionary(value => value, value => Sprite.Get(folder, value));
}
