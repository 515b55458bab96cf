/*
 * Follows a node from a fixed height above it, from Activate_Func until the end of the clip hands
 * the bubble back to its pool.
 */
namespace Driftward.Game;

/// <summary>A bubble that follows something on the field until its clip raises <see cref="CallAni_Deactivate_Func"/>.</summary>
public sealed class UI_CharEmotion_Script : Component, IPooler, ILateUpdated
{
    private const float Height = 2;

    public required CharEmotionType charEmotionType;
    public required ClipPlayer ani;

    private Node? callerTrf;

    void IPooler.InitializedByPoolingSystem() => Node.Shown = false;

    public void Activate_Func(Node callerTrf)
    {
        this.callerTrf = callerTrf;
        // Puts the bubble in place before its clip starts.
        LateUpdate();
        ani.Play_Func();
    }

    public void LateUpdate()
    {
        if (callerTrf is not null) Node.PlaceOver(callerTrf.Position.GetUp_Func(Height));
    }

    public void CallAni_Deactivate_Func()
    {
        callerTrf = null;
        // The pool is found from charEmotionType, so a template must carry the type under which
        // its pool is requested.
        ScreenPool.Return(UI_CharEmotion_Manager.GetPoolingType_Func(charEmotionType), this);
    }
}
