/*
 * Maps the game's enumeration values to pool keys in three ways. Some switches write the pairs
 * out, where names differ or few values have a pool. Tables built once at class initialisation
 * pair values with keys by name. The rest is arithmetic: a first key plus an offset, which Step
 * bounds for grades and islands. The arithmetic relies on the order of PoolingType, so inserting
 * or moving a key there can silently shift results here. Hero skills are the exception, as their
 * pools go by a text key that GetPoolingKey_Func builds.
 */
using PortraitType = Driftward.Game.UI_HeroPortrait_Script.PortraitType;
using SummonType = Driftward.Game.Abnormal_Summon_Script.SummonType;
using SummonWay = Driftward.Game.SkillData_SummonWay.SummonWay;

namespace Driftward.Game;

// The conversions from the game's enumerations to pool keys. Whatever has no pool gives None.
public sealed partial class PoolingSystem_Manager
{
    /// <summary>
    /// These texts become part of the keys from GetPoolingKey_Func, so changing one changes the
    /// keys of the hero skills that use it.
    /// </summary>
    public const string ActiveSkillName = "Act_";
    public const string PassiveSkillName = "Psv_";
    public const string UnderScore = "_";

    /// <summary>
    /// Holds only the first view of each hero. The hero overload adds the grade's ID, 0 to 4, so a
    /// hero's five views must stand next to each other in PoolingType, in grade order. KeysByName
    /// would throw during class initialisation if an enumeration had two names for one number,
    /// because the same value would then be added twice.
    /// </summary>
    private static readonly Dictionary<HeroType, PoolingType> NormalHeroViews = KeysByName<HeroType>("Hero_{0}_01_Normal_View");
    /// <summary>
    /// A value whose formatted name matches no key is stored as None. A value that is not in the
    /// enumeration is missing from the table, and the lookup then gives the zero key, so None has
    /// to stay zero.
    /// </summary>
    private static readonly Dictionary<ProjectileType, PoolingType> Projectiles = KeysByName<ProjectileType>("Projectile_{0}");
    private static readonly Dictionary<EffectType, PoolingType> Effects = KeysByName<EffectType>("Effect_{0}");
    private static readonly Dictionary<AbnormalType, PoolingType> Abnormals = KeysByName<AbnormalType>("Abnormal_{0}");
    private static readonly Dictionary<IslandPathType, PoolingType> IslandPaths = KeysByName<IslandPathType>("IslandPath_{0}");
    private static readonly Dictionary<Zone_Script.ZoneType, PoolingType> Zones = KeysByName<Zone_Script.ZoneType>("Zone_{0}");
    /// <summary>
    /// Only the A variant is looked up by name, here and for the stage islands; Step reaches the
    /// other two by counting on from it.
    /// </summary>
    private static readonly Dictionary<WorldType, PoolingType> FirstIslands = KeysByName<WorldType>("Island_{0}_A");
    private static readonly Dictionary<WorldType, PoolingType> FirstStageIslands = KeysByName<WorldType>("StageIsland_{0}_A");

    /// <summary>A plus grade shares its base grade's view.</summary>
    public static PoolingType GetPoolingType_Func(HeroType heroType, HeroGrade heroGrade) => heroType switch
    {
        HeroType.Test => PoolingType.Hero_Test_View,
        _ when !heroGrade.IsKnown() => PoolingType.None,
        _ => Step(NormalHeroViews.GetValueOrDefault(heroType), EnumChange.GetEnumID_Func(heroGrade), count: 5),
    };

    /// <summary>
    /// Normal is offset 0, so the three grades from Normal upwards pick the first, second and third
    /// view of the monster. A grade below Normal gives a negative offset, which Step's cast to uint
    /// turns into a huge number and so into None. The test monster ignores its grade.
    /// </summary>
    public static PoolingType GetPoolingType_Func(MonsterType monsterType, MonsterGrade monsterGrade) => monsterType == MonsterType.Test
        ? PoolingType.Monster_Test_View
        : Step(GetNormalView(monsterType), monsterGrade - MonsterGrade.Normal, count: 3);

