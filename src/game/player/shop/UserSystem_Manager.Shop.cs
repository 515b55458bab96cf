/*
 * Holds the shop's lasting state in the saved record: draw and no-Epic counts, advertisement
 * views, daily purchases, the rotating package and the mines. Next to most of these stands a
 * stored time at which the state runs out. Advertisement counts are reset when IsRemainAd_Func or
 * GetRemainAdViewCount_Func is asked; daily goods and packages wait for a caller to compare the
 * time and call their reset. Many setters take isSave, so that a batch such as a ten-draw can
 * change many counts and save once at the end.
 */
using AdType = Driftward.Game.UI_ShopElem_AD_Script.AdType;
using GachaType = Driftward.Game.GachaSystem_Manager.GachaType;
using MineGrade = Driftward.Game.UI_ShopElem_DiaMineElem_Script.MineGrade;

namespace Driftward.Game;

public sealed partial class UserSystem_Manager
{
    /// <summary>The shop's counters and the moments at which they reset. The shop's screens decide when to apply a reset.</summary>
    public sealed class Shop
    {
        private readonly Observer_Action<AdType, int> onAdViewObs = new();

        private static UserData_Shop Data => Record.userShopData;

        /// <summary>
        /// Only the two shop draws have a counter. GachaType is a flags enum, but the tests are for
        /// equality, so a combined value changes neither.
        /// </summary>
        public void AddGachaCount_Func(GachaType gachaType, int count, bool isSave = true)
        {
            if (gachaType == GachaType.ShopGachaCommonHero) Record.gachaCount += count;
            else if (gachaType == GachaType.ShopGachaCommonEquip) Record.gachaCount_Equip += count;
            Saving.Soon(isSave);
        }

        /// <summary>
        /// A type without a counter gives -1, not 0, because 0 means that nothing was drawn yet:
        /// GachaSystem_Manager then hands out its fixed first hero.
        /// </summary>
        public int GetGachaCount_Func(GachaType gachaType) => gachaType switch
        {
            GachaType.ShopGachaCommonHero => Record.gachaCount,
            GachaType.ShopGachaCommonEquip => Record.gachaCount_Equip,
            _ => -1,
        };

        /// <summary>The draws since the last Epic.</summary>
        public int GetNoEpicCount_Func(GachaType gachaType) => gachaType switch
        {
            GachaType.ShopGachaCommonHero => Record.noEpicCnt,
            GachaType.ShopGachaCommonEquip => Record.noEpicCnt_Equip,
            _ => -1,
        };

        /// <summary>
        /// GachaSystem_Manager stores 0 here after an Epic and the length of the run otherwise.
        /// With a limit of 10, nine misses store 9; the next draw is the tenth, so it is made an
        /// Epic and 0 is stored.
        /// </summary>
        public void SetNoEpicCount_Func(GachaType gachaType, int count, bool isSave = true)
        {
            if (gachaType == GachaType.ShopGachaCommonHero) Record.noEpicCnt = count;
            else if (gachaType == GachaType.ShopGachaCommonEquip) Record.noEpicCnt_Equip = count;
            Saving.Soon(isSave);
        }

        /// <summary>
        /// The -1 for other types also keeps IsRemainAd_Func from resetting them, as it acts only
        /// on counts above 0.
        /// </summary>
        public int GetCurrentAdViewCount_Func(AdType adType) => adType switch
        {
            AdType.EarnDia => Data.adDiaTakeCnt,
            AdType.EquipGacha => Data.adEquipTakeCnt,
            _ => -1,
        };

        public DateTime GetAdViewResetTime_Func(AdType adType) => adType switch
        {
            AdType.EarnDia => Data.AdDiaResetTime,
            AdType.EquipGacha => Data.AdEquipResetTime,
            _ => default,
        };

        /// <summary>
        /// The old reset time is not tested here. An overdue count has to be reset first, or this
        /// view is added to it and the sum gets the new reset time.
        /// </summary>
        public void SetAdView_Func(AdType adType, bool isSave = true)
        {
            long midnight = TimeSystem_Manager.GetMidNight_Func().Ticks;
            if (adType == AdType.EarnDia) (Data.adDiaTakeCnt, Data.adDiaResetTimeTick) = (Data.adDiaTakeCnt + 1, midnight);
            else if (adType == AdType.EquipGacha) (Data.adEquipTakeCnt, Data.adEquipResetTimeTick) = (Data.adEquipTakeCnt + 1, midnight);

            Saving.Soon(isSave);
            // Told after the count is stored, so a subscriber that reads the shop sees the same
            // number as it is given.
            onAdViewObs.Notify_Func(adType, GetCurrentAdViewCount_Func(adType));
        }

        public void SetRestAdViewCount_Func(AdType adType, bool isSave = true)
        {
            // The reset time stays as it was; it has no effect while the count is 0.
            if (adType == AdType.EarnDia) Data.adDiaTakeCnt = 0;
            else if (adType == AdType.EquipGacha) Data.adEquipTakeCnt = 0;
            Saving.Soon(isSave);
        }

        /// <summary>Resets a count whose day is over, and tells whether it did.</summary>
        public bool IsRemainAd_Func(AdType adType, out int count)
        {
            // The test for a count above 0 makes the reset happen once. With 3 views and the time
            // passed, the first call clears them, saves and gives true; the next finds 0 and gives
            // false.
            bool isDue = GetCurrentAdViewCount_Func(adType) > 0 && GetAdViewResetTime_Func(adType) <= TimeSystem_Manager.Now;
            if (isDue) SetRestAdViewCount_Func(adType);
            count = GetCurrentAdViewCount_Func(adType);
            return isDue;
        }

