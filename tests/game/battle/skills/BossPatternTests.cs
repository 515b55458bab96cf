/*
 * Drives the chapter boss's skills one at a time and checks their timing, damage, targets and side
 * effects. Face pins the boss's data, places the two heroes, creates the boss and then runs the
 * story. Within it, Repeat overwrites cells of a skill's row and makes that skill the whole
 * rotation, and AssertBlows measures the game time between losses of the hero's health. The spare
 * patterns bypass the rotation: they are built by name, given their values directly and started by
 * a local function. Expected times are sums of delay, wind-up, flight and pause.
 */
using static Driftward.Game.GameDataKeys;
using static Driftward.Tests.Drafts;
using static Driftward.Tests.Pinning;
using static Driftward.Tests.Sparring;
using Guard = Driftward.Game.Abnormal_Function_DamageEventControl_Script.DamageEventControlType;
using Phase = Driftward.Game.Skill_ChapBoss_Script.PatternState;

namespace Driftward.Tests;

/// <summary>A boss of 100 damage and 8000 hit points, who waits 1.25 s before a pattern, faces Red at 4 and Robin behind him.</summary>
public sealed class BossPatternTests
{
    [Fact]
    public void LeapsComeAtTheirRowsPaceAndRestBetweenTurns() => Face((game, boss) =>
    {
        // At speed 4 the first leap covers its 4 units in 1 s. After it the boss stands by his
        // target, so later leaps take the minimum of .5 s. The damage is 100 * 1.5 = 150.
        var jump = (Skill_ChapBoss_Jump)Repeat(boss, WorldBossSkill_Jump_basic,
            new { count = 2, attackRate = 1.5f, area = 2, fVar1 = .4f, waitng = .7f, targetTypeID = "Enemy_Nearest" });
        (jump.moveSpeed, jump.minDurationTime, jump.maxDurationTime) = (4, .5f, 2);
        // The minion stands .8 from the hero, well inside the area of 2, to show that the boss's
        // blows spare monsters. Robin, 2.5 away, is outside it.
        var minion = Dummy(-.8f, -2);
        StandStill();

        // Delay, wind-up and flight; pause and shortest flight; rest, delay, wind-up and shortest flight.
        AssertBlows(game, 150, 1.25 + .25 + 1, .4 + .5, .7 + 1.25 + .25 + .5);
        Assert.Equal((0, 0), (Mate.Lost(), minion.Lost()));

        (jump.moveSpeed, boss.Node.Position) = (1, Spot(0, 2));
        // This is the second leap of the second turn, so only the pause of .4 s precedes it. Four
        // units at speed 1 would take 4 s, which the maximum cuts to 2.
        AssertBlows(game, 150, .4 + 2);
    });

    [Fact]
    public void AnnouncedBlowsComeAtTheirRowsPace() => Face((game, boss) =>
    {
        // A blow lands .8 s after its announcement. That lead delays the last blow of a turn and
        // the first of the next alike, so it cancels out of the gap between them: 1 + 1.25 + .25.
        Repeat(boss, WorldBossSkill_SpawnAttack_rocks,
            new { count = 2, attackRate = .5f, area = 2, fVar1 = .8f, fVar2 = .3f, waitng = 1, targetTypeID = "Enemy_Nearest" });
        var minion = Dummy(-.8f, -2);
        StandStill();

        // The rest begins when the last blow is announced.
        AssertBlows(game, 50, 1.25 + .25 + .8, .3, 1 + 1.25 + .25);
        Assert.Equal((0, 0), (Mate.Lost(), minion.Lost()));
    });

