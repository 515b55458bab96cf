/*
 * Checks the names, values and order of what the game reports to analytics, attribution and social
 * services. ScriptedServices records the events, and Sent turns each into a line of text with its
 * own values and a mark for the player's state, so that whole sequences can be compared. Some
 * tests call LogSystem_Manager directly to pin down limits and counting. Others play a launch, a
 * purchase or a battle and look at what it reported, usually after clearing the events of the
 * launch itself.
 */
namespace Driftward.Tests;

public class AnalyticsTests
{
    [Fact]
    public void EveryPlacementProductAndUseOfDiamondsHasAnEventInTheTable() => Fresh.Run(() =>
    {
        // GetValues sorts by value, so skipping one leaves out the lowest member of each enum, for
        // which no event is demanded.
        static IEnumerable<T> All<T>() where T : struct, Enum => Enum.GetValues<T>().Skip(1);
        GameData.Load("gde_data");

        string[] names =
        [
            .. All<ADvertiseSystem_Manager.AdType>().Select(LogSystem_Manager.GetAdImpressionLogKey_Func),
            .. All<ADvertiseSystem_Manager.AdType>().Select(LogSystem_Manager.GetAdWatchLogKey_Func),
            .. All<InAppSystem_Manager.InAppType>().Select(LogSystem_Manager.GetLogKey_Func),
            .. All<UI_ConfirmPopUp_Manager.ConfirmType>().Select(LogSystem_Manager.GetLogKey_Func),
        ];

        // Two members that share a name would be added together in the reports, so a duplicate
        // fails even if the table knows the name.
        Assert.Distinct(names);
        // Except leaves the names that the table lacks, so a failure lists what has to be added.
        Assert.Empty(names.Except(GameData.Keys("LogEvent")));
        var goodsKeys = All<InAppSystem_Manager.InAppType>().Select(InAppSystem_Manager.GetGoodsKey_Func);
        Assert.Empty(goodsKeys.Except(GameData.Keys(GoodsRow.Schema)));

        // The checks above would pass if two placements had swapped their names. Spelling the
        // names out in enum order catches that; Split takes the middle part, such as TimeWarp from
        // ADS_TimeWarp_Watch.
        Assert.Equal(
            "UserLVUP ShopDia IdleReward TowerKeyFire TowerKeyIce TowerKeyGrass DefeatRewardGold DefeatRewardMeat DefeatRewardStar "
            + "TimeWarp ShopEquipGacha EquipDungeon VictoryAD",
            Listing.Each<ADvertiseSystem_Manager.AdType>(placement => LogSystem_Manager.GetAdWatchLogKey_Func(placement).Split('_')[1]));
        // Spelled out for the same reason, with the common prefix removed to keep the list
        // readable.
        Assert.Equal(
            "Goods_Shop_Gacha1 Goods_Shop_Gacha2 PASS_LVUP_DIA TimeWarp HEROINFO_LVREFUNDCOST HERO_SLOT_DIA "
            + "Goods_Shop_GoldBox1 Goods_Shop_GoldBox2 Goods_Shop_GoldBox3",
            Listing.Each<UI_ConfirmPopUp_Manager.ConfirmType>(LogSystem_Manager.GetLogKey_Func).Replace("Purchase_Dia_", ""));
    });

    [Fact]
    public void DiamondsSpentOnAConfirmationAreReportedOnce() => ScriptedServices.Play((game, services) =>
    {
        // Ten diamonds cover the price of 7, so that the confirmation can go through.
        Player.Earn(ItemType.Diamond, 10);
        UI_ConfirmPopUp_Manager.Instance.Activate_Func(UI_ConfirmPopUp_Manager.ConfirmType.TimeWarp, price: 7, null);
        game.Tap("Confirm/Buy");

        // One purchase gives an event under its own name and one for the total, both with the
        // price as value. The exact list would show a repeated report.
        Assert.Equal(["Purchase_Dia_TimeWarp Value=7", "Purchase_Dia_All Value=7"], Sent(services));
    });

