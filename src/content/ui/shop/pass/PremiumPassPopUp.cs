/*
 * Builds the pop-up that sells the premium pass: a showcase, four benefit rows, an expiry text and
 * a buy button. Build hands the labels to the manager unfilled, including one from each Benefit
 * row, and then connects purchase and closing to it. The heights are fitted to each other, so a
 * further benefit needs more room in the column.
 */
namespace Driftward.Content;

/// <summary>What the premium pass brings, and its price.</summary>
internal static class PremiumPassPopUp
{
    /// <summary>
    /// The order matters: each label in rewardTmpArr has the index of its icon here, so gold is 0
    /// and pass points are 3.
    /// </summary>
    private static readonly string[] BenefitIcons =
        ["icons/items/gold", "icons/items/meat", "icons/symbols/clock", "icons/items/pass-point"];

    public static UI_BattlePass_BuyPopUp_Manager Build(Node parent)
    {
        var popUp = Kit.PopUp(parent, "PremiumPass", height: 1360, ribbon: Tone.Purple);
        // The rays are 900 across in a band 380 high, and the clipper cuts off what would spill
        // over the text below.
        var showcase = Kit.DarkInset(popUp.Body, 0, 0).TopBand(380, 8).Add(new Clipper()).Node;
        Kit.Rays(showcase, 900, Palette.Purple).At(0, 30);
        Kit.Icon(showcase, "shop/pass", 320).At(0, 30).Bobbing();
        Kit.Sparkles(showcase, 640, 320);

        // Four rows of 114 and three gaps of 4 make 468, which just fits the height of 472.
        var benefits = Kit.Column(popUp.Body, 808, 472, gap: 4).Top(488);
        var buy = Kit.Button(popUp.Footer, "BuyPass", Tone.Yellow, 520, 144).Shining();
        var screen = popUp.Root.Add(new UI_BattlePass_BuyPopUp_Manager
        {
            groupObj = popUp.Group, titleTmp = popUp.Title, subTitleTmp = Kit.Text(showcase, 52, 740).Bottom(16).Tinted(Palette.Gold),
            valueTmp = ShopKit.Sticker(Kit.Box(popUp.Body, "value").TopRight(96, 128), 200),
            recommendTmp = Kit.InkText(popUp.Body, 38, 0).TopBand(92, 392),
            rewardTmpArr = Array.ConvertAll(BenefitIcons, icon => Benefit(benefits, icon)),
            expireTmp = Kit.InkText(popUp.Body, 34, 0).BottomBand(56, 160).Tinted(Palette.Brown), btnImg = buy.Back, priceTmp = buy.Label,
        });
        buy.Clicked += screen.CallBtn_Purchase_Func;
        popUp.ClosesBy(screen.CallBtn_Back_Func);
        return screen;
    }

    private static Label Benefit(Node list, string icon)
    {
        var row = Kit.Card(list, 808, 114);
        Kit.Icon(row, icon, 76).Left(32, 6);
        return Kit.InkText(row, 42, 640).AlignedLeft().Left(132, 6);
    }
}
