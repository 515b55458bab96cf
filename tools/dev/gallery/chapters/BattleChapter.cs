/*
 * Plays one stage from the party screen to its results, then loses twice and meets a chapter boss,
 * taking pictures on the way. Show runs the four parts in a fixed order, because each starts on
 * the screen the one before it left: Prepare ends by tapping Enter, and Fight begins with the
 * stage banner. Lose and FaceTheBoss set out again through SetOut. Taps and waits go through the
 * game driver, while Stage reaches into the running battle to change mana, deaths and the timer.
 */
namespace Driftward.Dev;

/// <summary>A stage from its preparation to its results, and a chapter boss.</summary>
public sealed class BattleChapter : IChapter
{
    public string Name => "battle";

    public GameSetup Setup => new()
    {
        Record = record =>
        {
            Records.MidGame(record);
            record.userAdventureData.isIngameOption_AutoSkillUse = true;
            foreach (var hero in record.haveHeroDataList) hero.level = Math.Min(hero.level, 70);
        },
    };

    private static StageSystem_Manager Stage => StageSystem_Manager.Instance;

    public void Show(Gallery gallery)
    {
        Prepare(gallery);
        Fight(gallery);
        Lose(gallery);
        FaceTheBoss(gallery);
    }

    private static void Prepare(Gallery gallery)
    {
        var game = gallery.Game;
        game.Tap("Adventure");
        game.Until("BattlePrepare");
        gallery.Visit("Preset1", "prepare-empty");
        foreach (string hero in (string[])["Red", "Nana", "Thebe", "Robin"]) game.Tap($"Pick{hero}");
        gallery.Shot("prepare");
        gallery.Visit("PartyBonus", "party-bonus", "PartyBonusInfo/Close");
        game.Tap("Enter");
    }

    private static void Fight(Gallery gallery)
    {
        var game = gallery.Game;
        game.Until("StageBanner");
        gallery.Shot("banner", 1.7);
        // Tapped here and again after the pause, so a two-way switch ends where the record put it.
        game.Tap("Auto");
        game.UntilGone("StageBanner");
        game.Until("NormalHit");
        Stage.GetHeroClassList_Func()[0].ManaRegen_Func(9999);
        gallery.Shot("fight", .25);
        gallery.Visit("Pause", "pause", "Continue");
        game.Tap("Auto");

        game.Until("Victory", 240);
        gallery.Shot("victory-offer", 1.6);
        game.WatchAd("Victory/WatchAd");
        gallery.Shot("victory");
        game.Tap("Victory/Next");
    }

    private static void Lose(Gallery gallery)
    {
        var game = gallery.Game;
        // Both passes play a whole defeat and differ only in the picture's name. Each ends by
        // opening the preparation again, which the next SetOut needs.
        foreach (string shot in (string[])["defeat-offer", "defeat"])
        {
            SetOut(game);
            game.UntilGone("StageBanner");
            // Index 1 needs a party of at least two. The others live on, and the timer brings the
            // defeat.
            Stage.GetHeroClassList_Func()[1].OnDeath_Func(null);
            Stage.SetTimer_Func(1);
            game.Until("Defeat");
            gallery.Shot(shot);
            game.Tap("Defeat/Lobby");
            game.Tap("Adventure");
        }
    }

    private static void FaceTheBoss(Gallery gallery)
    {
        var (game, progress) = (gallery.Game, UserSystem_Manager.Instance.stage);
        // In a world of 30 stages this gives 29, the last one when counted from zero. It must be
        // set before SetOut enters the stage.
        game.Record.userAdventureData.currentStageID = progress.GetCurrentWorldData_Func().StageNum - 1;
        SetOut(game);
        game.Until("BossWarning", 240);
        gallery.Shot("boss-warning");
        game.Until("BossHealth");
        game.Wait(1);
        // The timer is low only for the picture; 90 then gives the party time to win.
        Stage.SetTimer_Func(9);
        gallery.Shot("boss", .3);
        Stage.SetTimer_Func(90);
        game.Until("Victory", 90);
        gallery.Shot("world-clear", 1.8);
    }

    private static void SetOut(GameDriver game)
    {
        game.Until("BattlePrepare");
        game.Tap("Enter");
        game.Until("StageBanner");
    }
}
