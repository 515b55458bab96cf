/*
 * Checks the normal attack from the swing's start to its damage: amount, critical chance,
 * interval, projectile, and where the attacker stands. Spar sets up a battle whose fighters wait
 * on hold, and its second lambda pins the table values that the expected numbers rest on. Strike
 * then makes a fighter attack once and gives the health lost, while tests of timing or flight call
 * TryAttack_Func themselves. Time passes only as the driver steps the game, so a condition must be
 * waited for through it.
 */
using static Driftward.Game.DamagePrintType;
using static Driftward.Tests.Pinning;
using static Driftward.Tests.Sparring;

namespace Driftward.Tests;

/// <summary>What a normal attack deals, and how often.</summary>
public sealed class BlowTests
{
    /// <summary>
    /// The numbers start from 200 damage. Red's element adds a quarter and the slime's armour takes
    /// a quarter, with fractions dropped: 200, 250, 187. A critical is 1.75 times as much: 350,
    /// 437, 327. With two hits a clip, each deals half: 100, 125, 93. Robin gets no bonus for its
    /// element: 200, 150. The buff of 2 triples the damage: 600, 750, 562.
    /// </summary>
    [Theory]
    [InlineData(HeroType.Red, 1, 187, 327, 562)]
    [InlineData(HeroType.Red, 2, 93, 163, 281)]
    [InlineData(HeroType.Robin, 1, 150, 262, 450)]
    [InlineData(HeroType.Robin, 2, 75, 131, 225)]
    public void ABlowDealsItsShareOfTheDamageAndACriticalOneMore(HeroType type, int hitsAClip, int plain, int critical, int buffed) =>
        Spar([type], game =>
        {
            var (slime, reported, kills) = (Dummy(0), new List<int>(), 0);
            Hero.Subscribe_NormalHitTheTarget_Func(reported.Add);
            Hero.Subscribe_KillByNormalAtk_Func(() => kills++);

            // Tuples are evaluated from left to right, so LastPrint reads the number that this
            // very Strike put up.
            Assert.Equal((plain, (NormalHit, $"{plain}")), (Strike(game, Hero, slime), LastPrint()));
            Hero.Change(CharStatType.CritPer, 1);
            Assert.Equal((critical, (CriticalHit, $"{critical}")), (Strike(game, Hero, slime), LastPrint()));
            // Takes the certain critical back, so that the next blow shows the damage buff alone.
            Hero.Change(CharStatType.CritPer, -1);
            Hero.Change(CharStatType.Damage, 2);
            Assert.Equal(buffed, Strike(game, Hero, slime));
            Assert.Equal([plain, critical, buffed], reported);
            // Three blows at 40 mana each, and no kill reported for a target that survived them.
            Assert.Equal((0, 120), (kills, Hero.manaClass.CurrentMana));

            Assert.Equal(50, Strike(game, slime, Hero));
            slime.SetHealthPoint_Func(1);
            Strike(game, Hero, slime);
            Assert.Equal(1, kills);
        },
        record =>
        {
            PinRoundNumbers(record);
            Pin(Player.Tables.hero.GetHeroData_Func(type), new { normalAttackCount = hitsAClip });
        });

    [Fact]
    public void CriticalsComeAtTheirChanceAndGrowWithBothDamageAndCriticalDamage() => SparInRoundNumbers(game =>
    {
        Hero.Change(CharStatType.CritPer, .25f);
        Hero.Change(CharStatType.CritDmg, 1);
        Hero.Change(CharStatType.Damage, .5f);

        // Each roll is counted by its pair of outcome and damage. With the changes above, 200
        // becomes 300, and the critical factor of 1.75 doubles to 3.5, which gives 1050.
        var rolls = Enumerable.Range(0, 4000).CountBy(_ => (Hero.TryGetCritDmg_Func(out var damage), damage)).ToDictionary();

        Assert.Equal([(false, 300), (true, 1050)], rolls.Keys.Order());
        // A quarter of 4000 is 1000, with a standard deviation of about 27, so the range leaves
        // chance more than three deviations on either side.
        Assert.InRange(rolls[(true, 1050)], 900, 1100);
    });

    [Fact]
    public void TheFirstSwingComesAtOnceAndEachLaterOneAnIntervalAfterTheLastHit() => SparInRoundNumbers(game =>
    {
        var slime = Dummy(0);
        Assert.True(slime.attackClass.CheckAttackIntervalReady_Func());
        // Measures from the hit, not from the swing's start: Strike returns once health has
        // dropped, and TryAttack_Func is then tried until it accepts a new swing.
        double Rest(Character_Script attacker, Character_Script target)
        {
            Strike(game, attacker, target);
            var hitTime = Time.Game;
            game.Until(() => attacker.attackClass.TryAttack_Func(target), 5);
            return Time.Game - hitTime;
        }

        Assert.Equal(3, Rest(slime, Hero), .05);
        Assert.Equal(2, Rest(Hero, slime), .05);
        // Changes add up and divide the interval: 2 seconds become 2 / (1 + 1) = 1 here, and 2 /
        // (1 + 1 + 18) = .1 further down.
        Hero.Change(CharStatType.AttackInterval, 1);
        Assert.Equal(1, Rest(Hero, slime), .05);

        // Were the clip not sped up to fit a tenth of a second, it would hold the hero to about two blows a second.
        Pin((GameDataKeys.Define_MAX_ATTACKSPEED, 20));
        Hero.Change(CharStatType.AttackInterval, 18);
        // Releases the hero from hold, so that it fights by itself during the wait.
        Hero.SetOrder_OrderCancel_Func();
        // Loss divided by 187 counts the plain blows. Three seconds at a tenth of a second allow
        // 30, while two blows a second would give only about 6.
        Assert.InRange(slime.LossBy(() => game.Wait(3)) / 187, 14, 30);
    });

