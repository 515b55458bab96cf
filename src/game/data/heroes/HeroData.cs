/*
 * Builds a hero from two sources: the table row, read by key through the base class, and the
 * content tool, which brings portraits, icons and skill templates. The constructor parses the
 * row's columns into typed fields, takes samples of the skills and registers their icons with the
 * skill table, so that table must exist first. Figures are left out at that point and read through
 * the pool when GetSdaData_Func first needs them. Skill methods take levels from 1 and answer with
 * an empty value when nothing matches.
 */
using PortraitType = Driftward.Game.UI_HeroPortrait_Script.PortraitType;

namespace Driftward.Game;

/// <summary>A hero's row, joined with its portraits, figures and skills.</summary>
public sealed partial class HeroData : HeroRow
{
    /// <summary>
    /// These typed fields hide the base row's fields of the same name. Through a HeroRow reference
    /// the row's own fields are seen instead, and base reaches them in here.
    /// </summary>
    public new readonly HeroType heroType;
    public new readonly HeroJob heroJob;
    public new readonly ElementalType elementalType;
    public new readonly SkillType normalAtkType;
    public new readonly ProjectileType projectileType;
    public new readonly bool isFallBackAttackRange, isStandingToNextSide;
    public readonly SkillType actSkillType, psvSkillType;
    public readonly Sprite activeSkillIconSprite, passiveSkillIconSprite;

    /// <summary>Samples to read from, by skill level - 1. The ones that fight come from the pools.</summary>
    public readonly Skill_Hero_Script[] actSkillClassArr;

    /// <inheritdoc cref="actSkillClassArr"/>
    public readonly Skill_Hero_Script[][] psvSkillClassArr;

    private readonly PortraitData[] portraitDataArr;
    private readonly PortraitData portraitData_CollectionElem;
    /// <summary>
    /// Keyed by base grade, so a plus grade shares the entry of its base.
    /// </summary>
    private readonly Dictionary<HeroGrade, SdaData> sdaDic = [];

    public HeroData(string key, DataTool_HeroData_Script heroDataTool) : base(key)
    {
        // The field's name is also the column's name here, so renaming the field changes which
        // column is read.
        heroType = ReadEnum<HeroType>(nameof(heroType));
        heroJob = ReadEnum<HeroJob>(nameof(heroJob));
        elementalType = ReadEnum<ElementalType>(nameof(elementalType));
        normalAtkType = ReadEnum<SkillType>(nameof(normalAtkType));
        // Just the ranged normal attack reads a projectile; for other heroes the field keeps its
        // default value.
        if (normalAtkType == SkillType.NormalAttack_Range)
            projectileType = ReadEnum<ProjectileType>(nameof(projectileType));
        isFallBackAttackRange = base.isFallBackAttackRange.ToBool();
        // A blank cell counts as true, so a row must say no explicitly.
        isStandingToNextSide = string.IsNullOrWhiteSpace(base.isStandingToNextSide) || base.isStandingToNextSide.ToBool();

        // Looked up later by grade index, so the tool's portraits must stand in grade order.
        portraitDataArr = [.. heroDataTool.portraitDataArr.Select(portrait => new PortraitData(portrait))];
        portraitData_CollectionElem = new PortraitData(heroDataTool.portraitData_Collection);

        actSkillClassArr = Samples(heroDataTool.activeSkillClassArr);
        psvSkillClassArr = [.. heroDataTool.passiveSkillClassArr.Select(Samples)];
        // The first level's sample speaks for all levels. A hero without active skills gets None.
        actSkillType = actSkillClassArr is [var active, ..] ? active.GetSkillType : SkillType.None;
        // Needs a first level with at least one object in it; otherwise the type is None.
        psvSkillType = psvSkillClassArr is [[var passive, ..], ..] ? passive.GetSkillType : SkillType.None;
        activeSkillIconSprite = heroDataTool.activeSkillIconSprite;
        passiveSkillIconSprite = heroDataTool.passiveSkillIconSprite;
        DataBase_Manager.Instance.skill.SetSkillSprite_Func(actSkillType, activeSkillIconSprite, elementalType);
        DataBase_Manager.Instance.skill.SetSkillSprite_Func(psvSkillType, passiveSkillIconSprite, elementalType);
    }

