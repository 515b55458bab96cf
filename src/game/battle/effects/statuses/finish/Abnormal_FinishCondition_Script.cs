/*
 * Gives the finish conditions their common life cycle. SetData_Func stores the effect,
 * Activate_Func subscribes through Watch, and the awaited event leads to Finished_Func, which
 * passes the end on to the effect. Deactivate_Func unsubscribes, clears both references and
 * returns the instance to its pool.
 */
namespace Driftward.Game;

/// <summary>Waits for one event on a status effect's target, then ends the effect.</summary>
public abstract class Abnormal_FinishCondition_Script : Component, IPooler
{
    private Abnormal_Script? abnormalClass;
    protected Character_Script? subscribeCharClass;

    public abstract FinishCondition GetFinishCondition { get; }

    void IPooler.InitializedByPoolingSystem() => Init_Func();

    public virtual void Init_Func() => Deactivate_Func(isInit: true, isOverLap: false);

    public virtual void SetData_Func(Abnormal_Script abnormalClass) => this.abnormalClass = abnormalClass;

    public void Activate_Func(Character_Script targetCharClass)
    {
        Node.Shown = true;
        // Set before Watch, since a handler that runs during the subscription may read it.
        subscribeCharClass = targetCharClass;
        Watch(targetCharClass);
    }

    public virtual void Deactivate_Func(bool isInit, bool isOverLap)
    {
        if (subscribeCharClass is not null)
            Unwatch(subscribeCharClass);
        (abnormalClass, subscribeCharClass) = (null, null);
        Node.Shown = false;
        // Init_Func resets through this same method and passes isInit, so that a reset does not
        // return the instance to the pool.
        if (!isInit)
            FieldPool.Return(PoolingSystem_Manager.GetPoolingType_Func(GetFinishCondition), this);
    }

    /// <summary>
    /// Does nothing once Deactivate_Func has cleared the effect.
    /// </summary>
    public void Finished_Func() => abnormalClass?.Finished_Func();

    protected virtual void Watch(Character_Script target) { }

    /// <summary>Called only after <see cref="Watch"/>.</summary>
    protected virtual void Unwatch(Character_Script target) { }
}
