/*
 * Builds the layer for packages that pop up over other screens, at present the level reset package
 * alone. Build puts the manager on a layer of its own and gives it an array of package scripts,
 * each made by its own method under that layer. LevelReset draws the showcase, two benefit rows
 * and the buy button, then connects purchase and close to the script it returns.
 */
namespace Driftward.Content;

/// <summary>The packages that are sold from other screens.</summary>
public static class PackagePopUp
{
    public static UI_Package_Manager Build(Node parent)
    {
        var layer = Kit.Layer(parent, "Packages");
        // A further package would need its own builder and an entry in this array.
        return layer.Add(new UI_Package_Manager { packageClassArr = [LevelReset(layer)] });
    }

    private static UI_Package_LvReset_Script LevelReset(Node parent)
    {
        var popUp = Kit.PopUp(parent, "LevelResetPackage", height: 1080, ribbon: Tone.Red);
        var showcase = Kit.Showcase(popUp.Body, 400, Palette.Yellow, top: 16);
        Kit.Icon(showcase, "icons/symbols/reset", 200).At(-230, -50).Turned(12);
        Kit.Icon(showcase, "shop/diamond-2", 260).At(230, -60);
        Kit.Icon(showcase, "shop/gift", 360).Bobbing();
        Kit.Sparkles(showcase, 640, 320);

        // Rows are 140 high, so the first ends at 440 + 140 = 580 and the second starts 12 below
        // it, at 592.
        Node resets = Benefit(popUp.Body, "icons/symbols/reset", top: 440), diamonds = Benefit(popUp.Body, "icons/items/diamond", top: 592);
        var buy = Kit.Button(popUp.Footer, "BuyPackage", Tone.Yellow, 520, 144).Shining();
        // Title and texts stay unset here and are handed over as labels. The data key names the
        // package, and ForCash supplies the price part on the buy button.
        var package = popUp.Root.Add(new UI_Package_LvReset_Script
        {
            packageDataKey = GameDataKeys.Package_Pack_HeroInfo_LVReset1, groupObj = popUp.Group, currencyTypeClass = buy.ForCash(),
            titleTmp = popUp.Title, valuableTmp = ShopKit.Sticker(Kit.Box(popUp.Body, "value").TopLeft(64, 88), 200),
            resetTmp = Kit.InkText(resets, 44, 320, 100).AlignedLeft().Left(144, 6),
            freeTmp = Kit.Text(resets, 42, 300, 100).AlignedRight().Right(32, 6).Tinted(Palette.Green),
            rewardTmp = Kit.InkText(diamonds, 44, 620).AlignedLeft().Left(144, 6),
        });
        buy.Clicked += package.CallBtn_OnPurchase_Func;
        popUp.ClosesBy(package.CallBtn_Close_Func);
        return package;
    }

    /// <summary>
    /// The icon spans 32 to 124 from the left, which is why the callers start their text at 144.
    /// </summary>
    private static Node Benefit(Node body, string icon, float top)
    {
        var row = Kit.Card(body, 0, 0).TopBand(140, top);
        Kit.Icon(row, icon, 92).Left(32, 6);
        return row;
    }
}
