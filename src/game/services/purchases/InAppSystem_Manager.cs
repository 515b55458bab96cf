/*
 * Sells goods through the store and grants them when the store answers. Init_Cor publishes the
 * instance and starts the set-up, and the OnInitialized answer fills productDic, without which
 * nothing can be bought. OnPurchase_Func puts a request with its callback into pendingList, raises
 * the input blocker and calls the store. ProcessPurchase then takes the request back, runs the
 * callback and finishes the purchase, while OnPurchaseFailed drops the request. A purchase whose
 * callback throws is not finished.
 */
namespace Driftward.Game;

/// <summary>The one place where goods are bought for money.</summary>
public sealed partial class InAppSystem_Manager : Component, IStoreListener
{
    public static InAppSystem_Manager Instance = null!;

    public required UI_PurchaingLoading_Script loadingClass;

    private readonly Dictionary<string, InAppType> goodsKeyInAppTypeDic =
        Enum.GetValues<InAppType>().Where(type => type != InAppType.None).ToDictionary(GetGoodsKey_Func);

    // Oldest first. A request outlives the blocker's time-out and goods share products, so an answer takes its product's oldest.
    private readonly List<Request> pendingList = [];

    /// <summary>
    /// Null until the store has answered, which is what IsInitialized tests. An empty catalogue
    /// therefore still counts as initialised.
    /// </summary>
    private Dictionary<string, StoreProduct>? productDic;

    public enum InAppResult { None = 0, Success = 10, Failure = 20, CancleByUser = 30 }

    public IEnumerator Init_Cor()
    {
        Instance = this;
        loadingClass.Init_Func();
        SetUpStore();
        // Only the title screen is waited for here, not the store's answer, so callers must still
        // check IsInitialized.
        yield return UI_Title_Manager.Instance.OnLoading_Cor();
    }

    public bool IsInitialized() => productDic is not null;

    /// <summary>
    /// Products are registered under the table's row key, not under the platform's own identifier,
    /// so inappTableID is what finds them. The result is null while there is no catalogue.
    /// </summary>
    public StoreProduct? GetProduct_Func(GoodsData goodsData) => productDic?.GetValue_Func(goodsData.inappTableID);

    /// <summary>The store's own price text, or a visibly provisional one while the store has none.</summary>
    public string GetLocalizedPriceStr_Func(GoodsData goodsData)
    {
        if (goodsData.currencyType != CurrencyType.Cash)
            Log.Error($"인앱 상품도 아닌 굿즈 데이터의 인앱 가격을 알려하고 있음 : {goodsData.key}");
        // A price of 5 reads "!5$" until the store supplies its text. Goods that are not sold for
        // cash are reported above but still get a text.
        return GetProduct_Func(goodsData)?.PriceText ?? string.Create(Locale.Numbers, $"!{goodsData.price}$");
    }

    public void OnPurchase_Func(string goodsKey, Action callback) =>
        OnPurchase_Func(DataBase_Manager.Instance.goods.GetGoodsData_Func(goodsKey), callback);

    /// <param name="callback">Grants the goods. It runs only on success, however late that comes.</param>
    public void OnPurchase_Func(GoodsData goodsData, Action callback)
    {
        if (goodsData.currencyType != CurrencyType.Cash)
        {
            Log.Error($"인앱 상품이 아닌 걸로 결제를 시도하였습니다. GoodsKey : {goodsData.key}");
            return;
        }

        // The request is refused, not queued, so the callback is dropped and the player has to try
        // again.
        if (!IsInitialized())
        {
            Log.Warning($"The store is not ready, so {goodsData.key} cannot be bought.");
            UI_Toast_Manager.Instance.OnToast_Func(UI_Toast_Manager.ToastType.PurchaseFail);
            return;
        }

        var description = $"Goods : {goodsData.key} / InAppID : {goodsData.inappTableID}";
        if (GetProduct_Func(goodsData) is not { } product)
        {
            Log.Error($"존재하지 않은 InApp ID로 결제를 시도함. {description}");
            return;
        }

        // Logged ahead of the availability check, so attempts at unavailable products are counted
        // too.
        LogSystem_Manager.Instance.SetInApp_Try_Func(goodsData.key);
        loadingClass.Activate_Func();
        if (!product.IsAvailable)
        {
            Log.Info(
                $"@@@@ BuyProductID: FAIL. Not purchasing product, either is not found or is not available for purchase. {description}");
            return;
        }

        // Queued before the store is called, so that an answer arriving during the call already
        // finds its request.
        pendingList.Add(new Request(product.Id, goodsData.key, callback));
        Log.Info($"Purchasing product asychronously: '{product.Id}'");
        Services.Store.Purchase(product.Id);
    }

    void IStoreListener.OnInitialized(IReadOnlyList<StoreProduct> catalogue)
    {
        // A repeated set-up, such as one started by RestorePurchases, replaces the whole
        // catalogue.
        productDic = [];
        Log.Info($"@ _productArr Legnth : {catalogue.Count}");
        foreach (var product in catalogue)
        {
            productDic.Add_Func(product.Id, product);
            Log.Info($"@ {product.Id} : {product.Price} {product.CurrencyCode}");
        }

        InitializeRestore();
    }

    void IStoreListener.OnInitializeFailed(string reason) => Log.Info($"@@@@ 인앱 초기화 실패 Error : {reason}");

