/*
 * Fills the package pop-up with two fixed texts and the diamonds it gives, and has the hero info
 * manager sync its reset package once a purchase has paid out.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>Sells level resets that are free for good, with some diamonds.</summary>
public sealed class UI_Package_LvReset_Script : UI_Package_Script
{
    public required Label freeTmp, resetTmp, rewardTmp;

    protected override void Activate_Func(PackageData packageData)
    {
        // The diamonds must be the second reward. If it is missing or of another type, this is
        // null and the text shows the item's name with no amount.
        var diamonds = packageData.GetGoodsData_Func().rewardDataArr.ElementAtOrDefault(1) as GoodsData.RewardData_Item;
        freeTmp.SetLcz_Func(GameDataKeys.Localize_UIFreeForever);
        resetTmp.SetLcz_Func(GameDataKeys.Localize_UILvReset);
        rewardTmp.Text = $"{Texts.GetLcz_Func(ItemType.Diamond)} {diamonds?.rewardValue.ToString_Func()}";
    }

    protected override void PurchaseDone_Func()
    {
        base.PurchaseDone_Func();
        UI_HeroInfo_Manager.Instance.SyncResetPackage_Func();
    }
}
