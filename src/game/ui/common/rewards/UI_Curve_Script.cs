/*
 * Flies a pooled icon to its target and then runs a callback. SetData_Func stores the route,
 * Activate_Func starts the flight, and the curve system reports its end through
 * CallDel_CurveArrive_Func. The icon then goes back to the pool by way of UI_Curve_Manager, whose
 * Instance has to be set before an icon is initialised.
 */
using Brumwick.CurveSystem;

namespace Driftward.Game;

/// <summary>A pooled icon that flies along a curve.</summary>
public class UI_Curve_Script : Component, IPooler
{
    private CurvedClass curvedClass = null!;
    private Vector2 arrivePos;
    private Action? callback;

    public virtual PoolingType GetPoolingType => PoolingType.UI_Curve_Base;

    void IPooler.InitializedByPoolingSystem() => Init_Func();

    public void Init_Func()
    {
        curvedClass = new CurvedClass(Node, CallDel_CurveArrive_Func, UI_Curve_Manager.Instance);
        Node.SetParent(UI_Curve_Manager.Instance.Node, keepWorld: false);
        Deactivate_Func(isInit: true);
    }

    /// <summary>
    /// Moves the icon to its start at once, though the flight may begin some frames later, when the
    /// manager's queue reaches it.
    /// </summary>
    public void SetData_Func(Vector2 startPos, Vector2 arrivePos, Action? del) =>
        (Node.Position, this.arrivePos, callback) = (startPos, arrivePos, del);

    public void Activate_Func()
    {
        Node.Shown = true;
        Node.SetScale_Func(1);
        UI_Curve_Manager.Instance.OnCurve_Func(curvedClass, arrivePos);
    }

    /// <param name="isForced">The icon has not really landed and flies on.</param>
    public virtual void CurveArrive_Func(bool isForced)
    {
        // The callback is kept here, so that it still runs once, at the real landing.
        if (isForced) return;
        callback?.Invoke();
        Deactivate_Func();
    }

    public void Deactivate_Func(bool isInit = false)
    {
        if (!isInit) ReturnPool_Func();
        callback = null;
        Node.Shown = false;
    }

    private void ReturnPool_Func() => UI_Curve_Manager.Instance.Deactivate_Func(this);

    private void CallDel_CurveArrive_Func() => CurveArrive_Func(isForced: false);
}
