/*
 * Checks what follows a battle: the rewards and when they are saved, the victory and defeat
 * panels, the ways on from them and the offers to watch an ad. Some tests play a whole fight;
 * others go through AfterAFight, which wins one fight and then lets them open the panels over and
 * over with arguments of their choice. Paid sets tables with round amounts, so expected rewards
 * can be worked out by hand, and Lack sets the currencies that decide what is offered. The panels,
 * the user and the tables are shared static state, so a panel is closed before it is opened again.
 */
using static Driftward.Game.GameDataKeys;
using static Driftward.Tests.Player;
using static Driftward.Tests.Voyage;
using RewardData = Driftward.Game.StageSystem_Manager.RewardData;

namespace Driftward.Tests;

public class ResultTests
{
    private static UI_Result_Manager Results => UI_Result_Manager.Instance;

    [Fact]
    public void AVictoryIsSavedBeforeTheFirstTapAndLeadsOnToTheNextStage() => GameDriver.Play(Paid(1, 1), game =>
    {
        game.OpenPreparation();
        game.EnterAndFight();
        var before = game.Record.Items();
        game.Win();

        // Five minutes at 7 gold and 3 meat make 35 and 15, and the 9 diamonds come on top. They
        // are read from the saved record before any tap, so closing the game on the panel would
        // lose nothing. The text is sorted by name, while the icons keep the order of the rewards.
        Assert.Equal("Diamond +9, Gold +35, Meat +15", game.Saved.ItemsSince(before));
        Assert.Equal([new(ItemType.Gold, 35), new(ItemType.Meat, 15), new(ItemType.Diamond, 9)], Battles.ItemsOn("Victory"));
        game.Tap("Victory/Outside");
        Assert.True(game.Sees("Victory"));

        game.Tap("Victory/Next");
        game.Until("BattlePrepare");
        game.EnterAndFight();
        Assert.EndsWith(" 3", game.Read("Progress"));
    });

    [Theory]
    [InlineData("Victory", false)]
    [InlineData("Victory", true)]
    [InlineData("Defeat", true)]
    public void TheLastDeathPlaysOutBeforeThePanelWhateverIsTapped(string panel, bool isFast) => GameDriver.Play(At(6, 1), game =>
    {
        game.Record.userAdventureData.isIngameOption_SpeedDouble = isFast;
        game.Fight("Normal_01");
        // Taken before the fight ends, because the gold of a victory is already saved one step
        // after the end, while the last death is still playing. A defeat adds none.
        int gold = game.Saved.Quantity(ItemType.Gold);
        if (panel == "Victory") game.SlayUntil(() => Stage.IsStageEnd);
        else foreach (var hero in Heroes.ToArray()) hero.OnDeath_Func(null);
        game.Step();
        Assert.Equal(panel == "Victory", game.Saved.Quantity(ItemType.Gold) > gold);

        // The dead stay in the list until their death has played out. Until then the panel must
        // stay away and Pause be out of reach, whatever the taps do.
        while (Character_Script.CharClassList.Exists(character => !character.IsAlive))
        {
            Assert.False(game.Sees(panel) || game.CanTap("Pause"));
            game.TapAt(new Vector2(20, 960));
        }

        game.Until(panel, 2);
        game.Tap($"{panel}/Outside");
        Assert.True(game.Sees(panel));
    });

    [Theory]
    [InlineData(0)]
    [InlineData(0, 2)]
    [InlineData(1, 2, 3)]
    public void TheWinnersStandInTheMiddle(params int[] slots) => GameDriver.Play(At(1, 1), game =>
    {
        foreach (int empty in Enumerable.Range(0, 4).Except(slots)) game.Record.userAdventureData.deploiedHeroData_normalStage[empty] = -1;
        game.Fight("Normal_01");
        game.Win();
        game.Wait(1);

        // Figures of empty slots can still be there but fully transparent, so only those with some
        // opacity count as winners.
        var winners = Sight.Find("Victory").Single().GetAllBelow<Skeleton>().Where(figure => figure.Color.A > 0).ToList();
        Assert.Equal(slots.Length, winners.Count);
        // The mean position has to be the middle for one, two or three winners, even when a gap
        // such as slot 1 lies between them.
        Assert.Equal(Canvas.Size.X / 2, winners.Average(figure => figure.Node.Position.X), 1f);
    });

