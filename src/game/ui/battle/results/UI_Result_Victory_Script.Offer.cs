/*
 * Handles the victory advertisement from choice to payout. IsOfferDue tests whether one may
 * appear, and TryPrepareOffer picks a reward that was really paid and stores it in victoryAdData
 * with its multiplier. ShowOffer swaps the offer and the next button. When the advertisement is
 * done, the callback adds the extra rewards, clears victoryAdData and gives the next button its
 * place back.
 */
using static Driftward.Game.ScreenServices;
using BaseItemData = Driftward.Game.DataBase_Manager.Item.BaseItemData;
using BubbleType = Driftward.Game.UI_ItemElem_Bubble_Script.BubbleType;
using RewardData = Driftward.Game.StageSystem_Manager.RewardData;

namespace Driftward.Game;

// The advertisement that multiplies one reward. While it is on offer it takes the place of the next button.
public sealed partial class UI_Result_Victory_Script
{
    public required Node multipleAdGroupObj;
    public required LocalizationSystem_Manager.LczData multipleAdDescLczData;
    public required Image multipleAdImg;
    public required Label multipleAdTmp;

    /// <summary>
    /// In its default state multipleValue is 0, and the payout loop then adds nothing.
    /// </summary>
    private VictoryAdData victoryAdData;

    /// <summary>What a tower's advertisement chooses between, and so what each of its floors must pay.</summary>
    public static (ItemType Currency, ItemType Stone) GetTowerAdItems_Func(ElementalType elementalType) => elementalType switch
    {
        ElementalType.Grass => (ItemType.Star, ItemType.StoneGrass),
        ElementalType.Ice => (ItemType.Meat, ItemType.StoneIce),
        _ => (ItemType.Gold, ItemType.StoneFire),
    };

    public void CallBtn_VictoryAD_Func() =>
        ADvertiseSystem_Manager.Instance.ShowAD_Func(CallDel_VictoryAdDone_Func, ADvertiseSystem_Manager.AdType.VictoryAd);

    private void CallDel_VictoryAdDone_Func()
    {
        // Starts at 1 because the victory itself has paid the first share. A multiplier of 3 adds
        // two more.
        for (int i = 1; i < victoryAdData.multipleValue; i++)
            Activate_RewardItemElem_Func(RewardData.Generate_Func(victoryAdData.rewardItemData, BubbleType.Add));
        victoryAdData = default;
        ShowOffer(false);
        Saving.Soon();
    }

    /// <summary>
    /// Without an offer the next button still stays hidden when there is no next stage.
    /// </summary>
    private void ShowOffer(bool isOn) => (multipleAdGroupObj.Shown, nextBtnObj.Shown) = (isOn, !isOn && HasNextStage);

    private bool IsOfferDue(bool wasOfferedBefore)
    {
        // Clearing a world raises the threshold by one: a condition of 2 then asks for world 3.
        int firstWorld = Data.define.GetVictoryAd_EnableWorldCondition_Func() + (isWorldClear ? 1 : 0);
        // From that world on, the first offer and a world clear are certain, and only a repeated
        // offer depends on the random roll.
        return User.stage.GetCurrentWorldID_Func() >= firstWorld
            && (!wasOfferedBefore || isWorldClear || Tuning.Value(GameDataKeys.Define_WINADS_IMPRESSION_PERCENT).CheckRandom_Func());
    }

    /// <returns>False when the victory paid none of the chosen item, so that there is nothing to multiply.</returns>
    private bool TryPrepareOffer(ElementalType elementalType, IReadOnlyList<RewardData> rewardDataList)
    {
        // Takes the first matching reward and does not add up several. No match gives quantity 0,
        // which ends in false below.
        BaseItemData Paid(ItemType itemType) =>
            new(itemType, rewardDataList.FirstOrDefault(reward => reward.itemType == itemType).quantity);

        // The choice is made once, with no second try: if the dungeon draws the key and none was
        // paid, there is no offer even if a scroll was.
        var item = stageType switch
        {
            StageType.InfiniteTower => Paid(ChooseTowerItem(elementalType)),
            StageType.EquipDungeon => Rng.Value < .5f ? Paid(ItemType.KeyEquipBox) : GetBestScroll(),
            _ => Paid(isWorldClear ? ItemType.Diamond : User.stage.GetDeployHeroData_Recent_Func().GetLackWealth_GoldOrMeat_Func()),
        };
        if (item.quantity <= 0) return false;

        victoryAdData = new(Data.stage.GetVictoryAdMultiple_Func(), item);
        multipleAdDescLczData.SetLcz_Func();
        multipleAdImg.Sprite = Settings.GetItemSprite_Func(item.itemType);
        multipleAdTmp.Text = $"{StringBuilder_C.Multiple} {victoryAdData.multipleValue}";
        // Recorded only after the quantity check, so a victory with nothing to multiply does not
        // count as an offer.
        User.stage.SetVictoryAD_Func(new(stageType, elementalType));
        return true;
    }

    /// <summary>The tower's currency when the party is short of it, and otherwise that or the tower's hero stones.</summary>
    private static ItemType ChooseTowerItem(ElementalType elementalType)
    {
        var party = User.stage.GetDeployHeroData_Recent_Func();
        var (currency, stone) = GetTowerAdItems_Func(elementalType);
        bool isShort = currency switch
        {
            ItemType.Star => party.IsLackWealth_Star_Func(),
            ItemType.Meat => party.IsLackWealth_Meat_Func(),
            _ => party.IsLackWealth_Gold_Func(),
        };
        // A party short of the currency gets it without a roll. Otherwise a roll above .5 picks
        // the stone.
        return !isShort && Rng.Value > .5f ? stone : currency;
    }

    /// <summary>
    /// Takes the last scroll type in the category's list that was granted, so "best" rests on the
    /// order of that list. It searches rewardItemDataList, which must be filled beforehand. With no
    /// scroll granted the result has quantity 0, and no offer is made.
    /// </summary>
    private BaseItemData GetBestScroll() => (Data.item.GetItemTypeList_Func(ItemCategory.Scroll) ?? [])
        .Select(scroll => rewardItemDataList.Find(granted => granted.itemType == scroll))
        .LastOrDefault(granted => granted.quantity > 0);

    private readonly record struct VictoryAdData(int multipleValue, BaseItemData rewardItemData);
}
