/*
 * Builds one shop button and leaves its payment and goods to be added afterwards. The constructor
 * lays out the card, the coloured window, the picture and the title. A caller then picks a payment
 * through one of the For methods, which draws the price plate and returns the payment script, puts
 * that script into a goods script and passes it to Sells, which joins it to the tap. The extras
 * draw on the same button, so the order of calls decides what lies over what, and a sold-out cover
 * has to come last.
 */
namespace Driftward.Content;

/// <summary>A product as one large button: its name over its picture, and its price along the bottom.</summary>
internal sealed class ProductTile
{
    private const float PriceHeight = 96;

    private readonly KitButton button;
    private readonly Node window;

    /// <summary>
    /// Tiles wider than they are high get a larger picture and title, and the picture sits lower.
    /// With null art the picture holds only its rays, and the caller can fill it through Picture.
    /// </summary>
    public ProductTile(Node parent, string name, Vector2 size, string? art, Color color)
    {
        bool isWide = size.X > size.Y;
        button = Kit.Tappable(parent, name, size.X, size.Y);
        Kit.Card(button.Face, 0, 0).Stretched();
        // The bottom inset of 96 + 36 = 132 keeps the window clear of the price plate, which
        // starts 28 above the edge and is 96 high, so it ends at 124. Change one and the other has
        // to follow.
        var back = Kit.Rounded(button.Face, Color.White, 0, 0).Stretched(16, 16, 16, PriceHeight + 36);
        back.Gradient = Gradient.Vertical(Color.Lerp(color, Palette.Ink, .25f), Color.Lerp(color, Color.White, .2f));
        window = back.Node;

        // The clipper sits on an inner layer, so rays and sparkles are cut at the window's edge
        // while the title and captions, which hang on the window itself, are not.
        Picture = Kit.Box(Kit.Layer(window, "view").Stretched(6).Add(new Clipper()).Node, "picture").At(0, isWide ? -28 : -8);
        Kit.Rays(Picture, size.X, Color.White.WithAlpha(.4f));
        if (art is not null) Kit.Icon(Picture, art, isWide ? 236 : 208);
        Title = Kit.Text(window, isWide ? 46 : 32, 0).TopBand(68, 4, 8);
    }

    public Node Picture { get; }

    public Label Title { get; }

    public TutorialData_A_FocusingTarget.TargetClassData Focus => button.Focus;

    /// <summary>
    /// The product must already hold its payment and labels, because it is attached here as it
    /// stands. Each call adds another click handler, so two products sold by one tile would both
    /// react to a single tap.
    /// </summary>
    public T Sells<T>(T product) where T : UI_ShopElem_Script
    {
        button.Clicked += product.CallBtn_TryBuy_Func;
        return button.Node.Add(product);
    }

    /// <summary>Sells goods that need no more than their name.</summary>
    public UI_ShopElem_Dia_Script SellsByName(string goodsKey, UI_ShopElem_CurrencyType_Script payment) =>
        Sells(new UI_ShopElem_Dia_Script { goodsKey = goodsKey, currencyTypeClass = payment, targetClassData = Focus, titleTmp = Title });

    public ProductTile Sparkling()
    {
        Kit.Sparkles(Picture, 380, 200, 3);
        return this;
    }

    /// <summary>Writes how much the goods give of their first reward, without the part that the bonus badge adds.</summary>
    public ProductTile ShowingAmount(string goodsKey)
    {
        var goods = ShopKit.Goods(goodsKey);
        // The goods need at least one reward, since the first is read without a check. A first
        // reward of 120 with an added 20 is shown as 100, and the 20 is left for the badge to
        // tell.
        float amount = goods.rewardDataArr[0].rewardValue - goods.addReward;
        Caption(46).Tinted(Palette.Gold).Showing(amount.ToString_Func());
        return this;
    }

    /// <summary>
    /// Like its siblings, this draws a new plate on every call, and all plates share one place, so
    /// a tile takes one kind of payment.
    /// </summary>
    public UI_ShopElem_CurrencyType_Script ForCash() =>
        button.Node.Add(new UI_ShopElem_CurrencyType_Cash_Script { priceTmp = Price(Tone.Yellow, null) });

    public UI_ShopElem_CurrencyType_Script ForDiamonds(UI_ConfirmPopUp_Manager.ConfirmType confirm, float iconScale) => button.Node.Add(
        new UI_ShopElem_CurrencyType_Dia_Script
        {
            priceTmp = Price(Tone.Yellow, "icons/items/diamond"), confirmType = confirm, iconScale = iconScale,
        });

    public UI_ShopElem_CurrencyType_Script ForKeys() => button.Node.Add(new UI_ShopElem_CurrencyType_Item_Script
    {
        priceTmp = Price(Tone.Yellow, "icons/items/key-equip-box"), currencyType = CurrencyType.KeyEquipBox,
    });

    /// <summary>
    /// The label goes to showAdTmp instead of priceTmp, and the plate is green where the other
    /// payments have a yellow one.
    /// </summary>
    public UI_ShopElem_CurrencyType_Script ForAdvertisement(ADvertiseSystem_Manager.AdType placement) =>
        button.Node.Add(new UI_ShopElem_CurrencyType_AD_Script { showAdTmp = Price(Tone.Green, "icons/symbols/ad"), adType = placement });

    /// <summary>A line under the picture.</summary>
    public Label Caption(float size) => Kit.Text(window, size, 0).BottomBand(60, 0, 16);

    /// <summary>A small line under the name.</summary>
    public Label Footnote() => Kit.Text(window, Kit.SmallestText, 0).TopBand(40, 72, 16).AlignedRight();

    /// <summary>
    /// The tag starts hidden and is handed to the script as its group, together with the text
    /// inside it.
    /// </summary>
    public UI_ShopElem_AdditionalReward_Script BonusBadge()
    {
        var tag = Kit.Image(button.Face, "ui/button-red", 136, 64).TopRight(-8, 88).Turned(8).Hidden().Node;
        return button.Node.Add(
            new UI_ShopElem_AdditionalReward_Script { groupObj = tag, qunatityTmp = Kit.Text(tag, 32, 0).Stretched(8, 0, 8, 10) });
    }

    /// <summary>Covers whatever has been added so far.</summary>
    public (Node Cover, Label Label) SoldOutCover()
    {
        // The cover hangs on the button's face after everything drawn there before it, and starts
        // hidden. The caller gets the node to switch on and the label to fill.
        var cover = Kit.Rounded(button.Face, Palette.Dim, 0, 0).Stretched(4).Hidden().Named("soldOut").Node;
        var stamp = Kit.Image(cover, "ui/button-red", 272, 104).Turned(10).Node;
        return (cover, Kit.Text(stamp, 44, 0).Stretched(20, 8, 20, 20));
    }

    /// <summary>
    /// Without an icon the text has 240 in the middle. With one, the icon is 68 wide around -76 and
    /// ends at -42, and the text is 160 wide around 40 and starts at -40, so the two just miss each
    /// other.
    /// </summary>
    private Label Price(Tone tone, string? icon)
    {
        var plate = Kit.Image(button.Face, $"ui/button-{AssetName.Of(tone)}", 0, 0).BottomBand(PriceHeight, 28, 20).Node;
        if (icon is not null) Kit.Icon(plate, icon, 68).At(-76, 6);
        var price = Kit.Text(plate, 44, icon is null ? 240 : 160).At(icon is null ? 0 : 40, 7);
        price.Wrap = false;
        return price;
    }
}
