/*
 * Plays the lobby through a GameDriver and checks what goes on there between stages: boarders,
 * islets, fallen heroes, the idle box, the look at the stage map and the speed of the ship. A test
 * pins table values before the rule under test reads them, lets the game run until a condition
 * holds or a time has passed, and then reads the outcome from live scene objects. Some pins are
 * followed by Tables.lobby.Init_Func, so that the lobby table takes the new values up. The
 * darkening test needs no lobby, so it builds a lone camera inside Fresh.Run.
 */
using static Driftward.Game.GameDataKeys;
using static Driftward.Tests.Pinning;
using static Driftward.Tests.Player;
using static Driftward.Tests.Voyage;

namespace Driftward.Tests;

public class LobbyTests
{
    private static int NodeCount => Scenes.Roots.Sum(root => root.Subtree().Count());

    [Fact]
    public void ThePartyBeatsBoardersAndCarriesTheirCoinsToTheBoxForShow() => GameDriver.Play(At(1, 1), game =>
    {
        int gold = UserSystem_Manager.Instance.item.GetItemQuantity_Func(ItemType.Gold);
        // A chance of 1 lets boarders come whenever there is room, and the cap of 2 keeps the
        // fight small enough for the party to win.
        Pin((Define_IDLE_MONSTER_REGENPER, 1), (Define_IDLE_MONSTER_MAXCOUNT, 2));
        Tables.lobby.Init_Func();
        // The waits follow one coin along its way: a boarder out at the side, an item lying on the
        // field, a hero's bag, and the load on its way to the box. Each stage must be seen before
        // the next is looked for.
        game.Until(() => Monsters.Any(monster => Math.Abs(monster.GetPos_Func().X) > 4), 60);
        game.Until(() => FieldItemControl_Manager.Instance.ItemNum > 0, 60);
        game.Until(() => Heroes.Any(hero => hero.GetBagGold_Func(true) > 0), 60);
        game.Until(() => Scenes.Roots.SelectMany(root => root.GetAllBelow<SubmitItem_Script>()).Any(load => load.IsActive), 60);
        game.Wait(2);

        // The coins are for show, so the gold the user owns must be what it was before the fight.
        Assert.Equal(gold, UserSystem_Manager.Instance.item.GetItemQuantity_Func(ItemType.Gold));
    });

    [Fact]
    public void TheFirstTwoHeroesHoldTheirDeckWhileALessonWaits() => GameDriver.Play(GameSetup.FirstLaunch, game =>
    {
        game.PassOpening();
        new TutorialRun(game).PlayUntil(() => game.Record.userAdventureData.currentStageID == 1 && !Router.IsStage);
        game.Until(() => Heroes.Count == 2);

        // TryUntil gives false when the limit of 180 runs out with both heroes still standing,
        // which is the result wanted here.
        Assert.False(game.TryUntil(() => Heroes.Count < 2, 180));
    });

    [Fact]
    public void BoardersAreOfTheCurrentStageAndComeByChanceWhileThereIsRoom() => GameDriver.Play(new GameSetup
    {
        Record = record =>
        {
            Records.MidGame(record);
            record.StandAt(2, 3);
            Pin(StageOf(record), new { monsterLv = 777 });
            // Any draw from 3.6 to 4.4 rounds to 4, so the starting number is certain although it
            // is random. The refill chance of 0 keeps it there during the first wait.
            Pin((Define_IDLE_MONSTER_DEFAULTCOUNT_RANDOMMIN, 3.6f), (Define_IDLE_MONSTER_DEFAULTCOUNT_RANDOMMAX, 4.4f),
                (Define_IDLE_MONSTER_MAXCOUNT, 7), (Define_IDLE_MONSTER_REGENPER, 0));
            Tables.lobby.Init_Func();
        },
    }, game =>
    {
        // With no heroes left nobody slays the boarders, so their count changes by arrivals alone.
        // The loop runs over a copy because a death takes the hero out of the list.
        foreach (var hero in Heroes.ToArray()) hero.OnDeath_Immediately_Func();
        game.Wait(30);
        Assert.Equal(4, Monsters.Count);

        Pin((Define_IDLE_MONSTER_REGENPER, 1));
        Tables.lobby.Init_Func();
        // The chance is now 1 and there is room for three more, so a count that stays at 4 shows
        // that the Event state holds arrivals back. Back in Playing, the deck fills up to the cap
        // of 7.
        Router.SetState_Func(FieldSystem_Manager.FieldState.Event);
        game.Wait(30);
        Assert.Equal(4, Monsters.Count);

        Router.SetState_Func(FieldSystem_Manager.FieldState.Playing);
        game.Wait(30);
        Assert.Equal(7, Monsters.Count);
        var home = Tables.world.GetWorldData_Func(2).worldType;
        Assert.All(Monsters, monster =>
            Assert.Equal((777, MonsterGrade.Normal, home), (monster.CharLv, monster.MonsterGrade, monster.Home())));
    });

