/*
 * Changes the roster and keeps its stores in step: the record's list is what is saved, while
 * haveHeroDataDic and sortSystem are indexes that Init_Func builds from it. A new hero goes into
 * the record first and then into the indexes; a removed one leaves them all. Growing and arming
 * change the hero, then any index concerned, then tell observers and logs, and ask for a save
 * last. The flags for saving, notifying and logging let a caller make several changes and report
 * them together.
 */
using BaseHeroData = Driftward.Game.DataBase_Manager.Hero.BaseHeroData;

namespace Driftward.Game;

public sealed partial class UserSystem_Manager
{
    /// <summary>The owned heroes: gaining, losing, growing and arming them. Costs and the slot limit are the caller's to check.</summary>
    public sealed partial class Hero
    {
        public enum SortType { None = 0, Grade = 2, Lv = 4, All = -1 }

        private readonly Dictionary<int, UserData_Hero> haveHeroDataDic = [];
        private SortSystem sortSystem = new();
        /// <summary>
        /// Derived from the number of slot upgrades in the record, and worked out again at each
        /// start.
        /// </summary>
        private int userHeroSlotMax;

        /// <summary>Appends a hero to the record under the next key, without indexing it.</summary>
        public static UserData_Hero GenerateUserHeroData_Func(BaseHeroData baseHeroData, int level, bool isSave = true)
        {
            // The counter is raised before use, so from 0 the first key is 1, which fits the
            // parties, where 0 and less mean an empty slot. Removing a hero does not lower it, so
            // a key is not given out twice.
            var heroData = new UserData_Hero(++Record.userHeroCnt, baseHeroData, level);
            Record.haveHeroDataList.Add(heroData);
            Saving.Soon(isSave);
            return heroData;
        }

        public void AddHero_Func(
            HeroType heroType, HeroGrade heroGrade = HeroGrade.Normal, bool isSaveLog = true, bool isNotifyAndSave = true) =>
            AddHero_Func(new BaseHeroData(heroType, heroGrade), isSaveLog, isNotifyAndSave);

        public void AddHero_Func(BaseHeroData baseHeroData, bool isLog = true, bool isNotifyAndSave = true)
        {
            var heroData = GenerateUserHeroData_Func(baseHeroData, level: 1);
            AddHeroInDic_Func(heroData, isNotifyAndSave);
            // Without logging, the highest grade is not examined either, and a newly reached one
            // waits for the next SetHighestHeroGrade_Func.
            if (!isLog) return;

            Instance.log.SetGetHero_Func(isNotifyAndSave);
            Instance.log.SetGetHeroGrade_Func(heroData.heroGrade);
            Instance.log.SetGetHeroElem_Func(heroData.GetElementalType);
            SetHighestHeroGrade_Func(isSave: false);
        }

        public void AddHeroInDic_Func(UserData_Hero heroData, bool isNotify = true)
        {
            haveHeroDataDic.TryAdd(heroData.userHeroKey, heroData);
            sortSystem.AddHero_Func(heroData);
            if (isNotify) Notify_UserHeroNumChanged_Func();
        }

        public void RemoveHero_Func(int userHeroKey, bool isNotifyAndSave = true)
        {
            // An unknown key changes nothing, so removing a hero twice does no harm.
            if (!haveHeroDataDic.Remove(userHeroKey, out var heroData)) return;

            Record.haveHeroDataList.Remove(heroData);
            levelObserverDic.Remove(userHeroKey);
            gradeObserverDic.Remove(userHeroKey);
            sortSystem.RemoveHero_Func(heroData);
            // Just the piece is released; the hero object is leaving, so its own equipment key
            // stays and no equipment change is raised.
            if (heroData.IsArmed) Instance.equipment.SetDisarmed_Func(heroData.userEquipKey);
            // Comes after all the removals, so that subscribers don't meet the hero in a list or
            // party.
            if (isNotifyAndSave) Notify_UserHeroNumChanged_Func();
            Saving.Soon(isNotifyAndSave);
        }

        /// <summary>
        /// Needs an owned key and takes no payment. The roster is not sorted here, so the hero
        /// keeps its place until the next Sort_Func.
        /// </summary>
        public void LevelUp_Func(int userHeroKey)
        {
            var heroData = GetUserHeroData_Func(userHeroKey);
            heroData.LevelUp_Func();
            NotifyLevel(heroData);
            Instance.log.SetLvUpHero_Func();
            Instance.log.SetUserPower_Func();
            Saving.AtOnce();
        }

        public void LevelReset_Func(int userHeroKey, bool isSave = true)
        {
            var heroData = GetUserHeroData_Func(userHeroKey);
            heroData.LevelReset_Func();
            NotifyLevel(heroData);
            Instance.log.SetUserPower_Func();
            Saving.Soon(isSave);
        }

        public void OnEvolve_Func(int userHeroKey, bool isSave = true, bool isLog = true)
        {
            var heroData = GetUserHeroData_Func(userHeroKey);
            // Read before evolving, since the hero's old grade list can't be found from the hero
            // afterwards.
            var before = heroData.heroGrade;
            heroData.OnEvolve_Func();
            sortSystem.ChangeGrade_Func(before, heroData.heroGrade, heroData);
            NotifyGrade(heroData);
            if (isLog) SetEvolutionHero_Func(1);
            Saving.Soon(isSave);
        }

