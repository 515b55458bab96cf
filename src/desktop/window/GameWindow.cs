using Raylib_cs;
using Color = Driftward.Platform.Color;

namespace Driftward.Desktop;

/// <summary>The one window. It shows the canvas as large as fits, between ink bars, and reports the mouse as the finger.</summary>
public sealed class GameWindow : IDisposable
{
    public static readonly Vector2 DefaultSize = Canvas.Size / 2;

    private static readonly Color Bars = Color.Hex(0x1C1228);

    private readonly Renderer renderer;
    private readonly Mouse mouse;

    /// <exception cref="StartupException">There is no display.</exception>
    public GameWindow(Vector2? size = null, bool isHidden = false)
    {
        Display.Require();
        // The first picture takes long, as it sets up the painting library, so that is done while the window opens.
        var icon = isHidden ? null : Task.Run(PaintIcon);
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.AlwaysRunWindow | ConfigFlags.HiddenWindow
            | (isHidden ? 0 : ConfigFlags.VSyncHint)
            | (OperatingSystem.IsMacOS() ? ConfigFlags.HighDpiWindow : 0));
        Display.OpenWindow(size ?? DefaultSize, "Driftward");
        Raylib.SetExitKey(KeyboardKey.Null);
        Raylib.SetWindowMinSize(180, 320);
        if (size is null && !isHidden) FitMonitor();
        // Only now, or it would be seen to jump.
        if (!isHidden) Raylib.ClearWindowState(ConfigFlags.HiddenWindow);
        (renderer, mouse) = (new Renderer(), new Mouse());
        if (icon is not null) SetIcon(icon);
    }

    public bool IsCloseRequested => Raylib.WindowShouldClose();

    public bool IsMinimised => Raylib.IsWindowMinimized();

    /// <summary>Whether the last frame went without a picture that was still being painted.</summary>
    public bool LacksPictures => renderer.LacksPictures;

    /// <summary>The largest rectangle of the canvas's shape in the middle of a window, in whole pixels.</summary>
    public static Rect Letterbox(Vector2 window)
    {
        var size = Vector2.Round(Canvas.Size * Math.Min(window.X / Canvas.Size.X, window.Y / Canvas.Size.Y));
        return new Rect(Vector2.Round((window - size) / 2), size);
    }

    /// <summary>Takes the window's events, and hands those of the mouse to the engine.</summary>
    public void Poll()
    {
        mouse.Watch();
        Raylib.PollInputEvents();
        mouse.Report();
    }

    public void Draw()
    {
        Render(exact: false);
        Raylib.SwapScreenBuffer();
    }

    /// <summary>Saves the present frame as a PNG, with every picture in place.</summary>
    public void Save(string path)
    {
        Render(exact: true);
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        var image = Raylib.LoadImageFromScreen();
        bool isSaved = Raylib.ExportImage(image, path);
        Raylib.UnloadImage(image);
        if (!isSaved) throw new IOException($"{path} could not be written as a PNG.");
    }

    public void Dispose()
    {
        renderer.Dispose();
        Raylib.CloseWindow();
    }

    private static void FitMonitor()
    {
        float density = OperatingSystem.IsMacOS() ? 1 : Math.Max(1, Raylib.GetWindowScaleDPI().Y);
        var room = WorkArea.Find(density);
        var size = Letterbox(Vector2.Min(DefaultSize * density, room.Size)).Size;
        var now = new Rect(Raylib.GetWindowPosition(), DefaultSize);
        if (size.Y <= 0 || (size == DefaultSize && room.Contains(now.Min) && room.Contains(now.Max))) return;
        var corner = room.Min + (room.Size - size) / 2;
        Raylib.SetWindowSize((int)size.X, (int)size.Y);
        Raylib.SetWindowPosition((int)corner.X, (int)corner.Y);
    }

    private static Raster PaintIcon()
    {
        var sprite = Sprite.Get("app-icon");
        return SvgArt.Paint(sprite, 126 / sprite.Size.X);
    }

    private static unsafe void SetIcon(Task<Raster> icon)
    {
        try
        {
            using var raster = icon.GetAwaiter().GetResult();
            Raylib.SetWindowIcon(new Raylib_cs.Image
            {
                Data = (void*)raster.Pixels, Width = raster.Width, Height = raster.Height,
                Mipmaps = 1, Format = PixelFormat.UncompressedR8G8B8A8,
            });
        }
        catch (AssetException missing) { Log.Error(missing.Message); }
    }

    private void Render(bool exact)
    {
        var size = new Vector2(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
        var viewport = Letterbox(size);
        if (viewport.Size != size) Clear(Bars);
        Rlgl.EnableScissorTest();
        Rlgl.Scissor((int)viewport.X, (int)viewport.Y, (int)viewport.Width, (int)viewport.Height);
        Clear(Camera.Main?.Background ?? Bars);
        renderer.Draw(viewport, exact);
    }

    private static void Clear(Color color)
    {
        Rlgl.ClearColor(Color.ToByte(color.R), Color.ToByte(color.G), Color.ToByte(color.B), 255);
        Rlgl.ClearScreenBuffers();
    }
}
