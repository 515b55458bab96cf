namespace Driftward.Game;

/// <summary>An achievement: a ladder of goals for one total.</summary>
public sealed class AcheiveData : QuestAchieveRow
{
    public new readonly LogType conditionLogType;
    public new readonly ItemType rewardType1;

    public AcheiveData(string key) : base(key)
    {
        conditionLogType = ReadEnum<LogType>(nameof(conditionLogType));
        rewardType1 = ReadEnum<ItemType>(nameof(rewardType1));
    }
}
