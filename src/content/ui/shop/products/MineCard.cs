/*
 * Builds a shop card for a diamond mine, with a title, two yield lines and one button. Build pairs
 * most labels with a text key and gives them to the mine script, while Yield supplies the labels
 * of each line. The button holds three faces on top of each other, for buying, taking and waiting,
 * and the script's state control receives all three. A tap goes to the same handler whichever face
 * is showing.
 */
using static Driftward.Game.GameDataKeys;
using MineGrade = Driftward.Game.UI_ShopElem_DiaMineElem_Script.MineGrade;

namespace Driftward.Content;

/// <summary>A diamond mine on a banner, with its two yields and a button that has three faces.</summary>
internal static class MineCard
{
    public static readonly Vector2 Size = new(1000, 400);

    /// <summary>
    /// The goods key must be known to ShopKit.Goods, as the title's text key is read from that
    /// entry straight away. The grade picks the mine's picture and is passed on to the script.
    /// </summary>
    public static UI_ShopElem_DiaMineElem_Script Build(Node parent, MineGrade grade, string goodsKey, string banner)
    {
        var card = Kit.Image(parent, $"shop/banner-{banner}", Size.X, Size.Y).Node;
        Kit.Icon(card, $"shop/mine-{AssetName.Of(grade)}", 340).Right(64);
        Kit.Sparkles(Kit.Box(card, "glitter").Right(234), 300, 280, 2);
        var (atOnce, firstBatch) = Yield(card, top: 100);
        var (daily, dailyYield) = Yield(card, top: 172);

        var button = Kit.Tappable(card, $"{grade}Mine", 500, 120).BottomLeft(48, 28);
        // Each face is a background in the same tappable node, so hiding a face hides the texts
        // and marks placed on it too.
        Node Face(Tone tone) => Kit.Back(button.Face, $"ui/button-{AssetName.Of(tone)}").Node;
        Node buy = Face(Tone.Yellow), take = Face(Tone.Green), wait = Face(Tone.Grey);
        // Switched on once and left on, since the mark is a child of the take face and is seen
        // only along with it.
        Kit.NoticeMark(take).SetState_Func(true);

        var mine = card.Add(new UI_ShopElem_DiaMineElem_Script
        {
            elemGrade = grade, goodsKey = goodsKey, targetClassData = button.Focus,
            currencyTypeClass = card.Add(new UI_ShopElem_CurrencyType_Cash_Script { priceTmp = Kit.Text(buy, 48, 440).At(0, 6) }),
            titleLczData = new(ShopKit.Goods(goodsKey).nameKey, Kit.Text(card, 52, 540).AlignedLeft().TopLeft(48, 24)),
            firstDescLczData = new(Localize_UIShopMineAtOnce, atOnce), firstQuantityLczData = new(Localize_UIShopMineAmount, firstBatch),
            everyDayLczData = new(Localize_UIShopMineDaily, daily), quantityLczData = new(Localize_UIShopMineAmount, dailyYield),
            stateControl = new()
            {
                purchaseBtnGroupObj = buy, takeBtnGroupObj = take, waitTimeBtnGroupObj = wait,
                takeLczData = new(Localize_UIReceive, Kit.Text(take, 48, 440).At(0, 6)),
                remainLczData = new(Localize_UIShopMineNext, Kit.Text(wait, Kit.SmallestText, 440).At(0, 28)),
                remainTimeTmp = Kit.Text(wait, 38, 440).At(0, -12),
            },
        });
        button.Clicked += mine.CallBtn_Selected_Func;
        return mine;
    }

    /// <summary>
    /// The widths meet exactly on the line of 500: the left text covers 24 to 274, and the amount
    /// covers 274 to 424. The remaining 76 on the right hold the icon of 60 and its margin of 12.
    /// </summary>
    private static (Label When, Label Amount) Yield(Node card, float top)
    {
        var line = Kit.Rounded(card, Palette.Ink.WithAlpha(.4f), 500, 64).TopLeft(48, top).Node;
        Kit.Icon(line, "icons/items/diamond", 60).Right(12);
        return (Kit.Text(line, 34, 250).AlignedLeft().Left(24), Kit.Text(line, 40, 150).AlignedRight().Right(76).Tinted(Palette.Gold));
    }
}
