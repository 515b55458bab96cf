/*
 * Checks how the tutorial runner picks a group of steps, walks through it and records it as done.
 * Teach swaps the game's own tutorials for a few small groups built by Group, Frame, Card and
 * Line. A test then raises a trigger, either by calling one of the runner's OnBegin methods or by
 * playing until the game does so itself. What follows is read from the screen, the runner's flags
 * and the player's record. Teach has to run inside GameDriver.Play, because the runner belongs to
 * the running game.
 */
using static Driftward.Game.TutorialData_Begin_EnterLobby;
using MenuType = Driftward.Game.UI_BottomMenu_Manager.MenuType;
using ResultType = Driftward.Game.UI_Result_Manager.ResultType;

namespace Driftward.Tests;

public class TutorialRunnerTests
{
    /// <summary>
    /// Asks for the instance at each use, so no test holds on to a runner that belonged to another
    /// game.
    /// </summary>
    private static UI_TutorialSystem_Manager Runner => UI_TutorialSystem_Manager.Instance;
    /// <summary>
    /// Builds a new action at each read, so two groups never share one. A line waits for a tap on
    /// Tutorial/Dialogue, which makes it a handy way to keep a group running until the test ends
    /// it.
    /// </summary>
    private static TutorialData_Action Line => new TutorialData_Action_Dialogue { dialogueLczKey = GameDataKeys.Localize_TutorialParty1 };

    /// <summary>
    /// Tapping the framed tab button ends the first group and enters hero management at once, and
    /// that entry is the trigger of the second group. The runner must therefore be free for a new
    /// group by the time the tap takes effect, or the second one would be lost.
    /// </summary>
    [Fact]
    public void ATapThatEndsOneGroupCanOpenTheFrameOfTheNext() => GameDriver.Play(game =>
    {
        var openTab = new TutorialData_Action_UiControl(TutorialData_Action_UiControl.UiControlType.LobbyBottomTap_HeroManage);
        Teach(
            Group("First", new TutorialData_Begin_EnterLobby(),
                openTab, Frame(new TutorialData_A_FT_Lobby_BottomTabBtn(MenuType.HeroManagement))),
            Group("Second", new TutorialData_Begin_EnterLobbyMenu_HeroManagement(), Frame(Card(HeroType.Red))));
        Runner.OnBegin_LobbyEnter_Func(ResultType.None, false);
        // While a frame is up, only its target takes taps, so the rest of the lobby is out of
        // reach.
        Assert.False(game.CanTap("Adventure"));

        // The first tap goes through the frame to the tab, the second through the next frame to
        // the card of Red. The same node name serves both, and only the open HeroInfo shows that
        // the second tap reached the card.
        game.Tap("Spotlight/Focus");
        game.Tap("Spotlight/Focus");
        Assert.Equal((true, true), (game.Sees("HeroInfo"), Runner.IsTutoAllClear));
    });

    [Fact]
    public void StepsWithNothingToActOnAreSkipped() => GameDriver.Play(game =>
    {
        // The first three steps find nothing in the lobby: there is no battle to pause, no card of
        // Meteus and no open purchase dialog. The runner has to pass over them in one go and stop
        // at the Adventure button, which does exist.
        Teach(Group("Lost", new TutorialData_Begin_EnterLobby(),
            new TutorialData_Action_IngameBattlePause { isPause = true },
            Frame(Card(HeroType.Meteus)),
            Frame(new TutorialData_A_FT_PopUp_Confirm_BuyBtn()),
            Frame(new TutorialData_A_FT_Lobby_AdventureBtn()),
            Line));
        Runner.OnBegin_LobbyEnter_Func(ResultType.None, false);
        Assert.True(game.Sees("Spotlight/Focus"));

        // Hiding the lobby takes the framed button away while its step is running. The runner must
        // give that step up and go on to the line, or the player would be stuck behind a frame
        // around nothing.
        UI_MainLobby_Manager.Instance.Deactivate_Func();
        game.Tap("Tutorial/Dialogue");
        Assert.True(Runner.IsTutoAllClear);
    });

