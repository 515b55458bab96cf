/*
 * Plays stages in the running game and checks how they are won, lost, left and steered by taps. A
 * test gives GameDriver.Play a setup and a script; Fight or SetOut from Voyage rewrites the level
 * designs of the current stage and leaves the lobby. Until, Wait, Step and SlayUntil then move the
 * game on, and the assertions read its state in between. Router, Stage, Heroes and Monsters fetch
 * from the game's managers at the moment of reading, so a value needed for a later comparison must
 * be stored before the game moves on.
 */
using static Driftward.Game.StageSystem_Manager;
using static Driftward.Tests.Voyage;
using FieldEvent = Driftward.Game.FieldSystem_Manager.FieldEvent;

namespace Driftward.Tests;

public class StageTests
{
    [Fact]
    public void FourHeroesFightThreeFieldsCrossTheBridgesAndWin() => GameDriver.Play(At(1, 1), game =>
    {
        // The subscriptions come before Fight, because the first Enter is raised while Fight is
        // still waiting for the battle to begin.
        var events = new List<FieldEvent>();
        Router.Subscribe_FieldEvent_Func(events.Add);
        // Seven events are expected, one Enter and twice Clear, Exit and Enter, and each adds the
        // design of that moment. Distinct later reduces the seven entries to the three designs in
        // the order of their first appearance.
        var designs = new List<MainLdData>();
        Router.Subscribe_FieldEvent_Func(_ => designs.Add(Stage.CurrentStageFieldClass!.GetMainLdData_Func()));
        int stageEntries = 0;
        Router.Subscribe_StageEvent_Func(_ => stageEntries++);
        game.Fight("Normal_02", "Normal_06", "Normal_05");
        Assert.Equal(Heroes.MaxBy(hero => hero.GetHeroPower), Router.GetStrongerHeroClass_Func(0));
        Assert.All(Heroes, (hero, slot) =>
            Assert.InRange(Vector2.Distance(Stage.CurrentStageFieldClass!.GetHeroSpawnPos_Func(slot), hero.GetPos_Func()), 0, .6));
        game.Until("Victory", 120);

        FieldEvent[] change = [FieldEvent.Clear, FieldEvent.Exit, FieldEvent.Enter];
        Assert.Equal([FieldEvent.Enter, .. change, .. change], events);
        Assert.Equal(new[] { "Normal_02", "Normal_06", "Normal_05" }.Select(Player.Tables.levelDesign.GetMainLd_Func), designs.Distinct());
        Assert.Equal(1, stageEntries);
        Assert.Equal(30, Router.GetFieldCenterPos_Func().Y);
        Assert.All(Heroes, hero => Assert.True(Router.GetFieldSizeData_Func().CheckInside_Func(hero.GetPos_Func())));
        // The party set out at stage 1, so a saved 2 shows that the victory was written to the
        // save and not just to the live record.
        Assert.Equal(2, game.Saved.userAdventureData.currentStageID);
    });

    [Fact]
    public void TheWalkReachesTheNextFieldFromTheFarCornerOfEveryIsland() => GameDriver.Play(At(1, 1), game =>
    {
        // Designs that share a view node stand on the same island, so one design per node name is
        // enough.
        string[] islands =
        [
            .. LevelDesigns.All.Where(design => design.stageType == StageFieldType.Normal)
                .DistinctBy(design => design.viewClass.Sample.Node.Name).Select(design => design.name),
        ];
        // The first island is added again at the end, so that the last one also has a next field
        // to walk to: with three islands there are four fields and three walks.
        game.Fight([.. islands, islands[0]]);
        foreach (string island in islands)
        {
            // A stage is lost when its clock runs out, so the clock is set anew on each island of
            // this long chain.
            Stage.SetTimer_Func(90);
            game.SlayUntil(() => !IsFighting);
            // Read after the clear and before the walk, so this is the centre of the island that
            // is about to be left.
            var centre = Router.GetFieldCenterPos_Func();
            game.Wait(1.9);
            // The integer division puts heroes 0 and 1 at -2.4 and heroes 2 and 3 at -3.4 below
            // the centre, with even slots on the left and odd ones on the right.
            foreach (var (i, hero) in Heroes.Index()) hero.Node.Position = centre + new Vector2(i % 2 == 0 ? -3.8f : 3.8f, -2.4f - i / 2);
            game.Wait(3);

            Assert.All(
                Heroes, hero => Assert.True(Router.GetFieldSizeData_Func().CheckInside_Func(hero.GetPos_Func()), $"Left on {island}."));
            game.Until(() => IsFighting);
        }
    });

