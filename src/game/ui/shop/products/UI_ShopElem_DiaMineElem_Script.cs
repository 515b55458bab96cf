/*
 * Sells a diamond mine and pays out its yield. Activate_Func works out the state from the shop
 * record and gives it to StateControl, which follows the clock from then on. A click buys, takes
 * or shows a toast, depending on that state. Purchase_Func and Take write the record before they
 * set the new state, because StateControl reads its times from there.
 */
using static Driftward.Game.ScreenServices;
using LczData = Driftward.Game.LocalizationSystem_Manager.LczData;

namespace Driftward.Game;

/// <summary>A diamond mine: a first batch at purchase, and then a yield to take on each day of its term.</summary>
public sealed partial class UI_ShopElem_DiaMineElem_Script : UI_ShopElem_Script
{
    public required LczData titleLczData, firstDescLczData, everyDayLczData;
    /// <summary>Their texts take the first batch and the daily yield.</summary>
    public required LczData firstQuantityLczData, quantityLczData;
    public required MineGrade elemGrade;
    public required StateControl stateControl;

    public enum MineGrade { None = 0, Normal = 10, Premium = 20 }

    public enum MineState { None = 0, Purchasable = 10, Takable = 20, WaitTime = 30 }

    /// <summary>
    /// Comes from the tuning values and not from the goods. Grades other than Premium get the basic
    /// yield.
    /// </summary>
    private int DailyYield => Tuning.Count(
        elemGrade == MineGrade.Premium ? GameDataKeys.Define_DIAMINE_PREMIUM_REPEATREWARD : GameDataKeys.Define_DIAMINE_BASIC_REPEATREWARD);

    public void CallBtn_Selected_Func()
    {
        switch (stateControl.GetElemState)
        {
            case MineState.Purchasable: TryBuy_Func(); break;
            case MineState.Takable: Take(); break;
            case MineState.WaitTime: Toast(UI_Toast_Manager.ToastType.AlreadyCollect); break;
        }
    }

    /// <summary>
    /// The purchase is tested first, as the take time matters only for a mine that is owned. A time
    /// equal to the reset counts as Takable, just as in StateControl.
    /// </summary>
    protected override void Activate_Func(GoodsData goodsData) => stateControl.Activate_Func(
        elemGrade,
        !Shop.IsShopMinePurchase_Func(elemGrade) ? MineState.Purchasable
        : TimeSystem_Manager.Now < Shop.GetShopTakeResetTime_Func(elemGrade) ? MineState.WaitTime
        : MineState.Takable);

    protected override void Purchase_Func(GoodsData goodsData)
    {
        base.Purchase_Func(goodsData);
        Shop.SetShopMinePurchase_Func(elemGrade);
        // A new mine does not start with a wait, so its first yield can be taken at once.
        stateControl.SetState_Func(MineState.Takable);
    }

    protected override void SetLanguageChild_Func(LanguageType languageType)
    {
        titleLczData.SetLcz_Func(languageType);
        everyDayLczData.SetLcz_Func(languageType);
        firstDescLczData.SetLcz_Func(languageType);
        // The first batch is the goods' first reward, so the goods need at least one.
        firstQuantityLczData.SetLcz_Func(Goods.rewardDataArr[0].rewardValue.ToInt().ToString_Func(), languageType);
        quantityLczData.SetLcz_Func(DailyYield.ToString_Func(), languageType);
        stateControl.SetLanguage_Func(languageType);
    }

    /// <summary>
    /// Pays without a check of its own and relies on CallBtn_Selected_Func calling it only in the
    /// state Takable.
    /// </summary>
    private void Take()
    {
        PayOut(UI_RewardPopUp_Manager.ActiveType.WealthEarn, [new(ItemType.Diamond, DailyYield)]);
        Shop.SetShopMineTake_Func(elemGrade, out bool isDepletion, out var mineEnd);
        // WaitTime writes the countdown at once, so the record must already hold the new take
        // time. A depleted mine goes straight back on sale.
        stateControl.SetState_Func(isDepletion ? MineState.Purchasable : MineState.WaitTime);

        // Days counts whole days only, so the log starts at day 1. With a term of 30 and 29 days
        // and 5 hours left, it is 30 - 29 = 1, and a day later 30 - 28 = 2.
        int day = Tuning.Count(GameDataKeys.Define_DIAMINE_TERM) - (mineEnd - TimeSystem_Manager.Now).Days;
        LogSystem_Manager.Instance.SetTakeDiaMine_Func(elemGrade, day);
    }
}