    /// <summary>
    /// Null stands for a service that does not answer at all, Disabled for one that answers with a
    /// refusal. The game must start in both cases.
    /// </summary>
    [Theory]
    [InlineData(null)]
    [InlineData(AnalyticsStatus.Disabled)]
    public void AnAnalyticsServiceThatStallsOrRefusesLosesItsEventsButHoldsNothingUp(AnalyticsStatus? answer) => GameDriver.Play(
        new GameSetup { BeforeStart = () => new ScriptedServices { AnalyticsAnswer = answer }.Install() },
        _ =>
        {
            var services = (ScriptedServices)Services.Store;
            LoggedErrors.Expect("분석 서비스 초기화 안 됨");
            // A refusal is logged as a second error; a service that stays silent gives no status
            // to log.
            if (answer is not null) LoggedErrors.Expect("cannot start: Disabled");
            Assert.Empty(services.Events);
            // The attribution service does not depend on the analytics service and still gets the
            // event of the first day.
            Assert.Contains("Game_RetentionDay_00", services.Attributed);
        });

    /// <summary>
    /// One flavour reports nothing even with consent. The other reports that it asked, and a
    /// confirmation if the answer is Authorized.
    /// </summary>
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

            services.Events.Clear();
            // Consent that exists before the call is not a new answer, so it must not be reported
            // as a confirmation again.
            services.TrackingSoFar = TrackingStatus.Authorized;
            ADvertiseSystem_Manager.Instance.ShowIDFA_Func();
            Assert.DoesNotContain("Service_ATT_Confirm", services.EventNames);
        }, flavour);

    /// <summary>
    /// Follows the counters across their last reported value, with one call at the limit and one
    /// beyond it.
    /// </summary>
    [Fact]
    public void NumberedEventsStopAtTheirLimitsAndMilestonesComeOneACall() => ScriptedServices.Play((_, services) =>
    {
        var log = LogSystem_Manager.Instance;

        // Stages are passed counting from 0 and reported counting from 1, so 29 becomes
        // Game_StageTry_30 and 30 is past the limit. Clearing 30 still adds to
        // Game_StageClear_ALL.
        log.SetEnterStage_Func(29);
        log.SetEnterStage_Func(30);
        log.SetClearStage_Func(29, []);
        log.SetClearStage_Func(30, []);
        log.SetClearWold_Func(0, []);
        // Day 14 is the last that has an event; day 15 sends nothing.
        log.SetRetention_Func(14);
        log.SetRetention_Func(15);
        // Milestones are five minutes apart, and a call sends at most one. Minute 4 reaches none,
        // the first 12 sends 005, the second 010, the third nothing because 015 is not reached,
        // and 15 sends 015.
        foreach (var minutes in new[] { 4, 12, 12, 12, 15 })
            log.SetPlayTimeMin_Func(minutes);

        Assert.Equal(
            ["Game_StageTry_30", "Game_StageClear_30", "Game_StageClear_ALL", "Game_StageClear_ALL", "Game_WorldClear_001",
                "Game_RetentionDay_14", "Game_PlayTimeMinute_005", "Game_PlayTimeMinute_010", "Game_PlayTimeMinute_015"],
            services.EventNames);
    });

    /// <summary>
    /// The record starts with 110 minutes, given in seconds, so milestones up to 110 count as sent
    /// and 115 is the next.
    /// </summary>
    [Fact]
    public void MilestonesOfAnEarlierRunAreNotSentAgainAndEndAtTwoHours() => GameDriver.Play(
        new GameSetup { BeforeStart = () => new ScriptedServices().Install(), Record = record => record.playTime = 110 * 60 },
        _ =>
        {
            // Four calls with far more minutes than needed leave room for four milestones, yet
            // just 115 and 120 are sent.
            for (var i = 0; i < 4; i++)
                LogSystem_Manager.Instance.SetPlayTimeMin_Func(999);

            // Events are filtered by name because the launch has reported others before the test
            // begins.
            Assert.Equal(["Game_PlayTimeMinute_115", "Game_PlayTimeMinute_120"],
                ((ScriptedServices)Services.Store).EventNames.Where(name => name.Contains("PlayTime")));
        });

    [Fact]
    public void AnEventCarriesItsOwnValuesAndThenThePlayersState() => ScriptedServices.Play((_, services) =>
    {
        var log = LogSystem_Manager.Instance;

        log.SetAD_Impression_Func(ADvertiseSystem_Manager.AdType.TimeWarp);
        log.SetClearTower_Func(ElementalType.Ice, 6);
        log.SetClearEquipDungeon_Func(2, isNewRecord: false);
        // The same kind of clear with a new record adds a first-clear event, whose number is one
        // above the floor passed in: 3 gives Game_EquipDungeonFirstClear_4.
        log.SetClearEquipDungeon_Func(3, isNewRecord: true);
        // The number 5 is the size of the collection, and one unlocked hero gives three events:
        // the collection, the hero and the total.
        log.SetUnlockHero_Func(5, HeroType.Kiba);
        log.SetTuto_Clear_Func("UnlockShop");
        log.SetPackage_Impression_Func("Impression_Goods_Pack_Diamond1");
        log.SetAddEquip_Func(HeroGrade.Epic);
        log.SetTakeDiaMine_Func(UI_ShopElem_DiaMineElem_Script.MineGrade.Premium, 4);
        log.SetInApp_Fail_Func(PurchaseFailure.PaymentDeclined);
        // A success count of 2 adds IAP_ThirdBuy to the two purchase events. The next purchase
        // passes 3 and must not add it, so the event is sent for one purchase and not for all
        // later ones.
        log.SetInApp_Success_Func(4.99f, GameDataKeys.Goods_Goods_Shop_Dia2, successCount: 2);
        log.SetInApp_Success_Func(2f, GameDataKeys.Goods_Goods_Shop_Dia3, successCount: 3);

        // The missing mark matters as much as its presence: the placement events and IAP_Failed go
        // out without the player's state.
        Assert.Equal(
            [
                "ADS_TimeWarp_Impression", "ADS_ALL_Impression", "Game_IceTower_FirstClear Param_Tower_Floor=6 +state",
                "Game_EquipDungeonClear EquipDungeon_Floor=2 +state", "Game_EquipDungeonClear EquipDungeon_Floor=3 +state",
                "Game_EquipDungeonFirstClear_4 +state", "Game_HeroCollection_05 +state", "Game_HeroGet_Kiba +state",
                "Game_HeroGet_ALL +state", "Tutorial_Clear_UnlockShop +state", "Impression_Goods_Pack_Diamond1 +state",
                "Game_GetEquip_Epic +state", "Game_DiaMine_Premium DiaMine_Day=4 +state",
                "IAP_Failed Value=PaymentDeclined",
                "IAP_Success Value=4.99 Param_IAP_Product=Goods_Shop_Dia2 +state", "IAP_Goods_Shop_Dia2 Value=4.99 +state",
                "IAP_ThirdBuy Value=4.99 Param_IAP_Product=Goods_Shop_Dia2 +state",
                "IAP_Success Value=2 Param_IAP_Product=Goods_Shop_Dia3 +state", "IAP_Goods_Shop_Dia3 Value=2 +state",
            ],
            Sent(services));
    });

    /// <summary>
    /// Gives almost every source a different number, so that a parameter read from the wrong field
    /// shows up in the comparison.
    /// </summary>
    [Fact]
    public void ThePlayersStateIsReadFromTheRecord() => GameDriver.Play(
        new GameSetup
        {
            Record = record =>
            {
                // The levels 8, 6 and 9 are added out of order and expected as 9, 8 and 6, highest
                // first; the fourth place has no hero and reads 0.
                record.SetParty(HeroGrade.Rare, level: 8, HeroType.Red);
                record.AddHero(HeroType.Nana, HeroGrade.Epic_Plus, level: 6);
                record.AddHero(HeroType.Kiba, HeroGrade.Normal, level: 9);
                record.AddWeapon(EquipmentType.Weapon_Tank_1, level: 7);
                // The stage is set counting from 0 and reported as BestStage=4.
                record.StandAt(world: 0, stage: 3);
                // Index supplies the position, so gold, meat, star and diamond get 21 to 24.
                foreach (var (index, item) in new[] { ItemType.Gold, ItemType.Meat, ItemType.Star, ItemType.Diamond }.Index())
                    record.SetItem(item, 21 + index);
            },
        },
        game =>
        {
            // DrawCount is expected to be 12, which shows that it comes from gachaCount and leaves
            // out the 13 of gachaCount_Equip.
            var record = game.Record;
            (record.userLv, record.gachaCount, record.gachaCount_Equip, record.totalUseDia) = (11, 12, 13, 14);
            (record.userLogData.userPower, record.userAdventureData.recentPartyPower) = (15, 16);
            (record.userMonetData.showAdDoneCnt, record.userMonetData.totalInAppCost) = (17, 1.99f);
            // Moving the beginning back by two days is what makes PlayTimeDay 2 without any
            // waiting.
            record.BeginTime -= TimeSpan.FromDays(2);

            Assert.Equal(
                "UserLV=11 BestEquipmentLV=7 BestStage=4 HeroLV1=9 HeroLV2=8 HeroLV3=6 HeroLV4=0 BestHeroGrade=5 TotalPower=15 "
                + "PartyPower=16 DrawCount=12 WatchADS=17 PlayTimeDay=2 TotalIAP=1.99 TotalUsedGem=14 "
                + "CurrentGold=21 CurrentMeat=22 CurrentStar=23 CurrentGem=24",
                Listing.Each(LogSystem_Manager.Instance.GetDefaultParamArr_Func(), Written));
        });

    [Fact]
    public void TheOtherServicesHearOfEventsRevenueAndEachReturnToTheGame() => ScriptedServices.Play((game, services) =>
    {
        var social = new Social();
        Services.Social = social;
        // The launch has already sent attribution events, which would otherwise stand before the
        // one expected below.
        services.Attributed.Clear();
        var product = new StoreProduct("pack", ProductType.Consumable, 1200.5m, "EUR", "");

        LogSystem_Manager.Instance.SetPrologueEnd_Func();
        Social_Manager.Instance.SetIAPEvent(product);
        Assert.Equal(["Prologue_End"], services.Attributed);
        Attribution_Manager.Instance.SetIAPEvent(product);
        // The amount is expected with a point and without a currency sign or grouping, since a
        // service has to read it as a number.
        Assert.Equal("[content_id, pack] [content_type, Consumable] [revenue, 1200.5] [currency, EUR]",
            string.Join(' ', services.LastAttributedValues!));
        game.Pause();
        // Checked between pausing and resuming, so the opening reported next can be put down to
        // the return and not to the pause.
        Assert.Equal(["Prologue_End", "1200.5 EUR pack"], social.Heard);
        game.Resume();
        Assert.Single(social.Heard, "opened");
        // Digits and the decimal point are kept and the rest is dropped: "$1,200.50" gives
        // 1200.50, and a text without digits gives an empty string.
        Assert.Equal(["1200.50", "3.99", ""], new[] { "$1,200.50", "3.99 EUR", "free" }.Select(Attribution_Manager.GetRealNumber));
    });

    [Fact]
    public void AFirstLaunchReportsItsNoticesAndItsPrologueInOrder() => GameDriver.Play(
        GameSetup.FirstLaunch with
        {
            BeforeStart = () =>
            {
                // The flavour is set before the start because just this one shows the tracking
                // question that the expected events contain.
                Services.Settings.Flavour = StoreFlavour.Ios;
                new ScriptedServices().Install();
            },
        },
        game =>
        {
            game.Until("Privacy");
            game.Tap("Agree");
            game.Tap("Tracking/Continue");
            // The prologue runs between the last notice and the top bar, hence the longer limit of
            // 90.
            game.Until("TopBar", 90);

            // Names are filtered by their first part. Service_ATT_Confirm is absent from the list
            // because the scripted answer here is not a consent.
            Assert.Equal(
                ["Service_GDPR_Impression", "Service_GDPR_Confirm", "Service_IDFA_Impression", "Service_IDFA_Confirm",
                    "Service_ATT_Impression", "Prologue_Start", "Prologue_End"],
                ((ScriptedServices)Services.Store).EventNames.Where(name => name.Split('_')[0] is "Service" or "Prologue"));
        });

    [Fact]
    public void BattlesAndHeroesAreReportedWithTheirOwnNumbers() => GameDriver.Play(
        new GameSetup
        {
            BeforeStart = () => new ScriptedServices().Install(),
            Record = record =>
            {
                record.SetParty(HeroGrade.Normal, level: 1, HeroType.Nana, HeroType.Robin);
                record.haveHeroTypeList = [HeroType.Nana, HeroType.Robin];
                // The three towers have different counts, so the event shows which one was read:
                // the ice tower holds 20 and its next clear reports floor 21.
                record.userLogData.clearTowerArr = [10, 20, 30];
                (record.userLogData.enterStage, record.userLogData.clearStage) = (9, 2);
            },
        },
        game =>
        {
            var (services, user) = ((ScriptedServices)Services.Store, Player.User);
            // Records the present grades as already reached. What this reports is cleared in the
            // next line, so that later grade events come from the new hero alone.
            user.hero.SetHighestHeroGrade_Func();
            services.Events.Clear();

            game.OpenPreparation();
            game.EnterAndFight();
            // The last stage of the first world is cleared, so the stage events are followed by
            // the one for the world.
            user.stage.SetStageClear_NormalStage_Func(Player.Tables.world.GetWorldData_Func(0).stageIdList[^1], out _, out _);
            user.stage.SetStageClear_Tower_Func(GameDataKeys.TowerIce_TowerIce_1, out _);
            // The third hero is of a higher grade than the two in the party. Both steps up to it
            // are reported, Normal_Plus and then Rare.
            user.hero.AddHero_Func(HeroType.Kiba, HeroGrade.Rare);

            // Events with the player's state are kept, and the range cuts "Game_" (5 characters)
            // and " +state" (7) from them. The stage events say 03, one above the clearStage of 2
            // and unrelated to the enterStage of 9.
            Assert.Equal(
                ["HeroBattle_Nana", "HeroBattle_Robin", "HeroBattle_ALL", "StageTry_03", "StageClear_03", "StageClear_ALL",
                    "WorldClear_001", "IceTower_FirstClear Param_Tower_Floor=21", "HeroCollection_03", "HeroGet_Kiba", "HeroGet_ALL",
                    "HeroGrade_Normal_Plus", "HeroGrade_Rare"],
                Sent(services).Where(sent => sent.StartsWith("Game_") && sent.EndsWith(" +state")).Select(sent => sent[5..^7]));
        });

    /// <summary>Each event as its name, its own parameters and a mark for the 19 that describe the player.</summary>
    private static IEnumerable<string> Sent(ScriptedServices services) => services.Events.Select(sent =>
    {
        // An event's own parameters come first and the state begins at UserLV. If the rest is not
        // exactly 19 long, the mark is left out and the comparison fails.
        string[] own = [.. sent.Parameters.TakeWhile(parameter => parameter.Name != "UserLV").Select(Written)];
        return string.Join(' ', [sent.Name, .. own]) + (sent.Parameters.Count - own.Length == 19 ? " +state" : "");
    });

    /// <summary>
    /// Invariant formatting keeps 4.99 from becoming 4,99 on a machine with another culture.
    /// </summary>
    private static string Written(AnalyticsParameter parameter) => FormattableString.Invariant($"{parameter.Name}={parameter.Value}");

    /// <summary>
    /// Counts as initialized from the start and notes each call as a short text, so that one list
    /// shows the calls in their order.
    /// </summary>
    private sealed class Social : ISocial
    {
        public List<string> Heard { get; } = [];
        public bool IsInitialized => true;

        public void Initialize(Action done) => done();
        public void ActivateApp() => Heard.Add("opened");
        public void LogEvent(string name) => Heard.Add(name);

        /// <summary>
        /// The product is looked up by PurchaseID, so a purchase reported without that parameter
        /// throws here and does not pass unnoticed.
        /// </summary>
        public void LogPurchase(float amount, string currencyCode, IReadOnlyDictionary<string, string> parameters) =>
            Heard.Add(FormattableString.Invariant($"{amount} {currencyCode} {parameters["PurchaseID"]}"));
    }
}
