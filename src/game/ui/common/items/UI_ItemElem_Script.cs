/*
 * Runs the shared life of the pooled icons: spawning, placing under a parent, playing the opening
 * clip, passing on taps and going back to the pool. The Spawn_Func overloads narrow an item down
 * to its category and the category to a pool, and the one that takes a pool does the work.
 * Spawning only places the icon, and Activate_Func then marks it as shown. Subclasses name their
 * pool and extend deactivation to let go of what they hold.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>A pooled icon that stands for a reward, a cost or something owned. Whoever spawns one returns it.</summary>
public abstract class UI_ItemElem_Script : Component, IPooler
{
    public required ClipPlayer anim;
    public required UI_NoticeMark_Script noticeMarkClass;

    protected ItemCategory itemCategory;

    private static readonly ItemCategory[] NoticeCategoryArr = [ItemCategory.Stone];

    private Action<UI_ItemElem_Script>? callbackDel;

    public enum ItemElemType { None = 0, Common = 10, Hero = 20, TimeBox = 30, Bubble = 40, Equip = 50 }

    public static IReadOnlyList<ItemCategory> GetNoticeCategoryArr => NoticeCategoryArr;

    public abstract ItemElemType GetItemElemType { get; }

    public abstract PoolingType GetPoolingType { get; }

    public ItemCategory GetItemCategory => GetItemCategory_Func();

    /// <summary>Whether a tap on the icon does anything.</summary>
    public virtual bool IsSelectable => callbackDel is not null;

    public static bool IsNoticeCategory_Func(ItemCategory itemCategory) => NoticeCategoryArr.Contains(itemCategory);

    public static UI_ItemElem_Script Spawn_Func(
        PoolingType poolingType, Node parentTrf, float scale = 1, Action<UI_ItemElem_Script>? selectCallback = null)
    {
        var elem = PoolingSystem_Manager.Instance.Spawn_Func<UI_ItemElem_Script>(poolingType)!;
        // Written even when null, so an icon spawned without a callback cannot be selected until
        // Subscribe_Selected_Func sets one.
        elem.callbackDel = selectCallback;
        elem.SetTrf_Func(parentTrf, scale);
        return elem;
    }

    /// <returns>Null for a category that has no icon of its own.</returns>
    public static UI_ItemElem_Script? Spawn_Func(
        ItemCategory itemCategory, Node parentTrf, float scale = 1, Action<UI_ItemElem_Script>? selectCallback = null) =>
        PoolOf(itemCategory) is { } pool ? Spawn_Func(pool, parentTrf, scale, selectCallback) : null;

    /// <param name="itemCategory">None for the item's own.</param>
    public static UI_ItemElem_Script? Spawn_Func(
        ItemType itemType, Node parentTrf, float scale = 1, ItemCategory itemCategory = ItemCategory.None,
        Action<UI_ItemElem_Script>? selectCallback = null) =>
        Spawn_Func(itemCategory == ItemCategory.None ? DataOf(itemType).itemCategory : itemCategory, parentTrf, scale, selectCallback);

    void IPooler.InitializedByPoolingSystem() => Init_Func();

    public virtual void Init_Func()
    {
        noticeMarkClass.Init_Func();
        // With isInit set, the icon is cleared and hidden but not despawned, as the pool is only
        // now setting it up.
        Deactivate_Func(isInit: true);
    }

    public void SetTrf_Func(Node parentTrf, float scale = 1, bool isAniPlay = true)
    {
        // Both anchors sit at the middle of the parent, so the zero offset below centres the icon
        // there.
        Node.AnchorMin = Node.AnchorMax = new Vector2(.5f);
        Node.SetParent(parentTrf, keepWorld: false);
        Node.SetScale_Func(scale);
        Node.Offset = Vector2.Zero;
        anim.Play_Func(isImmediatly: !isAniPlay);
    }

    public void Activate_Func(bool isAniPlay = true)
    {
        Node.Shown = true;
        // Spawn_Func has already started the clip through SetTrf_Func, with isAniPlay at its
        // default of true. This second call is what makes the caller's choice count.
        anim.Play_Func(isImmediatly: !isAniPlay);
    }

    /// <summary>
    /// Call it once for each spawn, since every ordinary call despawns the icon. With isReturnPool
    /// false the icon is cleared and hidden but stays out of the pool, in the caller's hands. The
    /// callback is dropped in all cases, so that a reused icon does not answer to its former owner.
    /// </summary>
    public virtual void Deactivate_Func(bool isInit = false, bool isReturnPool = true)
    {
        if (!isInit) SetNoticeMark_Func(false);
        if (!isInit && isReturnPool) PoolingSystem_Manager.Instance.Despawn_Func(GetPoolingType, this);
        callbackDel = null;
        itemCategory = ItemCategory.None;
        Node.Shown = false;
    }

    /// <summary>
    /// Holds None after deactivation. A subclass with a fixed category, such as the hero icon,
    /// overrides this and ignores the field.
    /// </summary>
    public virtual ItemCategory GetItemCategory_Func() => itemCategory;

    public void Subscribe_Selected_Func(Action<UI_ItemElem_Script>? callback) => callbackDel = callback;

    public void SetNoticeMark_Func(bool isOn) => noticeMarkClass.SetState_Func(isOn);

    public virtual void CallBtn_Selected_Func() => callbackDel?.Invoke(this);

    protected static ItemData DataOf(ItemType itemType) => Data.item.GetItemData_Func(itemType);

    /// <summary>
    /// Several categories share the common icon, so a Stone and a Key come from the same pool. A
    /// category that is not listed, such as Hero, gives null, and Spawn_Func then spawns nothing.
    /// </summary>
    private static PoolingType? PoolOf(ItemCategory category) => category switch
    {
        ItemCategory.Wealth or ItemCategory.Stone or ItemCategory.Key or ItemCategory.Scroll or ItemCategory.Common =>
            PoolingType.UI_ItemElem_Common,
        ItemCategory.Box => PoolingType.UI_ItemElem_TimeBox,
        ItemCategory.Equipment => PoolingType.UI_ItemElem_Equipment,
        ItemCategory.Gacha => PoolingType.UI_ItemElem_Gacha,
        _ => null,
    };
}
