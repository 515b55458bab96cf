/*
 * Plays whole stages of several kinds and checks their clock, monster level and home, rewards,
 * party bonus and log entries. A test pins the data of a stage, starts it by the driver or the
 * lobby, and wins, loses or clears it. Takings wraps such a run and compares the saved game with
 * the quantities held before it; Begin reads the terms once the fight is on; WinFloor joins both
 * for floors chosen by key. Pins for a following stage come after the win, because StageOf goes by
 * the record's current stage.
 */
using static Driftward.Game.GameDataKeys;
using static Driftward.Game.ItemType;
using static Driftward.Tests.Pinning;
using static Driftward.Tests.Player;
using static Driftward.Tests.Voyage;
using Item = Driftward.Game.DataBase_Manager.Item.BaseItemData;

namespace Driftward.Tests;

/// <summary>What each kind of stage is played with, and what it pays and counts.</summary>
public class StageTermsTests
{
    [Fact]
    public void AStagePaysMinutesOfItsOwnRatesOnceHoweverOftenItWasTried() => GameDriver.Play(At(1, 1), game =>
    {
        Pin((Define_STAGECLEAR_REWARD_TIME, 30), (Define_RV_DEFEAT_REWARD_CONDITION1, 2));
        Tables.battle.normalStageTime = 77;
        // With 30 minutes paid, 7 gold and 3 meat a minute make 210 and 90. The gems are a flat
        // sum and are not multiplied.
        Pin(StageOf(game.Record), new { monsterLv = 9, goldPerMin = 7, meatPerMin = 3, gemReward = 11 });
        // A lost fight must leave nothing more in the save.
        Assert.Empty(Takings(game, () =>
        {
            game.Fight("Normal_01");
            game.Lose();
        }));

        Assert.Equal([(Gold, 210), (Meat, 90), (Diamond, 11)], Takings(game, () =>
        {
            game.Tap("Defeat/Retry");
            Assert.Equal((77, 9, Tables.world.GetWorldData_Func(1).worldType), Begin(game));
            game.Win();
        }));

        GoHome(game);
        // The record now stands on the next stage, so its own rates count: 2 times 30 is 60 and 5
        // times 30 is 150. The gem reward of 0 does not appear, since Takings leaves out what did
        // not grow.
        Pin(StageOf(game.Record), new { goldPerMin = 2, meatPerMin = 5, gemReward = 0 });
        Assert.Equal([(Gold, 60), (Meat, 150)], Takings(game, () =>
        {
            game.Fight("Normal_01");
            game.Win();
        }));
        // Three fights on two stages make two entries in the log.
        Assert.Equal((2, 0), (User.log.GetEnterStage_Func(), game.Record.userLogData.enterTowerArr.Sum()));
    });

    [Fact]
    public void ATowerFloorPaysItsFirstClearOnlyTheFirstTime() => GameDriver.Play(At(5, 1), game =>
    {
        var adventure = game.Record.userAdventureData;
        (adventure.iceTowerData.currentFloorID, adventure.fireTowerData.currentFloorID) = (5, 9);
        Tables.battle.infiniteTowerTime = 66;
        (ItemType, int)[] Climb(int floorID)
        {
            var floor = Tables.stage.GetTowerData_Func(ElementalType.Ice, floorID);
            // Pay and level carry the floor number, so floor 5 gives 105 gold and floor 1 gives
            // 101. A mix-up of floors would show in the sums.
            Pin(floor, new
            {
                monsterLv = 10 + floorID,
                rewardDataArr = new Item[] { new(Gold, 100 + floorID), new(Meat, 30), new(StoneIce, 2) },
                rewardDataArr_Once = new Item[] { new(Star, 4), new(Diamond, 13) },
            });
            return WinFloor(game, floor.key, StageType.InfiniteTower, (66, 10 + floorID, WorldType.Snow));
        }

        Assert.Equal([(Gold, 105), (Meat, 30), (Star, 4), (Diamond, 13), (StoneIce, 2)], Climb(5));
        // The image may show one of the regular rewards, but neither gold nor a reward paid once.
        Assert.Contains(
            UI_Result_Manager.Instance.victoryClass.multipleAdImg.Sprite, new[] { Meat, StoneIce }.Select(Tables.ui.GetItemSprite_Func));
        // The first win moved the tower to floor 6, so floor 5 now lies below the current floor
        // and pays no first clear, as does floor 1.
        Assert.Equal([(Gold, 105), (Meat, 30), (StoneIce, 2)], Climb(5));
        Assert.Equal([(Gold, 101), (Meat, 30), (StoneIce, 2)], Climb(1));
        // Three wins advance the ice tower by one floor, and the fire tower and the stage stay
        // where they were.
        Assert.Equal((6, 9, 1), (adventure.iceTowerData.currentFloorID, adventure.fireTowerData.currentFloorID, adventure.currentStageID));
        Assert.Equal((3, 0), (User.log.GetEnterTower_Func(ElementalType.Ice), User.log.GetEnterStage_Func()));
    });

