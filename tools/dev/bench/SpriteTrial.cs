/*
 * Fills one canvas with icons and labels, then moves and redraws them for a fixed number of frames
 * without a GameDriver, and notes the median time. Each measured frame covers the new offsets and
 * texts as well as the drawing.
 */
using System.Diagnostics;
using Driftward.Desktop;

namespace Driftward.Dev;

/// <summary>The renderer alone: 500 moving sprites of the size of an icon, and 50 labels that change in every frame.</summary>
internal static class SpriteTrial
{
    private const int Sprites = 500, Labels = 50, Frames = 600;

    public static void Run(Vector2 windowSize, Results results)
    {
        Glyph.Typeface = Typefaces.Installed;
        using var window = new GameWindow(windowSize);
        var canvas = Canvas.Create(Scenes.Lasting, "Sprites", order: 0);
        string[] icons = [.. Assets.List("art/icons/items", ".svg")];
        for (int i = 0; i < Sprites; i++) Kit.Icon(canvas, $"icons/items/{icons[i % icons.Length]}", 96);
        Label[] labels = [.. Enumerable.Range(0, Labels).Select(_ => Kit.Text(canvas, 48, 300, 60))];
        foreach (var label in labels) label.Outline = Color.Black;

        var frames = new Timings();
        for (int frame = 0; frame < Frames; frame++)
        {
            long start = Stopwatch.GetTimestamp();
            // Icons and labels are moved alike. A sine stays within 1, so no offset exceeds 45% of
            // the canvas either way.
            foreach (var (i, node) in canvas.Children.Index())
                node.Offset = new Vector2(MathF.Sin(i * 1.7f + frame * .02f), MathF.Sin(i * 2.9f + frame * .013f)) * Canvas.Size * .45f;
            // The number grows by 37 a frame, so no label keeps its text: the first goes from 7919
            // to 7956.
            foreach (var (i, label) in labels.Index()) label.Text = $"{(i + 1) * 7919 + frame * 37:N0}";
            window.Draw();
            frames.Add(Stopwatch.GetElapsedTime(start));
        }
        results.Note("spritesFrameMs", frames.Median);
    }
}
