namespace Driftward.Game;

/// <summary>The two ways in which a rule asks for the record to be saved, each optionally under the caller's flag.</summary>
internal static class Saving
{
    public static void Soon(bool isSave = true)
    {
        if (isSave) SaveSystem_Manager.Instance.Save_Func(false);
    }

    public static void AtOnce(bool isSave = true)
    {
        if (isSave) SaveSystem_Manager.Instance.Save_Func(true);
    }
}
