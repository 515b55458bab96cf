namespace Driftward.Game;

/// <summary>A level of the battle pass, with its premium and its free reward.</summary>
public sealed class PassData : PassRow
{
    public new readonly ItemType passRewardType, freeRewardType;

    public PassData(string key) : base(key)
    {
        passRewardType = ReadEnum<ItemType>(nameof(passRewardType));
        freeRewardType = ReadEnum<ItemType>(nameof(freeRewardType));
    }
}
