namespace Driftward.Game;

/// <summary>A projectile in flight.</summary>
public class Projectile_Script : Component, IPooler
{
    public void InitializedByPoolingSystem() { }
}
