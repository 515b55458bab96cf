/*
 * Names the ways of arriving and holds no state, so pooling has nothing to reset.
 */
namespace Driftward.Game;

/// <summary>How a summoned monster arrives.</summary>
public class SkillData_SummonWay : Component, IPooler
{
    public enum SummonWay
    {
        None = 0,
        StandOnGround = 10,
        Throw = 20,
    }

    public void InitializedByPoolingSystem() { }
}
