namespace Driftward.Game;

/// <summary>A hero skill that fires whenever its conditions say so.</summary>
public sealed class Skill_Hero_Passive_Script : Skill_Hero_Script
{
    public override HeroSkillType GetHeroSkillType => HeroSkillType.Passive;

    public static Skill_Hero_Passive_Script Spawn_Func(string psvSkillID, Character_Script charClass)
    {
        var skill = FieldPool.Take<Skill_Hero_Passive_Script>(psvSkillID);
        skill.Subscribed_Func(charClass);
        return skill;
    }
}