    [Fact]
    public void ThePartyHurriesForTheWalkAndAHeroWhoMissesItIsNotLeftInTheSea() => GameDriver.Play(At(1, 1), game =>
    {
        game.Fight("Normal_01", "Normal_01");
        // Measured in battle as the normal pace. It is hero 1 who is measured, because hero 0 is
        // about to be stopped.
        float pace = Heroes[1].MoveSpeed;
        game.SlayUntil(() => !IsFighting);
        game.Wait(2.2);
        Assert.Equal(2.5f * pace, Heroes[1].MoveSpeed);
        // Frozen and without speed, this hero can't make the crossing on his own feet. When the
        // next fight begins he must nevertheless stand on a valid point of the navigation map.
        Abnormal_Script.Activate_Frozen_Func(Heroes[0], 10);
        Heroes[0].SetMoveSpeed_Func(0);
        game.Until(() => IsFighting);

        Assert.True(Router.GetNavMapClass_Func().CheckPointIsValid_Func(Heroes[0].GetPos_Func()));
        // The normal pace may return a moment after the fight begins, so a short wait comes before
        // the comparison.
        game.Wait(.1);
        Assert.Equal(pace, Heroes[1].MoveSpeed);
    });

    [Theory]
    [InlineData("time-out")]
    [InlineData("surrender")]
    [InlineData("wipe")]
    public void AStageIsLostBy(string cause) => GameDriver.Play(At(1, 1), game =>
    {
        game.Fight("Normal_01");
        var standing = new List<int>();
        Stage.Subscribe_ActiveHeroNum_Func(standing.Add);
        // The slice is a copy, so the loop is not disturbed when the dead leave the hero list. One
        // hero stays up, which must keep the fight going whatever the cause under test.
        foreach (var hero in Heroes[1..]) hero.OnDeath_Func(null);
        Assert.True(IsFighting);
        Assert.Equal([3, 2, 1], standing);
        if (cause == "time-out") Stage.SetTimer_Func(.1f);
        else if (cause == "surrender") Stage.CallBtn_Surrender_Func();
        else Heroes[0].OnDeath_Func(null);
        game.Until("Defeat", 5);
        // The long wait shows that the defeat holds: no fight starts again, and the fallen still
        // have one tombstone each.
        game.Wait(20);

        Assert.False(IsFighting);
        Assert.Equal(4, Heroes.Count + TombStone_Script.TombstoneClassList.Count);
        // Time-out and surrender leave the last hero alive; the wipe has just killed him.
        Assert.Equal(cause == "wipe" ? 0 : 1, Heroes.Count);
        Assert.Equal(1, game.Record.userAdventureData.currentStageID);
    });

    [Theory]
    [InlineData("Normal_01")]
    [InlineData("Boss_Scorpion")]
    public void APartyThatFallsBetweenTwoFieldsLosesWithoutWaitingForTheClock(string next) => GameDriver.Play(At(1, 7), game =>
    {
        game.Fight("Intro_1", next);
        game.SlayUntil(() => !IsFighting);
        // The first field is cleared and the next has not begun, so no fight is running in which
        // these deaths could be noticed. The array is a copy, since deaths change the hero list.
        foreach (var hero in Heroes.ToArray()) hero.OnDeath_Func(null);
        // The limit of 15 is what proves the point: a defeat that came with the stage's clock
        // would be too late.
        game.Until("Defeat", 15);
        game.Wait(10);

        Assert.False(IsFighting);
    });

