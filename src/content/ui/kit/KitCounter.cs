namespace Driftward.Content;

/// <summary>An icon and a number on a pill.</summary>
public sealed record KitCounter(Node Node, Image Icon, Label Value) : IHasNode;
