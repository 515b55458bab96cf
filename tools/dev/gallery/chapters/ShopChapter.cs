/*
 * Shoots the shop as it is first found, then changes it by purchases and by edits to the record,
 * and shoots it again before turning to the offers in the lobby. The shop is closed and opened
 * again after each edit to the record, so that it shows the change. Shelves has to run first,
 * while nothing has been bought.
 */
namespace Driftward.Dev;

/// <summary>The shop from top to bottom, before and after buying, and the packages and offers outside it.</summary>
public sealed class ShopChapter : IChapter
{
    public string Name => "shop";

    public void Show(Gallery gallery)
    {
        var game = gallery.Game;
        game.Tap("ShopTab");
        Shelves(gallery);
        FullestBundle(gallery);

        game.Tap("Supply1");
        game.Tap("Confirm/Buy");
        game.Tap("RewardPopUp/Outside");
        game.Tap("NormalMine");
        game.Tap("StoreDialog/Buy");
        game.Tap("RewardPopUp/Outside");
        // The first tap on the mine led to the store dialog; this one, with the mine bought, leads
        // straight to a reward.
        game.Tap("NormalMine");
        game.Tap("RewardPopUp/Outside");
        game.Wait(3);
        game.Record.userAdventureData.currentWorldID = 1;
        UI_Shop_Manager.Instance.Deactivate_Func();
        game.Tap("ShopTab");
        // Scroll positions run from 1 at the top to 0 at the bottom, so .56 is a little above the
        // middle.
        UI_Shop_Manager.Instance.scrollRect.Position = .56f;
        gallery.Shot("locked-and-sold-out");
        UI_Shop_Manager.Instance.scrollRect.Position = .33f;
        gallery.Shot("mine-running");

        gallery.Visit("HeroRates", "rates", "Okay");
        game.Tap("MainLobbyTab");
        Offers(gallery);
    }

    private static void Shelves(Gallery gallery)
    {
        foreach (var (page, position) in new[] { 1, .66f, .33f, 0 }.Index())
        {
            UI_Shop_Manager.Instance.scrollRect.Position = position;
            gallery.Shot($"shelves-{page + 1}");
        }
    }

    private static void FullestBundle(Gallery gallery)
    {
        // Puts the package straight into the user's list, without meeting its condition or paying
        // for it.
        gallery.Game.Record.userShopData.packageKeyList.Add(GameDataKeys.Package_Pack_Shop_EquipKeySupport3);
        UI_Shop_Manager.Instance.Deactivate_Func();
        gallery.Visit("ShopTab", "armory-kit");
    }

    private static void Offers(Gallery gallery)
    {
        var game = gallery.Game;
        UI_Package_Manager.Instance.Activate_Func(GameDataKeys.Package_Pack_HeroInfo_LVReset1);
        gallery.Shot("level-reset");
        game.Tap("LevelResetPackage/Close");

        var milestones = GameData.Rows(PackageRow.Schema, key => new PackageData(key))
            .Where(row => row.dataType == PackageData.DataType.Front).Select(row => row.beginConditionDataArr[0]);
        // Reversing first makes DistinctBy keep the last row of each condition. Rows A1, A5, B2
        // become B2, A5, A1, of which B2 and A5 remain, and each is reported with its minimum as
        // the value reached.
        foreach (var milestone in milestones.Reverse().DistinctBy(milestone => milestone.beginCondition))
            UI_FrontPackage_Manager.Instance.CheckBeginCondition_Func(milestone.beginCondition, milestone.min);
        gallery.Shot("offer-badges");

        game.Tap("OfferBadge");
        // The count is asked for again before each page, so the loop follows the offers that the
        // user holds at that moment.
        for (int page = 1; page <= UserSystem_Manager.Instance.monetization.GetUserPackageDataNum_Func(); page++)
        {
            gallery.Shot($"offer-{page}");
            game.Tap("NextOffer");
        }
    }
}