    [Fact]
    public void TheNextWaveComesAsSoonAsTheLastIsBeatenAlsoWhenThePlanIsUsedAgain() => GameDriver.Play(At(1, 1), game =>
    {
        // The same design three times over makes the game run one spawn plan again after it has
        // been used up.
        game.Fight("Normal_01", "Normal_01", "Normal_01");
        var (seen, start) = (0, Time.Game);
        game.Until(() =>
        {
            // Repeated at every check, because monsters that came since the last one are not yet
            // disarmed.
            Disarm();
            // At most one monster falls per check, and not before its collider is on, so seen
            // counts every kill once.
            if (IsFighting && Monsters.Find(monster => monster.IsCollderEnable) is { } monster)
            {
                monster.OnDeath_Func(null);
                seen++;
            }
            return Stage.IsStageEnd;
        }, 60);

        Assert.Equal(
            3 * LevelDesigns.All.Single(design => design.name == "Normal_01").monsterLDClass.Sample.GetTotalMonsterNum_Func(), seen);
        // Waves that waited out their full delays, or a plan that kept its old state on the second
        // use, would break the upper bound.
        Assert.InRange(Time.Game - start, 10, 20);
    });

    [Fact]
    public void TheBossFightWaitsForThePartyAndTheWarningAndEndsWithTheBoss() => GameDriver.Play(At(1, 0), game =>
    {
        // Stage numbers start at 0, so StageNum - 1 is the last stage of world 1. Winning it leads
        // to world 2, as the end of the test checks.
        game.Record.StandAt(1, Player.Tables.world.GetWorldData_Func(1).StageNum - 1);
        game.Fight("Intro_1", "Boss_Scorpion");
        Player.Tables.battle.chapBossSpawnLandingSpeed = 1;

        // The walk takes three seconds, and the warning two after the fall.
        foreach (var (fall, wait) in ((int, double)[])[(0, 2.9), (3, 4.9), (0, 2.9)])
        {
            // At landing speed 1 the fall takes as many seconds as its height. The fight opens
            // when both the walk (3) and the fall with its warning are over: 0 + 2 = 2 leaves the
            // walk to decide, so 3, while 3 + 2 gives 5. The waits of 2.9 and 4.9 stop just short
            // of that.
            Player.Tables.battle.characterMaxFieldHeight = fall;
            Stage.ExitStage_Func(ExitStageNextStep.Retry, UI_Result_Manager.ResultType.None);
            // From the second round on, the boss field is still current right after the retry.
            // Without this wait SlayUntil would return at once and the timing would start too
            // early.
            game.Until(() => Stage.GetStageFieldType == StageFieldType.Normal);
            game.SlayUntil(() => Stage.GetStageFieldType == StageFieldType.WorldBoss);
            game.Wait(wait);
            Assert.False(IsFighting);
            game.Until(() => IsFighting);
        }

        var boss = Assert.IsType<WorldBoss_Script>(Assert.Single(Monsters));
        boss.Padded();
        game.Until(() => boss.GetSkillPatternClass_Func().CurrentPatternState == WorldBoss_SkillPattern.PatternState.Proceeding, 10);
        Assert.Equal((MonsterType.Scorpion, MonsterGrade.ChapBoss), (boss.MonsterType, boss.MonsterGrade));

        // A monster of grade Boss is not the ChapBoss, so its death must not end the fight.
        Stage.MonsterSpawn_Func(MonsterType.Snake, boss.GetPos_Func(), MonsterGrade.Boss).OnDeath_Func(null);
        Assert.True(IsFighting);
        // This one is left alive, to show that the boss's death wins the stage and clears away
        // whoever still stands.
        Stage.MonsterSpawn_Func(MonsterType.Snake, boss.GetPos_Func(), MonsterGrade.Normal);
        boss.OnDeath_Func(null);
        game.Until("Victory");
        Assert.Empty(Monsters);
        Assert.Equal(2, game.Saved.userAdventureData.currentWorldID);
        Assert.Equal(1, game.Saved.userLogData.killMonsterArr[2]);
    });

