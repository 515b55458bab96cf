using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>An amount of one item that a deal has brought, in the <see cref="UserSystem_Manager.Ledger"/> until it is paid.</summary>
public sealed class Debt
{
    internal Debt(ItemType itemType) => ItemType = itemType;

    public ItemType ItemType { get; }

    /// <summary>The whole amount, paid or not, which is what the screens show.</summary>
    public int Quantity { get; private set; }

    public int Unpaid { get; private set; }

    public void Raise(int amount)
    {
        if (amount <= 0) return;

        (Quantity, Unpaid) = (Saturating.Add(Quantity, amount), Saturating.Add(Unpaid, amount));
        User.ledger.Enter(this);
    }

    /// <summary>Earns so much of what is still unpaid, without saving: a write holds it either way.</summary>
    public void Pay(int most = int.MaxValue)
    {
        int amount = Math.Min(most, Unpaid);
        if (amount <= 0) return;

        Unpaid -= amount;
        User.item.TryControlItem_Func(UserSystem_Manager.ValueControlType.Earn, ItemType, amount, isSave: false);
    }
}
