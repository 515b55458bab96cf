/*
 * Computes the figures on the hero screen and redraws them when something behind them changes.
 * SyncInfo_Func is the full redraw, for levels and equipment, and SyncIngredient_Func the small
 * one, for owned currencies. WatchHero and StopWatchingHero subscribe and unsubscribe the same
 * handlers and must be kept in step. Only the HeroInfo mode listens; the collection book is drawn
 * once for each page.
 */
using static Driftward.Game.GameDataKeys;
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

// The stats and costs, and what keeps them up to date.
public sealed partial class UI_HeroInfo_Manager
{
    public required Node statGroupObj, ingredientGroupObj, ingredientElemGroupObj, lvUpBtnGroupObj, resetBtnGroupObj;
    public required Label powerTmp, lvTmp, lvTitleTmp, dmgTmp, dmgTitleTmp, defTmp, defTitleTmp, hpTmp, hpTitleTmp;
    public required Label ingredientDescTmp, lvUpBtnTmp, resetBtnTmp;
    public required IngredientData[] ingredientDataArr;

    /// <summary>Null unless the hero is owned and has a level to gain.</summary>
    public LvUpCostRow? CurrentLvUpCostData =>
        userHeroKey > 0 && OwnedHero(userHeroKey) is var hero && hero.level < MaxLvOf(hero.heroGrade) ? hero.GetLvUpCostData_Func() : null;

    public void SyncInfo_Func()
    {
        // Null while a newcomer is presented or the screen is closed, when there are no stats to
        // show.
        if (iHeroInfo is not { } info) return;

        ShowStats(info);
        foreach (var skillElem in skillElemClassArr) skillElem.SetLv_Func(info.GetSkillLv_Func(skillElem.GetHeroSkillType));
        // A page of the collection book has the key -1 and ends here, without costs or a reset
        // button.
        if (info.GetUserHeroKey <= 0) return;

        ShowNextLevel(info.GetHeroGrade_Func());
        SetResetBtnEnable_Func();
    }

    public void SyncIngredient_Func()
    {
        // At the level limit there is no cost and the old text stays, which ShowNextLevel hides
        // along with its group.
        if (CurrentLvUpCostData is { } cost) IngredientData.ShowAll(ingredientDataArr, cost);
    }

    /// <summary>
    /// At level 1 there is nothing to reset. Without a hero the level is null, and null &gt;= 2 is
    /// false.
    /// </summary>
    public void SetResetBtnEnable_Func() => resetBtnGroupObj.Shown = iHeroInfo?.GetLevel_Func() >= 2;

    private void ShowStats(IHeroInfo info)
    {
        const UserData_Hero.StatType Total = UserData_Hero.StatType.Total;
        int dmg = info.GetDmg_Func(Total), hp = info.GetHp_Func(Total), def = info.GetDef_Func(Total);
        // Defence counts through the health it saves: it becomes a rate, and the rate weighs the
        // health. Power is then made from that worth and the damage per second, so it moves with
        // every stat read here.
        float hpWorth = Data.hero.GetHpWorth_Func(hp, Data.battle.GetDefRate_Func(def));
        float dps = Data.hero.GetDPS_Func(dmg, info.GetCritPer_Func(Total), info.GetCritDmg_Func(Total), info.GetAtkInterval_Func(Total));

        powerTmp.SetText_Func(Data.hero.GetPower_Func(hpWorth, dps, heroType));
        Show(lvTitleTmp, Localize_Status_Lv, lvTmp, info.GetLevel_Func());
        Show(dmgTitleTmp, Localize_Status_ATK, dmgTmp, dmg);
        Show(hpTitleTmp, Localize_Status_HP, hpTmp, hp);
        Show(defTitleTmp, Localize_Status_ARMOR, defTmp, def);

        static void Show(Label titleTmp, string lczKey, Label valueTmp, int value)
        {
            titleTmp.SetLcz_Func(lczKey);
            valueTmp.SetText_Func(value);
        }
    }