    /// <summary>
    /// Leaves at 22 moments, from 0 to 14.7 seconds after the loading screen in steps of .7, and
    /// compares what is left with a fresh lobby or a fresh stage.
    /// </summary>
    [Theory]
    [InlineData(ExitStageNextStep.EnterLobby)]
    [InlineData(ExitStageNextStep.Retry)]
    public void LeavingAtAnyMomentLeavesNothingBehind(ExitStageNextStep nextStep) => GameDriver.Play(At(1, 7), game =>
    {
        SetOut("Normal_01", "Boss_Scorpion");

        // The banner, the waves, the pause after the clear, the walk, the boss's fall, its warning and its fight.
        for (double seconds = 0; seconds < 15; seconds += .7)
        {
            game.Until(() => Router.GetFieldType == FieldSystem_Script.FieldType.Stage && !UI_Loading_Manager.Instance.IsActivate);
            double leaveAt = Time.Game + seconds;
            // Slaying brings the later moments as far as the boss. It stops there, because it
            // would otherwise strike down the boss too and win the stage.
            game.SlayUntil(() => Time.Game >= leaveAt || Stage.GetStageFieldType == StageFieldType.WorldBoss);
            // Leaves at the planned time or when the boss's fight opens, whichever is first.
            if (Stage.GetStageFieldType == StageFieldType.WorldBoss) game.Until(() => Time.Game >= leaveAt || IsFighting);
            // Double speed is switched on just before leaving, so that a time scale of 1
            // afterwards proves the reset.
            Stage.SetTimeScale_Func(isDouble: true);
            Stage.ExitStage_Func(nextStep, UI_Result_Manager.ResultType.None);
            // The old characters must be gone first. The loading screen may not be up yet at this
            // point, and waiting for its end alone could pass too soon.
            game.Until(() => Character_Script.CharClassList.Count == 0);
            game.Until(() => !UI_Loading_Manager.Instance.IsActivate);

            Assert.Equal((4, 1), (Heroes.Count, Time.Scale));
            // An agent without a living hero or monster would make this sum too small.
            Assert.Equal(Heroes.Count + Monsters.Count, Router.GetAllAgentList_Func().Count);
            Assert.DoesNotContain(
                Character_Script.CharClassList, character => character.GetPos_Func().Y > 7 || character is WorldBoss_Script);
            Assert.Equal(nextStep == ExitStageNextStep.Retry ? 1 : 0,
                Scenes.Roots.Sum(root => root.GetAllBelow<Field_Stage_Script>().Count(field => field.IsActive)));
            Assert.Equal(7, game.Record.userAdventureData.currentStageID);
            // A retry starts the stage by itself, but from the lobby the party has to be sent out
            // for the next round.
            if (nextStep == ExitStageNextStep.EnterLobby) SetOut("Normal_01", "Boss_Scorpion");
        }

        game.Until("Victory", 120);
    });

    [Fact]
    public void WhatIsCastWhileTheFieldIsBeingClearedGoesWithIt() => GameDriver.Play(Arena.Setup, game =>
    {
        var arena = new Arena(game);
        var meteus = Arena.Pin(arena.Enter(2, HeroType.Meteus), -2, 0);
        var (dummy, fire) = (Arena.Dummy(2, 0), meteus.GetHeroActiveSkill_Func()!.GetFunctionClass_Func<SkillData_Function_Deal>(0, 0)!);
        Stage.ExitStage_Func(ExitStageNextStep.None, UI_Result_Manager.ResultType.None);

        // The skill's function is called directly at each step until the hero is removed, so
        // something is cast right up to the end of the clearing.
        for (; meteus.IsAlive; game.Step()) fire.Activate_Func(meteus, dummy);
        game.Until(() => Stage.CurrentStageFieldClass is null);

        Assert.Empty(FightLog.Strays);
    });

