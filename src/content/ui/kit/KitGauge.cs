namespace Driftward.Content;

/// <summary>A bar with a label over it.</summary>
public sealed record KitGauge(Node Node, Image Fill, Label Label) : IHasNode;
