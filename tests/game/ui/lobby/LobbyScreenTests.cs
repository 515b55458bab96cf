using static Driftward.Game.UI_BottomMenu_Manager;

namespace Driftward.Tests;

public class LobbyScreenTests
{
    [Fact]
    public void OneTabIsOpenAtATime() => GameDriver.Play(game =>
    {
        MenuType[] tour =
            [MenuType.Shop, MenuType.Dungeon, MenuType.Evolution, MenuType.HeroManagement, MenuType.Shop, MenuType.MainLobby];
        foreach (var menu in tour)
        {
            game.Tap($"{menu}Tab");
            game.Tap($"{menu}Tab");
            game.Wait(.5);
            Assert.Equal([menu], Instance.bottomMenuClassArr.Where(tab => tab.look.bgSelectedImgObj.Shown).Select(tab => tab.menuType));
            Assert.Equal(menu == MenuType.MainLobby, game.CanTap("OpenWorldMap"));
        }
    });

    [Fact]
    public void ThePortOpensEvolutionAndTakesItAlongWhenItCloses() => GameDriver.Play(game =>
    {
        UI_Port_Manager.Instance.Activate_Func();
        game.Tap("PortEvolution");
        game.Until("EvolutionHero", 1);
        UI_Port_Manager.Instance.Deactivate_Func();
        Assert.False(game.Sees("EvolutionHero"));
    });

    [Fact]
    public void ALockedTabOnlySaysSo() => GameDriver.Play(game =>
    {
        // While a group is pending, whatever no cleared group has unlocked is locked.
        var tutorial = TutorialOverlay.Build(new Node("Unseen"));
        var trigger = new TutorialData_Begin_UiClose(TutorialData_Begin_UiClose.CloseUi.Gacha);
        tutorial.tutorialData = new([new TutorialData_Group { groupID = "Pending", beginClassArr = [trigger], stepClassArr = [] }]);
        tutorial.Init_Func(0);
        tutorial.Init_Func(1);

        game.Tap("DungeonTab");
        game.Until("Toast", 1);
        Assert.True(Instance.IsMainLobby_Func());
    });

    [Fact]
    public void OptionsTakeEffectAtOnceAndOutlastARestart()
    {
        using var folder = new TempFolder();
        var setup = new GameSetup { Folder = folder.Path };
        GameDriver.Play(setup, game =>
        {
            game.Tap("OpenOptions");
            game.Tap("Options/Music");
            game.Tap("Options/Language");
            game.Tap("LanguageDe");
            Assert.True(game.Sees("Options/Switches"));
            Assert.Equal(LanguageType.De, LocalizationSystem_Manager.Instance.languageType);
            game.Quit();
        });
        GameDriver.Play(setup, game =>
        {
            game.Tap("OpenOptions");
            game.Until("Options");
            Assert.Equal(("AUS", "AN"), (game.Read("Options/Music"), game.Read("Options/Effects")));
            Assert.Equal(LanguageType.De, LocalizationSystem_Manager.Instance.languageType);
        });
    }

    [Theory]
    [InlineData(0)]
    [InlineData(14)]
    [InlineData(int.MaxValue)]
    public void TheWorldMapOpensOnTheCurrentWorld(int world) => GameDriver.Play(game =>
    {
        var map = UI_WorldMap_Manager.Instance;
        int shown = Math.Min(world, map.worldElemClassArr.Length - 1);
        game.Record.userAdventureData.currentWorldID = Math.Min(world, map.worldElemClassArr.Length);
        game.Tap("OpenWorldMap");
        game.Wait(.5);

        foreach (int order in (int[])[Math.Max(0, shown - 1), shown])
            Assert.True(Canvas.Bounds.Contains(map.worldElemClassArr[order].Node.Position));
        Assert.Equal(shown + 1, map.worldElemClassArr.Count(elem => !elem.unknownBossObj.Shown));
        game.Tap("WorldMap/Back");
        Assert.False(game.Sees("WorldMap"));
    });
}