    [Fact]
    public void IsletsComeAtTheirIntervalOnAlternateSidesAndABoarderPicksAHero() => GameDriver.Play(At(1, 1), game =>
    {
        EmptyTheDeck();
        Pin((Define_IDLE_MONSTERISLET_DELAY, 1.5f));
        Lobby.IslandControlClass.Init_Func();
        Lobby.IslandControlClass.Activate_Func();
        // This query is lazy: it searches the scene anew each time it is counted, so the loop
        // below sees islets that come later.
        var islets = Scenes.Roots.SelectMany(root => root.GetAllBelow<Lobby_Island_Script>()).Where(islet => islet.IsActive);

        foreach (var (before, isLeft) in ((bool[])[true, false, true]).Index())
        {
            Assert.Equal(1.5, game.SecondsUntil(() => islets.Count() > before), .1);
            // The highest islet is taken for the newest, since the earlier ones have drifted
            // further down by then.
            Assert.Equal(isLeft, islets.MaxBy(islet => islet.Node.Position.Y)!.Node.Position.X < 0);
        }

        Assert.IsType<Hero_Script>(Lobby.MonsterSpawn_Func(Vector2.Zero, isTrustedPos: false).Target());
    });

    [Fact]
    public void AFallenHeroComesBackToItsPlaceAndIsRankedAgainUnlessItIsGone() => GameDriver.Play(At(1, 1), game =>
    {
        Pin((Define_LOBBY_REVIVALTIME, 7));
        EmptyTheDeck();
        // Rank 9 is beyond the party of four and must give the weakest hero, as rank 3 would.
        Assert.Equal(Heroes.OrderByDescending(hero => hero.GetHeroPower), new[] { 0, 1, 2, 9 }.Select(Router.GetStrongerHeroClass_Func));
        var strongest = Router.GetStrongerHeroClass_Func(0)!;
        // Key and slot are read before the death, because the fallen hero leaves the list and its
        // index is lost.
        var (key, slot) = (strongest.UserHeroKey, Heroes.IndexOf(strongest));
        strongest.OnDeath_Func(null);
        Assert.NotEqual(key, Router.GetStrongerHeroClass_Func(0)!.UserHeroKey);

        game.Until(() => TombStone_Script.TombstoneClassList.Count == 1);
        double buried = Time.Game;
        game.Until(() => Heroes.Count == 4);
        Assert.Equal(7, Time.Game - buried, .1);
        Assert.Equal(key, Router.GetStrongerHeroClass_Func(0)!.UserHeroKey);
        // The hero returns at the end of the list, as Heroes[3], yet stands at the place of its
        // old slot. List index and deck place may therefore differ after a revival.
        Assert.InRange(Vector2.Distance(Lobby.GetHeroSpawnPos_Func(slot), Heroes[3].GetPos_Func()), 0, .1);
        Assert.Empty(TombStone_Script.TombstoneClassList);

        Heroes[3].OnDeath_Func(null);
        game.Until(() => TombStone_Script.TombstoneClassList.Count == 1);
        // Removing the hero from the user's roster while the tombstone stands must clear the stone
        // without a revival, so three heroes remain.
        User.hero.RemoveHero_Func(key);
        game.Until(() => TombStone_Script.TombstoneClassList.Count == 0);
        Assert.Equal(3, Heroes.Count);
    });

    [Fact]
    public void TheBoxShowsOnePileThatGrowsWithTheIdleReward() => GameDriver.Play(At(1, 1), game =>
    {
        Pin((Define_IDLE_MAX_TIME, 10 * 3600));
        // The limits are shares of the ten hours pinned above. The absences add up to 0, 2, 4, 6
        // and 10 hours, so the shares 0, .2, .4, .6 and 1 pass 0, 1, 2, 3 and 4 limits, and that
        // number is the pile shown. Single also fails if two piles show at once.
        Tables.lobby.idleBoxPerArr = [.1f, .3f, .5f, .9f];
        int PileAfter(int hours)
        {
            game.Away(TimeSpan.FromHours(hours));
            return Lobby.storageClass.viewClass.goldGroupObjArr.Index().Single(pile => pile.Item.Shown).Index;
        }

        Assert.Equal([0, 1, 2, 3, 4], new[] { 0, 2, 2, 2, 4 }.Select(PileAfter));
    });

    [Fact]
    public void AdventureLooksOverToTheCurrentIslandAndBack() => GameDriver.Play(At(1, 3), game =>
    {
        game.Tap("Adventure");
        game.Until("BattlePrepare");
        Assert.True(Vector2.Distance(Lobby.GetStageMapTrf.Position, Camera.Main!.Node.Position) < .1f);
        var islands = Scenes.Roots.SelectMany(root => root.GetAllBelow<StageIsland_Script>()).Where(island => island.IsActive).ToList();
        Assert.Equal([0, 1, 2], islands.Where(island => island.IsCleared).Select(island => island.StageID).Order());
        // The current island, 3, must be drawn above the others, so the highest sorting order
        // finds it.
        Assert.Equal(3, islands.MaxBy(island => island.srderArr[0].Order)!.StageID);

        game.Tap("BattlePrepare/Back");
        game.Until(() => game.CanTap("Adventure"));
        Assert.True(Camera.Main.Node.Position.Length() < .1f);
    });

