namespace Driftward.Game;

/// <summary>Turns the player's touches into hero orders.</summary>
public sealed class UserControl_Manager : Component
{
    public void Init_Func(int layer) { }
}
