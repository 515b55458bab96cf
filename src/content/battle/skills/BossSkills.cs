/*
 * Creates the objects that move the chapter bosses and the monsters they summon. Jumping,
 * summoning and the spawn attack pass through WindsUp, which adds the phases before and during the
 * act.
 */
using ConditionType = Driftward.Game.Skill_ChapBoss_Script.SkillAniData.ConditionType;
using Phase = Driftward.Game.Skill_ChapBoss_Script.SkillAniData;

namespace Driftward.Content;

/// <summary>How the chapter bosses' patterns move. Their numbers and each boss's rotation are in assets/data/battle.</summary>
public static class BossSkills
{
    public static Skill_ChapBoss_Script Jump() => WindsUp(.5f, new Skill_ChapBoss_Jump
    {
        moveSpeed = 6, jumpHeight = 3.2f, minDurationTime = .9f, maxDurationTime = 1.3f,
        landingAniType = AnimationType.Damaged, landingSfx = SoundDataTable.SfxType.Monster_JumpImpact,
    });

    public static Skill_ChapBoss_Script Summon() => WindsUp(.4f, new Skill_ChapBoss_SummonMonster { summonInterval = .5f });

    /// <summary>
    /// Made without WindsUp, so no stamping phase is set and the leap begins without that warning;
    /// its times are also much shorter than those of Jump.
    /// </summary>
    public static Skill_ChapBoss_Script Eat() => new Skill_ChapBoss_EatMonster
    {
        moveSpeed = 9, jumpHeight = 1.8f, minDurationTime = .45f, maxDurationTime = .6f, healEffectClass = EffectType.Common_Heal,
    };

    public static Skill_ChapBoss_Script Hide() =>
        new Skill_ChapBoss_HideAndSummons { jumpTime = .7f, summonInterval = .35f, summonTime = .9f };

    public static Skill_ChapBoss_Script SpawnAttack() => WindsUp(.4f, new Skill_ChapBoss_SpawnAttack());

    public static SkillData_SummonWay Rise() => new SkillData_SummonWay_StandOnGround { summonTime = .9f };

    public static SkillData_SummonWay Throw() =>
        new SkillData_SummonWay_Throw { throwSpeed = 4, jumpHeight = 2.5f, minDurationTime = .6f, maxDurationTime = 1 };

    /// <summary>The boss stamps on the spot before it acts, and settles afterwards.</summary>
    private static Skill_ChapBoss_Script WindsUp(float seconds, Skill_ChapBoss_Script skill)
    {
        // This phase loops for the given time: .5 seconds before a jump, .4 before the other two.
        skill.prepareAniData = new Phase { aniType = AnimationType.Move, conditionType = ConditionType.Looping, duration = seconds };
        // Callback replaces a duration, so this phase has no time set here. Any phases the skill
        // already had are overwritten.
        skill.progressAniData = new Phase { aniType = AnimationType.Idle, conditionType = ConditionType.Callback };
        return skill;
    }
}
