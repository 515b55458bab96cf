using System.Diagnostics.CodeAnalysis;

namespace Brumwick.TileSystem;

/// <summary>One cell, which holds at most one tile of each type.</summary>
public sealed class TileGroup_Class<TType>(int xAxis, int yAxis) where TType : struct, Enum
{
    private readonly Dictionary<TType, Tile_Class<TType>> tileGroupDic = [];

    public int XAxis => xAxis;

    public int YAxis => yAxis;

    /// <summary>A tile of the same type that is here already stays.</summary>
    public void SetTile_Func(Tile_Class<TType> tile)
    {
        if (!tileGroupDic.TryAdd(tile.TileType, tile))
            LogMisfit("Set", tile);
    }

    public void RemoveTile_Func(Tile_Class<TType> tile)
    {
        if (!tileGroupDic.Remove(tile.TileType))
            LogMisfit("Remove", tile);
    }

    public bool CheckTile_Func(TType tileType, [NotNullWhen(true)] out Tile_Class<TType>? tile) =>
        tileGroupDic.TryGetValue(tileType, out tile);

    private static void LogMisfit(string operation, Tile_Class<TType> tile)
    {
        Log.Error($"{operation} : {tile.TilePosX}_{tile.TilePosY}");
        Log.Error($"Type : {tile.TileType}");
    }
}