    /// <summary>
    /// Unlike the overload above, this one depends on the grade alone: the monster's type plays no
    /// part, and Normal and Boss share one key.
    /// </summary>
    public static PoolingType GetPoolingType_Func(MonsterGrade monsterGrade) => monsterGrade switch
    {
        MonsterGrade.Normal or MonsterGrade.Boss => PoolingType.Monster_Normal_Prefab,
        MonsterGrade.ChapBoss => PoolingType.Monster_ChapBoss_Prefab,
        _ => PoolingType.None,
    };

    /// <summary>
    /// The first three arms serve projectiles whose keys are named differently, and must come
    /// before the range arm and the table. From Bee_Normal upwards names are not consulted: a
    /// projectile two numbers above Bee_Normal gets the key two above Projectile_Bee_Normal. Both
    /// enumerations must therefore keep the same order and gaps from there on. An undefined number
    /// fails the guard, falls through to the table and is not found.
    /// </summary>
    public static PoolingType GetPoolingType_Func(ProjectileType projectileType) => projectileType switch
    {
        ProjectileType.Horus_Normal => PoolingType.Projectile_Horus_Spirit,
        ProjectileType.Gunnhild => PoolingType.Projectile_Gunhild,
        ProjectileType.Meteus_Meteor => PoolingType.Projectile_Meteos_Meteor,
        >= ProjectileType.Bee_Normal when Enum.IsDefined(projectileType) =>
            PoolingType.Projectile_Bee_Normal + (projectileType - ProjectileType.Bee_Normal),
        _ => Projectiles.GetValueOrDefault(projectileType),
    };

    /// <summary>
    /// Hero skills give None here, since they are pooled by the text from GetPoolingKey_Func.
    /// </summary>
    public static PoolingType GetPoolingType_Func(SkillType skillType) => skillType switch
    {
        SkillType.NormalAttack_Melee => PoolingType.Skill_NormalAttack_Melee,
        SkillType.NormalAttack_Range => PoolingType.Skill_NormalAttack_Range,
        SkillType.ChapBoss_Jump => PoolingType.Skill_ChapBoss_Jump,
        SkillType.ChapBoss_Summon => PoolingType.Skill_ChapBoss_Summon,
        SkillType.ChapBoss_EatMonster => PoolingType.Skill_ChapBoss_EatMonster,
        SkillType.ChapBoss_HideAndSummons => PoolingType.Skill_ChapBoss_HideAndSummons,
        SkillType.ChapBoss_SpawnAttack => PoolingType.Skill_ChapBoss_SpawnAttack,
        _ => PoolingType.None,
    };

    public static PoolingType GetPoolingType_Func(SummonWay summonWay) => summonWay switch
    {
        SummonWay.StandOnGround => PoolingType.Skill_SummonWay_StandTheGround,
        SummonWay.Throw => PoolingType.Skill_SummonWay_Throw,
        _ => PoolingType.None,
    };

    /// <summary>
    /// These two are written out because their keys are spelt differently, so the lookup by name
    /// cannot pair them. Other effects need only a key called Effect_ plus their own name.
    /// </summary>
    public static PoolingType GetPoolingType_Func(EffectType effectType) => effectType switch
    {
        EffectType.Damanged_Common => PoolingType.Effect_Damaged_Common,
        EffectType.Damanged_Common_Crit => PoolingType.Effect_Damaged_Common_Crit,
        _ => Effects.GetValueOrDefault(effectType),
    };

    /// <summary>The empty text means no effect; a text that names none means the common hit effect.</summary>
    public PoolingType GetEffectPoolingType_Func(string? effectTypeID) => string.IsNullOrEmpty(effectTypeID)
        ? PoolingType.None
        : GetPoolingType_Func(ParseOr(effectTypeID, EffectType.Damanged_Common));

    public static PoolingType GetPoolingType_Func(FieldItemType fieldItemType) => fieldItemType switch
    {
        FieldItemType.Gold => PoolingType.FieldItem_Gold,
        FieldItemType.Wood => PoolingType.FieldItem_Wood,
        _ => PoolingType.None,
    };

