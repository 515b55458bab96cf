/*
 * Shows how full the storage box is by its gold piles, and plays the box's default clip when it is
 * activated or asked to.
 */
namespace Driftward.Game;

/// <summary>The look of the storage box.</summary>
public sealed class Storage_View_Script : Component
{
    /// <summary>One pile for each fill step.</summary>
    public required Node[] goldGroupObjArr;

    public required ClipPlayer boxAnim;

    public void Activate_Func() => PlayAni_Func();
    public void PlayAni_Func() => boxAnim.Play(boxAnim.DefaultClip);

    public void OnGoldGroup_Func(int stepID)
    {
        // A step without a pile of its own hides them all.
        foreach (var (step, pile) in goldGroupObjArr.Index()) pile.Shown = step == stepID;
    }

    public void CallAni_BoxOpen_Func() => SoundSystem_Manager.Instance.PlaySfx_Func(SoundDataTable.SfxType.IdleBox_Open);
}
