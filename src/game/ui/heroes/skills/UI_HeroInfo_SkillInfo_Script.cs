/*
 * Fills a panel with a skill's name, kind and one description per level, coloured by whether the
 * hero has reached that level. Activate_Func turns the hero's level into a skill level and calls
 * GetDesc_Func for each row. GetDesc_Func lets SkillNumbers read the values from the skill's
 * objects, which GetSkillClass_Func takes from the pool. The static methods do not need the panel
 * to be open.
 */
using static Driftward.Game.GameDataKeys;
using static Driftward.Game.ScreenServices;
using HeroSkillType = Driftward.Game.Skill_Hero_Script.HeroSkillType;

namespace Driftward.Game;

/// <summary>Describes the four levels of a skill, and says which of them the hero has and when it gets the next.</summary>
public sealed class UI_HeroInfo_SkillInfo_Script : Component
{
    private const string UnlockConditionLvPrefix = "<#FF5050FF>", UnlockConditionLvSufix = "</COLOR>";
    private const string Unknown = "???";

    public required Node groupObj;
    public required Label nameTmp, heroSkillTypeTmp;
    /// <summary>One for each level.</summary>
    public required Label[] descTmpArr;
    /// <summary>One for each level but the first.</summary>
    public required Label[] descLvTmpArr;

    public static SkillType GetSkillType_Func(HeroSkillType heroSkillType, HeroData heroData) => heroSkillType switch
    {
        HeroSkillType.Active => heroData.actSkillType,
        HeroSkillType.Passive => heroData.psvSkillType,
        _ => SkillType.None,
    };

    /// <summary>What one level of a skill does, with the numbers of the objects that fight.</summary>
    /// <param name="skillIndex">The skill level - 1.</param>
    public static string GetDesc_Func(HeroSkillType heroSkillType, HeroData heroData, int skillIndex)
    {
        var skillType = GetSkillType_Func(heroSkillType, heroData);
        // The row is looked up before any object is borrowed, so a skill or level without one
        // gives the unknown text instead of the exception that SkillNumbers throws for a missing
        // object.
        if (Data.skill.GetSkillData_Func(skillType, skillIndex) is not { } row) return Unknown;

        // Disposal at the end of the method returns the borrowed objects to their pools, after the
        // text has been built and also when a read throws.
        using var numbers = new SkillNumbers(heroSkillType, heroData, skillIndex);
        return numbers.Read(skillType) is { Length: > 0 } values ? Lcz.Format(row.descKey, values) : Lcz.Text(row.descKey);
    }

    /// <summary>Takes one of a hero's skill objects from its pool; null when the hero has no such object.</summary>
    public static Skill_Hero_Script? GetSkillClass_Func(HeroSkillType heroSkillType, HeroData heroData, int skillIndex, int psvSkillIndex)
    {
        // Ids count levels from 1 and skillIndex counts from 0, so index 2 asks for level 3. Only
        // a passive skill uses psvSkillIndex.
        string key = heroSkillType switch
        {
            HeroSkillType.Active => heroData.GetActSkillID_Func(skillIndex + 1),
            HeroSkillType.Passive => heroData.GetPsvSkillID_Func(skillIndex + 1, psvSkillIndex),
            _ => "",
        };
        // Whoever calls this holds the object and has to give it back to the pool, as
        // SkillNumbers.Dispose does.
        return string.IsNullOrWhiteSpace(key) ? null : PoolingSystem_Manager.Instance.Spawn_Func<Skill_Hero_Script>(key);
    }

    public void Init_Func() => Deactivate_Func();

    public void Activate_Func(HeroSkillType heroSkillType, HeroType heroType, int heroLv)
    {
        groupObj.Shown = true;
        var heroData = Data.hero.GetHeroData_Func(heroType);
        int skillLv = Data.skill.GetSkillLv_Func(heroLv, heroSkillType);
        bool isActive = heroSkillType == HeroSkillType.Active;

        heroSkillTypeTmp.SetLcz_Func(isActive ? Localize_UISkillActive : Localize_UISkillPassive);
        heroSkillTypeTmp.Color = isActive ? Data.ui.skillInfo_ActiveColor : Data.ui.skillInfo_PassiveColor;
        // The name comes from the first level's row, so it also appears at skill level 0, where
        // only the level suffix is left out.
        nameTmp.Text = Data.skill.GetSkillData_Func(GetSkillType_Func(heroSkillType, heroData), 0) is { } row
            ? Lcz.Text(row.nameKey) + (skillLv > 0 ? $" {Lcz.Format(Localize_UISkillLv, skillLv)}" : "")
            : Unknown;

        for (int i = 0; i < descTmpArr.Length; i++)
        {
            // skillLv is a count and i an index, so the row where they are equal is the first
            // level not yet reached. At skillLv 2, rows 0 and 1 are unlocked and row 2 gets the
            // hint for level 3; at 4, none of four rows matches and no hint appears.
            descTmpArr[i].Text = GetDesc_Func(heroSkillType, heroData, i) + (i == skillLv ? UnlockHint(heroSkillType, skillLv + 1) : "");
            descTmpArr[i].Color = i < skillLv ? Data.ui.skillDesc_unlockColor : Data.ui.skillDesc_LockColor;
            // The level labels have no entry for the first level, so their index runs one behind:
            // row 1 colours entry 0.
            if (i > 0) descLvTmpArr[i - 1].Color = descTmpArr[i].Color;
        }
    }

    public void Deactivate_Func() => groupObj.Shown = false;

    public void CallBtn_Close_Func() => UI_HeroInfo_Manager.Instance.CloseSkillInfo_Func();

    /// <summary>
    /// The colour tags enclose the hint alone, so it stands out from the locked colour of the row
    /// it is added to. The level counts from 1 here.
    /// </summary>
    private static string UnlockHint(HeroSkillType heroSkillType, int skillLv) =>
        UnlockConditionLvPrefix
        + Lcz.Format(Localize_UIHeroInfoUnlcokCondition, Data.skill.GetSkillUnlockConditionLv_Func(heroSkillType, skillLv))
        + UnlockConditionLvSufix;
}
