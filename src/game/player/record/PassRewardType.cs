namespace Driftward.Game;

/// <summary>The two reward tracks of the battle pass.</summary>
public enum PassRewardType
{
    None = 0,
    Free = 10,
    Premium = 20,
}
