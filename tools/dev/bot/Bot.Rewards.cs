/*
 * Reads first and taps second: an errand looks in the record or the tables for what is due, leaves
 * without a tap when its control is locked, and only then goes through the screens. Grow runs the
 * errands and returns to the ship after each, so they may leave a screen open. Sit calls
 * CollectIdleRewards outside Grow, so that one goes back by itself.
 */
using static Driftward.Game.GameDataKeys;
using Control = Driftward.Game.TutorialData_Action_UiControl.UiControlType;

namespace Driftward.Dev;

// Collecting what has come in, and turning it into heroes and weapons.
public sealed partial class Bot
{
    /// <summary>Kept for roster slots and level resets.</summary>
    private const int SpareDiamonds = 100;

    /// <summary>Seconds that rewards fly before they can be spent.</summary>
    private const double FlightTime = 2;

    private void CollectIdleRewards()
    {
        if (!Tutorial.IsUnlockUi_Func(Control.IdleBox)) return;
        Tap("IdleBox");
        Tap("IdleReward/Collect", FlightTime);
        ReturnToShip();
    }

    private void WarpTime()
    {
        // While the use count stands above 0, the later rounds of Grow pass this by.
        if (!Tutorial.IsUnlockUi_Func(Control.TimeWarp) || User.common.GetTimeWarpUseCnt_Func() > 0) return;
        Tap("OpenTimeWarp");
        Tap("TimeWarp/Free");
        Tap("RewardPopUp/Outside", FlightTime);
    }

    private void CollectQuests()
    {
        // The list is fixed before the first tap, so a period that becomes rewardable during the
        // claims waits for the next round of Grow.
        var periods = Every.Value<LogPeriod>().Where(User.quest.IsRewardable_Func).ToList();
        if (!Tutorial.IsUnlockUi_Func(Control.Quest) || periods.Count == 0) return;
        Tap("OpenQuests");
        foreach (var period in periods)
        {
            Tap($"{period}Tab");
            TapAll(() => Shown<UI_QuestElem_Script>().Where(row => row.QuestState == QuestState.Reward).Select(row => row.btnImg.Node));
            // The boxes are read after the quest rows are claimed, so one that those claims make
            // ready is taken in the same visit.
            TapAll(() => Shown<UI_Quest_RewardBoxElem_Script>().Where(box => box.QuestState == QuestState.Reward).Select(ButtonOf));
        }
    }

    private void CollectPass()
    {
        bool isDue = game.Record.userPassDataArr.Take(game.Record.passLv).Any(level => !level.isGetFree);
        if (!Tutorial.IsUnlockUi_Func(Control.BattlePass) || !isDue) return;
        Tap("OpenPass");
        TapAll(() => Sight.Find("FreeReward/collect"));
    }

    private void UseItems()
    {
        var usable = Every.Value<ItemType>().Select(Data.item.GetItemData_Func)
            .Where(item => item.isConsumable && Held(item.itemType) >= item.requireQuantity).ToList();
        if (!Tutorial.IsUnlockUi_Func(Control.Inventory) || usable.Count == 0) return;
        Tap("OpenInventory");
        // The filter runs as each item comes up, so a stone that fills the roster keeps the later
        // stones from being used.
        foreach (var item in usable.Where(item => item.itemCategory != ItemCategory.Stone || !User.hero.IsHeroSlotFull_Func()))
        {
            Tap(ButtonOf(Shown<UI_ItemElem_Common_Script>().Last(icon => icon.IsSelectable && icon.GetItemType == item.itemType)));
            Tap("ItemUse/Use");
            Settle();
        }
    }

    private void Draw()
    {
        if (!Tutorial.IsUnlockUi_Func(Control.LobbyBottomTap_Shop)) return;
        if (User.hero.IsHeroSlotFull_Func()) BuySlots();
        // If ten cost 900, this goes on while at least 1000 diamonds are held and the roster has
        // room.
        while (!User.hero.IsHeroSlotFull_Func() && Held(ItemType.Diamond) >= new GoodsRow(Goods_Goods_Shop_Gacha2).price + SpareDiamonds)
            Buy("RecruitTen", "Confirm/Buy");
        while (Progress.currentWorldID >= Constant(Define_EQUIP_UNLOCK_WORLD)
            && Held(ItemType.KeyEquipBox) >= new GoodsRow(Goods_Goods_Shop_EquipGacha2).price)
            Buy("OpenTen");
    }

    private void BuySlots()
    {
        // With a base of 100 and an increase of 50, the price at a count of 3 is 250.
        // SpareDiamonds is not held back here, since slots are what it is kept for.
        int price = Constant(Define_HERO_SLOT_DIA) + game.Record.userHeroSlotUpCnt * Constant(Define_HERO_SLOT_DIA_INCREASE);
        if (Held(ItemType.Diamond) < price) return;
        Tap("HeroManagementTab");
        Tap("BuySlots");
        Tap("Confirm/Buy");
    }

    private void Buy(params string[] taps)
    {
        Tap("ShopTab");
        foreach (string target in taps) Tap(target);
        // Without this wait Settle could pass before the draw has opened, and the loops in Draw
        // would count too early.
        game.Until("Gacha");
        Settle();
    }

    private static Node ButtonOf(Component entry) => entry.Node.GetAllBelow<Button>().First(button => button.Node.IsLive).Node;
}
