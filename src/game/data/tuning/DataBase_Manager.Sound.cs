namespace Driftward.Game;

public sealed partial class DataBase_Manager
{
    /// <summary>The tuning of the music.</summary>
    public sealed class Sound
    {
        public required float bgmFadeSpeed;
    }
}
