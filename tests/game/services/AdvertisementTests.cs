/*
 * Checks how a request for an advertisement ends: which answer the caller gets, which events are
 * reported, whether sound returns and whether another advertisement is loaded. Most tests put
 * ScriptedServices in place of the advertising service and call its callbacks by hand, in the
 * order a real showing would produce them. The simulated card is tested through the game's own
 * screen, and the mapping of placements needs no running game.
 */
using static Driftward.Game.ADvertiseSystem_Manager;

namespace Driftward.Tests;

public class AdvertisementTests
{
    /// <summary>Fails when music and effects disagree.</summary>
    private static bool IsSilent => Assert.Single(SoundSystem_Manager.Instance.Node.Components.OfType<SoundSystem_Script>()
        .Select(channel => channel.audioSource.Mute).Distinct());

    [Theory]
    [InlineData("watched", "Success", "ADS_TowerKeyIce_Watch ADS_ALL_Watch")]
    [InlineData("skipped", "", "")]
    [InlineData("undisplayable", "Fail", "ADS_ALL_Fail")]
    public void EveryEndingRestoresSoundAndClears(string ending, string answer, string events) => ScriptedServices.Play((game, services) =>
    {
        var answers = Request();
        Assert.True(IsSilent);

        if (ending == "watched")
            services.Ads.OnRewarded();
        // A showing ends by one of two callbacks, a failed display or the closing of the
        // advertisement. The reward comes before the closing and does not end the showing.
        if (ending == "undisplayable")
            services.Ads.OnDisplayFailed(1);
        else
            services.Ads.OnHidden();
        Assert.Equal((false, 1), (IsSilent, services.Loads));
        // Callbacks that arrive after the end must change nothing: the answer and events below
        // would show a second result.
        services.Ads.OnLoadFailed(1);
        services.Ads.OnRewarded();

        Assert.Equal(answer, string.Join(' ', answers));
        // Trim removes the space left behind when an ending, such as skipping, reports nothing
        // beyond the attempt.
        Assert.Equal($"ADS_ALL_Try {events}".Trim(), string.Join(' ', services.EventNames));
        game.Step();
        // The count is read from the stored record after a single step, so a watched advertisement
        // is saved without the usual delay.
        Assert.Equal(ending == "watched" ? 1 : 0, game.Saved.userMonetData.showAdDoneCnt);
    });

    [Fact]
    public void EachRequestIsPaidOnceAndReportedUnderItsOwnPlacement() => ScriptedServices.Play((game, services) =>
    {
        var paid = new List<AdType>();
        // Takes one request through its whole life. The closing follows whatever ending did, so an
        // ending that does nothing is an advertisement that was skipped.
        void Show(AdType placement, Action ending)
        {
            Instance.ShowAD_Func(() => paid.Add(placement), placement);
            ending();
            services.Ads.OnHidden();
        }

        Show(AdType.ShopDia, () => { });
        Show(AdType.TimeWarp, services.Ads.OnRewarded);
        Show(AdType.UserLvUp, () => services.Ads.OnLoadFailed(1));
        Show(AdType.IdleReward, services.Ads.OnRewarded);

        // The skipped and the failed request pay nothing, and their callbacks must not be paid by
        // the reward of the request that follows.
        Assert.Equal([AdType.TimeWarp, AdType.IdleReward], paid);
        Assert.Equal("ADS_TimeWarp_Watch ADS_ALL_Watch ADS_ALL_Fail ADS_IdleReward_Watch ADS_ALL_Watch",
            string.Join(' ', services.EventNames.Where(name => name != "ADS_ALL_Try")));
        // Two showings were rewarded, but all four lead to a new load.
        Assert.Equal((2, 4), (game.Record.userMonetData.showAdDoneCnt, services.Loads));
    });

    [Fact]
    public void KeysConsolationsAndShopGiftsHavePlacementsOfTheirOwn()
    {
        Assert.Equal("TowerKeyEarn_Fire TowerKeyEarn_Ice TowerKeyEarn_Grass",
            Listing.Each<ElementalType>(element => GetAdType_TowerKeyEarn_Func(new(StageType.InfiniteTower, element))));
        Assert.Equal("None TowerKeyEarn_Ice DungeonKeyEarn_Equip",
            Listing.Each<StageType>(stage => GetAdType_TowerKeyEarn_Func(stage, ElementalType.Ice)));
        // The range takes the first four item types; the fourth has no placement and gives None.
        Assert.Equal("DefeatAdReward_Gold DefeatAdReward_Meat DefeatAdReward_Star None",
            Listing.Each(Every.Value<ItemType>()[..4], item => GetAdType_DefeatAdReward_Func(item)));
        Assert.Equal("ShopEquipGacha ShopDia", Listing.Each<UI_ShopElem_AD_Script.AdType>(gift => EnumChange.GetLogAdType_Func(gift)));
    }

    [Fact]
    public void WithNothingLoadedARequestFailsOnceAndLoadingGoesOn() => ScriptedServices.Play((game, services) =>
    {
        services.HasAdvertisement = false;
        var answers = Request();
        // A second request while nothing is loaded must not reach its reward callback.
        Instance.ShowAD_Func(() => Assert.Fail("Rewarded"), AdType.TimeWarp);
        game.Until(() => ScriptedServices.Shows(GameDataKeys.Localize_ToastRVnotReady), 1);

        for (var failures = 1; failures <= 6; failures++)
        {
            services.Ads.OnLoadFailed(1);
            game.Wait(2.9);
            // After failure n there have been n - 1 further loads at 2.9, and the next one follows
            // by 3.1. Six rounds show that the delay does not grow and that the attempts do not
            // stop.
            Assert.Equal(failures - 1, services.Loads);
            game.Wait(.2);
        }

        Assert.Equal([ResultState.Fail], answers);
        Assert.False(IsSilent);
    });

    [Theory]
    [InlineData(true, 0)]
    [InlineData(false, 1)]
    public void TheSimulatedCardPaysOnlyAfterItsCountdown(bool closesEarly, int rewards) => GameDriver.Play(game =>
    {
        // With the scale at zero the game's own time stands still, so the countdown must run on
        // unscaled time to finish.
        Time.Scale = 0;
        var answers = Request();
        game.Wait(2.5);
        Assert.True(game.Sees("Advertisement") && answers.Count == 0);

        if (closesEarly)
            game.Tap("Close");
        // Brings the wait to 3.5 in all, past the end of the countdown. The card closed early has
        // had the same time in which to pay by mistake.
        game.Wait(1);

        Assert.Equal((rewards, false, false), (answers.Count, game.Sees("Advertisement"), IsSilent));
    });

    /// <summary>
    /// Returns the list before an answer has come; the callback fills it later, so callers see
    /// answers appear and can tell one from two.
    /// </summary>
    private static List<ResultState> Request()
    {
        var answers = new List<ResultState>();
        Instance.ShowAD_Func(answers.Add, AdType.TowerKeyEarn_Ice);
        return answers;
    }
}
