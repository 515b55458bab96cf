/*
 * Builds small spawn plans in code and checks when, where and in what form their monsters arrive.
 * Rise makes an entry, Group puts entries and following groups on a node, and Start initialises
 * and activates the plan, after which the tests let time pass and remove monsters themselves.
 */
using static Driftward.Tests.Sparring;
using static Driftward.Tests.Voyage;
using Condition = Driftward.Game.SkillData_FocusTarget_Character.TargetConditionType;
using Entry = Driftward.Game.MonsterLevelDesign_Script.SpawnData;

namespace Driftward.Tests;

public class WaveTests
{
    [Fact]
    public void EachMonsterComesWhenWhereAndAsItsEntrySays() => Spar([HeroType.Red, HeroType.Robin], game =>
    {
        var far = Arena.Pin(Heroes[1], 0, -4);
        var (leaper, stranger) = (Rise(3, delay: 0), Rise(-3, delay: 1) with { targetClass = new(Condition.Farthest) });
        var plan = Start(Group(2, isWave: false,
            [Rise(1, delay: 0), stranger with { whoClass = new(MonsterGroup.MeleeSlime, MonsterGrade.Boss, WorldType.Grass) }],
            Group(3, isWave: false, [leaper with { howClass = new SpawnData_How_Jump(Mark(7), 2, 1.5f) }])));
        var (start, arrivals) = (Time.Game, new List<object>());
        // The total includes the nested group: two entries and one.
        Assert.Equal(3, plan.GetTotalMonsterNum_Func());

        while (!plan.IsSpawnDone_Func())
        {
            game.Until(() => Monsters.Exists(monster => monster.IsCollderEnable), 5);
            var monster = Assert.Single(Monsters);
            // Times are rounded to the half second, so 3.02 counts as 3.0.
            arrivals.Add((Math.Round(2 * (Time.Game - start)) / 2, MathF.Round(monster.GetPos_Func().X), monster.MonsterGrade,
                monster.Home(), monster.Target()));
            monster.OnDeath_Immediately_Func();
        }

        // Arrival is group delay, entry delay and way of coming added up: 2 + 0 + 1 = 3 and 2 + 1
        // + 1 = 4. The nested group counts its 3 from the end of the first group's delay, so 2 + 3
        // + 1.5 = 6.5; the kills don't hasten it, as this is no wave.
        Assert.Equal(
            [
                (3.0, 1f, MonsterGrade.Normal, WorldType.Snow, (IFieldSearchable)Hero),
                (4.0, -3f, MonsterGrade.Boss, WorldType.Grass, (IFieldSearchable)far),
                (6.5, 3f, MonsterGrade.Normal, WorldType.Snow, (IFieldSearchable)Hero),
            ],
            arrivals);
    });

    [Fact]
    public void AWaveCallsTheNextEarlyOnlyWhenAllOfItHasComeAndFallen() => Spar(game =>
    {
        Hero.Padded();
        var next = Group(30, isWave: false, [Rise(0, delay: 0)]);
        var plan = Start(Group(0, isWave: true, [Rise(1, delay: 0), Rise(2, delay: 3), Rise(3, delay: 3)], next));

        // Checked at about 2.1, 4.2 and 6.3 seconds. Both later entries come at 3, so killing the
        // first monster leaves the wave unfinished; the last kill completes it.
        foreach (int standing in (int[])[1, 2, 1])
        {
            game.Wait(2.1);
            Assert.Equal((standing, MonsterLevelDesign_Script.SpawnState.WaitSpawn), (Monsters.Count, next.GetSpawnState));
            Monsters[0].OnDeath_Func(null);
        }

        // Whoever comes outside play waits for it to begin.
        Router.SetState_Func(FieldSystem_Manager.FieldState.Event);
        // Just over the second of rising, far below the group's delay of 30.
        game.Until(plan.IsSpawnDone_Func, 1.2);
        Assert.True(Monsters[0].OrderClass.IsOrderState);
    });

    private static Node Mark(float x)
    {
        var mark = Node.Create("Mark");
        mark.Position = Spot(x, 2);
        return mark;
    }

    /// <summary>A slime that takes a second to rise from the ground.</summary>
    private static Entry Rise(float x, float delay) =>
        new(new(MonsterGroup.MeleeSlime, MonsterGrade.Normal), new(delay), new(Mark(x)), new SpawnData_How_StandOnGround(1));

    private static MonsterLevelDesign_Script Group(
        float delay, bool isWave, List<Entry> entries, params MonsterLevelDesign_Script[] next) =>
        Node.Create("Group").Add(new MonsterLevelDesign_Script
        {
            groupDelay = delay, isUseWaveSystem = isWave, spawnDataList = entries, nextSpawnDataGroupArr = next,
        });

    private static MonsterLevelDesign_Script Start(MonsterLevelDesign_Script plan)
    {
        plan.Init_Func();
        // Snow is the world for entries that name none.
        plan.Activate_Func(WorldType.Snow, Spot(0, 0), isMain: true);
        return plan;
    }
}
