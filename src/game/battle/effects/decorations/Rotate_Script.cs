namespace Driftward.Game;

/// <summary>Spins its node in the plane of the screen, on game time.</summary>
public sealed class Rotate_Script : Component, IUpdated
{
    /// <summary>Degrees a second, anticlockwise.</summary>
    public float rotateSpeed = 1;

    void IUpdated.Update() => Node.LocalRotation = (Node.LocalRotation + rotateSpeed * Time.Delta) % 360;
}
