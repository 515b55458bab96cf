namespace Driftward.Platform;

/// <summary>One column from the top down, or one row from left to right. Children keep their sizes.</summary>
public sealed class ListLayout : Layout
{
    public bool IsHorizontal { get; set; }

    protected override void Place()
    {
        var along = IsHorizontal ? Vector2.UnitX : Vector2.UnitY;
        var across = Vector2.One - along;
        var length = Items.Count == 0 ? Vector2.Zero : -Spacing * along;
        foreach (var item in Items) length += (item.Size + Spacing) * along;
        if (FitsContent) Node.Size = length + 2 * Padding * along + Node.Size * across;

        var travelled = Vector2.Zero;
        foreach (var item in Items)
        {
            PutTopLeft(item, CornerOf(length + item.Size * across) + travelled);
            travelled += (item.Size + Spacing) * along * new Vector2(1, -1);
        }
    }
}