    [Fact]
    public void ABossThatOutlivesTheVictorySendsItsCoinsToTheParty() => GameDriver.Play(Arena.Setup, game =>
    {
        new Arena(game).Enter(1, HeroType.Red, HeroType.Nana);
        // Keeps the coins lying through the next four seconds, so that all 30 of the first boss
        // can be counted.
        Player.Tables.field.fieldItemAutoCollectTime = 99;
        foreach (var hero in Heroes) Arena.Pin(hero, -3, -4);
        Arena.Boss().OnDeath_Monster_Func(isReward: true);
        game.Wait(4);
        Assert.Equal(30, FieldItemControl_Manager.Instance.ItemNum);

        FieldItemControl_Manager.Instance.CollectItemAll_Func();
        // The second boss dies after the victory. Had its coins stayed like the first one's, 30
        // would still be there after a second; about ten means that the rest have reached the
        // party.
        Arena.Boss().OnDeath_Monster_Func(isReward: true);
        game.Wait(1);
        Assert.InRange(FieldItemControl_Manager.Instance.ItemNum, 9, 11);

        new Arena(game).Leave();
        game.Wait(1);
        Assert.Equal(0, FieldItemControl_Manager.Instance.ItemNum);
    });

    [Theory]
    [InlineData(StageType.InfiniteTower)]
    [InlineData(StageType.EquipDungeon)]
    public void AFloorIsFoughtWithThePartyThatEnteredAndLeadsBackToItsList(StageType type) => GameDriver.Play(At(3, 1), game =>
    {
        var (stages, adventure) = (DataBase_Manager.Instance.stage, game.Record.userAdventureData);
        var floors = type == StageType.InfiniteTower ? adventure.fireTowerData : adventure.equipDungeonData;
        floors.currentFloorID = 0;
        // A party of one, made from the first slot of the normal party.
        var loner = UserSystem_Manager.Hero.DeploiedHeroData.Initialize();
        loner[0] = Party[0];
        // The normal party does have a buff. The lone hero's maximum health must equal his base
        // value, which shows that this buff is not carried over to the floor.
        Assert.True(UserSystem_Manager.Instance.battle.TryGetPartyBuff_Func(out _));

        string key = type == StageType.InfiniteTower
            ? stages.GetTowerData_Func(ElementalType.Fire, 0).key
            : stages.GetEquipDungeonData_Func(0).key;
        Lobby.ExitLobby_Func(key, loner, type);
        game.Until(() => IsFighting);
        Stage.ExitStage_Func(ExitStageNextStep.Retry, UI_Result_Manager.ResultType.None);
        // The old fight may still count as running just after the retry, and the next condition
        // would then hold at once.
        game.Wait(1);
        game.Until(() => IsFighting);
        var hero = Assert.Single(Heroes);
        Assert.Equal(hero.BaseHpMax, hero.HealthPointMax);

        game.SlayUntil(() => Stage.IsStageEnd);
        game.Until("Victory");
        Stage.ExitStage_Func(ExitStageNextStep.EnterLobby, UI_Result_Manager.ResultType.Victory);
        game.Until(() => IsInLobby);
        Assert.Equal(1, floors.currentFloorID);
        Assert.False(UI_BottomMenu_Manager.Instance.IsMainLobby_Func());
    });

