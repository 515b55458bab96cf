namespace Driftward.Game;

/// <summary>Undoes what a launch under a date in the future has left in the record, which would freeze it until that date.</summary>
internal sealed class RecordDates(UserData record, DateTime now)
{
    private const int LongestWeek = 8, LongestMonth = 31;

    private static DataBase_Manager Tables => DataBase_Manager.Instance;

    public void PullBack()
    {
        PullBackBeginnings();
        PullBackResets();
        PullBackTerms();
    }

    private void PullBackBeginnings()
    {
        var adventure = record.userAdventureData;
        Pull(ref record.beginTimeTick, now);
        Pull(ref record.timeWarpUsedTimeTick, now);
        Pull(ref record.userIdleData.idleRewardTimeTick, now);
        Pull(ref adventure.fireTowerData.keyRefillBeginTimeTick, now);
        Pull(ref adventure.iceTowerData.keyRefillBeginTimeTick, now);
        Pull(ref adventure.grassTowerData.keyRefillBeginTimeTick, now);
        Pull(ref adventure.equipDungeonData.keyRefillBeginTimeTick, now);
    }

    /// <summary>What waits for one of these is due at once.</summary>
    private void PullBackResets()
    {
        var (shop, tomorrow) = (record.userShopData, now.AddDays(1));
        Pull(ref record.userAdventureData.towerKeyEarnRemainResetTimeTick.tick, tomorrow);
        Pull(ref record.userAdventureData.defeatRvCntResetTimeTick.tick, tomorrow);
        Pull(ref shop.adDiaResetTimeTick, tomorrow);
        Pull(ref shop.adEquipResetTimeTick, tomorrow);
        Pull(ref shop.dailyProductResetTimeTick, tomorrow);
        Pull(ref shop.packageResetTimeTick, now.AddMinutes(Tables.shop.resetPackageTimeMin));
        foreach (var mine in shop.userDiaMineArr) Pull(ref mine.resetTakeTimeTick.tick, tomorrow);
        foreach (var set in record.questUserDataArr)
            Pull(ref set.expireTimeTick, set.logPeriod == LogPeriod.Weekly ? now.AddDays(LongestWeek) : tomorrow);
    }

    /// <summary>Ending these would take away what was bought or won, so it is their beginning that comes back to now.</summary>
    private void PullBackTerms()
    {
        if (record.passExpireTime > now.GetAfterDay_Func(LongestMonth, isMidnight: true))
            record.passExpireTime = now.GetNextBeginningOfMonth_Func();
        var mineEnd = now.GetAfterDay_Func(Tuning.Count(GameDataKeys.Define_DIAMINE_TERM) - 1, isMidnight: true);
        foreach (var mine in record.userShopData.userDiaMineArr) Shorten(ref mine.resetMineTimeTick, mineEnd);
        var offers = record.frontPackageData.userPackageDataList;
        foreach (var offer in offers)
            Shorten(ref offer.expireTimeTick, now.AddSeconds(offer.GetPackageData_Func().GetGoodsData_Func().expireTimeSec));
        offers.SortStably(UserSystem_Manager.Monetization.PackageSort.Instance);
    }

    private static void Shorten(ref DateTimeTick end, DateTime latest) => end.tick = Math.Min(end.tick, latest.Ticks);

    private void Pull(ref long tick, DateTime latest)
    {
        if (tick > latest.Ticks) tick = now.Ticks;
    }
}
