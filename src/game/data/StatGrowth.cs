namespace Driftward.Game;

/// <summary>How the stats of heroes and monsters rise with their level. The arguments name the constants that tune it.</summary>
internal static class StatGrowth
{
    public static float Linear(float baseValue, int lv, string rateKey) => baseValue + Gain(baseValue, lv, rateKey);

    public static float Compound(float baseValue, int lv, string rateKey, string powKey) =>
        baseValue + Gain(baseValue, lv, rateKey) * MathF.Pow(Tuning.Value(powKey), lv);

    private static float Gain(float baseValue, int lv, string rateKey) => Tuning.Value(rateKey) * baseValue * (lv - 1);
}
