namespace Driftward.Platform;

/// <summary>The view of the field. It glides after its target, stays put without one, and can shake.</summary>
public sealed class Camera : Component, ILateUpdated
{
    /// <summary>Seconds of game time in which about two thirds of the way to the target are made up.</summary>
    private const float Lag = .15f;

    private float shakeStrength, shakeSeconds, shakeLeft;
    private Vector2 shake;

    public static Camera? Main { get; private set; }

    /// <summary>
    /// The zoom: how many world units lie between the middle of the view and its top. 9.6 makes a unit 100 canvas pixels.
    /// </summary>
    public float HalfHeight { get; set; } = 9.6f;

    /// <summary>What shows where nothing is drawn.</summary>
    public Color Background { get; set; } = Color.Hex(0x2B1D3A);

    public Node? Target { get; set; }

    /// <summary>From the world to the canvas.</summary>
    public Matrix3x2 View =>
        Matrix3x2.CreateTranslation(-Node.Position - shake)
        * Matrix3x2.CreateScale(PixelsPerUnit)
        * Matrix3x2.CreateTranslation(Canvas.Size / 2);

    public float PixelsPerUnit => Canvas.Size.Y / 2 / HalfHeight;

    public Vector2 WorldToCanvas(Vector2 point) => (point - Node.Position - shake) * PixelsPerUnit + Canvas.Size / 2;
    public Vector2 CanvasToWorld(Vector2 point) => (point - Canvas.Size / 2) / PixelsPerUnit + Node.Position + shake;

    /// <summary>Shakes by up to <paramref name="strength"/> units, dying away. A stronger shake under way goes on.</summary>
    public void Shake(float strength, float seconds)
    {
        if (shakeLeft <= 0 || strength >= shakeStrength * shakeLeft / shakeSeconds)
            (shakeStrength, shakeSeconds, shakeLeft) = (strength, seconds, seconds);
    }

    void ILateUpdated.LateUpdate()
    {
        if (Target is { IsDestroyed: false })
            Node.Position = Vector2.Lerp(Node.Position, Target.Position, 1 - MathF.Exp(-Time.Delta / Lag));
        shakeLeft = Math.Max(0, shakeLeft - Time.RealDelta);
        shake = shakeLeft > 0
            ? new Vector2(MathF.Sin(shakeLeft * 83), MathF.Cos(shakeLeft * 61)) * shakeStrength * shakeLeft / shakeSeconds
            : default;
    }

    protected override void OnShown() => Main = this;

    protected override void OnHidden()
    {
        if (Main == this) Main = null;
    }
}
