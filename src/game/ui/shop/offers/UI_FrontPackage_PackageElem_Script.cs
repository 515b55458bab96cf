using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>The contents and the price of a timed offer. Its hero ticket is shown and granted as what was rolled for it.</summary>
public sealed class UI_FrontPackage_PackageElem_Script : UI_ShopElem_Package_Script
{
    private int userPackageKey;
    private string packageDataKey = "";

    private UserData_FrontPackage Offer => User.monetization.GetUserPackageData_Func(userPackageKey);

    public void SetData_Func(int userPackageKey, string packageDataKey) =>
        (this.userPackageKey, this.packageDataKey) = (userPackageKey, packageDataKey);

    protected override string GetPackageDataKey_Func() => packageDataKey;

    protected override UI_ItemElem_Script? GetItemElem_Func(GoodsData.RewardData reward)
    {
        if (reward is not GoodsData.RewardData_Item { itemType: ItemType.NewHeroEpic or ItemType.NewHeroLegend or ItemType.NewHeroMyth })
            return base.GetItemElem_Func(reward);

        if (Offer.data.TryGetBaseHeroData_Func(out var hero))
            return UI_ItemElem_Hero_Script.Activate_Func(hero.heroType, hero.heroGrade, elemGroupTrf, GetElemScale);
        return Offer.data.TryGetBaseItemData_Func(out var item)
            ? UI_ItemElem_Common_Script.Activate_Func(item, elemGroupTrf, GetElemScale)
            : null;
    }

    protected override void TryBuy_Func()
    {
        var (goods, offer) = (Goods, Offer);
        Pay(() =>
        {
            goods.OnReward_Func();
            GrantRolledContent(offer.data);
            UI_FrontPackage_Manager.Instance.OnPurchase_Func(offer.userPackageKey);
        });
    }

    private static void GrantRolledContent(UserData_FrontPackage.Data content)
    {
        var rewards = UI_RewardPopUp_Manager.Instace;
        if (content.TryGetBaseHeroData_Func(out var hero)) rewards.AddElem_Func(hero.heroType, hero.heroGrade);
        else if (content.TryGetBaseItemData_Func(out var item)) rewards.AddElem_Func(item);
        else return;

        // Goods that hold nothing but a hero have not opened the pop-up, and only closing it presents the hero.
        rewards.Activate_Func(UI_RewardPopUp_Manager.ActiveType.WealthEarn, UI_FrontPackage_Manager.Instance.CallDel_RewardsClosed_Func);
    }
}
