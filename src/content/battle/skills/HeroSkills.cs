/*
 * Joins each hero to its skill descriptions and wraps them as templates. RowOf holds the table,
 * EachLevel runs through the levels, and a template's function makes a fresh draft, lets the
 * description fill it and builds the object. Index 0 of a result is level 1.
 */
using static Driftward.Content.ActiveSkills;
using static Driftward.Content.PassiveSkills;
using Describe = System.Func<Driftward.Content.SkillDraft, Driftward.Content.SkillDraft>;
using SkillTemplate = Driftward.Platform.Template<Driftward.Game.Skill_Hero_Script>;

namespace Driftward.Content;

/// <summary>Which skills each hero has, as templates by skill level.</summary>
public static class HeroSkills
{
    /// <summary>
    /// ByLevel lists in the skill classes carry four values, so a new level needs a value there as
    /// well.
    /// </summary>
    public const int Levels = 4;

    /// <summary>One template for each level.</summary>
    public static SkillTemplate[] Active(HeroType hero) =>
        EachLevel(level => new SkillTemplate(() => RowOf(hero).Active(new SkillDraft(RowOf(hero).ActiveType, level)).BuildActive()));

    /// <summary>For each level, the templates of the objects that make up the passive skill.</summary>
    public static SkillTemplate[][] Passive(HeroType hero) => EachLevel(level => RowOf(hero).PassivesAt(level)
        .Select((describe, index) =>
            new SkillTemplate(() => describe(new SkillDraft(RowOf(hero).PassiveType, level, $"S{index}")).BuildPassive()))
        .ToArray());

    /// <summary>
    /// HeroType.None and Test have no skills and throw. Passive reads the row while it builds its
    /// arrays and so throws at once, whereas Active reads it inside the template's function.
    /// </summary>
    private static Row RowOf(HeroType hero) => hero switch
    {
        HeroType.Red => new(SkillType.Smash, Smash, SkillType.Friendship, [Friendship]),
        HeroType.Nana => new(SkillType.Heal, Heal, SkillType.WhiteAngel, [AngelMana], AngelHealing),
        HeroType.Robin => new(SkillType.PenetrateShot, PenetrateShot, SkillType.Hunter, [ExtraArrow], RapidShot),
        HeroType.Thunderer => new(SkillType.Thunder, Thunder, SkillType.ManaDrain, [ManaDrain]),
        HeroType.Kiba => new(SkillType.ThrowBoomerang, ThrowBoomerang, SkillType.TripleShot, [TripleThrow], Frostbite),
        HeroType.Thebe => new(SkillType.CallShield, CallShield, SkillType.BeHard, [StandFirm], CatchBreath),
        HeroType.Horus => new(SkillType.HorusSpirit, HorusSpirit, SkillType.ExplosionAttack, [BurstingEmbers], Flare),
        HeroType.Anubis => new(SkillType.DarkWolf, DarkWolf, SkillType.WeaknessAttack, [WeakSpot], DeepCuts),
        HeroType.Hathor => new(SkillType.Hathor_Active, Sacrifice, SkillType.Hathor_Passive, [BronzeArmor], BronzeMending),
        HeroType.Sigurd => new(SkillType.Sigurd_Active, GlacierCleave, SkillType.Sigurd_Passive, [DragonBlood]),
        HeroType.Ragnar => new(SkillType.Ragnar_Active, WarCry, SkillType.Ragnar_Passive, [ThornArmor]),
        HeroType.Frigg => new(SkillType.Frigg_Active, ScareCrow, SkillType.Frigg_Passive, [HarvestBlessing]),
        HeroType.Meteus => new(SkillType.Meteus_Active, Meteor, SkillType.Meteus_Passive, [Stargazer], RisingStar),
        HeroType.Gunnhild => new(SkillType.Gunnhild_Active, Sanctuary, SkillType.Gunnhild_Passive, [SnowManCurse]),
        HeroType.Brunhild =>
            new(SkillType.Brunhild_Active, BlazingLeap, SkillType.Brunhild_Passive, [MaidenBlow, MaidenWindUp], MaidenThirst),
        HeroType.Heimdall => new(SkillType.Heimdall_Active, RallyingHorn, SkillType.Heimdall_Passive, [WatchfulEye]),
        HeroType.None or HeroType.Test => throw new ArgumentOutOfRangeException(nameof(hero)),
    };

    /// <summary>
    /// The range starts at 1, so make receives 1 to 4 and never 0.
    /// </summary>
    private static T[] EachLevel<T>(Func<int, T> make) => [.. Enumerable.Range(1, Levels).Select(make)];

    /// <summary>
    /// PassiveFromLevel2 is left null for heroes whose passive has no separate object to add. Their
    /// level 2 gain is then made inside the description, as in Friendship or SnowManCurse.
    /// </summary>
    private sealed record Row(
        SkillType ActiveType, Describe Active, SkillType PassiveType, Describe[] Passives, Describe? PassiveFromLevel2 = null)
    {
        /// <summary>
        /// The second passive goes last, so the names made from the index stay the same across
        /// levels. Brunhild has S0 and S1 at level 1, and S2 joins them from level 2.
        /// </summary>
        public Describe[] PassivesAt(int level) => level >= 2 && PassiveFromLevel2 is { } second ? [.. Passives, second] : Passives;
    }
}
