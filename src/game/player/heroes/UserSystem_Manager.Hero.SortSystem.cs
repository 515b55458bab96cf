/*
 * Groups the owned heroes by element, type and grade, lists the types never owned, and orders the
 * roster. Hero.Init_Func makes a new instance, has Init_Func fill the locked types, then adds each
 * hero of the record. After that, adding, removing and evolving must each pass through here to
 * keep the groups in step. Adding can also unlock a type, and removing also clears the hero's key
 * from the stage parties.
 */
namespace Driftward.Game;

public sealed partial class UserSystem_Manager
{
    public sealed partial class Hero
    {
        /// <summary>The owned heroes by element, type and grade, and the types never owned.</summary>
        public sealed class SortSystem
        {
            /// <summary>The roster's order: by level, then grade, then type, each from high to low.</summary>
            public sealed class HeroSort : IComparer<UserData_Hero>
            {
                public enum SortType { None, Default }

                public static HeroSort Instance { get; } = new();

                /// <summary>
                /// Static, like the one comparer that reads it: the latest GetComparer_Func call
                /// decides the rule for comparers already handed out too.
                /// </summary>
                public static SortType GetSortType { get; private set; }

                public static HeroSort GetComparer_Func(SortType sortType = SortType.Default)
                {
                    GetSortType = sortType;
                    return Instance;
                }

                public int Compare(UserData_Hero? x, UserData_Hero? y) => Compare_Func(x!, y!, GetSortType);

                /// <summary>
                /// Putting y before x gives the descending order: level 10 comes before level 9
                /// whatever their grades, and grade counts only between equal levels. Under None
                /// all pairs are equal.
                /// </summary>
                public int Compare_Func(UserData_Hero x, UserData_Hero y, SortType sortType = SortType.Default) =>
                    sortType == SortType.Default ? (y.level, y.heroGrade, y.heroType).CompareTo((x.level, x.heroGrade, x.heroType)) : 0;
            }

            internal readonly Dictionary<ElementalType, List<UserData_Hero>> elementalTypeDic = [];
            internal readonly Dictionary<HeroType, List<UserData_Hero>> heroTypeDic = [];
            internal readonly Dictionary<HeroGrade, List<UserData_Hero>> gradeTypeDic = [];
            internal readonly List<HeroType> lockHeroTypeList = [];

            /// <summary>
            /// Appends, so it runs once per instance. A type in the record's list stays unlocked
            /// even when its last hero is gone.
            /// </summary>
            internal void Init_Func() => lockHeroTypeList.AddRange(DataBase_Manager.Hero.GetAllHeroTypeArr.Except(Record.haveHeroTypeList));

            internal void AddHero_Func(UserData_Hero heroData)
            {
                foreach (var list in ListsOf(heroData)) list.Add(heroData);
                // Remove succeeds just for the first hero of a type, so a second one reports no
                // unlock.
                if (lockHeroTypeList.Remove(heroData.heroType)) Unlock(heroData.heroType);
            }

            internal void RemoveHero_Func(UserData_Hero heroData)
            {
                // The lists are found by the hero's present element, type and grade, so these must
                // still be the ones it is filed under.
                foreach (var list in ListsOf(heroData)) list.Remove(heroData);

                // The most recent party is history and keeps the key.
                int key = heroData.userHeroKey;
                CheckDeploy(key, StageType.Normal);
                CheckDeploy(key, StageType.EquipDungeon);
                foreach (var element in DataBase_Manager.Battle.GetAllElementalTypeArr) CheckInfiniteTowerDeploy_Func(key, element);
                for (int partyID = 0; partyID < Stage.PresetPartyNum; partyID++) CheckPartyDeploy_Func(key, partyID);
            }

            /// <summary>
            /// The old grade has to be passed in, because the hero already carries the new one when
            /// this is called.
            /// </summary>
            internal void ChangeGrade_Func(HeroGrade beforeGrade, HeroGrade afterGrade, UserData_Hero heroData)
            {
                gradeTypeDic.GetOrNew(beforeGrade).Remove(heroData);
                gradeTypeDic.GetOrNew(afterGrade).Add(heroData);
            }

            private static void CheckInfiniteTowerDeploy_Func(int removeUserHeroKey, ElementalType elementalType) =>
                CheckDeploy(removeUserHeroKey, StageType.InfiniteTower, elementalType);

            /// <summary>
            /// The party is a struct, so the emptied copy has to be stored again. Saving is left to
            /// RemoveHero_Func, which asks for it once at its end.
            /// </summary>
            private static void CheckDeploy(int removeUserHeroKey, StageType stageType, ElementalType elementalType = ElementalType.None)
            {
                var party = Instance.stage.GetDeployHeroData_Func(stageType, elementalType);
                Instance.stage.SetDeployHero_Func(stageType, elementalType, Without(party, removeUserHeroKey), isSave: false);
            }

            private static void CheckPartyDeploy_Func(int removeUserHeroKey, int partyID)
            {
                var party = Instance.stage.GetDeployHeroData_Party_Func(partyID);
                Instance.stage.SetDeployHero_Party_Func(partyID, Without(party, removeUserHeroKey), isSave: false);
            }

            /// <summary>
            /// Repeats until the key is in no slot: with key 7 in slots 1 and 3, the passes empty
            /// slot 1, then slot 3, and the third finds nothing. It relies on the key differing
            /// from Empty, or an emptied slot would match again.
            /// </summary>
            private static DeploiedHeroData Without(DeploiedHeroData party, int userHeroKey)
            {
                while (TryGetRemoveDeployID_Func(party, userHeroKey, out int deployID)) party[deployID] = DeploiedHeroData.Empty;
                return party;
            }

            private static bool TryGetRemoveDeployID_Func(DeploiedHeroData party, int removeUserHeroKey, out int deployID)
            {
                deployID = Enumerable.Range(0, party.Length).FirstOrDefault(slot => party[slot] == removeUserHeroKey, -1);
                return deployID >= 0;
            }

            private static void Unlock(HeroType heroType)
            {
                var unlocked = Record.haveHeroTypeList;
                // Added before counting, so the fifth type reports 5.
                unlocked.Add(heroType);
                Instance.quest.OnProgressQuestSlot_Func(LogType.UnlockHero, unlocked.Count);
                LogSystem_Manager.Instance.SetUnlockHero_Func(unlocked.Count, heroType);
            }

            private List<UserData_Hero>[] ListsOf(UserData_Hero heroData) =>
            [
                elementalTypeDic.GetOrNew(heroData.GetElementalType),
                heroTypeDic.GetOrNew(heroData.heroType),
                gradeTypeDic.GetOrNew(heroData.heroGrade),
            ];
        }
    }
}
