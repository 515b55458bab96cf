/*
 * Carries a playing area through its life: Init_Func hides it, Placement_Func positions it,
 * attaches a view and builds the navigation map, Activate_Func starts play, and Deactivate_Func
 * clears the obstacles and hides it again. Derived classes supply the field type and the view that
 * spawn and random positions are read from. FieldSizeData holds the field's bounds, measured on
 * request from the view.
 */
namespace Driftward.Game;

/// <summary>One playing area with its navigation map: the lobby, or one field of a stage.</summary>
public abstract class FieldSystem_Script : Component
{
    public required NavMap2D_Script navMap2DClass;

    private readonly FieldSizeData fieldSizeData = new();

    public enum FieldType { None = 0, Lobby = 1, Stage = 2 }

    public abstract FieldType GetFieldType { get; }
    public abstract Field_View_Script GetFielViewClass { get; }

    public NavMap2D_Script NavMap2DClass => navMap2DClass;
    public FieldSizeData GetFieldSizeData => fieldSizeData;
    public Vector2 CenterPos => Node.Position;

    public virtual void Init_Func()
    {
        navMap2DClass.Init_Func();
        Deactivate_Func(isInit: true);
    }

    /// <summary>
    /// The field is moved first, because the view is attached at its position. The view adds its
    /// walls without generating the map, and SetMasterCol_Func then generates it once with the
    /// walls already known.
    /// </summary>
    public virtual void Placement_Func(Field_View_Script view, float placementPosYOffset)
    {
        Node.Shown = true;
        Node.Position = new Vector2(0, placementPosYOffset);
        view.Activate_Func(Node, navMap2DClass);
        navMap2DClass.SetMasterCol_Func(view.MasterCol, isGenerateMap: true);
    }

    /// <summary>Starts play and releases everybody who was on hold.</summary>
    public virtual void Activate_Func()
    {
        // The heroes and monsters come from the current field, not from this object, so
        // FieldSystem_Manager.Activate_Func must have run before. The arrays are copies, so a
        // released character may change the live lists during the loops.
        var router = FieldSystem_Manager.Instance;
        router.SetState_Func(FieldSystem_Manager.FieldState.Playing);
        foreach (var hero in router.GetHeroClassArr_Func()) hero.SetOrder_OrderCancel_Func();
        foreach (var monster in router.GetMonsterClassArr_Func()) monster.SetOrder_OrderCancel_Func();
    }

    public virtual void Deactivate_Func(bool isInit = false)
    {
        navMap2DClass.ResetObstacle_Func();
        Node.Shown = false;
    }

    /// <summary>
    /// With the check on, the view asks FieldSystem_Manager for the closest walkable point, so the
    /// current field's map decides, even if this is another field.
    /// </summary>
    public virtual Vector2 GetRandPosInFieldArea_Func(bool isCheckValidPos) => GetFielViewClass.GetRandPosInFieldArea_Func(isCheckValidPos);

    public Vector2 GetHeroSpawnPos_Func(int posID) => GetFielViewClass.GetHeroSpawnPos_Func(posID);
    public Vector2 GetHeroSpawnRandPos_Func() => GetFielViewClass.GetHeroSpawnRandPos_Func();
    /// <summary>
    /// Measures world positions, so it belongs after Placement_Func and must be repeated when the
    /// field moves.
    /// </summary>
    public void SetFieldSizeData_Func(Field_View_Script view) =>
        fieldSizeData.FieldReset_Func(view.MasterCol, view.FieldSizePivotPosTrfArr);

    /// <summary>A field's box in the world, and how far above and below its centre it meets its neighbours.</summary>
    public sealed class FieldSizeData
    {
        public Vector2 fieldSizeMin { get; private set; }
        public Vector2 fieldSizeMax { get; private set; }
        public float FieldTopPosY { get; private set; }
        public float FieldBottomPosY { get; private set; }

        /// <summary>
        /// A box at (0, 10) with offset (0, 1) and size (8, 6) gives min (-4, 8) and max (4, 14).
        /// Pivots at heights 15 and 6 give 5 above and 4 below. With fewer than two pivots the
        /// earlier distances stay.
        /// </summary>
        public void FieldReset_Func(BoxCollider box, Node[] pivots)
        {
            var pos = box.Node.Position;
            fieldSizeMin = pos + box.Offset - box.Size / 2;
            fieldSizeMax = pos + box.Offset + box.Size / 2;
            if (pivots is not [var upper, var lower, ..]) return;
            FieldTopPosY = Math.Abs(upper.Position.Y - pos.Y);
            FieldBottomPosY = Math.Abs(pos.Y - lower.Position.Y);
        }

        public bool CheckInside_Func(Vector2 pos) => pos.CheckInside_Func(fieldSizeMin, fieldSizeMax);
        public Vector2 GetInsidePos_Func(Vector2 pos) => Vector2.Clamp(pos, fieldSizeMin, fieldSizeMax);
    }
}
