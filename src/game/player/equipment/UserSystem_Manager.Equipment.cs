/*
 * Gains, removes, upgrades and enhances the owned pieces. The record's list is what gets stored;
 * the dictionary by key, the sort indexes and the best level are derived from it, and Init_Func
 * rebuilds them when a record is bound. A change therefore has to reach the record and whatever is
 * derived from it, including the power of a hero who wears the piece, before subscribers hear of
 * it. Who wears a piece is stored with the hero, so arming here only moves a key between index
 * lists.
 */
using System.Diagnostics.CodeAnalysis;

namespace Driftward.Game;

public sealed partial class UserSystem_Manager
{
    /// <summary>The owned equipment: gaining, dismantling, upgrading and enhancing it. Costs and chances are the caller's.</summary>
    public sealed partial class Equipment
    {
        /// <summary>
        /// Init_Func enters the record's own objects, so changing a piece found here changes the
        /// record.
        /// </summary>
        private readonly Dictionary<int, UserData_Equipment> userEquipDataDic = [];
        /// <summary>
        /// Not readonly, because Init_Func replaces it as a whole for each record.
        /// </summary>
        private SortSystem sortSystem = new();
        private readonly Observer_Action<int, int> onEquipLvChangedObs = new();
        private readonly Observer_Action<int, HeroGrade> onEquipGradeChangedObs = new();
        private readonly Observer_Action<int> onEquipRemoveObs = new();

        /// <summary>The highest level among the pieces owned at any time in this run.</summary>
        public int GetBestEquipLv { get; private set; }

        private static UserData.EquipmentData Data => Record.equipmentData;

        /// <param name="lv">Counts toward the best level only; a new piece is always of level 1.</param>
        public UserData_Equipment AddEquip_Func(EquipmentType equipType, bool isSave = true, bool isSort = true, int lv = 1)
        {
            var piece = Data.AddEquip_Func(equipType, isSave: false, UserData_Equipment.GenerateOptionDataArr_Func(equipType));
            // Comes before the sort and the quest notice, so that the new key can already be
            // looked up there.
            Index(piece, isEquiped: false);
            // A caller that adds several pieces can pass false and call Sort_Func once at the end.
            if (isSort) Sort_Func();

            LogSystem_Manager.Instance.SetAddEquip_Func(EnumChange.GetGradeType_Func(equipType));
            Instance.quest.OnProgressQuestSlot_Func(LogType.GetEquipment, 1);
            RaiseBestLv(lv);
            Saving.Soon(isSave);
            return piece;
        }

        /// <summary>For a piece that nobody wears.</summary>
        public void RemoveEquip_Func(int userEquipKey, bool isSave = true)
        {
            var piece = GetUserEquipData_Func(userEquipKey);
            Data.RemoveEquip_Func(piece);
            userEquipDataDic.Remove(userEquipKey);
            // The piece was fetched before it left the dictionary because its job is still needed
            // here. Subscribers are told last, when the key can no longer be looked up, so they
            // must work from the key alone.
            RemoveEquip_SortSystem_Func(piece.GetJob_Func(), userEquipKey);
            onEquipRemoveObs.Notify_Func(userEquipKey);
            Saving.AtOnce(isSave);
        }

        /// <summary>Makes an Epic piece Legend and gives it one more option. Any other piece is left alone.</summary>
        public void SetEnhance_Func(int userEquipKey, bool isSave = true)
        {
            var piece = GetUserEquipData_Func(userEquipKey);
            // A piece without an enhanced type leaves here, with no notice and no save.
            if (!EnumChange.TryGetEquipType_Enhance_Func(piece.equipType, out var enhancedType)) return;

            piece.equipType = enhancedType;
            // Builds an array one longer: a piece with three options keeps them in their places
            // and gets the new one as the fourth.
            piece.optionDataArr = [.. piece.optionDataArr, UserData_Equipment.GenerateOptionData_Func(OptionCategory.Conditional)];
            // Waits until both the type and the options are in place, as the hero's power counts
            // the worn piece. Without a wearer nothing is calculated.
            WearerOf(piece)?.SetPower_Func(isCalculating: false);
            // Grade is the first sort criterion, so the piece's place in the list can change.
            Sort_Func();
            onEquipGradeChangedObs.Notify_Func(userEquipKey, piece.GetEquipGrade_Func());
            Saving.AtOnce(isSave);
        }

        /// <param name="isNotify">False leaves it to the caller to tell the subscribers.</param>
        public void SetUpgradeSuccess_Func(int userEquipKey, bool isCheckMaxLv = true, bool isSave = true, bool isNotify = true)
        {
            var piece = GetUserEquipData_Func(userEquipKey);
            // At the maximum the level, the power and the subscribers are left alone, but the
            // quest progress and the save below still follow. Passing false for the check lets the
            // level go past the maximum.
            if (!isCheckMaxLv || piece.equipLv < piece.GetMaxLv_Func())
            {
                piece.SetUpgradeSuccess_Func();
                WearerOf(piece)?.SetPower_Func(isCalculating: false);
                RaiseBestLv(piece.equipLv);
                if (isNotify) Notify_OnEquipLvChanged_Func(userEquipKey);
            }

            Instance.quest.OnProgressQuestSlot_Func(LogType.UpgradeEquiment, 1);
            Saving.Soon(isSave);
        }