    [Fact]
    public void TheFirstWorldOffersOnlyTheWayHome() => GameDriver.Play(At(0, 1), game =>
    {
        game.Fight("Normal_01");
        game.Lose();
        Assert.False(game.Sees("Retry") || game.Sees("WatchAd"));
        game.Tap("Defeat/Lobby");
        game.Until(() => IsInLobby);

        game.Fight("Normal_01");
        game.Win();
        // Time for late buttons to appear, since a check made too early would find them missing in
        // any case.
        game.Wait(3);
        Assert.False(game.Sees("Next") || game.Sees("WatchAd"));
        game.Tap("Victory/Outside");
        game.Until(() => IsInLobby);
    });

    [Fact]
    public void AWorldClearOffersToMultiplyItsDiamondsAndLeadsToTheWorldMap() => GameDriver.Play(Paid(4, 0), game =>
    {
        // Stages count from zero, so the last one of the world is StageNum - 1, and winning it
        // clears the world.
        game.Record.userAdventureData.currentStageID = User.stage.GetCurrentWorldData_Func().StageNum - 1;
        game.Fight("Normal_01");
        game.Win();
        game.Wait(2);
        game.Reads("Victory", "X 3");
        Assert.False(game.Sees("Next"));

        // The 9 diamonds were paid with the victory, so a factor of 3 adds only the other two
        // shares, 2 × 9 = 18.
        Assert.Equal("Diamond +18", game.Gain(() => game.WatchAd("Victory/WatchAd")));
        Assert.False(game.Sees("Victory/WatchAd"));
        game.Reported("ADS_VictoryAD_Watch");
        game.Tap("Next World");
        game.Until("WorldMap");
    });

    [Fact]
    public void TheVictorysOfferMultipliesWhatThePartyLacksOrWhatThePlaceIsKnownFor() => AfterAFight(Paid(6, 1), (game, services) =>
    {
        RewardData[] rewards =
        [
            .. new[]
            {
                (ItemType.Gold, 11), (ItemType.Meat, 13), (ItemType.Star, 17), (ItemType.StoneFire, 2), (ItemType.StoneIce, 3),
                (ItemType.StoneGrass, 4), (ItemType.KeyEquipBox, 5), (ItemType.ScrollWeaponMeleeNormal, 6),
                (ItemType.GachaScrollWeaponRare, 7),
            }.Select(reward => RewardData.Generate_Func(reward.Item1, reward.Item2)),
        ];
        // Returns only what the ad adds: the record is read after Win has paid the plain rewards.
        // The function uses the variable rewards itself, so the new array assigned further down
        // applies to later calls.
        string Extra(StageType stageType, ElementalType element)
        {
            Win(stageType, element, rewards);
            var before = game.Record.Items();
            Results.victoryClass.CallBtn_VictoryAD_Func();
            services.Ads.OnRewarded();
            game.Step();
            return game.Record.ItemsSince(before);
        }

        // The choice can be random, so it is made 16 times and the different outcomes are sorted
        // and joined. A single name means a settled choice, "or" a draw between two.
        string Extras(StageType stageType, ElementalType element = ElementalType.None) =>
            string.Join(" or ", Enumerable.Range(0, 16).Select(_ => Extra(stageType, element)).Distinct().Order());

        const StageType Tower = StageType.InfiniteTower;
        // A normal stage multiplies the currency that is lacking. A tower has one of its own, gold
        // for Fire, meat for Ice and stars for Grass: it is certain if lacking, otherwise drawn
        // against the stone of the element. The dungeon draws between the key and the scroll; the
        // scroll draw of 7 turns into ScrollWeaponMeleeRare, as the pool in Paid holds only Melee,
        // and adds 14.
        foreach (var (stageType, element, lacking, extras) in new[]
        {
            (StageType.Normal, ElementalType.None, ItemType.Gold, "Gold +22"),
            (StageType.Normal, ElementalType.None, ItemType.Meat, "Meat +26"),
            (Tower, ElementalType.Fire, ItemType.Gold, "Gold +22"),
            (Tower, ElementalType.Fire, ItemType.Meat, "Gold +22 or StoneFire +4"),
            (Tower, ElementalType.Ice, ItemType.Meat, "Meat +26"),
            (Tower, ElementalType.Ice, ItemType.Star, "Meat +26 or StoneIce +6"),
            (Tower, ElementalType.Grass, ItemType.Star, "Star +34"),
            (Tower, ElementalType.Grass, ItemType.Gold, "Star +34 or StoneGrass +8"),
            (StageType.EquipDungeon, ElementalType.None, ItemType.Gold, "KeyEquipBox +10 or ScrollWeaponMeleeRare +14"),
        })
        {
            Lack(lacking);
            Assert.Equal(extras, Extras(stageType, element));
        }

        // Keeps the key and the normal scroll, drops the scroll draw and adds diamonds marked
        // Once. These are paid in full with the victory but are never among the extras.
        rewards = [.. rewards[^3..^1], RewardData.Generate_Func(ItemType.Diamond, 19, UI_ItemElem_Bubble_Script.BubbleType.Once)];
        Assert.Equal("KeyEquipBox +10 or ScrollWeaponMeleeNormal +12", Extras(StageType.EquipDungeon));
        Assert.Equal("Diamond +19, KeyEquipBox +5, ScrollWeaponMeleeNormal +6", game.Gain(() => Win(Tower, ElementalType.Ice, rewards)));
    });

