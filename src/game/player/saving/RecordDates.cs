namespace Driftward.Game;

/// <summary>Brings back dates that lie further ahead than if they were set now, as the clock has gone back since.</summary>
internal sealed class RecordDates(UserData record, DateTime now)
{
    /// <summary>When all was last in order, or else when the clock went back.</summary>
    private readonly DateTime trusted = DateTimeTick.ToTime(Math.Min(record.clockTrustedTimeTick, now.Ticks));

    private bool isBehind;

    private bool IsDayOver => now - trusted >= TimeSpan.FromDays(1);

    public void Check()
    {
        PullBackWaits();
        CheckEnds();
        record.clockTrustedTimeTick = (isBehind && !IsDayOver ? trusted : now).Ticks;
    }

    /// <summary>Something waits for these, and nothing is lost when it comes early.</summary>
    private void PullBackWaits()
    {
        var (adventure, shop, midnight) = (record.userAdventureData, record.userShopData, now.GetMidNight_Func());
        PullBack(ref record.timeWarpUsedTimeTick, now);
        PullBack(ref record.userIdleData.idleRewardTimeTick, now);
        foreach (var tower in (UserData.InfiniteTowerData[])[adventure.fireTowerData, adventure.iceTowerData, adventure.grassTowerData])
            PullBack(ref tower.keyRefillBeginTimeTick, now);
        PullBack(ref adventure.equipDungeonData.keyRefillBeginTimeTick, now);
        PullBack(ref adventure.towerKeyEarnRemainResetTimeTick.tick, midnight);
        PullBack(ref adventure.defeatRvCntResetTimeTick.tick, midnight);
        PullBack(ref shop.adDiaResetTimeTick, midnight);
        PullBack(ref shop.adEquipResetTimeTick, midnight);
        PullBack(ref shop.dailyProductResetTimeTick, midnight);
        foreach (var mine in shop.userDiaMineArr) PullBack(ref mine.resetTakeTimeTick.tick, midnight);

        static void PullBack(ref long tick, DateTime latest) => tick = Math.Min(tick, latest.Ticks);
    }

    /// <summary>
    /// These also take something away, so they stay until the clock has run on for a day and is taken to be right. A mine's end stays
    /// for good, as nobody waits for it.
    /// </summary>
    private void CheckEnds()
    {
        var shop = record.userShopData;
        // The days of play count from here, and must not leap when the date is put right.
        Check(ref record.beginTimeTick, start => start);
        // The pass may have been paid for since, so it gets the rest of this month. A date that is a little wrong can be a month off.
        var monthEnd = now.GetNextBeginningOfMonth_Func();
        if (record.passExpireTimeTick > monthEnd.GetNextBeginningOfMonth_Func().Ticks) Check(ref record.passExpireTimeTick, _ => monthEnd);
        Check(ref shop.packageResetTimeTick, start => start.AddMinutes(DataBase_Manager.Instance.shop.resetPackageTimeMin));
        foreach (var set in record.questUserDataArr) Check(ref set.expireTimeTick, set.EndFrom);
        foreach (var offer in record.frontPackageData.userPackageDataList)
            Check(ref offer.expireTimeTick.tick, start => start.AddSeconds(offer.GetPackageData_Func().GetGoodsData_Func().expireTimeSec));
    }

    private void Check(ref long end, Func<DateTime, DateTime> endFrom)
    {
        if (end <= endFrom(now).Ticks) return;

        isBehind = true;
        if (IsDayOver) end = endFrom(trusted).Ticks;
    }
}
