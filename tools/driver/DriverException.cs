namespace Driftward.Driver;

/// <summary>The game did not do what its driver waited for. The message says what was on the screen instead.</summary>
public sealed class DriverException(string problem) : Exception($"{problem}\n{Sight.Describe()}");