        /// <summary>How many more times today the goods can be had for an advertisement. Resets a count whose day is over.</summary>
        public int GetRemainAdViewCount_Func(AdType adType, GoodsData goods)
        {
            // The reset comes before the subtraction, so that views of a day gone by do not use up
            // today's limit. With a limit of 5 and 2 views today, 3 remain.
            IsRemainAd_Func(adType, out int views);
            return goods.dailyLimit - views;
        }

        /// <param name="callbackType">The product whose count the subscriber is told at once.</param>
        public void Subscribe_OnAdView_Func(Action<AdType, int> del, AdType callbackType = AdType.None)
        {
            onAdViewObs.Subscribe_Func(del);
            // Calls only the new subscriber, so the others are not told the same count again.
            if (callbackType != AdType.None) del(callbackType, GetCurrentAdViewCount_Func(callbackType));
        }

        public void Unsubscribe_OnAdView_Func(Action<AdType, int> del) => onAdViewObs.Unsubscribe_Func(del);

        /// <summary>
        /// The slot must lie within the saved array, or the access throws.
        /// </summary>
        public bool IsDailyProductPurchased_Func(int slot) => Data.isDailyProductPurchasedArr[slot];

        public void SetDailyProductPurchase_Func(int slot)
        {
            // A repeated purchase changes nothing, neither the reset time nor the save.
            if (IsDailyProductPurchased_Func(slot)) return;

            Data.isDailyProductPurchasedArr[slot] = true;
            Data.dailyProductResetTimeTick = TimeSystem_Manager.GetMidNight_Func().Ticks;
            Saving.Soon();
        }

        public void SetDailyProductReset_Func()
        {
            // All slots are cleared together because they share one reset time.
            Array.Clear(Data.isDailyProductPurchasedArr);
            Data.dailyProductResetTimeTick = TimeSystem_Manager.GetMidNight_Func().Ticks;
        }

        public DateTime GetDailyProductResetTime_Func() => Data.DailyProductResetTime;

        /// <summary>The package on offer: null before the first rotation, empty when the last one found none.</summary>
        public string? GetPackageKey_Func() => Data.packageKeyList.GetLastItem_Func();

        /// <summary>
        /// The live saved list, with the current package last.
        /// </summary>
        public List<string> GetPackageKeyHistory_Func() => Data.packageKeyList;

        public DateTime GetPackageResetTime_Func() => Data.PackageResetTime;

        public void SetPackageReset_Func()
        {
            var history = Data.packageKeyList;
            history.AddNewItem_Func(UI_ShopGroup_Package_Script.GetNewPackageKey_Func());
            // Drops the oldest keys from the front. With room for 5, a list of 6 loses 1; a list
            // of 4 gives -1, which Max turns into 0, as RemoveRange throws on a negative count.
            history.RemoveRange(0, Math.Max(history.Count - Tables.package.packageHistoryNum, 0));
            // Counted in minutes from this moment, unlike the daily goods, which go by midnight.
            Data.packageResetTimeTick = TimeSystem_Manager.Now.AddMinutes(Tables.shop.resetPackageTimeMin).Ticks;
            Saving.Soon();
        }

        /// <summary>A mine runs until its term is over or its last day has been taken.</summary>
        public bool IsShopMinePurchase_Func(MineGrade mineGrade) =>
            MineOf(mineGrade) is { isPurchase: true } mine && TimeSystem_Manager.Now < mine.resetMineTimeTick.GetTime;

        /// <summary>
        /// A grade without a saved mine gives the default DateTime, which lies before any real time
        /// and so reads as already over.
        /// </summary>
        public DateTime GetShopMineResetTime_Func(MineGrade mineGrade) => MineOf(mineGrade)?.resetMineTimeTick.GetTime ?? default;

        public DateTime GetShopTakeResetTime_Func(MineGrade mineGrade) => MineOf(mineGrade)?.resetTakeTimeTick.GetTime ?? default;

        public void SetShopMinePurchase_Func(MineGrade mineGrade)
        {
            if (MineOf(mineGrade) is not { } mine) return;

            mine.isPurchase = true;
            // The day of purchase is the first of the term.
            mine.resetMineTimeTick =
                TimeSystem_Manager.GetAfterDay_Func(Tuning.Count(GameDataKeys.Define_DIAMINE_TERM) - 1, isMidnight: true);
            Saving.AtOnce();
        }

        public void SetShopMineTake_Func(MineGrade mineGrade, out bool isDepletion, out DateTime mineEnd)
        {
            (isDepletion, mineEnd) = (false, default);
            if (MineOf(mineGrade) is not { } mine) return;

            var midnight = TimeSystem_Manager.GetMidNight_Func();
            mineEnd = mine.resetMineTimeTick.GetTime;
            // When midnight reaches the mine's end, no day is left to take, so this take closes
            // the mine. Otherwise midnight becomes the time kept for the next take.
            isDepletion = midnight >= mineEnd;
            // Saving is left to the call below, which serves both branches.
            if (isDepletion) SetShopMineReset_Func(mineGrade, isSave: false);
            else mine.resetTakeTimeTick = midnight;
            Saving.AtOnce();
        }

        public void SetShopMineReset_Func(MineGrade mineGrade, bool isSave = true)
        {
            if (MineOf(mineGrade) is not { } mine) return;

            // Only the flag is cleared. The stored times remain readable, but
            // IsShopMinePurchase_Func gives false from here on.
            mine.isPurchase = false;
            Saving.AtOnce(isSave);
        }

        /// <summary>
        /// An index outside the array gives null instead of throwing, and the callers treat null as
        /// a mine that does not exist.
        /// </summary>
        private static UserData_Shop.UserData_DiaMine? MineOf(MineGrade mineGrade) =>
            Data.userDiaMineArr.ElementAtOrDefault(EnumChange.GetEnumID_Func(mineGrade));
    }
}
