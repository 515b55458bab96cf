namespace Driftward.Desktop;

/// <summary>Has pictures painted before they come into sight, by drawing what is out of sight on a surface that only takes note.</summary>
internal sealed class Foresight : ISurface
{
    private const int FramesBetweenLooks = 4, HiddenNodesInAFrame = 60;

    /// <summary>Closed screens wait while more than so many paintings are under way.</summary>
    private const int MostPendingForHidden = 2;

    private readonly PictureCache pictures;
    private readonly SceneDrawing drawing;
    private readonly Stack<Node> unvisited = [];
    private bool isInHidden;
    private int frame;

    public Foresight(PictureCache pictures) => (this.pictures, drawing) = (pictures, new SceneDrawing(this));

    Rect ISurface.Clip { set { } }

    /// <summary>Does a frame's share of the looking.</summary>
    public void Look()
    {
        isInHidden = false;
        if (frame++ % FramesBetweenLooks == 0) drawing.DrawSurroundings();
        else if (!Engine.Hurry) LookIntoHidden();
    }

    void ISurface.Picture(Picture picture, in Matrix3x2 placement, Color color, in ISurface.Style style) =>
        Note(picture, Painter.ScaleOf(placement));

    void ISurface.Polygon(Picture? picture, ReadOnlySpan<Vertex> corners, float scale, in ISurface.Style style)
    {
        if (picture is not null) Note(picture, scale);
    }

    /// <summary>Goes round and round all screens, open or closed, a few nodes at a time.</summary>
    private void LookIntoHidden()
    {
        isInHidden = true;
        if (unvisited.Count == 0)
            foreach (var canvas in Canvas.All) unvisited.Push(canvas.Node);
        for (int left = HiddenNodesInAFrame; left > 0 && pictures.Pending <= MostPendingForHidden && unvisited.TryPop(out var node); left--)
        {
            if (!node.IsLive) drawing.DrawAlone(node);
            for (int i = 0; i < node.Children.Count; i++) unvisited.Push(node.Children[i]);
        }
    }

    private void Note(Picture picture, float scale)
    {
        // A closed screen must not bring back a picture that was dropped for want of room.
        if (!isInHidden || !pictures.HasMet(picture)) pictures.Expect(picture, scale);
    }
}
