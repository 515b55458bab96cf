/*
 * Visits the ship, its pop-ups and both maps, with a player set up so that the idle reward leads
 * to a new level and then to the review request. Most stops open by a tap, but the port and the
 * cleared world are called up through their managers.
 */
namespace Driftward.Dev;

/// <summary>The ship with its bars and buttons, its pop-ups and the two maps.</summary>
public sealed class LobbyChapter : IChapter
{
    public string Name => "lobby";

    public GameSetup Setup => new()
    {
        Record = record =>
        {
            // Must come before the next line, which overrides the player's level. From level 1 the
            // idle reward can bring the level-up that Show waits for.
            Records.MidGame(record);
            (record.userLv, record.userIdleData.idleRewardBonusValue_Gold) = (1, 1.25f);
        },
        BeforeStart = () => Services.Settings.AndroidStoreLink = "https://example.org/store",
    };

    public void Show(Gallery gallery)
    {
        var game = gallery.Game;
        // 505 minutes are 8 hours and 25 minutes of idle time to collect.
        game.Away(TimeSpan.FromMinutes(505));
        gallery.Shot("ship", settleSeconds: 8);
        gallery.Visit("OpenTimeWarp", "time-warp", "TimeWarp/Close");
        gallery.Visit("OpenWorldMap", "world-map", "WorldMap/Back");
        // The last tap opens the languages instead of closing the options, which the next picture
        // needs.
        gallery.Visit("OpenOptions", "options", "Options/Language");
        gallery.Shot("languages");
        game.Tap("Options/Close");
        UI_Port_Manager.Instance.Activate_Func();
        gallery.Shot("port");
        UI_Port_Manager.Instance.Deactivate_Func();

        gallery.Visit("IdleBox", "idle-rewards", "IdleReward/Collect");
        game.Until("LevelUp");
        gallery.Shot("level-up", settleSeconds: 1);
        // Reserved while the level-up is still open, because the review follows when it closes.
        UI_Review_Manager.Instance!.SetReserve_Func();
        game.Tap("LevelUp/Outside");
        game.Until("Review");
        gallery.Shot("review");
        game.Tap("Review/Okay");

        game.Tap("Adventure");
        gallery.Shot("stage-map", settleSeconds: .9);
        game.Tap("BattlePrepare/Back");
        game.Until("TopBar");

        // The record moves to the first stage of the next world before the map opens to celebrate
        // it.
        game.Record.userAdventureData.currentWorldID++;
        game.Record.userAdventureData.currentStageID = 0;
        UI_WorldMap_Manager.Instance.Activate_Func(isWorldClear: true);
        gallery.Shot("world-stamped", settleSeconds: 1.8);
        gallery.Shot("world-found", settleSeconds: 1.6);
    }
}
