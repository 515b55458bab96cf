/*
 * Runs the skills of heroes in the arena and checks when they fire, whom they reach and what they
 * leave behind after a death, a replacement or a change of level. Most tests place heroes and
 * dummies by hand, cast through Arena.Cast or fill the gauge for automatic use, let game time pass
 * and then compare health, damage or statuses. The last tests turn to target searches and to the
 * begin and end conditions of drafted skills. Waiting times are part of the checks, as they decide
 * which phase of a skill is observed.
 */
using static Driftward.Game.HeroType;
using Guard = Driftward.Game.Abnormal_Function_DamageEventControl_Script.DamageEventControlType;
using Ranking = Driftward.Game.SkillData_FocusTarget_Character.TargetConditionType;

namespace Driftward.Tests;

public class HeroSkillRunTests
{
    /// <summary>
    /// A full gauge that stays full shows that automatic use has not fired. Once the dummy is moved
    /// to one unit away, the skill must start by itself within .15 seconds.
    /// </summary>
    [Fact]
    public void TheButtonNeedsAFullGaugeAndAutomaticUseRetriesUntilItsConditionsHold() => InArena(1, [Red], (game, red) =>
    {
        var skill = red.GetHeroActiveSkill_Func()!;
        var dummy = Arena.Dummy(3, 3);
        Arena.Pin(red, -3, -3).AddTarget_Func(dummy, true);
        Assert.False(skill.TryActivateManual_Func());

        red.ManaRegen_Func(1000);
        game.Tap("Auto");
        game.Wait(1);
        Assert.True(red.IsManaCharged_Func(), "Fired out of reach.");

        dummy.Node.Position = Arena.At(-2, -3);
        game.Wait(.15);
        Assert.True(skill.IsRunning);
        Assert.False(Arena.Cast(red), "One cast overlapped another.");
    });

    /// <summary>
    /// Each hindrance must hold a full gauge back for half a second, and lifting it must set the
    /// skill off soon after.
    /// </summary>
    [Fact]
    public void AutomaticUseWaitsForTheSwitchForTheFightAndForTheEndOfAWalk() => InArena(1, [Robin], (game, robin) =>
    {
        Arena.Dummy(3, 3);
        Abnormal_Script.Activate_Unattackable_Func(robin, 0);
        static void Play(bool isOn) =>
            Voyage.Router.SetState_Func(isOn ? FieldSystem_Manager.FieldState.Playing : FieldSystem_Manager.FieldState.Event);
        static void Auto(bool isOn) => UI_HeroSkillController_Manager.Instance.SetAutoToggle_Active_Func(isOn);
        (Action Hinder, Action Allow)[] cases =
        [
            (() => Auto(false), () => Auto(true)),
            (() => Play(false), () => Play(true)),
            (() => robin.SetOrder_MoveOverThere_Func(Arena.At(-3, 3)), robin.SetOrder_OrderCancel_Func),
        ];
        Assert.All(cases, each =>
        {
            each.Hinder();
            robin.ManaRegen_Func(1000);
            game.Wait(.5);
            Assert.True(robin.IsManaCharged_Func());
            each.Allow();
            game.Wait(.15);
            Assert.False(robin.IsManaCharged_Func());
            // Lets the cast finish before the next case fills the gauge again.
            game.Wait(2);
        });

        // The charge comes while the fight is halted, and the switch goes off before the fight
        // goes on. An attempt still waiting from then must not fire.
        Play(false);
        robin.ManaRegen_Func(1000);
        Auto(false);
        Play(true);
        game.Wait(.5);
        Assert.True(robin.IsManaCharged_Func(), "Retried after the switch was turned off.");
    });

    /// <summary>
    /// Goes through every hero type in parties of four, with no enemy on the field.
    /// </summary>
    [Fact]
    public void AutomaticUseWastesNoSkillOnAnEmptyFieldAndAHealthyParty() => GameDriver.Play(Arena.Setup, game =>
    {
        game.Record.userAdventureData.isIngameOption_AutoSkillUse = true;
        foreach (var party in Every.Value<HeroType>().Chunk(4))
        {
            new Arena(game).Enter(1, party);
            // Everybody is healed before the first gauge is filled; in a single loop a hero could
            // find a wounded friend and rightly fire.
            foreach (var hero in Arena.Heroes) Arena.SetHealth(hero, 1);
            foreach (var hero in Arena.Heroes) hero.ManaRegen_Func(1000);
            game.Wait(.5);
            Assert.All(Arena.Heroes, hero => Assert.True(hero.IsManaCharged_Func()));
        }
    });

