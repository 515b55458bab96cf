namespace Driftward.Game;

/// <summary>Turns its node about the upright axis like a coin, 100 degrees a second. On a flat picture that shows as its width.</summary>
public class Rotate : Component, IUpdated
{
    private float angle, fullWidth = 1;

    protected virtual float DegreesPerSecond => 100;

    void IUpdated.Update()
    {
        angle = (angle + DegreesPerSecond * Time.Delta) % 360;
        Node.LocalScale = Node.LocalScale with { X = fullWidth * float.CosPi(angle / 180) };
    }

    protected override void OnStart() => fullWidth = Node.LocalScale.X;
}
