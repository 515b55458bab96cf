/*
 * Runs the daily products against their reset time. Opening renews them if that time has passed,
 * starts the countdown to the next reset and asks to be reopened at midnight; closing takes back
 * the countdown and the subscription.
 */
namespace Driftward.Game;

/// <summary>The products that can each be bought once a day.</summary>
public sealed class UI_ShopGroup_Daily_Script : UI_ShopGroup_Script
{
    public required UI_ShopGroup_CP_ExpireTime_Script expireTimeClass;
    public required UI_ShopElem_Daily_Script[] dailyElemClassArr;

    public override GroupType GetGroupType => GroupType.Daily;

    public override IEnumerable<UI_ShopElem_Script> Elems => dailyElemClassArr;

    public override void Activate_Func()
    {
        // Comes first, so that the countdown and the products start from the renewed state. A
        // reset time equal to now counts as passed.
        if (Shop.GetDailyProductResetTime_Func() <= TimeSystem_Manager.Now) Shop.SetDailyProductReset_Func();
        expireTimeClass.Activate_Func(Shop.GetDailyProductResetTime_Func);
        // Reopen closes before it opens, so this subscription is replaced at midnight and does not
        // pile up.
        TimeSystem_Manager.Subscribe_Midnight_Func(Reopen);
        base.Activate_Func();
    }

    public override void Deactivate_Func()
    {
        expireTimeClass.Deactivate_Func();
        TimeSystem_Manager.Unsubscribe_Midnight_Func(Reopen);
        base.Deactivate_Func();
    }

    public override void SetLanguage_Func(LanguageType languageType = LanguageType.None)
    {
        base.SetLanguage_Func(languageType);
        expireTimeClass.SetLanguage_Func(languageType);
    }
}
