/*
 * Works out the idle reward from the time since it was last taken. The elapsed time is capped and
 * cut to whole minutes, the table gives the plain amounts for the current world and stage, and the
 * bonus factors are applied to them. Reading changes nothing, so whoever grants the reward must
 * call SetIdleRewardTime_Func to start the count again.
 */
using IdleRewardData = Driftward.Game.DataBase_Manager.Define.IdleRewardData;

namespace Driftward.Game;

public sealed partial class UserSystem_Manager
{
    /// <summary>What has piled up since the idle reward was last taken. The screens grant it.</summary>
    public sealed class Idle
    {
        private static UserData_Idle Data => Record.userIdleData;

        public float GetBonusValue_Func(ItemType itemType) => itemType switch
        {
            ItemType.Gold => Data.idleRewardBonusValue_Gold,
            ItemType.Meat => Data.idleRewardBonusValue_Meat,
            ItemType.Star => Data.idleRewardBonusValue_Star,
            _ => 1,
        };

        /// <param name="per">How full the box is. It is measured against the cap without its bonus minutes, so it can pass 1.</param>
        public TimeSpan GetIdleRewardTime_Func(out float per)
        {
            var baseCap = TimeSpan.FromSeconds(Tuning.Count(GameDataKeys.Define_IDLE_MAX_TIME));
            var cap = baseCap + TimeSpan.FromMinutes(Data.idleRewardBonusTime);
            var elapsed = TimeSystem_Manager.Now - Data.idleRewardTime;
            // A clock behind the stored time counts as no time passed, not as a negative reward.
            if (elapsed < TimeSpan.Zero) elapsed = TimeSpan.Zero;

            // With a base cap of 60 minutes and 30 bonus minutes, 75 minutes are returned whole
            // and give 75 / 60 = 1.25.
            per = elapsed <= cap ? (float)(elapsed / baseCap) : 1;
            return elapsed <= cap ? elapsed : cap;
        }

        /// <summary>
        /// Part minutes are dropped: 119 seconds count as 1.
        /// </summary>
        public IdleRewardData GetIdleRewardData_Func(out float per) =>
            GetIdleRewardData_Func((int)GetIdleRewardTime_Func(out per).TotalMinutes);

        public IdleRewardData GetIdleRewardData_Func(int totalMinutes = 1)
        {
            var adventure = Record.userAdventureData;
            var plain = Tables.define.GetIdleRewardData_Func(adventure.currentWorldID, adventure.currentStageID, totalMinutes);
            return new IdleRewardData(WithBonus(ItemType.Gold), WithBonus(ItemType.Meat), plain.Exp, WithBonus(ItemType.Star));

            // Halves round to the even number, so 15 at a factor of 1.5 is 22.5 and gives 22; a
            // result too large for an int stops at its maximum.
            int WithBonus(ItemType type) => int.CreateSaturating(MathF.Round(plain.GetItemQuantity_Func(type) * GetBonusValue_Func(type)));
        }

        public void SetIdleRewardTime_Func()
        {
            Data.idleRewardTime = TimeSystem_Manager.Now;
            Saving.Soon();
        }

        public void AddIdleBonus_Func(ItemType itemType, float value)
        {
            // The pass is renewed first, so the bonus is added to whatever the renewal leaves.
            Instance.pass.RenewIfDue();
            if (itemType == ItemType.Gold) Data.idleRewardBonusValue_Gold += value;
            else if (itemType == ItemType.Meat) Data.idleRewardBonusValue_Meat += value;
            else if (itemType == ItemType.Star) Data.idleRewardBonusValue_Star += value;
            Saving.Soon();
        }

        public void AddIdleMaxMinTime_Func(int min)
        {
            Instance.pass.RenewIfDue();
            Data.idleRewardBonusTime += min;
        }

        /// <summary>
        /// The bonuses are factors, so 1 means none; 0 would wipe out the reward.
        /// </summary>
        public void ClearIdleBonus_Func() =>
            Data.idleRewardBonusValue_Gold = Data.idleRewardBonusValue_Meat = Data.idleRewardBonusValue_Star = 1;

        public void ClearIdleTime_Func() => Data.idleRewardBonusTime = 0;
    }
}
