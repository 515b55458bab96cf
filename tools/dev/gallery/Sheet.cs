namespace Driftward.Dev;

/// <summary>A page of captioned cells that lies over everything else, for showing many things at once.</summary>
public sealed class Sheet : IDisposable
{
    private const float CaptionHeight = 30;

    private readonly int columns;
    private int count;

    public Sheet(int columns = 1, int rows = 1, Color? ground = null)
    {
        (this.columns, Capacity) = (columns, columns * rows);
        CellSize = Canvas.Size / new Vector2(columns, rows);
        Page = Canvas.Create(Scenes.Lasting, "Sheet", int.MaxValue);
        Kit.Wash(Page, ground ?? Color.Hex(0x6F93B8));
        Kit.Blocker(Page);
    }

    public Node Page { get; }

    public Vector2 CellSize { get; }

    public int Capacity { get; }

    /// <summary>The next cell. Whatever is meant for the field needs a node scaled by 100 in it.</summary>
    public Node Add(string caption)
    {
        var (row, column) = Math.DivRem(count++, columns);
        var cell = Kit.Box(Page, caption, CellSize.X, CellSize.Y).TopLeft(column * CellSize.X, row * CellSize.Y);
        Kit.InkText(cell, 22, CellSize.X, CaptionHeight).Showing(caption).Bottom(0).MinSize = 10;
        return Kit.Layer(cell, "cell").Stretched(0, 0, 0, CaptionHeight);
    }

    public void Dispose() => Page.Destroy();
}
