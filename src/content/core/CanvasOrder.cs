namespace Driftward.Content;

/// <summary>The canvases from back to front.</summary>
public static class CanvasOrder
{
    /// <summary>What follows characters on the field: health bars, status icons, emotions and combat numbers.</summary>
    public const int FieldMarks = 10;

    public const int Battle = 20;
    public const int Lobby = 30;
    public const int PopUps = 40;
    public const int FlyingIcons = 50;
    public const int Tutorial = 60;
    public const int Toasts = 70;
    public const int Title = 80;
    public const int Curtain = 90;
    public const int Services = 100;
}
