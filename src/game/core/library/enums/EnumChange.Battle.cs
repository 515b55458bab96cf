/*
 * Translates battle enums into one another: sides, searchable kinds, body sizes, effects, hero
 * skill kinds and hero-view pools. Most mappings are plain switches, while the hero-view one works
 * by offsets between pooling types. A value without a match goes to Unlisted together with the
 * None to fall back on, so callers must be ready for None. Some mappings chain, as when a caller's
 * side is resolved first and then turned into a searchable kind.
 */
using HeroSkillType = Driftward.Game.Skill_Hero_Script.HeroSkillType;
using PhysiqueGrade = Driftward.Game.Character_View_Script.PhysiqueGrade;
using ZoneSizeType = Driftward.Game.Zone_Script.ZoneSizeType;
using ZoneType = Driftward.Game.Zone_Script.ZoneType;

namespace Driftward.Game;

// Battle and field.
public static partial class EnumChange
{
    private static readonly HeroType[] HeroesKnownByView =
        [HeroType.Red, HeroType.Nana, HeroType.Robin, HeroType.Thebe, HeroType.Kiba, HeroType.Thunderer, HeroType.Horus, HeroType.Anubis];

    public static FieldSearchableType GetSearchableType_Func(CharacterType charType) => charType switch
    {
        CharacterType.Hero => FieldSearchableType.Hero,
        CharacterType.Monster => FieldSearchableType.Monster,
        _ => Unlisted("변환 불가 : ", charType, FieldSearchableType.None),
    };

    /// <summary>
    /// Resolves the side first, then its searchable kind: a Monster caller asking for Enemy gives
    /// Hero, hence FieldSearchableType.Hero. A None side matches neither kind and lands in the
    /// second mapping's fallback as well.
    /// </summary>
    public static FieldSearchableType GetSearchableType_Func(CharacterType callerCharType, TargetAlly targetAlly) =>
        GetSearchableType_Func(GetTargetAlly_Func(callerCharType, targetAlly));

    /// <summary>The side that a caller of this type means by Ally or Enemy.</summary>
    public static CharacterType GetTargetAlly_Func(CharacterType caller, TargetAlly targetAlly) => (caller, targetAlly) switch
    {
        (not (CharacterType.Hero or CharacterType.Monster), _) => Unlisted("_callerCharType : ", caller, CharacterType.None),
        (_, TargetAlly.Ally) => caller,
        (CharacterType.Hero, TargetAlly.Enemy) => CharacterType.Monster,
        (CharacterType.Monster, TargetAlly.Enemy) => CharacterType.Hero,
        _ => Unlisted("_targetAlly : ", targetAlly, CharacterType.None),
    };

    public static CharacterType GetTargetAlly_Func(Character_Script caller, TargetAlly targetAlly) =>
        GetTargetAlly_Func(caller.CharType, targetAlly);

    public static PhysiqueGrade GetPhysiqueGrade_Func(MonsterGrade monsterGrade) => monsterGrade switch
    {
        MonsterGrade.Normal => PhysiqueGrade.Small,
        MonsterGrade.Boss => PhysiqueGrade.Medium,
        MonsterGrade.ChapBoss => PhysiqueGrade.Large,
        _ => Unlisted("_monsterGrade : ", monsterGrade, PhysiqueGrade.None),
    };

    /// <summary>
    /// Takes the result of GetPhysiqueGrade_Func, so a Boss, being Medium, lands with
    /// Landing_Medium.
    /// </summary>
    public static EffectType GetLandingEffectType_Func(PhysiqueGrade physiqueGrade) => physiqueGrade switch
    {
        PhysiqueGrade.Small => EffectType.Landing_Small,
        PhysiqueGrade.Medium => EffectType.Landing_Medium,
        PhysiqueGrade.Large => EffectType.Landing_Large,
        _ => Unlisted("_physiqueGrade : ", physiqueGrade, EffectType.None),
    };

    /// <summary>
    /// Fire walls exist in Small, Medium and Large, sanctuaries only in ExtraLarge. A known zone in
    /// another size, such as an ExtraLarge FireWall, reaches the arm that reports the size too,
    /// which therefore has to follow the exact pairs.
    /// </summary>
    public static EffectType GetZoneEffectType_Func(ZoneType zoneType, ZoneSizeType sizeType) => (zoneType, sizeType) switch
    {
        (ZoneType.FireWall, ZoneSizeType.Small) => EffectType.Zone_FireWall_Small,
        (ZoneType.FireWall, ZoneSizeType.Medium) => EffectType.Zone_FireWall_Medium,
        (ZoneType.FireWall, ZoneSizeType.Large) => EffectType.Zone_FireWall_Large,
        (ZoneType.Sanctuary_1, ZoneSizeType.ExtraLarge) => EffectType.Zone_Sanctuary_Large_1,
        (ZoneType.Sanctuary_2, ZoneSizeType.ExtraLarge) => EffectType.Zone_Sanctuary_Large_2,
        (ZoneType.FireWall or ZoneType.Sanctuary_1 or ZoneType.Sanctuary_2, _) =>
            Unlisted("_zoneType : ", $"{zoneType} / _sizeType : {sizeType}", EffectType.None),
        _ => Unlisted("_zoneType : ", zoneType, EffectType.None),
    };

    /// <summary>
    /// A new SkillType has to be added to one of the two lists, or it ends in the fallback as None.
    /// </summary>
    public static HeroSkillType GetHeroSkillType_Func(SkillType skillType) => skillType switch
    {
        SkillType.Heal or SkillType.Thunder or SkillType.CallShield or SkillType.Smash or SkillType.PenetrateShot
            or SkillType.ThrowBoomerang or SkillType.HorusSpirit or SkillType.DarkWolf => HeroSkillType.Active,
        SkillType.WhiteAngel or SkillType.ManaDrain or SkillType.BeHard or SkillType.Friendship or SkillType.Hunter
            or SkillType.TripleShot or SkillType.ExplosionAttack or SkillType.WeaknessAttack or SkillType.Abnormal => HeroSkillType.Passive,
        _ => Unlisted("(Type 변경 불가) _skillType : ", skillType, HeroSkillType.None),
    };

    /// <summary>The hero and base grade that a hero-view pool shows. Only the first eight heroes are covered.</summary>
    public static void GetHeroEnum_Func(PoolingType heroViewPoolingType, out HeroType heroType, out HeroGrade heroGrade)
    {
        foreach (var hero in HeroesKnownByView)
        {
            // The distance from the hero's Normal entry serves as the index into BaseGrades, so a
            // hero's pooling types must be consecutive and in the order of that array. An offset
            // of 0 gives the first base grade.
            var gradeID = heroViewPoolingType - PoolingSystem_Manager.GetPoolingType_Func(hero, HeroGrade.Normal);
            // The cast checks both ends at once: an offset of -1 turns into 4294967295 and fails
            // like one past the end.
            if ((uint)gradeID < BaseGrades.Length)
            {
                (heroType, heroGrade) = (hero, BaseGrades[gradeID]);
                return;
            }
        }

        (heroType, heroGrade) = Unlisted("_heroViewPoolingType : ", heroViewPoolingType, (HeroType.None, HeroGrade.None));
    }
}
