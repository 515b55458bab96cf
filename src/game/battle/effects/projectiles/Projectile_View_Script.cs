using SortingOrderController = Driftward.Game.FieldSystem_Manager.SortingOrderController;

namespace Driftward.Game;

/// <summary>Draws a projectile and sorts it among the field's sprites.</summary>
public abstract class Projectile_View_Script : Component, SortingOrderController.IControlledSortingOrder
{
    /// <summary>Added to the sorting order, which goes by the height on screen and so puts a flying thing too far back.</summary>
    public int layerOffset;

    protected Projectile_Script projectileClass = null!;

    public enum ViewType { None, Sprite, Skeleton }

    public abstract ViewType GetViewType { get; }

    public virtual void Init_Func(Projectile_Script projectileClass) => this.projectileClass = projectileClass;

    public virtual void Activate_Func() => FieldSystem_Manager.Instance.sortingOrderController.Subscribe_Func(this);

    public virtual void Deactivate_Func(bool isInit)
    {
        if (!isInit)
            FieldSystem_Manager.Instance.sortingOrderController.Unsubscribe_Func(this);
    }

    public float GetPosY_Func() => Node.Position.Y;

    public abstract void SetSortingOrder_Func(int layer);
}
