namespace Driftward.Platform;

/// <summary>The one random generator. Seeding it makes a run repeat exactly.</summary>
public static class Rng
{
    private const int FloatSteps = 1 << 24;
    private static Random source = new();

    /// <summary>From 0 to 1, both included.</summary>
    public static float Value => source.Next(FloatSteps + 1) / (float)FloatSteps;

    public static Vector2 InsideUnitCircle => new Vector2(MathF.Sqrt(Value), 0).Rotated(Range(0f, 360f));

    public static void Seed(int seed) => Seed(new Random(seed));
    public static void Seed(Random numbers) => source = numbers;

    /// <summary>Excludes <paramref name="max"/>, unless both ends are equal.</summary>
    public static int Range(int min, int max) => min <= max ? source.Next(min, max) : source.Next(max, min) + 1;

    /// <summary>Includes both ends.</summary>
    public static float Range(float min, float max) => min + (max - min) * Value;
}