    /// <summary>
    /// Normal and Elite stages share one field, while a WorldBoss stage uses the key named after
    /// ChapBoss.
    /// </summary>
    public static PoolingType GetPoolingType_Func(StageFieldType stageFieldType) => stageFieldType switch
    {
        StageFieldType.WorldBoss => PoolingType.FieldStage_ChapBoss,
        StageFieldType.Normal or StageFieldType.Elite => PoolingType.FieldStage_Normal,
        StageFieldType.InfiniteTower => PoolingType.FieldStage_InfiniteTower,
        StageFieldType.EquipDungeon => PoolingType.FieldStage_EquipDungeon,
        _ => PoolingType.None,
    };

    /// <summary>Summons are pooled by their summon type instead.</summary>
    public static PoolingType GetPoolingType_Func(AbnormalType abnormalType) => abnormalType switch
    {
        AbnormalType.Summon => PoolingType.None,
        AbnormalType.Common_Provoke => PoolingType.Abnormal_Provoke,
        _ => Abnormals.GetValueOrDefault(abnormalType),
    };

    /// <summary>
    /// Written out because the keys follow no single pattern: shields and fire spirits number their
    /// Normal and Elite forms 1 and 2, scarecrows keep the words, and SnowMan has one form.
    /// </summary>
    public static PoolingType GetPoolingType_Func(SummonType summonType) => summonType switch
    {
        SummonType.Shield_Normal => PoolingType.Abnormal_Summon_Shield_1,
        SummonType.Shield_Elite => PoolingType.Abnormal_Summon_Shield_2,
        SummonType.ScareCrow_Normal => PoolingType.Abnormal_Summon_ScareCrow_Normal,
        SummonType.ScareCrow_Elite => PoolingType.Abnormal_Summon_ScareCrow_Elite,
        SummonType.SnowMan => PoolingType.Abnormal_Summon_SnowMan,
        SummonType.FireSpirit_Normal => PoolingType.Abnormal_Summon_FireSpirit_1,
        SummonType.FireSpirit_Elite => PoolingType.Abnormal_Summon_FireSpirit_2,
        _ => PoolingType.None,
    };

    /// <summary>
    /// The offset from Timer is added to Timer's key without an upper bound, so the
    /// Abnormal_FinishCondition keys must mirror the order of FinishCondition. A condition added
    /// without its key would take whatever key stands at that offset.
    /// </summary>
    public static PoolingType GetPoolingType_Func(FinishCondition condition) =>
        condition.IsKnown() ? PoolingType.Abnormal_FinishCondition_Timer + (condition - FinishCondition.Timer) : PoolingType.None;

    /// <summary>
    /// Here the pairs are written out, so a condition without an arm gives None rather than a
    /// neighbouring key.
    /// </summary>
    public static PoolingType GetPoolingType_EquipOption_Func(FinishCondition condition) => condition switch
    {
        FinishCondition.Timer => PoolingType.SD_F_A_FinishCondition_Timer,
        FinishCondition.HpCondition => PoolingType.SD_F_A_FinishCondition_HpCondition,
        FinishCondition.Infinite => PoolingType.SD_F_A_FinishCondition_Infinite,
        _ => PoolingType.None,
    };

    /// <summary>
    /// Summon has a key here, although the general overload for AbnormalType gives None for it.
    /// </summary>
    public static PoolingType GetPoolingType_ProjectileAbnormal_Func(AbnormalType abnormalType) => abnormalType switch
    {
        AbnormalType.Poison => PoolingType.Projectil_Abnormal_Poison,
        AbnormalType.Frozen => PoolingType.Projectil_Abnormal_Frozen,
        AbnormalType.Summon => PoolingType.Projectil_Abnormal_Summon,
        _ => PoolingType.None,
    };

    public static PoolingType GetPoolingType_Func(DamagePrintType printType) => printType switch
    {
        DamagePrintType.NormalHit => PoolingType.UI_DamagePrint_NormalHit,
        DamagePrintType.CriticalHit => PoolingType.UI_DamagePrint_CritHit,
        DamagePrintType.Heal => PoolingType.UI_DamagePrint_Heal,
        DamagePrintType.CriticalHeal => PoolingType.UI_DamagePrint_CritHeal,
        DamagePrintType.Poison => PoolingType.UI_DamagePrint_Poison,
        DamagePrintType.EnergyRecovery => PoolingType.UI_DamagePrint_EnergyRecovery,
        DamagePrintType.ProtectShield => PoolingType.UI_DamagePrint_ProtectShield,
        DamagePrintType.Burn => PoolingType.UI_DamagePrint_Burn,
        DamagePrintType.StatChanger => PoolingType.UI_DamagePrint_StatChanger,
        _ => PoolingType.None,
    };

