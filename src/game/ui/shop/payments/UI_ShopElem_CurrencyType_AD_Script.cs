/*
 * Shows an advertisement as the payment and passes its outcome to the callback. Only the result
 * Success counts as paid. Other results give false, for which GetFailCause_Func names the matching
 * toast.
 */
namespace Driftward.Game;

/// <summary>Payment by watching an advertisement.</summary>
public sealed class UI_ShopElem_CurrencyType_AD_Script : UI_ShopElem_CurrencyType_Script
{
    public required Label showAdTmp;
    public required ADvertiseSystem_Manager.AdType adType;
    /// <summary>
    /// Can be set per product, and SetLanguage_Func looks it up again at each call.
    /// </summary>
    public string showAdLczKey = GameDataKeys.Localize_Watch;

    public override CurrencyType GetCurrencyType => CurrencyType.AD;

    public override void TryBuy_Func(Action<bool> callback) =>
        ADvertiseSystem_Manager.Instance.ShowAD_Func(result => callback(result == ADvertiseSystem_Manager.ResultState.Success), adType);

    public override UI_Toast_Manager.ToastType GetFailCause_Func() => UI_Toast_Manager.ToastType.ADNotReady;

    public override void SetLanguage_Func(LanguageType languageType = LanguageType.None) =>
        showAdTmp.SetLcz_Func(showAdLczKey, languageType);
}
