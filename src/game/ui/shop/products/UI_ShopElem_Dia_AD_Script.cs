/*
 * Offers goods in exchange for an advertisement view, up to the daily limit in the goods data.
 * While active it is subscribed to midnight, when it closes and reopens itself so that the count
 * and the impression timer start over. A tap goes to the base class's payment if views remain, and
 * otherwise ends in a toast. A paid view comes back through Purchase_Func, which grants the goods,
 * counts the view and redraws.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>Diamonds for an advertisement, a few times a day.</summary>
public sealed class UI_ShopElem_Dia_AD_Script : UI_ShopElem_Dia_Script
{
    private const UI_ShopElem_AD_Script.AdType Counter = UI_ShopElem_AD_Script.AdType.EarnDia;
    private const float ImpressionDelay = 3;

    public required Label remainCountTmp, soldOutTmp;
    public required Node soldOutObj;

    private int RemainingViews => Shop.GetRemainAdViewCount_Func(Counter, Goods);

    public override void Activate_Func()
    {
        base.Activate_Func();
        TimeSystem_Manager.Subscribe_Midnight_Func(CallDel_Midnight_Func);
        ReportImpression(() => LogSystem_Manager.Instance.SetAD_Impression_Func(ADvertiseSystem_Manager.AdType.ShopDia), ImpressionDelay);
    }

    public override void Deactivate_Func()
    {
        TimeSystem_Manager.Unsubscribe_Midnight_Func(CallDel_Midnight_Func);
        base.Deactivate_Func();
    }

    protected override void SetLanguageChild_Func(LanguageType languageType)
    {
        base.SetLanguageChild_Func(languageType);
        soldOutObj.Shown = RemainingViews <= 0;
        soldOutTmp.SetLcz_Func(GameDataKeys.Localize_UIBuyDone, languageType);
        remainCountTmp.Text = Lcz.Format(GameDataKeys.Localize_UIRemainingCnt, RemainingViews, Goods.dailyLimit);
    }

    protected override void TryBuy_Func()
    {
        if (RemainingViews <= 0) Toast(UI_Toast_Manager.ToastType.AlreadyCollect);
        else base.TryBuy_Func();
    }

    protected override void Purchase_Func(GoodsData goodsData)
    {
        base.Purchase_Func(goodsData);
        // Counted before the redraw, because SetLanguageChild_Func asks the shop again for the
        // remaining views. The other way round, the label and the sold-out sign would lag one view
        // behind.
        Shop.SetAdView_Func(Counter);
        SetLanguage_Func();
    }

    private void CallDel_Midnight_Func()
    {
        Deactivate_Func();
        Activate_Func();
    }
}
