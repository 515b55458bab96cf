/*
 * Shows one offer on the strip for as long as it lasts. Activation draws the hero and starts a
 * routine that refreshes the time; when that ends, it asks the badge control to remove the badge,
 * which leads back to Deactivate_Func and the pool. A tap opens the offer panel at this badge's
 * offer.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>A pooled badge with an offer's hero and its remaining time. It takes itself off the strip when that is up.</summary>
public sealed class UI_FrontPackage_Badge_Script : Component, IPooler
{
    public required Image heroImg;
    public required Label remainTmp;

    private Routine? remainTimeCor;

    public int GetUserPackageKey { get; private set; }

    public static UI_FrontPackage_Badge_Script Activate_Func(int userPackageKey, Node parentTrf, int index)
    {
        var badge = ScreenPool.Take<UI_FrontPackage_Badge_Script>(PoolingType.UI_FrontPackage_Badge, parentTrf);
        badge.Node.SiblingIndex = index;
        badge.Activate_Func(userPackageKey);
        return badge;
    }

    void IPooler.InitializedByPoolingSystem() => Node.Shown = false;

    public void Deactivate_Func()
    {
        // The routine must not outlive the loan from the pool, or it would go on writing to a
        // badge that may by then show another offer. On expiry this call comes from the routine's
        // own last step.
        remainTimeCor?.Stop();
        ScreenPool.Return(PoolingType.UI_FrontPackage_Badge, this);
    }

    public void CallBtn_SelectedElem_Func() => UI_FrontPackage_Manager.Instance.Activate_Func(this);

    private void Activate_Func(int userPackageKey)
    {
        GetUserPackageKey = userPackageKey;
        var offer = User.monetization.GetUserPackageData_Func(userPackageKey);
        if (offer.GetPackageData_Func() is not { dataType: PackageData.DataType.Front } package) return;

        heroImg.Sprite = Data.hero.GetHeroSprite_Func(package.GetBaseHeroData);
        // Not on the badge's own node, which is hidden with the lobby while the time runs on.
        remainTimeCor = Coroutine_C.StartCoroutine_Func(SyncRemainTime_Cor(offer));
    }

    private IEnumerator SyncRemainTime_Cor(UserData_FrontPackage offer)
    {
        DateTime remaining;
        // The condition tests the value read before the wait, so the badge stays one more interval
        // after the time is first read as zero.
        do
        {
            remaining = offer.GetRemainTime;
            // Only the text is skipped in other menus; the loop goes on, so the badge expires
            // there too.
            if (UI_BottomMenu_Manager.Instance.GetCurrentMenu_Func() == UI_BottomMenu_Manager.MenuType.MainLobby)
                remainTmp.SetLcz_Func(remaining, isContainDay: false);
            yield return Coroutine_C.GetWaitForSeconds_Cor(Countdown.Interval);
        }
        while (remaining.Ticks > 0);

        UI_FrontPackage_BadgeControl_Manager.Instance.RemoveBadge_Func(offer.userPackageKey);
    }
}
