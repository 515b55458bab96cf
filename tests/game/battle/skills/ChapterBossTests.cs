/*
 * Plays the patterns of the chapter bosses in a driven game and checks what they do to the heroes,
 * to the boss and to the scene. Most tests run through InArena, which hands them the driver and a
 * new Arena; Face then enters a fight with two heroes and returns the boss, and Arena.Rehearse
 * starts one pattern by its key. Others let the boss run its own rotation through
 * OnActivatePattern_Func. Phase is the state of a single skill and Rotation that of the boss's
 * cycle, so a test must choose which of the two it waits for.
 */
using static Driftward.Game.GameDataKeys;
using Phase = Driftward.Game.Skill_ChapBoss_Script.PatternState;
using Rotation = Driftward.Game.WorldBoss_SkillPattern.PatternState;

namespace Driftward.Tests;

public class ChapterBossTests
{
    [Fact]
    public void EveryPatternOfTheTableTakesEffectReportsBackAndLeavesNothingBehind() => InArena((game, arena) =>
    {
        foreach (var row in GameData.Rows(WorldBossSkillRow.Schema, key => new WorldBossSkillData(key)))
        {
            var (boss, log) = (Face(arena), new FightLog(game));
            // The eating pattern needs prey in the field before it starts, and half health leaves
            // room for the heal it must report.
            if (row.SkillType == SkillType.ChapBoss_EatMonster) Arena.Dummy(3, 0);
            Arena.SetHealth(boss, .5f);
            Arena.Rehearse(boss, row.key);
            log.Watch(6);
            log.AssertSaw(row.SkillType switch
            {
                SkillType.ChapBoss_Jump => ["Aloft", "Hurt"],
                SkillType.ChapBoss_SpawnAttack => [row.strVar, "Hurt"],
                SkillType.ChapBoss_EatMonster => ["Aloft", "MonsterHeal"],
                SkillType.ChapBoss_HideAndSummons => ["Aloft", "Common_NonTargetableState"],
                _ => [],
            }, row.key);
            // Only the two summoning types may leave minions, as many as row.count says. Zero is
            // expected of the eating pattern, so its prey must not be among Minions either.
            var summons = row.SkillType is SkillType.ChapBoss_Summon or SkillType.ChapBoss_HideAndSummons ? row.count : 0;
            Assert.Equal(summons, Minions.Length);

            foreach (var minion in Minions) minion.OnDeath_Func(null);
            // A boss in hiding comes back once its summons are dead, so they are killed before
            // this wait. Collider and height are checked after it because both change during a
            // pattern.
            game.Until(() => boss.GetCurrentPatternState_Func() != Rotation.Proceeding, 5);
            Assert.True(boss.IsCollderEnable);
            Assert.Equal(boss.GetDefaultHeight_Func(), boss.ViewClass.GetBodyLocalPos_Func());
            arena.Leave();
            Assert.Empty(FightLog.Strays);
        }
    });

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void EveryPatternStrikesAndHealsByItsRowsAmounts(bool isFast) => InArena((game, arena) =>
    {
        UserSystem_Manager.Instance.battle.SetOption_SpeedDouble_Func(isFast);
        Assert.All(GameData.Rows(WorldBossSkillRow.Schema, key => new WorldBossSkillData(key)), row =>
        {
            // Both are of Grass.
            var (hero, boss, blows) = (Arena.Pin(arena.Enter(0, HeroType.Robin), 0, -2).Padded(), Arena.Boss(), new List<int>());
            // A hero who can't be pushed stays at his pinned spot, so one blow of a series doesn't
            // knock him away from the next.
            Abnormal_Script.Activate_DmgEvtCtrl_Func(hero, 0, new(isUnpushable: true));
            hero.Subscribe_OnDamagedValue_Func(blows.Add);
            if (row.SkillType == SkillType.ChapBoss_EatMonster) Arena.Dummy(3, 0);
            // From a single point of health, the share after the heal is practically the healed
            // share itself and can be compared with fVar1. Other patterns must leave it at about
            // 0.
            boss.SetHealthPoint_Func(1);
            Arena.Rehearse(boss, row.key);
            // The result is ignored on purpose: where no minion gets ready, the 9 seconds run out,
            // and the blows must have landed by then.
            game.TryUntil(() => Minions.Any(minion => !minion.OrderClass.IsOrderState), 9);

            var strikes = row.SkillType is SkillType.ChapBoss_Jump or SkillType.ChapBoss_SpawnAttack;
            // The cast cuts the product down: a rate of 1.5 and a damage of 101 make 151, and a
            // count of 3 expects 151 three times. For patterns that don't strike the list is
            // empty, so even one stray blow fails.
            Assert.Equal(Enumerable.Repeat((int)(row.attackRate * boss.Damage), strikes ? row.count : 0), blows);
            Assert.Equal(row.SkillType == SkillType.ChapBoss_EatMonster ? row.fVar1 : 0, boss.HealthPointPer, .001);
        });
    });