    /// <summary>
    /// Groups are looked at in their order for a trigger. The first one that matches but does not
    /// meet its conditions stops the search, so Behind may not slip past Waiting.
    /// </summary>
    [Fact]
    public void AGroupThatIsNotDueBlocksItsTriggerAndATriggerDuringAGroupIsDropped() => GameDriver.Play(game =>
    {
        var rich = Group("Rich", new TutorialData_Begin_HaveItem(new(ItemType.Star, 5)), Line);
        var waiting = Group("Waiting", new TutorialData_Begin_EnterLobby(), Line);
        waiting.conditionClassArr = [new TutorialData_Condition_ClearTuto(rich)];
        Teach(waiting, Group("Behind", new TutorialData_Begin_EnterLobby(), Line), rich);
        Runner.OnBegin_LobbyEnter_Func(ResultType.None, false);
        // Four stars fall short of the five that Rich asks for. The next three bring the count to
        // seven, so the trigger goes by what is held and not by the amount just earned.
        EarnStars(4);
        Assert.Null(TutorialRun.Running);

        EarnStars(3);
        game.Tap("Tutorial/Dialogue");
        Runner.OnBegin_LobbyEnter_Func(ResultType.None, false);
        // This second entry comes while Waiting runs and is dropped. Had it been queued, Behind
        // would start after the tap below and IsTutorialing would be true.
        Runner.OnBegin_LobbyEnter_Func(ResultType.None, false);
        game.Tap("Tutorial/Dialogue");
        // Only the last two entries are compared, as the record may list other groups before them.
        // Behind was never played, hence IsTutoAllClear stays false.
        Assert.Equal(["Rich", "Waiting"], game.Record.userTutorialData.clearTutoGroupIdList[^2..]);
        Assert.Equal((false, false), (Runner.IsTutorialing, Runner.IsTutoAllClear));

        static void EarnStars(int stars) =>
            UserSystem_Manager.Instance.item.TryControlItem_Func(UserSystem_Manager.ValueControlType.Earn, ItemType.Star, stars);
    });

    [Fact]
    public void ConditionsAndTriggersHoldFromExactlyWhatTheyName() => GameDriver.Play(Voyage.At(2, 3), game =>
    {
        static TutorialData_Condition Holding(int gold, int meat) =>
            new TutorialData_Condition_HaveItem(new(ItemType.Gold, gold), new(ItemType.Meat, meat));
        static TutorialData_Condition Owning(HeroType hero) =>
            new TutorialData_Condition_HaveHero(new TutorialData_Condition_HaveHero.ConditionData(hero));
        // Wraps the conditions in an otherwise empty group, so the check goes through the group's
        // own rule for combining them.
        static bool AreMet(params TutorialData_Condition[] conditions) =>
            new TutorialData_Group { groupID = "", beginClassArr = [], stepClassArr = [], conditionClassArr = conditions }
                .IsConditionDone_Func();

        // The holdings are set to exactly the amounts asked for below, which tells "at least" from
        // "more than". Kiba is taken away so that owning him is a condition that fails.
        game.Record.SetItem(ItemType.Gold, 5);
        game.Record.SetItem(ItemType.Meat, 8);
        Player.User.hero.RemoveHero_Func(game.Record.haveHeroDataList.Single(hero => hero.heroType == HeroType.Kiba).userHeroKey);
        var reached = new TutorialData_Condition_Stage(2, 3);
        Assert.True(AreMet(reached, Holding(5, 8), Owning(HeroType.Red), new TutorialData_Condition_OnLobby()));
        // Each unmet condition is paired with one that is met, so a group that was content with
        // any single condition would fail here. Holding(5, 9) misses by one meat and shows that
        // several items must all suffice.
        Assert.All(
            [new TutorialData_Condition_Stage(3, 3), new TutorialData_Condition_Stage(2, 4), Holding(5, 9), Owning(HeroType.Kiba)],
            unmet => Assert.False(AreMet(reached, unmet)));

        var stars = new TutorialData_Begin_HaveItem(new(ItemType.Star, 5));
        Assert.Equal((true, false), (stars.CheckPass_Func(ItemType.Star, 5), stars.CheckPass_Func(ItemType.Gold, 5)));

        Teach(
            Group("Ice", new TutorialData_Begin_EnterDungeon(new(StageType.InfiniteTower, ElementalType.Ice)), Line),
            Group("Nana", new TutorialData_Begin_EnergyCharging(HeroType.Nana), Line),
            Group("Box", new TutorialData_Begin_UiClose(TutorialData_Begin_UiClose.CloseUi.IdleReward), Line));
        // Three near misses: the right dungeon with another element, another hero, and another
        // window. The last call differs from the first only in its element and does start a group.
        Runner.OnBegin_EnterDungeon_Func(StageType.InfiniteTower, ElementalType.Fire);
        Runner.OnBegin_HeroEnergyCharge_Func(HeroType.Red);
        Runner.OnBegin_UiClose_Func(TutorialData_Begin_UiClose.CloseUi.Gacha);
        Assert.False(Runner.IsTutorialing);
        Runner.OnBegin_EnterDungeon_Func(StageType.InfiniteTower, ElementalType.Ice);
        Assert.True(Runner.IsTutorialing);
    });

