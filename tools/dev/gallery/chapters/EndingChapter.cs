/*
 * Takes an end-game record with a fully grown party into the last fight, and follows it through
 * victory and epilogue to the world map.
 */
namespace Driftward.Dev;

/// <summary>The fight with the King of the Deep, and the return to the ship after it.</summary>
public sealed class EndingChapter : IChapter
{
    public string Name => "ending";

    public GameSetup Setup => new()
    {
        Record = record =>
        {
            Records.EndGame(record);
            record.SetItem(ItemType.Star, 50_000);
        },
    };

    public void Show(Gallery gallery)
    {
        var game = gallery.Game;
        new Trial(game).EnlistFullyGrown();
        gallery.Visit("OpenWorldMap", "map", "WorldMap/Back");
        game.Tap("Adventure");
        game.Tap("BattlePrepare/Enter");
        // Waits for the boss's name in the current language.
        game.Until(LocalizationSystem_Manager.Instance.GetLcz_Func(GameDataKeys.Localize_BossNameSlime_Blue), 180);
        for (int shot = 1; shot <= 3; shot++) gallery.Shot($"king-{shot}", 2);
        game.Until("Victory", 180);
        gallery.Shot("victory", 2);

        game.Tap("Victory/Lobby");
        // Without this wait PlayUntil could find no tutorial running and stop before the epilogue
        // begins.
        game.Until(() => TutorialRun.Running is not null);
        int line = 0;
        // The picture is taken before the tap that moves on, so the lines are numbered from 1 in
        // reading order.
        new TutorialRun(game).PlayUntil(() => TutorialRun.Running is null, beforeTap: () => gallery.Shot($"epilogue-{++line}", 3));
        gallery.Shot("lobby");
        gallery.Visit("OpenWorldMap", "map-won");
    }
}
