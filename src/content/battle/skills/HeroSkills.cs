using static Driftward.Content.ActiveSkills;
using static Driftward.Content.PassiveSkills;
using Describe = System.Func<Driftward.Content.SkillDraft, Driftward.Content.SkillDraft>;
using SkillTemplate = Driftward.Platform.Template<Driftward.Game.Skill_Hero_Script>;

namespace Driftward.Content;

/// <summary>Which skills each hero has, as templates by skill level.</summary>
public static class HeroSkills
{
    public const int Levels = 4;

    private static readonly Dictionary<HeroType, Row> Rows = new()
    {
        [HeroType.Red] = new(SkillType.Smash, Smash, [Friendship]),
        [HeroType.Nana] = new(SkillType.Heal, Heal, [AngelMana], AngelHealing),
        [HeroType.Robin] = new(SkillType.PenetrateShot, PenetrateShot, [ExtraArrow], RapidShot),
        [HeroType.Thunderer] = new(SkillType.Thunder, Thunder, [ManaDrain]),
        [HeroType.Kiba] = new(SkillType.ThrowBoomerang, ThrowBoomerang, [TripleThrow], Frostbite),
        [HeroType.Thebe] = new(SkillType.CallShield, CallShield, [StandFirm], CatchBreath),
        [HeroType.Horus] = new(SkillType.HorusSpirit, HorusSpirit, [BurstingEmbers], Flare),
        [HeroType.Anubis] = new(SkillType.DarkWolf, DarkWolf, [WeakSpot], DeepCuts),
        [HeroType.Hathor] = new(SkillType.Hathor_Active, Sacrifice, [BronzeArmor], BronzeMending),
        [HeroType.Sigurd] = new(SkillType.Sigurd_Active, GlacierCleave, [DragonBlood]),
        [HeroType.Ragnar] = new(SkillType.Ragnar_Active, WarCry, [ThornArmor]),
        [HeroType.Frigg] = new(SkillType.Frigg_Active, ScareCrow, [HarvestBlessing]),
        [HeroType.Meteus] = new(SkillType.Meteus_Active, Meteor, [Stargazer], RisingStar),
        [HeroType.Gunnhild] = new(SkillType.Gunnhild_Active, Sanctuary, [SnowManCurse]),
        [HeroType.Brunhild] = new(SkillType.Brunhild_Active, BlazingLeap, [MaidenBlow, MaidenWindUp], MaidenThirst),
        [HeroType.Heimdall] = new(SkillType.Heimdall_Active, RallyingHorn, [WatchfulEye]),
    };

    /// <summary>One template for each level.</summary>
    public static SkillTemplate[] Active(HeroType hero) =>
        EachLevel(level => new SkillTemplate(() => Rows[hero].Active(new SkillDraft(Rows[hero].Type, level)).BuildActive()));

    /// <summary>For each level, the templates of the objects that make up the passive skill.</summary>
    public static SkillTemplate[][] Passive(HeroType hero) => EachLevel(level => Rows[hero].PassivesAt(level)
        .Select((describe, index) =>
            new SkillTemplate(() => describe(new SkillDraft(Rows[hero].PassiveType, level, $"S{index}")).BuildPassive()))
        .ToArray());

    private static T[] EachLevel<T>(Func<int, T> make) => [.. Enumerable.Range(1, Levels).Select(make)];

    private sealed record Row(SkillType Type, Describe Active, Describe[] Passives, Describe? PassiveFromLevel2 = null)
    {
        public SkillType PassiveType => Type + 10;

        public Describe[] PassivesAt(int level) => level >= 2 && PassiveFromLevel2 is { } second ? [.. Passives, second] : Passives;
    }
}
