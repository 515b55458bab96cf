namespace Driftward.Game;

/// <summary>A developer's switches together with a preset for the player's record.</summary>
public sealed class DB_TestDataManager
{
    public required DB_TestData dbTestData;
    public required TestUserData testUserData;
}
