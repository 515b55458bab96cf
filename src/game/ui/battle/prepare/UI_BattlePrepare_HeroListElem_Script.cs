/*
 * Shows one owned hero as a pooled row. Activate_Func takes a row from the pool, binds it to a
 * userHeroKey and puts the hero's card on it; Deactivate_Func undoes this and returns the row. The
 * state lives only in the visibility of the marks, which SetMarks writes and IsDeployed and IsLock
 * read back. A press reads that state and asks UI_BattlePrepare_Manager for the change, and the
 * marks then change through the deploy script.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>An owned hero in the list of battle preparation: free, deployed, or locked because a hero of its type is deployed.</summary>
public sealed class UI_BattlePrepare_HeroListElem_Script : Component, IPooler
{
    private const PoolingType Pool = PoolingType.UI_BattlePrepare_HeroListElem;

    public required Node heroCardTrf, selectedGroupObj, checkObj, lockObj;
    public required TutorialData_A_FocusingTarget.TargetClassData targetClassData;

    private UI_HeroCard_Script? heroCardClass;

    public int UserHeroKey { get; private set; } = -1;
    public bool IsDeployed => checkObj.Shown;
    public bool IsLock => lockObj.Shown;

    public static UI_BattlePrepare_HeroListElem_Script Activate_Func(int userHeroKey, Node parentTrf)
    {
        var elem = ScreenPool.Take<UI_BattlePrepare_HeroListElem_Script>(Pool, parentTrf);
        // The key must be set before GetHeroType_Func below, which looks the hero up by it.
        elem.UserHeroKey = userHeroKey;
        elem.heroCardClass = UI_HeroCard_Script.Activate_Func(UI_HeroPortrait_Script.PortraitType.Card, userHeroKey, elem.heroCardTrf);
        elem.Node.Name = $"Pick{elem.GetHeroType_Func()}";
        // A row from the pool still carries the marks of its last use, since Deactivate_Func
        // leaves them alone.
        elem.Disband_Func();
        return elem;
    }

    void IPooler.InitializedByPoolingSystem() => Node.Shown = false;

    public void Deployment_Func() => SetMarks(isDeployed: true, isLocked: false);

    /// <summary>
    /// Clears the deployed mark in either case, so a deployed row needs Deployment_Func after this
    /// call.
    /// </summary>
    public void SetLock_Func(bool isOn) => SetMarks(isDeployed: false, isLocked: isOn);

    public void Disband_Func() => SetMarks(isDeployed: false, isLocked: false);

    public UserData_Hero GetUserHeroData_Func() => User.hero.GetUserHeroData_Func(UserHeroKey);

    public HeroType GetHeroType_Func() => GetUserHeroData_Func().heroType;

    /// <param name="heroGrade">None stands for any grade.</param>
    public bool Shows(HeroType heroType, HeroGrade heroGrade) =>
        GetHeroType_Func() == heroType && (heroGrade == HeroGrade.None || GetUserHeroData_Func().heroGrade == heroGrade);

    public void Deactivate_Func()
    {
        heroCardClass?.Deactivate_Func();
        (heroCardClass, UserHeroKey) = (null, -1);
        ScreenPool.Return(Pool, this);
    }

    public void CallBtn_Selected_Func()
    {
        if (IsLock) Toast(UI_Toast_Manager.ToastType.SameHeroDeploied);
        else if (IsDeployed) UI_BattlePrepare_Manager.Instance.OnDisbandHero_Func(this);
        else UI_BattlePrepare_Manager.Instance.OnDeployHero_Func(this);
    }

    /// <summary>
    /// The selected group shows when either mark does. The methods above never ask for both at
    /// once.
    /// </summary>
    private void SetMarks(bool isDeployed, bool isLocked) =>
        (selectedGroupObj.Shown, checkObj.Shown, lockObj.Shown) = (isDeployed || isLocked, isDeployed, isLocked);
}