        public void SetUpgradeFail_Func(int userEquipKey, bool isSave = true)
        {
            // The piece handles its own failure; no quest, hero or subscriber is told.
            GetUserEquipData_Func(userEquipKey).SetUpgradeFail_Func();
            Saving.Soon(isSave);
        }

        /// <summary>For owned keys; any other logs an error and gives null.</summary>
        public UserData_Equipment GetUserEquipData_Func(int userEquipKey) => userEquipDataDic.GetValue_Func(userEquipKey)!;

        /// <summary>The record's own list.</summary>
        public List<UserData_Equipment> GetUserEquipData_Func() => Data.userEquipDataList;

        /// <summary>
        /// Answers from the index, not from the heroes, so it is right only as long as each change
        /// of gear is reported through SetArmed_Func or SetDisarmed_Func.
        /// </summary>
        public bool IsArmed_Func(int userEquipKey) => sortSystem.IsArmed_Func(userEquipKey);

        public void AddEquip_SortSystem_Func(HeroJob heroJob, int userEquipKey, bool isEquiped) =>
            sortSystem.AddEquip_Func(heroJob, userEquipKey, isEquiped);

        public void RemoveEquip_SortSystem_Func(HeroJob heroJob, int userEquipKey) => sortSystem.RemoveEquip_Func(heroJob, userEquipKey);

        /// <summary>
        /// Does not touch the hero's userEquipKey, which WearerOf and the next Init_Func go by; the
        /// caller has to keep the two in step.
        /// </summary>
        public void SetArmed_Func(int userEquipKey) => sortSystem.SetArmed_Func(userEquipKey);

        public void SetDisarmed_Func(int userEquipKey) => sortSystem.SetDisarmed_Func(userEquipKey);

        public void Sort_Func(SortSystem.EquipSort.SortType sortType = SortSystem.EquipSort.SortType.Default) =>
            sortSystem.Sort_Func(sortType);

        public bool TryGetUserEquipKey_Func(bool isEquiped, out List<int> keys) => sortSystem.TryGetUserEquipKey_Func(isEquiped, out keys);

        public bool TryGetUserEquipKey_Func(HeroJob heroJob, out List<int> keys) => sortSystem.TryGetUserEquipKey_Func(heroJob, out keys);

        public bool TryGetUserEquipKey_Func(HeroJob heroJob, bool isEquiped, [NotNullWhen(true)] out List<int>? keys) =>
            sortSystem.TryGetUserEquipKey_Func(heroJob, isEquiped, out keys);

        /// <summary>
        /// Reads the level at the time of the call, so after several upgrades with isNotify false
        /// one call reports the final level. The piece must still be owned.
        /// </summary>
        public void Notify_OnEquipLvChanged_Func(int userEquipKey) =>
            onEquipLvChangedObs.Notify_Func(userEquipKey, GetUserEquipData_Func(userEquipKey).equipLv);

        public void Subscribe_OnEquipLvChanged_Func(Action<int, int> del) => onEquipLvChangedObs.Subscribe_Func(del);

        public void Unsubscribe_OnEquipLvChanged_Func(Action<int, int> del) => onEquipLvChangedObs.Unsubscribe_Func(del);

        public void Subscribe_OnEquipEnhance_Func(Action<int, HeroGrade> del) => onEquipGradeChangedObs.Subscribe_Func(del);

        public void Unsubscribe_OnEquipEnhance_Func(Action<int, HeroGrade> del) => onEquipGradeChangedObs.Unsubscribe_Func(del);

        public void Subscribe_OnEquipRemoveObs_Func(Action<int> del) => onEquipRemoveObs.Subscribe_Func(del);

        public void Unsubscribe_OnEquipRemoveObs_Func(Action<int> del) => onEquipRemoveObs.Unsubscribe_Func(del);

        internal void Init_Func()
        {
            // Binding can run again with another record, and pieces left from the earlier one
            // would keep their keys, because Index does not overwrite.
            userEquipDataDic.Clear();
            (sortSystem, GetBestEquipLv) = (new SortSystem(), 0);
            foreach (var piece in Data.userEquipDataList)
            {
                // A piece does not say whether it is worn, so the heroes are searched for its key.
                Index(piece, isEquiped: WearerOf(piece) is not null);
                // Reports to the quests, so those have to be set up before this. Pieces of level
                // 3, 7 and 5 report 3 and 7 and leave the best at 7.
                RaiseBestLv(piece.equipLv);
            }
        }

        /// <summary>
        /// Goes through the heroes one by one and gives the first match, or null when nobody wears
        /// the piece.
        /// </summary>
        private static UserData_Hero? WearerOf(UserData_Equipment piece) =>
            Record.haveHeroDataList.Find(owned => owned.userEquipKey == piece.userEquipKey);

        private void Index(UserData_Equipment piece, bool isEquiped)
        {
            // For a key that is already present the first piece stays, and no exception is thrown.
            userEquipDataDic.TryAdd(piece.userEquipKey, piece);
            AddEquip_SortSystem_Func(piece.GetJob_Func(), piece.userEquipKey, isEquiped);
        }

        private void RaiseBestLv(int lv)
        {
            // An equal level is no new best, so the quests hear of each new height once.
            if (lv <= GetBestEquipLv) return;

            GetBestEquipLv = lv;
            // Passes the level reached, not the number of levels gained.
            Instance.quest.OnProgressQuestSlot_Func(LogType.ReachedEquipLV, lv);
        }
    }
}
