namespace Brumwick.Gacha;

/// <summary>A possible result and its weight.</summary>
public readonly record struct GachaResultData<T>(T resultType, int floatingProbability);
