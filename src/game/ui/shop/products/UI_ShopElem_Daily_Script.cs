/*
 * Sells a product once a day, going by a flag in the shop record. Activate_Func draws the reward
 * box and the sold-out covers, TryBuy_Func turns away a second purchase, and Purchase_Func sets
 * the flag and redraws the covers.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>A product that can be bought once a day. Its first reward is an item.</summary>
public sealed class UI_ShopElem_Daily_Script : UI_ShopElem_Script
{
    /// <summary>Its place among the record's daily flags.</summary>
    public required int elemID;
    public required UI_ItemElem_TimeBox_Script timeBoxClass;
    public required Label buyTmp, soldOutTmp;
    public required Node[] soldOutObjArr;

    /// <summary>
    /// Looked up by elemID at each use, so two products with the same ID would sell out together.
    /// </summary>
    private bool IsSoldOut => Shop.IsDailyProductPurchased_Func(elemID);

    public override void Init_Func()
    {
        base.Init_Func();
        timeBoxClass.Init_Func();
    }

    protected override void Activate_Func(GoodsData goodsData)
    {
        // The cast throws if the first reward is of another type.
        var box = (GoodsData.RewardData_Item)goodsData.rewardDataArr[0];
        timeBoxClass.Activate_CommonItem_Func(box.itemType, box.rewardValue.ToInt());
        SyncSoldOut();
    }

    protected override void SetLanguageChild_Func(LanguageType languageType)
    {
        timeBoxClass.SetLanguage_Func(languageType);
        buyTmp.SetLcz_Func(GameDataKeys.Localize_UIBuy, languageType);
        soldOutTmp.SetLcz_Func(GameDataKeys.Localize_UIBuyDone, languageType);
    }

    protected override void TryBuy_Func()
    {
        // Tested before the base call, so a sold-out product does not start another purchase.
        if (IsSoldOut) Toast(UI_Toast_Manager.ToastType.AlreadyPurhcased);
        else base.TryBuy_Func();
    }

    protected override void Purchase_Func(GoodsData goodsData)
    {
        base.Purchase_Func(goodsData);
        // Has to come before SyncSoldOut, which reads this flag.
        Shop.SetDailyProductPurchase_Func(elemID);
        SyncSoldOut();
    }

    private void SyncSoldOut()
    {
        foreach (var cover in soldOutObjArr) cover.Shown = IsSoldOut;
    }
}
