using static Driftward.Tests.Voyage;

namespace Driftward.Tests;

/// <summary>The taps that the tests of the battle and dungeon screens have in common.</summary>
internal static class Battles
{
    public static void OpenPreparation(this GameDriver game)
    {
        game.Tap("Adventure");
        game.Until("BattlePrepare");
    }

    public static void EnterAndFight(this GameDriver game)
    {
        game.Tap("Enter");
        game.Until(() => IsFighting);
    }

    public static void Win(this GameDriver game) => game.SlayUntil(() => game.Sees("Victory"));

    public static void Lose(this GameDriver game)
    {
        game.Until(() => IsFighting);
        Stage.SetTimer_Func(.1f);
        game.Until("Defeat");
    }

    /// <summary>What the item icons under a screen show.</summary>
    public static DataBase_Manager.Item.BaseItemData[] ItemsOn(string screen) =>
        [.. Sight.Find(screen).First().GetAllBelow<UI_ItemElem_Common_Script>().Select(icon => icon.GetBaseItemData)];
}
