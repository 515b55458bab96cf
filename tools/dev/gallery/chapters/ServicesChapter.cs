/*
 * Brings up the blocker, the store and the advertisement by calling their managers instead of
 * tapping through the game, with callbacks that do nothing, as only the screens are wanted.
 */
namespace Driftward.Dev;

/// <summary>The purchase blocker, the simulated store and the simulated advertisement.</summary>
public sealed class ServicesChapter : IChapter
{
    public string Name => "services";

    public void Show(Gallery gallery)
    {
        InAppSystem_Manager.Instance.loadingClass.Activate_Func();
        gallery.Shot("blocker");

        InAppSystem_Manager.Instance.OnPurchase_Func(GameDataKeys.Goods_Goods_Shop_Dia6, () => { });
        gallery.Shot("store");
        // Closes the store without buying, so that it does not cover the advertisement.
        gallery.Game.Tap("Cancel");

        ADvertiseSystem_Manager.Instance.ShowAD_Func(() => { }, ADvertiseSystem_Manager.AdType.TimeWarp);
        gallery.Shot("advertisement");
    }
}
