namespace Driftward.Platform;

/// <summary>A component that is called early in every step while it is active.</summary>
public interface IUpdated
{
    void Update();
}
