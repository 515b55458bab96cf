/*
 * Holds the badges on the lobby strip by offer key, so that an offer has at most one.
 * Activate_Func fills the strip from the player's stored offers, and an offer made in the lobby
 * adds its badge singly. A badge whose time is up calls RemoveBadge_Func.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>The lobby's strip of badges, one for each timed offer.</summary>
public sealed class UI_FrontPackage_BadgeControl_Manager : Component
{
    public static UI_FrontPackage_BadgeControl_Manager Instance = null!;

    public required Node groupObj, elemGroupTrf;

    private readonly Dictionary<int, UI_FrontPackage_Badge_Script> badgeElemClassDic = [];

    private static UserSystem_Manager.Monetization Offers => User.monetization;

    public IEnumerator Init_Cor()
    {
        Instance = this;
        Deactivate_Func();
        yield return UI_Title_Manager.Instance.OnLoading_Cor(1);
    }

    public void Activate_Func()
    {
        groupObj.Shown = true;
        // The place in the offer list becomes the place on the strip. Offers that already have a
        // badge are skipped.
        foreach (var (index, offer) in Offers.GetUserPackageDataList_Func().Index()) AddBadgeElem_Func(offer.userPackageKey, index);
    }

    public void Deactivate_Func()
    {
        // Each badge stops its routine and returns to the pool before the dictionary lets go of
        // it.
        foreach (var badge in badgeElemClassDic.Values) badge.Deactivate_Func();
        badgeElemClassDic.Clear();
        groupObj.Shown = false;
    }

    public void AddBadgeElem_Func(int userPackageKey, int index)
    {
        if (!IsHaveBadge_Func(userPackageKey))
            badgeElemClassDic[userPackageKey] = UI_FrontPackage_Badge_Script.Activate_Func(userPackageKey, elemGroupTrf, index);
    }

    public UI_FrontPackage_Badge_Script? TryGetBadgeElem_Func(int userPackageKey) => badgeElemClassDic.GetValueOrDefault(userPackageKey);

    public bool IsHaveBadge_Func(int userPackageKey) => badgeElemClassDic.ContainsKey(userPackageKey);

    /// <summary>The offer goes with its badge, unless the panel is open and may be showing it.</summary>
    public void RemoveBadge_Func(int userPackageKey)
    {
        // A missing badge is accepted, since a purchase may be confirmed after the badge has
        // expired.
        if (badgeElemClassDic.Remove(userPackageKey, out var badge)) badge.Deactivate_Func();
        // An open page still reads the offer's data, so the removal is left to the panel, which
        // does it on closing.
        if (!UI_FrontPackage_Manager.Instance.IsActivate) Offers.RemovePackage_Func(userPackageKey);
    }
}
