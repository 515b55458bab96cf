/*
 * Shows the marker at a point, replays its animation and, when asked, sorts its sprites by the
 * point's height on the field.
 */
namespace Driftward.Game;

/// <summary>The marker that shows where the party was sent, or which island is next.</summary>
public sealed class UserFieldTouch_Script : Component
{
    public required ClipPlayer ani;
    public required Visual[] spriteRenderArr;
    public required Node pivotTrf;

    public void Init_Func() => Deactivate_Func();

    public void Activate_Func(Vector2 pos, bool isSortingOrder)
    {
        pivotTrf.Shown = true;
        pivotTrf.Position = pos;
        ani.Play(ani.DefaultClip);
        if (!isSortingOrder) return;
        int order = FieldSystem_Manager.Instance.sortingOrderController.GetSortingOrder_Func(pos.Y);
        // Sprites are layered in array order: a base of 40 gives 40, 41, 42.
        foreach (var sprite in spriteRenderArr) sprite.Order = order++;
    }

    public void Deactivate_Func() => pivotTrf.Shown = false;

    public void CallAni_Func() => Deactivate_Func();
}
