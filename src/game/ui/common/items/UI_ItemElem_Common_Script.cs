using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>The icon of an item with its quantity.</summary>
public class UI_ItemElem_Common_Script : UI_ItemElem_BaseImage_Script
{
    private DataBase_Manager.Item.BaseItemData baseItemData;

    public override ItemElemType GetItemElemType => ItemElemType.Common;

    public override PoolingType GetPoolingType => PoolingType.UI_ItemElem_Common;

    public ItemType GetItemType => baseItemData.itemType;

    public DataBase_Manager.Item.BaseItemData GetBaseItemData => baseItemData;

    public int GetRequireQuantity => GetRequireQuantity_Func();

    public static bool IsCommon_Func(ItemElemType elemType) =>
        elemType is ItemElemType.Common or ItemElemType.TimeBox or ItemElemType.Bubble;

    /// <param name="emptyQuantity">Shows a quantity of nothing as an icon without a number.</param>
    /// <returns>Null for a quantity of nothing that is not to be shown.</returns>
    public static UI_ItemElem_Common_Script? Activate_Func(
        ItemType itemType, int quantity, Node parentTrf, float scale = 1, bool emptyQuantity = false,
        ItemCategory itemCategory = ItemCategory.None, Action<UI_ItemElem_Script>? selectCallback = null, bool isAniPlay = true)
    {
        var elem = (UI_ItemElem_Common_Script)Spawn_Func(itemType, parentTrf, scale, itemCategory, selectCallback)!;
        return elem.Activate_CommonItem_Func(itemType, quantity, emptyQuantity, isAniPlay) ? elem : null;
    }

    /// <returns>Null for a quantity of nothing that is not to be shown.</returns>
    public static UI_ItemElem_Common_Script? Activate_Func(
        DataBase_Manager.Item.BaseItemData baseItemData, Node parentTrf, float scale = 1, bool emptyQuantity = false,
        bool isAniPlay = true) =>
        Activate_Func(baseItemData.itemType, baseItemData.quantity, parentTrf, scale, emptyQuantity, isAniPlay: isAniPlay);

    /// <summary>An icon with a text in place of the number.</summary>
    public static UI_ItemElem_Common_Script Activate_Func(
        ItemType itemType, string content, Node parentTrf, float scale = 1, ItemCategory itemCategory = ItemCategory.None,
        bool isAniPlay = true)
    {
        var elem = Activate_Func(itemType, 0, parentTrf, scale, emptyQuantity: true, itemCategory, isAniPlay: isAniPlay)!;
        elem.SetTxt_Func(content);
        return elem;
    }

    /// <returns>False when there was nothing to show and the icon went back to its pool.</returns>
    public bool Activate_CommonItem_Func(ItemType itemType, int quantity, bool emptyQuantity = false, bool isAniPlay = true)
    {
        if (quantity <= 0 && !emptyQuantity)
        {
            Deactivate_Func();
            return false;
        }

        Activate_Func(isAniPlay);
        baseItemData = new(itemType, quantity);
        SetTxt_Func(quantity > 0 ? quantity.ToString_Func() : "");
        var itemData = DataOf(itemType);
        itemCategory = itemData.itemCategory;
        SetCommonItem_Func(itemData);
        return true;
    }

    /// <summary>A quantity of nothing returns the icon to its pool.</summary>
    public void SetQuantity_Func(int quantity)
    {
        if (quantity > 0) ShowQuantity(quantity);
        else Deactivate_Func();
    }

    /// <summary>Shows how many the player owns.</summary>
    public void SyncQuantity_Func() => ShowQuantity(User.item.GetItemQuantity_Func(GetItemType));

    public void AddQuantity_Func(int quantity) => ShowQuantity(baseItemData.quantity + quantity);

    public void SetItemSprite_Func(ItemType itemType)
    {
        var itemData = DataOf(itemType);
        SetSprites(itemData.GetGradeSprite_Func(), itemData.GetIconSprite_Func());
    }

    /// <summary>Marks a stock of hero stones that is large enough to use.</summary>
    /// <param name="quantity">-1 for what the player owns.</param>
    public void SetNoticeMark_Func(int quantity = -1)
    {
        if (!IsNoticeCategory_Func(itemCategory)) return;
        if (quantity == -1) quantity = User.item.GetItemQuantity_Func(GetItemType);
        SetNoticeMark_Func(quantity >= DataOf(GetItemType).requireQuantity);
    }

    public virtual int GetRequireQuantity_Func() => 0;

    public override void Deactivate_Func(bool isInit = false, bool isReturnPool = true)
    {
        baseItemData = default;
        base.Deactivate_Func(isInit, isReturnPool);
    }

    protected virtual void SetCommonItem_Func(ItemData itemData) => SetItemSprite_Func(itemData.itemType);

    private void ShowQuantity(int quantity)
    {
        baseItemData = new(GetItemType, quantity);
        SetTxt_Func(quantity.ToString_Func());
    }
}