    [Fact]
    public void TheVaultPaysItsFixedRewardsAndTheChancesThatComeUp() => GameDriver.Play(At(5, 1), game =>
    {
        Pin((Define_DUNGEONEQUIP_BATTLETIME, 55));
        var floor = Tables.stage.GetEquipDungeonData_Func(1);
        // Chances of 1 and 0 make meat certain and the star impossible, and equal bounds fix the
        // quantities. The plain entry has no chance and is paid on both visits.
        EquipDungeonData.RewardData[] rewards =
            [new EquipDungeonData.RewardData_Per(Meat, 1, 5, 5), new EquipDungeonData.RewardData_Per(Star, 0, 6, 6), new(Gold, 40, 40)];
        Pin(floor, new { monsterLv = 4, rewardDataTotalArr = rewards });

        var terms = (55, 4, Tables.world.GetWorldData_Func(5).worldType);
        for (int visit = 0; visit < 2; visit++)
            Assert.Equal([(Gold, 40), (Meat, 5)], WinFloor(game, floor.key, StageType.EquipDungeon, terms));
        Assert.Equal((0, 0), (User.log.GetEnterStage_Func(), game.Record.userLogData.enterTowerArr.Sum()));
    });

    [Fact]
    public void HeroesOfOneElementRaiseTheWholePartysDamageAndHealthOnceForTheStage() => GameDriver.Play(At(1, 1), game =>
    {
        const HeroType fire = HeroType.Red, grass = HeroType.Robin, ice = HeroType.Thebe;
        Pin((Define_PARTYBURF_COUNT2, .125f), (Define_PARTYBURF_COUNT3, .25f), (Define_PARTYBURF_COUNT4, .5f));
        foreach (var type in (HeroType[])[fire, grass, ice])
            Pin(Tables.hero.GetHeroData_Func(type), new { healthPoint = 8000, attackDamage = 200, defencePoint = 40 });
        void Enter(params HeroType[] types)
        {
            var party = UserSystem_Manager.Hero.DeploiedHeroData.Initialize();
            foreach (var (slot, type) in types.Index())
            {
                User.hero.AddHero_Func(type, HeroGrade.Normal);
                // A new hero's key equals the hero count right after it was added, so the hero
                // must be added before the slot is filled.
                party[slot] = game.Record.userHeroCnt;
            }

            new Arena(game).Enter(party);
        }
        // Current and full health are both checked, so the bonus must raise the two together.
        // Defence stays at 40.
        void Expect(int health, int damage) => Assert.All(Heroes, hero =>
            Assert.Equal((health, health, damage, 40), (hero.HealthPoint, hero.HealthPointMax, hero.Damage, hero.DefencePoint)));

        Enter(fire, grass, ice);
        Expect(8000, 200);
        // Two heroes of one element give .125 to all four, whatever their own element: 8000
        // becomes 9000 and 200 becomes 225.
        Enter(fire, grass, ice, ice);
        Expect(9000, 225);
        Enter(grass, grass, fire, grass);
        Expect(10_000, 250);
        Enter(fire, fire, fire, fire);
        Expect(12_000, 300);

        // The bonus must not be added again on the next field; a second half on top would make
        // 18,000 health.
        Stage.StageFieldClear_Func();
        game.Until(() => IsFighting);
        Expect(12_000, 300);
    });

