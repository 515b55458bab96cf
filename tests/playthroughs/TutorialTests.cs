namespace Driftward.Tests;

public class TutorialTests
{
    private static readonly string[] Order =
    [
        "Beginning_1", "Beginning_2", "Beginning_Red", "JoinThebe_1", "JoinThebe_2", "JoinThebe_3", "Beginning_Nana", "JoinRobin_1",
        "JoinRobin_2", "IdleReward_1", "HeroLvUp_1", "UnlockShop", "UnlockHeroMerge", "HeroMergeEnter", "UnlockDungeon", "DungeonEnter",
        "UnlockEquipDungeon", "EnterEquipDungeon", "UnlockIceTower", "EnterIceTower", "UnlockGrassTower", "EnterGrassTower",
    ];

    private static bool IsAllClear => TutorialRun.AreLessonsOver;

    [Fact]
    public void FollowingItClearsEveryGroupInOrderAndEveryFrameFindsItsTarget() => GameDriver.Play(GameSetup.FirstLaunch, game =>
    {
        int frames = 0;
        game.PassOpening();
        new TutorialRun(game).PlayUntil(() => IsAllClear, beforeTap: () => frames += game.CanTap("Spotlight/Focus") ? 1 : 0);

        var steps = TutorialGroups.Build().groupClassArr.SelectMany(group => group.stepClassArr);
        Assert.Equal(steps.Count(step => step.actionClass is TutorialData_Action_Focusing), frames);
        AssertFinishedOnce(game.Record);
    });

    [Fact]
    public void QuittingJustBeforeTheEndOfEachGroupNeitherHangsNorGivesTwice()
    {
        using var folder = new TempFolder();
        List<string> interrupted = [];
        for (bool isDone = false; !isDone;)
        {
            isDone = GameDriver.Ask(GameSetup.FirstLaunch with { Folder = folder.Path }, game =>
            {
                if (interrupted.Count == 0) game.PassOpening();
                else if (interrupted[^1] == "DungeonEnter" || interrupted[^1].StartsWith("Enter")) ReturnToDungeon(game, interrupted[^1]);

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

    /// <summary>A dungeon is explained inside it, so that lesson waits for the next visit.</summary>
    private static void ReturnToDungeon(GameDriver game, string lesson)
    {
        game.UntilAboard();
        game.Wait(3);
        game.TryTap("Offers/Close");
        game.Tap("DungeonTab");
        game.Tap(lesson switch { "DungeonEnter" => "FireTower", "EnterEquipDungeon" => "Vault", _ => lesson["Enter".Length..] });
    }

    private static void AssertFinishedOnce(UserData record)
    {
        const int Starters = 2, Gifts = 4, Drawn = 10;
        Assert.Equal(Order, record.userTutorialData.clearTutoGroupIdList);
        Assert.Equal(Starters + Gifts + Drawn, record.haveHeroDataList.Count);
        Assert.Equal(
            [(HeroType.Red, 2), (HeroType.Nana, 1), (HeroType.Thebe, 1), (HeroType.Robin, 1)],
            record.userAdventureData.deploiedHeroData_normalStage.Heroes().Select(hero => (hero.heroType, hero.level)));
    }
}
