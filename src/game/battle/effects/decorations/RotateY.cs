namespace Driftward.Game;

/// <summary>Turns its node about the upright axis by one degree a second.</summary>
public sealed class RotateY : Rotate
{
    protected override float DegreesPerSecond => 1;
}
