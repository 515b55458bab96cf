namespace Driftward.Dev;

/// <summary>Every line and frame of the tutorial, played in order from a first launch.</summary>
public sealed class TutorialChapter : IChapter
{
    public string Name => "tutorial";

    public GameSetup Setup => GameSetup.FirstLaunch;

    public void Show(Gallery gallery)
    {
        int count = 0;
        gallery.Game.PassOpening();
        new TutorialRun(gallery.Game).PlayUntil(
            () => TutorialRun.AreLessonsOver,
            beforeTap: () => gallery.Shot($"{++count:00}-{TutorialRun.Running!.groupID}"));
    }
}