    [Fact]
    public void ATimeWarpBoostsTheShipWhichSlowsDownAgainHoweverItEnds() => GameDriver.Play(At(1, 1), game =>
    {
        var settings = DataBase_Manager.Instance.lobby;
        Lobby.OnTimeWarp_Func();
        game.Until(() => Lobby.floatingSpeed == settings.floatingBoosterSpeed);
        // Here the boost runs out by itself. The second warp below is ended by hand and then cut
        // short by a fight.
        game.Until(() => Lobby.floatingSpeed == settings.floatingSpeed);

        Lobby.OnTimeWarp_Func();
        game.Step(2);
        Lobby.TimeWarpDone_Func();
        // The ship is still at full boost right after the call, so slowing down is left to later
        // steps. Leaving for a fight at this moment must not leave the ship fast, nor its effect
        // showing, on return.
        Assert.Equal(settings.floatingBoosterSpeed, Lobby.floatingSpeed);

        game.Fight("Normal_01");
        Stage.ExitStage_Func(StageSystem_Manager.ExitStageNextStep.EnterLobby, UI_Result_Manager.ResultType.None);
        game.Until(() => IsInLobby);
        Assert.Equal(settings.floatingSpeed, Lobby.floatingSpeed);
        Assert.False(Lobby.shipClass.speedUpPsObj.Shown);
    });

    [Fact]
    public void AfterAWorldClearTheShipSailsIntoTheNextSea() => GameDriver.Play(At(0, 0), game =>
    {
        var worlds = DataBase_Manager.Instance.world;
        var (here, next) = (worlds.GetWorldData_Func(0).worldType, worlds.GetWorldData_Func(1).worldType);
        // Stage numbers start at 0, so this is the last stage of the first world, and winning it
        // clears that world.
        game.Record.StandAt(0, worlds.GetWorldData_Func(0).StageNum - 1);
        game.Fight("Intro_1");
        game.SlayUntil(() => Stage.IsStageEnd);
        game.Until("Victory");
        Stage.ExitStage_Func(StageSystem_Manager.ExitStageNextStep.EnterLobby, UI_Result_Manager.ResultType.Victory);
        game.Until(() => IsInLobby);
        // On return the lobby still shows the old sea, now without stage islands, until the world
        // clear sequence has played.
        Assert.Equal((here, 0), (Lobby.WorldType, Lobby.GetStageIslandNum_Func()));
        // The victory has moved the record on, so this pins the first stage of the next world. The
        // boarder at the end must have its level.
        Pin(StageOf(game.Record), new { monsterLv = 33 });

        game.Until(() => !Lobby.IsWorldClearPlaying);
        Assert.Equal(worlds.GetWorldViewData_Func(next).seaColor, Lobby.seaClass.seaSRder.Color);
        Assert.Equal(worlds.GetWorldData_Func(1).StageNum, Lobby.GetStageIslandNum_Func());
        var boarder = Lobby.MonsterSpawn_Func(Vector2.Zero, isTrustedPos: false);
        Assert.Equal((33, next), (boarder.CharLv, boarder.Home()));
    });

    [Fact]
    public void ALongStayDoesNotGrowThePools() => GameDriver.Play(At(1, 1), game =>
    {
        // The first wait lets the pools fill to their working size. After that, twice as long a
        // stay may add no more than 2 percent to the nodes.
        game.Wait(300);
        int settled = NodeCount;
        game.Wait(600);

        Assert.InRange(NodeCount, settled, settled * 1.02);
        // An agent that has died or left must also leave this list, or it would outgrow the heroes
        // and monsters present.
        Assert.Equal(Heroes.Count + Monsters.Count, Router.GetAllAgentList_Func().Count);
    });

    [Fact]
    public void TheLongerOfTwoDarkeningsCounts() => Fresh.Run(() =>
    {
        var camera = FieldScene.BuildCamera(Node.Create("Scene"));
        camera.Init_Func();
        camera.OnBlackScreen_Func(2);
        camera.OnBlackScreen_Func(.5f);
        // At 1.9 seconds the shorter call has long run out, but the first still has .1 to go, so
        // the screen must be as dark as at the start. The next wait ends .1 after the fade should
        // be over.
        Steps.Seconds(1.9);
        Assert.Equal(camera.black_startFade, camera.blackBgSRder.Color.A);

        Steps.Seconds(.2 + camera.black_fadeTime);
        Assert.Equal(0, camera.blackBgSRder.Color.A);
    });
}
