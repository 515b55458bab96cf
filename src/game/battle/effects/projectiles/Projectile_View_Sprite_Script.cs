namespace Driftward.Game;

/// <summary>A projectile that is one picture.</summary>
public class Projectile_View_Sprite_Script : Projectile_View_Script
{
    public required SpriteView bodySrder;

    /// <summary>Glows and trails, drawn just behind the body.</summary>
    public Visual[] backingArr = [];

    public override ViewType GetViewType => ViewType.Sprite;

    public override void SetSortingOrder_Func(int layer)
    {
        bodySrder.Order = layer + layerOffset;
        foreach (var backing in backingArr)
            backing.Order = bodySrder.Order - 1;
    }
}
