using static Driftward.Game.ADvertiseSystem_Manager;

namespace Driftward.Tests;

public class AdvertisementTests
{
    private static bool IsSilent => SoundSystem_Manager.Instance.bgmClassArr.All(channel => channel.audioSource.Mute);

    [Theory]
    [InlineData("watched", "Success", "ADS_TowerKeyIce_Watch ADS_ALL_Watch")]
    [InlineData("skipped", "", "")]
    [InlineData("undisplayable", "Fail", "ADS_ALL_Fail")]
    public void EveryEndingRestoresSoundAndClears(string ending, string answer, string events) => ScriptedServices.Play((_, services) =>
    {
        var answers = Request();
        Assert.True(IsSilent);

        if (ending == "watched")
            services.Ads.OnRewarded();
        if (ending == "undisplayable")
            services.Ads.OnDisplayFailed(1);
        else
            services.Ads.OnHidden();
        Assert.Equal((false, 1), (IsSilent, services.Loads));
        services.Ads.OnLoadFailed(1);
        services.Ads.OnRewarded();

        Assert.Equal(answer, string.Join(' ', answers));
        Assert.Equal($"ADS_ALL_Try {events}".Trim(), string.Join(' ', services.EventNames));
        Assert.Equal(ending == "watched" ? 1 : 0, UserSystem_Manager.Instance.monetization.GetShowAdDoneCount_Func());
    });

    [Fact]
    public void WithNothingLoadedARequestFailsOnceAndLoadingGoesOn() => ScriptedServices.Play((game, services) =>
    {
        services.HasAdvertisement = false;
        var answers = Request();
        Instance.ShowAD_Func(() => Assert.Fail("Rewarded"), AdType.TimeWarp);
        game.Until(() => ScriptedServices.Shows(GameDataKeys.Localize_ToastRVnotReady), 1);

        for (var failures = 1; failures <= 6; failures++)
        {
            services.Ads.OnLoadFailed(1);
            game.Wait(2.9);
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
        Time.Scale = 0;
        var answers = Request();
        game.Wait(2.5);
        Assert.True(game.Sees("Advertisement") && answers.Count == 0);

        if (closesEarly)
            game.Tap("Close");
        game.Wait(1);

        Assert.Equal((rewards, false, false), (answers.Count, game.Sees("Advertisement"), IsSilent));
    });

    private static List<ResultState> Request()
    {
        var answers = new List<ResultState>();
        Instance.ShowAD_Func(answers.Add, AdType.TowerKeyEarn_Ice);
        return answers;
    }
}
