/*
 * Decides after a defeat whether to offer a rewarded advertisement, and pays for it once watched.
 * TryShowAdBtn_Func checks the world, the interval and the daily limit in turn, then Offer works
 * out the reward and shows it. ShowAD_Func plays the advertisement, and its callback pays out and
 * raises the daily count. rewardData links these steps, so ShowAD_Func needs an offer to have been
 * made first.
 */
using static Driftward.Game.GameDataKeys;
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

public sealed partial class UI_Result_Defeat_Script
{
    /// <summary>The offer of some hours of idle rewards, in the currency that the party lacks most.</summary>
    public sealed class RewardAD
    {
        public required Node groupObj;
        public required Label timeValueTmp, rewardQuantityTmp, remainCntTmp;
        public required Image rewardTypeImg, rewardTypeIconImg;

        /// <summary>Defeats still to pass without an offer. It is not saved.</summary>
        private int rvShowIntervalCnt;

        /// <summary>
        /// Fixed when the offer is shown, so the payout matches the quantity on the panel even if
        /// the idle rewards have changed since.
        /// </summary>
        private DataBase_Manager.Item.BaseItemData rewardData;

        private static UserSystem_Manager.Stage Progress => User.stage;
        private static int DailyLimit => Tuning.Count(Define_RV_DEFEAT_MAXCOUNT);
        private ADvertiseSystem_Manager.AdType AdType => ADvertiseSystem_Manager.GetAdType_DefeatAdReward_Func(rewardData.itemType);

        public bool TryShowAdBtn_Func()
        {
            groupObj.Shown = false;
            if (Progress.GetCurrentWorldID_Func() < Tuning.Count(Define_RV_DEFEAT_REWARD_CONDITION1)) return false;
            // Defeats in worlds below the first condition return earlier and do not count down.
            if (rvShowIntervalCnt > 0)
            {
                rvShowIntervalCnt--;
                return false;
            }

            if (Progress.GetDefeatRvCnt_Func() >= DailyLimit) return false;
            // With an interval of 3 this becomes 2: the next two defeats count it down to 0, and
            // the third may offer again.
            rvShowIntervalCnt = Tuning.Count(Define_RV_DEFEAT_INTERVAL) - 1;
            Offer(GetMinutes(Progress.GetCurrentWorldID_Func()));
            return true;
        }

        /// <summary>
        /// The delegates run in this order: the offer is hidden and paid first, and then onWatched
        /// lets the panel react.
        /// </summary>
        public void ShowAD_Func(Action onWatched) => ADvertiseSystem_Manager.Instance.ShowAD_Func(CallDel_AdDone_Func + onWatched, AdType);

        /// <summary>
        /// Each limit belongs to the longer-played side: a worldID equal to CONDITION2 already
        /// takes TIME2 or TIME3.
        /// </summary>
        private static int GetMinutes(int worldID) => Tuning.Count(
            worldID < Tuning.Count(Define_RV_DEFEAT_REWARD_CONDITION2) ? Define_RV_DEFEAT_REWARD_TIME1
            : worldID < Tuning.Count(Define_RV_DEFEAT_REWARD_CONDITION3) ? Define_RV_DEFEAT_REWARD_TIME2
            : Define_RV_DEFEAT_REWARD_TIME3);

        private void Offer(int minutes)
        {
            var idle = User.idle.GetIdleRewardData_Func(minutes);
            var party = Progress.GetDeployHeroData_Recent_Func();
            // A lack of stars comes first; gold and meat are compared only when stars suffice.
            var currency = party.IsLackWealth_Star_Func() ? ItemType.Star : party.GetLackWealth_GoldOrMeat_Func();
            var (box, quantity) = currency switch
            {
                ItemType.Gold => (ItemType.GoldBox48H, idle.gold),
                ItemType.Meat => (ItemType.MeatBox48H, idle.meat),
                _ => (ItemType.StarBox48H, idle.star),
            };
            rewardData = new(currency, quantity);

            var ui = Data.ui;
            (rewardTypeImg.Sprite, rewardTypeIconImg.Sprite) = (ui.GetItemSprite_Func(box), ui.GetItemSprite_Func(currency));
            // Whole hours by integer division, so 120 minutes show as 2.
            timeValueTmp.SetLcz_Func(Localize_UITimeValuable, minutes / 60);
            rewardQuantityTmp.SetText_Func(quantity);
            // This offer is not yet counted. With a limit of 5 and 2 watched, it shows 3 of 5.
            remainCntTmp.Text = Lcz.Format(Localize_UIRemainingCnt, DailyLimit - Progress.GetDefeatRvCnt_Func(), DailyLimit);
            groupObj.Shown = true;
            LogSystem_Manager.Instance.SetAD_Impression_Func(AdType);
        }

        private void CallDel_AdDone_Func()
        {
            groupObj.Shown = false;
            PayOut(UI_RewardPopUp_Manager.ActiveType.WealthEarn, rewardData);
            Progress.SetAddDefeatRvCnt_Func();
        }
    }
}
