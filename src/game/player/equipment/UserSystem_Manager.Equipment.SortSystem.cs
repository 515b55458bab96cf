/*
 * Keeps the keys of owned pieces in two indexes, by job and by worn or not, and sorts the record's
 * pieces and the keys of a job with one shared comparer. AddEquip_Func enters a key in both
 * indexes, and arming or disarming moves it between the two worn lists. Since the indexes hold
 * keys only, comparing them looks the pieces up in the equipment manager, which must know them
 * first. A job's keys are sorted when asked for, not when they are added.
 */
using System.Diagnostics.CodeAnalysis;

namespace Driftward.Game;

public sealed partial class UserSystem_Manager
{
    public sealed partial class Equipment
    {
        /// <summary>The keys of the owned pieces by job and by whether they are worn.</summary>
        public sealed class SortSystem
        {
            /// <summary>By grade, then level, then job, each from high to low.</summary>
            public class EquipSort : IComparer<UserData_Equipment>
            {
                public enum SortType { None, Default, WithoutJob }

                /// <summary>
                /// Shared state: GetComparer_Func changes it and returns this same object, so a
                /// later call also changes the order of a comparer handed out before. Choose the
                /// type right before each sort.
                /// </summary>
                private SortType sortType = SortType.Default;

                public EquipSort GetComparer_Func(SortType sortType)
                {
                    this.sortType = sortType;
                    return this;
                }

                public int Compare(UserData_Equipment? x, UserData_Equipment? y) => Compare_Func(x!, y!, sortType);

                /// <summary>
                /// The ranks are compared in reverse to put the highest first: for x at level 5 and
                /// y at level 3 of the same grade, 3 against 5 is negative, so x leads. None calls
                /// every pair equal.
                /// </summary>
                public int Compare_Func(UserData_Equipment x, UserData_Equipment y, SortType type) =>
                    type == SortType.None ? 0 : Rank(y, type).CompareTo(Rank(x, type));

                /// <summary>
                /// A tuple compares its first items and goes on only while they are equal, so level
                /// matters only within a grade. WithoutJob gives both sides the same job, which
                /// drops it from the comparison.
                /// </summary>
                private static (HeroGrade, int, HeroJob) Rank(UserData_Equipment piece, SortType type) =>
                    (piece.GetEquipGrade_Func(), piece.equipLv, type == SortType.WithoutJob ? default : piece.GetJob_Func());
            }

            /// <summary>The same order over keys.</summary>
            public sealed class EquipSort_Int : EquipSort, IComparer<int>
            {
                /// <summary>
                /// Both keys must be owned, since an unknown one yields null, which cannot be
                /// ranked.
                /// </summary>
                public int Compare(int x, int y) =>
                    Compare(Instance.equipment.GetUserEquipData_Func(x), Instance.equipment.GetUserEquipData_Func(y));
            }

            private readonly Dictionary<HeroJob, List<int>> userEquipKeyDic_Job = [];
            /// <summary>
            /// Both lists exist from the start, so indexing by either value cannot fail.
            /// </summary>
            private readonly Dictionary<bool, List<int>> userEquipKeyDic_Equiped = new() { [false] = [], [true] = [] };
            private readonly EquipSort_Int equipSortClass = new();

            internal void AddEquip_Func(HeroJob heroJob, int key, bool isEquiped)
            {
                userEquipKeyDic_Job.GetOrNew(heroJob).AddNewItem_Func(key);
                userEquipKeyDic_Equiped[isEquiped].AddNewItem_Func(key);
            }

            internal void RemoveEquip_Func(HeroJob heroJob, int key)
            {
                userEquipKeyDic_Job.GetOrNew(heroJob).Remove(key);
                // Only the unworn list is searched, so a worn piece has to be disarmed first or
                // its key stays behind among the worn.
                userEquipKeyDic_Equiped[false].Remove(key);
            }

            internal void SetArmed_Func(int key) => Move(key, isEquiped: true);

            internal void SetDisarmed_Func(int key) => Move(key, isEquiped: false);

            internal bool IsArmed_Func(int key) => userEquipKeyDic_Equiped[true].Contains(key);

            /// <summary>
            /// Reorders the record's own list, so the order is part of the record.
            /// </summary>
            internal void Sort_Func(EquipSort.SortType sortType) =>
                Data.userEquipDataList.SortStably(equipSortClass.GetComparer_Func(sortType));

            internal bool TryGetUserEquipKey_Func(bool isEquiped, out List<int> keys) =>
                userEquipKeyDic_Equiped.TryGetValue(isEquiped, out keys!);

            /// <summary>The job's keys, best first; false when there are none.</summary>
            internal bool TryGetUserEquipKey_Func(HeroJob heroJob, out List<int> keys)
            {
                // This is the index's own list, not a copy: later additions and removals show in
                // it.
                keys = userEquipKeyDic_Job.GetOrNew(heroJob);
                equipSortClass.GetComparer_Func(EquipSort.SortType.WithoutJob);
                keys.SortStably(equipSortClass);
                return keys.Count > 0;
            }

            internal bool TryGetUserEquipKey_Func(HeroJob heroJob, bool isEquiped, [NotNullWhen(true)] out List<int>? keys)
            {
                TryGetUserEquipKey_Func(heroJob, out var ofJob);
                // FindAll builds a new list and keeps the order. If the job's keys are 7, 3, 9 and
                // only 3 is worn, true gives 3 and false gives 7, 9; no match gives null.
                keys = ofJob.FindAll(userEquipKeyDic_Equiped[isEquiped].Contains) is { Count: > 0 } found ? found : null;
                return keys is not null;
            }

            private void Move(int key, bool isEquiped)
            {
                userEquipKeyDic_Equiped[!isEquiped].Remove(key);
                userEquipKeyDic_Equiped[isEquiped].AddNewItem_Func(key);
            }
        }
    }
}
