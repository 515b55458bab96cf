/*
 * Holds the shields of one target as a list and two sums, the full value and what is left of it.
 * Damage is taken from the common sum and not from a single shield, so all shields finish together
 * when it reaches 0. A shield's ShieldValue must be the same in Remove as in Add, or the maximum
 * no longer fits the list.
 */
namespace Driftward.Game;

public static partial class ProtectShieldManager
{
    /// <summary>The summed shields of one target.</summary>
    private sealed class ProtectShieldControl
    {
        private readonly List<Abnormal_Function_ProtectShield> protectShieldClassList = [];

        public int ShieldValueMax { get; private set; }
        public int CurrentShieldValue { get; private set; }
        public float RemainPer => ShieldValueMax > 0 ? (float)CurrentShieldValue / ShieldValueMax : 0;
        public bool IsEmpty => protectShieldClassList.Count == 0;

        public void Add(Abnormal_Function_ProtectShield shield)
        {
            protectShieldClassList.Add(shield);
            ShieldValueMax += shield.ShieldValue;
            CurrentShieldValue += shield.ShieldValue;
        }

        /// <summary>The remaining fraction stays as it was.</summary>
        public void Remove(Abnormal_Function_ProtectShield shield)
        {
            // Read before the maximum changes. With shields of 100 and 50 and 75 left, the
            // fraction is 0.5, and removing the 50 leaves 50 of 100.
            var remainPer = RemainPer;
            protectShieldClassList.Remove(shield);
            ShieldValueMax -= shield.ShieldValue;
            CurrentShieldValue = (int)(remainPer * ShieldValueMax);
        }

        /// <returns>The damage that gets through.</returns>
        public int Absorb(int damage)
        {
            var absorbed = Math.Min(damage, CurrentShieldValue);
            CurrentShieldValue -= absorbed;
            if (CurrentShieldValue == 0)
            {
                // Reverse works on a buffered copy, so shields may be removed from the list while
                // they finish.
                foreach (var shield in Enumerable.Reverse(protectShieldClassList))
                    shield.Finished_Func();
            }

            return damage - absorbed;
        }
    }
}