    /// <summary>
    /// The id counts from 0: 0 is the A variant, 2 the third, and -1 or 3 gives None. A world
    /// without a first island also gives None, because Step refuses to count on from None, which
    /// would otherwise land on an unrelated key.
    /// </summary>
    public static PoolingType GetPoolingType_Island_Func(WorldType worldType, int id) =>
        Step(FirstIslands.GetValueOrDefault(worldType), id, count: 3);

    public static PoolingType GetPoolingType_Func(IslandPathType pathType) => IslandPaths.GetValueOrDefault(pathType);

    /// <summary>
    /// NormalA is offset 0, so it and the next two island types must follow the order of the
    /// world's three stage keys.
    /// </summary>
    public static PoolingType GetPoolingType_StageIsland_Func(WorldType worldType, StageIslandType islandType) =>
        Step(FirstStageIslands.GetValueOrDefault(worldType), islandType - StageIslandType.NormalA, count: 3);

    public static PoolingType GetPoolingType_Func(Zone_Script.ZoneType zoneType) => Zones.GetValueOrDefault(zoneType);

    public static PoolingType GetPoolingType_Func(PortraitType portraitType) => portraitType switch
    {
        PortraitType.Card => PoolingType.UI_HeroCard,
        PortraitType.Small => PoolingType.UI_HeroCard_Small,
        _ => PoolingType.None,
    };

    /// <summary>The text key of a hero skill's pool, such as Act_Heal_3; null for a skill that is no hero skill.</summary>
    public static string? GetPoolingKey_Func(SkillType skillType, int skillLv, string? subTitle = "")
    {
        // The range test relies on the numbers of SkillType: hero skills run from Heal up to, but
        // not including, ChapBoss_Jump. IsDefined then rejects unused numbers inside that range,
        // which would otherwise put a bare number into the key.
        if (skillType is < SkillType.Heal or >= SkillType.ChapBoss_Jump || !Enum.IsDefined(skillType))
            return null;

        // Hero skills come in pairs: the active one at a multiple of 100, its passive partner 10 above.
        var prefix = (int)skillType % 100 == 0 ? ActiveSkillName : PassiveSkillName;
        // A subtitle brings its own underscore: Heal at level 3 with the subtitle Big gives
        // Act_Heal_Big_3, while null or empty text adds nothing. The level is not checked.
        return $"{prefix}{skillType}{UnderScore}{(string.IsNullOrEmpty(subTitle) ? "" : subTitle + UnderScore)}{skillLv}";
    }