    [Fact]
    public void LeavingByThePauseMenuDoesNotReportTheVictoryBefore() => GameDriver.Play(Voyage.At(1, 1), game =>
    {
        game.Fight("Normal_01");
        game.Win();
        game.Tap("Victory/Lobby");
        game.Until(() => Voyage.IsInLobby);
        // Taught only after the first victory has led back to the lobby, so that entry cannot
        // start the group. What remains to be seen is whether the old result is reported again.
        Teach(Group("Won", new TutorialData_Begin_EnterLobby { outcomeCond = OutcomeCondition.Victory }, Line));

        game.Fight("Normal_01");
        game.Tap("Pause");
        game.Tap("Exit");
        game.Until(() => Voyage.IsInLobby);
        // Gives a group that wrongly became due the time to start before the flag is read.
        game.Wait(2);
        Assert.False(Runner.IsTutorialing);
    });

    /// <summary>
    /// After a defeat the wanted world clear is ignored, as the first and last rows show. After a
    /// victory it must match: Clear passes with a cleared world and fails without one, and Not
    /// fails with one.
    /// </summary>
    [Theory]
    [InlineData(OutcomeCondition.None, WorldClearCondition.Clear, OutcomeCondition.Defeat, false, true)]
    [InlineData(OutcomeCondition.Victory, WorldClearCondition.None, OutcomeCondition.Defeat, false, false)]
    [InlineData(OutcomeCondition.Victory, WorldClearCondition.Clear, OutcomeCondition.Victory, true, true)]
    [InlineData(OutcomeCondition.Victory, WorldClearCondition.Clear, OutcomeCondition.Victory, false, false)]
    [InlineData(OutcomeCondition.Victory, WorldClearCondition.Not, OutcomeCondition.Victory, true, false)]
    [InlineData(OutcomeCondition.Defeat, WorldClearCondition.Clear, OutcomeCondition.Defeat, false, true)]
    public void AWorldClearOnlyMattersAfterAVictory(
        OutcomeCondition wanted, WorldClearCondition wantedClear, OutcomeCondition outcome, bool isWorldClear, bool passes) => Assert.Equal(
        passes, new TutorialData_Begin_EnterLobby { outcomeCond = wanted, worldClearCond = wantedClear }
            .CheckPass_Func(outcome, isWorldClear));

    private static void Teach(params TutorialData_Group[] groups)
    {
        // The data must be in place before Init_Func, which sets the runner up anew from it.
        Runner.tutorialData = new(groups);
        Runner.Init_Func(1);
    }

    /// <summary>
    /// Gives every action a step of its own, so the actions run one after another. Conditions are
    /// left unset, and a test that needs them assigns them afterwards.
    /// </summary>
    private static TutorialData_Group Group(string id, TutorialData_Begin trigger, params TutorialData_Action[] actions) =>
        new() { groupID = id, beginClassArr = [trigger], stepClassArr = [.. actions.Select(action => new TutorialData_Step(action))] };

    private static TutorialData_Action Frame(TutorialData_A_FocusingTarget target) =>
        new TutorialData_Action_Focusing { focusingTargetClass = target };

    private static TutorialData_A_FocusingTarget Card(HeroType hero) =>
        new TutorialData_A_FT_HeroManagement_UserHeroElem(new(hero, HeroGrade.None));
}
