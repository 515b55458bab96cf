/*
 * Parses a reward box row and refuses one that the quest tables could not store. Quest uses the
 * period and the box number as array indexes, so a bad value stops here with an error that names
 * the column.
 */
using BaseItemData = Driftward.Game.DataBase_Manager.Item.BaseItemData;

namespace Driftward.Game;

/// <summary>A box that opens at a number of quest points.</summary>
public sealed class QuestRewardData : QuestRewardRow
{
    public new readonly LogPeriod questPeriod;
    public new readonly BaseItemData[] rewardDataArr;

    public QuestRewardData(string key) : base(key)
    {
        questPeriod = ReadEnum<LogPeriod>(nameof(questPeriod));
        // Each entry is a pair such as "Gold,100", so one box can give several rewards.
        rewardDataArr = ReadList(nameof(rewardDataArr), BaseItemData.Parse);
        if (questPeriod is not (LogPeriod.Daily or LogPeriod.Weekly))
            throw Damaged(nameof(questPeriod), "A box is Daily or Weekly.");
        // With five boxes, 4 is the last valid number and 5 is refused.
        if (boxID is < 0 or >= DataBase_Manager.Quest.RewardBoxNum)
            throw Damaged(nameof(boxID), $"There is no box {boxID}.");
    }
}
