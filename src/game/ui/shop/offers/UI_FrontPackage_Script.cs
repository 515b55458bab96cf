namespace Driftward.Game;

/// <summary>The pooled page of one timed offer.</summary>
public sealed class UI_FrontPackage_Script : Component, IPooler
{
    public required Label descTmp, remainTimeTmp;
    public required Skeleton skeletonGraphic;
    public required UI_FrontPackage_PackageElem_Script packageElemClass;

    public static UI_FrontPackage_Script Activate_Func(int userPackageKey, Node parentTrf)
    {
        var page = PoolingSystem_Manager.Instance.Spawn_Func<UI_FrontPackage_Script>(PoolingType.UI_FrontPackage)!;
        page.Node.SetParent(parentTrf, keepWorld: false);
        (page.Node.LocalPosition, page.Node.LocalScale) = (Vector2.Zero, Vector2.One);
        page.Activate_Func(userPackageKey);
        return page;
    }

    void IPooler.InitializedByPoolingSystem() => Node.Shown = false;

    public void Deactivate_Func()
    {
        packageElemClass.Deactivate_Func();
        Node.Shown = false;
        PoolingSystem_Manager.Instance.Despawn_Func(PoolingType.UI_FrontPackage, this);
    }

    private void Activate_Func(int userPackageKey)
    {
        Node.Shown = true;
        var offer = UserSystem_Manager.Instance.monetization.GetUserPackageData_Func(userPackageKey);
        if (offer.GetPackageData_Func() is not { dataType: PackageData.DataType.Front } package) return;

        descTmp.SetLcz_Func(package.descLczKey);
        skeletonGraphic.SetSDA_Func(package.GetBaseHeroData);
        skeletonGraphic.SetAni_Func(package.GetBaseHeroData, DataBase_Manager.Instance.ui.frontPackageAniType);
        packageElemClass.SetData_Func(userPackageKey, package.key);
        packageElemClass.Activate_Func();
        StartRoutine(Countdown.Forever_Cor(() => remainTimeTmp.SetLcz_Func(offer.GetRemainTime, isContainDay: false)));
    }
}