    [Theory]
    [InlineData(.2)]
    [InlineData(1.5)]
    public void ABossThatDiesFallingOrDuringItsWarningStillEndsTheStage(double seconds) => GameDriver.Play(Voyage.At(1, 1), game =>
    {
        game.Fight("Normal_01", "Boss_Golem");
        game.SlayUntil(() => Arena.Monsters is [WorldBoss_Script]);
        game.Wait(seconds);
        // Guards the scene itself: once the fight had begun, the death would be an ordinary one
        // and the test would prove nothing.
        Assert.False(Voyage.IsFighting);
        Arena.Monsters[0].OnDeath_Func(null);
        game.Until("Victory", 10);
    });

    [Fact]
    public void EveryPatternOutsideTheRotationsRunsThrough() => InArena((game, arena) =>
    {
        foreach (var name in SpareBossSkills.All.Keys)
        {
            var (boss, log) = (Face(arena), new FightLog(game));
            Arena.Pin(Arena.Heroes[0], -2, 1);
            var health = Arena.Heroes[0].HealthPoint;
            var skill = Arena.RehearseSpare(boss, name);
            // Marks hang below the skill's node or loose in the scene under "Ground". The array is
            // taken once, so the same marks are checked again after the pattern has ended.
            var marks = skill.Node.GetAllBelow<Visual>().Concat(Scenes.Active.Children.Where(IsLooseMark).SelectMany(Visuals)).ToArray();
            var wasMarked = game.TryUntil(() => marks.Any(mark => mark.IsActive), .5);
            log.Watch(4);

            Assert.Equal((name, Phase.None), (name, skill.Phase));
            // The name sits in both tuples so that a failure tells which pattern it was. Where
            // this hero stands, "sweep" must miss him and the others must hit.
            Assert.Equal((name, name != "sweep"), (name, Arena.Heroes[0].HealthPoint < health));
            Assert.Equal((name, name is not ("swipe" or "shot")), (name, wasMarked));
            Assert.DoesNotContain(marks, mark => mark.IsActive);
            skill.Deactivate_Func();
        }

        static bool IsLooseMark(Node node) => node.Name == "Ground";
        static IEnumerable<Visual> Visuals(Node node) => node.GetAllBelow<Visual>();
    });

    [Fact]
    public void EachBossGoesThroughItsWholeRotationAsItWeakens() => InArena((game, arena) =>
    {
        // OfType also drops nulls, which leaves only the monster types that have boss data.
        var rows =
            Every.Value<MonsterType>().Select(DataBase_Manager.Instance.monster.GetWorldBossData_Func).OfType<WorldBossData>().ToArray();
        // Lists are joined into strings to compare them by content; two bosses sharing a rotation
        // would lower the count.
        Assert.Equal(rows.Length, rows.DistinctBy(row => string.Join(' ', row.patternList)).Count());
        foreach (var row in rows)
        {
            var boss = Face(arena, row.monsterType);
            Arena.SetHealth(boss, .2f);
            boss.OnActivatePattern_Func();
            var unseen = boss.skillPatternClass.Patterns.Select(pattern => pattern.Skill).ToList();
            game.Until(() =>
            {
                unseen.RemoveAll(skill => skill.Phase != Phase.None);
                // A body above 10 means the boss is aloft, perhaps waiting for its summons to die.
                // Killing one per poll lets it come down and the rotation go on.
                if (boss.ViewClass.GetBodyLocalPos_Func() > 10) Minions.FirstOrDefault()?.OnDeath_Func(null);
                return unseen.Count == 0;
            }, 120, row.key);
        }
    });