        /// <summary>Counts evolutions; a batch evolves without logging and calls this once.</summary>
        public void SetEvolutionHero_Func(int cnt, bool isSave = true)
        {
            // For a batch of three evolutions made with isLog false, one call with 3 adds 3 to the
            // count and to the quest, and examines the highest grade once.
            Record.userLogData.evolutionHero += cnt;
            Instance.quest.OnProgressQuestSlot_Func(LogType.EvolutionHero, cnt);
            SetHighestHeroGrade_Func(isSave: false);
            Instance.log.SetUserPower_Func();
            Saving.Soon(isSave);
        }

        /// <summary>Reports every grade that has been reached for the first time.</summary>
        public void SetHighestHeroGrade_Func(bool isSave = true)
        {
            int known = Record.userLogData.highestHeroGradeID;
            int highest = EnumChange.GetHeroGradeDetailID_Func(GetHighestUserHeroGrade_Func());
            // The stored grade only rises here, so losing the best hero and gaining an equal one
            // reports nothing.
            if (highest > known)
            {
                Record.userLogData.highestHeroGradeID = highest;
                var analytics = LogSystem_Manager.Instance;
                var parameters = analytics.GetDefaultParamArr_Func();
                // Grades that were skipped are reported too: from a known 2 to a highest of 5,
                // analytics gets 3, 4 and 5, while the quest gets 5 once.
                for (int id = known + 1; id <= highest; id++)
                    analytics.SetHighestHeroGrade_Func(EnumChange.GetHeroGradeDetail_Func(id), parameters);
                Instance.quest.OnProgressQuestSlot_Func(LogType.ReachedHeroGrade, highest);
            }

            Saving.Soon(isSave);
        }

        /// <summary>The caller takes off whatever the hero wore before.</summary>
        public void SetArmed_Func(int userHeroKey, int userEquipKey, bool isSave = true)
        {
            // Both sides are written, the hero with the piece's key and the equipment with its
            // armed state, before subscribers hear of it.
            var heroData = GetUserHeroData_Func(userHeroKey);
            heroData.SetArmed_Func(userEquipKey);
            Instance.equipment.SetArmed_Func(userEquipKey);
            OnEquipChanged(heroData, userEquipKey, isSave);
        }

        public void SetDisarmed_Func(int userHeroKey, bool isSave = true)
        {
            var heroData = GetUserHeroData_Func(userHeroKey);
            // Fetches the key while the hero still has it, as the equipment and must be told which
            // piece is free. A hero wearing nothing causes no notification.
            if (!heroData.TryGetUserEquipData_Func(out int userEquipKey)) return;

            heroData.SetDisarmed_Func();
            Instance.equipment.SetDisarmed_Func(userEquipKey);
            OnEquipChanged(heroData, -1, isSave);
        }

        public void SetAddUserHeroSlotMax_Func()
        {
            SetUserHeroSlotMaxUp_Func(++Record.userHeroSlotUpCnt);
            Saving.Soon();
        }

        /// <summary>
        /// Computed from the whole number of upgrades, not added to the old limit, so repeating a
        /// call with one count gives one result. With 3 upgrades it is the default plus three
        /// increases.
        /// </summary>
        public void SetUserHeroSlotMaxUp_Func(int slotUpCnt) => userHeroSlotMax =
            Tuning.Count(GameDataKeys.Define_HERO_SLOT_DEFAULT) + slotUpCnt * Tuning.Count(GameDataKeys.Define_HERO_SLOT_INCREASE);

        /// <summary>There is one order, whatever is asked for.</summary>
        public void Sort_Func(SortType sortType = SortType.All, bool isDescending = true) =>
            Record.haveHeroDataList.SortStably(SortSystem.HeroSort.GetComparer_Func());

        /// <summary>Added up in single precision, then truncated.</summary>
        internal static int PowerOf(IEnumerable<UserData_Hero> heroes) =>
            (int)heroes.Aggregate(0f, (sum, member) => sum + member.GetPower_Func(UserData_Hero.StatType.Total));

        internal void Init_Func()
        {
            haveHeroDataDic.Clear();
            // A new instance, so that a second start doesn't add the heroes to groups that are
            // already filled.
            sortSystem = new SortSystem();
            // Must precede the loop, because adding a hero takes its type off the locked list.
            sortSystem.Init_Func();
            // No notification here: it would sort the very list being looped over, and once for
            // each hero.
            foreach (var heroData in Record.haveHeroDataList) AddHeroInDic_Func(heroData, isNotify: false);
            Sort_Func();
            SetUserHeroSlotMaxUp_Func(Record.userHeroSlotUpCnt);
        }

        private void OnEquipChanged(UserData_Hero heroData, int userEquipKey, bool isSave)
        {
            // Comes before the notification, so subscribers run after the hero's power has been
            // dealt with.
            heroData.SetPower_Func(isCalculating: false);
            onEquipChangedObs.Notify_Func(heroData.userHeroKey, userEquipKey);
            Saving.Soon(isSave);
        }
    }
}
