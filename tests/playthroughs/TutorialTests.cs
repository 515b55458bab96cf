/*
 * Drives the whole tutorial, mostly from a first launch, through a TutorialRun that plays until a
 * given condition holds. The tests cover an uninterrupted run, a quit inside each group, battles
 * that change under an open frame, and an offer that competes with a lesson. Order is the shared
 * reference for the sequence of groups, and ReachRedsFrame is the common way to the first skill
 * lesson.
 */
namespace Driftward.Tests;

public class TutorialTests
{
    /// <summary>Seconds that a player takes over a tap. The slow one outlasts the stage's clock.</summary>
    private const double Quick = 0, Slow = 70;

    /// <summary>
    /// The order in which groups must be cleared. It serves as the expected result and also
    /// supplies the cleared prefix for BeforeTheStowaways, so a new or moved group has to be
    /// changed here too.
    /// </summary>
    private static readonly string[] Order =
    [
        "Beginning_1", "Beginning_2", "Beginning_Red", "JoinThebe_1", "JoinThebe_2", "JoinThebe_3", "Beginning_Nana", "JoinRobin_1",
        "JoinRobin_2", "IdleReward_1", "HeroLvUp_1", "UnlockShop", "UnlockHeroMerge", "HeroMergeEnter", "UnlockDungeon", "DungeonEnter",
        "UnlockEquipDungeon", "EnterEquipDungeon", "UnlockIceTower", "EnterIceTower", "UnlockGrassTower", "EnterGrassTower",
    ];

    private static bool IsAllClear => TutorialRun.AreLessonsOver;

    private static GameSetup BeforeTheStowaways => new()
    {
        // Once that question is behind the player, an offer opens right after the level-up that brings it.
        Tables = tables => tables.Constant(GameDataKeys.Define_REVIEW_USERLEVEL1, 99),
        Record = record =>
        {
            record.StandAt(1, 1);
            // Takes the 12 groups through UnlockShop, which leaves UnlockHeroMerge as the next
            // one.
            record.userTutorialData.clearTutoGroupIdList = [.. Order.TakeWhile(group => group != "UnlockHeroMerge")];
        },
    };

    [Fact]
    public void FollowingItClearsEveryGroupInOrderAndEveryFrameFindsItsTargetAndIsWhole() => GameDriver.Play(GameSetup.FirstLaunch, game =>
    {
        int frames = 0;
        game.PassOpening();
        new TutorialRun(game).PlayUntil(() => IsAllClear, beforeTap: () =>
        {
            // Dialogue taps also come through here; only taps on a focus frame are counted and
            // measured.
            if (!game.CanTap("Spotlight/Focus")) return;
            frames++;
            Assert.All(Sight.Find("Spotlight/Ring").Concat(Sight.Find("Spotlight/Hand")).Select(node => node.WorldRect),
                rect => Assert.True(Canvas.Bounds.Contains(rect.Min) && Canvas.Bounds.Contains(rect.Max)));
        });

        var steps = TutorialGroups.Build().groupClassArr.SelectMany(group => group.stepClassArr);
        // One frame is expected per focusing step, so a step that is skipped or shown twice breaks
        // the equality.
        Assert.Equal(steps.Count(step => step.actionClass is TutorialData_Action_Focusing), frames);
        AssertFinishedOnce(game.Record);
    });

    [Fact]
    public void QuittingJustBeforeTheEndOfEachGroupNeitherHangsNorGivesTwice()
    {
        using var folder = new TempFolder();
        List<string> interrupted = [];
        // Each pass is a new session on the same folder. The loop ends with the session that finds
        // all lessons over, which is also the one that checks the final record.
        for (bool isDone = false; !isDone;)
        {
            isDone = GameDriver.Ask(GameSetup.FirstLaunch with { Folder = folder.Path }, game =>
            {
                // Only the first session has an opening to pass. After a quit inside a dungeon
                // lesson, the player must walk back to that dungeon before the lesson can resume.
                if (interrupted.Count == 0) game.PassOpening();
                else if (interrupted[^1] == "DungeonEnter" || interrupted[^1].StartsWith("Enter")) ReturnToDungeon(game, interrupted[^1]);

                // Stops at a group's last tap only the first time. After quitting in Beginning_1,
                // the next session plays that group to its end and stops at the last tap of
                // Beginning_2.
                new TutorialRun(game).PlayUntil(
                    () => IsAllClear || TutorialRun.IsAtLastTap && !interrupted.Contains(TutorialRun.Running!.groupID));
                if (IsAllClear) AssertFinishedOnce(game.Record);
                else interrupted.Add(TutorialRun.Running!.groupID);
                game.Quit();
                return IsAllClear;
            });
        }

        Assert.Equal(Order, interrupted);
    }

