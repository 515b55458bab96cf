/*
 * Sends the events for advertisements, store purchases, spent diamonds and consent. The look-ups
 * turn a placement, a confirm type or a product into an event name, and the Set methods pass a
 * name to SetLog_Func with its parameters. For an empty name SetLog_Func logs an error and sends
 * nothing, so a case without an event does not stop the caller. Several happenings send a specific
 * event next to a general one.
 */
using AdType = Driftward.Game.ADvertiseSystem_Manager.AdType;
using ConfirmType = Driftward.Game.UI_ConfirmPopUp_Manager.ConfirmType;
using InAppType = Driftward.Game.InAppSystem_Manager.InAppType;
using ResultState = Driftward.Game.ADvertiseSystem_Manager.ResultState;

namespace Driftward.Game;

// The events of advertisements, purchases, spent diamonds and consent. A look-up gives the empty name for what has no event.
public sealed partial class LogSystem_Manager
{
    /// <summary>
    /// Indexed by the number of earlier purchases, so the order matters: 0 is the first purchase, 2
    /// the third.
    /// </summary>
    private static readonly string[] NthBuyLogKeys =
        [GameDataKeys.LogEvent_IAP_FirstBuy, GameDataKeys.LogEvent_IAP_SecondBuy, GameDataKeys.LogEvent_IAP_ThirdBuy];

    public static string GetAdImpressionLogKey_Func(AdType adType) => GetAdLogKey(adType, "Impression");

    public static string GetAdWatchLogKey_Func(AdType adType) => GetAdLogKey(adType, "Watch");

    public static string GetLogKey_Func(ConfirmType confirmType)
    {
        var place = confirmType switch
        {
            ConfirmType.HeroGatcha_1 => "Goods_Shop_Gacha1",
            ConfirmType.HeroGatcha_10 => "Goods_Shop_Gacha2",
            ConfirmType.BattlePassLvUp => "PASS_LVUP_DIA",
            ConfirmType.TimeWarp => "TimeWarp",
            ConfirmType.HeroLvReset => "HEROINFO_LVREFUNDCOST",
            ConfirmType.HeroSlotUp => "HERO_SLOT_DIA",
            ConfirmType.GoldBox_2 => "Goods_Shop_GoldBox1",
            ConfirmType.GoldBox_6 => "Goods_Shop_GoldBox2",
            ConfirmType.GoldBox_24 => "Goods_Shop_GoldBox3",
            _ => null,
        };
        // Reported here with the confirm type, because SetLog_Func would only say that the name is
        // empty.
        if (place is null)
            Log.Error($"다음의 다이아 사용처의 Log Key가 정의되지 않았습니다. : {confirmType}");
        return place is null ? "" : $"Purchase_Dia_{place}";
    }

    /// <summary>
    /// The order of the cases matters: an empty goods key gives the empty name even for
    /// BattlePass_Premium, which otherwise has a fixed name. Other keys get the prefix, with one
    /// part renamed: Goods_Pack_EquipKey_1 would become IAP_Pack_Shop_EquipKey_1.
    /// </summary>
    public static string GetLogKey_Func(InAppType inAppType) => InAppSystem_Manager.GetGoodsKey_Func(inAppType) switch
    {
        "" => "",
        _ when inAppType == InAppType.BattlePass_Premium => GameDataKeys.LogEvent_IAP_Goods_Pass_1,
        var goodsKey => "IAP_" + goodsKey.Replace("Goods_Pack_EquipKey", "Pack_Shop_EquipKey"),
    };

    public void SetAD_Try_Func() => SetLog_Func(GameDataKeys.LogEvent_ADS_ALL_Try);

    public void SetAD_Impression_Func(AdType adType)
    {
        SetLog_Func(GetAdImpressionLogKey_Func(adType));
        SetLog_Func(GameDataKeys.LogEvent_ADS_ALL_Impression);
    }

    /// <summary>
    /// A success sends the placement's own event and the general one, a failure the general one
    /// alone. ResultState.None ends in the empty name and so in a logged error.
    /// </summary>
    public void SetAD_Result_Func(ResultState resultState, AdType adType)
    {
        if (resultState == ResultState.Success)
            SetLog_Func(GetAdWatchLogKey_Func(adType));
        SetLog_Func(resultState switch
        {
            ResultState.Success => GameDataKeys.LogEvent_ADS_ALL_Watch,
            ResultState.Fail => GameDataKeys.LogEvent_ADS_ALL_Fail,
            _ => "",
        });
    }

    public void SetInApp_Try_Func(string goodsKey) => SetLog_Func(GameDataKeys.LogEvent_IAP_Try);

