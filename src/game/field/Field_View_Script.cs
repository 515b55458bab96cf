namespace Driftward.Game;

/// <summary>The ground of a field: its artwork, walls and marked points.</summary>
public class Field_View_Script : Component
{
    /// <summary>In party order.</summary>
    public required Node[] heroSpawnPosTrfArr;

    /// <summary>The walkable area, before the walls are cut out of it.</summary>
    public required BoxCollider masterCol;

    public required NavObstacle_Script[] mapWallArr;

    /// <summary>The upper and the lower point at which the field meets its neighbours.</summary>
    public required Node[] fieldSizePivotPosTrfArr;

    /// <summary>Two opposite corners of the area that random positions are drawn from.</summary>
    public required Node[] fieldAreaPivotPosTrfArr;

    public BoxCollider MasterCol => masterCol;
    public Node[] FieldSizePivotPosTrfArr => fieldSizePivotPosTrfArr;

    public virtual void Init_Func()
    {
        foreach (var wall in mapWallArr) wall.Init_Func();
        Deactivate_Func(isInit: true);
    }

    public virtual void Activate_Func(Node fieldTrf, NavMap2D_Script navMap)
    {
        Node.Shown = true;
        Node.SetParent(fieldTrf);
        Node.LocalPosition = Vector2.Zero;
        foreach (var wall in mapWallArr) navMap.AddObstacle_Func(wall, isGenerateMap: false);
    }

    public virtual void Deactivate_Func(bool isInit = false)
    {
        if (!isInit)
            foreach (var wall in mapWallArr) wall.Deactivate_Func();
        Node.Shown = false;
    }

    public Vector2 GetHeroSpawnPos_Func(int posID) => heroSpawnPosTrfArr[posID].Position;
    public Vector2 GetHeroSpawnRandPos_Func() => heroSpawnPosTrfArr.GetRandItem_Func().Position;
    public int GetHeroSpawnPosNum_Func() => heroSpawnPosTrfArr.Length;

    public Vector2 GetRandPosInFieldArea_Func(bool isCheckValidPos)
    {
        var (from, to) = (fieldAreaPivotPosTrfArr[0].Position, fieldAreaPivotPosTrfArr[1].Position);
        var pos = new Vector2(Rng.Range(from.X, to.X), Rng.Range(from.Y, to.Y));
        return isCheckValidPos ? FieldSystem_Manager.Instance.GetValidPos_Func(pos) : pos;
    }

    /// <summary>A set of points at which monsters arrive.</summary>
    public sealed record MonsterSpawnData(Node[] monsterSpawnPosTrfArr);
}
