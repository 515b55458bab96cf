/*
 * Creates field items and tracks them until they are collected. Activate_Func takes an item from
 * the pool of its type, starts it and lists it; when the item deactivates, it calls
 * ReturnItem_Func, which unlists it and gives it back. Arcs are rolled at layer 0 and handed to
 * the items as the pools initialise them, so layer 0 must come before layer 1.
 */
namespace Driftward.Game;

/// <summary>Drops gold and wood, and knows what lies on the field.</summary>
public sealed class FieldItemControl_Manager : Component
{
    public static FieldItemControl_Manager Instance = null!;

    public required PoolingData poolingData_Gold, poolingData_Wood;

    /// <summary>The ease of every drop.</summary>
    public required Curve curve;

    /// <summary>The bounds within which <see cref="randDataNum"/> arcs are rolled ahead.</summary>
    public required DropData dropMin, dropMax;

    public required int randDataNum;

    private readonly CirculateQueue<DropData> cirQueueData = new();
    private readonly List<FieldItem_Script> fieldItemClassList = [];

    public int ItemNum => fieldItemClassList.Count;

    public void Init_Func(int layer)
    {
        if (layer == 0)
        {
            Instance = this;
            for (int i = 0; i < randDataNum; i++) cirQueueData.Enqueue_Func(RollArc());
        }
        else if (layer == 1)
        {
            PoolingSystem_Manager.Instance.GeneratePool_Func<IPooler>(poolingData_Gold);
            PoolingSystem_Manager.Instance.GeneratePool_Func<IPooler>(poolingData_Wood);
        }
    }

    public void Activate_Func(FieldItemType fieldItemType, Vector2 worldPos, int itemValue, Hero_Script? collecterHeroClass = null)
    {
        // Other item types are ignored without an error, as only gold and wood have pools here.
        if (fieldItemType is not (FieldItemType.Gold or FieldItemType.Wood)) return;
        var item = FieldPool.Take<FieldItem_Script>(PoolingSystem_Manager.GetPoolingType_Func(fieldItemType));
        item.Activate_Func(worldPos, itemValue, collecterHeroClass);
        fieldItemClassList.AddNewItem_Func(item);
    }

    /// <summary>
    /// Ends because collecting an item deactivates it, and that leads to ReturnItem_Func, which
    /// takes it off the list. Each turn picks the last of those left, so the shrinking list does no
    /// harm.
    /// </summary>
    public void CollectItemAll_Func()
    {
        while (fieldItemClassList is [.., var last]) last.CollectImmediately_Func();
    }

    public void ReturnItem_Func(FieldItem_Script item)
    {
        fieldItemClassList.Remove(item);
        // The parent is left alone, since an item keeps its node under a pivot made once in its
        // Init_Func.
        FieldPool.Return(PoolingSystem_Manager.GetPoolingType_Func(item.FieldItemType), item, isSetParent: false);
    }

    /// <summary>
    /// An item asks once, in Init_Func, and repeats that arc at every later drop.
    /// </summary>
    public DropData GetDropData_Func() => cirQueueData.Dequeue_Func();
    public Curve GetCurve_Func() => curve;

    private DropData RollArc() => new(
        Rng.Range(dropMin.posX, dropMax.posX),
        Rng.Range(dropMin.posY, dropMax.posY),
        Rng.Range(dropMin.jumpPower, dropMax.jumpPower),
        Rng.Range(dropMin.duration, dropMax.duration));

    /// <summary>An arc: where it lands from the drop point, how high it goes and how many seconds it takes.</summary>
    public sealed record DropData(float posX, float posY, float jumpPower, float duration);
}