    public string GetHeroName_Func(LanguageType languageType = LanguageType.None) =>
        LocalizationSystem_Manager.Instance.GetLcz_Func(LczNameKey, languageType);

    /// <summary>
    /// The grade matters for card and small portraits, which share one array; the collection book
    /// has a single portrait for all grades. An index outside the array throws, while an unlisted
    /// portrait type gives null.
    /// </summary>
    public PortraitData? GetPortraitData_Func(HeroGrade heroGrade, PortraitType portraitType) => portraitType switch
    {
        PortraitType.Card or PortraitType.Small => portraitDataArr[EnumChange.GetEnumID_Func(heroGrade)],
        PortraitType.CollectionBookElem => portraitData_CollectionElem,
        _ => null,
    };

    /// <summary>The pool key of the active skill at a level; empty above the last level.</summary>
    public string GetActSkillID_Func(int index) => PoolKey(actSkillClassArr.ElementAtOrDefault(index - 1));

    /// <summary>How many skill objects make up the passive skill at a level.</summary>
    public int GetPsvSkillNum_Func(int index) => psvSkillClassArr.ElementAtOrDefault(index - 1)?.Length ?? 0;

    /// <summary>The pool key of one object of the passive skill at a level; empty when there is none.</summary>
    public string GetPsvSkillID_Func(int psvSkillLv, int index) =>
        PoolKey(psvSkillClassArr.ElementAtOrDefault(psvSkillLv - 1)?.ElementAtOrDefault(index));

    /// <summary>A plus grade looks like its base grade. Read on first use, so that start-up builds none of the eighty views.</summary>
    public SdaData? GetSdaData_Func(HeroGrade heroGrade)
    {
        // Checked first, so that an unknown grade neither reaches the conversion nor spawns a
        // view.
        if (!heroGrade.IsKnown())
            return null;

        // Going to the index and back drops the plus: Rare_Plus and Rare both end as Rare.
        var baseGrade = EnumChange.GetHeroGrade_Func(EnumChange.GetEnumID_Func(heroGrade));
        if (!sdaDic.TryGetValue(baseGrade, out var sdaData))
            sdaDic[baseGrade] = sdaData = ReadView(PoolingSystem_Manager.GetPoolingType_Func(heroType, baseGrade));
        return sdaData;
    }

    public SkeletonData? GetSda_Func(HeroGrade heroGrade) => GetSdaData_Func(heroGrade)?.sda;

    /// <summary>
    /// Built from the sample's type, level and subtitle. A missing skill and a missing key both
    /// become empty text, so callers never get null.
    /// </summary>
    internal static string PoolKey(Skill_Hero_Script? skill) =>
        skill is null ? "" : PoolingSystem_Manager.GetPoolingKey_Func(skill.GetSkillType, skill.skillLv, skill.subTitle) ?? "";

    /// <summary>
    /// One sample per template, in the same order, which keeps position equal to level - 1 for the
    /// active skill.
    /// </summary>
    private static Skill_Hero_Script[] Samples(Template<Skill_Hero_Script>[] templates) => [.. templates.Select(skill => skill.Sample)];

    private static SdaData ReadView(PoolingType viewType)
    {
        var view = PoolingSystem_Manager.Instance.Spawn_Func<Character_View_Script>(viewType)!;
        var sdaData = new SdaData(view);
        // The view is borrowed just for reading. SdaData takes its skeleton and clips in its
        // constructor, so the view can go back to the pool here, under the same type it was
        // spawned with.
        PoolingSystem_Manager.Instance.Despawn_Func(viewType, view);
        return sdaData;
    }
}
