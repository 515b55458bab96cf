/*
 * Ranks inventory entries by the parts that the sort flags select. GetUserItemDataAll_Func takes
 * the shared comparer from GetComparer_Func and sorts the record's list with it. The flags are
 * static, so the latest request governs each later Compare.
 */
namespace Driftward.Game;

public sealed partial class UserSystem_Manager
{
    public sealed partial class Item
    {
        /// <summary>The inventory's order: by category, then grade, then quantity, each from high to low.</summary>
        public sealed class ItemSort : IComparer<UserData_Item>
        {
            [Flags]
            public enum SortType { None = 0, Category = 2, Grade = 4, Quantity = 8, All = Category | Grade | Quantity }

            private static readonly ItemSort Shared = new();

            public static SortType GetSortType { get; private set; }

            public static ItemSort GetComparer_Func(SortType sortType)
            {
                GetSortType = sortType;
                return Shared;
            }

            public int Compare(UserData_Item? x, UserData_Item? y) => Compare_Func(x!, y!, GetSortType);

            /// <summary>
            /// Ranking y against x puts the higher first: in one category, grade rank 3 precedes 2
            /// whatever the quantities.
            /// </summary>
            public int Compare_Func(UserData_Item x, UserData_Item y, SortType sortType) => Rank(y, sortType).CompareTo(Rank(x, sortType));

            /// <summary>
            /// A part not asked for is 0 on both sides and decides nothing. An unknown entry ranks
            /// as three zeros, without its item data being read.
            /// </summary>
            private static (int Category, int Grade, int Quantity) Rank(UserData_Item entry, SortType sortType) => !entry.IsKnown
                ? default
                : (sortType.HasFlag(SortType.Category) ? EnumChange.GetSortOrder_Func(entry.GetItemData_Func().itemCategory) : 0,
                    sortType.HasFlag(SortType.Grade) ? EnumChange.GetSortOrder_Func(entry.GetItemData_Func().itemGrade) : 0,
                    sortType.HasFlag(SortType.Quantity) ? entry.quantity : 0);
        }
    }
}
