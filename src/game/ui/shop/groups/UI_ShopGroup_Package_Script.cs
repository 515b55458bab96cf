/*
 * Presents one package until its reset time. Opening renews a package whose time is up, starts the
 * countdown and then listens to the timer; when the timer reaches the reset time the group closes
 * and opens again, and that opening does the renewal. The pick of a new key only reads the history
 * and the package data, and records nothing.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>The one package on offer, which gives way to another when its time is up.</summary>
public sealed class UI_ShopGroup_Package_Script : UI_ShopGroup_Script
{
    public required UI_ShopGroup_CP_ExpireTime_Script expireTimeClass;
    public required UI_ShopElem_Package_Script packageElemClass;

    public override GroupType GetGroupType => GroupType.Package;

    public override IEnumerable<UI_ShopElem_Script> Elems => [packageElemClass];

    /// <summary>A weighted pick among the packages that suit the player and were not offered lately; empty when there is none.</summary>
    public static string GetNewPackageKey_Func()
    {
        var history = Shop.GetPackageKeyHistory_Func();
        // A package must meet all of its begin conditions, and one that has none passes this test.
        var candidates = Array.FindAll(
            Data.package.GetAllShopPackageData_Func(),
            row => row.beginConditionDataArr.All(condition => condition.IsDone_Func()) && !history.Contains(row.key));

        int roll = Random_C.Random_Func(0, candidates.Sum(row => row.floatingPer));
        foreach (var row in candidates)
        {
            // With weights 30, 50 and 20, a roll of 45 is not below 30, becomes 15, and is then
            // below 50, so the second package is picked.
            if (roll < row.floatingPer) return row.key;
            roll -= row.floatingPer;
        }

        return "";
    }

    public override void Activate_Func()
    {
        // Catches a package that ran out while the group was closed, before the countdown and the
        // product read it.
        if (Shop.GetPackageResetTime_Func() <= TimeSystem_Manager.Now) Shop.SetPackageReset_Func();
        expireTimeClass.Activate_Func(Shop.GetPackageResetTime_Func);
        base.Activate_Func();
        TimeSystem_Manager.Subscribe_OnTimer_Func(CallDel_Now_Func);
    }

    public override void Deactivate_Func()
    {
        expireTimeClass.Deactivate_Func();
        TimeSystem_Manager.Unsubscribe_OnTimer_Func(CallDel_Now_Func);
        base.Deactivate_Func();
    }

    public override void SetLanguage_Func(LanguageType languageType = LanguageType.None)
    {
        base.SetLanguage_Func(languageType);
        expireTimeClass.SetLanguage_Func(languageType);
    }

    private void CallDel_Now_Func(DateTime now)
    {
        // Reopen drops and renews this very subscription from inside the timer's call.
        if (Shop.GetPackageResetTime_Func() <= now) Reopen();
    }
}
