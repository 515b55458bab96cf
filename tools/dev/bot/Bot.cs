using Dungeon = Driftward.Game.DataBase_Manager.Stage.BaseStageData;

namespace Driftward.Dev;

/// <summary>
/// A sensible player who pays nothing and watches no advertisements. It decides by reading the record, and acts only by taps, each of
/// which takes a moment of its sitting.
/// </summary>
public sealed partial class Bot(GameDriver game, Logbook log)
{
    /// <summary>A lost fight is tried again in the same sitting once the party has grown by this factor.</summary>
    private const float GrowthBeforeRetry = 1.02f;

    private static readonly TimeSpan FirstSitting = TimeSpan.FromMinutes(30), Sitting = TimeSpan.FromMinutes(10);
    private static readonly TimeSpan BetweenSittings = TimeSpan.FromHours(6);
    private static readonly Dungeon Adventure = new(StageType.Normal, ElementalType.None);

    private readonly Dictionary<Dungeon, float> powerAtDefeat = [];
    private DateTimeOffset sittingEnd;

    private static UserSystem_Manager User => UserSystem_Manager.Instance;
    private static DataBase_Manager Data => DataBase_Manager.Instance;

    private UserData_Adventure Progress => game.Record.userAdventureData;
    private bool HasTime => game.Now < sittingEnd;

    /// <returns>The day's row of the report.</returns>
    public string PlayDay()
    {
        bool isFirst = log.Today == 1;
        sittingEnd = game.Now + (isFirst ? FirstSitting : Sitting);
        if (isFirst) game.PassOpening();
        game.UntilAboard();
        Sit();
        for (int left = isFirst ? 0 : 2; left > 0; left--)
        {
            game.Away(BetweenSittings);
            sittingEnd = game.Now + Sitting;
            Sit();
        }

        string row = Describe();
        log.Errors.AddRange(LoggedErrors.TakeAll());
        log.Days.Add((Progress.currentWorldID, game.Record.haveHeroDataList.Count, TutorialRun.AreLessonsOver));
        return row;
    }

    private void Sit()
    {
        powerAtDefeat.Clear();
        try
        {
            ReturnToShip();
            CollectIdleRewards();
            do Grow();
            while (HasTime && Fight());
        }
        catch (DriverException hang)
        {
            log.Hangs.Add($"Day {log.Today}: {hang.Message}");
        }
    }

    private void Grow()
    {
        foreach (var errand in (Action[])[WarpTime, CollectQuests, CollectPass, UseItems, Draw, Evolve, Train])
        {
            errand();
            ReturnToShip();
        }
    }

    /// <summary>Goes on with the adventure until it is beaten, and otherwise turns to the dungeons.</summary>
    /// <returns>False when no fight is left that is worth a try.</returns>
    private bool Fight() => FightOn(Adventure, TryStage) || OpenDungeons.Count(dungeon => FightOn(dungeon, () => TryFloor(dungeon))) > 0;

    /// <param name="tryNext">Says whether the fight was won, or null when there was none to try.</param>
    private bool FightOn(Dungeon place, Func<bool?> tryNext)
    {
        bool hasFought = false;
        while (HasTime && Power >= powerAtDefeat.GetValueOrDefault(place) * GrowthBeforeRetry && tryNext() is { } isWon)
        {
            hasFought = true;
            if (!isWon) powerAtDefeat[place] = Power;
        }

        return hasFought;
    }

    private string Describe()
    {
        var tries = log.Stages.FindAll(stage => stage.Day == log.Today);
        string stage = $"{Progress.currentWorldID + 1}-{Progress.currentStageID + 1}";
        string towers = string.Join('/', Dungeons[1..].Select(tower => User.stage.GetCurrentDungeonFloor_Func(tower.Dungeon)));
        return $"{log.Today,3}  {stage,-5} {tries.Count(each => each.IsWon),4} {tries.Count(each => !each.IsWon),4}  {towers,-12} "
            + $"{Progress.equipDungeonData.currentFloorID,5} {game.Record.haveHeroDataList.Count,6} {Held(ItemType.Diamond),8}  "
            + string.Join(", ", Party.Select(hero => $"{hero.heroType} {hero.heroGrade} {hero.level}"));
    }

    private int Held(ItemType item) => game.Record.Quantity(item);

    private static int Constant(string key) => (int)Data.define.GetValue_Func(key);
}