    [Fact]
    public void GatesAndDelaysDecideTheOrderOfTheRotation() => InArena((game, arena) =>
    {
        var boss = Face(arena);
        const string any = WorldBossSkill_SpawnAttack_rocks;
        // The four entries share one key and differ only in their numbers, so they are told apart
        // by their skill objects.
        boss.skillPatternClass.SetPatterns([new(any, 1, 0), new(any, 1, 2), new(any, 1, -1), new(any, .5f, 1)]);
        Arena.SetHealth(boss, 1);
        boss.OnActivatePattern_Func();
        var skills = boss.skillPatternClass.Patterns.Select(pattern => pattern.Skill).ToList();
        // Waits for quiet before waiting for a start, so a pattern still running isn't counted
        // twice. Index 0 becomes 'A' and 3 becomes 'D'. It reads the captured variable skills,
        // which must be refilled after SetPatterns.
        char Next()
        {
            game.Until(() => skills.TrueForAll(skill => skill.Phase == Phase.None));
            game.Until(() => skills.Exists(skill => skill.Phase != Phase.None));
            return (char)('A' + skills.FindIndex(skill => skill.Phase != Phase.None));
        }

        // At full health the entry gated at .5 stays out of all six turns; with health lowered to
        // .5 it comes at once.
        Assert.Equal("ACAABA", new string([.. Enumerable.Range(0, 6).Select(_ => Next())]));
        Arena.SetHealth(boss, .5f);
        Assert.Equal('D', Next());

        game.Until(() => boss.GetCurrentPatternState_Func() == Rotation.WaitTime);
        Abnormal_Script.Activate_Stun_Func(boss, 5);
        game.Wait(4.9);
        // The freeze starts .1 seconds before the stun ends, so the boss is disabled without a gap
        // for 9.8 seconds, and the wait must not run out meanwhile.
        Abnormal_Script.Activate_Frozen_Func(boss, 5);
        game.Wait(4.9);
        Assert.Equal(Rotation.WaitTime, boss.GetCurrentPatternState_Func());

        Assert.Equal('A', Next());
        boss.skillPatternClass.SetPatterns([new(any, 1, 0), new(any, 1, 0)]);
        boss.OnActivatePattern_Func();
        skills = [.. boss.skillPatternClass.Patterns.Select(pattern => pattern.Skill)];
        Assert.Equal('A', Next());
    });

    [Fact]
    public void ABossThatDiesInAnyPatternCarriesNothingIntoTheNextFight() => InArena((game, arena) =>
    {
        string[] keys =
            [WorldBossSkill_Jump_triple, WorldBossSkill_Summon_basic, WorldBossSkill_Hide_basic, WorldBossSkill_SpawnAttack_fire];
        foreach (var key in keys)
        {
            var boss = Face(arena);
            // Its Boss grade keeps this dummy out of Minions, so the zero expected below is about
            // summons alone.
            Arena.Dummy(4, 4, grade: MonsterGrade.Boss);
            var skill = Arena.Rehearse(boss, key);
            game.Until(() => skill.Phase == Phase.Progress);
            game.Wait(key == WorldBossSkill_Hide_basic ? 1.8 : .4);
            // Summed as long because Sum over int throws on overflow.
            var health = Arena.Heroes.Sum(hero => (long)hero.HealthPoint);
            boss.OnDeath_Func(null);
            // Cleaning up hurries a boss that is still dying.
            boss.OnDeath_Immediately_Func();
            // Gives whatever the dead boss had under way time to land; the heroes' health must not
            // move.
            game.Wait(3);
            Assert.Equal(
                (key, Phase.None, 0, health), (key, skill.Phase, Minions.Length, Arena.Heroes.Sum(hero => (long)hero.HealthPoint)));
            Assert.DoesNotContain(FightLog.Strays, path => path.Contains("Warning"));

            // No new Enter here: the next boss takes up the same pattern in the same arena, where
            // leftovers of the first would disturb it.
            boss = Arena.Boss();
            skill = Arena.Rehearse(boss, key);
            game.Until(() => skill.Phase == Phase.Progress);
            game.Until(() =>
            {
                Minions.FirstOrDefault()?.OnDeath_Func(null);
                return boss.GetCurrentPatternState_Func() == Rotation.WaitTime;
            }, 15, key);
        }
    });

