/*
 * A pooled marker whose look depends on two things: the field's type picks the icon once, in
 * Activate_Func, and SetState_Func sets the lights and the animation each time the state changes.
 * The first marker starts as Active and the others as Wait.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>One field on the progress strip.</summary>
public sealed class UI_NormalStage_Elem_Script : Component, IPooler
{
    private const float PunchPower = 1, PunchSeconds = .25f;

    /// <summary>Lit from the moment that the party reaches the field.</summary>
    public required Node onObj;

    /// <summary>Marks the field that is being played.</summary>
    public required Node strokeObj;

    public required ClipPlayer anim;
    public required Image fieldTypeImg;

    /// <summary>
    /// Built the first time that the marker becomes Active, then restarted on later occasions.
    /// </summary>
    private Tween? punchTwn;

    public enum ElemState { None = 0, Wait = 1, Active = 2, Cleared = 3 }

    void IPooler.InitializedByPoolingSystem() => Node.Shown = false;

    public void Activate_Func(StageFieldType stageFieldType, bool isFirstElem)
    {
        var ui = Data.ui;
        // Other field types get no icon.
        fieldTypeImg.SetNativeSize_Func(stageFieldType switch
        {
            StageFieldType.Elite => ui.eliteFieldIcon,
            StageFieldType.WorldBoss => ui.bossFieldIcon,
            _ => null,
        });
        SetState_Func(isFirstElem ? ElemState.Active : ElemState.Wait);
    }

    /// <summary>
    /// None changes nothing. Wait hides both nodes, Active shows both, and Cleared keeps onObj but
    /// drops the stroke.
    /// </summary>
    public void SetState_Func(ElemState elemState)
    {
        if (elemState == ElemState.None) return;
        (onObj.Shown, strokeObj.Shown) = (elemState != ElemState.Wait, elemState == ElemState.Active);
        if (elemState != ElemState.Active)
        {
            anim.Rewind();
            return;
        }

        (punchTwn ??= Node.PunchScale(PunchPower, PunchSeconds).Kept()).Restart();
        anim.Play_Func();
    }
}
