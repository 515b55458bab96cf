/*
 * Lays out a package card and exposes the parts that a package script has to fill. The constructor
 * builds everything, and the caller then passes the properties to its script and the script to
 * Sells, which connects the purchase and places the script on the card. The card holds no package
 * data itself.
 */
namespace Driftward.Content;

/// <summary>A package: its name and contents on its banner, over its discount and its price.</summary>
internal sealed class PackageCard
{
    public static readonly Vector2 Size = new(1000, 560);

    private readonly Node root;

    public PackageCard(Node parent, string buyName)
    {
        root = Kit.Box(parent, "package", Size.X, Size.Y);
        // Made before the banner so that the banner is drawn over it: 400 from the top and 240
        // from the bottom overlap by 80 in a card of 560.
        var counter = Kit.Card(root, Size.X - 32, 240).Bottom(0);
        Banner = Kit.Image(root, null, Size.X, 400).Top(0);
        Banner.ShineInterval = 4;
        Title = Kit.Text(Banner.Node, 56, 600, 128).AlignedLeft().TopLeft(48, 24);
        // Four icons end where the banner's picture begins.
        Contents = Kit.Row(Banner.Node, 4 * ItemIcons.Size, ItemIcons.Size, gap: 0).BottomLeft(40, 52).Scaled(.85f);
        // Packs the icons from the left, so a package with fewer than four still starts at the
        // banner's edge.
        Contents.Get<ListLayout>()!.Align = new Vector2(0, .5f);
        Value = ShopKit.Sticker(Kit.Box(root, "value").TopRight(72, 36), 176);

        var tag = Kit.Image(counter, "ui/button-red", 200, 88).BottomLeft(32, 48).Node;
        Kit.Icon(tag, "icons/symbols/arrow-down", 52).Left(16, 5);
        Discount = Kit.Text(tag, 44, 0).Stretched(64, 0, 16, 12);
        FullPrice = Kit.InkText(counter, 40, 240).BottomLeft(256, 66).Tinted(Palette.Brown);
        // The strike through the old price is a child of that label, so it moves and hides with
        // it.
        Kit.Wash(FullPrice.Node, Palette.Red).Pinned(.5f, .5f).Sized(228, 5).Turned(6);
        Buy = Kit.Button(counter, buyName, Tone.Yellow, 400, 116).BottomRight(28, 34).Shining();
    }

    public Image Banner { get; }

    public Label Title { get; }

    public Node Contents { get; }

    public Label Value { get; }

    public Label Discount { get; }

    public Label FullPrice { get; }

    public KitButton Buy { get; }

    /// <summary>
    /// Meant to be called once for a card, as each call adds another purchase handler to the same
    /// button. It returns the script so that it can be used inside an initialiser.
    /// </summary>
    public T Sells<T>(T package) where T : UI_ShopElem_Package_Script
    {
        Buy.Clicked += package.CallBtn_TryBuy_Func;
        return root.Add(package);
    }
}
