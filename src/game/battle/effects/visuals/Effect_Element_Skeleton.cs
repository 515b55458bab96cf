/*
 * Plays the clip named effectAniName and reports done when a clip of that name completes; the
 * handler is attached once in Init_Func and serves each activation.
 */
namespace Driftward.Game;

/// <summary>A cut-out figure that plays one clip.</summary>
public sealed class Effect_Element_Skeleton : Effect_Element_Script
{
    public required Skeleton skeletonAnimation;
    public required string effectAniName;

    public override void Init_Func(Action<Effect_Element_Script> playDoneDel)
    {
        base.Init_Func(playDoneDel);
        skeletonAnimation.Completed += clip =>
        {
            if (clip.Name == effectAniName)
                ReportDone();
        };
    }

    public override void Activate_Func()
    {
        base.Activate_Func();
        skeletonAnimation.Play(effectAniName);
    }

    public override void Deactivate_Func()
    {
        // Emptied before the base hides the node, so that no old clip is left over for the next
        // activation.
        skeletonAnimation.Clear();
        base.Deactivate_Func();
    }

    protected override void SetSortingOrderElem_Func(int layer) => skeletonAnimation.Order = layer;
}