    [Theory]
    [InlineData(WorldBossSkill_Jump_basic, 2)]
    [InlineData(WorldBossSkill_SpawnAttack_rocks, .5)]
    public void ABlowFallsOnWhomItsRowNamesAndPushesAllInItsArea(string key, double push) => Face((game, boss) =>
    {
        Battle.damageInteractionMinValue = 0;
        (Hero.Node.Position, Mate.Node.Position) = (Spot(0, -1), Spot(1.7f, -1));
        // Robin is the farther one, about 3.4 from the boss against the hero's 3. The blow centres
        // on him, and the hero, 1.7 beside him, is still within the area of 2.
        Repeat(boss, key, new { count = 1, attackRate = 1, area = 2, targetTypeID = "Enemy_Farthest" });
        game.Until(() => Mate.Lost() > 0);
        Assert.Equal(100, Hero.Lost());
        Assert.Equal(push, Vector2.Distance(Spot(0, -1), Hero.GetPos_Func()), .05);

        (Hero.Node.Position, Mate.Node.Position, boss.Node.Position) = (Spot(0, -1), Spot(1.7f, -1), Spot(0, 2));
        // Only the area is pinned anew, the other cells keep their values. At 1.4 it no longer
        // spans the 1.7 between the heroes. Positions were restored first, since the blow had
        // moved them.
        Repeat(boss, key, new { area = 1.4f });
        game.Until(() => Mate.Lost() > 100);
        Assert.Equal(100, Hero.Lost());
    });

    [Theory]
    [InlineData(WorldBossSkill_Summon_basic)]
    [InlineData(WorldBossSkill_Hide_basic)]
    public void SummonsOfTheBossesKindRiseAroundItAndTakeTheHeroesInTurn(string key) => Face((game, boss) =>
    {
        Pin(Player.Tables.skill.GetTargetTypeData_Func("Location_RandomPos"), new { fVal1 = 1.5f, fVal2 = 2 });
        boss.Node.Position = Spot(0, 1);
        // The rest of 99 s holds off a second turn, so no more than three minions rise.
        Repeat(boss, key, new { count = 3, waitng = 99, strVar = "StandOnGround", targetTypeID = "Location_RandomPos" });

        foreach (var (index, hero) in ((Hero_Script[])[Hero, Mate, Hero]).Index())
        {
            // The boss himself is in the list, so the first minion makes it two.
            game.Until(() => Arena.Monsters.Count == index + 2);
            var minion = Arena.Monsters[^1];
            Assert.Equal((MonsterType.Golem, MonsterGrade.Normal, hero), (minion.MonsterType, minion.MonsterGrade, minion.Target()));
            Assert.InRange(Vector2.Distance(Spot(0, 1), minion.GetPos_Func()), 1.45, 2.05);
        }
    });

    [Fact]
    public void ASummonReachesItsSpotInTheTimeOfItsWay() => Face((game, boss) => Assert.All(
        (SkillData_SummonWay[])
        [
            new SkillData_SummonWay_StandOnGround { summonTime = 1.5f },
            new SkillData_SummonWay_Throw { throwSpeed = 2, minDurationTime = 1, maxDurationTime = 3 },
        ], way =>
        {
            // Both ways must take 1.5 s: the first is told so, the second throws over 3 units at
            // speed 2, which lies between its limits of 1 and 3.
            Coroutine_C.StartCoroutine_Func(
                way.OnSummonWay_Func(boss, Spot(3, 2), MonsterType.PinkSlime, Hero, null, MonsterGrade.Normal, 1));
            Assert.Equal(1.5, game.SecondsUntil(() => Vector2.Distance(Spot(3, 2), Arena.Monsters[^1].GetPos_Func()) < .1f), .1);
            // Removed so that the next way's check cannot be met by a minion already standing on
            // the spot.
            Arena.Monsters[^1].OnDeath_Immediately_Func();
        }));

