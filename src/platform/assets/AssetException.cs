namespace Driftward.Platform;

/// <summary>An authored file is missing or broken.</summary>
public sealed class AssetException(string relativePath, string problem) : Exception($"assets/{relativePath}: {problem}");
