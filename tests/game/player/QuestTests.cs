/*
 * Checks that player actions reach the quests and achievements that ask for them, and that rewards
 * open and close at the right moment. Asking rewrites a table row to demand one action, and Await
 * puts a slot with an unreachable goal on such a row and registers it with the player's quests.
 * Actions are then reported through the log, hero, stage and other managers, and the tests read
 * the slots' progress and state. Rows, totals and owned heroes persist through a test, so expected
 * values depend on the steps before them.
 */
using static Driftward.Tests.Pinning;
using static Driftward.Tests.Player;

namespace Driftward.Tests;

public class QuestTests
{
    /// <summary>
    /// A lazy query: each use walks the keys again and looks the rows up in the same order.
    /// </summary>
    private static IEnumerable<QuestData> Rows => GameData.Keys(QuestRow.Schema).Select(Tables.quest.GetQuestData_Func);

    [Fact]
    public void EachActionAdvancesItsOwnQuestsAndNoOthers() => GameDriver.Play(game =>
    {
        // Pairs each action with a row of its own. User power is left out because many of these
        // steps change it; it is checked separately below. ToList matters, since enumerating the
        // lazy Zip again would register a second set of quests.
        var quests = Every.Value<LogType>().Except([LogType.ReachedUserPower]).Zip(Rows, Await).ToList();
        void Advances(string expected, Action action)
        {
            // Progress is cleared before the action and every quest that moved is listed after it,
            // so an unwanted advance fails the comparison just as a missing one does.
            foreach (var quest in quests) quest.progress = 0;
            action();
            Assert.Equal(expected, string.Join(' ', quests.Where(quest => quest.progress != 0).Select(q => $"{q.logType}:{q.progress}")));
        }

        var (log, stage, equipment) = (User.log, User.stage, User.equipment);
        void WinTower(ElementalType element) => stage.SetStageClear_Tower_Func(Tables.stage.GetTowerData_Func(element, 0).key, out _);

        Advances("EnterStage:1", stage.SetEnterStage_Func);
        Advances("ClearStage:1", () => stage.SetStageClear_NormalStage_Func(stage.GetCurrentStageData_Func().key, out _, out _));
        Advances("TakeIdleReward:1", log.SetTakeIdleReward_Func);
        Advances("TimeWarp:1", log.SetTimeWarp_Func);
        Advances("KillMonster:1", () => log.SetKillMonster_Func(MonsterGrade.Boss));
        Advances("HireHero:10", () => log.SetHireHero_Func(10));
        // Counting quests advance by the amount of the action, while the Reached ones take the
        // value attained, here grade 2. Red is already owned and not of ice, so neither the unlock
        // nor the element quest moves.
        Advances("GetHero:1 GetHero_Grade:1 ReachedHeroGrade:2", () => User.hero.AddHero_Func(HeroType.Red, HeroGrade.Rare));
        // Thebe is of ice and new to the player, whose third hero type it is.
        Advances("GetHero:1 GetHero_Elem:1 UnlockHero:3", () => User.hero.AddHero_Func(HeroType.Thebe));
        // The Reached quest for grades stays still, as this hero does not beat the best grade so
        // far.
        Advances("EvolutionHero:1", () => User.hero.OnEvolve_Func(1));
        Advances("EvolutionHero:3", () => User.hero.SetEvolutionHero_Func(3));
        Advances("LvUpHero:1 ReachedHeroLv:2", () => User.hero.LevelUp_Func(1));
        Advances("", () => User.hero.LevelReset_Func(1));
        Advances("UseHeroStone:3", () => log.SetUseHeroStone_Func(3));
        Advances("UseHeroStone_Elem:4", () => log.SetUseHeroStone_Func(ElementalType.Ice, 4));

        // The element quests ask for ice, so a fire team moves nothing, however large.
        Advances("", () => log.SetBattleWithHero_Func(ElementalType.Fire, 4));
        Advances("BattleWithHero_Elem:1", () => log.SetBattleWithHero_Func(ElementalType.Ice, 1));
        // The plain quest adds the number of matching heroes. The numbered ones add 1 for a battle
        // with at least that many, so two ice heroes give 2 and 1.
        Advances("BattleWithHero_Elem:2 BattleWithHero2_Elem:1", () => log.SetBattleWithHero_Func(ElementalType.Ice, 2));
        Advances("BattleWithHero_Elem:3 BattleWithHero2_Elem:1 BattleWithHero3_Elem:1",
            () => log.SetBattleWithHero_Func(ElementalType.Ice, 3));
        Advances("BattleWithHero_Elem:4 BattleWithHero2_Elem:1 BattleWithHero3_Elem:1 BattleWithHero4_Elem:1",
            () => log.SetBattleWithHero_Func(ElementalType.Ice, 4));
        Advances("", () => log.SetBattleWithHero_Func(HeroJob.Melee, 3));
        Advances("BattleWithHero_Job:1", () => log.SetBattleWithHero_Func(HeroJob.Tank, 1));
        Advances("BattleWithHero_Job:2 BattleWithHero2_Job:1", () => log.SetBattleWithHero_Func(HeroJob.Tank, 2));
        Advances("BattleWithHero_Job:3 BattleWithHero2_Job:1 BattleWithHero3_Job:1", () => log.SetBattleWithHero_Func(HeroJob.Tank, 3));

        Advances("EnterTower:1", () => log.SetEnterTower_Func(ElementalType.Ice));
        // ClearTower asks for ice, so a win in the fire tower shows up just in the total of
        // floors.
        Advances("ClearHighestTowerTotal:1", () => WinTower(ElementalType.Fire));
        Advances("ClearTower:1 ClearHighestTowerTotal:2", () => WinTower(ElementalType.Ice));
        // The floor was already won, so the visit counts but the total of highest floors does not
        // grow.
        Advances("ClearTower:1", () => WinTower(ElementalType.Ice));
        string depth = Tables.stage.GetEquipDungeonData_Func(0).key;
        for (int visit = 0; visit < 2; visit++) Advances("ClearEquipDungeon:1", () => stage.SetStageClear_EquipDungeon_Func(depth, out _));

        Advances("GetEquipment:1 ReachedEquipLV:1", () => equipment.AddEquip_Func(EquipmentType.Weapon_Tank_1));
        Advances("", () => equipment.SetUpgradeFail_Func(1));
        Advances("UpgradeEquiment:1 ReachedEquipLV:2", () => equipment.SetUpgradeSuccess_Func(1));
        // The second weapon starts at level 1, below the best level of 2, and raising it to 2 in
        // the next step merely equals that best. Neither moves the Reached quest.
        Advances("GetEquipment:1", () => equipment.AddEquip_Func(EquipmentType.Weapon_Tank_1));
        Advances("UpgradeEquiment:1", () => equipment.SetUpgradeSuccess_Func(2));
        Advances("WatchAD:1 ReachedWatchAD:1", WatchAd);
        Advances("WatchAD:1 ReachedWatchAD:2", WatchAd);

        // With None as its grade the quest takes any monster, so the Normal kill below counts.
        // Before this it asked for a boss.
        Pin(quests.Single(quest => quest.logType == LogType.KillMonster).GetQuestData_Func(),
            new { param = new QuestData.ParamData_MonsterGrade(MonsterGrade.None) });
        Advances("KillMonster:1", () => log.SetKillMonster_Func(MonsterGrade.Normal));
        // The log keeps running totals that the resets in Advances do not touch. The 4 evolutions,
        // for instance, are the 1 and 3 reported above.
        Assert.Equal((1, 1, 2), (log.GetEnterStage_Func(), log.GetClearStage_Func(), log.GetGetHero_Func()));
        Assert.Equal((1, 1, 4, 1),
            (log.GetTakeIdleReward_Func(), log.GetTimeWarp_Func(), log.GetEvolutionHero_Func(), log.GetLvUpHero_Func()));
        Assert.Equal((1, 2), (log.GetKillMonster_Func(MonsterGrade.Boss), log.GetClearTower_Func(ElementalType.Ice)));

        // The third hero is the Red added at Rare, so evolving it lifts the best grade from 2 to
        // 3.
        Advances("EvolutionHero:1 ReachedHeroGrade:3", () => User.hero.OnEvolve_Func(3));
        // Stands on the last stage of world 2, so that one win clears the stage and the world.
        game.Record.StandAt(2, Tables.world.GetWorldData_Func(2).StageNum - 1);
        Advances("ClearStage:1 WorldClear:2",
            () => stage.SetStageClear_NormalStage_Func(stage.GetCurrentStageData_Func().key, out _, out _));
        User.item.SetItem_Func(ItemType.Exp, int.MaxValue);
        Advances("UserLvUp:2", () => User.common.TryUserLvUp_Func(int.MaxValue));

        var power = Await(LogType.ReachedUserPower, Rows.Last());
        Action[] changes = [() => User.hero.LevelUp_Func(1), () => User.hero.OnEvolve_Func(1), () => User.hero.LevelReset_Func(1)];
        foreach (var change in changes)
        {
            power.progress = 0;
            change();
            // The quest takes the player's present power, also after the level reset, which lowers
            // it.
            Assert.Equal(User.common.GetUserPower_Func(), power.progress);
        }

        // The reset has brought the power down, but the highest one on record stays.
        Assert.True(log.GetHighestUserPower_Func() > log.GetUserPower_Func());
    });

