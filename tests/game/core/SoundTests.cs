/*
 * Checks which sounds start, how loud they are and when channels are muted. Two tests play the
 * real game through GameDriver, while the fade test drives a single music channel by hand. Started
 * sounds are caught by swapping the static AudioChannel.Output for a recorder that turns each
 * start into text, so nothing needs to be audible.
 */
using static Driftward.Game.SoundDataTable;

namespace Driftward.Tests;

public class SoundTests
{
    [Fact]
    public void EffectsOfTheFieldAreSilentBehindAScreenAndMusicLoopsUnlessToldNotTo() => GameDriver.Play(
        new GameSetup
        {
            Record = record =>
            {
                Records.MidGame(record);
                // The tower fight further down needs heroes deployed for the tower and a key to
                // enter it, so both are put into the record.
                record.userAdventureData.fireTowerData.deploiedHeroData = record.userAdventureData.deploiedHeroData_normalStage;
                record.SetItem(ItemType.KeyFireTower, 1);
            },
        },
        game =>
        {
            var sound = SoundSystem_Manager.Instance;
            // Installs a new recorder per call, so the result lists only what these plays started,
            // in order.
            string Heard(params Action[] plays)
            {
                var output = new Output();
                AudioChannel.Output = output;
                Array.ForEach(plays, play => play());
                return string.Join(", ", output.Started);
            }

            Action hit = () => sound.PlaySfx_Func(SfxType.Ingame_CritHit), click = () => sound.PlaySfx_Func(SfxType.UI_Normal);
            // Field and screen effects get different volumes, so the number in the text proves
            // that the effect's own volume was used: .25 shows as 25.
            foreach (var effect in sound.table.sfxRecordArr) effect.volume = effect.isIngameSfx ? .25f : .75f;
            Assert.Equal("effects/ingame-crit-hit 25, effects/ui-normal 75", Heard(hit, click));
            // With the dungeon screen open the hit is dropped and the click still sounds; in the
            // tower fight below the hit is heard again.
            game.Tap("DungeonTab");
            Assert.Equal("effects/ui-normal 75", Heard(hit, click));
            game.Tap("FireTower");
            game.Tap("Floor13/Challenge");
            game.EnterAndFight();
            Assert.Equal("effects/ingame-crit-hit 25", Heard(hit));

            // Music starts at gain 0 because it fades in, unlike the effects above.
            Assert.Equal("music/shop 0 looping, music/prologue 0",
                Heard(() => sound.PlayBgm_Func(BgmType.Shop), () => sound.PlayBgm_Func(BgmType.Prologue, isLooping: false)));
        });

    /// <summary>
    /// Just one switch is on in each case, so mixing up the two would fail.
    /// </summary>
    [Theory]
    [InlineData(true, false)]
    [InlineData(false, true)]
    public void TheSavedSwitchesHoldFromTheStartAndThroughASilence(bool hasMusic, bool hasEffects) => GameDriver.Play(
        new GameSetup { Record = record => (record.isBgm, record.isSfx) = (hasMusic, hasEffects) },
        _ =>
        {
            var sound = SoundSystem_Manager.Instance;
            (bool, bool) Audible() => (!sound.bgmClassArr[^1].audioSource.Mute, !sound.sfxClassArr[^1].audioSource.Mute);

            Assert.Equal((hasMusic, hasEffects), Audible());
            sound.SetSound_Func(false);
            Assert.Equal((false, false), Audible());
            // Ending the silence must bring back the saved switches, not simply unmute both kinds.
            sound.SetSound_Func(true);
            Assert.Equal((hasMusic, hasEffects), Audible());
        });

    [Fact]
    public void MusicFadesInAtItsTunedSpeed() => Fresh.Run(() =>
    {
        new DataFixture().Load().sound.bgmFadeSpeed = .25f;
        var channel = Node.Create("Music").Add(new SoundSystem_Bgm_Script());
        channel.Activate_Func(new() { bgmType = BgmType.Shop, clip = Sound.Get("music/shop"), volume = .4f });

        // At .25 a second the volume is .25 after one second; the next would take it to .5, but it
        // stops at the clip's own .4.
        Steps.Seconds(1);
        Assert.Equal(.25f, channel.audioSource.Volume, .01f);
        Steps.Seconds(1);
        Assert.Equal(.4f, channel.audioSource.Volume);
    });

    private sealed class Output : IAudioOutput
    {
        public List<string> Started { get; } = [];

        public void Start(AudioChannel channel, Sound sound) =>
            Started.Add($"{sound} {channel.Gain * 100}{(channel.Loop ? " looping" : "")}");

        public void Stop(AudioChannel channel) { }
    }
}