    /// <summary>
    /// Gives the view that the monster overload counts its grades from. The pairs cannot be found
    /// by name, because most keys contain a colour that MonsterType does not hold. A new monster
    /// needs an arm here and three consecutive keys, beginning with the one returned.
    /// </summary>
    private static PoolingType GetNormalView(MonsterType monsterType) => monsterType switch
    {
        MonsterType.PinkSlime => PoolingType.Monster_Slime_Pink_01_Normal_View,
        MonsterType.Worm => PoolingType.Monster_Worm_Green_01_Normal_View,
        MonsterType.Mushroom => PoolingType.Monster_Mushroom_Orange_01_Normal_View,
        MonsterType.Golem => PoolingType.Monster_Golem_Cobalt_01_Normal_View,
        MonsterType.Trient => PoolingType.Monster_Trient_Green_01_Normal_View,
        MonsterType.Bee => PoolingType.Monster_Bee_Yellow_01_Normal_View,
        MonsterType.Bore => PoolingType.Monster_Bore_Brown_01_Normal_View,
        MonsterType.Goblin => PoolingType.Monster_Goblin_Violet_01_Normal_View,
        MonsterType.Troll => PoolingType.Monster_Troll_Green_01_Normal_View,
        MonsterType.Bear => PoolingType.Monster_Bear_Brown_01_Normal_View,
        MonsterType.Spider => PoolingType.Monster_Spider_Blue_01_Normal_View,
        MonsterType.Slime_Yellow => PoolingType.Monster_Slime_Yellow_01_Normal_View,
        MonsterType.Armadillo => PoolingType.Monster_Armadillo_Yellow_01_Normal_View,
        MonsterType.Hyenaman => PoolingType.Monster_Hyenaman_Brown_01_Normal_View,
        MonsterType.Snake => PoolingType.Monster_Snake_Violet_01_Normal_View,
        MonsterType.Mummy => PoolingType.Monster_Mummy_White_01_Normal_View,
        MonsterType.Cactus => PoolingType.Monster_Cactus_Green_01_Normal_View,
        MonsterType.Golem_Brown => PoolingType.Monster_Golem_Brown_01_Normal_View,
        MonsterType.Scorpion => PoolingType.Monster_Scorpion_Red_01_Normal_View,
        MonsterType.Bdragon => PoolingType.Monster_Bdragon_Red_01_Normal_View,
        MonsterType.Slime_Blue => PoolingType.Monster_Slime_Blue_01_Normal_View,
        MonsterType.Rabbit => PoolingType.Monster_Rabbit_White_01_Normal_View,
        MonsterType.Polarbear => PoolingType.Monster_Polarbear_White_01_Normal_View,
        MonsterType.Frostwolf => PoolingType.Monster_Frostwolf_Blue_01_Normal_View,
        MonsterType.Livingarmor => PoolingType.Monster_Livingarmor_Grey_01_Normal_View,
        MonsterType.Reindeer => PoolingType.Monster_Reindeer_Brown_01_Normal_View,
        MonsterType.Ghoul => PoolingType.Monster_Ghoul_Violet_01_Normal_View,
        MonsterType.Golem_White => PoolingType.Monster_Golem_White_01_Normal_View,
        MonsterType.Penguin => PoolingType.Monster_Penguin_Navy_01_Normal_View,
        MonsterType.Bigfoot => PoolingType.Monster_Bigfoot_White_01_Normal_View,
        MonsterType.Slime_Red => PoolingType.Monster_Slime_Red_01_Normal_View,
        MonsterType.Succubus => PoolingType.Monster_Succubus_G_01_Normal_View,
        MonsterType.Cerberus => PoolingType.Monster_Cerberus_Darkblue_01_Normal_View,
        MonsterType.Magman => PoolingType.Monster_Magman_Darkblue_01_Normal_View,
        MonsterType.Arachne => PoolingType.Monster_Arachne_Darkblue_01_Normal_View,
        MonsterType.Imp => PoolingType.Monster_Imp_Red_01_Normal_View,
        MonsterType.Flameflower => PoolingType.Monster_Flameflower_01_Normal_View,
        MonsterType.Golem_Darkblue => PoolingType.Monster_Golem_Darkblue_01_Normal_View,
        MonsterType.Dragon => PoolingType.Monster_Dragon_Red_01_Normal_View,
        MonsterType.Salamander => PoolingType.Monster_Salamander_Orange_01_Normal_View,
        _ => PoolingType.None,
    };

    /// <summary>One of <paramref name="count"/> consecutive keys.</summary>
    private static PoolingType Step(PoolingType first, int index, int count) =>
        first != PoolingType.None && (uint)index < count ? first + index : PoolingType.None;

    /// <summary>
    /// TryParse also accepts numbers in text form, so IsDefined is needed to turn away a number
    /// that no member has. Null, blank and unknown names give the fallback. Case is ignored, for
    /// the names in effect data as well as for the tables above.
    /// </summary>
    private static T ParseOr<T>(string? name, T fallback) where T : struct, Enum =>
        Enum.TryParse<T>(name, ignoreCase: true, out var value) && Enum.IsDefined(value) ? value : fallback;

    /// <summary>Pairs each value with the pool key that is named after it, or with None.</summary>
    private static Dictionary<T, PoolingType> KeysByName<T>(string keyFormat) where T : struct, Enum =>
        Enum.GetValues<T>().ToDictionary(value => value, value => ParseOr(string.Format(keyFormat, value), PoolingType.None));
}
