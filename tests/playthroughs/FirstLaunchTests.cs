/*
 * Walks through the opening of a fresh install: notices, prologue pages, then the top bar. The
 * first test relaunches on one folder to see what is remembered between sessions, while the second
 * covers the iOS flavour with its extra tracking page.
 */
namespace Driftward.Tests;

public class FirstLaunchTests
{
    [Fact]
    public void NoticesComeOnceAndAnInterruptedPrologueComesAgain()
    {
        using var folder = new TempFolder();
        var launch = GameSetup.FirstLaunch with { Folder = folder.Path };
        GameDriver.Play(launch, game =>
        {
            game.Until("Privacy");
            game.Wait(5);
            game.Tap("Agree");
            game.Until("Prologue/Page2");
            game.Quit();
        });
        // This launch never taps Agree, so it would get stuck if the privacy notice came back. The
        // prologue was cut off at its second page and must restart from the first.
        GameDriver.Play(launch, game =>
        {
            game.Until("Prologue/Page1");
            game.Until("Prologue/Page4");
            game.Until("TopBar");
            game.UntilGone("Loading");
            Assert.False(game.Sees("Prologue"));
            game.Quit();
        });
        GameDriver.Play(launch, game => game.Until("TopBar", 10));
    }

    [Fact]
    public void TheOtherStoreExplainsTrackingAndATapTurnsAPage() => GameDriver.Play(
        GameSetup.FirstLaunch with { BeforeStart = () => Services.Settings.Flavour = StoreFlavour.Ios },
        game =>
        {
            game.Until("Privacy");
            game.Tap("Agree");
            game.Tap("Tracking/Continue");
            game.Until("Prologue");
            for (int page = 0; page < 4; page++) game.Tap("NextPage");
            game.Until("TopBar", 3);
        });
}
