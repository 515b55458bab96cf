namespace Brumwick.Gacha;

/// <summary>An entry's place in the result list, and its weight.</summary>
public readonly record struct Data(int arrID, int floatingProbability);
