using static Driftward.Tests.Sparring;

namespace Driftward.Tests;

/// <summary>Skills that a test puts together for the sparring hero.</summary>
internal static class Drafts
{
    public static SkillDraft Draft() => new(SkillType.Friendship, 1);

    /// <summary>Spars with Red and Robin, who each have 1000 hit points, 200 damage and no defence.</summary>
    public static void SparInTwos(Action<GameDriver> story) => Spar([HeroType.Red, HeroType.Robin], story, PinRoundNumbers);

    public static Hero_Script Mate => Voyage.Heroes[1];

    public static Skill_Hero_Script Bind(SkillDraft draft)
    {
        var ending = draft.Part(new SkillData_EndCondition_Immediately());
        var skill = draft.BuildPassive().Get<Skill_Hero_Script>()!;
        skill.endConditionClass = ending;
        skill.Init_Func();
        skill.Subscribed_Func(Hero);
        return skill;
    }

    public static void Fire(this Skill_Hero_Script skill) => Assert.True(skill.TryActivate_Func(isCallManual: true));

    /// <summary>Nobody who is on the field shuffles aside for the others any more.</summary>
    public static void StandStill()
    {
        foreach (var character in Character_Script.CharClassList) character.Change(CharStatType.MoveSpeed, -1, seconds: 0);
    }

    /// <summary>The seconds of game time until the condition holds.</summary>
    public static double SecondsUntil(this GameDriver game, Func<bool> condition)
    {
        var start = Time.Game;
        game.Until(condition);
        return Time.Game - start;
    }
}
