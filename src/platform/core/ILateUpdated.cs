namespace Driftward.Platform;

/// <summary>A component that is called in every step, after routines and animation, while it is active.</summary>
public interface ILateUpdated
{
    void LateUpdate();
}
