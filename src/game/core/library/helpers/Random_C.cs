namespace Driftward.Game;

/// <summary>Draws from the engine's one random generator.</summary>
public static class Random_C
{
    /// <summary>The top is excluded.</summary>
    public static int Random_Func(int min, int max) => Rng.Range(min, max);

    /// <summary>The top is included.</summary>
    public static float Random_Func(float min, float max) => Rng.Range(min, max);

    /// <summary>A chance of <paramref name="checkPercent"/> in <paramref name="maxPercent"/>.</summary>
    public static bool CheckPercent_Func(int maxPercent, int checkPercent = 1) => Random_Func(0, maxPercent) < checkPercent;
}
