namespace Driftward.Game;

/// <summary>An owned hero in the evolution grid: checked while it is chosen, and locked while it is of no use.</summary>
public sealed class UI_HeroEvolution_HeroListElem_Script : Component, IPooler
{
    private const PoolingType Pool = PoolingType.UI_HeroEvolution_HeroListElem;

    public required UI_HeroCard_Script heroCardClass;
    public required Node lockObj, checkObj;

    /// <summary>A hero of the highest grade stays locked whatever is asked.</summary>
    private bool isLockState;

    public int UserHeroKey { get; private set; } = -1;

    public static UI_HeroEvolution_HeroListElem_Script Activate_Func(int userHeroKey, Node parentTrf)
    {
        var elem = ScreenPool.Take<UI_HeroEvolution_HeroListElem_Script>(Pool, parentTrf);
        elem.heroCardClass.Activate_Func(userHeroKey, out var heroGrade);
        (elem.UserHeroKey, elem.isLockState) = (userHeroKey, heroGrade == HeroGrade.Myth_Plus);
        elem.SetLock_Func(false);
        elem.SetCheck_Func(false);
        return elem;
    }

    void IPooler.InitializedByPoolingSystem() => Node.Shown = false;

    public void SetLock_Func(bool isOn) => lockObj.Shown = isOn || isLockState;

    public void SetCheck_Func(bool isOn) => checkObj.Shown = isOn;

    public void SelectedElem_Func() => UI_HeroEvolution_Manager.Instance.SelectedElem_Func(this);

    public void Deactivate_Func()
    {
        UserHeroKey = -1;
        ScreenPool.Return(Pool, this);
    }
}
