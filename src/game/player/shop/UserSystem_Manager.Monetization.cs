/*
 * Keeps the saved totals of watched advertisements and paid purchases, and the list of timed
 * offers. Offers are held twice: in the saved list, sorted by expiry, and in a dictionary by key
 * that lasts for the run. Init_Func drops expired offers and fills the dictionary from the list,
 * so it has to run before offers are looked up by key. Opening an offer adds it to both, while
 * removal touches only the list. A hero inside an offer is drawn through GachaSystem_Manager.
 */
namespace Driftward.Game;

public sealed partial class UserSystem_Manager
{
    /// <summary>The statistics of advertisements and purchases, and the timed offers.</summary>
    public sealed class Monetization
    {
        /// <summary>The offer that expires first comes first.</summary>
        public sealed class PackageSort : IComparer<UserData_FrontPackage>
        {
            public static PackageSort Instance { get; } = new();

            /// <summary>
            /// Neither side may be null: the null marks only quiet the compiler, and a null offer
            /// would throw. Equal ticks give 0, which leaves the order to the sort.
            /// </summary>
            public int Compare(UserData_FrontPackage? x, UserData_FrontPackage? y) =>
                x!.expireTimeTick.tick.CompareTo(y!.expireTimeTick.tick);
        }

        /// <summary>Every offer of this run. A removed one stays, as its screen may still be closing.</summary>
        private readonly Dictionary<int, UserData_FrontPackage> userPackageDataDic = [];

        private static UserData_Monetization Data => Record.userMonetData;

        /// <summary>
        /// The live list of the record, so sorting it or removing from it changes what is saved.
        /// </summary>
        private static List<UserData_FrontPackage> Offers => Record.frontPackageData.userPackageDataList;

        public int GetShowAdDoneCount_Func() => Data.showAdDoneCnt;

        public float GetTotalInAppCost_Func() => Data.totalInAppCost;

        /// <summary>
        /// The count rises whatever resultState says, as that only goes to the log; the caller
        /// decides which views count.
        /// </summary>
        public void SetAddShowAdDone_Func(
            ADvertiseSystem_Manager.ResultState resultState, ADvertiseSystem_Manager.AdType adType, bool isSave = true, bool isLog = true)
        {
            Data.showAdDoneCnt++;
            Instance.quest.OnProgressQuestSlot_Func(LogType.WatchAD, 1);
            // This quest takes the running total, the one above a step of 1, so the count has to
            // rise before both.
            Instance.quest.OnProgressQuestSlot_Func(LogType.ReachedWatchAD, Data.showAdDoneCnt);
            if (isLog) LogSystem_Manager.Instance.SetAD_Result_Func(resultState, adType);
            Saving.AtOnce(isSave);
        }

        public void SetAddInAppSuccess_Func(string goodsKey, bool isSave = true, bool isLog = true)
        {
            var goods = Tables.goods.GetGoodsData_Func(goodsKey);
            // Goods not sold for cash leave before any total, log entry or save is touched.
            if (goods.currencyType != CurrencyType.Cash)
            {
                Platform.Log.Error($"(Success InApp) 인앱 상품이 아닌 걸로 거래가 이뤄짐, Goods Key : {goodsKey} CurrencyType : {goods.currencyType}");
                return;
            }

            // The log gets the number of purchases before this one: the first sends 0 while the
            // stored count becomes 1.
            int earlierPurchases = Data.inAppSuccessCnt++;
            Data.totalInAppCost += goods.price;
            if (isLog) LogSystem_Manager.Instance.SetInApp_Success_Func(goods.price, goodsKey, earlierPurchases);
            Saving.AtOnce(isSave);
        }

        /// <summary>Opens an offer and gives its key.</summary>
        /// <param name="index">Its place among the offers.</param>
        public int AddFrontPackage_Func(string packageKey, out int index, bool isSave = true)
        {
            var goods = Tables.package.GetPackageData_Func(packageKey, PackageData.DataType.Front).GetGoodsData_Func();
            var expireTime = TimeSystem_Manager.Now.AddSeconds(goods.expireTimeSec);
            var offer = Record.frontPackageData.Generate_Func(packageKey, expireTime, out int userPackageKey, RollContent(goods));
            userPackageDataDic.TryAdd(userPackageKey, offer);
            // Sorting has to come before the index is read. With offers ending in 10 and 50
            // minutes, a new one ending in 30 gets index 1.
            SetPackageSort_Func();

            index = Offers.IndexOf(offer);
            Saving.Soon(isSave);
            return userPackageKey;
        }

        public void RemovePackage_Func(int userPackageKey, bool isSave = true)
        {
            // An unknown key removes nothing, and the save is still requested.
            Offers.RemoveAll(offer => offer.userPackageKey == userPackageKey);
            Saving.Soon(isSave);
        }

        /// <summary>
        /// The sort is stable, so offers that expire at the same tick keep their order.
        /// </summary>
        public void SetPackageSort_Func() => Offers.SortStably(PackageSort.Instance);

        /// <summary>For keys of this run's offers; any other logs an error and gives null.</summary>
        public UserData_FrontPackage GetUserPackageData_Func(int userPackageKey) => userPackageDataDic.GetValue_Func(userPackageKey)!;

        public bool TryGetUserPackageDataFirst_Func(out int userPackageKey)
        {
            // The key is 0 when there is no offer, so go by the return value.
            userPackageKey = Offers is [var first, ..] ? first.userPackageKey : 0;
            return IsUserPackageDataHave_Func();
        }

        public List<UserData_FrontPackage> GetUserPackageDataList_Func() => Offers;

        public int GetUserPackageDataNum_Func() => Offers.Count;

        public bool IsUserPackageDataHave_Func() => Offers.Count > 0;

        internal void Init_Func()
        {
            Offers.RemoveAll(offer => offer.IsExpired);
            userPackageDataDic.Clear();
            // TryAdd keeps the first of two offers with the same key, where Add would throw.
            foreach (var offer in Offers) userPackageDataDic.TryAdd(offer.userPackageKey, offer);
        }

        /// <summary>The offer's hero is rolled when it opens, so that the one shown is the one granted.</summary>
        private static UserData_FrontPackage.Data RollContent(GoodsData goods)
        {
            // Only the last hero among the rewards counts; goods without one store the default
            // content.
            if (goods.rewardDataArr.OfType<GoodsData.RewardData_Item>().LastOrDefault(item => item.IsHero) is not { itemType: var ticket })
                return default;

            if (ticket != ItemType.UnknownHero)
            {
                var table = Tables.gacha.GetGachaData_Func(Tables.item.GetItemData_Func(ticket).consumableKey, GachaData.PoolCategory.None);
                if (GachaSystem_Manager.Instance.TryGetGachaResult_NewHeroType_Func(table, out var newHero))
                    return UserData_FrontPackage.Data.Generate_Func(newHero);
            }

            // Reached when the ticket is UnknownHero itself, or when no unowned type is left to
            // draw. The offer then holds one UnknownHero item instead of a settled hero.
            return UserData_FrontPackage.Data.Generate_Func(new DataBase_Manager.Item.BaseItemData(ItemType.UnknownHero, 1));
        }
    }
}