    void IStoreListener.ProcessPurchase(StoreProduct product)
    {
        Log.Info($"@@@ 인앱 결제 1 다음의 결제 ID를 콜백 받음 : {product.Id}");
        // The store reports the row key as the product's identifier. The row is looked up only to
        // confirm that the product is known and has an identifier for the store.
        var storeID = InAppRows().FirstOrDefault(row => row.key == product.Id)?.GetInAppID_Func();
        Log.Info($"@@@ {storeID}");

        // The order of the cases matters. During a restore a purchase is only collected when no
        // request waits for its product; otherwise the player is buying it right now and must get
        // the goods. Only a failed grant leaves early.
        if (string.IsNullOrEmpty(storeID))
            Log.Info($"ProcessPurchase: FAIL. Unrecognized product: '{product.Id}'");
        else if (stateInitRestore == IAPInitRestoreState.Ing && !IsPending(product))
            CollectRestored(product);
        else if (!OnPurchaseSuccess_Func(product, isLog: true))
            return;

        // Closes the purchase with the store. It must stay behind the grant, or goods that could
        // not be granted would be lost with a closed purchase.
        Services.Store.Finish(product);
    }

    void IStoreListener.OnPurchaseFailed(StoreProduct? product, PurchaseFailure reason)
    {
        Log.Info($"@@@@@@ OnPurchaseFailed : ID : {product?.Id}  Reason : {reason}");
        if (reason == PurchaseFailure.DuplicateTransaction)
            Log.Info($"@@@@ 이미 구입했던 상품 (비소모성) id : {product?.Id}");

        OnPurchaseFailed_Func(product, reason);
    }

    private static InAppRow[] InAppRows() => DataBase_Manager.Instance.inApp.GetInAppDataArr_Func();

    /// <summary>
    /// Turns an exception from the callback into false, so that the caller can still lift the
    /// blocker, tell the player and keep the purchase open.
    /// </summary>
    private static bool TryGrant(Request request)
    {
        try
        {
            request.Grant();
            return true;
        }
        catch (Exception exception)
        {
            Log.Exception(exception);
            return false;
        }
    }

    private void SetUpStore()
    {
        Log.Info("@@@@ 인앱 초기화 시작");
        // Several goods can share one product, hence a lookup and not a dictionary. It also yields
        // an empty sequence for a product without goods, whose list price then becomes 0.
        var goodsByProduct = DataBase_Manager.Instance.goods.GetGoodsDataArr_Func().ToLookup(goods => goods.inappTableID);
        var products = new List<ProductDefinition>();
        foreach (var row in InAppRows())
        {
            // A row without an identifier is left out, and the remaining products are still
            // registered.
            if (string.IsNullOrEmpty(row.GetInAppID_Func()))
            {
                Log.Error($"다음의 상품에 인앱 ID가 비어있습니다. : {row.key}");
                continue;
            }

            var storeIDs = new Dictionary<string, string> { ["AppleAppStore"] = row.appleID, ["GooglePlay"] = row.googleID };
            var listPrice = (decimal)(goodsByProduct[row.key].FirstOrDefault()?.price ?? 0);
            products.Add(new ProductDefinition(row.key, ProductType.Consumable, storeIDs, listPrice));
        }

        // The answer comes back through OnInitialized or OnInitializeFailed on this object.
        Services.Store.Initialize(products, this);
    }

    /// <returns>False when the goods could not be granted, so that the purchase must stay open with the store.</returns>
    private bool OnPurchaseSuccess_Func(StoreProduct product, bool isLog)
    {
        // The request leaves the list before its callback runs, so one request is never granted by
        // two answers.
        if (TakeRequest(product) is { } request)
        {
            if (!TryGrant(request))
            {
                LogSystem_Manager.Instance.SetInApp_Fail_Func(PurchaseFailure.Unknown);
                Conclude(UI_Toast_Manager.ToastType.PurchaseFail);
                return false;
            }

            Conclude(UI_Toast_Manager.ToastType.PurchaseDone);
            UserSystem_Manager.Instance.monetization.SetAddInAppSuccess_Func(request.GoodsKey, isSave: true, isLog);
        }
        else
        {
            Log.Error("?");
        }

        // A failed grant has already returned, so neither service counts it as a sale.
        if (Services.IsIos)
        {
            Attribution_Manager.Instance.SetIAPEvent(product);
            Social_Manager.Instance.SetIAPEvent(product);
        }

        return true;
    }

    private void OnPurchaseFailed_Func(StoreProduct? product, PurchaseFailure reason)
    {
        LogSystem_Manager.Instance.SetInApp_Fail_Func(reason);
        // A failure that names no product is taken for that of the latest request.
        if (product is not null)
            TakeRequest(product);
        else if (pendingList.Count > 0)
            pendingList.RemoveAt(pendingList.Count - 1);
        // Runs even when no request matched, so the blocker does not stay up after a failure.
        Conclude(UI_Toast_Manager.ToastType.PurchaseFail);
    }

    private bool IsPending(StoreProduct product) => pendingList.Exists(request => request.ProductID == product.Id);

    /// <summary>
    /// FindIndex returns the first match, which is the oldest. With requests for A, B and A
    /// waiting, an answer for A takes the first and leaves B and A. No match gives -1 and so null.
    /// </summary>
    private Request? TakeRequest(StoreProduct product) =>
        pendingList.FindIndex(request => request.ProductID == product.Id) is var index and >= 0
            ? pendingList.GetTakeItem_Func(index)
            : null;

    /// <summary>
    /// Lowering the blocker also stops its timer, which would otherwise add a failure toast of its
    /// own later.
    /// </summary>
    private void Conclude(UI_Toast_Manager.ToastType toastType)
    {
        loadingClass.Deactivate_Func();
        UI_Toast_Manager.Instance.OnToast_Func(toastType);
    }

    /// <summary>
    /// GoodsKey is kept beside ProductID because a shared product does not tell which goods were
    /// asked for.
    /// </summary>
    private sealed record Request(string ProductID, string GoodsKey, Action Grant);
}
