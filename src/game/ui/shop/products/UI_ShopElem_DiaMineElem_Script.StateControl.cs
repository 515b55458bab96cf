/*
 * Holds the state of one mine and shows the button group that fits it. Activate_Func sets the
 * first state and subscribes to the timer, whose calls then move a finished wait to Takable and an
 * ended term to Purchasable. The mine element itself sets the states that follow a purchase or a
 * take. Deactivate_Func must end the subscription.
 */
namespace Driftward.Game;

public sealed partial class UI_ShopElem_DiaMineElem_Script
{
    /// <summary>Shows the mine's price, its take button or its countdown, and moves between them as time passes.</summary>
    public sealed class StateControl
    {
        public required Node purchaseBtnGroupObj, takeBtnGroupObj, waitTimeBtnGroupObj;
        public required LocalizationSystem_Manager.LczData takeLczData, remainLczData;
        public required Label remainTimeTmp;

        private MineGrade elemGrade;

        public MineState GetElemState { get; private set; }

        public void Activate_Func(MineGrade grade, MineState state)
        {
            elemGrade = grade;
            SetState_Func(state);
            TimeSystem_Manager.Subscribe_OnTimer_Func(CallDel_Now_Func);
        }

        public void Deactivate_Func() => TimeSystem_Manager.Unsubscribe_OnTimer_Func(CallDel_Now_Func);

        public void SetState_Func(MineState state)
        {
            // Stored before SetLanguage_Func runs, which reads it to decide whether to write the
            // countdown. The state None hides all three groups.
            GetElemState = state;
            purchaseBtnGroupObj.Shown = state == MineState.Purchasable;
            takeBtnGroupObj.Shown = state == MineState.Takable;
            waitTimeBtnGroupObj.Shown = state == MineState.WaitTime;
            SetLanguage_Func();
        }

        public void SetLanguage_Func(LanguageType languageType = LanguageType.None)
        {
            takeLczData.SetLcz_Func(languageType);
            remainLczData.SetLcz_Func(languageType);
            // The result is not used here. Moving on to Takable is left to the timer.
            if (GetElemState == MineState.WaitTime) TrySetWaitTime_Func(TimeSystem_Manager.Now);
        }

        /// <returns>False when the wait is over.</returns>
        private bool TrySetWaitTime_Func(DateTime now)
        {
            // With the reset at 10:00, a call at 09:30 shows 30 minutes. At 10:00 the wait is
            // zero, so it returns false and leaves the label as it was.
            var wait = Shop.GetShopTakeResetTime_Func(elemGrade) - now;
            if (wait <= TimeSpan.Zero) return false;

            remainTimeTmp.SetLcz_Func(wait, isContainDay: false);
            return true;
        }

        private void CallDel_Now_Func(DateTime now)
        {
            // A mine that is not bought has no term or wait to follow.
            if (GetElemState == MineState.Purchasable) return;

            // Tested before the wait, so a mine whose term and wait are both over becomes
            // Purchasable and not Takable. A yield that was not taken by then is no longer
            // offered.
            if (now >= Shop.GetShopMineResetTime_Func(elemGrade))
            {
                SetState_Func(MineState.Purchasable);
                Shop.SetShopMineReset_Func(elemGrade);
            }
            else if (GetElemState == MineState.WaitTime && !TrySetWaitTime_Func(now))
            {
                SetState_Func(MineState.Takable);
            }
        }
    }
}
