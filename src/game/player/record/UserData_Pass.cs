namespace Driftward.Game;

/// <summary>Which rewards of one battle-pass level have been collected this season.</summary>
public sealed class UserData_Pass(int passID)
{
    public int passID = passID;
    public bool isGetFree;
    public bool isGetPremium;

    private UserData_Pass() : this(0) { }

    public bool IsGetReward_Func(PassRewardType passRewardType) => passRewardType switch
    {
        PassRewardType.Free => isGetFree,
        PassRewardType.Premium => isGetPremium,
        _ => false,
    };
}
