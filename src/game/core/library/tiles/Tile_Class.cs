namespace Brumwick.TileSystem;

/// <summary>A piece on a <see cref="TileSystem_Class{TType}"/>. Unless it says otherwise it blocks whatever would enter its cell.</summary>
public abstract class Tile_Class<TType> : Component where TType : struct, Enum
{
    private TileSystem_Class<TType> tileSystemClass = null!;

    public TilePosData TilePos { get; private set; }

    public int TilePosX => TilePos.X;

    public int TilePosY => TilePos.Y;

    public TType TileType => Init_TileType_Func();

    /// <param name="isSetTile">Files the tile in the grid.</param>
    /// <param name="isSetPos">Puts its node on the cell.</param>
    public virtual void Init_Tile_Func(TilePosData pos, TileSystem_Class<TType> grid, bool isSetTile = true, bool isSetPos = true)
    {
        (TilePos, tileSystemClass) = (pos, grid);
        if (isSetTile)
            grid.SetTile_Func(this);
        if (isSetPos)
            Move_Func(pos);
    }

    public abstract TType Init_TileType_Func();

    public virtual bool CheckMovable_Func(Tile_Class<TType> mover) => false;

    /// <summary>Puts the node on a cell.</summary>
    public virtual void Move_Func(TilePosData pos) =>
        Node.Position = tileSystemClass.TileSpace * new Vector2(pos.X, pos.Y) + tileSystemClass.TilePos_InitData;

    public abstract void MoveFail_Func();

    public abstract void Pushed_Func(Tile_Class<TType> mover, DirectionType direction);

    public virtual void RemoveTile_Func() => tileSystemClass.RemoveTile_Func(this);

    /// <summary>Changes only what the tile takes for its cell; the grid is not told.</summary>
    public void SetPos_Func(TilePosData pos) => TilePos = pos;

    /// <param name="checkTypes">The types that may be in the way; the tile's own when none is given.</param>
    public bool Move_Func(DirectionType direction, bool isJustCheck = false, params TType[] checkTypes)
    {
        var arrivePos = TilePos.GetPos_Func(direction);
        var canMove = tileSystemClass.Move_Func(this, arrivePos, direction, isJustCheck, checkTypes.Length > 0 ? checkTypes : [TileType]);
        if (isJustCheck)
            return canMove;

        if (canMove)
            Move_Func(TilePos = arrivePos);
        else
            MoveFail_Func();
        return canMove;
    }

    public bool CheckTileRange_Func(DirectionType direction, out TilePosData pos, int times = 1)
    {
        pos = TilePos.GetPos_Func(direction, times);
        return tileSystemClass.CheckTileRange_Func(pos);
    }
}
