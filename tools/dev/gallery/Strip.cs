using SkiaSharp;

namespace Driftward.Dev;

/// <summary>Frames of the running game in rows, for showing what moves.</summary>
/// <param name="Area">The part of the canvas that each frame shows.</param>
/// <param name="Steps">From one frame to the next.</param>
public sealed record Strip(Rect Area, int Steps, int Columns = 6, int Rows = 2)
{
    private const float Width = 1920, Gap = 2;

    public void Save(GameDriver game, string path)
    {
        var cell = Area.Size * (Width / Columns / Area.Width);
        using var page = new SKBitmap((int)Width, (int)(Rows * cell.Y));
        using var canvas = new SKCanvas(page);
        canvas.Clear(SKColors.White);
        for (int i = 0; i < Columns * Rows; i++)
        {
            game.Shot(path);
            using var frame = SKImage.FromEncodedData(File.ReadAllBytes(path));
            float scale = frame.Width / Canvas.Size.X;
            canvas.DrawImage(
                frame,
                SKRect.Create(Area.X * scale, frame.Height - Area.Max.Y * scale, Area.Width * scale, Area.Height * scale),
                SKRect.Create(i % Columns * cell.X, i / Columns * cell.Y, cell.X - Gap, cell.Y - Gap),
                new SKSamplingOptions(SKFilterMode.Linear));
            game.Step(Steps);
        }

        using var png = page.Encode(SKEncodedImageFormat.Png, 100);
        File.WriteAllBytes(path, png.ToArray());
    }
}
