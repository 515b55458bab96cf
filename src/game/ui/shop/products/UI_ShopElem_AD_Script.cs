/*
 * Offers a product as long as the day's advertisement views last. Activate_Func runs the base
 * activation and reports the impression only if views are left. Purchase_Func counts each view
 * and, after the last one, hands over to the product's RemainDoneResult, which covers or hides it.
 */
namespace Driftward.Game;

/// <summary>A product that is paid for with an advertisement, a few times a day.</summary>
public sealed class UI_ShopElem_AD_Script : UI_ShopElem_Script
{
    public required AdType adType;
    public required RemainDoneResult remainDoneResult;
    public Label? titleTmp, remainCountTmp;
    public float impreesionDelayTime = 1;

    /// <summary>Which daily count of views a product draws on.</summary>
    public enum AdType { None = 0, EquipGacha = 10, EarnDia = 20 }

    /// <summary>
    /// Read from the record at each use, so it already reflects a view that was just counted.
    /// </summary>
    public int RemainingViews => Shop.GetRemainAdViewCount_Func(adType, Goods);

    public override void Activate_Func()
    {
        bool isRemain = RemainingViews > 0;
        if (isRemain)
        {
            base.Activate_Func();
            ReportImpression(
                () => LogSystem_Manager.Instance.SetAD_Impression_Func(EnumChange.GetLogAdType_Func(adType)), impreesionDelayTime);
        }

        // Called with views left as well, so that SoldOut can take away a cover from before.
        remainDoneResult.RemainDone_Func(this, isRemain);
    }

    protected override void SetLanguageChild_Func(LanguageType languageType)
    {
        if (!string.IsNullOrEmpty(Goods.nameKey)) titleTmp?.SetLcz_Func(Goods.nameKey, languageType);
        // Two views left of five show as (2/5).
        remainCountTmp?.Text = $"({RemainingViews}/{Goods.dailyLimit})";
    }

    protected override void Purchase_Func(GoodsData goodsData)
    {
        base.Purchase_Func(goodsData);
        // The view must be counted before RemainingViews is read again, or the last one would go
        // unnoticed.
        Shop.SetAdView_Func(adType);
        if (RemainingViews <= 0) remainDoneResult.RemainDone_Func(this, isRemain: false);
    }

    /// <summary>What becomes of the product when the day's views are used up.</summary>
    public abstract class RemainDoneResult
    {
        /// <summary>
        /// Gets isRemain true when a product with views left is activated, so an implementation has
        /// to handle both values.
        /// </summary>
        public abstract void RemainDone_Func(UI_ShopElem_AD_Script elemClass, bool isRemain);
    }

    /// <summary>Covers it.</summary>
    public sealed class SoldOut : RemainDoneResult
    {
        public required Node soldOutObj;
        public required Label soldOutTmp;

        public override void RemainDone_Func(UI_ShopElem_AD_Script elemClass, bool isRemain)
        {
            soldOutObj.Shown = !isRemain;
            soldOutTmp.SetLcz_Func(GameDataKeys.Localize_UIBuyDone);
        }
    }

    /// <summary>Hides it.</summary>
    public sealed class ObjDeactive : RemainDoneResult
    {
        public override void RemainDone_Func(UI_ShopElem_AD_Script elemClass, bool isRemain)
        {
            // Acts only when the views are used up. Nothing here shows the product again.
            if (!isRemain) elemClass.Deactivate_Func();
        }
    }
}
