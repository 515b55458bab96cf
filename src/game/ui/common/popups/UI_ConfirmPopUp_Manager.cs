/*
 * Sells goods for diamonds through one shared dialogue. A caller hands over the kind of goods, the
 * price and a callback that delivers them. Activate_Func shows the question and waits for the
 * button, while Activate_Immediately_Func goes straight to the purchase. Both store the order with
 * SetData_Func and lead to OnPurchase_Func, which spends, logs, delivers, closes and saves.
 * Init_Func has to run first, as it sets Instance.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>Asks before diamonds are spent, and spends them.</summary>
public sealed class UI_ConfirmPopUp_Manager : Component
{
    public static UI_ConfirmPopUp_Manager Instance = null!;

    public required Node groupObj;
    public required ClipPlayer anim;
    public required Image iconImg;
    public required Label titleTmp, descTmp, priceTmp, purchaseTmp, closeTmp, bgCloseTmp;
    public required TutorialData_A_FocusingTarget.TargetClassData targetClassData;

    private ConfirmType confirmType;
    private int price;
    private Action? callbackDel;

    public enum ConfirmType
    {
        None = 0,
        HeroGatcha_1 = 1,
        HeroGatcha_10 = 2,
        BattlePassLvUp = 3,
        TimeWarp = 4,
        HeroLvReset = 5,
        HeroSlotUp = 6,
        GoldBox_2 = 100,
        GoldBox_6 = 110,
        GoldBox_24 = 120,
    }

    public TutorialData_A_FocusingTarget.TargetClassData GetTargetClassData => targetClassData;

    /// <summary>
    /// Gives an empty key for a type without goods. SetLanguage_Func tests for None itself and does
    /// not look a key up then.
    /// </summary>
    private string GoodsLczKey => confirmType switch
    {
        ConfirmType.HeroGatcha_1 => GameDataKeys.Localize_UIShop1,
        ConfirmType.HeroGatcha_10 => GameDataKeys.Localize_UIShop2,
        ConfirmType.BattlePassLvUp => GameDataKeys.Localize_UIPassUnlockPopup,
        ConfirmType.TimeWarp => GameDataKeys.Localize_UIRapidHuntName,
        ConfirmType.HeroLvReset => GameDataKeys.Localize_UILvReset,
        ConfirmType.HeroSlotUp => GameDataKeys.Localize_UIBuyHeroSlot,
        ConfirmType.GoldBox_2 => GameDataKeys.Localize_ItemBoxGold2H,
        ConfirmType.GoldBox_6 => GameDataKeys.Localize_ItemBoxGold6H,
        ConfirmType.GoldBox_24 => GameDataKeys.Localize_ItemBoxGold24H,
        _ => "",
    };

    public void Init_Func()
    {
        Instance = this;
        // With isInit set, the lobby's sibling order is left alone, since nothing has been brought
        // forward yet.
        Deactivate_Func(isInit: true);
    }

    /// <param name="callbackDel">Delivers the goods once they are paid for.</param>
    public void Activate_Func(ConfirmType confirmType, int price, Action? callbackDel, float iconScale = 1)
    {
        SetData_Func(confirmType, price, callbackDel);
        groupObj.Shown = true;
        UI_Lobby_Manager.Instance.SetSibling_Func(true, Node);
        anim.Play_Func();
        iconImg.SetNativeSize_Func(Data.ui.GetConfirmIconSprite_Func(confirmType));
        // Set on each opening, so a scale chosen for an earlier purchase does not carry over to
        // this icon.
        iconImg.Node.SetScale_Func(iconScale);
        SetLanguage_Func();
    }

    /// <summary>Buys without asking, for a screen that has asked already.</summary>
    public void Activate_Immediately_Func(ConfirmType confirmType, int price, Action? callbackDel)
    {
        SetData_Func(confirmType, price, callbackDel);
        OnPurchase_Func();
    }

    /// <summary>
    /// Replaces the whole order at once, so price and callback cannot stem from different
    /// purchases. None, 0 and null together make the empty order that Deactivate_Func leaves
    /// behind.
    /// </summary>
    public void SetData_Func(ConfirmType confirmType, int price, Action? callbackDel) =>
        (this.confirmType, this.price, this.callbackDel) = (confirmType, price, callbackDel);

    public void Deactivate_Func(bool isInit = false)
    {
        if (!isInit) UI_Lobby_Manager.Instance.SetSibling_Func(false, Node);
        SetData_Func(ConfirmType.None, 0, null);
        groupObj.Shown = false;
    }

    public void CallBtn_Purchase_Func() => OnPurchase_Func();

    public void CallBtn_Close_Func() => Deactivate_Func();

    private void SetLanguage_Func()
    {
        string goods = confirmType == ConfirmType.None ? "" : Lcz.Text(GoodsLczKey);
        titleTmp.SetLcz_Func(GameDataKeys.Localize_UINotice);
        descTmp.Text = $"{goods}\n{Lcz.Text(GameDataKeys.Localize_UIBuyQuestion)}";
        priceTmp.Text = price.ToString_Func();
        purchaseTmp.SetLcz_Func(GameDataKeys.Localize_UIBuy);
        closeTmp.SetLcz_Func(GameDataKeys.Localize_UIClose);
        bgCloseTmp.SetLcz_Func(GameDataKeys.Localize_UICloseEmptySpace);
    }

    private void OnPurchase_Func()
    {
        // Neither saves nor logs by itself: the log entry below also names what was bought, and
        // the save waits until the goods are delivered, so that payment and goods are stored
        // together.
        if (!User.item.TryControlItem_Func(
            UserSystem_Manager.ValueControlType.Spend, ItemType.Diamond, price, isSave: false, isLog: false))
        {
            // The order is kept when diamonds are lacking, and an open pop-up stays open, so the
            // player can press the button again. Nothing is logged, delivered or saved.
            Toast(UI_Toast_Manager.ToastType.LackDia);
            return;
        }

        // Has to come before Deactivate_Func, which resets the type to None and the price to 0.
        // The callback below would be lost in the same way.
        LogSystem_Manager.Instance.SetUseDia_Func(confirmType, price, true);
        // The callback must not open this pop-up anew, because the Deactivate_Func that follows
        // would wipe the new order and hide it.
        callbackDel?.Invoke();
        Deactivate_Func();
        Saving.AtOnce();
    }
}
