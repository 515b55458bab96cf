using System.Reflection;

namespace Driftward.Tests;

/// <summary>Overwrites values in the tables of the running game, so that a test holds however they are tuned.</summary>
internal static class Pinning
{
    /// <summary>Sets the fields of a row that <paramref name="cells"/> names.</summary>
    public static void Pin(object row, object cells)
    {
        foreach (var cell in cells.GetType().GetProperties()) Field(row, cell.Name).SetValue(row, cell.GetValue(cells));
    }

    public static void Pin(params (string Key, float Value)[] constants)
    {
        var rows = (Dictionary<string, DefineRow>)Field(Player.Tables.define, "defineDataDic").GetValue(Player.Tables.define)!;
        foreach (var constant in constants) Pin(rows[constant.Key], new { constant.Value });
    }

    /// <summary>Puts the player at a stage where a minute brings 5 gold, 3 meat, 7 experience and half a star.</summary>
    public static void PinIdleRates(UserData record)
    {
        record.StandAt(6, 2);
        Pin(Player.Tables.world.GetWorldData_Func(6).GetStageData_Func(2),
            new { goldPerMin = 5, meatPerMin = 3, expPerMin = 7, starPerMin = .5f });
    }

    private static FieldInfo Field(object row, string name) =>
        row.GetType().GetField(name, BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)!;
}
