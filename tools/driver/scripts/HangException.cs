namespace Driftward.Driver;

/// <summary>The lobby can no longer be reached.</summary>
public sealed class HangException(string problem) : Exception($"{problem}\n{Sight.Describe()}");
