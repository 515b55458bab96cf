/*
 * Plays the campaign with the real tables, once through a bot and twice through Trial, whose Fight
 * gives null for a fight that is not won.
 */
namespace Driftward.Tests;

/// <summary>These hold the tables to the balance that docs/content.md describes, so retuning can rightly break them.</summary>
public class CampaignTests
{
    [Fact]
    public void TheFirstHalfHourClearsThreeWorldsAndHasADefeatThatGrowthOvercomes()
    {
        var log = BotCommand.Play(seed: 1, days: 1, TextWriter.Null);
        Assert.Empty(log.Errors.Concat(log.Hangs));
        Assert.InRange(log.MinutesToWin(1)!.Value, 0, 3);
        Assert.InRange(log.FirstWorldMinutes!.Value, 0, 15);
        Assert.InRange(log.Days[0].WorldsCleared, 3, 6);
        Assert.InRange(log.FightSeconds(.5), 20, 60);
        // First throws if no stage was lost, so a defeat is required. It must come after the first
        // world, and at a stage that was cleared in the end.
        Assert.InRange(log.Stages.First(stage => !stage.IsWon).Stage, log.WorldEnds[0] + 1, log.StagesCleared);
    }

    [Fact]
    public void TheLastFightsTakeAFullyGrownParty() => GameDriver.Play(Trial.Setup, game =>
    {
        var trial = new Trial(game);
        Trial.Place[] ends =
            [Trial.Stages[^1], Trial.VaultFloors[^1], .. Every.Value<ElementalType>().Select(tower => Trial.TowerFloors(tower)[^1])];
        // The weaker party goes first and must lose at each of these ends, or the stronger one's
        // victories would prove nothing.
        trial.EnlistHalfGrown();
        Assert.All(ends, place => Assert.Null(trial.Fight(place)));
        trial.EnlistFullyGrown();
        Assert.All(ends, place => Assert.NotNull(trial.Fight(place)));
    });

    [Fact]
    public void EveryLevelDesignCanBeFoughtToItsEnd() => GameDriver.Play(Trial.Setup, game =>
    {
        var (trial, tables) = (new Trial(game), DataBase_Manager.Instance.stage);
        HashSet<string> seen = [];
        trial.EnlistFullyGrown();
        // Count tries to add all designs of a stage, where Any would stop at the first new one and
        // leave the others unmarked. The filter changes the set as it runs, so ToList below makes
        // sure it runs just once.
        var stages = Trial.Stages.Where(place => tables.GetStageData_Func(place.Key).levelDesignList.Count(seen.Add) > 0);
        var floors = Trial.TowerFloors(ElementalType.Ice).DistinctBy(place => tables.GetTowerData_Func(place.Key).levelDesign);
        Assert.All(stages.Concat(floors).ToList(), place => Assert.NotNull(trial.Fight(place)));

        // The vault draws its design anew for each run.
        var vault = Trial.VaultFloors.SelectMany(place => Enumerable.Repeat(place, 4));
        Assert.All(vault, place => Assert.NotNull(trial.Fight(place)));
    });
}
