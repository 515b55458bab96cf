namespace Driftward.Platform;

/// <summary>An animated <see cref="Figure"/> that stands on its node, on the field or in a screen.</summary>
public sealed class Skeleton : Visual, IAnimated
{
    private const float BlendSeconds = .1f;

    private readonly Queue<(PoseClip Clip, bool Loop)> queue = new();
    private PoseClip? previous;
    private float previousPosition, blendLeft;
    private int nextEvent, playCount;
    private bool isFinished;

    /// <summary>Raised for each event of the playing clip. A clip that a handler replaces emits nothing more.</summary>
    public event Action<PoseClip.Event>? Emitted;

    /// <summary>Raised when a clip ends, at every loop end, and before a queued clip starts.</summary>
    public event Action<PoseClip>? Completed;

    public Figure? Figure { get; set; }

    /// <summary>The clips that can be played by name.</summary>
    public IReadOnlyList<PoseClip> Clips { get; set; } = [];

    /// <summary>Null for the plain figure.</summary>
    public string? Skin { get; set; }

    /// <summary>100 suits the field; in a screen 1 gives the drawing's own size.</summary>
    public float PixelsPerUnit { get; set; } = 100;

    /// <summary>1 faces left, as drawn; -1 faces right.</summary>
    public float ScaleX { get; set; } = 1;

    /// <summary>0 holds the pose.</summary>
    public float Speed { get; set; } = 1;

    public bool InRealTime { get; set; }
    public PoseClip? Current { get; private set; }
    public bool IsLooping { get; private set; }

    /// <summary>Seconds into the current clip.</summary>
    public float Position { get; private set; }

    private Matrix3x2 FigureToNode => Matrix3x2.CreateScale(ScaleX / PixelsPerUnit, 1 / PixelsPerUnit);

    public PoseClip? Find(string name)
    {
        for (int i = 0; i < Clips.Count; i++)
            if (Clips[i].Name == name) return Clips[i];
        return null;
    }

    public void Play(string name, bool loop = false) => Play(Find(name), loop);

    /// <summary>Replaces the playing and the queued clips. A missing clip changes nothing.</summary>
    public void Play(PoseClip? clip, bool loop = false)
    {
        if (clip is null) return;
        queue.Clear();
        Begin(clip, loop);
    }

    /// <summary>Plays a clip when those before it have completed.</summary>
    public void Enqueue(PoseClip? clip, bool loop = false)
    {
        if (clip is null) return;
        if (Current is null || isFinished && queue.Count == 0) Begin(clip, loop);
        else queue.Enqueue((clip, loop));
    }

    /// <summary>Back to the drawing's own pose, with nothing playing.</summary>
    public void Clear()
    {
        playCount++;
        queue.Clear();
        (Current, previous, blendLeft) = (null, null, 0);
    }

    /// <summary>Holds one frame of a clip, without events.</summary>
    public void Pose(PoseClip clip, float time)
    {
        Clear();
        (Current, Position, isFinished) = (clip, time, true);
    }

    /// <summary>In the node's own space; the feet for a bone that the figure lacks.</summary>
    public Vector2 LocalBonePosition(string name) => Figure is not null && Figure.Bones.TryGetValue(name, out var bone)
        ? Vector2.Transform(bone.Point, Place(bone.Part, out _) * FigureToNode)
        : Vector2.Zero;

    public Vector2 BonePosition(string name) => Node.ToWorld(LocalBonePosition(name));

    /// <summary>The direction of the bone's X axis in the world, in degrees anticlockwise.</summary>
    public float BoneRotation(string name) => Figure is not null && Figure.Bones.TryGetValue(name, out var bone)
        ? Vector2.TransformNormal(Vector2.UnitX, Place(bone.Part, out _) * FigureToNode * Node.World).Heading()
        : 0;

    void IAnimated.Animate()
    {
        float delta = Speed * (InRealTime ? Time.RealDelta : Time.Delta);
        if (delta <= 0) return;
        blendLeft = Math.Max(0, blendLeft - delta);
        if (Current is not { } clip || isFinished) return;
        int play = playCount;
        Position += delta;
        while (EmitDue(clip, play) && Position >= clip.Duration)
        {
            bool repeats = IsLooping && queue.Count == 0 && clip.Duration > 0;
            if (repeats) (Position, nextEvent) = (Position - clip.Duration, 0);
            else (Position, isFinished) = (clip.Duration, true);
            Callback.Raise(Completed, clip);
            if (repeats) continue;
            if (play == playCount && queue.TryDequeue(out var next)) Begin(next.Clip, next.Loop);
            return;
        }
    }

    protected internal override void Draw(Painter painter)
    {
        if (Figure is null) return;
        var fromFile = Matrix3x2.CreateTranslation(-Figure.Feet);
        for (int i = 0; i < Figure.Parts.Count; i++)
        {
            var placement = fromFile * Place(i, out float opacity) * FigureToNode;
            painter.Picture(Figure.Cut(Skin, Figure.Parts[i].Name, null), placement, Color.WithAlpha(Color.A * opacity));
        }
    }

    protected override void OnShown() => blendLeft = 0;

    private void Begin(PoseClip clip, bool loop)
    {
        playCount++;
        (previous, previousPosition, blendLeft) = (Current, Position, IsActive && Current is not null ? BlendSeconds : 0);
        (Current, IsLooping, Position, nextEvent, isFinished) = (clip, loop, 0, 0, false);
    }

    /// <summary>False once a handler has replaced the clip or hidden the node.</summary>
    private bool EmitDue(PoseClip clip, int play)
    {
        while (play == playCount && IsActive)
        {
            if (nextEvent == clip.Events.Count || clip.Events[nextEvent].Time > Position) return true;
            Callback.Raise(Emitted, clip.Events[nextEvent++]);
        }
        return false;
    }

    private Matrix3x2 Place(int index, out float opacity)
    {
        var part = index < 0 ? null : Figure!.Parts[index];
        string name = part?.Name ?? PoseClip.Root;
        var pose = Current?.Sample(name, Position) ?? PartPose.Rest;
        if (blendLeft > 0 && previous is not null)
            pose = PartPose.Lerp(previous.Sample(name, previousPosition), pose, 1 - blendLeft / BlendSeconds);
        opacity = pose.Opacity;
        if (part is null) return pose.About(Vector2.Zero);
        var outer = Place(part.Parent, out float outerOpacity);
        opacity *= outerOpacity;
        return pose.About(part.Pivot) * outer;
    }
}
