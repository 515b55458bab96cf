/*
 * Builds the purchase question from a Kit pop-up, gives its labels and icon to a
 * UI_ConfirmPopUp_Manager and sends the button clicks to that manager.
 */
namespace Driftward.Content;

/// <summary>The question that is asked before diamonds are spent.</summary>
public static class ConfirmPopUp
{
    public static UI_ConfirmPopUp_Manager Build(Node parent)
    {
        var popUp = Kit.PopUp(parent, "Confirm", height: 860);
        var showcase = Kit.Showcase(popUp.Body, 340, Palette.Yellow, top: 16);
        // No picture is chosen here; the manager receives the image as iconImg.
        var icon = Kit.Icon(showcase, null, 240);
        Kit.Sparkles(showcase, 420, 260);
        var question = Kit.InkText(popUp.Body, 46, 0).TopBand(152, 368);
        var close = Kit.Button(popUp.Footer, "Close", Tone.Blue, 320, 152);
        var buy = Kit.PriceButton(popUp.Footer, "Buy", Tone.Yellow, 400).Shining();

        var screen = popUp.Root.Add(new UI_ConfirmPopUp_Manager
        {
            groupObj = popUp.Group, anim = popUp.Anim, titleTmp = popUp.Title, bgCloseTmp = popUp.Hint,
            iconImg = icon, descTmp = question, closeTmp = close.Label,
            purchaseTmp = buy.Label, priceTmp = buy.Price, targetClassData = buy.Focus,
        });
        buy.Clicked += screen.CallBtn_Purchase_Func;
        close.Clicked += screen.CallBtn_Close_Func;
        // The pop-up's own way of closing runs the same handler as the Close button, so closing
        // logic belongs in that one method.
        popUp.ClosesBy(screen.CallBtn_Close_Func, hasCross: false);
        return screen;
    }
}
