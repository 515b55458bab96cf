namespace Driftward.Platform;

/// <summary>How one part of a figure stands away from its drawing.</summary>
internal readonly record struct PartPose(Vector2 Shift, Vector2 Scale, float Turn, float Opacity)
{
    public static readonly PartPose Rest = new(Vector2.Zero, Vector2.One, 0, 1);

    /// <summary>Turns the short way round, so that a finished spin does not unwind.</summary>
    public static PartPose Lerp(PartPose from, PartPose to, float t) => new(
        Vector2.Lerp(from.Shift, to.Shift, t),
        Vector2.Lerp(from.Scale, to.Scale, t),
        to.Turn + MathF.IEEERemainder(from.Turn - to.Turn, 360) * (1 - t),
        float.Lerp(from.Opacity, to.Opacity, t));

    public Matrix3x2 About(Vector2 pivot) =>
        Matrix3x2.CreateScale(Scale, pivot)
        * Matrix3x2.CreateRotation(float.DegreesToRadians(Turn), pivot)
        * Matrix3x2.CreateTranslation(Shift);
}
