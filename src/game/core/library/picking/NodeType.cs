namespace Brumwick.Gacha;

/// <summary>Where a node stands in the pick tree.</summary>
public enum NodeType { None, Root, Normal, Leaf }
