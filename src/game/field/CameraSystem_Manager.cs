namespace Driftward.Game;

/// <summary>The field camera.</summary>
public sealed class CameraSystem_Manager : Component
{
    public enum ShakeType
    {
        None = 0,
        Small = 1,
        Medium = 2,
        Large = 3,
    }

    public void Init_Func() { }
}
