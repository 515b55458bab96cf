namespace Driftward.Platform;

/// <summary>Plays one <see cref="Clip"/> at a time. Hiding its node stops it.</summary>
public class ClipPlayer : Component, IAnimated
{
    private readonly List<Clip> clips = [];
    private bool isAtFirstFrame;
    private int playCount;

    public IReadOnlyList<Clip> Clips => clips;

    /// <summary>The first clip added, unless set.</summary>
    public Clip? DefaultClip { get => field ?? clips.FirstOrDefault(); set; }

    public bool PlayOnShow { get; set; }
    public bool InRealTime { get; set; }

    /// <summary>The clip that is playing or frozen.</summary>
    public Clip? Current { get; private set; }

    /// <summary>Seconds into the current clip.</summary>
    public float Position { get; private set; }

    /// <summary>Negative plays backward; 0 holds the frame.</summary>
    public float Speed { get; set; } = 1;

    public Clip Add(Clip clip)
    {
        clips.Add(clip);
        if (PlayOnShow && IsActive && Current is null) Play(DefaultClip);
        return clip;
    }

    public Clip? Find(string name) => clips.Find(clip => clip.Name == name);

    /// <summary>Poses the first frame (the last when backward, or <paramref name="from"/>) at once. A missing clip plays nothing.</summary>
    public void Play(Clip? clip, float speed = 1, float? from = null)
    {
        if (clip is null) return;
        playCount++;
        (Current, Speed, isAtFirstFrame) = (clip, speed, true);
        Position = Math.Clamp(from ?? (speed < 0 ? clip.Duration : 0), 0, clip.Duration);
        clip.Pose(Position);
    }

    public void Stop()
    {
        playCount++;
        Current = null;
    }

    void IAnimated.Animate()
    {
        float delta = Speed * (InRealTime ? Time.RealDelta : Time.Delta);
        int play = playCount;
        while (delta != 0 && play == playCount && Current is { } clip)
        {
            float from = Position, to = Math.Clamp(from + delta, 0, clip.Duration);
            bool isForward = delta > 0, includesFrom = isAtFirstFrame, isAtEnd = to == (isForward ? clip.Duration : 0);
            bool wraps = isAtEnd && clip.Loop && clip.Duration > 0;
            delta = wraps ? from + delta - to : 0;
            (Position, isAtFirstFrame) = (wraps ? clip.Duration - to : to, wraps);
            if (isAtEnd && !wraps) Current = null;
            clip.Pose(to);
            for (int i = 0; i < clip.Events.Count && play == playCount; i++)
            {
                var (time, call) = clip.Events[isForward ? i : clip.Events.Count - 1 - i];
                if (time == from ? includesFrom : time >= Math.Min(from, to) && time <= Math.Max(from, to)) Callback.Raise(call);
            }
        }
    }

    protected override void OnShown()
    {
        if (PlayOnShow && Current is null) Play(DefaultClip);
    }

    protected override void OnHidden() => Stop();
}
