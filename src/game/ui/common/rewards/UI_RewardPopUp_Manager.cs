/*
 * Collects rewards as icons and delivers them when the pop-up closes. The AddElem_Func overloads
 * turn items, debts and heroes into entries of rewardList. Items are owed in the ledger first and
 * are paid later, by the icons that fly out on closing or directly when the game quits.
 * CallBtn_Func tells the close subscribers and then calls Deactivate_Func, which delivers the
 * entries. Rewards may be added before or after Activate_Func, as opening does not clear the list.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>Shows what the player has just received. Closing it presents new heroes and flies items to their counters.</summary>
public sealed partial class UI_RewardPopUp_Manager : Component
{
    public static UI_RewardPopUp_Manager Instace = null!;

    public required Node groupObj, elemGroupTrf;
    public required Label titleTmp, closeDescTmp;

    private readonly List<Reward> rewardList = [];
    private readonly Observer_Action closeObs = new();
    private ActiveType activeType;

    public enum ActiveType { None = 0, Reward = 1, WealthEarn = 2, EvolutionResult = 3 }

    public void Init_Func()
    {
        Instace = this;
        Deactivate_Func(isInit: true);
    }

    /// <summary>
    /// Tries three cases in turn: an unknown hero is drawn and joins, an item that DrawItem
    /// resolves is owed as a debt, and the rest goes to Grant_Func. What that grants has no debt
    /// attached, so closing merely puts its icons away.
    /// </summary>
    public void AddElem_Func(ItemType itemType, int quantity)
    {
        var gacha = GachaSystem_Manager.Instance;
        if (itemType == ItemType.UnknownHero) AddElem_Func(gacha.DrawKnownHero(), GachaSystem_Manager.KnownHeroGrade);
        else if (gacha.DrawItem(itemType) is not ItemType.None and var item) AddElem_Func(User.ledger.Owe(item, quantity));
        else rewardList.AddRange(UI_ItemElem_Equip_Script.Grant_Func(itemType, elemGroupTrf, quantity).Select(elem => new Reward(elem)));
    }

    public void AddElem_Func(Debt debt)
    {
        // Without an icon no entry is made, so closing has nothing to fly for this debt.
        if (UI_ItemElem_Common_Script.Activate_Func(debt.ItemType, debt.Quantity, elemGroupTrf) is { } elem)
            rewardList.Add(new Reward(elem, debt));
    }

    public void AddElem_Func(DataBase_Manager.Item.BaseItemData baseItemData) => AddElem_Func(baseItemData.itemType, baseItemData.quantity);

    /// <summary>Shows a hero that is the player's already.</summary>
    public void AddElem_Func(int userHeroKey) =>
        rewardList.Add(new Reward(UI_ItemElem_Hero_Script.Activate_Func(userHeroKey, elemGroupTrf)));

    /// <summary>Shows a hero who joins now and is presented when the pop-up closes, unless it is granted already.</summary>
    public void AddElem_Func(HeroType heroType, HeroGrade heroGrade, bool isGranted = false)
    {
        var elem = UI_ItemElem_Hero_Script.Activate_Func(heroType, heroGrade, elemGroupTrf);
        // The hero joins within this call, and only the announcement waits for closing. With
        // isGranted true there is nothing to announce, and closing just removes the icon.
        rewardList.Add(new Reward(elem, Present: isGranted ? null : Enlist(heroType, heroGrade)));
    }

    /// <param name="closeDel">Runs before the goods are delivered, so what it adds goes with them and the pop-up still closes.</param>
    public void Activate_Func(ActiveType activeType, Action? closeDel = null, bool isSetSibling = true)
    {
        groupObj.Shown = true;
        this.activeType = activeType;
        SetLanguage_Func();
        if (isSetSibling) UI_Global_Manager.Instance.SetSibling_Func(true, Node);
        if (closeDel is not null) Subscribe_Close_Func(closeDel);
    }

    public void Activate_Func(ActiveType activeType, int gold, int meat, int star, Action? closeDel = null)
    {
        Activate_Func(activeType, closeDel);
        AddElem_Func(ItemType.Gold, gold);
        AddElem_Func(ItemType.Meat, meat);
        AddElem_Func(ItemType.Star, star);
    }

    public void SetLanguage_Func(LanguageType languageType = LanguageType.None)
    {
        titleTmp.Text = activeType switch
        {
            ActiveType.Reward => Lcz.Text(GameDataKeys.Localize_UIRewardPopUpCommon),
            ActiveType.WealthEarn => Lcz.Text(GameDataKeys.Localize_UIRewardPopUpWealth),
            ActiveType.EvolutionResult => Lcz.Text(GameDataKeys.Localize_UIRewardPopUpEvolution),
            _ => "",
        };
        closeDescTmp.SetLcz_Func(GameDataKeys.Localize_UICloseEmptySpace, languageType);
    }

    public void Deactivate_Func(bool isInit = false)
    {
        if (!isInit)
        {
            // Works on a copy and empties the list first, because delivering runs outside code
            // that may add rewards. Changing the list inside its own loop would throw; this way a
            // late reward stays listed for the next closing.
            Reward[] rewards = [.. rewardList];
            rewardList.Clear();
            foreach (var reward in rewards) reward.Deliver();
            UI_Global_Manager.Instance.SetSibling_Func(false, Node);
        }

        activeType = ActiveType.None;
        // Subscriptions last for one showing, so a screen that wants to hear of the next closing
        // has to subscribe again.
        closeObs.UnsubscribeAll_Func();
        groupObj.Shown = false;
    }

    public void Subscribe_Close_Func(Action callback) => closeObs.Subscribe_Func(callback);

    public void Unsubscribe_Close_Func(Action callback) => closeObs.Unsubscribe_Func(callback);

    /// <summary>Earns all the items that are shown. Closing then flies empty icons.</summary>
    public void OnApplicationQuit_Func()
    {
        foreach (var reward in rewardList.ToArray()) reward.Debt?.Pay();
    }

    public void CallBtn_Func()
    {
        // Has to come first, since Deactivate_Func drops the subscribers. Calling Deactivate_Func
        // directly closes the pop-up without telling them.
        closeObs.Notify_Func();
        Deactivate_Func();
    }

    /// <returns>What makes the hero known.</returns>
    private static Action Enlist(HeroType heroType, HeroGrade heroGrade)
    {
        // Asked before the hero is added, so that it tells whether the player lacked this hero
        // until now. For a hero already unlocked it is false, and closing notifies and saves but
        // does not open the new hero's presentation.
        bool isNew = User.hero.IsHeroLock_Func(heroType);
        // Leaves out notice and save, which both wait for the returned action to run at closing.
        User.hero.AddHero_Func(heroType, heroGrade, isSaveLog: true, isNotifyAndSave: false);
        return () =>
        {
            User.hero.Notify_UserHeroNumChanged_Func(isSave: true);
            if (isNew) UI_HeroInfo_Manager.Instance.Add_NewHero_Func(heroType, heroGrade);
        };
    }
}
