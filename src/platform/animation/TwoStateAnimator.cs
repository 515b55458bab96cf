namespace Driftward.Platform;

/// <summary>Plays one clip when its node is shown, and another when it is told to leave.</summary>
public sealed class TwoStateAnimator : ClipPlayer
{
    public required Clip ShowClip { get; init; }
    public required Clip HideClip { get; init; }

    public void Enter() => Play(ShowClip);
    public void Leave() => Play(HideClip);

    protected override void OnShown() => Enter();
}
