/*
 * Checks that drawing leaves out what an opaque page hides, by counting the pictures that reach a
 * surface. A solid page spares the grey wash and leaves two; any doubt about its cover brings back
 * the third.
 */
namespace Driftward.Tests;

public class DrawingTests
{
    [Theory]
    [InlineData("solid", 2)]
    [InlineData("translucent", 3)]
    [InlineData("fading", 3)]
    [InlineData("narrow", 3)]
    [InlineData("clipped", 3)]
    public void OnlyASolidPageSparesWhatIsBehindIt(string page, int drawn) => Fresh.Run(() =>
    {
        var canvas = Canvas.Create(Scenes.Active, "Screens", 0);
        Kit.Wash(canvas, Color.Grey).Stretched(100);
        var group = Kit.Layer(canvas, "page");
        var backdrop = Kit.Wash(group, Color.White.WithAlpha(page == "translucent" ? .9f : 1));
        Kit.Wash(group, Color.Black).Stretched(100);
        if (page == "fading") group.Opacity = .5f;
        // One unit missing on one side is enough to lose the cover.
        if (page == "narrow") backdrop.Stretched(1, 0, 0, 0);
        // The backdrop's own rectangle is as large as before, since -50 undoes the 50, but the
        // clipper cuts it.
        if (page == "clipped") group.Stretched(50).Add(new Clipper()).Node.Children[0].Stretched(-50);

        var surface = new CountingSurface();
        new SceneDrawing(surface).Draw();
        Assert.Equal(drawn, surface.Count);
    });

    private sealed class CountingSurface : ISurface
    {
        public int Count { get; private set; }
        public Rect Clip { get; set; }

        public void Picture(Picture picture, in Matrix3x2 placement, Color color, in ISurface.Style style) => Count++;

        public void Polygon(Picture? picture, ReadOnlySpan<Vertex> corners, float scale, in ISurface.Style style) => Count++;
    }
}
