/*
 * Keeps the state of the battle pass in Record and the pass points in the item counter. A change
 * of that counter arrives through the subscription made in Init_Func and is turned into levels by
 * PassPointChanged_Func. TryExpire_Func resets everything seasonal once the expiry time is
 * reached; it runs at start-up, at midnight and, through RenewIfDue, before each purchase.
 * Collecting a reward only sets its flag here.
 */
namespace Driftward.Game;

public sealed partial class UserSystem_Manager
{
    /// <summary>The battle pass: a season of one calendar month, whose levels are bought with pass points as they come in.</summary>
    public sealed class Pass
    {
        private static int MaxLv => Tables.pass.GetPassDataNum_Func();

        private static int Points => Instance.item.GetItemQuantity_Func(ItemType.PassPoint);

        /// <summary>Starts a new season when the last one is over. The bought idle bonuses end with it.</summary>
        public bool TryExpire_Func()
        {
            // A season whose expiry time equals the present moment is already over.
            if (Record.passExpireTime > TimeSystem_Manager.Now) return false;

            Record.passLv = 1;
            Record.isBuyPassPremium = false;
            Record.passLvUpCnt = 0;
            Record.passExpireTime = TimeSystem_Manager.GetNextBeginningOfMonth_Func();
            Record.passPointBonusValue = 0;
            foreach (var level in Record.userPassDataArr) level.isGetFree = level.isGetPremium = false;

            // No save is asked for here, because the one below covers the whole reset.
            Instance.item.SetItem_Func(ItemType.PassPoint, 0, isSave: false);
            Instance.idle.ClearIdleTime_Func();
            Instance.idle.ClearIdleBonus_Func();
            Saving.AtOnce();
            return true;
        }

        /// <param name="passPoint">The points to turn into levels; -1 stands for those held.</param>
        public void PassPointChanged_Func(int passPoint = -1)
        {
            if (passPoint == -1) passPoint = Points;

            int levelBefore = Record.passLv;
            // The price is looked up anew for each level, and passLv rises only after the
            // subtraction, so each level is paid at its own price. If levels 1 and 2 cost 100 and
            // 150, then 300 points lead to level 3 with 50 left. At MaxLv the loop stops and the
            // points stay.
            for (; Record.passLv < MaxLv && passPoint >= GetConditionLvUpExp_Func(); Record.passLv++)
                passPoint -= GetConditionLvUpExp_Func();
            // Without a new level the counter is left alone. This also ends the round if setting
            // the remainder below calls back here, since the remainder buys no further level.
            if (Record.passLv == levelBefore) return;

            Instance.item.SetItem_Func(ItemType.PassPoint, passPoint, isSave: false);
            Saving.AtOnce();
        }

        public void CollectReward_Func(int passID, PassRewardType rewardType)
        {
            var level = GetUserPassData_Func(passID);
            // The flags are only ever switched on here, so collecting the same reward twice
            // changes nothing.
            level.isGetFree |= rewardType == PassRewardType.Free;
            level.isGetPremium |= rewardType == PassRewardType.Premium;
            Saving.Soon();
        }

        /// <summary>Both levels are -1 when the pass is at its highest already.</summary>
        public void BuyPassLv_Func(out int beforeLv, out int afterLv)
        {
            beforeLv = afterLv = -1;
            // Comes before the check of the highest level, because a renewal puts the level back
            // to 1 and so makes a full pass buyable again.
            RenewIfDue();
            if (Record.passLv >= MaxLv) return;

            Record.passLvUpCnt++;
            // The old value is handed out before the increase: from level 4, beforeLv is 4 and
            // afterLv is 5. Pass points are not touched.
            beforeLv = Record.passLv++;
            afterLv = Record.passLv;
            Saving.Soon();
        }

        public void PurchasePremium_Func()
        {
            RenewIfDue();
            Record.isBuyPassPremium = true;
            Saving.Soon();
        }

        public void AddPassPointBonus_Func(float addValue)
        {
            RenewIfDue();
            Record.passPointBonusValue += addValue;
            Saving.Soon();
        }

        public DateTime GetExpireTime_Func() => Record.passExpireTime;

        public UserData_Pass GetUserPassData_Func(int passID) => Record.userPassDataArr[passID];

        public float GetPassPoinBonus_Func() => Record.passPointBonusValue;

        public int GetConditionLvUpExp_Func() => Tables.pass.GetConditionLvUpExp_Func(Record.passLv);

        public int GetPassLv_Func() => Record.passLv;

        public int GetRemainExp_Func() => GetConditionLvUpExp_Func() - Points;

        public bool IsPremiumBuied_Func() => Record.isBuyPassPremium;

        /// <summary>
        /// Level 1 is entry 0, so at level 3 the entries 0 to 2 are searched. An uncollected
        /// premium reward counts only once premium is bought.
        /// </summary>
        public bool IsCollectable_Func() =>
            Record.userPassDataArr.Take(Record.passLv).Any(level => !level.isGetFree || (Record.isBuyPassPremium && !level.isGetPremium));

        public void CallDel_PassPointValueChanged_Func(ItemType itemType, int passPoint) => PassPointChanged_Func(passPoint);

        public void CallDel_CheckMidnight_Func() => RenewIfDue();

        /// <summary>Comes before any purchase that ends with the season, whose midnight may not have been announced yet.</summary>
        internal void RenewIfDue()
        {
            // TryExpire_Func stands first so that the season is renewed whether or not the screen
            // is open; the screen is closed only after a renewal.
            if (TryExpire_Func() && UI_BattlePass_Manager.Instance.IsActivate) UI_BattlePass_Manager.Instance.Deactivate_Func(false);
        }

        internal void Init_Func()
        {
            Instance.item.Subscribe_ItemQuantityChanged_Func(ItemType.PassPoint, CallDel_PassPointValueChanged_Func, isCallBack: true);
            TimeSystem_Manager.Subscribe_Midnight_Func(CallDel_CheckMidnight_Func);
            TryExpire_Func();
        }
    }
}