    [Fact]
    public void TheHiddenBossWaitsForSummonsStillToComeAndSummonsNobodyAfterAWipe() => InArena((game, arena) =>
    {
        var boss = Face(arena);
        var (skill, slain) = (Arena.Rehearse(boss, WorldBossSkill_Hide_basic), 0);
        game.Until(() => !boss.IsCollderEnable);
        // The condition also acts: each poll counts the minions present and kills them. It ends
        // when at least one has died and the boss has sunk below nine tenths of the field height.
        game.Until(() =>
        {
            slain += Minions.Length;
            foreach (var minion in Minions) minion.OnDeath_Func(null);
            return slain > 0 && boss.ViewClass.GetBodyLocalPos_Func() < DataBase_Manager.Instance.battle.characterMaxFieldHeight * .9f;
        });
        // Had the boss come down before its last summons arrived, slain would fall short of the
        // row's count.
        Assert.Equal(new WorldBossSkillData(WorldBossSkill_Hide_basic).count, slain);

        foreach (var key in (string[])[WorldBossSkill_Hide_basic, WorldBossSkill_Summon_basic])
        {
            skill = Arena.Rehearse(Face(arena), key);
            game.Until(() => skill.Phase != Phase.None);
            foreach (var hero in Arena.Heroes.ToArray()) hero.OnDeath_Func(null);
            game.Until(() => skill.Phase == Phase.None, 5);
            Assert.Empty(Minions);
        }
    });

    [Theory]
    [InlineData(0, 0, 5)]
    [InlineData(-90, 280, 2.5f)]
    [InlineData(45, 26.6f, 3.9375f)]
    public void TheLineWarningBendsItsDirectionToTheSlantedView(float direction, float angle, float stretch)
    {
        // The bend is no plain rotation: 45 comes out as 26.6, while the stretch drops from 5 at 0
        // to 2.5 at -90.
        Assert.Equal(angle, Skill_ChapBoss_Warning_Static_Line.GetModifyAngle_Func(direction), .001f);
        Assert.Equal(stretch, Skill_ChapBoss_Warning_Static_Line.GetModifyScale_Func(direction), .001f);
    }

    /// <summary>
    /// Builds a new array on every read, so callers can kill minions while looping over it, but
    /// must read it again to see later arrivals.
    /// </summary>
    private static Monster_Script[] Minions => [.. Arena.Monsters.Where(monster => monster.MonsterGrade == MonsterGrade.Normal)];

    /// <summary>
    /// Enter comes first because it brings the heroes that are then pinned at -1.5 and 1.5. Calling
    /// it again starts another fight, which keeps loop passes apart.
    /// </summary>
    private static WorldBoss_Script Face(Arena arena, MonsterType type = MonsterType.Golem)
    {
        arena.Enter(1, HeroType.Red, HeroType.Thebe);
        foreach (var (i, hero) in Arena.Heroes.Index()) Arena.MakeUnkillable(Arena.Pin(hero, i * 3 - 1.5f, -2));
        return Arena.Boss(type);
    }

    private static void InArena(Action<GameDriver, Arena> story) => GameDriver.Play(Arena.Setup, game => story(game, new Arena(game)));
}