    [Fact]
    public void FromItsWorldOnTheVictorysOfferIsSureOnceARunAndOnAWorldClearAndOtherwiseAChance() => AfterAFight(Paid(6, 1), (game, _) =>
    {
        RewardData[] rewards = [.. ((ItemType[])[ItemType.Gold, ItemType.Diamond]).Select(item => RewardData.Generate_Func(item, 1))];
        // Opens the panel 200 times and gives the share with an offer in quarters. Up to 25 offers
        // round to 0, 26 to 74 to 1, and 175 or more to 4, which leaves room for chance around the
        // 50 expected at .25.
        int InQuarters(int world, bool wasOffered, bool isWorldClear) => (int)Math.Round(Enumerable.Range(0, 200).Count(_ =>
        {
            game.Record.StandAt(world, 0);
            Win(StageType.Normal, ElementalType.None, rewards, wasOffered, isWorldClear);
            return Results.victoryClass.multipleAdGroupObj.Shown;
        }) / 50.0);

        // Asking also marks the stage as cleared, since the answer comes out of
        // SetStageClear_Func.
        static bool WasOffered(StageType stageType, string stageKey)
        {
            User.stage.SetStageClear_Func(stageType, stageKey, out bool _, out bool wasOffered);
            return wasOffered;
        }

        Assert.True(Results.victoryClass.multipleAdGroupObj.Shown);
        Assert.True(WasOffered(StageType.Normal, User.stage.GetCurrentStageData_Func().key));
        Lack(ItemType.Meat);
        Win(StageType.InfiniteTower, ElementalType.Ice, [RewardData.Generate_Func(ItemType.Meat, 1)]);
        Assert.True(WasOffered(StageType.InfiniteTower, "TowerIce_1"));
        // Towers are remembered by element: the offer in the Ice tower leaves the Fire tower's
        // first one open.
        Assert.False(WasOffered(StageType.InfiniteTower, "TowerFire_1"));

        Lack(ItemType.Gold);
        Tables.define.victoryAdCondition_NormalStageWorldClear = 3;
        // World 2 has no offer. World 3 has a sure one the first time and one in four after that.
        // On a world clear the offer begins one world later, at 4, and is sure there even if one
        // was made before.
        Assert.Equal((0, 4, 1), (InQuarters(2, false, false), InQuarters(3, false, false), InQuarters(3, true, false)));
        Assert.Equal((0, 4), (InQuarters(3, false, isWorldClear: true), InQuarters(4, true, isWorldClear: true)));
    });

