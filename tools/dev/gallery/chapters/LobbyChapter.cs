namespace Driftward.Dev;

/// <summary>The ship with its bars and buttons, its pop-ups and the two maps.</summary>
public sealed class LobbyChapter : IChapter
{
    public string Name => "lobby";

    public GameSetup Setup => new()
    {
        Record = record =>
        {
            Records.MidGame(record);
            (record.userLv, record.userIdleData.idleRewardBonusValue_Gold) = (1, 1.25f);
        },
        BeforeStart = () => Services.Settings.AndroidStoreLink = "https://example.org/store",
    };

    public void Show(Gallery gallery)
    {
        var game = gallery.Game;
        game.Away(TimeSpan.FromMinutes(505));
        gallery.Shot("ship", settleSeconds: 8);
        Visit(gallery, "OpenTimeWarp", "time-warp", "TimeWarp/Close");
        Visit(gallery, "OpenWorldMap", "world-map", "WorldMap/Back");
        Visit(gallery, "OpenOptions", "options", "Options/Language");
        gallery.Shot("languages");
        game.Tap("Options/Close");

        Visit(gallery, "IdleBox", "idle-rewards", "IdleReward/Collect");
        game.Until("LevelUp");
        gallery.Shot("level-up", settleSeconds: 1);
        UI_Review_Manager.Instance!.SetReserve_Func();
        game.Tap("LevelUp/Outside");
        game.Until("Review");
        gallery.Shot("review");
        game.Tap("Review/Okay");

        game.Tap("Adventure");
        gallery.Shot("stage-map", settleSeconds: .9);
    }

    private static void Visit(Gallery gallery, string way, string shot, string wayOn)
    {
        gallery.Game.Tap(way);
        gallery.Shot(shot);
        gallery.Game.Tap(wayOn);
    }
}
