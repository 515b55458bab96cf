namespace Driftward.Game;

/// <summary>An area of ground that acts on what stands in it.</summary>
public class Zone_Script : Component
{
    public enum ZoneType
    {
        None = 0,
        FireWall = 10,
        Sanctuary_1 = 20,
        Sanctuary_2 = 21,
    }

    public enum ZoneSizeType
    {
        None = 0,
        Small = 10,
        Medium = 20,
        Large = 30,
        ExtraLarge = 40,
    }
}
