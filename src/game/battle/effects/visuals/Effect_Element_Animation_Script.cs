/*
 * Shows the node, starts a clip and waits for CallAni_Done_Func, which passes the end on to the
 * owning effect; until that call comes, the element does not count as done.
 */
namespace Driftward.Game;

/// <summary>Sprites moved by a clip, which reports its end through <see cref="CallAni_Done_Func"/>.</summary>
public class Effect_Element_Animation_Script : Effect_Element_Script
{
    public required ClipPlayer anim;
    public required SpriteView[] spriteRendererArr;

    public override void Activate_Func()
    {
        base.Activate_Func();
        Play();
    }

    public void CallAni_Done_Func() => ReportDone();

    /// <summary>
    /// Overridden where a clip other than the default has to start.
    /// </summary>
    protected virtual void Play() => anim.Play(anim.DefaultClip);

    protected override void SetSortingOrderElem_Func(int layer)
    {
        foreach (var sprite in spriteRendererArr)
            sprite.Order = layer;
    }
}
