namespace Brumwick.TileSystem;

/// <summary>A step on the grid. Opposite directions have opposite numbers.</summary>
public enum DirectionType { Left = -2, Down = -1, None = 0, Up = 1, Right = 2 }
