/*
 * Shows the premium pass's benefits, its price and the time left, and starts its purchase.
 * Activate_Func starts a countdown that Deactivate_Func stops. The purchase button closes the
 * pop-up without waiting for the store. When the purchase succeeds, the static callback registers
 * the benefits and has UI_BattlePass_Manager redraw the pass screen.
 */
using static Driftward.Game.GameDataKeys;
using static Driftward.Game.ScreenServices;
using BtnType = Driftward.Game.DataBase_Manager.UI.BtnType;

namespace Driftward.Game;

/// <summary>Lists what the premium pass brings, and sells it.</summary>
public sealed class UI_BattlePass_BuyPopUp_Manager : Component
{
    public static UI_BattlePass_BuyPopUp_Manager Instance = null!;

    public required Node groupObj;
    public required Label titleTmp, subTitleTmp, valueTmp, recommendTmp, priceTmp, expireTmp;
    /// <summary>One for each of the goods' second to fifth rewards.</summary>
    public required Label[] rewardTmpArr;
    public required Image btnImg;

    /// <summary>
    /// Null until the first opening, which is why Deactivate_Func can also run during Init_Func.
    /// </summary>
    private Routine? expireCor;

    private static GoodsData Premium => Data.goods.GetGoodsData_Func(Goods_Goods_Pass_Hero1);

    private static UserSystem_Manager.Pass Pass => User.pass;

    public void Init_Func(int layer)
    {
        if (layer != 0) return;
        Instance = this;
        Deactivate_Func();
    }

    public void Activate_Func()
    {
        var ui = Data.ui;
        groupObj.Shown = true;
        titleTmp.SetLcz_Func(Localize_UIPassReward);
        subTitleTmp.SetLcz_Func(Premium.nameKey);
        valueTmp.SetLcz_Func(Localize_UIMultipleValue, ui.battlePassValueMultiple);
        recommendTmp.SetLcz_Func(Localize_UIPassRewardPopup1);
        ListBenefits(Premium.rewardDataArr);

        // Decides both the price text and the button's colour. A bought pass stays clickable and
        // answers with a toast.
        bool isBought = Pass.IsPremiumBuied_Func();
        priceTmp.Text = isBought ? Lcz.Text(Localize_UIComplete) : InAppSystem_Manager.Instance.GetLocalizedPriceStr_Func(Premium);
        btnImg.Sprite = ui.GetBtnSprite_Func(isBought ? BtnType.Gray : BtnType.Yellow);

        expireCor = StartRoutine(Countdown.Until_Cor(Pass.GetExpireTime_Func(), remaining => expireTmp.Text =
            $"{Lcz.Text(Localize_UIPassTime)} {Texts.GetLcz_Func(remaining, isContainDay: true)}"));
    }

    public void Deactivate_Func()
    {
        expireCor?.Stop();
        groupObj.Shown = false;
    }

    public void CallBtn_Back_Func() => Deactivate_Func();

    public void CallBtn_Purchase_Func()
    {
        // Asked again at the click, so that an owned pass does not reach the store. The pop-up
        // stays open in that case.
        if (Pass.IsPremiumBuied_Func())
        {
            Toast(UI_Toast_Manager.ToastType.AlreadyPurhcased);
            return;
        }

        // The callback uses no state of this pop-up, so it still works after the closing below.
        InAppSystem_Manager.Instance.OnPurchase_Func(Premium, CallDel_OnPurchase_Func);
        Deactivate_Func();
    }

    private static void CallDel_OnPurchase_Func()
    {
        // Rewards of other types in the goods are passed over here. The redraw comes after the
        // loop, when the benefits are registered.
        foreach (var benefit in Premium.rewardDataArr.OfType<GoodsData.RewardData_Once>())
            OnceSystem_Manager.Instance.SetOnce_Func(benefit);
        UI_BattlePass_Manager.Instance.PremiumBuied_Func();
    }

    /// <summary>
    /// Label i shows reward i + 1, so the goods need at least five rewards and the first is not
    /// listed.
    /// </summary>
    private void ListBenefits(GoodsData.RewardData[] rewards)
    {
        rewardTmpArr[0].SetLcz_Func(Localize_UIPassRewardPopup2, rewards[1].rewardValue.GetPercent_Func());
        rewardTmpArr[1].SetLcz_Func(Localize_UIPassRewardPopup3, rewards[2].rewardValue.GetPercent_Func());
        // This reward is held in minutes and shown in whole hours. The integer division drops the
        // rest, so 150 minutes show as 2.
        rewardTmpArr[2].SetLcz_Func(Localize_UIPassRewardPopup4, (int)(rewards[3].rewardValue.ToInt() / TimeSpan.MinutesPerHour));
        rewardTmpArr[3].SetLcz_Func(Localize_UIPassRewardPopup5, rewards[4].rewardValue.GetPercent_Func());
    }
}
