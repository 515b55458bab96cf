/*
 * Plays the quest screen: daily and weekly quests that fill a gauge, the boxes the gauge opens,
 * and achievements that pay in steps. The Quests setup replaces the tables with small round
 * numbers, and Slots builds the nine quests of a period from their slot number. Tests push
 * progress or points straight into User.quest, then collect by tapping and compare the payout, the
 * notice marks and the saved record.
 */
using static Driftward.Game.GameDataKeys;
using static Driftward.Tests.Player;

namespace Driftward.Tests;

public class QuestScreenTests
{
    /// <summary>Slot n asks for 2 + n and pays 10 + n points a day, or 30 + n a week. Only two achievements are within reach.</summary>
    private static readonly GameSetup Quests = new()
    {
        Record = record => record.userLv = 12,
        Tables = tables => tables
            .Table(QuestRow.Schema, [.. Slots("Daily", points: 10), .. Slots("Weekly", points: 30)])
            .Rows(QuestRewardRow.Schema, new { conditionQuestPoint = 100 })
            .Row(QuestReward_QuestReward_Daily_1, new { conditionQuestPoint = 15, rewardDataArr = new[] { "Gold,70", "PassPoint,10" } })
            .Row(QuestReward_QuestReward_Daily_2, new { conditionQuestPoint = 29, rewardDataArr = new[] { "Star,6" } })
            .Row(QuestReward_QuestReward_Week_1, new { conditionQuestPoint = 35, rewardDataArr = new[] { "Meat,90", "PassPoint,30" } })
            .Row(QuestReward_QuestReward_Week_2, new { conditionQuestPoint = 69, rewardDataArr = new[] { "Diamond,8" } })
            .Rows(QuestAchieveRow.Schema, new { conditionCount = 1_000_000, endConditionCount = 0 })
            .Row(QuestAchieve_QuestAchive5, new { conditionCount = 4 })
            .Row(QuestAchieve_QuestAchive3, new { conditionCount = 1, increaseCount = 99, rewardType1 = "Star", rewardValue1 = 9 })
            .Row(QuestAchieve_QuestAchive7, new { conditionCount = 5, increaseCount = 3, rewardType1 = "Meat", rewardValue1 = 17 }),
    };

    /// <summary>
    /// Lists the states in the order in which the nodes are found. Nodes without a quest row give
    /// null, which OfType drops.
    /// </summary>
    private static IEnumerable<QuestState> RowStates =>
        Sight.Nodes.Select(node => node.Get<UI_QuestElem_Script>()).OfType<UI_QuestElem_Script>().Select(row => row.QuestState);

    /// <summary>
    /// Slots 4 and 5 pay 14 and 15 points a day, 29 together, or 34 and 35 a week, 69 together. The
    /// first sum stops one point short of box 0 and the second lands exactly on box 1.
    /// </summary>
    [Theory]
    [InlineData(LogPeriod.Daily, 14, 29, "Gold +70, PassPoint +10", "Star +6")]
    [InlineData(LogPeriod.Weekly, 34, 69, "Meat +90, PassPoint +30", "Diamond +8")]
    public void QuestsFillTheGaugeAndEachBoxOpensOnce(LogPeriod period, int points, int total, string first, string second) =>
        GameDriver.Play(Quests, game =>
        {
            // The first tap opens the preview and the second closes it, so the helper leaves the
            // screen as it was.
            void OnlyPreviews(string box)
            {
                game.Tap(box);
                Assert.Equal((true, false), (game.Sees("BoxPreview"), game.Sees("RewardPopUp")));
                game.Tap(box);
                Assert.False(game.Sees("BoxPreview"));
            }

            var slots = User.quest.GetUserQuestData_Func(period).slotDataArr;
            // Slot 0 gets 1 of the 2 it needs, while slots 4 and 5 get exactly their 6 and 7.
            foreach (var (slot, progress) in new[] { (0, 1), (4, 6), (5, 7) }) User.quest.OnProgressQuestSlot_Func(slots[slot], progress);
            game.Tap("OpenQuests");
            game.Tap($"{period}Tab");
            game.Reads("Quests", "1/2", "6/6", $"{points}");
            game.Refuses("CollectQuest0", Localize_ToastLockQuantity);

            game.Tap("CollectQuest4");
            // The second tap must pay nothing, so the points below are those of a single
            // collection.
            game.Tap("CollectQuest4");
            Assert.Equal(points, User.quest.GetQuestPoint_Func(period));
            // Rows are sorted by state: slot 5 waits to be collected, seven quests are unfinished,
            // and the collected slot 4 has sunk to the end.
            Assert.Equal([QuestState.Reward, .. Enumerable.Repeat(QuestState.Progress, 7), QuestState.Collected], RowStates);
            OnlyPreviews("QuestBox0");

            game.Tap("CollectQuest5");
            // Box 1 is opened before box 0 to show that order doesn't matter and that the notice
            // stays until both are empty.
            Assert.Equal(second, game.Reward(() => game.Tap("QuestBox1")));
            Assert.True(game.Sees($"{period}Tab/notice"));
            Assert.Equal(first, game.Reward(() => game.Tap("QuestBox0")));
            Assert.False(game.Sees($"{period}Tab/notice"));
            // Splits the saved sets by period, so that points leaking into the other period would
            // show up as more than 0.
            var sets = game.Saved.questUserDataArr.ToLookup(set => set.logPeriod == period);
            Assert.Equal((total, 0), (sets[true].Single().questPoint, sets[false].Single().questPoint));
            OnlyPreviews("QuestBox0");

            game.Tap("AchieveTab");
            game.Tap($"{period}Tab");
            OnlyPreviews("QuestBox1");
            game.Refuses("CollectQuest4", Localize_ToastLockQuantity);
            game.Away(TimeSpan.FromDays(1));
            Assert.False(game.Sees("QuestsRoot/Quests"));
        });

