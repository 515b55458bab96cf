/*
 * Keeps the quantity of each item in the record's entries, which itemDataDic indexes by type, so
 * writing an entry writes the record. TryControlItem_Func checks a request and hands it to Add or
 * Take, which store the new quantity, then notify the type's observers, then do the follow-up
 * work. Init_Func rebuilds the index from the record and leaves the subscriptions alone.
 */
namespace Driftward.Game;

public sealed partial class UserSystem_Manager
{
    /// <summary>The quantities of all items and currencies, and the one road by which they are earned and spent.</summary>
    public sealed partial class Item
    {
        private readonly Dictionary<ItemType, UserData_Item> itemDataDic = [];
        private readonly Dictionary<ItemType, Observer_Action<ItemType, int>> observerDic = [];

        public bool TryControlItem_Func(
            ValueControlType valueControlType, DataBase_Manager.Item.BaseItemData baseItemData,
            bool isSave = true, bool isJustCheck = false, bool isLog = true) =>
            TryControlItem_Func(valueControlType, baseItemData.itemType, baseItemData.quantity, isSave, isJustCheck, isLog);

        /// <param name="isJustCheck">Only asks whether a spend could be paid. An earn is always applied.</param>
        public bool TryControlItem_Func(
            ValueControlType valueControlType, ItemType itemType, int setQunatity,
            bool isSave = true, bool isJustCheck = false, bool isLog = true)
        {
            switch (valueControlType)
            {
                case ValueControlType.Earn:
                    // An amount of 0 or less adds nothing and still counts as success.
                    if (setQunatity > 0) Add(itemType, setQunatity, isSave);
                    Saving.AtOnce(isSave);
                    return true;

                case ValueControlType.Spend:
                    // A free price succeeds without a look at the quantity, and a negative one
                    // can't add to it.
                    if (setQunatity <= 0) return true;
                    // Keeps quantities from falling below 0: of 10, a spend of 10 leaves 0, while
                    // 11 is refused with nothing changed.
                    if (GetItemQuantity_Func(itemType) < setQunatity) return false;
                    if (!isJustCheck) Take(itemType, setQunatity, isSave, isLog);
                    return true;

                default:
                    return false;
            }
        }

        /// <summary>
        /// Asking for an item that has no entry adds one to the record, so don't do it while
        /// looping over the record's list.
        /// </summary>
        public int GetItemQuantity_Func(ItemType itemType) => EntryOf(itemType).quantity;

        /// <summary>Stores a quantity without telling the subscribers.</summary>
        public void SetItem_Func(ItemType itemType, int quantity, bool isSave = true)
        {
            EntryOf(itemType).quantity = quantity;
            Saving.Soon(isSave);
        }

        /// <summary>
        /// Passes on the quantity it is given without reading the stored one, so store first.
        /// </summary>
        public void Notify_Func(ItemType itemType, int quantity) => ObserverOf(itemType).Notify_Func(itemType, quantity);

        public void Subscribe_ItemQuantityChanged_Func(ItemType itemType, Action<ItemType, int> subscriber, bool isCallBack = false)
        {
            ObserverOf(itemType).Subscribe_Func(subscriber);
            // Calls just the new subscriber, with the present quantity; the others hear nothing.
            if (isCallBack) subscriber(itemType, GetItemQuantity_Func(itemType));
        }

        public void Unsubscribe_ItemQuantityChanged_Func(ItemType itemType, Action<ItemType, int> subscriber) =>
            ObserverOf(itemType).Unsubscribe_Func(subscriber);

        /// <summary>The record's own list.</summary>
        public List<UserData_Item> GetUserItemDataAll_Func(bool isSort = true)
        {
            // Sorts in place, so the record itself takes the new order.
            if (isSort) Record.itemDataList.SortStably(ItemSort.GetComparer_Func(ItemSort.SortType.All));
            return Record.itemDataList;
        }

        internal void Init_Func()
        {
            itemDataDic.Clear();
            // If a type is listed twice, the first entry is the one used.
            foreach (var entry in Record.itemDataList) itemDataDic.TryAdd(entry.itemType, entry);
        }

        private void Add(ItemType itemType, int amount, bool isSave)
        {
            // The sum stops at the largest int, where a plain addition would wrap round to a
            // negative quantity.
            int quantity = Saturating.Add(GetItemQuantity_Func(itemType), amount);
            SetItem_Func(itemType, quantity, isSave);
            Notify_Func(itemType, quantity);
            UI_TutorialSystem_Manager.Instance.OnBegin_HaveItem_Func(itemType, quantity);
        }

        private void Take(ItemType itemType, int amount, bool isSave, bool isLog)
        {
            // Relies on the caller having checked that there is enough.
            int quantity = GetItemQuantity_Func(itemType) - amount;
            SetItem_Func(itemType, quantity, isSave);
            Notify_Func(itemType, quantity);
            // Spent diamonds are also counted, by the amount taken and not by what is left.
            if (itemType == ItemType.Diamond) Instance.common.SetUseDia_Func(amount, isSave, isLog);
            Saving.AtOnce(isSave);
        }

        // Start-up asks for quantities before the index is built, so a miss looks in the list before it adds an entry.
        private UserData_Item EntryOf(ItemType itemType) =>
            itemDataDic.TryGetValue(itemType, out var entry) ? entry : itemDataDic[itemType] = Record.FindOrAddItem(itemType);

        private Observer_Action<ItemType, int> ObserverOf(ItemType itemType) => observerDic.GetOrNew(itemType);
    }
}
