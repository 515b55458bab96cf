namespace Driftward.Game;

/// <summary>A hero's active or passive skill.</summary>
public class Skill_Hero_Script : Component, IPooler
{
    public enum HeroSkillType
    {
        None = 0,
        Active = 1,
        Passive = 2,
    }

    public void InitializedByPoolingSystem() { }
}
