using static Driftward.Game.GameDataKeys;
using static Driftward.Tests.Player;

namespace Driftward.Tests;

public class QuestScreenTests
{
    private static IEnumerable<QuestState> RowStates =>
        Sight.Nodes.Select(node => node.Get<UI_QuestElem_Script>()).OfType<UI_QuestElem_Script>().Select(row => row.QuestState);

    [Theory]
    [InlineData(LogPeriod.Daily)]
    [InlineData(LogPeriod.Weekly)]
    public void QuestsFillTheGaugeAndEachBoxOpensOnce(LogPeriod period) => GameDriver.Play(game =>
    {
        var set = User.quest.GetUserQuestData_Func(period);
        var box = Tables.quest.GetQuestRewardData_Func(period, 0);
        var (prize, quantity) = box.rewardDataArr.First(reward => reward.itemType != ItemType.PassPoint);
        int before = game.Record.Quantity(prize), points = set.slotDataArr[4].GetQuestData_Func().rewardPoint;
        set.questPoint = box.conditionQuestPoint - points;
        foreach (var slot in set.slotDataArr[4..6]) User.quest.OnProgressQuestSlot_Func(slot, slot.questGoal);

        game.Tap("OpenQuests");
        game.Tap($"{period}Tab");
        game.Refuses("CollectQuest0", Localize_ToastLockQuantity);
        game.Tap("QuestBox0");
        Assert.True(game.Sees("BoxPreview"));

        game.Tap("CollectQuest4");
        game.Tap("CollectQuest4");
        Assert.Equal([QuestState.Reward, .. Enumerable.Repeat(QuestState.Progress, 7), QuestState.Collected], RowStates);
        game.Tap("QuestBox0");
        var saved = game.TakeRewards();
        var savedSet = saved.questUserDataArr.Single(other => other.logPeriod == period);
        Assert.Equal((box.conditionQuestPoint, QuestState.Collected), (savedSet.questPoint, savedSet.slotDataArr[4].questState));
        Assert.Equal((true, before + quantity), (savedSet.boxDataArr[0].isCollected, saved.Quantity(prize)));

        game.Tap("QuestBox0");
        Assert.Equal((true, false), (game.Sees("BoxPreview"), game.Sees("RewardPopUp")));
        game.Tap("QuestBox0");
        Assert.False(game.Sees("BoxPreview"));
        game.Away(TimeSpan.FromDays(1));
        Assert.False(game.Sees("QuestsRoot/Quests"));
    });

    [Fact]
    public void ThePassBonusRaisesABoxsPassPoints() => GameDriver.Play(game =>
    {
        var box = Tables.quest.GetQuestRewardDataArr_Func(LogPeriod.Daily).First(row => row.rewardDataArr.Any(IsPassPoints));
        int usual = box.rewardDataArr.First(IsPassPoints).quantity;
        User.pass.AddPassPointBonus_Func(.5f);
        User.quest.SetAddQuestPoint_Func(LogPeriod.Daily, box.conditionQuestPoint, out _);
        game.Tap("OpenQuests");
        game.Tap($"QuestBox{box.boxID}");

        Assert.Equal(usual * 3 / 2, game.TakeRewards().Quantity(ItemType.PassPoint));

        static bool IsPassPoints(DataBase_Manager.Item.BaseItemData reward) => reward.itemType == ItemType.PassPoint;
    });

    [Fact]
    public void AchievementsPayStepByStepUntilNoMarkIsLeft() => GameDriver.Play(
        new GameSetup { Record = record => record.userLv = 12 },
        game =>
        {
            int diamonds = game.Record.Quantity(ItemType.Diamond), steps = 0;
            Assert.True(game.Sees("OpenQuests/notice"));
            game.Tap("OpenQuests");
            game.Tap("AchieveTab");
            foreach (var achievement in User.quest.GetUserAchieveDataAll_Func())
            {
                for (; achievement.GetProgressData_Func().questState == QuestState.Reward; steps++)
                {
                    game.Tap($"CollectAchievement{achievement.slotID}");
                    game.Tap("RewardPopUp/Outside");
                    if (Tables.quest.GetAcheiveData_Func(achievement.slotID) is { rewardType1: ItemType.Diamond } row)
                        diamonds += row.rewardValue1;
                }
            }

            var saved = game.Settled();
            Assert.Equal((steps, diamonds), (saved.achieveUserDataArr.Sum(kept => kept.collectCount), saved.Quantity(ItemType.Diamond)));
            Assert.Equal((false, false), (game.Sees("AchieveTab/notice"), game.Sees("OpenQuests/notice")));
        });
}