    /// <summary>
    /// The nearer monster cannot be targeted: alone it makes the cast fail, and beside a second one
    /// it stays unhurt. Casting ends a walk, and an order given during the cast does not stop the
    /// blow.
    /// </summary>
    [Fact]
    public void NobodyCastsAtAnEnemyWhoIsOutOfReachAndNoOrderCutsACastShort() => InArena(1, [Red], (game, red) =>
    {
        Arena.Pin(red, 0, 0);
        var aloft = Arena.Dummy(1, 0);
        Abnormal_Script.Activate_Untargetable_Func(aloft, 99);
        Assert.False(Arena.Cast(red));

        var grounded = Arena.Dummy(2, 0);
        var health = grounded.HealthPoint;
        red.SetMoveState_Func(Arena.At(0, 3));
        Assert.True(Arena.Cast(red));
        Assert.False(red.IsMoveState);
        red.SetOrder_MoveOverThere_Func(Arena.At(-3, 0));
        game.Wait(1.5);

        Assert.Equal((health, true), (aloft.HealthPoint, grounded.HealthPoint < health));
    });

    /// <summary>
    /// Brunhild dies in the air, and for three seconds neither damage nor a zone may follow. A new
    /// Brunhild must then be able to cast and hit, which shows that nothing of the broken cast has
    /// stuck to the skill. Thebe is there so that one of the party is still alive.
    /// </summary>
    [Fact]
    public void ACasterWhoDiesInMidSkillLeavesACleanSkillForTheNextLife() => GameDriver.Play(Arena.Setup, game =>
    {
        var arena = new Arena(game);
        var brunhild = Arena.Pin(arena.Enter(2, Brunhild, Thebe), -3, -3);
        Arena.Pin(Arena.Heroes[1], -3, 0);
        var dummy = Arena.Dummy(3, 3);
        var health = dummy.HealthPoint;
        Arena.Cast(brunhild);
        // The collider goes off when she leaves the ground, so this waits for the flight and not
        // just for the cast.
        game.Until(() => !brunhild.IsCollderEnable);
        game.Wait(.3);
        brunhild.OnDeath_Func(null);
        game.Wait(3);
        Assert.Equal(health, dummy.HealthPoint);
        Assert.Empty(Zone_Script.ZoneClassList);

        brunhild = Arena.Pin(arena.Enter(2, Brunhild), -3, -3);
        dummy = Arena.Dummy(3, 3);
        Assert.True(Arena.Cast(brunhild));
        game.Until(() => dummy.HealthPoint < health, 4);

        var red = Arena.Pin(arena.Enter(1, Red, Thebe), 0, 0);
        Arena.Dummy(1, 0);
        var skill = red.GetHeroActiveSkill_Func()!;
        Assert.True(Arena.Cast(red));
        red.OnDeath_Func(null);
        // Checked without a step in between: death has to end the skill at once.
        Assert.False(skill.IsRunning);
    });

    /// <summary>
    /// The dead jumper's landing would add 100. The other flight lands on the bystander and adds 1,
    /// so a total of 1 means that one flight ended properly and the other not at all.
    /// </summary>
    [Fact]
    public void AFlightThatDeathCutsShortNeitherLandsNorEndsOthersStatuses() => InArena(1, [Red], (game, red) =>
    {
        Arena.Pin(red, -3, -3);
        var (jumper, bystander, lander) = (Arena.Dummy(0, 0), Arena.Dummy(3, 3), Arena.Dummy(-3, 3));
        var landings = 0;
        SkillData_Function_Jump.Jump_Func(jumper, Arena.At(2, 0), 2, 2, 1, _ => landings += 100, isWarningPrint: true);
        SkillData_Function_Jump.Jump_Func(lander, Arena.At(3, 3), 2, 1, 1, underfoot => landings += underfoot.Count, isWarningPrint: true);
        game.Wait(.5);
        jumper.OnDeath_Func(null);
        // Enough to take every pooled status that the flight gave back.
        var held = Enumerable.Range(0, 20).Select(_ => Abnormal_Script.Activate_Unattackable_Func(bystander, 99)).ToArray();
        game.Wait(3);
        SkillData_Function_Jump.DeactivateAll_Func();

        Assert.Equal(1, landings);
        Assert.All(held, status => Assert.True(status!.IsRunning));
        Assert.True(lander.IsCollderEnable);
    });

