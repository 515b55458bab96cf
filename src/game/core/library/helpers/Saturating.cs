namespace Driftward.Game;

/// <summary>Sums for the record's 32-bit fields, which stop at the maximum instead of wrapping negative.</summary>
internal static class Saturating
{
    public static int Add(int a, int b) => int.CreateSaturating((long)a + b);
}
