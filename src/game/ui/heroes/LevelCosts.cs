using static Driftward.Game.ScreenServices;
using BaseItemData = Driftward.Game.DataBase_Manager.Item.BaseItemData;
using LvCostData = Driftward.Game.DataBase_Manager.Hero.LvCostData;

namespace Driftward.Game;

/// <summary>The three currencies of hero levels, as costs and as refunds.</summary>
internal static class LevelCosts
{
    public static readonly ItemType[] Currencies = [ItemType.Gold, ItemType.Meat, ItemType.Star];

    public static LvCostData AsCost(this LvUpCostRow row) => new(row.Gold, row.Meat, row.Star);

    public static int QuantityOf(this LvCostData cost, ItemType itemType) => itemType switch
    {
        ItemType.Gold => cost.gold,
        ItemType.Meat => cost.meat,
        ItemType.Star => cost.star,
        _ => 0,
    };

    /// <summary>The amounts above 0, in the order gold, meat, star.</summary>
    public static BaseItemData[] Items(this LvCostData cost) =>
        [.. Currencies.Select(type => new BaseItemData(type, cost.QuantityOf(type))).Where(item => item.quantity > 0)];

    /// <summary>Removes an ingredient hero without notice, and adds all that its levels had cost to the refund.</summary>
    public static void RemoveAndSaveRefund_Func(int userHeroKey, ref LvCostData refund)
    {
        var paid = Data.hero.GetLvRefundValue_Func(OwnedHero(userHeroKey).level);
        refund =
            new(Saturating.Add(refund.gold, paid.gold), Saturating.Add(refund.meat, paid.meat), Saturating.Add(refund.star, paid.star));
        User.hero.RemoveHero_Func(userHeroKey, isNotifyAndSave: false);
    }

    /// <summary>Shows the amounts in the reward pop-up. They are owed from now on.</summary>
    public static void HandBack(this LvCostData refund) =>
        UI_RewardPopUp_Manager.Instace.Activate_Func(UI_RewardPopUp_Manager.ActiveType.WealthEarn, refund.gold, refund.meat, refund.star);
}
