/*
 * Follows the game from its first frame to the lobby: the loading bar, the wait for outside
 * services, faults during loading, and the music that plays afterwards. GameDriver.Play runs each
 * scenario and the test steps it with Until, Wait and Tap, so faults are planted by pausing at a
 * known moment and altering live objects. The last test needs no game and only reads the sound
 * table.
 */
namespace Driftward.Tests;

public class StartupTests
{
    [Theory]
    [InlineData(true, true, 0)]
    [InlineData(false, true, 1)]
    [InlineData(true, false, 1)]
    public void StartUpWaitsASecondAtMostForTheServices(bool storeAnswers, bool adsAnswer, double secondsWaited) => GameDriver.Play(
        GameSetup.FirstLaunch with
        {
            BeforeStart = () => new ScriptedServices { AnswersSetUp = storeAnswers, AnswersAdSetUp = adsAnswer }.Install(),
        },
        game =>
        {
            // Counting starts once the engine has begun to hurry, so that steps before this point
            // do not add to the wait measured below.
            game.Until(() => Engine.Hurry);
            var (bar, shown, unhurriedSteps) = (UI_Title_Manager.Instance.progressPerTmp, new HashSet<string>(), 0);

            // The condition doubles as a probe: while it is polled it collects the bar's texts and
            // counts the steps on which the engine does not hurry. Those steps are the waiting
            // time, so the count relies on one poll per step.
            game.Until(() =>
            {
                shown.Add(bar.Text);
                unhurriedSteps += Engine.Hurry ? 0 : 1;
                return game.Sees("Agree");
            });

            Assert.Equal(secondsWaited, (double)unhurriedSteps / Time.StepsPerSecond, .25);
            // The bar holds at 99% until the player agrees; 100% is reached only on the way to the
            // prologue.
            Assert.Equal("99%", bar.Text);
            Assert.True(shown.Count > 10, "The bar hardly moved.");
            Assert.DoesNotContain(shown, percent => percent.TrimEnd('%').ToInt() > 99);

            game.Tap("Agree");
            game.Until("Prologue");
            Assert.True(game.Saved.isPrivacyPolicy);
            Assert.Equal(("100%", 1f), (bar.Text, UI_Title_Manager.Instance.loadingBarImg.Fill));
        });

    [Fact]
    public void TheTitleIsGoneOnceTheLobbyIsReached() => GameDriver.Play(_ =>
    {
        Assert.Equal((UI_Title_Manager.MainSceneName, false), (Scenes.Active.Name, Engine.Hurry));
        // The title must be gone, yet the pooling and sound managers have to outlive it.
        Assert.Null(Scenes.Find<UI_Title_Manager>());
        Assert.True(PoolingSystem_Manager.Instance.Node.IsLive && SoundSystem_Manager.Instance.Node.IsLive);
    });

    [Fact]
    public void AFaultAsLateAsEnteringTheLobbyReachesTheHostWithNothingWritten()
    {
        using var folder = new TempFolder();
        // This first run leaves a real save behind, giving the second something that a failed
        // start could overwrite.
        GameDriver.Play(new GameSetup { Folder = folder.Path }, _ => { });
        string file = Path.Combine(folder.Path, PreferenceFile.FileName), before = File.ReadAllText(file);

        GameDriver.Play(GameSetup.FirstLaunch with { Folder = folder.Path, Now = GameSetup.DefaultNow.AddDays(2) }, game =>
        {
            game.Until("Loading");
            // Set while loading is on screen, so the fault strikes only later, as the lobby is
            // entered. The exception has to come out of Wait rather than be swallowed on the way.
            Field_Lobby_Manager.Instance.seaClass = null!;

            Assert.Throws<NullReferenceException>(() => game.Wait(5));
            Assert.Equal(before, File.ReadAllText(file));
        });
    }

    [Fact]
    public void ABrokenViewEntryCostsTheLaterViewsAndNoOtherPool() => GameDriver.Play(GameSetup.FirstLaunch, game =>
    {
        // The entry must be broken after the title manager exists but before its views are pooled,
        // hence the stop at this early moment.
        game.Until(() => UI_Title_Manager.Instance is not null);
        var pools = UI_Title_Manager.Instance.poolingSystem_Manager;
        var views = pools.poolingDataArr_CharView;
        views[^2].poolingObj = null;
        game.Until("Agree");

        LoggedErrors.Expect("Char View Pool Data : ");
        // Of the last three views the one before the broken entry still spawns, while the broken
        // one and the one after it do not. The toast pool below is unaffected.
        Assert.Equal([true, false, false],
            views[^3..].Select(view => pools.Spawn_Func<Character_View_Script>(view.poolingType) is not null));
        Assert.NotNull(pools.Spawn_Func<UI_Toast_Script>(PoolingType.UI_Toast));
    });

    [Fact]
    public void MusicCrossFadesAndWhatIsSwitchedOffStaysOffAfterASilence() => GameDriver.Play(game =>
    {
        var sound = SoundSystem_Manager.Instance;
        game.Wait(10);
        // After the opening fade the louder channel is the one playing, so sorting by volume puts
        // the idle channel first and the active one second.
        var channels = sound.bgmClassArr.Select(channel => channel.audioSource).OrderBy(source => source.Volume).ToArray();
        var (first, second) = (channels[1], channels[0]);

        var full = first.Volume;
        sound.PlayBgm_Func(WorldType.Snow, worldGrade: 2);
        game.Step(2);
        // Two steps into the change both volumes lie strictly between silence and full, which
        // shows that the fades overlap instead of following each other.
        Assert.All([first.Volume, second.Volume], volume => Assert.InRange(volume, .001f, full - .001f));
        game.Wait(10);
        Assert.Equal((0f, full, "music/snow"), (first.Volume, second.Volume, second.Clip!.Name));

        game.Tap("OpenOptions");
        game.Tap("Options/Music");
        // Music is already off when the silence begins, so ending it must restore the effects and
        // leave the music muted.
        sound.SetSound_Func(false);
        Assert.True(sound.sfxClassArr[0].audioSource.Mute);
        sound.SetSound_Func(true);
        Assert.Equal((true, false), (second.Mute, sound.sfxClassArr[0].audioSource.Mute));

        game.Tap("Options/Music");
        game.Tap("Options/Effects");
        Assert.Equal((false, true), (second.Mute, sound.sfxClassArr.All(channel => channel.audioSource.Mute)));
    });

    [Fact]
    public void EverySoundInTheTableHasItsScore()
    {
        var table = SoundTable.Table;
        // Concat names the base record type so that the music and effect arrays can be joined.
        Assert.All(table.bgmRecordArr.Concat<SoundDataTable.Record>(table.sfxRecordArr), record =>
            Assert.True(Assets.Exists(record.clip.File)));
    }
}
