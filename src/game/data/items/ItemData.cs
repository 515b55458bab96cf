/*
 * Turns the text columns of an item row into enums once, at load, and fetches the item's sprites
 * on demand. The sprites come from the ui part of DataBase_Manager, so they can be asked for only
 * once that exists, while the row itself can be built earlier.
 */
namespace Driftward.Game;

/// <summary>An item. Its key is the name of its type.</summary>
public sealed class ItemData : ItemRow
{
    public readonly ItemType itemType;
    public new readonly ItemCategory itemCategory;
    public new readonly ItemGrade itemGrade;

    public ItemData(string key) : base(key)
    {
        // There is no separate type column: the key itself must be the name of an ItemType member.
        itemType = ReadEnum<ItemType>(nameof(key));
        itemCategory = ReadEnum<ItemCategory>(nameof(itemCategory));
        itemGrade = ReadEnum<ItemGrade>(nameof(itemGrade));
    }

    public Sprite? GetIconSprite_Func() => DataBase_Manager.Instance.ui.GetItemSprite_Func(itemType);

    public Sprite? GetGradeSprite_Func() => DataBase_Manager.Instance.ui.GetItemElemBgSprite_Func(itemGrade);
}
