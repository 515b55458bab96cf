/*
 * Checks that quests and achievements can be finished and that their titles say what is counted.
 * Check passes quest rows to CheckQuest one by one, then to CheckPeriod as daily and weekly sets,
 * because slots and reward boxes depend on the whole set. Achievements are checked in Check itself
 * against HighestOf, the largest value that their total can reach. OpensIn plays the matching part
 * for quests, giving the world from which the action is possible.
 */
using static Driftward.Game.GameDataKeys;

namespace Driftward.Dev;

/// <summary>Quests, their reward boxes and achievements.</summary>
public sealed class QuestRules : ContentRules
{
    public override void Check()
    {
        var quests = GameData.Rows(QuestRow.Schema, Data.quest.GetQuestData_Func);
        foreach (var quest in quests)
            CheckQuest(quest);
        foreach (var period in new[] { LogPeriod.Daily, LogPeriod.Weekly })
            CheckPeriod(period, [.. quests.Where(quest => quest.questPeriod == period)]);
        foreach (var achievement in GameData.Rows(QuestAchieveRow.Schema, key => new AcheiveData(key)))
        {
            RequireTitle(achievement, achievement.titleKey, $"AchieveTitle{achievement.conditionLogType}");
            Require(achievement is { conditionCount: > 0, increaseCount: > 0 }, achievement, "its goals must rise from above 0");
            Require(UserData_Achieve.Measures(achievement.conditionLogType), achievement, $"{achievement.conditionLogType} has no total");
            // An end of 0 means that the goals go on without limit. Such an achievement passes if
            // its total has no ceiling in HighestOf, and fails for a bounded one such as
            // ReachedHeroLv. With 10 worlds, a WorldClear achievement may end at 9 at the latest.
            int last = achievement.endConditionCount == 0 ? int.MaxValue : achievement.endConditionCount;
            Require(last >= achievement.conditionCount && last <= HighestOf(achievement.conditionLogType), achievement,
                $"its last goal must be from the first up to {HighestOf(achievement.conditionLogType)}");
        }
    }

    /// <summary>
    /// The ceilings are worked out from the tables, so adding worlds, floors or levels raises them.
    /// A total without an arm here counts as unbounded, so a new one that has a maximum needs its
    /// own arm.
    /// </summary>
    private static float HighestOf(LogType total) => total switch
    {
        LogType.WorldClear => Data.world.GetWorldDataNum_Func() - 1,
        LogType.ClearHighestTowerTotal => Every.Value<ElementalType>().Sum(Data.stage.GetTowerFloorNum_Func),
        LogType.UnlockHero => DataBase_Manager.Hero.AllHeroTypeArr.Length,
        LogType.ReachedHeroLv => Every.Value<HeroGrade>().Max(grade => Data.hero.GetHeroGradeData_Func(grade).maxLv),
        LogType.ReachedHeroGrade => Every.Value<HeroGrade>().Max(EnumChange.GetHeroGradeDetailID_Func),
        LogType.ReachedEquipLV => Constant(Define_EQUIP_MAXLV_LEGEND),
        LogType.UserLvUp => Constant(Define_USERLEVEL_MAX),
        _ => int.MaxValue,
    };

    /// <summary>The first world in which the quest's action can be done.</summary>
    private static float OpensIn(QuestData quest) => (quest.conditionLogType, quest.param) switch
    {
        (LogType.EnterTower or LogType.ClearTower, QuestData.ParamData_ElementalType { elementalType: ElementalType.Ice }) =>
            Constant(Define_UNLOCK_ICETOWER_WORLD),
        (LogType.EnterTower or LogType.ClearTower, QuestData.ParamData_ElementalType { elementalType: ElementalType.Grass }) =>
            Constant(Define_UNLOCK_GRASSTOWER_WORLD),
        (LogType.EnterTower or LogType.ClearTower, _) => Constant(Define_UNLOCK_FIRETOWER_WORLD),
        (LogType.ClearEquipDungeon, _) => Constant(Define_DUNGEONEQUIP_UNLOCK_WORLD),
        (LogType.GetEquipment or LogType.UpgradeEquiment, _) => Constant(Define_EQUIP_UNLOCK_WORLD),
        _ => 0,
    };

