namespace Driftward.Platform;

/// <summary>A component that advances in the animation phase while it is active.</summary>
public interface IAnimated
{
    void Animate();
}