    [Fact]
    public void ARewardOfNothingHasNoIconAndNoOfferAndAWeaponDrawGivesOnePiece() => GameDriver.Play(At(6, 1), game =>
    {
        game.Fight("Normal_01");
        Disarm();
        var weapons = game.Record.equipmentData.userEquipDataList;
        int owned = weapons.Count;
        // Four rewards that leave no item icon: two of quantity zero, a gold box and a weapon
        // draw. The draw has quantity 3 but adds one weapon, which the panel shows in a place of
        // its own.
        RewardData[] rewards =
        [
            RewardData.Generate_Func(ItemType.Gold, 0), RewardData.Generate_Func(ItemType.Meat, 0),
            RewardData.Generate_Func(ItemType.GoldBox2H, 1), RewardData.Generate_Func(ItemType.GachaEquipWeaponRare, 3),
        ];

        UI_Result_Manager.Instance.OnVictory_Func(
            StageType.Normal, ElementalType.None, rewards, isFirstVictoryAD: false, isWorldClear: false);
        game.Until("Victory");
        game.Wait(2);

        Assert.Empty(Battles.ItemsOn("Victory"));
        Assert.Equal(owned + 1, weapons.Count);
        Assert.True(game.Sees("Victory/Weapon") && game.Sees("Next"));
        Assert.False(game.Sees("WatchAd"));
    });

    [Fact]
    public void ADefeatOffersIdleRewardsNowAndThenAndOtherwiseARetry() => GameDriver.Play(Paid(6, 1), game =>
    {
        string Defeat()
        {
            game.Lose();
            game.Wait(2);
            // Lists each button in sight, so a defeat that showed both would add a word too many
            // to the sequence compared below.
            string way = string.Join(' ', ((string[])["WatchAd", "Retry"]).Where(name => game.Sees($"Defeat/{name}")));
            if (way == "WatchAd")
            {
                game.Reads("Defeat", Lcz.Format(Localize_UIRemainingCnt, 2 - game.Record.userAdventureData.defeatRvCnt, 2));
                game.WatchAd("Defeat/WatchAd");
                game.TakeRewards();
                Assert.False(game.Sees("Defeat/WatchAd"));
            }

            game.Tap("Defeat/Retry");
            return way;
        }

        game.Fight("Normal_01");
        // With an interval of 3 the offer comes at the first and fourth defeat. The seventh would
        // be next, but the daily maximum of 2 is used up, and only a day away brings the offer
        // back.
        Assert.Equal("WatchAd Retry Retry WatchAd Retry Retry Retry", string.Join(' ', Enumerable.Range(0, 7).Select(_ => Defeat())));
        game.Away(TimeSpan.FromDays(1));
        Assert.Equal("WatchAd", Defeat());
    });

    [Fact]
    public void TheDefeatsOfferGrowsWithTheWorldAndIsOfWhatThePartyLacks() => AfterAFight(
        Paid(6, 1, tables => tables.Constant(Define_RV_DEFEAT_INTERVAL, 1).Constant(Define_RV_DEFEAT_MAXCOUNT, 9)),
        (game, services) =>
        {
            // The place is set before the panel opens, because the world decides on the offer and
            // its size. This setup overrides Paid with an interval of 1 and a maximum of 9, so
            // neither holds back an offer in the loop.
            void LoseIn(int world, StageType stageType = StageType.Normal)
            {
                game.Record.StandAt(world, 0);
                Results.Deactivate_Func();
                Results.OnDefeat_Func(stageType);
                game.Wait(3);
            }

            LoseIn(world: 1);
            Assert.Equal((false, true), (game.Sees("Defeat/WatchAd"), game.Sees("Defeat/Retry")));
            // The minutes are 90 from world 2, 120 from world 4 and 240 from world 6, times the
            // rate of the currency: 90 × 7 = 630 gold, 120 × .5 = 60 stars, 240 × 3 = 720 meat.
            // The panel shows whole hours, so 90 minutes read as 1.
            foreach (var (world, lacking, hours, quantity) in new[]
            {
                (2, ItemType.Gold, 1, 630), (3, ItemType.Meat, 1, 270), (4, ItemType.Star, 2, 60), (5, ItemType.Gold, 2, 840),
                (6, ItemType.Meat, 4, 720),
            })
            {
                Lack(lacking);
                LoseIn(world, StageType.InfiniteTower);
                game.Reads("Defeat", Lcz.Format(Localize_UITimeValuable, hours), $"{quantity}");
                game.Tap("Defeat/WatchAd");
                Assert.Equal($"{lacking} +{quantity}", game.Reward(services.Ads.OnRewarded));
                Assert.False(game.Sees("Defeat/Retry"));
                Assert.Equal(
                    [$"ADS_DefeatReward{lacking}_Impression", $"ADS_DefeatReward{lacking}_Watch"],
                    services.EventNames.Where(name => name.StartsWith("ADS_Defeat")).TakeLast(2));
            }
        });