    private void ShowNextLevel(HeroGrade heroGrade)
    {
        // A hero at its limit may still evolve. At the limit below Myth_Plus the text suggests
        // evolution and the button reads as maximum level; at the limit of Myth_Plus the text says
        // that the maximum is reached and the button keeps its usual label.
        bool isAtMax = CurrentLvUpCostData is null, canEvolve = heroGrade < HeroGrade.Myth_Plus;
        ingredientElemGroupObj.Shown = !isAtMax;
        ingredientDescTmp.Node.Shown = isAtMax;
        ingredientDescTmp.SetLcz_Func(canEvolve ? Localize_UIHeroManagementSuggestEvolution : Localize_UIHeroManagementReachedMaxLv);
        lvUpBtnTmp.SetLcz_Func(isAtMax && canEvolve ? Localize_MaxLevel : Localize_UILevelUp);
        SyncIngredient_Func();
    }

    private void WatchHero()
    {
        equipBtnClass.Actiavte_Func(userHeroKey);
        User.hero.Subscribe_OnEquipChanged_Func(CallDel_OnEquipChanged_Func);
        User.equipment.Subscribe_OnEquipLvChanged_Func(CallDel_OnEquipLvChanged_Func);
        User.equipment.Subscribe_OnEquipEnhance_Func(CallDel_OnEquipEnhance_Func);
        // Activate_Func does not call SyncInfo_Func for an owned hero, so the first drawing
        // depends on isCallback here.
        User.hero.Subscribe_Level_Func(userHeroKey, CallDel_LevelChanged_Func, isCallback: true);
        foreach (var type in LevelCosts.Currencies) User.item.Subscribe_ItemQuantityChanged_Func(type, CallDel_ItemQuantityChanged_Func);
    }

    private void StopWatchingHero()
    {
        // Only this mode has subscribed. The method reads the mode and the key of the hero being
        // left, so it must run before either is overwritten; once Deactivate_Func has reset the
        // mode, a further call does nothing.
        if (heroInfoType != HeroInfoType.HeroInfo) return;

        equipBtnClass.Deactivate_Func();
        User.hero.Unsubscribe_OnEquipChanged_Func(CallDel_OnEquipChanged_Func);
        User.equipment.Unsubscribe_OnEquipLvChanged_Func(CallDel_OnEquipLvChanged_Func);
        User.equipment.Unsubscribe_OnEquipEnhance_Func(CallDel_OnEquipEnhance_Func);
        User.hero.Unsubscribe_Level_Func(userHeroKey, CallDel_LevelChanged_Func);
        foreach (var type in LevelCosts.Currencies) User.item.Unsubscribe_ItemQuantityChanged_Func(type, CallDel_ItemQuantityChanged_Func);
    }

    private void CallDel_LevelChanged_Func(int lv) => SyncInfo_Func();

    /// <summary>
    /// A changed quantity affects only the cost line, so the stats are left alone.
    /// </summary>
    private void CallDel_ItemQuantityChanged_Func(ItemType itemType, int quantity) => SyncIngredient_Func();

    private void CallDel_OnEquipChanged_Func(int userHeroKey, int userEquipKey)
    {
        // The parameter hides the field of the same name, hence the this.
        if (userHeroKey == this.userHeroKey) SyncInfo_Func();
    }

    private void CallDel_OnEquipLvChanged_Func(int userEquipKey, int equipLv) => SyncIfWorn(userEquipKey);

    private void CallDel_OnEquipEnhance_Func(int userEquipKey, HeroGrade equipGrade) => SyncIfWorn(userEquipKey);

    private void SyncIfWorn(int userEquipKey)
    {
        // Looks up the item worn at the time of the notice, so it stays right after the hero has
        // changed equipment.
        if (OwnedHero(userHeroKey).userEquipKey == userEquipKey) SyncInfo_Func();
    }
}
