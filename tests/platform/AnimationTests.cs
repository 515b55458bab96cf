/*
 * Checks skeletons, clip players, tweens, sequences and particle emitters by the callbacks they
 * raise and the values they leave on a node. Fresh.Run gives each test its own world, in which
 * time moves only when Steps is called. Results are therefore exact down to the step and do not
 * depend on the speed of the machine.
 */
namespace Driftward.Tests;

public class AnimationTests
{
    /// <summary>
    /// One step has to carry the one-second clip past two ends but not a third, so at speed 130 a
    /// step lasts between 2/130 and 3/130 of a second. An event on the very end, like "two", still
    /// comes before the completion.
    /// </summary>
    [Fact]
    public void ASkeletonSkipsNoEventAtHighSpeedAndCompletesAtEveryLoopEnd() => Fresh.Run(() =>
    {
        var (skeleton, seen) = WatchedSkeleton();
        skeleton.Speed = 130;
        skeleton.Play(new PoseClip("Attack", 1).Emit(.3f, "one").Emit(1, "two"), loop: true);
        Steps.Run();
        Assert.Equal(["one", "two", "Attack", "one", "two", "Attack"], seen);
    });

    [Fact]
    public void AClipThatAHandlerReplacesEmitsNothingMoreAndAQueuedOneFollowsCompletion() => Fresh.Run(() =>
    {
        var (skeleton, seen) = WatchedSkeleton();
        skeleton.Speed = 60;
        // Added after the watcher's own handler, so "one" is noted before this one swaps the clip.
        // Attack then reports neither "two" nor its completion, although the same step would have
        // reached both.
        skeleton.Emitted += emitted =>
        {
            if (emitted.Value != "one") return;
            skeleton.Play(new PoseClip("Flinch", .5f));
            skeleton.Enqueue(new PoseClip("Idle", .5f).Emit(0, "breath"));
        };
        skeleton.Play(new PoseClip("Attack", .5f).Emit(.1f, "one").Emit(.2f, "two"));
        Steps.Run(4);
        Assert.Equal(["one", "Flinch", "breath", "Idle"], seen);
    });

    /// <summary>
    /// At speed 500 the half-second clip is over within a millisecond, yet both events fire once.
    /// Backwards it starts at its end, so "last" comes first. At zero it stays on its first event
    /// without firing it.
    /// </summary>
    [Theory]
    [InlineData(1, "first last")]
    [InlineData(500, "first last")]
    [InlineData(-1, "last first")]
    [InlineData(0, "")]
    public void EventsOnAClipsEndsFireOnceEachAndNeverWhileItIsFrozen(float speed, string expected) => Fresh.Run(() =>
    {
        List<string> seen = [];
        var clip = new Clip("Open", .5f).Event(0, () => seen.Add("first")).OnEnd(() => seen.Add("last"));
        Node.Create("screen").Add(new ClipPlayer()).Play(clip, speed);
        // Play itself fires nothing, not even an event at time 0. Callers can finish their setup
        // first.
        Assert.Empty(seen);
        Steps.Seconds(2);
        Assert.Equal(expected, string.Join(' ', seen));
    });

    [Fact]
    public void TheLaterTweenWinsAndAKilledOneNeverCompletes() => Fresh.Run(() =>
    {
        var node = Node.Create("node");
        bool isDone = false;
        var earlier = node.MoveTo(new Vector2(-9, 0), 2).OnDone(() => isDone = true);
        node.MoveTo(new Vector2(4, 0), 1).Eased(Ease.Linear);
        Steps.Seconds(.5);
        // Halfway through a linear move from 0 to 4 the node is near 2. The range leaves room for
        // a step or so, but not for any pull towards -9.
        Assert.InRange(node.Position.X, 1.8, 2.1);
        earlier.Kill();
        // Three seconds exceed the two of the killed tween, so its OnDone would have come by now.
        Steps.Seconds(3);
        Assert.Equal((4, false), (node.Position.X, isDone));
    });

    [Fact]
    public void AKeptSequenceCanBeReversedAndRestarted() => Fresh.Run(() =>
    {
        var node = Node.Create("node");
        int calls = 0;
        // Kept lets the sequence be played again after its end. Running backwards restores the
        // scale of 1 without making the call, so the count stays at 1 until Restart passes it
        // going forwards.
        var sequence = new TweenSequence().Then(node.ScaleTo(2, .2f)).Then(() => calls++).Then(node.ScaleTo(3, .2f)).Kept();
        Steps.Seconds(1);
        sequence.PlayBackward();
        Steps.Seconds(1);
        Assert.Equal((1, 1), (node.LocalScale.X, calls));
        sequence.Restart();
        Steps.Seconds(1);
        Assert.Equal((3, 2), (node.LocalScale.X, calls));
    });

    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 0)]
    public void ParticlesReportTheirNaturalEndButNotAStop(bool isStopped, int expected) => Fresh.Run(() =>
    {
        int ends = 0;
        var emitter = Node.Create("burst").Add(new ParticleEmitter { Sprite = Sprite.Get("ui/sparkle"), Burst = 3 });
        emitter.Ended += () => ends++;
        // The burst must be out before Stop, or there would be no particles whose end could be
        // reported.
        Steps.Run();
        if (isStopped) emitter.Stop();
        Steps.Seconds(2);
        Assert.Equal(expected, ends);
    });

    private static (Skeleton, List<string>) WatchedSkeleton()
    {
        // Events and completions go into one list, which makes their order relative to each other
        // testable.
        List<string> seen = [];
        var skeleton = Node.Create("figure").Add(new Skeleton());
        skeleton.Emitted += emitted => seen.Add(emitted.Value);
        skeleton.Completed += clip => seen.Add(clip.Name);
        return (skeleton, seen);
    }
}
