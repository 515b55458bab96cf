namespace Driftward.Game;

/// <summary>The finished tutorial groups, in the order of finishing.</summary>
public sealed class UserData_Tutorial
{
    public List<string> clearTutoGroupIdList = [];
}
