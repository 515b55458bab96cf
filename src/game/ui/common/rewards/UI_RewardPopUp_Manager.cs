namespace Driftward.Game;

/// <summary>Shows what the player has just received. Closing it delivers: heroes join at once and items fly to their counters.</summary>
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

    public void AddElem_Func(ItemType itemType, int quantity) =>
        rewardList.AddRange(UI_ItemElem_Script.Activate_Func(itemType, elemGroupTrf, quantity).Select(elem => new Reward(elem)));

    public void AddElem_Func(DataBase_Manager.Item.BaseItemData baseItemData) => AddElem_Func(baseItemData.itemType, baseItemData.quantity);

    /// <summary>Shows a hero that is the player's already.</summary>
    public void AddElem_Func(int userHeroKey) =>
        rewardList.Add(new Reward(UI_ItemElem_Hero_Script.Activate_Func(userHeroKey, elemGroupTrf), isGranted: true));

    /// <summary>Shows a hero that joins when the pop-up closes, unless it is granted already.</summary>
    public void AddElem_Func(HeroType heroType, HeroGrade heroGrade, bool isGranted = false) =>
        rewardList.Add(new Reward(UI_ItemElem_Hero_Script.Activate_Func(heroType, heroGrade, elemGroupTrf), isGranted));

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
            Reward[] rewards = [.. rewardList];
            rewardList.Clear();
            foreach (var reward in rewards) reward.Deliver();
            UI_Global_Manager.Instance.SetSibling_Func(false, Node);
        }

        activeType = ActiveType.None;
        closeObs.UnsubscribeAll_Func();
        groupObj.Shown = false;
    }

    public void Subscribe_Close_Func(Action callback) => closeObs.Subscribe_Func(callback);

    public void Unsubscribe_Close_Func(Action callback) => closeObs.Unsubscribe_Func(callback);

    /// <summary>Grants all that is shown, in case the game never comes back. If it does, closing grants none of it again.</summary>
    public void OnApplicationQuit_Func()
    {
        foreach (var reward in rewardList.ToArray()) reward.Grant();
    }

    public void CallBtn_Func()
    {
        closeObs.Notify_Func();
        Deactivate_Func();
    }
}