    /// <summary>
    /// The handler searches an empty spot in the middle of the splash. If both searches shared
    /// their list of results, the members after the first would go unhurt.
    /// </summary>
    [Fact]
    public void ASplashStrikesEveryMemberEvenWhenAHitRunsAnotherAreaQuery() => InArena(1, [Sigurd], (game, sigurd) =>
    {
        Arena.Pin(sigurd, -1, 0);
        Monster_Script[] crowd = [Arena.Dummy(.3f, 0), Arena.Dummy(1, .5f), Arena.Dummy(1, -.5f)];
        var (outside, health) = (Arena.Dummy(4, 4), crowd[0].HealthPoint);
        crowd[0].Subscribe_OnDamagedValue_Func(
            _ => SkillData_FocusTarget.TryGetEffectedTarget_Func(Arena.At(50, 50), 1, out List<IFieldSearchable> _));
        sigurd.Node.GetAllBelow<SkillData_Function_Deal>().Single().dealValueByAttackDamage = 2;
        Arena.Cast(sigurd);
        game.Wait(2);

        // Deal value 2 times the damage, less the defence, cut to a whole number. The dummies
        // start with equal health, so one reading serves for all.
        var expected = (int)((1 - outside.DefRate) * (2 * sigurd.Damage));
        Assert.All(crowd, monster => Assert.Equal(expected, health - monster.HealthPoint));
        Assert.Equal(health, outside.HealthPoint);
    });

    /// <summary>
    /// The higher level goes first, so that resistance left over from it would show at level 1.
    /// There the blow must be as hard after the cast as before, give or take 1 for rounding.
    /// </summary>
    [Fact]
    public void SacrificeDoesNotKeepTheResistanceOfAnEarlierHigherLevel() => GameDriver.Play(Arena.Setup, game =>
    {
        var arena = new Arena(game);
        foreach (var (level, least, most) in ((int, float, float)[])[(4, 0, .9f), (1, 1, 1)])
        {
            var hathor = Arena.Pin(arena.Enter(level, Hathor, Thebe), 0, 0);
            var dummy = Arena.Dummy(3, 3);
            hathor.OnDamaged_Func(200, dummy, 0f, out var plain);
            Arena.Cast(hathor);
            game.Wait(1.5);
            hathor.OnDamaged_Func(200, dummy, 0f, out var embraced);
            Assert.InRange(embraced, plain * least - 1, plain * most + 1);
        }
    });

    /// <summary>
    /// With three heroes Red has three helpings of the bonus, which gives the size of one; each
    /// death must take one away. Meteus gains .05 with every cast until .25 is reached, so the
    /// sixth cast changes nothing.
    /// </summary>
    [Fact]
    public void FriendshipFollowsTheHeadCountAndMeteusBuildsUpToHisLimit() => GameDriver.Play(Arena.Setup, game =>
    {
        var arena = new Arena(game);
        var red = arena.Enter(1, Red, Thebe, Nana);
        var plain = arena.Owned(Red).GetDmg_Func(UserData_Hero.StatType.Total);
        var gain = (red.Damage - plain) / 3f;
        // A helping must exceed the tolerance of 1 on either side, or neighbouring head counts
        // could not be told apart.
        Assert.True(gain > 2);
        Arena.Heroes[2].OnDeath_Func(null);
        Assert.InRange(red.Damage, plain + 2 * gain - 1, plain + 2 * gain + 1);
        Arena.Heroes[1].OnDeath_Func(null);
        Assert.InRange(red.Damage, plain + gain - 1, plain + gain + 1);

        var meteus = Arena.Pin(arena.Enter(2, Meteus), -2, -2);
        Arena.Dummy(1, 1);
        var star = meteus.Node.GetAllBelow<SkillData_Function_Abnormal_Meteus_Psv>().Single();
        (star.increaseDmgPer, star.totalIncreaseDmgPer) = (.05f, .25f);
        plain = meteus.Damage;
        foreach (var share in (float[])[1.05f, 1.1f, 1.15f, 1.2f, 1.25f, 1.25f])
        {
            Arena.Cast(meteus);
            game.Wait(1.5);
            Assert.InRange(meteus.Damage, plain * share - 1, plain * share + 1);
        }
    });