    [Fact]
    public void ThePassBonusRaisesABoxsPassPointsAlone() => GameDriver.Play(Quests, game =>
    {
        // With 29 percent more, 10 pass points make 12.9 and are paid as 12, and 30 make 38.7 and
        // are shown as 38. The fraction is dropped, and gold and meat keep their table amounts.
        User.pass.AddPassPointBonus_Func(.29f);
        User.quest.SetAddQuestPoint_Func(LogPeriod.Daily, 15, out _);
        game.Tap("OpenQuests");
        game.Reads("Quests", "14h 59m");
        Assert.Equal("Gold +70, PassPoint +12", game.Reward(() => game.Tap("QuestBox0")));

        game.Tap("WeeklyTab");
        // The weekly gauge has no points, so this tap only previews, and the preview must already
        // include the bonus.
        game.Tap("QuestBox0");
        game.Reads("BoxPreview", "90", "38");
    });

    [Fact]
    public void AchievementsPayStepByStepUntilNoMarkIsLeft() => GameDriver.Play(Quests, game =>
    {
        game.Tap("OpenQuests");
        game.Tap("AchieveTab");
        game.Reads("Quests", Lcz.Format(Localize_AchieveTitleReachedHeroGrade, "Epic"));
        Assert.Equal("Star +9", game.Reward(() => game.Tap("CollectAchievement2")));
        // The count is the user level 12 from the setup. Steps start at 5 and grow by 3, so 5, 8
        // and 11 can be collected and the next, 14, is refused.
        foreach (string step in (string[])["12/5", "12/8", "12/11"])
        {
            Assert.True(game.Sees(step) && game.Sees("AchieveTab/notice") && game.Sees("OpenQuests/notice"));
            Assert.Equal("Meat +17", game.Reward(() => game.Tap("CollectAchievement6")));
        }

        game.Refuses("CollectAchievement6", Localize_ToastLockQuantity);
        // Buttons and saved entries count from 0 but the table keys from 1, so achievements 3 and
        // 7 are entries 2 and 6.
        Assert.Equal([0, 0, 1, 0, 0, 0, 3], game.Saved.achieveUserDataArr[..7].Select(kept => kept.collectCount));
        Assert.Equal((false, false), (game.Sees("AchieveTab/notice"), game.Sees("OpenQuests/notice")));

        game.Tap("Quests/Close");
        // Two is all that weekly slot 0 asks for, so the mark must return while the screen is
        // closed.
        User.quest.OnProgressQuestSlot_Func(User.quest.GetUserQuestSlotData_Func(LogPeriod.Weekly, 0), 2);
        Assert.True(game.Sees("OpenQuests/notice"));
    });

    /// <summary>
    /// The minimum and maximum count are equal, which leaves no room for a random target. The
    /// property names must match the columns of the quest table.
    /// </summary>
    private static IEnumerable<object> Slots(string questPeriod, int points) => Enumerable.Range(0, 9).Select(n =>
        new { key = $"{questPeriod}{n}", questPeriod, slotID = n, countMin = 2 + n, countMax = 2 + n, rewardPoint = points + n });
}