    [Theory]
    [InlineData(Quick)]
    [InlineData(Slow)]
    public void RedsFirstSkillFiresAndLandsThoughAComradeStrikesFirst(double pause) => GameDriver.Play(GameSetup.FirstLaunch, game =>
    {
        ReachRedsFrame(game, pause);
        var red = Voyage.Heroes.Single(hero => hero.HeroType == HeroType.Red);
        bool hasLanded = false;
        // Subscribed before the skill is tapped so that no hit is missed. The |= keeps the result
        // true when a comrade strikes after Red.
        foreach (var monster in Voyage.Monsters) monster.Subscribe_OnDamagedAttacker_Func(attacker => hasLanded |= attacker == red);

        game.Tap("Spotlight/Focus");
        // The tap must have spent the mana and closed the tutorial at once.
        Assert.Equal((false, false), (red.IsManaCharged_Func(), game.Sees("Tutorial")));
        // Strikes every monster while the skill is still under way, yet Red's own hit must
        // register afterwards. The copy keeps the loop valid if a beaten monster leaves the
        // collection.
        foreach (var monster in Voyage.Monsters.ToArray()) monster.OnDamaged_Func(9999, ElementalType.None);
        game.Until(() => !red.GetHeroActiveSkill_Func()!.IsRunning, 2);
        Assert.True(hasLanded);
        game.Until("Victory", 60);
    });

    [Fact]
    public void AGaugeFilledByAFieldsLastBlowIsTaughtOnTheNextField() => GameDriver.Play(GameSetup.FirstLaunch, game =>
    {
        game.PassOpening();
        new TutorialRun(game).PlayUntil(() => Voyage.IsFighting);
        var red = Voyage.Heroes.Single(hero => hero.HeroType == HeroType.Red);
        game.SlayUntil(() => !Voyage.IsFighting);
        // The gauge is filled only after fighting has stopped, so the lesson has to wait for the
        // next field.
        red.ManaRegen_Func(9999);

        game.Until("Tutorial/Dialogue");
        game.Tap("Tutorial/Dialogue");
        game.Tap("Spotlight/Focus");
        Assert.False(red.IsManaCharged_Func());
    });

    [Theory]
    [InlineData(Quick)]
    [InlineData(Slow)]
    public void AFrameGoesWhenTheBattleEndsUnderIt(double pause) => GameDriver.Play(GameSetup.FirstLaunch, game =>
    {
        ReachRedsFrame(game, pause);
        game.Win();
        Assert.False(game.Sees("Spotlight"));
        game.Tap("Victory/Lobby");
        game.Until(() => Voyage.IsInLobby);
    });

    [Theory]
    [InlineData(Quick)]
    [InlineData(3)]
    public void AnOfferWaitsForTheStowawaysAndTheirLesson(double pause) => GameDriver.Play(BeforeTheStowaways, game =>
    {
        // Collects idle rewards, 12 hours at a time, until a level-up puts an offer into the
        // record. The limit of 99 visits ends the loop if none ever comes.
        for (int visit = 0; visit < 99 && game.Record.frontPackageData.userPackageDataList.Count == 0; visit++)
        {
            game.Away(TimeSpan.FromHours(12));
            game.Tap("IdleBox");
            game.Tap("IdleReward/Collect");
            game.Wait(5);
            game.TryTap("LevelUp/Outside");
            game.Wait(2);
        }

        game.Fight("Normal_01");
        game.Win();
        game.Tap("Victory/Lobby");
        game.Until(() => Voyage.IsInLobby);
        while (!game.Record.userTutorialData.clearTutoGroupIdList.Contains("HeroMergeEnter"))
        {
            // The offer must stay hidden for the player's whole pause plus a moment, on every
            // round until the HeroMergeEnter lesson is cleared. Only then may it be closed below.
            Assert.False(game.TryUntil(() => game.Sees("Offers"), pause + .05));
            _ = game.TryFollowTutorial() || game.TryWelcomeHeroes();
        }

        game.Tap("Offers/Close");
    });

    /// <summary>
    /// Leaves the game with Red's focus frame open and tappable. The pause is spent twice, before
    /// and after the dialogue, so Slow lets 140 seconds pass in total.
    /// </summary>
    private static void ReachRedsFrame(GameDriver game, double pause)
    {
        game.PassOpening();
        new TutorialRun(game).PlayUntil(() => TutorialRun.Running?.groupID == "Beginning_Red");
        game.Wait(pause);
        game.Tap("Tutorial/Dialogue");
        game.Wait(pause);
        Assert.True(game.CanTap("Spotlight/Focus"));
    }

    /// <summary>A dungeon is explained inside it, so that lesson waits for the next visit.</summary>
    private static void ReturnToDungeon(GameDriver game, string lesson)
    {
        game.UntilAboard();
        game.Wait(3);
        game.TryTap("Offers/Close");
        game.Tap("DungeonTab");
        // The first two lessons need their own mapping; the others drop the prefix, so
        // EnterIceTower gives IceTower.
        game.Tap(lesson switch { "DungeonEnter" => "FireTower", "EnterEquipDungeon" => "Vault", _ => lesson["Enter".Length..] });
    }

    private static void AssertFinishedOnce(UserData record)
    {
        // 2 + 4 + 10 makes 16 heroes. A gift handed out again after an interrupted session would
        // raise the count.
        const int Starters = 2, Gifts = 4, Drawn = 10;
        Assert.Equal(Order, record.userTutorialData.clearTutoGroupIdList);
        Assert.Equal(Starters + Gifts + Drawn, record.haveHeroDataList.Count);
        Assert.Equal(
            [(HeroType.Red, 2), (HeroType.Nana, 1), (HeroType.Thebe, 1), (HeroType.Robin, 1)],
            record.userAdventureData.deploiedHeroData_normalStage.Heroes().Select(hero => (hero.heroType, hero.level)));
    }
}