    /// <summary>
    /// Every shot has to hit exactly twice, whether the monster is near the edge of the field or
    /// right below the hero.
    /// </summary>
    [Fact]
    public void PiercingShotsHitAsOftenAtTheShoreAndAtTheHerosFeetAsAnywhere() => GameDriver.Play(Arena.Setup, game => Assert.All(
        from type in (HeroType[])[Robin, Kiba]
        from spot in (Vector2[])[new(0, 4.5f), new(4.2f, 0), new(-3.7f, -2.3f), new(0, -.9f)]
        select (type, spot), each =>
        {
            var hero = Arena.Pin(new Arena(game).Enter(1, each.type), 0, 0);
            var (dummy, hits) = (Arena.Dummy(each.spot.X, each.spot.Y), 0);
            dummy.Subscribe_OnDamagedValue_Func(_ => hits++);
            Arena.Cast(hero);
            game.Wait(3);
            Assert.Equal(2, hits);
        }));

    /// <summary>
    /// Thebe's later taunt replaces Red's, and when its two seconds are over the monster is free,
    /// although Red's nine would still be running.
    /// </summary>
    [Fact]
    public void TheNewerTauntTakesOverAndEndsWithItsTaunter() => InArena(1, [Red, Thebe, Nana], (game, red) =>
    {
        var (thebe, nana, monster) = (Arena.Heroes[1], Arena.Heroes[2], Arena.Spawn(0, 3));
        foreach (var character in Character_Script.CharClassList) Arena.MakeUnkillable(character);
        Abnormal_Script.Activate_Provoke_Func(red, monster, 9);
        Assert.True(monster.IsMoveState);
        Abnormal_Script.Activate_Provoke_Func(thebe, monster, 2);
        Assert.Same(thebe, monster.Target());
        Assert.True(UI_Abnormal_Manager.Instance.IsElemActivate_Func(monster));
        game.Wait(2.1);
        Assert.False(monster.IsAbnormalState_Func(AbnormalType.Common_Provoke));

        // A range of 0 keeps the crow from provoking by itself; the taunt is given by hand below.
        var crow = Arena.Summon(nana, new SkillData_Abnormal_Summon_ScareCrow { hpPer = 999, provokeRange = 0 }, Arena.At(0, 0));
        (IFieldSearchable, Action)[] ends = [(crow, () => crow.Finished_Func()), (red, () => red.OnDeath_Func(null))];
        foreach (var (taunter, end) in ends)
        {
            Abnormal_Script.Activate_Provoke_Func(taunter, monster, 9);
            Assert.Same(taunter, monster.Target());
            end();
            // After the crow is gone the monster has to turn back to a hero within a second.
            game.Until(() => monster.Target() is Hero_Script, 1);
        }
    });

    /// <summary>
    /// The spirit is summoned first and the shield cast twice. One unit without a shield mark and
    /// one with it must remain; a kept old shield would add another true.
    /// </summary>
    [Fact]
    public void ANewShieldReplacesTheOldOneAlsoUnderASpirit() => InArena(1, [Thebe, Horus], (game, thebe) =>
    {
        Arena.Summon(thebe, new SkillData_Abnormal_Summon_FireSpirit(), Arena.At(0, 0));
        for (var cast = 0; cast < 2; cast++)
        {
            Assert.True(Arena.Cast(thebe));
            game.Wait(1.2);
        }

        var units = Abnormal_Script.AbnormalClassList.OfType<Abnormal_Summon_Script>().Where(unit => unit.IsAlive_Func());
        Assert.Equal([false, true], units.Select(unit => unit.IsShield));
    });

    /// <summary>
    /// The two monsters start almost on top of each other and get two seconds to move apart. An
    /// attack on one must still hurt the other.
    /// </summary>
    [Fact]
    public void TheSmallBurstReachesAMonsterThatHasMadeRoomForItsTarget() => InArena(1, [Horus], (game, horus) =>
    {
        Arena.Pin(horus, -3.5f, 0);
        Monster_Script[] pair = [Arena.Dummy(0, 0), Arena.Dummy(0, .1f)];
        game.Wait(2);
        int health = pair[1].HealthPoint;
        horus.AddTarget_Func(pair[0], true);
        Assert.True(horus.attackClass.TryAttack_Func(pair[0]));
        game.Until(() => pair[1].HealthPoint < health, 2);
    });