    [Fact]
    public void TapsSendThePartyToAPointOrAgainstTheMonstersUnderTheFinger() => GameDriver.Play(At(1, 1), game =>
    {
        game.Fight("Normal_01");
        game.Until(() => Monsters.Count == 3);
        Disarm();
        // The monsters must stay where they are, since the taps below aim at their positions.
        foreach (var monster in Monsters) monster.SetMoveSpeed_Func(0);
        var (camera, spot, prey) = (CameraSystem_Manager.Instance, new Vector2(-3, -2.5f), Monsters[2]);

        game.TapAt(camera.GetScreenPos_Func(spot));
        game.Until(() => Heroes.All(hero => Vector2.Distance(hero.GetPos_Func(), spot) < 1.6f), 4);
        game.Until(() => !Heroes.Any(hero => hero.CheckOrderState_Func()), 6);

        game.TapAt(camera.GetScreenPos_Func(prey.GetBonePos_Func(BoneType.Hitted)));
        game.Step(2);
        Assert.All(Heroes, hero => Assert.True(hero.TryGetTarget_Func(out var target) && target == prey));

        // Two monsters now lie under one tap, and the four heroes are to share them, two each.
        Monsters[0].Node.Position = prey.GetPos_Func();
        game.TapAt(camera.GetScreenPos_Func(prey.GetBonePos_Func(BoneType.Hitted)));
        Assert.Equal([2, 2], Heroes.CountBy(hero => hero.Target()!).Select(group => group.Value));
    });

    [Fact]
    public void ATapFindsAMonsterWithinItsSecondRingAndOrdersNobodyOutsidePlay() => Sparring.Spar(game =>
    {
        var (hero, slime) = (Heroes[0], Sparring.Dummy(-1, 2));
        // The old order is dropped and the hero set to wait by event, so a tap that orders nobody
        // shows up as WaitByEvent.
        Hero_Order.HeroOrderState OrderAfterTap(float away)
        {
            hero.SetOrder_OrderCancel_Func();
            hero.SetOrder_OnEvent_Func();
            game.TapAt(CameraSystem_Manager.Instance.GetScreenPos_Func(slime.GetBonePos_Func(BoneType.Hitted) + new Vector2(away, 0)));
            return hero.GetOrderState_Func();
        }

        // A tap at 1.9 lies within the second range of 2 and means attack. At 3.5 it is outside
        // that, and although the third range of 9 covers it, it means move.
        Player.Tables.order.touchRangeArr = [.1f, 2, 9];
        Assert.Equal(Hero_Order.HeroOrderState.AttackMonster, OrderAfterTap(1.9f));
        Assert.Equal(Hero_Order.HeroOrderState.MoveOverThere, OrderAfterTap(3.5f));
        Router.SetState_Func(FieldSystem_Manager.FieldState.Event);
        Assert.Equal(Hero_Order.HeroOrderState.WaitByEvent, OrderAfterTap(0));
    });

    [Fact]
    public void ThePartyWaitsAMomentAtATappedPointAndNeitherARetapNorATapOnTheScreenOrdersIt() => GameDriver.Play(Arena.Setup, game =>
    {
        // With a target range of 0 the hero's goal is the tapped point itself, so the goals can be
        // compared as numbers.
        var orders = Player.Tables.order;
        (orders.retouchDistanceGap, orders.retouchIntervalGap) = (1, .5f);
        (orders.targetPosRange, orders.waitTimeWhenArriveByMoveOrder) = (0, 1);
        var hero = new Arena(game).Enter(0, HeroType.Red);
        game.Wait(3);
        game.Tap("Skill1");
        Assert.False(hero.CheckOrderState_Func());
        float GoalAfterTap(float x)
        {
            game.TapAt(CameraSystem_Manager.Instance.GetScreenPos_Func(Arena.At(x, 0)));
            return MathF.Round(hero.moveClass.ArrivePos.X, 1);
        }

        // The taps run from left to right. 1.5 is only .5 from the goal 2 and comes at once, so it
        // is ignored; .5 is 1.5 away, more than the gap of 1, and counts at once.
        Assert.Equal((2, 2, .5f), (GoalAfterTap(2), GoalAfterTap(1.5f), GoalAfterTap(.5f)));
        game.Wait(.5);
        // This tap is again just .5 from the goal, but the interval of .5 has passed, so it
        // counts.
        Assert.Equal(1, GoalAfterTap(1));
        game.Until(() => !hero.IsMoveState);
        double arrived = Time.Game;
        game.Until(() => !hero.CheckOrderState_Func());
        Assert.Equal(1, Time.Game - arrived, .1);
    });
}
