namespace Driftward.Game;

/// <summary>The authored side of one hero: portraits, skills and their icons.</summary>
public sealed class DataTool_HeroData_Script
{
    /// <summary>One for each base grade.</summary>
    public required PlacedSprite[] portraitDataArr;

    public required PlacedSprite portraitData_Collection;

    /// <summary>By skill level - 1.</summary>
    public required Template<Skill_Hero_Script>[] activeSkillClassArr;

    /// <summary>By skill level - 1; a level may consist of several objects.</summary>
    public required Template<Skill_Hero_Script>[][] passiveSkillClassArr;

    public required Sprite activeSkillIconSprite, passiveSkillIconSprite;

    public HeroData GenerateHeroData_Func(HeroRow heroTableData)
    {
        foreach (var skill in activeSkillClassArr.Concat(passiveSkillClassArr.SelectMany(level => level)))
            GenerateSkillPool_Func(skill);
        return new HeroData(heroTableData.key, this);
    }

    private static void GenerateSkillPool_Func(Template<Skill_Hero_Script> heroSkillClass)
    {
        var pools = PoolingSystem_Manager.Instance;
        var key = HeroData.PoolKey(heroSkillClass.Sample);
        if (!pools.IsGeneratePool_Func<Skill_Hero_Script>(key))
            pools.TryGeneratePool_Func<Skill_Hero_Script>(key, heroSkillClass.Build, pools.SkillGroupTrf);
    }
}
