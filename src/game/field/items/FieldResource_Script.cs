/*
 * Gives out wood as a field object takes damage and tracks its remaining hit points.
 * Initialisation by the pool hooks the view's death callback and hides the node; Activate_Func
 * then places it and fills the hit points. A hit goes through OnDamaged_Func, which either drops
 * one wood or hands over to OnDeath_Func. Death clears the state at once, but the node stays
 * visible until the view reports that a death clip has completed.
 */
namespace Driftward.Game;

/// <summary>A tree that gives wood for each hit, and more when it falls. No field has any at present.</summary>
public sealed class FieldResource_Script : Component, IPooler
{
    private const int WoodWhenFelled = 5;
    private const float HitWordHeight = 1.5f;

    private static readonly string[] HitWords = ["Crush!", "Bamn!", "Slash!"];

    public required FieldResource_View_Script viewClass;
    public required ItemType resourceType;

    private readonly Observer_Action<FieldResource_Script> observerDeath = new();
    private int healthPoint;

    public ItemType ResourceType => resourceType;

    void IPooler.InitializedByPoolingSystem() => Init_Func();

    public void Init_Func()
    {
        viewClass.Init_Func(CallEvt_Death_Func);
        Node.Shown = false;
    }

    public void Activate_Func(Vector2 pos)
    {
        Node.Position = pos;
        // Only here are the hit points filled, so ReActivate_Func depends on an earlier call of
        // this method.
        healthPoint = DataBase_Manager.Instance.field.resourceHP;
        Show(isSetSortingOrder: true);
    }

    /// <summary>Shows the resource again with the hit points that it had.</summary>
    public void ReActivate_Func() => Show(isSetSortingOrder: false);

    public void OnDamaged_Func(int damageValue)
    {
        healthPoint -= damageValue;
        UI_DamagePrint_Script.Activate_Func(
            GetPos_Func().GetUp_Func(HitWordHeight), HitWords.GetRandItem_Func(), DamagePrintType.NormalHit, true);
        if (healthPoint <= 0) OnDeath_Func();
        else DropResource_Func();
    }

    public void OnDeath_Func()
    {
        // Hit points still left are paid out too: a direct call at 3 drops 3 + 5 = 8 wood. A hit
        // that takes 2 down to -1 drops 5, as Math.Max stops the overshoot from reducing the
        // reward.
        for (int wood = Math.Max(0, healthPoint) + WoodWhenFelled; wood > 0; wood--) DropResource_Func();
        Forget();
        // Comes after the drops because each of them asks for a damaged clip.
        viewClass.PlayAni_Func(FieldResource_View_Script.AnimationType.Death, isLoop: false);
    }

    /// <summary>Removes the resource at once, without drops.</summary>
    public void OnDeath_ShutDown_Func()
    {
        Forget();
        CallEvt_Death_Func();
    }

    public void Subscribe_Func(Action<FieldResource_Script> del) => observerDeath.Subscribe_Func(del);
    public void RemoveSubscribe_Func(Action<FieldResource_Script> del) => observerDeath.Unsubscribe_Func(del);
    public Vector2 GetPos_Func() => Node.Position;
    public Node GetTrf_Func() => Node;
    public FieldSearchableType GetType_Func() => FieldSearchableType.Resource;
    public bool IsAlive_Func() => healthPoint > 0;

    private void Show(bool isSetSortingOrder)
    {
        Node.Shown = true;
        viewClass.Activate_Func(isSetSortingOrder);
    }

    private void DropResource_Func()
    {
        FieldItemControl_Manager.Instance.Activate_Func(FieldItemType.Wood, GetPos_Func(), 1);
        viewClass.PlayAni_Func(FieldResource_View_Script.AnimationType.Damaged, isLoop: false);
    }

    /// <summary>
    /// Zero hit points make IsAlive_Func false while the death clip is still running.
    /// </summary>
    private void Forget()
    {
        healthPoint = 0;
        observerDeath.UnsubscribeAll_Func();
    }

    private void CallEvt_Death_Func() => Node.Shown = false;
}
