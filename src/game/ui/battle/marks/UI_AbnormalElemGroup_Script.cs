/*
 * Keeps a row of pooled icons in a dictionary keyed by kind, and moves the row in LateUpdate.
 * UI_Abnormal_Manager binds it to a target, adds and removes icons, and empties it before it goes
 * back to the pool.
 */
using IconKind = Driftward.Game.UI_AbnormalElem_Script.Kind;

namespace Driftward.Game;

/// <summary>One target's status icons, one of each kind. It follows the target's head for as long as the target lives.</summary>
public sealed class UI_AbnormalElemGroup_Script : Component, IPooler, ILateUpdated
{
    private const PoolingType IconPool = PoolingType.UI_Abnormal_Elem;

    public required Node groupTrf;

    private readonly Dictionary<IconKind, UI_AbnormalElem_Script> elemClassDic = [];
    private IFieldSearchable? iTarget;

    public bool IsEmpty => elemClassDic.Count == 0;

    void IPooler.InitializedByPoolingSystem() => Node.Shown = false;

    public void Activate_Func(IFieldSearchable target)
    {
        iTarget = target;
        // Places the row at once, so that it is not seen where it was last used.
        LateUpdate();
    }

    /// <summary>
    /// A kind that is already shown is ignored, and repeats are not counted: after two adds, one
    /// RemoveElem_Func takes the icon away.
    /// </summary>
    public void AddElem_Func(IconKind kind, Sprite sprite)
    {
        if (elemClassDic.ContainsKey(kind)) return;
        var icon = elemClassDic[kind] = ScreenPool.Take<UI_AbnormalElem_Script>(IconPool, groupTrf);
        icon.Activate_Func(sprite, kind.buffType);
    }

    public void RemoveElem_Func(IconKind kind)
    {
        if (elemClassDic.Remove(kind, out var icon)) ScreenPool.Return(IconPool, icon);
    }

    /// <summary>
    /// Icons go back to their pool before the dictionary forgets them. Without a target, LateUpdate
    /// no longer moves the row.
    /// </summary>
    public void DeactivateForced_Func()
    {
        foreach (var icon in elemClassDic.Values) ScreenPool.Return(IconPool, icon);
        elemClassDic.Clear();
        iTarget = null;
    }

    /// <summary>
    /// Once the target is dead the row stays where it was until it is removed.
    /// </summary>
    public void LateUpdate()
    {
        if (iTarget?.IsAlive_Func() == true) Node.PlaceOver(iTarget.GetBonePos_Func(BoneType.Overhead));
    }
}
