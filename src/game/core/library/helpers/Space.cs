namespace Driftward.Game;

/// <summary>Whether a coordinate counts in the world or within the node's parent.</summary>
public enum Space { World, Self }
