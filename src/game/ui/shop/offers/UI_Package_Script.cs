/*
 * Takes a package pop-up from opening to payout. The public Activate_Func fills the shared labels
 * and then passes the package to the subclass through the abstract overload. The purchase button
 * gives the in-app system a callback, and only that callback grants the rewards and closes the
 * pop-up.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>A pop-up that sells one package for money. It stays open when the purchase fails.</summary>
public abstract class UI_Package_Script : Component
{
    public required string packageDataKey;
    public required Node groupObj;
    public required UI_ShopElem_CurrencyType_Script currencyTypeClass;
    public Label? titleTmp, valuableTmp;

    public string GetPackageDataKey => packageDataKey;

    private PackageData Package => Data.package.GetPackageData_Func(packageDataKey);

    /// <summary>
    /// Layer 0 only hides the pop-up. The price waits for layer 1.
    /// </summary>
    public void Init_Func(int layer)
    {
        if (layer == 0) Deactivate_Func();
        else if (layer == 1) currencyTypeClass.Init_Func(Package.GetGoodsData_Func());
    }

    public void Activate_Func()
    {
        groupObj.Shown = true;
        titleTmp?.Text = Package.GetTitleLczStr_Func() ?? "";
        valuableTmp?.SetLcz_Func(GameDataKeys.Localize_UIMultipleValue, Package.valuation);
        Activate_Func(Package);
        Package.OnImpressionLog_Func();
    }

    public void Deactivate_Func() => groupObj.Shown = false;

    public void CallBtn_OnPurchase_Func() => InAppSystem_Manager.Instance.OnPurchase_Func(Package.goodsDataKey, CallDel_PurchaseDone_Func);

    public void CallBtn_Close_Func() => Deactivate_Func();

    protected abstract void Activate_Func(PackageData packageData);

    /// <summary>
    /// Grants the goods' rewards, so an override has to call the base to keep the payout.
    /// </summary>
    protected virtual void PurchaseDone_Func() => Package.GetGoodsData_Func().OnReward_Func();

    private void CallDel_PurchaseDone_Func()
    {
        PurchaseDone_Func();
        Deactivate_Func();
    }
}
