namespace Driftward.Game;

/// <summary>One of a chapter boss's attack patterns.</summary>
public class Skill_ChapBoss_Script : Component, IPooler
{
    public void InitializedByPoolingSystem() { }
}