    [Fact]
    public void AQuestCountsOnlyTheKindItAsksForAndIsCollectedOnlyWhenDone() => GameDriver.Play(game =>
    {
        User.quest.SetUserQuestData_Func(LogPeriod.Daily, Asking(LogType.KillMonster, Rows.First()), slotID: 0, goal: 2);
        var slot = User.quest.GetUserQuestSlotData_Func(LogPeriod.Daily, 0);

        // With a goal of 2, the Normal kill in the second row leaves the quest unfinished. The
        // loop also tries to collect after each kill: that has no effect while in Progress, and
        // the fourth kill does not reopen a collected slot.
        foreach (var (kill, state) in new[]
        {
            (MonsterGrade.Boss, QuestState.Progress), (MonsterGrade.Normal, QuestState.Progress),
            (MonsterGrade.Boss, QuestState.Reward), (MonsterGrade.Boss, QuestState.Collected),
        })
        {
            User.log.SetKillMonster_Func(kill);
            Assert.Equal((state, state == QuestState.Reward), (slot.questState, User.quest.IsRewardable_Func(LogPeriod.Daily)));
            User.quest.SetSlotCollected_Func(LogPeriod.Daily, 0);
        }

        User.quest.SetUserQuestData_Func(LogPeriod.Daily, Asking(LogType.HireHero, Rows.First()), slotID: 0, goal: 2);
        // The weekly quest uses the row that was just rewritten to ask for hired heroes, so the
        // KillMonster progress below passes both quests by.
        User.quest.SetUserQuestData_Func(LogPeriod.Weekly, Rows.First(), slotID: 1, goal: 10);
        var weekly = User.quest.GetUserQuestSlotData_Func(LogPeriod.Weekly, 1);
        User.quest.OnProgressQuestSlot_Func(LogType.KillMonster, 1);
        User.log.SetHireHero_Func(10);
        User.quest.SetSlotCollected_Func(LogPeriod.Daily, 0);
        // Progress is not cut off at the goal: ten hires show as 10 of 2. Collecting the daily
        // slot leaves the weekly reward waiting.
        Assert.Equal((10, QuestState.Collected, QuestState.Reward), (slot.progress, slot.questState, weekly.questState));
        User.quest.SetSlotCollected_Func(LogPeriod.Weekly, 1);
        Assert.Equal(QuestState.Collected, weekly.questState);
        // With the slots out of the way, what IsRewardable_Func reports next comes from the quest
        // points.
        foreach (var other in game.Record.questUserDataArr.SelectMany(set => set.slotDataArr)) other.SetCollected_Func();

        Pin(Tables.quest.GetQuestRewardData_Func(LogPeriod.Weekly, 0), new { conditionQuestPoint = 3 });
        // The points add up: 2 fall short of the pinned 3, and 1 more reaches it. The daily period
        // is not affected.
        foreach (var (points, isDue) in new[] { (2, false), (1, true) })
        {
            User.quest.SetAddQuestPoint_Func(LogPeriod.Weekly, points, out _);
            Assert.Equal((isDue, false), (User.quest.IsRewardable_Func(), User.quest.IsRewardable_Func(LogPeriod.Daily)));
        }

        User.quest.SetRewardCollected_Func(LogPeriod.Weekly, 0);
        Assert.False(User.quest.IsRewardable_Func());

        Pin(Tables.quest.GetQuestRewardData_Func(LogPeriod.Weekly, 1), new { conditionQuestPoint = 5 });
        User.quest.SetAddQuestPoint_Func(LogPeriod.Weekly, 2, out int total);
        // Collecting a reward does not use up points: 3 + 2 make the 5 that the second reward
        // needs.
        Assert.Equal((5, true), (total, User.quest.IsRewardable_Func()));

        User.quest.SetRewardCollected_Func(LogPeriod.Weekly, 1);
        int notices = 0;
        User.quest.Subscribe_QuestClear_Func(() => notices++);
        var wins = User.quest.GetUserAchieveDataAll_Func().Single(achievement => achievement.GetLogType == LogType.ClearStage);
        Pin(Tables.quest.GetAcheiveData_Func(wins.slotID), new { conditionCount = 2 });
        // The achievement needs two stage clears, so the first is silent and the second sends a
        // single notice and makes a reward due.
        foreach (var expected in new[] { (0, false), (1, true) })
        {
            User.stage.SetStageClear_NormalStage_Func(User.stage.GetCurrentStageData_Func().key, out _, out _);
            Assert.Equal(expected, (notices, User.quest.IsRewardable_Func()));
        }
    });

