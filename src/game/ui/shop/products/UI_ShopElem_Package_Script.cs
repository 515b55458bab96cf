/*
 * Shows the package that the shop's rotation names, and moves on to another once it is bought.
 * Activate_Func looks up the package, takes over its goods key and lets the base class show the
 * node, which in turn calls back to fill in the icons, the price and the texts. The base class
 * grants a purchase, and PurchaseChild_Func then resets the rotation and reopens the element.
 * packageData is set between a successful activation and the next deactivation.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>The package that is on offer, with its contents and its discount. Buying it brings on the next.</summary>
public class UI_ShopElem_Package_Script : UI_ShopElem_Script
{
    private const int OriginPriceDigit = 2;

    public required Image bgImg;
    public required Label titleTmp, valuationTmp, discountTmp, originalPriceTmp;
    public required Node elemGroupTrf;
    public float impgressionDelay = 1;

    private readonly List<UI_ItemElem_Script> itemElemClassList = [];
    private PackageData? packageData;

    public static float GetElemScale => Data.ui.package_rewardElemScale;

    /// <summary>Stays hidden when the rotation found nothing to offer, or the save names a package that is gone.</summary>
    public override void Activate_Func()
    {
        var packages = Data.package;
        if (GetPackageDataKey_Func() is not { } packageKey || !packages.IsContainPackageData_Func(packageKey)) return;

        packageData = packages.GetPackageData_Func(packageKey);
        // Must come before the base call, which looks up Goods by this key and also draws the
        // texts from packageData.
        goodsKey = packageData.goodsDataKey;
        base.Activate_Func();
        ReportImpression(packageData.OnImpressionLog_Func, impgressionDelay);
    }

    public override void Deactivate_Func()
    {
        itemElemClassList.CloseAll(icon => icon.Deactivate_Func());
        packageData = null;
        base.Deactivate_Func();
    }

    protected override void Activate_Func(GoodsData goodsData)
    {
        // A reward that is not an item yields null from GetItemElem_Func, and OfType drops it, so
        // it gets no icon.
        itemElemClassList.AddRange(goodsData.rewardDataArr.Select(GetItemElem_Func).OfType<UI_ItemElem_Script>());
        SetPrice(goodsData);
    }

    protected override void SetLanguageChild_Func(LanguageType languageType)
    {
        // A change of language may reach the element while it is hidden and holds no package.
        if (packageData is null) return;

        bgImg.SetNativeSize_Func(Data.ui.GetPackageBgSprite_Func(packageData.packageBgType));
        titleTmp.Text = packageData.GetTitleLczStr_Func() ?? "";
        valuationTmp.SetLcz_Func(GameDataKeys.Localize_UIMultipleValue, packageData.valuation);
        discountTmp.Text = packageData.discountRate.GetPercentStr_Func();
        originalPriceTmp.Text =
            InAppSystem_Manager.Instance.GetProduct_Func(Goods).GetOriginPriceStr_Func(packageData.discountRate, OriginPriceDigit);
        foreach (var box in itemElemClassList.OfType<UI_ItemElem_TimeBox_Script>()) box.SetLanguage_Func(languageType);
    }

    protected override void Purchase_Func(GoodsData goodsData)
    {
        base.Purchase_Func(goodsData);
        PurchaseChild_Func(goodsData);
    }

    protected virtual string? GetPackageDataKey_Func() => Shop.GetPackageKey_Func();

    protected virtual UI_ItemElem_Script? GetItemElem_Func(GoodsData.RewardData reward) => reward is GoodsData.RewardData_Item item
        ? UI_ItemElem_Common_Script.Activate_Func(item.itemType, item.rewardValue.ToInt(), elemGroupTrf, GetElemScale)
        : null;

    // The store may answer after the package has rotated by itself, or after the shop has closed.
    private void PurchaseChild_Func(GoodsData bought)
    {
        // goodsKey outlives Deactivate_Func, so a purchase answered after closing still resets the
        // rotation. If other goods have taken the place, the buyer keeps the reward but the new
        // offer stays.
        if (bought.key != goodsKey) return;

        Shop.SetPackageReset_Func();
        if (!Node.Shown) return;
        // Closing first removes the old icons, as activation adds to the list. It also leaves the
        // element hidden if no further package is found.
        Deactivate_Func();
        Activate_Func();
    }
}
