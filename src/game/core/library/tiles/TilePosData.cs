/*
 * Steps from cell to cell by value, without checking any grid's bounds.
 */
namespace Brumwick.TileSystem;

/// <summary>A cell's column and row. Rows count upwards.</summary>
public readonly record struct TilePosData(int X, int Y)
{
    /// <summary>
    /// From (2, 3), Up with times 2 gives (2, 5); None returns the same cell.
    /// </summary>
    public TilePosData GetPos_Func(DirectionType direction, int times = 1) => direction switch
    {
        DirectionType.Left => this with { X = X - times },
        DirectionType.Right => this with { X = X + times },
        DirectionType.Down => this with { Y = Y - times },
        DirectionType.Up => this with { Y = Y + times },
        _ => this,
    };
}
