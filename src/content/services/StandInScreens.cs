/*
 * Shows a purchase dialog and an advertisement card, and reports what the player does through
 * callbacks. The constructor builds both once, and later calls only fill in and show them. The
 * caller's callback waits in a field until a button is clicked, so each screen serves one request
 * at a time and a newer request replaces the older callback.
 */
namespace Driftward.Content;

/// <summary>What the player sees of the simulated store and advertisements. Both say plainly that they are pretend.</summary>
public sealed class StandInScreens : IStandInPresenter
{
    private Node dialog = null!, card = null!;
    private Label price = null!, countdown = null!;
    private Action<bool>? answer;
    private Action? close;

    public StandInScreens(Node parent)
    {
        BuildPurchaseDialog(parent);
        BuildAdvertisementCard(parent);
    }

    public void AskToPurchase(StoreProduct product, Action<bool> answer)
    {
        this.answer = answer;
        price.Text = product.PriceText;
        dialog.Shown = true;
    }

    public void ShowAdvertisement(Action close)
    {
        this.close = close;
        card.Shown = true;
    }

    /// <summary>
    /// Only changes the number. The caller does the counting and calls this for each new value.
    /// </summary>
    public void SetAdvertisementCountdown(int secondsLeft) => countdown.SetText_Func(secondsLeft);

    public void HideAdvertisement() => card.Shown = false;

    private void BuildPurchaseDialog(Node parent)
    {
        var popUp = Kit.PopUp(parent, "StoreDialog", height: 880);
        dialog = popUp.Group;
        popUp.Title.Saying(GameDataKeys.Localize_StoreTitle);

        var tag = Kit.Inset(popUp.Body, 800, 280).Top(16);
        Kit.Icon(tag, "shop/gift", 240).At(-200, 0);
        price = Kit.Text(tag, 96, 400, 140).At(150, 0).Tinted(Palette.Gold);
        // Keeps a long price on one line.
        price.Wrap = false;
        Kit.InkText(popUp.Body, 40, 780, 216).Top(320).Saying(GameDataKeys.Localize_StoreNoCharge);

        Kit.Button(popUp.Footer, "Cancel", Tone.Blue).Saying(GameDataKeys.Localize_UICancel).Clicked += () => Answer(false);
        Kit.Button(popUp.Footer, "Buy", Tone.Green).Saying(GameDataKeys.Localize_UIBuy).Shining().Clicked += () => Answer(true);
    }

    private void BuildAdvertisementCard(Node parent)
    {
        var screen = Kit.Screen(parent, "Advertisement", Color.Hex(0x7B4FD8), Palette.Dark);
        var body = screen.Body;
        card = screen.Group;

        Kit.Rays(body, 1400, Palette.Gold.WithAlpha(.45f)).Node.Parent!.At(0, 200);
        Kit.Image(body, "title/ship", 780, 690).At(0, 200).Bobbing(16, 2.4f);
        Kit.Sparkles(body, 900, 760).At(0, 200);
        Kit.Ribbon(body, Tone.Red, 880, top: 184).Saying(GameDataKeys.Localize_AdTitle);

        var panel = Kit.Panel(body, 920, 504).Bottom(144);
        Kit.InkText(panel, 42, 780, 200).Top(56).Saying(GameDataKeys.Localize_AdPretend);
        var row = Kit.Inset(panel, 800, 144).Bottom(80);
        Kit.Icon(row, "icons/symbols/gift", 104).Left(24);
        Kit.InkText(row, 44, 500, 120).Left(144).AlignedLeft().Saying(GameDataKeys.Localize_AdRewardIn);
        countdown = Kit.Text(row, 96, 128, 128).Right(24).Tinted(Palette.Gold);

        // The click reads the field anew, so it reaches the latest callback, and does nothing
        // before the first advertisement. It doesn't hide the card: that is left to
        // HideAdvertisement.
        Kit.CloseButton(body).TopRight(Kit.Margin, Kit.Margin).Clicked += () => close?.Invoke();
    }

    private void Answer(bool isConfirmed)
    {
        // The callback is taken out and the field cleared before the call. A second click then
        // finds null and does nothing, and a callback that asks for another purchase at once keeps
        // its new dialog and answer.
        var asker = answer;
        (answer, dialog.Shown) = (null, false);
        asker?.Invoke(isConfirmed);
    }
}