    [Fact]
    public void AHiddenBossCannotBeHurtUntilItsLastSummonIsDead() => Face((game, boss) =>
    {
        var skill = Repeat(boss, WorldBossSkill_Hide_basic, new { count = 2, waitng = 99 });
        (int, bool) Exposure() => (boss.LossBy(() => boss.OnDamaged_Func(50, null)), Hero.targetClass.CheckTargetable_Func(boss));
        game.Until(() => Arena.Monsters.Count == 3);
        // Index 0 is the boss. Once this minion has left the list, the second one moves up to
        // index 1, which is why the same index is killed again below.
        Arena.Monsters[1].OnDeath_Func(null);
        game.Wait(3);
        Assert.Equal((0, false), Exposure());

        Arena.Monsters[1].OnDeath_Func(null);
        game.Until(() => skill.Phase == Phase.None, 3);
        Assert.Equal((50, true), Exposure());
    });

    [Fact]
    public void ABossEatsOneSmallMonsterAndItLeavesNoCoins() => Face((game, boss) =>
    {
        // The elite is the farthest ally from the boss, yet must be passed over for its grade.
        var elite = Arena.Dummy(3, 0, grade: MonsterGrade.Boss);
        Monster_Script[] snacks = [Dummy(2.6f, .4f), Dummy(2.4f, 0)];
        StandStill();
        boss.SetHealthPoint_Func(1000);
        Repeat(boss, WorldBossSkill_Eat_basic, new { area = 2, fVar1 = .25f, waitng = 99, targetTypeID = "Ally_Farthest" });
        game.Until(() => boss.HealthPoint > 1000);

        // A quarter of 8000 hit points is 2000, which lifts the boss from 1000 to 3000.
        Assert.Equal((3000, 1, true), (boss.HealthPoint, snacks.Count(snack => snack.IsAlive), elite.IsAlive));
        Assert.Equal(0, FieldItemControl_Manager.Instance.ItemNum);
    });

    [Fact]
    public void TheSparePatternsStrikeByTheirOwnFactorsAfterTheirOwnWaits() => Face((game, boss) =>
    {
        Pin(Player.Tables.skill.GetChapBossSkillData_Func(WorldBossSkill_Jump_basic)!, new { targetTypeID = "Enemy_Nearest" });
        (string Name, object Cells, int Blow, double Earliest, double Latest)[] cases =
        [
            ("swipe", new { damage = 1.5f, attackRange = 4.1f }, 150, 0, .1),
            ("swipe", new { attackRange = 3.9f }, 0, 0, 0),
            ("sweep", new { attackTime = .5f }, 0, 0, 0),
            ("shot", new { damage = 2.5f, waitTime = 2 }, 250, 2, 3.5),
            ("pierce", new { damage = .75f, waitTime = 2 }, 75, 2, 3.5),
            ("rush", new { damage = 1.75f, waitTime = 2, moveSpeed = 1 }, 175, 2.4, 3.1),
        ];
        // Boss and hero stand 4 apart, so a swipe with range 4.1 hits and one with 3.9 misses.
        Assert.All(cases, row =>
        {
            (Hero.Node.Position, boss.Node.Position) = (Spot(0, -2), Spot(0, 2));
            Hero.SetHealthPoint_Func(1000);
            var skill = SpareBossSkills.Build(row.Name);
            Pin(skill, row.Cells);
            Start(skill);
            var start = Time.Game;
            // A row that expects no blow runs out the 4 s here, skips the timing check and is
            // judged by its loss of 0 below.
            if (game.TryUntil(() => Hero.Lost() > 0, 4)) Assert.InRange(Time.Game - start, row.Earliest, row.Latest);
            // Two more seconds let a surplus blow show up in the total.
            game.Wait(2);
            skill.Deactivate_Func();
            // The name stands on both sides so that a failure tells which row it was.
            Assert.Equal((row.Name, row.Blow), (row.Name, Hero.Lost()));
        });

        // Marking two heroes takes .4 + .5 s, each dash half a second, and the pause between them .2 s.
        (Hero.Node.Position, Mate.Node.Position, boss.Node.Position) = (Spot(0, -2), Spot(2.5f, -2), Spot(0, 2));
        Voyage.Heroes.ForEach(hero => hero.SetHealthPoint_Func(1000));
        var cushion = (Skill_ChapBoss_Cushion_Script)SpareBossSkills.Build("cushion");
        (cushion.cushionInterval, cushion.targetingTime, cushion.moveSpeed) = (.2f, .5f, 2);
        // The factors differ by slot, 1.5 and then 2.5, so the losses of 150 and 250 tell which
        // dash struck whom.
        cushion.cushionDataArr = [.. cushion.cushionDataArr.Select((slot, i) => slot with { cushionDamage = 1.5f + i })];
        Start(cushion);
        AssertBlows(game, 150, .4 + .5 + .5);
        Assert.Equal(.2 + .5, game.SecondsUntil(() => Mate.Lost() > 0), .1);
        Assert.Equal(250, Mate.Lost());

        void Start(Skill_ChapBoss_Script skill)
        {
            skill.Init_Func();
            // The jump row only lends its target type and other cells; the skill's own fields were
            // pinned before.
            skill.Subscribed_ChapBoss_Func(boss, Player.Tables.skill.GetChapBossSkillData_Func(WorldBossSkill_Jump_basic)!, 99);
            skill.Activate_Func();
        }
    });

