using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>One product on sale, with the way in which it is paid for.</summary>
public abstract class UI_ShopElem_Script : Component
{
    public string goodsKey = "";
    /// <summary>Must be of the currency that the goods are priced in.</summary>
    public required UI_ShopElem_CurrencyType_Script currencyTypeClass;
    public required TutorialData_A_FocusingTarget.TargetClassData targetClassData;
    public UI_ShopElem_AdditionalReward_Script? additionalRewardClass;

    private Routine? impressionCor;

    public TutorialData_A_FocusingTarget.TargetClassData GetTargetClassData => targetClassData;

    public GoodsData? GetCurrentGoodsData => goodsKey.Length == 0 ? null : Goods;

    protected static UserSystem_Manager.Shop Shop => User.shop;

    protected GoodsData Goods => Data.goods.GetGoodsData_Func(goodsKey);

    public virtual void Init_Func()
    {
        if (GetCurrentGoodsData is { } goods)
        {
            SetPrice(goods);
            if (goods.addReward > 0) additionalRewardClass?.Init_Func(goods.addReward);
        }

        Node.Shown = false;
    }

    public virtual void Activate_Func()
    {
        Node.Shown = true;
        Activate_Func(Goods);
        SetLanguage_Func();
    }

    public virtual void Deactivate_Func()
    {
        impressionCor?.Stop();
        Node.Shown = false;
    }

    public void SetLanguage_Func(LanguageType languageType = LanguageType.None)
    {
        currencyTypeClass.SetLanguage_Func(languageType);
        SetLanguageChild_Func(languageType);
    }

    public void CallBtn_TryBuy_Func() => TryBuy_Func();

    protected virtual void Activate_Func(GoodsData goodsData) { }

    protected abstract void SetLanguageChild_Func(LanguageType languageType);

    protected virtual void TryBuy_Func()
    {
        var goods = Goods;
        Pay(() => Purchase_Func(goods));
    }

    protected virtual void Purchase_Func(GoodsData goodsData) => goodsData.OnReward_Func();

    /// <param name="grant">May run long after the element has moved on to other goods, so it must hold on to what was asked for.</param>
    protected void Pay(Action grant) => currencyTypeClass.TryBuy_Func(isPaid =>
    {
        if (isPaid) grant();
        else Toast(currencyTypeClass.GetFailCause_Func());
    });

    protected void SetPrice(GoodsData goodsData)
    {
        if (currencyTypeClass.GetCurrencyType == goodsData.currencyType) currencyTypeClass.Init_Func(goodsData);
    }

    /// <summary>Reports the product as seen, unless it is hidden before that many real seconds have passed.</summary>
    protected void ReportImpression(Action report, float delay)
    {
        impressionCor?.Stop();
        impressionCor = Coroutine_C.Invoke_Func(report, delay, isUnscaledTime: true);
    }
}