    /// <summary>
    /// The damage rises within 11 seconds and falls again within 6. After the stage timer jumps by
    /// 60 seconds the next rise must keep to the same limit, so it may not wait for the timer to
    /// catch up.
    /// </summary>
    [Fact]
    public void HorusKeepsFlaringWhenABossFightWindsTheTimerBack() => InArena(2, [Horus], (game, horus) =>
    {
        var plain = horus.Damage;
        game.Until(() => horus.Damage > plain, 11);
        game.Until(() => horus.Damage == plain, 6);
        Voyage.Stage.SetTimer_Func(Voyage.Stage.StageTimer + 60);
        game.Until(() => horus.Damage > plain, 11);
    });

    /// <summary>
    /// One poison starts at each of 150 steps, so they begin at many different points between two
    /// beats. The speed of 1.6 changes how the steps fall on the beats of one second. Each poison
    /// must still deal 4 × the dummy's damage, with none lost or doubled.
    /// </summary>
    [Theory]
    [InlineData(1)]
    [InlineData(1.6f)]
    public void PoisonsThatComeAtAnyMomentEachDealTheirWhole(float speed) => InArena(1, [Robin], (game, robin) =>
    {
        Pinning.Pin((GameDataKeys.Define_POISON_INTERVAL, 1));
        Arena.Pin(robin, -3, -3);
        Time.Scale = speed;
        var dummy = Arena.Dummy(0, 0).Padded();
        var health = dummy.HealthPoint;
        for (var step = 0; step < 150; step++)
        {
            Abnormal_Script.Activate_Poison_Func(dummy, damagePer: 4, durationTime: 4);
            game.Step();
        }

        // Outlasts the poison that came last.
        game.Wait(5);
        Assert.Equal(150 * 4 * dummy.Damage, health - dummy.HealthPoint);
    });

    /// <summary>
    /// By distance the monsters tie in pairs, 1 with 2 and 0 with 3. Nearest keeps the list's order
    /// in a tie, while Farthest and MinHp take the later one first. A count of 0 means no limit,
    /// and All ignores the count. Monster 3, set to a health of 2, is not among the MinHp results.
    /// </summary>
    [Fact]
    public void RankedSearchesOrderTheirTiesAndLeaveOutTheExcluded() => InArena(1, [Red], (game, red) =>
    {
        Monster_Script[] all = [Arena.Dummy(3, 0), Arena.Dummy(1, 0), Arena.Dummy(-1, 0), Arena.Dummy(-3, 0)];
        foreach (var (monster, health) in all.Zip((float[])[1, .4f, .4f, 2])) Arena.SetHealth(monster, health);
        // Turns the monsters found into their places in the list. The default of -1 gives null and
        // so excludes nobody.
        int[] Find(Ranking ranking, int count, int excluded = -1) => Array.ConvertAll(
            SkillData_FocusTarget_Character.GetCharClassArr_Func(
                Arena.At(0, 0), CharacterType.Monster, ranking, count, all.ElementAtOrDefault(excluded))!,
            found => Array.IndexOf(all, found));

        Assert.Equal([1, 2], Find(Ranking.Nearest, 2));
        Assert.Equal([2, 0, 3], Find(Ranking.Nearest, 0, excluded: 1));
        Assert.Equal([3], Find(Ranking.Farthest, 1));
        Assert.Equal([2, 1, 0], Find(Ranking.MinHp, 9));
        Assert.Equal([0, 1, 2, 3], Find(Ranking.Random, 9).Order());
        Assert.Equal([0, 1, 3], Find(Ranking.All, 1, excluded: 2));
        // With the only hero excluded the result is empty, not null.
        Assert.Empty(SkillData_FocusTarget_Character.GetCharClassArr_Func(default, CharacterType.Hero, Ranking.Stronger, 1, red)!);
    });

