namespace Driftward.Game;

/// <summary>Shows a product's price and collects it.</summary>
public abstract class UI_ShopElem_CurrencyType_Script : Component
{
    public abstract CurrencyType GetCurrencyType { get; }

    public virtual void Init_Func(GoodsData goodsData) { }

    /// <param name="callback">Is told whether the price was paid. It is not called when the player backs out or has been told why.</param>
    public abstract void TryBuy_Func(Action<bool> callback);

    public virtual UI_Toast_Manager.ToastType GetFailCause_Func() => UI_Toast_Manager.ToastType.LackResource;

    public virtual void SetLanguage_Func(LanguageType languageType = LanguageType.None) { }
}