    [Fact]
    public void ASlotRollsAmongTheQuestsThatTheWorldHasUnlockedAndAllTheirGoals() => GameDriver.Play(game =>
    {
        var rows = Rows.Take(3).ToList();
        Pin(rows[0], new { unlockConditionWorld = 0, countMin = 2, countMax = 4 });
        Pin(rows[1], new { unlockConditionWorld = 2, countMin = 7, countMax = 7 });
        Pin(rows[2], new { unlockConditionWorld = 3, countMin = 9, countMax = 9 });
        var candidates = Tables.quest.GetQuestDataList_Func(LogPeriod.Weekly, 4);
        // The list is the one the roll picks from, so it is emptied and refilled in place.
        candidates.Clear();
        candidates.AddRange(rows);
        game.Record.StandAt(2, 0);

        var goals = Enumerable.Range(0, 200).Select(_ => User.quest.SetUserQuestSlotData_Func(LogPeriod.Weekly, 4).questGoal);
        // The player stands in world 2, so the quest unlocked there takes part and the one for
        // world 3, with its goal of 9, does not. Both ends of the range 2 to 4 occur.
        Assert.Equal([2, 3, 4, 7], goals.Distinct().Order());
    });

    [Fact]
    public void AnAchievementMeasuresItsOwnTotalAgainstALadderThatEnds() => GameDriver.Play(
        new GameSetup
        {
            Record = record =>
            {
                // The 60 stages entered differ from the 41 cleared, so an achievement that read
                // the wrong counter would show it.
                record.StandAt(7, 1);
                (record.userLv, record.userLogData.clearStage, record.userLogData.enterStage) = (15, 41, 60);
                record.userMonetData.showAdDoneCnt = 9;
                var adventure = record.userAdventureData;
                (adventure.fireTowerData.currentFloorID, adventure.iceTowerData.currentFloorID) = (1, 10);
                (adventure.grassTowerData.currentFloorID, adventure.equipDungeonData.currentFloorID) = (100, 2);
                // Two copies of one type, with the best level on one and the best grade on the
                // other. Together with the two starting types they make three unlocked heroes, not
                // four.
                record.AddHero(HeroType.Kiba, HeroGrade.Rare, 33);
                record.AddHero(HeroType.Kiba, HeroGrade.Epic_Plus, 2);
                // The highest level is neither the first nor the last added, so taking either end
                // of the list would not give 12.
                foreach (int level in (int[])[4, 12, 6]) record.AddWeapon(EquipmentType.Weapon_Melee_2, level);
            },
        },
        game =>
        {
            // Both have ID 1, so what is pinned on the row decides what the achievement measures.
            // The floors 1, 10 and 100 add up to 111, which shows each tower once and leaves out
            // the equipment dungeon's 2.
            var (row, achievement) = (Tables.quest.GetAcheiveData_Func(1), User.quest.GetUserAchieveData_Func(1));
            foreach (var (conditionLogType, total) in new[]
            {
                (LogType.ClearStage, 41), (LogType.WorldClear, 7), (LogType.UnlockHero, 3), (LogType.ReachedHeroLv, 33),
                (LogType.ReachedHeroGrade, 5), (LogType.ClearHighestTowerTotal, 111), (LogType.ReachedEquipLV, 12),
                (LogType.ReachedWatchAD, 9), (LogType.ReachedUserPower, User.common.GetUserPower_Func()), (LogType.UserLvUp, 15),
            })
            {
                Pin(row, new { conditionLogType });
                // The action stands on both sides so that a failure names the one that went wrong.
                Assert.Equal((conditionLogType, total), (conditionLogType, achievement.GetProgressData_Func().progresss));
            }

            (int, QuestState) Step() => (achievement.GetProgressData_Func().goal, achievement.GetProgressData_Func().questState);
            // The loop above ended on UserLvUp, so the total is 15 from here on. Goals climb from
            // 9 by 6 to the end at 21: 15 meets the first two and falls short of the third.
            Pin(row, new { conditionCount = 9, increaseCount = 6, endConditionCount = 21 });
            foreach (var step in new[] { (9, QuestState.Reward), (15, QuestState.Reward), (21, QuestState.Progress) })
            {
                // Progress of 0 makes the achievement compare its total with the goal again
                // without adding to it.
                achievement.OnProgress_Func(out bool isNoticed, 0);
                Assert.Equal((step, step.Item2 == QuestState.Reward), (Step(), isNoticed));
                User.quest.SetSlotCollected_Func(LogPeriod.Achieve, 1);
            }

            Assert.Equal((21, QuestState.Collected), Step());
            // An end of 0 means the ladder has none. Three steps have been collected, so the next
            // goal is 9 + 3 × 6 = 27.
            Pin(row, new { endConditionCount = 0 });
            Assert.Equal((27, QuestState.Progress), Step());
        });

