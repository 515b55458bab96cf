/*
 * Answers questions about the owned heroes from three sources: the dictionary for a single key,
 * the record's list for order, count and maxima, and the sort system for groups by element, type
 * and grade. The dictionary and the groups are right once Init_Func has built them from the
 * record, and adding, removing and evolving keep them so.
 */
using System.Diagnostics.CodeAnalysis;

namespace Driftward.Game;

public sealed partial class UserSystem_Manager
{
    // The lists handed out here are the live ones, to be read and not changed.
    public sealed partial class Hero
    {
        /// <summary>For owned keys; any other logs an error and gives null.</summary>
        public UserData_Hero GetUserHeroData_Func(int userHeroKey) => haveHeroDataDic.GetValue_Func(userHeroKey)!;

        public bool TryGetUserHeroData_Func(int userHeroKey, [NotNullWhen(true)] out UserData_Hero? heroData) =>
            haveHeroDataDic.TryGetValue(userHeroKey, out heroData);

        public bool IsHaveUserHeroData_Func(int userHeroKey) => haveHeroDataDic.ContainsKey(userHeroKey);

        public List<UserData_Hero> GetUserHeroDataAll_Func() => Record.haveHeroDataList;

        /// <summary>
        /// The position counts from 0 in the list as Sort_Func last left it; one below 0 or past
        /// the end gives false.
        /// </summary>
        public bool TryGetUserHeroData_LvOrder_Func(int lvOrder, [NotNullWhen(true)] out UserData_Hero? heroData) =>
            (heroData = Record.haveHeroDataList.ElementAtOrDefault(lvOrder)) is not null;

        /// <summary>
        /// Groups keep the order in which heroes joined them, since Sort_Func sorts just the
        /// record's list. A group without heroes is an empty list, not null.
        /// </summary>
        public List<UserData_Hero> GetUserHeroData_Func(ElementalType elementalType) => sortSystem.elementalTypeDic.GetOrNew(elementalType);

        public List<UserData_Hero> GetUserHeroData_Func(HeroType heroType) => sortSystem.heroTypeDic.GetOrNew(heroType);

        public List<UserData_Hero> GetUserHeroData_Func(HeroGrade heroGrade) => sortSystem.gradeTypeDic.GetOrNew(heroGrade);

        /// <summary>Every type ever owned, in the order of first ownership.</summary>
        public List<HeroType> GetUnlockHeroTypeList_Func() => Record.haveHeroTypeList;

        public bool IsHeroHave_Func(HeroType heroType) => GetUserHeroData_Func(heroType).Count > 0;

        /// <summary>Whether the type has never been owned.</summary>
        public bool IsHeroLock_Func(HeroType heroType) => sortSystem.lockHeroTypeList.Contains(heroType);

        public bool IsHeroLock_Func(out List<HeroType> lockHeroTypeList) => (lockHeroTypeList = sortSystem.lockHeroTypeList).Count > 0;

        /// <summary>
        /// The cast to a nullable lets Max give null for an empty roster, where a plain int would
        /// throw; the null then becomes 0.
        /// </summary>
        public int GetHighestUserHeroLv_Func() => Record.haveHeroDataList.Max(owned => (int?)owned.level) ?? 0;

        public HeroGrade GetHighestUserHeroGrade_Func() =>
            Record.haveHeroDataList.Max(owned => (HeroGrade?)owned.heroGrade) ?? HeroGrade.None;

        public int GetUserHeroNum_Func() => Record.haveHeroDataList.Count;

        public int GetUserHeroSlotMax_Func() => userHeroSlotMax;

        public int GetUserHeroSlotUpCnt_Func() => Record.userHeroSlotUpCnt;

        public bool IsHeroSlotFull_Func() => GetUserHeroNum_Func() >= userHeroSlotMax;

        /// <summary>
        /// Needs an owned key, as the hero is used without a null check.
        /// </summary>
        public bool TryGetUserEquipKey_Func(int userHeroKey, out int userEquipKey) =>
            GetUserHeroData_Func(userHeroKey).TryGetUserEquipData_Func(out userEquipKey);
    }
}