    /// <summary>
    /// The later field lies higher in the world, so a mix-up of positions within the field and in
    /// the world would show.
    /// </summary>
    [Fact]
    public void ShotsThatReachOnStayOnTheLineOfFireInALaterField() => GameDriver.Play(Voyage.At(1, 1), game =>
    {
        game.Fight("Normal_01", "Normal_01");
        game.SlayUntil(() => Voyage.IsFighting && Arena.At(0, 0).Y > 0);
        var hero = Arena.Pin(Arena.Heroes[0], -2, -1);
        var dummy = Arena.Dummy(1, 1);
        // Nearer to the hero than the target and on the other side, so that aiming at the nearest
        // would give a wrong line.
        Arena.Dummy(-3, -1);
        hero.ClearTarget_Func();
        hero.AddTarget_Func(dummy, true);
        var (start, field) = (hero.GetBonePos_Func(BoneType.FirePos), Voyage.Router.GetFieldSizeData_Func());
        var line = (dummy.GetBonePos_Func(BoneType.Hitted) - start).Normalized();
        Vector2 Aim(SkillData_FocusTarget_Location.ReachType reach) =>
            new SkillData_FocusTarget_Location_Targeted
            {
                reachType = reach, startPosOffsetCharBone = BoneType.FirePos,
            }.GetTargetPosArr_Func(hero)[0];

        var edge = Aim(SkillData_FocusTarget_Location.ReachType.FieldEdge);
        Assert.Equal(field.fieldSizeMax.X, edge.X, .01f);
        // A cross product of zero means that the point lies on the line of fire. FieldOut goes 100
        // units along the same line.
        Assert.Equal(0, line.Cross(edge - start), .01f);
        Assert.Equal(0, Vector2.Distance(start + line * 100, Aim(SkillData_FocusTarget_Location.ReachType.FieldOut)), .01f);
    });

    /// <summary>
    /// The stun must be there right after Subscribed_Func, with no step of the game between, so the
    /// health condition has to be ready by then.
    /// </summary>
    [Fact]
    public void InTheLobbyASkillThatFiresAsItIsBoundFindsItsConditionsReady() => GameDriver.Play(Arena.Setup, game =>
    {
        game.Until(() => Voyage.Router.GetFieldState == FieldSystem_Manager.FieldState.Playing && Voyage.Heroes.Count > 0);
        var (hero, s) = (Voyage.Heroes[0], new SkillDraft(SkillType.Friendship, 1));
        var healthy = new SkillData_ActivateCondition_HpCondition { valueConditionData = new() { compareType = CompareType.Over } };
        var skill = s.When(s.Part(new SkillData_BeginCondition_ByCall())).If(healthy).On(s.Self(), [s.Stun(5)]).BuildPassive();

        skill.Get<Skill_Hero_Script>()!.Init_Func();
        skill.Get<Skill_Hero_Script>()!.Subscribed_Func(hero);
        Assert.True(hero.IsAbnormalState_Func(AbnormalType.Stun));
    });

    /// <summary>
    /// The cooldown fires at 2 seconds and the duration holds the skill open until 4, so it is
    /// still running at 3.9 and over at 8.9, with no second gain. After the restart 1.5 of the 2
    /// seconds are credited, so it fires after .5 and is still running at 1.5.
    /// </summary>
    [Fact]
    public void ACoolDownFiresOnceAndADurationHoldsTheEndBack() => InArena(1, [Red], (game, red) =>
    {
        var s = new SkillDraft(SkillType.Friendship, 1);
        var coolDown = s.Part(new SkillData_BeginCondition_CheckCoolTimeDone { coolTime = 2 });
        var skill = s.When(coolDown).Strikes().On(s.Self(), [s.Part(new SkillData_Function_ManaHeal { manaHealValue = 10 })])
            .BuildPassive().Get<Skill_Hero_Script>()!;
        skill.endConditionClass = s.Part(new SkillData_EndCondition_Duration { durationTime = 2 });
        skill.Init_Func();
        skill.Subscribed_Func(Arena.Pin(red, 0, 0));
        (float, bool) After(double seconds)
        {
            game.Wait(seconds);
            return (red.manaClass.CurrentMana, red.IsDmgEvtCtrl_Func(Guard.Unflinch));
        }

        Assert.Equal((0, false), After(1.9));
        Assert.Equal((10, true), After(2));
        Assert.Equal((10, false), After(5));
        coolDown.Activate_Func();
        coolDown.AddCoolTime_Func(1.5f);
        Assert.Equal((20, true), After(1.5));
    });

    /// <summary>
    /// Enters the party at the given skill level and hands the story its first hero; the others are
    /// reached through Arena.Heroes.
    /// </summary>
    private static void InArena(int level, HeroType[] party, Action<GameDriver, Hero_Script> story) =>
        GameDriver.Play(Arena.Setup, game => story(game, new Arena(game).Enter(level, party)));
}