    [Fact]
    public void ABossIsNeverPushedAndFlinchesExceptInItsWindUp() => Face((game, boss) =>
    {
        // Two blows a second apart stretch the progress phase, so that it can be observed.
        var skill = Repeat(boss, WorldBossSkill_SpawnAttack_rocks, new { count = 2, fVar2 = 1 });
        foreach (var phase in (Phase[])[Phase.Prepare, Phase.Progress, Phase.None])
        {
            game.Until(() => skill.Phase == phase);
            // Flinching is barred in the wind-up alone, while a push must fail in all three
            // phases.
            Assert.Equal((phase == Phase.Prepare, false), (boss.IsDmgEvtCtrl_Func(Guard.Unflinch), boss.TryPush_Func(Spot(0, 0), 1)));
        }
    });

    private static void Face(Action<GameDriver, WorldBoss_Script> story) => SparInTwos(game =>
    {
        Pin((Define_CHAPTERBOSS_PATTERNDELAY, 1.25f));
        // Pinned before the boss is created, so that he starts with these values.
        Pin(Player.Tables.monster.GetWorldBossData_Func(MonsterType.Golem)!,
            new { healthPoint = 8000, attackDamage = 100, defencePoint = 0 });
        (Hero.Node.Position, Mate.Node.Position) = (Spot(0, -2), Spot(2.5f, -2));
        var boss = Arena.Boss();
        StandStill();
        story(game, boss);
    });

    /// <summary>Makes the row, with these cells and a wind-up of a quarter second, the boss's whole rotation.</summary>
    private static Skill_ChapBoss_Script Repeat(WorldBoss_Script boss, string key, object cells)
    {
        Pin(Player.Tables.skill.GetChapBossSkillData_Func(key)!, cells);
        boss.skillPatternClass.SetPatterns([new(key, float.MaxValue, skillDelay: 0)]);
        boss.OnActivatePattern_Func();
        var skill = boss.skillPatternClass.Patterns[0].Skill;
        // Set on the skill once it is in the rotation; the delay before the pattern leaves time
        // for this before the wind-up begins.
        skill.prepareAniData.duration = .25f;
        return skill;
    }

    /// <summary>
    /// Each gap runs from the blow before it, the first from the call itself, so game time spent
    /// between two calls shortens the next gap.
    /// </summary>
    private static void AssertBlows(GameDriver game, int damage, params double[] gaps) => Assert.All(gaps, gap =>
    {
        var lost = Hero.Lost();
        Assert.Equal(gap, game.SecondsUntil(() => Hero.Lost() > lost), .1);
        Assert.Equal(damage, Hero.Lost() - lost);
    });
}