    private static void WatchAd() =>
        User.monetization.SetAddShowAdDone_Func(ADvertiseSystem_Manager.ResultState.Success, ADvertiseSystem_Manager.AdType.TimeWarp);

    /// <summary>Makes the row a quest for that action, with bosses, Rare heroes, tanks or ice where the action has kinds.</summary>
    private static QuestData Asking(LogType action, QuestData row)
    {
        // The range covers the job quests by their position in the enum, so they have to stay next
        // to each other. Actions without kinds fall through to the ice parameter.
        QuestData.ParamData param = action switch
        {
            LogType.KillMonster => new QuestData.ParamData_MonsterGrade(MonsterGrade.Boss),
            LogType.GetHero_Grade => new QuestData.ParamData_HeroGrade(HeroGrade.Rare),
            >= LogType.BattleWithHero_Job and <= LogType.BattleWithHero3_Job => new QuestData.ParamData_HeroJob(HeroJob.Tank),
            _ => new QuestData.ParamData_ElementalType(ElementalType.Ice),
        };
        // Pin matches fields by name, so the local param must keep the name of the row's field.
        // The row itself is changed, which affects whatever else reads it.
        Pin(row, new { conditionLogType = action, param });
        return row;
    }

    private static UserData_Quest.UserSlotData Await(LogType action, QuestData row)
    {
        var quest = new UserData_Quest.UserSlotData(LogPeriod.Daily);
        // A goal this high keeps the quest from completing, so its progress goes on recording.
        // Adding the slot to the player's quests is what lets reported actions reach it.
        quest.SetData_Func(Asking(action, row), slotID: 0, goal: int.MaxValue);
        User.quest.AddUserSlotData_Func(quest);
        return quest;
    }
}
