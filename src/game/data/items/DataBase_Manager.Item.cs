/*
 * Indexes the item rows twice, by type and by category, and defines BaseItemData, the pair of item
 * and quantity that other tables parse their rewards into. Init_Func builds both indexes from one
 * read of the table and has to run before the look-ups. GetItemData_Func is for types that must
 * exist; the Try and Is methods are for types that may be missing or of another category.
 */
using System.Diagnostics.CodeAnalysis;

namespace Driftward.Game;

public sealed partial class DataBase_Manager
{
    /// <summary>Every item and currency.</summary>
    public sealed class Item
    {
        private Dictionary<ItemType, ItemData> itemDataDic = [];
        /// <summary>
        /// Item types by category, in the order of the table's rows.
        /// </summary>
        private Dictionary<ItemCategory, List<ItemType>> categoryItemTypeListDic = [];

        /// <summary>
        /// Both indexes are built anew, so running it again doesn't add the items to the category
        /// lists a second time.
        /// </summary>
        public void Init_Func()
        {
            var rows = GameData.Rows(ItemRow.Schema, key => new ItemData(key));
            itemDataDic = rows.IndexBy(row => row.itemType);
            categoryItemTypeListDic = [];
            foreach (var row in rows)
                categoryItemTypeListDic.GetOrNew(row.itemCategory).AddNewItem_Func(row.itemType);
        }

        public ItemData GetItemData_Func(ItemType itemType) => itemDataDic.Required(itemType);

        public bool IsContainItemData_Func(ItemType itemType) => itemDataDic.ContainsKey(itemType);

        /// <summary>
        /// Null, not an empty list, for a category that no row uses.
        /// </summary>
        public List<ItemType>? GetItemTypeList_Func(ItemCategory itemCategory) => categoryItemTypeListDic.GetValue_Func(itemCategory);

        /// <summary>True when the item is of that category; the row is handed out either way.</summary>
        public bool TryGetItemData_Func(ItemType itemType, ItemCategory itemCategory, [NotNullWhen(true)] out ItemData? itemData)
        {
            // An unknown type leaves null here, and null equals no category, not even None, so the
            // result is then false. A known item of another category also gives false, but with
            // its row in the out parameter.
            itemData = itemDataDic.GetValue_Func(itemType);
            return itemData?.itemCategory == itemCategory;
        }

        public bool IsItemCategory_Func(ItemType itemType, ItemCategory itemCategory) => TryGetItemData_Func(itemType, itemCategory, out _);

        /// <summary>A quantity of an item: the unit of every reward and cost.</summary>
        public record struct BaseItemData(ItemType itemType, int quantity)
        {
            /// <summary>
            /// Declared as fields in place of the properties a record would generate, so the
            /// quantity of a variable or array element can be changed in place.
            /// </summary>
            public ItemType itemType = itemType;
            public int quantity = quantity;

            public BaseItemData(string itemTypeStr, int quantity) : this(DataRow.ParseEnum<ItemType>(itemTypeStr), quantity) { }

            /// <summary>Reads a text such as "Gold,100".</summary>
            public static BaseItemData Parse(string text)
            {
                // "Gold,100" gives the fields "Gold" and "100": the first must name an ItemType,
                // the second is read as a number.
                var fields = DataRow.Split(text, 2, DataSplitChar);
                return new BaseItemData(fields[0], fields[1].ToInt());
            }
        }
    }
}
