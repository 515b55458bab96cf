namespace Driftward.Game;

public sealed partial class UserSystem_Manager
{
    /// <summary>The items that are the player's but have not reached their counters. Every write of the record includes them.</summary>
    public sealed class Ledger
    {
        private readonly List<Debt> debts = [];

        /// <summary>To be called in the step in which the price is paid.</summary>
        public Debt Owe(ItemType itemType, int quantity)
        {
            var debt = new Debt(itemType);
            debt.Raise(quantity);
            return debt;
        }

        public void PayAll()
        {
            // A listener's fault must not cost the save that follows.
            foreach (var debt in debts.ToArray()) Callback.Raise(() => debt.Pay());
        }

        internal void Enter(Debt debt)
        {
            debts.RemoveAll(other => other == debt || other.Unpaid == 0);
            debts.Add(debt);
            Saving.Soon();
        }

        /// <summary>The record as it will be once all is paid.</summary>
        internal UserData AddedTo(UserData record)
        {
            var whole = record.WithItemsCopied();
            foreach (var debt in debts.Where(debt => debt.Unpaid > 0))
            {
                var entry = whole.FindOrAddItem(debt.ItemType);
                entry.quantity = Saturating.Add(entry.quantity, debt.Unpaid);
            }

            return whole;
        }
    }
}
