namespace Driftward.Platform;

/// <summary>Rows of equal cells from the top left. Children take the cell's size, and keep it when they leave.</summary>
public sealed class GridLayout : Layout
{
    public required Vector2 CellSize { get; set; }

    /// <summary>Aligns a row that is not full by its own width, instead of keeping it in the columns.</summary>
    public bool AlignsShortRows { get; set; }

    /// <summary>How many columns there are at the present width.</summary>
    public int ColumnCount => Math.Max(1, (int)((Node.Size.X - 2 * Padding.X + Spacing.X + .01f) / (CellSize.X + Spacing.X)));

    protected override void Place()
    {
        var pitch = CellSize + Spacing;
        int columns = ColumnCount;
        int rows = (Items.Count + columns - 1) / columns;
        float height = Math.Max(0, rows * pitch.Y - Spacing.Y);
        if (FitsContent) Node.Size = Node.Size with { Y = height + 2 * Padding.Y };
        for (int i = 0; i < Items.Count; i++)
        {
            var (row, column) = Math.DivRem(i, columns);
            int cells = AlignsShortRows ? Math.Min(columns, Items.Count - row * columns) : columns;
            Items[i].Size = CellSize;
            PutTopLeft(Items[i], CornerOf(new Vector2(cells * pitch.X - Spacing.X, height)) + pitch * new Vector2(column, -row));
        }
    }
}