    /// <summary>A minute is worth 7 gold, 3 meat and half a star, and a victory five minutes and 9 diamonds.</summary>
    private static GameSetup Paid(int world, int stage, Func<DataFixture, DataFixture>? more = null) => At(world, stage) with
    {
        Tables = tables => (more ?? (same => same))(tables
            .Rows(StageRow.Schema, new { goldPerMin = 7, meatPerMin = 3, starPerMin = .5, gemReward = 9 })
            .Rows(LvUpCostRow.Schema, new { Gold = 10_000, Meat = 10_000, Star = 10_000 })
            .Row(Gacha_Gacha_Scroll_ALL_Rare, new { poolArr = new[] { "Melee" } })
            .Constant(Define_STAGECLEAR_REWARD_TIME, 5).Constant(Define_WINADS_IMPRESSION_PERCENT, .25f)
            .Constant(Define_WINADS_MULTIPLE_MIN, 3).Constant(Define_WINADS_MULTIPLE_MAX, 3)
            .Constant(Define_RV_DEFEAT_INTERVAL, 3).Constant(Define_RV_DEFEAT_MAXCOUNT, 2)
            .Constant(Define_RV_DEFEAT_REWARD_CONDITION1, 2).Constant(Define_RV_DEFEAT_REWARD_TIME1, 90)
            .Constant(Define_RV_DEFEAT_REWARD_CONDITION2, 4).Constant(Define_RV_DEFEAT_REWARD_TIME2, 120)
            .Constant(Define_RV_DEFEAT_REWARD_CONDITION3, 6).Constant(Define_RV_DEFEAT_REWARD_TIME3, 240)),
    };

    /// <summary>Once a stage is over, its panels can be opened again and again.</summary>
    private static void AfterAFight(GameSetup setup, Action<GameDriver, ScriptedServices> story) => ScriptedServices.Play(
        setup,
        (game, services) =>
        {
            // A real victory comes first, so the story starts with the victory panel open and the
            // stage over.
            game.OpenPreparation();
            game.EnterAndFight();
            game.Win();
            story(game, services);
        });

    /// <summary>
    /// Opens a fresh victory panel without a fight and pays the rewards again. The argument
    /// wasOffered fills the parameter that is named isFirstVictoryAD elsewhere: false makes the
    /// offer sure where the world allows one, true leaves it to chance except on a world clear.
    /// </summary>
    private static void Win(StageType type, ElementalType element, RewardData[] rewards, bool wasOffered = false, bool isWorldClear = false)
    {
        Results.Deactivate_Func();
        Results.OnVictory_Func(type, element, rewards, wasOffered, isWorldClear);
    }

    /// <summary>
    /// Makes one currency the scarce one: 1 is far below the level cost of 10,000 set in Paid,
    /// while 500,000 of the others covers it many times over. It must run before the panel opens,
    /// as the offer is chosen then.
    /// </summary>
    private static void Lack(ItemType lacking)
    {
        foreach (var currency in (ItemType[])[ItemType.Gold, ItemType.Meat, ItemType.Star])
            User.item.SetItem_Func(currency, currency == lacking ? 1 : 500_000);
    }
}
