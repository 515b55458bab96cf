/*
 * Runs a death in two stages. OnDeath_Func tells the subscribers, then either finishes at once or
 * fades the shadow and plays the death clip, whose end reaches CallAni_Func and asks the character
 * to finish. DeathDone_Func unhooks the clip handler, hides the node and leaves the pooling to the
 * subclass, so Spawn_Func must hook the handler again for each life.
 */
namespace Driftward.Game;

/// <summary>Announces a death, plays its clip and then returns the character to its pool.</summary>
public abstract class Character_Death : CharacterComponent
{
    private readonly Observer_Action<IFieldSearchable> observer = new();

    /// <summary>A subscription serves one death.</summary>
    public void Subscribe_Func(Action<IFieldSearchable> callback) => observer.Subscribe_Func(callback);

    public void RemoveSubscribe_Func(Action<IFieldSearchable> callback) => observer.Unsubscribe_Func(callback);

    public void Spawn_Func() => charClass.GetAnimationState_Func().Completed += CallAni_Func;

    public virtual void OnDeath_Func(bool isImmediately, IFieldSearchable? killer, bool isListOut)
    {
        observer.Notify_Func(charClass);
        observer.UnsubscribeAll_Func();
        if (isImmediately)
        {
            charClass.DeathDone_Func(isImmediately: true, isListOut);
        }
        else
        {
            charClass.OnShadowFade_Func(Battle.shadowFadeTime);
            charClass.PlayAni_Func(AnimationType.Death);
        }

        FieldSystem_Manager.Instance.RemoveAgent_Func(charClass);
    }

    public virtual void DeathDone_Func(bool isImmediately)
    {
        charClass.GetAnimationState_Func().Completed -= CallAni_Func;
        Node.Shown = false;
        ReturnPool_Func();
    }

    protected abstract void ReturnPool_Func();

    private void CallAni_Func(PoseClip clip)
    {
        // The clip's end counts only for a character that is dead.
        if (!charClass.IsAlive && charClass.CheckCallAni_Func(clip, AnimationType.Death))
            charClass.DeathDone_Func(isImmediately: false, isListOut: true);
    }
}
