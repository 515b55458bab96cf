/*
 * Covers the lobby as a whole: its tabs, counters and notice marks, the locks that lessons open,
 * the options and the world map. Most tests tap a control and then read the state of the manager
 * behind it, while some set that state directly and check what the screen makes of it. Lobby
 * controls are brought up to date when the lobby is entered, so the tests re-enter it with
 * Deactivate_Func and Activate_Func where they need to see that state kept. The options test plays
 * twice on one save folder to imitate a restart.
 */
using static Driftward.Game.UI_BottomMenu_Manager;
using UiControlType = Driftward.Game.TutorialData_Action_UiControl.UiControlType;

namespace Driftward.Tests;

public class LobbyScreenTests
{
    /// <summary>
    /// The tour comes to the shop from two different tabs and ends where it began, in the main
    /// lobby.
    /// </summary>
    [Fact]
    public void OneTabIsOpenAtATime() => GameDriver.Play(game =>
    {
        MenuType[] tour =
            [MenuType.Shop, MenuType.Dungeon, MenuType.Evolution, MenuType.HeroManagement, MenuType.Shop, MenuType.MainLobby];
        foreach (var menu in tour)
        {
            // The second tap hits the tab that is already open, and must neither close it nor open
            // another.
            game.Tap($"{menu}Tab");
            game.Tap($"{menu}Tab");
            game.Wait(.5);
            Assert.Equal([menu], Instance.bottomMenuClassArr.Where(tab => tab.look.bgSelectedImgObj.Shown).Select(tab => tab.menuType));
            Assert.Equal(menu == MenuType.MainLobby, game.CanTap("OpenWorldMap"));
        }
    });

    /// <summary>
    /// World indices start at zero, so standing in world 2 reads as "3. ". The 68% fits a start of
    /// 20% with the remaining 80% spread over five stages: .2 + .8 × 3/5 = .68.
    /// </summary>
    [Fact]
    public void TheLobbyShowsWhatIsHeldAndHowFarThePlayerHasCome() => GameDriver.Play(
        new GameSetup
        {
            Tables = tables => tables.Constant(GameDataKeys.Define_STAGE_EXPLORATORYRATE, .2f).Row(
                GameDataKeys.World_World1_2, new { stageIdList = Enumerable.Range(1, 5).Select(stage => $"Stage3_{stage}") }),
            Record = record =>
            {
                record.StandAt(2, 3);
                foreach (var (item, held) in new[] { (ItemType.Gold, 1234), (ItemType.Meat, 56), (ItemType.Diamond, 78) })
                    record.SetItem(item, held);
            },
        },
        game =>
        {
            Assert.Equal(["1,234", "56", "78"], ((string[])["GoldCounter", "MeatCounter", "DiamondCounter"]).Select(game.Read));
            var banner = UI_StagePorgress_Manager.Instance;
            Assert.Equal(("3. ", " 68%"), (banner.titleTmp.Text[..3], banner.progressTmp.Text[^4..]));

            // The text has thousands separators, which int.Parse would refuse in its default
            // style.
            int Power() => int.Parse(UI_Top_Manager.Instance.userPowerTmp.Text.Replace(",", ""));
            int before = Power();
            Player.User.hero.AddHero_Func(HeroType.Kiba, HeroGrade.Myth);
            // The shown power follows a new hero with a delay, so it is read again only after a
            // second.
            game.Wait(1.1);
            Assert.True(Power() > before);
        });

    [Fact]
    public void TheShipsTabIsMarkedByAnyOfItsButtons() => GameDriver.Play(game =>
    {
        UI_NoticeMark_Script[] marks =
        [
            UI_InventoryBtn_Manager.Instance.noticeMarkClass, UI_QuestBtn_Manager.Instance.noticeMarkClass,
            UI_TimeWarpBtn_Manager.Instance.noticeMarkClass,
        ];
        // Lights one mark at a time. The closing null equals none of them, so the last round has
        // all marks dark and the tab must be unmarked too.
        foreach (var lit in marks.Append(null))
        {
            foreach (var mark in marks) mark.SetState_Func(mark == lit);
            Instance.CheckNoticeState_Func(MenuType.MainLobby);
            Assert.Equal(lit is not null, game.Sees("MainLobbyTab/notice"));
        }
    });

    /// <summary>
    /// Evolution is opened from the port here, not from its tab, so closing the port has to close
    /// it as well.
    /// </summary>
    [Fact]
    public void ThePortOpensEvolutionAndTakesItAlongWhenItCloses() => GameDriver.Play(game =>
    {
        UI_Port_Manager.Instance.Activate_Func();
        game.Tap("PortEvolution");
        game.Until("EvolutionHero", 1);
        UI_Port_Manager.Instance.Deactivate_Func();
        Assert.False(game.Sees("EvolutionHero"));
    });

