using StatType = Driftward.Game.UserData_Hero.StatType;

namespace Driftward.Game;

public sealed partial class UI_HeroInfo_Manager
{
    /// <summary>An entry of a list that the screen can show and page through.</summary>
    public interface IHeroInfo
    {
        /// <summary>-1 when the entry is not an owned hero.</summary>
        int GetUserHeroKey { get; }
        HeroInfoType GetHeroInfoType { get; }

        /// <summary>The hero whose values are shown, which need not be in the player's record.</summary>
        UserData_Hero Hero { get; }

        HeroType GetHeroType_Func() => Hero.heroType;
        HeroGrade GetHeroGrade_Func() => Hero.heroGrade;
        int GetLevel_Func() => Hero.level;
        int GetDmg_Func(StatType statType) => Hero.GetDmg_Func(statType);
        int GetHp_Func(StatType statType) => Hero.GetHp_Func(statType);
        int GetDef_Func(StatType statType) => Hero.GetDef_Func(statType);
        float GetCritPer_Func(StatType statType) => Hero.GetCritPer_Func(statType);
        float GetCritDmg_Func(StatType statType) => Hero.GetCritDmg_Func(statType);
        float GetAtkInterval_Func(StatType statType) => Hero.GetAtkInterval_Func(statType);
        int GetSkillLv_Func(Skill_Hero_Script.HeroSkillType heroSkillType) => Hero.GetSkillLv_Func(heroSkillType);
    }
}
