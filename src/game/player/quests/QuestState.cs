namespace Driftward.Game;

/// <summary>The life of a quest: under way, waiting to be collected, collected. The numbers are saved.</summary>
public enum QuestState
{
    None = 0,
    Progress = 1,
    Reward = 2,
    Collected = 3,
}
