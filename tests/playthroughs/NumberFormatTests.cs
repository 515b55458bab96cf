/*
 * Wins the same stage under English and under another culture, then compares the files both runs
 * wrote. The gold counter must follow the culture, while preferences, events and log must match
 * exactly.
 */
namespace Driftward.Tests;

public class NumberFormatTests
{
    [Theory]
    [InlineData("de-DE", "1.340")]
    [InlineData("tr-TR", "1.340")]
    [InlineData("fr-FR", "1\u202F340")]
    [InlineData("ar-SA", "1,340")]
    public void ThePlayerReadsTheSystemsNumbersAndTheFilesStayTheSame(string culture, string gold)
    {
        var setup = new GameSetup { Record = record => record.SetItem(ItemType.Gold, 1340) };
        string[] english = GameDriver.Ask(setup, game => WinAStage(game, "1,340"));
        Assert.Equal(english, GameDriver.Ask(setup with { Numbers = culture }, game => WinAStage(game, gold)));
    }

    private static string[] WinAStage(GameDriver game, string gold)
    {
        game.Until($"GoldCounter/{gold}");
        game.Tap("Adventure");
        game.Tap("BattlePrepare/Enter");
        game.Until("Victory", 120);
        // Puts a negative fraction in the log, where a culture's decimal comma or minus sign would
        // make the files differ.
        Log.Info($"{-.5f}");
        string[] files = ["preferences.json", "events.jsonl", "game.log"];
        return [.. files.Select(name => File.ReadAllText(Path.Combine(game.Folder, name)))];
    }
}
