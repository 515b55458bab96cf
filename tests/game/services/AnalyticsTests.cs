namespace Driftward.Tests;

public class AnalyticsTests
{
    [Fact]
    public void EveryPlacementProductAndUseOfDiamondsHasAnEventInTheTable() => Fresh.Run(() =>
    {
        static IEnumerable<T> All<T>() where T : struct, Enum => Enum.GetValues<T>().Skip(1);
        GameData.Load("gde_data");

        string[] names =
        [
            .. All<ADvertiseSystem_Manager.AdType>().Select(LogSystem_Manager.GetAdImpressionLogKey_Func),
            .. All<ADvertiseSystem_Manager.AdType>().Select(LogSystem_Manager.GetAdWatchLogKey_Func),
            .. All<InAppSystem_Manager.InAppType>().Select(LogSystem_Manager.GetLogKey_Func),
            .. All<UI_ConfirmPopUp_Manager.ConfirmType>().Select(LogSystem_Manager.GetLogKey_Func),
        ];

        Assert.Distinct(names);
        Assert.Empty(names.Except(GameData.Keys("LogEvent")));
        var goodsKeys = All<InAppSystem_Manager.InAppType>().Select(InAppSystem_Manager.GetGoodsKey_Func);
        Assert.Empty(goodsKeys.Except(GameData.Keys(GoodsRow.Schema)));
    });

    [Fact]
    public void NumberedEventsStopAtTheirLimitsAndMilestonesComeOneACall() => ScriptedServices.Play((_, services) =>
    {
        var log = LogSystem_Manager.Instance;

        log.SetClearStage_Func(29, []);
        log.SetClearStage_Func(30, []);
        log.SetClearWold_Func(0, []);
        log.SetRetention_Func(15);
        foreach (var minutes in new[] { 4, 12, 12, 12 })
            log.SetPlayTimeMin_Func(minutes);

        Assert.Equal(
            ["Game_StageClear_30", "Game_StageClear_ALL", "Game_StageClear_ALL", "Game_WorldClear_001", "Game_PlayTimeMinute_005",
                "Game_PlayTimeMinute_010"],
            services.EventNames);
    });
}
