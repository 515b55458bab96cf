using static Driftward.Tests.Voyage;

namespace Driftward.Tests;

public class LobbyTests
{
    private static int NodeCount => Scenes.Roots.Sum(root => root.Subtree().Count());

    [Fact]
    public void ThePartyBeatsBoardersAndCarriesTheirCoinsToTheBoxForShow() => GameDriver.Play(At(1, 1), game =>
    {
        int gold = UserSystem_Manager.Instance.item.GetItemQuantity_Func(ItemType.Gold);
        game.Until(() => Monsters.Any(monster => Math.Abs(monster.GetPos_Func().X) > 4), 60);
        game.Until(() => FieldItemControl_Manager.Instance.ItemNum > 0, 60);
        game.Until(() => Heroes.Any(hero => hero.GetBagGold_Func(true) > 0), 60);
        game.Until(() => Scenes.Roots.SelectMany(root => root.GetAllBelow<SubmitItem_Script>()).Any(load => load.IsActive), 60);
        game.Wait(2);

        Assert.Equal(gold, UserSystem_Manager.Instance.item.GetItemQuantity_Func(ItemType.Gold));
    });

    [Fact]
    public void TheFirstTwoHeroesHoldTheirDeckWhileALessonWaits() => GameDriver.Play(GameSetup.FirstLaunch, game =>
    {
        game.PassOpening();
        new TutorialRun(game).PlayUntil(() => game.Record.userAdventureData.currentStageID == 1 && !Router.IsStage);
        game.Until(() => Heroes.Count == 2);

        Assert.False(game.TryUntil(() => Heroes.Count < 2, 180));
    });

    [Fact]
    public void AFallenHeroComesBackAndIsRankedAgain() => GameDriver.Play(At(1, 1), game =>
    {
        var strongest = Router.GetStrongerHeroClass_Func(0)!;
        int key = strongest.UserHeroKey;
        strongest.OnDeath_Func(null);
        Assert.NotEqual(key, Router.GetStrongerHeroClass_Func(0)!.UserHeroKey);

        game.Until(() => TombStone_Script.TombstoneClassList.Count == 1);
        game.Until(() => Heroes.Count == 4);
        Assert.Equal(key, Router.GetStrongerHeroClass_Func(0)!.UserHeroKey);
        Assert.Empty(TombStone_Script.TombstoneClassList);
    });

    [Fact]
    public void AdventureLooksOverToTheCurrentIslandAndBack() => GameDriver.Play(At(1, 3), game =>
    {
        game.Tap("Adventure");
        game.Until("BattlePrepare");
        Assert.True(Vector2.Distance(Lobby.GetStageMapTrf.Position, Camera.Main!.Node.Position) < .1f);
        var islands = Scenes.Roots.SelectMany(root => root.GetAllBelow<StageIsland_Script>()).Where(island => island.IsActive).ToList();
        Assert.Equal([0, 1, 2], islands.Where(island => island.IsCleared).Select(island => island.StageID).Order());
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
        game.Until(() => Lobby.floatingSpeed == settings.floatingSpeed);

        Lobby.OnTimeWarp_Func();
        game.Step(2);
        Lobby.TimeWarpDone_Func();
        Assert.Equal(settings.floatingBoosterSpeed, Lobby.floatingSpeed);

        game.Fight("Normal_01");
        Stage.ExitStage_Func(StageSystem_Manager.ExitStageNextStep.EnterLobby, UI_Result_Manager.ResultType.None);
        game.Until(() => IsInLobby);
        Assert.Equal(settings.floatingSpeed, Lobby.floatingSpeed);
        Assert.False(Lobby.shipClass.speedUpPsObj.Shown);
    });

    [Fact]
    public void AfterAWorldClearTheShipSailsIntoTheNextSea() => GameDriver.Play(At(0, 4), game =>
    {
        var worlds = DataBase_Manager.Instance.world;
        game.Fight("Intro_1");
        game.SlayUntil(() => Stage.IsStageEnd);
        game.Until("Victory");
        Stage.ExitStage_Func(StageSystem_Manager.ExitStageNextStep.EnterLobby, UI_Result_Manager.ResultType.Victory);
        game.Until(() => IsInLobby);
        Assert.Equal((WorldType.Grass, 0), (Lobby.WorldType, Lobby.GetStageIslandNum_Func()));

        game.Until(() => !Lobby.IsWorldClearPlaying);
        Assert.Equal(worlds.GetWorldViewData_Func(WorldType.Desert).seaColor, Lobby.seaClass.seaSRder.Color);
        Assert.Equal(worlds.GetWorldData_Func(1).StageNum, Lobby.GetStageIslandNum_Func());
    });

    [Fact]
    public void ALongStayDoesNotGrowThePools() => GameDriver.Play(At(1, 1), game =>
    {
        game.Wait(300);
        int settled = NodeCount;
        game.Wait(600);

        Assert.InRange(NodeCount, settled, settled * 1.02);
        Assert.Equal(Heroes.Count + Monsters.Count, Router.GetAllAgentList_Func().Count);
    });

    [Fact]
    public void TheLongerOfTwoDarkeningsCounts() => Fresh.Run(() =>
    {
        var camera = FieldScene.BuildCamera(Node.Create("Scene"));
        camera.Init_Func();
        camera.OnBlackScreen_Func(2);
        camera.OnBlackScreen_Func(.5f);
        Steps.Seconds(1.9);
        Assert.Equal(camera.black_startFade, camera.blackBgSRder.Color.A);

        Steps.Seconds(.2 + camera.black_fadeTime);
        Assert.Equal(0, camera.blackBgSRder.Color.A);
    });
}