    public void SetInApp_Fail_Func(PurchaseFailure reason)
    {
        // A cancelled purchase has its own event without parameters; the other reasons share one
        // event and travel as its Value.
        if (reason == PurchaseFailure.UserCancelled)
            SetLog_Func(GameDataKeys.LogEvent_IAP_Canceled);
        else
            SetLog_Func(GameDataKeys.LogEvent_IAP_Failed, false, Parameter_L.GetParam(reason.ToString()));
    }

    /// <param name="successCount">How many purchases came before this one.</param>
    public void SetInApp_Success_Func(float price, string goodsKey, int successCount)
    {
        // Read once, so that the events below describe the same state and the user data is not
        // gathered again for each.
        var defaults = GetDefaultParamArr_Func();
        var (value, product) = (PriceParam(price), ProductParam(goodsKey));
        SetLog_Func(GameDataKeys.LogEvent_IAP_Success, defaults, value, product);
        // Leaves out the product parameter, since the name already comes from the goods key.
        SetLog_Func(GetLogKey_Func(InAppSystem_Manager.Instance.GetInAppType_Func(goodsKey)), defaults, value);
        // ElementAtOrDefault gives null outside the array, so from the fourth purchase on, with
        // successCount 3, no extra event is sent.
        if (NthBuyLogKeys.ElementAtOrDefault(successCount) is { } nthBuy)
            SetLog_Func(nthBuy, defaults, value, product);
    }

    /// <summary>Only the general event of a purchase.</summary>
    public void SetInApp_Success_Func(int successCount, float price, string goodsKey) =>
        SetLog_Func(GameDataKeys.LogEvent_IAP_Success, true, PriceParam(price), ProductParam(goodsKey));

    public void SetPackage_Impression_Func(string logKey) => SetLog_Func(logKey, true);

    public void SetUseDia_Func(ConfirmType confirmType, int quantity, bool isCallTotalUseLog)
    {
        // A confirm type without a name loses only this event; the general one below is still sent
        // if asked for.
        SetLog_Func(GetLogKey_Func(confirmType), false, Parameter_L.GetParam(quantity));
        if (isCallTotalUseLog)
            SetUseDia_Func(quantity);
    }

    public void SetUseDia_Func(int quantity) => SetLog_Func(GameDataKeys.LogEvent_Purchase_Dia_All, false, Parameter_L.GetParam(quantity));

    public void SetGDPR_Impression_Func() => SetLog_Func(GameDataKeys.LogEvent_Service_GDPR_Impression);

    public void SetGDPR_Confirm_Func() => SetLog_Func(GameDataKeys.LogEvent_Service_GDPR_Confirm);

    public void SetIDFA_Impression_Func() => SetLog_Func(GameDataKeys.LogEvent_Service_IDFA_Impression);

    public void SetIDFA_Confirm_Func() => SetLog_Func(GameDataKeys.LogEvent_Service_IDFA_Confirm);

    public void SetATT_Impression_Func() => SetLog_Func(GameDataKeys.LogEvent_Service_ATT_Impression);

    public void SetATT_Confirm_Func() => SetLog_Func(GameDataKeys.LogEvent_Service_ATT_Confirm);

    private static AnalyticsParameter PriceParam(float price) => Parameter_L.GetParam(Parameter_L.ToDouble(price));

    private static AnalyticsParameter ProductParam(string goodsKey) => new("Param_IAP_Product", goodsKey);

    /// <summary>
    /// Four placements use the enum's own name, so renaming ShopDia, IdleReward, TimeWarp or
    /// ShopEquipGacha in AdType would also change their events. ShopDia with Watch gives
    /// ADS_ShopDia_Watch.
    /// </summary>
    private static string GetAdLogKey(AdType adType, string happening)
    {
        var placement = adType switch
        {
            AdType.UserLvUp => "UserLVUP",
            AdType.TowerKeyEarn_Fire => "TowerKeyFire",
            AdType.TowerKeyEarn_Ice => "TowerKeyIce",
            AdType.TowerKeyEarn_Grass => "TowerKeyGrass",
            AdType.DefeatAdReward_Gold => "DefeatRewardGold",
            AdType.DefeatAdReward_Meat => "DefeatRewardMeat",
            AdType.DefeatAdReward_Star => "DefeatRewardStar",
            AdType.DungeonKeyEarn_Equip => "EquipDungeon",
            AdType.VictoryAd => "VictoryAD",
            AdType.ShopDia or AdType.IdleReward or AdType.TimeWarp or AdType.ShopEquipGacha => adType.ToString(),
            _ => null,
        };
        return placement is null ? "" : $"ADS_{placement}_{happening}";
    }
}
