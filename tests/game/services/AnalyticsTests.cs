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
    public void DiamondsSpentOnAConfirmationAreReportedOnce() => ScriptedServices.Play((game, services) =>
    {
        UI_ConfirmPopUp_Manager.Instance.Activate_Func(UI_ConfirmPopUp_Manager.ConfirmType.TimeWarp, price: 1, null);
        game.Tap("Confirm/Buy");

        Assert.Equal(["Purchase_Dia_TimeWarp", "Purchase_Dia_All"], services.EventNames);
    });

    [Fact]
    public void AnAnalyticsServiceThatStallsLosesItsEventsButHoldsNothingUp() => GameDriver.Play(
        new GameSetup { BeforeStart = () => new ScriptedServices { HasAnalytics = false }.Install() },
        _ =>
        {
            var services = (ScriptedServices)Services.Store;
            LoggedErrors.Expect("분석 서비스 초기화 안 됨");
            Assert.Empty(services.Events);
            Assert.Contains("Game_RetentionDay_00", services.Attributed);
        });

    [Theory]
    [InlineData(StoreFlavour.Android, TrackingStatus.Authorized, "")]
    [InlineData(StoreFlavour.Ios, TrackingStatus.Denied, "Service_ATT_Impression")]
    [InlineData(StoreFlavour.Ios, TrackingStatus.Authorized, "Service_ATT_Impression Service_ATT_Confirm")]
    public void TrackingIsAskedForInOneFlavourAndOnlyConsentIsConfirmed(StoreFlavour flavour, TrackingStatus answer, string events) =>
        ScriptedServices.Play((_, services) =>
        {
            services.TrackingAnswer = answer;
            ADvertiseSystem_Manager.Instance.ShowIDFA_Func();

            Assert.Equal(events, string.Join(' ', services.EventNames));
        }, flavour);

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