    [Fact]
    public void TheClockRunsAtTheGamesSpeedRestsBetweenFieldsAndEndsTheStageAtZero() => GameDriver.Play(At(1, 1), game =>
    {
        (Tables.battle.normalStageTime, Tables.battle.timeScale_2) = (30, 2);
        game.Fight("Normal_01", "Normal_01");
        // Without waves the field does not end by fighting, so the clock can be followed until the
        // test clears the field itself.
        Battlefield.CallOffWaves();
        float shown = 0;
        Stage.Subscribe_Timer_Func(seconds => shown = seconds, isCallback: true);
        game.Wait(4);
        Assert.Equal(26, shown, .05);
        // The clock is stopped for one second and must still show 26 at the next field, as must
        // the five seconds between fields.
        Stage.SetTimerOn_Func(false);
        game.Wait(1);
        Stage.SetTimerOn_Func(true);

        Stage.StageFieldClear_Func();
        // Giving up between two fields must have no effect, or the next field would not begin.
        Stage.CallBtn_Surrender_Func();
        double cleared = Time.Game;
        game.Until(() => IsFighting);
        Assert.Equal(5, Time.Game - cleared, .1);
        Assert.Equal(26, shown, .05);

        Battlefield.CallOffWaves();
        Stage.SetTimeScale_Func(isDouble: true);
        // At double speed 12.9 seconds take 25.8 off the 26 left, so .2 remains. The next .2 takes
        // .4 and ends the stage, after which the game's speed is back at 1.
        game.Wait(12.9);
        Assert.False(Stage.IsStageEnd);
        game.Wait(.2);
        Assert.Equal((true, 0, 1), (game.Sees("Defeat"), shown, Time.Scale));
    });

    [Fact]
    public void ARetryInMidFightHasOneFreshClockAndHoldsThePartyUntilItRuns() => GameDriver.Play(At(1, 1), game =>
    {
        Tables.battle.normalStageTime = 30;
        game.Fight("Normal_01");
        game.Wait(2);
        // The old clock is stopped before the retry, so the new one must start by itself.
        Stage.SetTimerOn_Func(false);
        // Two taps must cause one restart. If two clocks ran, the four seconds below would take
        // off eight and leave 22 instead of 26.
        for (int tap = 0; tap < 2; tap++) Stage.ExitStage_Func(StageSystem_Manager.ExitStageNextStep.Retry, default);
        Assert.False(IsFighting);
        game.Until("StageBanner");
        Assert.Equal(4, Heroes.Count(hero => hero.GetOrderState_Func() == Hero_Order.HeroOrderState.WaitByEvent));

        game.Until(() => IsFighting);
        Battlefield.CallOffWaves();
        game.Wait(4);
        Assert.Equal(26, Stage.StageTimer, .05);
    });

    [Theory]
    [InlineData(0, false, 150)]
    [InlineData(0, true, 45)]
    [InlineData(1, false, 45)]
    public void OnlyABeginnerGetsTheLongBossFight(int world, bool isTaught, int seconds) => GameDriver.Play(At(world, 1), game =>
    {
        Pin((Define_BEGINNER_BOSSBATTLE_TIME, 150), (Define_STAGE_BOSSBATTLETIME, 45));
        game.Fight("Intro_1", "Boss_PinkSlime");
        game.SlayUntil(() => Stage.GetStageFieldType == StageFieldType.WorldBoss);
        var field = (Field_Stage_ChapBoss_Script)Stage.CurrentStageFieldClass!;
        // The lesson's id is known once the boss field exists, and it must be gone before the
        // fight begins, when the clock is set. The long time needs both the first world and the
        // missing lesson.
        if (!isTaught) game.Record.userTutorialData.clearTutoGroupIdList.Remove(field.clearTutoGroup);
        game.Until(() => IsFighting);

        Assert.Equal(seconds, Stage.StageTimer, .1);
    });

