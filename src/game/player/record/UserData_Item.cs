namespace Driftward.Game;

/// <summary>The quantity held of one item or currency.</summary>
public sealed class UserData_Item(ItemType itemType, int quantity = 0)
{
    public ItemType itemType = itemType;
    public int quantity = quantity;

    private UserData_Item() : this(ItemType.None) { }

    /// <summary>An entry of a type that the table lacks is kept, but never shown.</summary>
    public bool IsKnown => DataBase_Manager.Instance.item.IsContainItemData_Func(itemType);

    public ItemData GetItemData_Func() => DataBase_Manager.Instance.item.GetItemData_Func(itemType);

    public bool TryGetQuantity_Func(out int quantity)
    {
        quantity = this.quantity;
        return quantity > 0;
    }
}
