namespace Driftward.Driver;

/// <summary>Moves the engine on without a window.</summary>
public static class Steps
{
    public static void Run(int count = 1)
    {
        for (int i = 0; i < count; i++) Engine.Step();
    }

    /// <summary>Of real time.</summary>
    public static void Seconds(double seconds) => Run((int)Math.Round(seconds * Time.StepsPerSecond));
}