    [Fact]
    public void TheRecordCountsWhoSetOutAndWhatWasSlainInPlay() => GameDriver.Play(At(1, 1), game =>
    {
        var log = game.Record.userLogData;
        // The recent party is emptied first, so the check below shows that setting out has filled
        // it.
        game.Record.userAdventureData.deploiedHeroData_Recent = default;
        // This monster dies in the lobby, by a hero's hand, and must not appear in the count of
        // kills.
        Monsters[0].OnDeath_Func(Heroes[0]);
        game.Fight("Normal_01");
        Battlefield.CallOffWaves();
        Assert.Equal(Party.Heroes(), User.stage.GetDeployHeroData_Recent_Func().Heroes());
        Assert.Equal([1, 1, 2], log.battleWithHeroArr_Elemental);
        Assert.Equal([1, 1, 1, 1], log.battleWithHeroArr_Job);

        // These three deaths by a hero are the whole count: two normal and one boss. The monster
        // removed at once and the one swept away when the field is cleared do not count.
        foreach (var grade in (MonsterGrade[])[MonsterGrade.Normal, MonsterGrade.Boss, MonsterGrade.Normal])
            Arena.Spawn(0, 0, grade: grade).OnDeath_Func(Heroes[0]);
        Arena.Spawn(0, 0).OnDeath_Immediately_Func();
        Arena.Spawn(0, 0);
        Stage.StageFieldClear_Func();

        Assert.Empty(Monsters);
        Assert.Equal([2, 1, 0], log.killMonsterArr);

        game.Until("Victory");
        GoHome(game);
        for (int slot = 0; slot < 4; slot++)
        {
            User.hero.AddHero_Func(HeroType.Red, HeroGrade.Normal);
            game.Record.userAdventureData.deploiedHeroData_normalStage[slot] = game.Record.userHeroCnt;
        }

        game.Fight("Normal_01");
        // Four heroes of one type add four to a single job, making 5. Sorting frees the check from
        // which job that is, and the elements add up to 8 after two parties of four.
        Assert.Equal([1, 1, 1, 5], log.battleWithHeroArr_Job.Order());
        Assert.Equal(8, log.battleWithHeroArr_Elemental.Sum());
    });

    /// <summary>Waits for play to begin. Gives the seconds on the clock, and the level and the home of the first monster.</summary>
    private static (int, int, WorldType) Begin(GameDriver game)
    {
        game.Until(() => IsFighting);
        // The clock is read before waiting for the first monster, since that wait would run it
        // down.
        int seconds = (int)MathF.Round(Stage.StageTimer);
        game.Until(() => Monsters.Count > 0);
        return (seconds, Monsters[0].CharLv, Monsters[0].Home());
    }

    private static (ItemType, int)[] WinFloor(GameDriver game, string key, StageType type, object terms) => Takings(game, () =>
    {
        Lobby.ExitLobby_Func(key, Party, type);
        Assert.Equal(terms, Begin(game));
        // Both numbers are taken before the win, so the kills logged during it can be matched with
        // the number of monsters announced.
        int slain = game.Record.userLogData.killMonsterArr.Sum(), announced = Stage.GetRemainMonsterNum;
        game.Win();
        Assert.Equal((announced, 0), (game.Record.userLogData.killMonsterArr.Sum() - slain, Stage.GetRemainMonsterNum));
        GoHome(game);
    });

    private static void GoHome(GameDriver game)
    {
        UI_Result_Manager.Instance.OnExitStage_Func();
        game.Until(() => IsInLobby);
    }

    /// <summary>Every item of which the save holds more afterwards.</summary>
    private static (ItemType, int)[] Takings(GameDriver game, Action play)
    {
        // Items come in the order of the enum, so expected lists must follow that order and not
        // the order of the reward data.
        var before = Enum.GetValues<ItemType>().ToDictionary(item => item, game.Record.Quantity);
        play();
        game.Step(2);
        // Gains are read from the saved game and not from the live record, so a reward that was
        // not saved would be missing.
        var saved = game.Saved;
        return [.. before.Select(held => (held.Key, Gain: saved.Quantity(held.Key) - held.Value)).Where(item => item.Gain > 0)];
    }
}
