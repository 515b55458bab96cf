namespace Driftward.Platform;

/// <summary>The two dialogs of the simulated services. Both lie above every screen, the purchase blocker included.</summary>
public interface IStandInPresenter
{
    /// <summary>
    /// Says that no money is charged and offers Buy (true) and Cancel (false). The dialog hides itself before it answers.
    /// </summary>
    void AskToPurchase(StoreProduct product, Action<bool> answer);

    /// <summary>
    /// Shows the full-screen card until <see cref="HideAdvertisement"/>. Its close button calls <paramref name="close"/>.
    /// </summary>
    void ShowAdvertisement(Action close);

    void SetAdvertisementCountdown(int secondsLeft);

    void HideAdvertisement();
}
