/*
 * Shows one offer as a page borrowed from the pool, with its description, animated hero, contents
 * and remaining time. The static Activate_Func borrows and fills the page, and Deactivate_Func
 * closes the contents and gives it back. The page does not close itself when the time is up; the
 * panel's manager decides that.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>The pooled page of one timed offer.</summary>
public sealed class UI_FrontPackage_Script : Component, IPooler
{
    public required Label descTmp, remainTimeTmp;
    public required Skeleton skeletonGraphic;
    public required UI_FrontPackage_PackageElem_Script packageElemClass;

    public static UI_FrontPackage_Script Activate_Func(int userPackageKey, Node parentTrf)
    {
        var page = ScreenPool.Take<UI_FrontPackage_Script>(PoolingType.UI_FrontPackage, parentTrf);
        page.Activate_Func(userPackageKey);
        return page;
    }

    void IPooler.InitializedByPoolingSystem() => Node.Shown = false;

    public void Deactivate_Func()
    {
        // The contents are closed while the page is still on loan, before the pool can hand it out
        // again.
        packageElemClass.Deactivate_Func();
        ScreenPool.Return(PoolingType.UI_FrontPackage, this);
    }

    private void Activate_Func(int userPackageKey)
    {
        var offer = User.monetization.GetUserPackageData_Func(userPackageKey);
        if (offer.GetPackageData_Func() is not { dataType: PackageData.DataType.Front } package) return;

        descTmp.SetLcz_Func(package.descLczKey);
        var (heroType, heroGrade) = package.GetBaseHeroData;
        skeletonGraphic.ShowHero(heroType, heroGrade, Data.ui.frontPackageAniType);
        // Must precede the activation, because the element finds its package and the rolled hero
        // or item through these two keys.
        packageElemClass.SetData_Func(userPackageKey, package.key);
        packageElemClass.Activate_Func();
        // This routine only refreshes the text. Expiry is acted on by the badge's routine and by
        // the manager when the panel closes.
        StartRoutine(Countdown.Forever_Cor(() => remainTimeTmp.SetLcz_Func(offer.GetRemainTime, isContainDay: false)));
    }
}
