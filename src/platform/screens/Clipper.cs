namespace Driftward.Platform;

/// <summary>Keeps what is under its node from being drawn or tapped outside the node's rectangle.</summary>
public sealed class Clipper : Component;
