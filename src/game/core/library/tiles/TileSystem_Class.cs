using System.Diagnostics.CodeAnalysis;

namespace Brumwick.TileSystem;

/// <summary>A rectangular grid on which tiles move one cell at a time, pushing or being blocked by those that they meet.</summary>
public class TileSystem_Class<TType> : Component where TType : struct, Enum
{
    private TileGroup_Class<TType>[,] tileGroupClassArr = new TileGroup_Class<TType>[0, 0];

    public int FieldSizeX_Max => tileGroupClassArr.GetLength(0);

    public int FieldSizeY_Max => tileGroupClassArr.GetLength(1);

    public TilePosData FieldSize_Max => new(FieldSizeX_Max, FieldSizeY_Max);

    /// <summary>The world position of cell (0, 0).</summary>
    public virtual Vector2 TilePos_InitData => Vector2.Zero;

    /// <summary>The world distance between neighbouring cells.</summary>
    public virtual Vector2 TileSpace => Vector2.One;

    public virtual void Init_Func(int columns, int rows)
    {
        tileGroupClassArr = new TileGroup_Class<TType>[columns, rows];
        for (var x = 0; x < columns; x++)
        {
            for (var y = 0; y < rows; y++)
                tileGroupClassArr[x, y] = new(x, y);
        }
    }

    public bool CheckTileRange_Func(TilePosData pos) => (uint)pos.X < FieldSizeX_Max && (uint)pos.Y < FieldSizeY_Max;

    /// <summary>Null outside the grid.</summary>
    public TileGroup_Class<TType>? GetTileGroupClass_Func(TilePosData pos) =>
        CheckTileRange_Func(pos) ? tileGroupClassArr[pos.X, pos.Y] : null;

    public void SetTile_Func(Tile_Class<TType> tile) => GetTileGroupClass_Func(tile.TilePos)?.SetTile_Func(tile);

    public void RemoveTile_Func(Tile_Class<TType> tile) => GetTileGroupClass_Func(tile.TilePos)?.RemoveTile_Func(tile);

    public bool GetTile_Func(TilePosData pos, TType tileType, [NotNullWhen(true)] out Tile_Class<TType>? tile)
    {
        tile = null;
        return GetTileGroupClass_Func(pos) is { } cell && cell.CheckTile_Func(tileType, out tile);
    }

    /// <returns>For each type, whether the cell holds a tile of it.</returns>
    public bool[] GetTileArr_Func(TilePosData pos, out Tile_Class<TType>?[] tiles, params TType[] tileTypes)
    {
        tiles = Array.ConvertAll(tileTypes, type => GetTile_Func(pos, type, out var tile) ? tile : null);
        return Array.ConvertAll(tiles, tile => tile is not null);
    }

    /// <summary>Files the tile under another cell, provided that every tile of the checked types there lets it in.</summary>
    public bool Move_Func(
        Tile_Class<TType> mover, TilePosData arrivePos, DirectionType direction, bool isJustCheck, params TType[] checkTypes)
    {
        if (checkTypes.Length == 0 || GetTileGroupClass_Func(arrivePos) is not { } arriveCell)
            return false;

        GetTileArr_Func(arrivePos, out var tiles, checkTypes);
        var met = tiles.OfType<Tile_Class<TType>>().ToList();
        if (!met.TrueForAll(tile => tile.CheckMovable_Func(mover)))
            return false;

        if (!isJustCheck)
        {
            RemoveTile_Func(mover);
            met.ForEach(tile => tile.Pushed_Func(mover, direction));
            arriveCell.SetTile_Func(mover);
        }

        return true;
    }
}