    /// <summary>
    /// Gives each control a lesson of its own, clears the lessons one by one and expects exactly
    /// the controls taught so far to be open.
    /// </summary>
    [Fact]
    public void EachControlIsLockedUntilItsOwnLessonAndALockedTabOnlySaysSo() => GameDriver.Play(game =>
    {
        (UiControlType Control, string Name)[] controls =
        [
            (UiControlType.IdleBox, "IdleBox"), (UiControlType.BattlePass, "OpenPass"), (UiControlType.Quest, "OpenQuests"),
            (UiControlType.Inventory, "OpenInventory"), (UiControlType.WorldMap, "OpenWorldMap"), (UiControlType.TimeWarp, "OpenTimeWarp"),
            (UiControlType.LobbyBottomTap_Shop, "Shop"), (UiControlType.LobbyBottomTap_Evolution, "Evolution"),
            (UiControlType.LobbyBottomTap_HeroManage, "HeroManagement"), (UiControlType.LobbyBottomTap_Tower, "Dungeon"),
        ];
        // A locked tab stays on screen, so tabs are asked for their lock, and the other controls
        // count as open when they are visible. Names that parse as a MenuType are the tabs. The
        // result keeps the order of the table, so it can be compared with its first entries.
        IEnumerable<string> Open() => controls.Select(control => control.Name)
            .Where(name => Enum.TryParse(name, out MenuType tab) ? Instance.IsUnlock_Func(tab) : game.Sees(name));
        // Leaving and entering makes the lobby work out its locks anew.
        static void Reenter()
        {
            UI_MainLobby_Manager.Instance.Deactivate_Func();
            UI_MainLobby_Manager.Instance.Activate_Func();
        }

        // While a group is pending, whatever no cleared group has unlocked is locked.
        var tutorial = TutorialOverlay.Build(new Node("Unseen"));
        // The added "Pending" group unlocks nothing and comes last. Without it no group would be
        // pending after the tenth lesson, and the locks would no longer be put to the test.
        tutorial.tutorialData = new(
        [
            .. controls.Append((Control: UiControlType.None, Name: "Pending")).Select(lesson => new TutorialData_Group
            {
                groupID = $"Open{lesson.Name}", beginClassArr = [new TutorialData_Begin_UiActivate_BattlePrepare()],
                stepClassArr = [new(new TutorialData_Action_UiControl(lesson.Control))],
            }),
        ]);
        // Set-up runs in two phases, 0 before 1, and the lobby is entered afterwards so that it
        // sees the lessons.
        tutorial.Init_Func(0);
        tutorial.Init_Func(1);
        Reenter();

        // A tap on a locked tab gives a message and leaves the player in the main lobby.
        game.Tap("DungeonTab");
        game.Until("Toast", 1);
        Assert.True(Instance.IsMainLobby_Func());
        for (int taught = 1; taught <= controls.Length; taught++)
        {
            string[] open = [.. controls[..taught].Select(control => control.Name)];
            // All groups wait for this same event, yet each call may clear only the next one:
            // after three calls the first three controls are open.
            tutorial.OnBegin_UiActivate_BattlePrepare_Func();
            Assert.Equal(open, Open());
            // The unlocking must show at once and still hold when the lobby is entered again.
            Reenter();
            Assert.Equal(open, Open());
        }

        // A new overlay with the same lessons has cleared none itself, so what is open now must
        // come from the player's record.
        var restarted = TutorialOverlay.Build(new Node("Unseen"));
        restarted.tutorialData = tutorial.tutorialData;
        restarted.Init_Func(0);
        restarted.Init_Func(1);
        Reenter();
        Assert.Equal(controls.Length, Open().Count());

        // A day fills the box, so only the lesson can decide about the advertisement. The group is
        // removed at the end of the first round, and the open pop-up has to notice it in the
        // second.
        game.Away(TimeSpan.FromDays(1));
        game.Tap("IdleBox");
        foreach (bool isTaught in (bool[])[true, false])
        {
            game.Wait(1);
            Assert.Equal(isTaught, game.Sees("IdleReward/WatchAd"));
            game.Record.userTutorialData.clearTutoGroupIdList.Remove(TutorialGroups.IdleBox);
        }
    });

    [Fact]
    public void OptionsTakeEffectAtOnceAndOutlastARestart()
    {
        // Gives the mute state of the first music and the first effects source, as samples of
        // their groups.
        static (bool Music, bool Effects) Muted() =>
            (SoundSystem_Manager.Instance.bgmClassArr[0].audioSource.Mute, SoundSystem_Manager.Instance.sfxClassArr[0].audioSource.Mute);

        using var folder = new TempFolder();
        // Both games share this folder, which is how the second one finds the options of the
        // first.
        var setup = new GameSetup { Folder = folder.Path };
        GameDriver.Play(setup, game =>
        {
            game.Tap("OpenOptions");
            game.Tap("Options/Effects");
            Assert.Equal((false, true), Muted());
            // Switching effects back on before muting the music shows that the two switches don't
            // affect each other.
            game.Tap("Options/Effects");
            game.Tap("Options/Music");
            Assert.Equal((true, false), Muted());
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
            // The switches carry German captions, so this line checks the kept language along with
            // the kept settings: music off, effects on.
            Assert.Equal(("AUS", "AN"), (game.Read("Options/Music"), game.Read("Options/Effects")));
            Assert.Equal(LanguageType.De, LocalizationSystem_Manager.Instance.languageType);
        });
    }

    /// <summary>
    /// int.MaxValue stands for a player past the last world. It is cut to the number of worlds, one
    /// beyond the last index, and the map must then open on the last island.
    /// </summary>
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

        // The island before the current one must be in view too. In world 0 there is none, so the
        // first is checked twice.
        foreach (int order in (int[])[Math.Max(0, shown - 1), shown])
            Assert.True(Canvas.Bounds.Contains(map.worldElemClassArr[order].Node.Position));
        // Worlds up to the current one have shown their boss: one in world 0, fifteen in world 14.
        Assert.Equal(shown + 1, map.worldElemClassArr.Count(elem => !elem.unknownBossObj.Shown));
        // Only a world still being played has its island in plain white. Past the end, the last
        // island must be tinted otherwise.
        Assert.Equal(world == shown, map.worldElemClassArr[shown].islandImg.Color == Color.White);
        game.Tap("WorldMap/Back");
        Assert.False(game.Sees("WorldMap"));
    });
}
