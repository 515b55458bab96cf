/*
 * Catches the title in the middle of loading, before it gives way to the game.
 */
namespace Driftward.Dev;

/// <summary>The title while the game loads.</summary>
public sealed class TitleChapter : IChapter
{
    public string Name => "title";

    public GameSetup Setup => GameSetup.FirstLaunch;

    public void Show(Gallery gallery)
    {
        // While there is no title yet the comparison with null is false, so the wait goes on; no
        // settling time follows, as the bar would move on.
        gallery.Game.Until(() => UI_Title_Manager.Instance?.loadingBarImg.Fill > .6f);
        gallery.Shot("loading", settleSeconds: 0);
    }
}