    private void CheckQuest(QuestData quest)
    {
        var action = quest.conditionLogType;
        // The cast reaches the raw param text of the row, where quest.param is the parsed object.
        // ClearTower with the param Ice gives QuestTitleClearTowerIce, and underscores are removed
        // from the whole key.
        RequireTitle(quest, quest.titleKey, $"QuestTitle{action}{((QuestRow)quest).param}".Replace("_", ""));

        // A total would be added up report after report. Won stages have one too, but are reported one by one.
        bool isTotal = action != LogType.ClearStage && UserData_Achieve.Measures(action);
        Require(!isTotal, quest, $"{action} reports a total and cannot be counted");
        Require(action != LogType.None, quest, "has no action to count");
        // An empty text may parse to nothing, but a text that is filled in and still gives null
        // means that this action takes no param.
        Require(quest.param is not null || ((QuestRow)quest).param == "", quest, $"{action} has no kinds to choose from");
        // Quests without a hero grade pass at the first half; grade is tested by the name of its
        // enum value.
        Require(quest.param is not QuestData.ParamData_HeroGrade { heroGrade: var grade } || !$"{grade}".EndsWith("_Plus"), quest,
            "a hero never comes at a + grade");
        Require(quest.countMin > 0 && quest.countMax >= quest.countMin, quest, "countMin must be from 1 up to countMax");
        Require(quest.slotID is >= 0 and < DataBase_Manager.Quest.QuestSlotNum, quest, $"there is no slot {quest.slotID}");
        Require(quest.unlockConditionWorld < Data.world.GetWorldDataNum_Func(), quest, "no player reaches its world");
        // Otherwise the quest could be handed out before its action is possible. If the ice tower
        // opens in world 3, an Ice quest must unlock in world 3 or later. A tower quest for
        // neither Ice nor Grass is measured by the fire tower, and actions without an arm in
        // OpensIn count as open from world 0.
        Require(quest.unlockConditionWorld >= OpensIn(quest), quest, $"{action} opens only in world {OpensIn(quest)}");
    }

    /// <summary>Whatever is counted has a title that says so.</summary>
    private void RequireTitle(DataRow row, string titleKey, string expected)
    {
        RequireTexts(row, titleKey);
        Require(titleKey == expected, row, $"its title must be {expected}");
    }

    private void CheckPeriod(LogPeriod period, QuestData[] quests)
    {
        // A quest for world 0 in each slot means that a new player has something to fill it with.
        for (var slot = 0; slot < DataBase_Manager.Quest.QuestSlotNum; slot++)
        {
            Require(quests.Any(quest => quest.slotID == slot && quest.unlockConditionWorld == 0), FileOf(QuestRow.Schema),
                $"{period} slot {slot}", "has no quest for world 0");
        }

        // Adds the poorest quest of each slot, the worst set a player can be given. Slots worth 10
        // or 20, 15, and 5 or 30 make 30 points, so a box at 40 is reported even though a luckier
        // set would reach it.
        int points = quests.GroupBy(quest => quest.slotID).Sum(slot => slot.Min(quest => quest.rewardPoint));
        foreach (var (boxID, box) in Data.quest.GetQuestRewardDataArr_Func(period).Index())
        {
            // A missing box is null, which makes the comparison false, so it is reported here too.
            Require(box?.conditionQuestPoint <= Math.Min(points, Data.quest.questPointMax), FileOf(QuestRewardRow.Schema),
                $"{period} box {boxID}", "is missing, or lies beyond questPointMax or the points of a set of quests");
        }
    }
}
