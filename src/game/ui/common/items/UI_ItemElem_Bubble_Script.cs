/*
 * Adds a tag and a clip to the common item icon. Activate_Func takes an icon from the pool, sets
 * the tag and leaves the item and quantity to the inherited Activate_CommonItem_Func, which calls
 * back into SetCommonItem_Func to play the clip.
 */
namespace Driftward.Game;

/// <summary>A stage reward with a tag that says why it is paid.</summary>
public sealed class UI_ItemElem_Bubble_Script : UI_ItemElem_Common_Script
{
    public required Label bubbleTmp;
    public required ClipPlayer onceRewardAni;

    public enum BubbleType { None = 0, Once = 1, Add = 2 }

    public override ItemElemType GetItemElemType => ItemElemType.Bubble;

    public override PoolingType GetPoolingType => PoolingType.UI_ItemElem_Bubble;

    /// <returns>Null for a quantity of nothing that is not to be shown.</returns>
    public static UI_ItemElem_Bubble_Script? Activate_Func(
        BubbleType bubbleType, ItemType itemType, int quantity, Node parentTrf, float scale = 1, bool emptyQuantity = false)
    {
        var elem = (UI_ItemElem_Bubble_Script)Spawn_Func(PoolingType.UI_ItemElem_Bubble, parentTrf, scale);
        elem.bubbleTmp.Text = bubbleType switch
        {
            BubbleType.Add => Lcz.Text(GameDataKeys.Localize_Additional),
            BubbleType.Once => Lcz.Text(GameDataKeys.Localize_UIOnce),
            _ => "",
        };
        // The clip's node is set before the item is filled in, because filling it in starts the
        // clip. A quantity of 0 without emptyQuantity returns the icon to its pool instead.
        elem.onceRewardAni.Node.Shown = bubbleType != BubbleType.None;
        return elem.Activate_CommonItem_Func(itemType, quantity, emptyQuantity) ? elem : null;
    }

    protected override void SetCommonItem_Func(ItemData itemData)
    {
        base.SetCommonItem_Func(itemData);
        onceRewardAni.Play_Func();
    }
}
