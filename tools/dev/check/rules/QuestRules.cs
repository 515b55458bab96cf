namespace Driftward.Dev;

/// <summary>Quests, their reward boxes and achievements.</summary>
public sealed class QuestRules : ContentRules
{
    /// <summary>These report a level or a total, which a quest would add up report after report.</summary>
    private static readonly LogType[] Totals =
    [
        LogType.ReachedHeroLv, LogType.ReachedHeroGrade, LogType.ClearHighestTowerTotal, LogType.UserLvUp, LogType.ReachedUserPower,
        LogType.ReachedEquipLV, LogType.ReachedWatchAD,
    ];

    public override void Check()
    {
        var quests = GameData.Rows(QuestRow.Schema, Data.quest.GetQuestData_Func);
        foreach (var quest in quests)
        {
            RequireTexts(quest, quest.titleKey);
            Require(!Totals.Contains(quest.conditionLogType), quest, $"{quest.conditionLogType} reports a total and cannot be counted");
            Require(quest.countMin > 0 && quest.countMax >= quest.countMin, quest, "countMin must be from 1 up to countMax");
        }

        foreach (var period in new[] { LogPeriod.Daily, LogPeriod.Weekly })
            CheckPeriod(period, [.. quests.Where(quest => quest.questPeriod == period)]);
        foreach (var achievement in GameData.Rows(QuestAchieveRow.Schema, key => new AcheiveData(key)))
        {
            RequireTexts(achievement, achievement.titleKey);
            Require(achievement is { conditionCount: > 0, increaseCount: > 0 }, achievement, "its goals must rise from above 0");
        }
    }

    private void CheckPeriod(LogPeriod period, QuestData[] quests)
    {
        for (var slot = 0; slot < DataBase_Manager.Quest.QuestSlotNum; slot++)
        {
            Require(quests.Any(quest => quest.slotID == slot && quest.unlockConditionWorld == 0), FileOf(QuestRow.Schema),
                $"{period} slot {slot}", "has no quest for world 0");
        }

        foreach (var (boxID, box) in Data.quest.GetQuestRewardDataArr_Func(period).Index())
        {
            Require(box?.conditionQuestPoint <= Data.quest.questPointMax, FileOf(QuestRewardRow.Schema), $"{period} box {boxID}",
                "is missing, or lies beyond questPointMax");
        }
    }
}
