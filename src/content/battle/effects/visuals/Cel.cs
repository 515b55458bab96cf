namespace Driftward.Content;

/// <summary>One picture of an effect and how it moves. The curves run from 0 to 1 over its seconds; lengths are world units.</summary>
/// <param name="Art">Its name under assets/art/effects.</param>
internal sealed record Cel(string Art, float Width, float Seconds)
{
    public const float Slant = DataBase_Manager.Field.GroundSlant;

    public static readonly Curve Pop = Curve.Smooth((0, .2f), (.2f, 1.12f), (.35f, 1));
    public static readonly Curve Spread = Curve.Linear((0, .15f), (.15f, .55f), (.4f, .85f), (1, 1));
    public static readonly Curve Pulse = Curve.Smooth((0, .96f), (.5f, 1.04f), (1, .96f));
    public static readonly Curve FadeOut = Curve.Linear((.55f, 1), (1, 0));

    public enum Depth { InFront, Behind, OnGround }

    public Color Tint { get; init; } = Color.White;
    public Depth Lies { get; init; }

    /// <summary>Grows out of the ground and stays there, as what lies on it does, when its bearer is in the air.</summary>
    public bool IsRooted { get; init; }

    public float Delay { get; init; }
    public Curve X { get; init; } = 0;
    public Curve Y { get; init; } = 0;
    public Curve Size { get; init; } = Pop;

    /// <summary>Multiplies the height only.</summary>
    public Curve Stretch { get; init; } = 1;

    public Curve Turn { get; init; } = 0;

    /// <summary>Unless set, a cel that plays once fades out and one that loops stays.</summary>
    public Curve? Opacity { get; init; }
}
