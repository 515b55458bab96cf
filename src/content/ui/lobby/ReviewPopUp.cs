/*
 * Builds the pop-up that asks for a review and ties its buttons to UI_Review_Manager. The picture
 * and the footer's buttons are made around the script, which comes into being before any handler
 * can be attached to it.
 */
namespace Driftward.Content;

/// <summary>The captain asks for a review under five stars.</summary>
public static class ReviewPopUp
{
    public static UI_Review_Manager Build(Node parent)
    {
        var popUp = Kit.PopUp(parent, "Review", height: 980);
        var picture = Kit.Inset(popUp.Body, 0, 0).TopBand(460);
        // The five stars form an arch: from the middle outwards the sizes are 128, 116 and 104,
        // the heights 148, 132 and 84, and the tilts 0, 10 and 20 to either side.
        for (int i = -2; i <= 2; i++)
            Kit.Icon(picture, "icons/symbols/star-on", 128 - 12 * Math.Abs(i)).At(i * 140, 148 - i * i * 16).Turned(-10 * i);
        Figures.Show(picture, 290, Figures.Of(HeroType.Red, HeroGrade.Normal)).Bottom(24);
        var write = Kit.Button(popUp.Footer, "WriteReview", Tone.Yellow, 520).Shining();
        var review = popUp.Root.Add(new UI_Review_Manager
        {
            groupObj = popUp.Group, anim = popUp.Anim, titleTmp = popUp.Title, closeTmp = popUp.Hint,
            reviewTmp = write.Label,
            descTmp = Kit.InkText(popUp.Body, 42, 0).Stretched(0, 476, 0, 160),
        });
        write.Clicked += review.CallBtn_Review_Func;
        Kit.Button(popUp.Footer, "Okay", Tone.Blue, 240).Saying(GameDataKeys.Localize_UIOkay).Clicked += review.CallBtn_Close_Func;
        // Without a cross, the Okay button takes its place and shares this handler, so both ways
        // out end alike.
        popUp.ClosesBy(review.CallBtn_Close_Func, hasCross: false);
        return review;
    }
}
