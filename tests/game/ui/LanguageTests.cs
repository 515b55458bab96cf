/*
 * Checks that the chosen language reaches the texts on screen and outlives a restart. The tests
 * look for leftovers with EnglishInSight, which filters the visible labels, and change language
 * through the options screen with Choose. Russian is the language under test because its letters
 * make a remaining Latin word easy to spot.
 */
using System.Text.RegularExpressions;
using static Driftward.Game.GameDataKeys;

namespace Driftward.Tests;

public class LanguageTests
{
    [Fact]
    public void TheFirstStartFollowsTheSystemAndLaterOnesKeepItsLanguage()
    {
        using var folder = new TempFolder();
        var first = GameSetup.FirstLaunch with { Folder = folder.Path, Language = LanguageType.Ru };
        GameDriver.Play(first, game =>
        {
            game.Until(() => Sight.Labels.Any(label => label.Text == "Принять"));
            Assert.Empty(EnglishInSight());
            game.Tap("Принять");
            game.Wait(1);
        });
        // The second start uses the same folder, so it finds what the first one saved. The system
        // now says French, and the language must still be Russian.
        GameDriver.Play(first with { Language = LanguageType.Fr }, game =>
        {
            game.Until("Prologue");
            Assert.Equal("Русский", Lcz.Text(Localize_Language));
        });
    }

    [Fact]
    public void NoScreenKeepsItsEnglishAfterAChangeOfLanguage() => GameDriver.Play(new GameSetup { Record = Records.MidGame }, game =>
    {
        // The order matters: a screen that covers the lobby is followed by the tap that closes it,
        // so the next stop can be reached.
        string[] tour =
        [
            "ShopTab", "EvolutionTab", "EvolutionHero", "HeroManagementTab", "CollectionTab",
            "DungeonTab", "FireTower", "Tower/Back", "Vault", "VaultFloors/Back", "MainLobbyTab",
            "OpenQuests", "AchieveTab", "Quests/Close", "OpenPass", "BattlePass/Back",
            "OpenInventory", "WeaponsTab", "Inventory/Close",
            "OpenTimeWarp", "TimeWarp/Close", "OpenWorldMap", "WorldMap/Back", "Adventure", "BattlePrepare/Back",
        ];
        List<string> stale = [];
        // A first round in English opens the screens before the change, so those that keep their
        // labels would show old text in the second round.
        foreach (string way in tour) game.Tap(way);
        Choose(game, LanguageType.Ru);
        foreach (string way in tour)
        {
            game.Tap(way);
            game.Wait(1);
            // Two Latin letters at the start of a word count as English, and so does a number with
            // a time unit: "Lv 3" and "5m" are reported, while "USD" and a lone "X" are not.
            stale.AddRange(EnglishInSight().Select(text => $"{way}, opened after the change: {text}"));
        }

        Choose(game, LanguageType.English);
        foreach (string way in tour)
        {
            game.Tap(way);
            game.Wait(1);
            // Stops that hide the options button can't change language while open, so they are
            // covered only by the round above.
            if (!game.CanTap("OpenOptions")) continue;
            Choose(game, LanguageType.Ru);
            stale.AddRange(EnglishInSight().Select(text => $"{way}, open during the change: {text}"));
            // Back to English, so that the next stop is again opened before its change.
            Choose(game, LanguageType.English);
        }

        // Leftovers are collected over both rounds, so one failure lists them all with the stop
        // where they appeared.
        Assert.True(stale.Count == 0, string.Join('\n', stale));
    });

    private static void Choose(GameDriver game, LanguageType language)
    {
        foreach (string way in (string[])["OpenOptions", "Options/Language", $"Language{language}", "Options/Close"]) game.Tap(way);
    }

    /// <summary>In Russian, any Latin word but the game's name and a currency code is left over from English.</summary>
    /// <summary>The words that float up from a fight are left out, as they are gone in a moment.</summary>
    private static IEnumerable<string> EnglishInSight() => Sight.Labels
        .Where(label => label.Node.GetAbove<Canvas>()!.Order != CanvasOrder.FieldMarks)
        .Select(label => RichText.Strip(label.Text))
        .Where(text => Regex.IsMatch(text, @"\b(?!Driftward|USD)[A-Za-z]{2}|\d[dhms]\b")).Distinct();
}