    [Fact]
    public void AShooterShootsWhatItsRowSaysUnlessAStatusChangesIt() => Spar([HeroType.Robin], game =>
    {
        var bee = Dummy(0, 0, MonsterType.Bee).Padded();
        ProjectileType Shot(Character_Script shooter, Character_Script target)
        {
            // Clears shots still in flight, so that the first in the list is the one fired next.
            Projectile_Script.DeactivateAll_Func();
            game.Until(() => shooter.attackClass.TryAttack_Func(target), 5);
            game.Until(() => Projectile_Script.ProjectileClassList.Count > 0, 2);
            return Projectile_Script.ProjectileClassList[0].projectileType;
        }

        Assert.Equal((ProjectileType.Dragon_Elite, ProjectileType.Golem_Grass_Elite), (Shot(Hero, bee), Shot(bee, Hero)));
        Hero.Give<Abnormal_Function_ChangeProjectile>(change => change.projectileType = ProjectileType.Kiba);
        Assert.Equal(ProjectileType.Kiba, Shot(Hero, bee));
    },
    _ =>
    {
        Pin(Player.Tables.hero.GetHeroData_Func(HeroType.Robin), new { projectileType = ProjectileType.Dragon_Elite });
        Pin(Player.Tables.monster.GetMonsterData_Func(MonsterType.Bee, MonsterGrade.Normal),
            new { projectileType = ProjectileType.Golem_Grass_Elite });
    });

    [Fact]
    public void AnArrowWhoseTargetIsGoneFliesToWhereItStoodAtFullStrength() => Spar([HeroType.Robin], game =>
    {
        var gone = Dummy(0);
        Hero.attackClass.TryAttack_Func(gone);
        // The target goes after the swing has begun and before the arrow lands; the heir then
        // takes the same spot and is hit in its place.
        gone.OnDeath_Immediately_Func();
        var heir = Dummy(0);
        game.Until(() => heir.Lost() > 0, 2);

        Assert.Equal((150, 40), (heir.Lost(), Hero.manaClass.CurrentMana));
    }, PinRoundNumbers);

    [Fact]
    public void NoSwingBeginsForTheDisarmedOrAtTheUnhittable() => SparInRoundNumbers(game =>
    {
        var (disarmed, ghost) = (Dummy(0), Dummy(0));
        Abnormal_Script.Activate_Unattackable_Func(disarmed, 9);
        ghost.Give<Abnormal_Function_Unhittable_Script>(_ => { });

        Assert.False(disarmed.attackClass.TryAttack_Func(Hero));
        Assert.False(Hero.attackClass.TryAttack_Func(ghost));
        // Both statuses work one way only: the disarmed can still be attacked, and the unhittable
        // can still attack.
        Assert.True(Hero.attackClass.TryAttack_Func(disarmed) && ghost.attackClass.TryAttack_Func(Hero));
    });

    [Fact]
    public void AHeroWhoWalksUpFallsBackOrGoesToTheSideAsItsRowSays() => Spar([HeroType.Robin, HeroType.Red], game =>
    {
        var slime = Dummy(0);
        Vector2 Goal(Hero_Script hero)
        {
            Arena.Pin(hero, -.75f, -1).SetMoveState_Func(slime);
            hero.moveClass.Move_Func();
            return hero.moveClass.ArrivePos - Spot(0, 0);
        }

        Battle.battleAngle = 10;
        // The hero starts 1.25 from the slime, at (-.75, -1), and its goal is 1.5 times as far
        // along the same line. Falling back thus keeps the direction and changes just the
        // distance.
        Assert.InRange(Vector2.Distance(new(-1.125f, -1.5f), Goal(Voyage.Heroes[0])), 0, .01);
        // Red begins at the same place but goes out to the slime's left, from -.75 to about -2.2.
        Assert.InRange(Goal(Voyage.Heroes[1]).X, -2.25, -2.2);
    },
    record =>
    {
        PinRoundNumbers(record);
        Pin(Player.Tables.hero.GetHeroData_Func(HeroType.Robin), new { isFallBackAttackRange = true, isStandingToNextSide = false });
        Pin(Player.Tables.hero.GetHeroData_Func(HeroType.Red), new { isFallBackAttackRange = false, isStandingToNextSide = true });
    });

    /// <summary>Has one who is on hold make a single attack, and gives what it took off.</summary>
    private static int Strike(GameDriver game, Character_Script attacker, Character_Script target) => target.LossBy(() =>
    {
        // Health is read before the swing, and the second wait ends at the first drop, so of a
        // clip with two hits only the first is waited for. TryAttack_Func refuses until the
        // interval is over, which is why it is tried for up to 5 seconds.
        var before = target.HealthPoint;
        attacker.AddTarget_Func(target, isInsertForced: true);
        game.Until(() => attacker.attackClass.TryAttack_Func(target), 5);
        game.Until(() => target.HealthPoint < before, 2);
    });
}
