/*
 * Extends the item panel with a slider for the number of uses. Opening works out the highest count
 * from the stock and the price of one use. Confirming checks the limits, spends the items and only
 * then pays out, through the gacha for stones or the idle rewards for boxes. Activate_Func has to
 * come first, because the later steps read the item that it stores.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>Uses an item as many times as the player chooses: hero stones draw heroes, and time boxes pay hours of idle rewards.</summary>
public sealed class UI_ItemInfo_Consumable_Script : UI_ItemInfo_Script
{
    public required Image haveProgressImg;
    public required Label haveProgressTmp, consumeProgressTmp, quantityTmp;
    public required Node infoBtnObj;
    public required Slider slider;

    private ItemData itemData = null!;

    private bool IsStone => itemData.itemCategory == ItemCategory.Stone;
    /// <summary>
    /// The cast drops any fraction of the slider's float, so 2.9 counts as 2.
    /// </summary>
    private int ConsumeCnt => (int)slider.Value;

    public override void Activate_Func(ItemData itemData)
    {
        base.Activate_Func(itemData);
        this.itemData = itemData;
        infoBtnObj.Shown = IsStone;
        quantityTmp.SetLcz_Func(GameDataKeys.Localize_UIInventoryQuantity);

        int owned = User.item.GetItemQuantity_Func(itemData.itemType), need = itemData.requireQuantity;
        haveProgressImg.FillAmount_Func(owned, need);
        haveProgressTmp.Text = $"{owned}/{need}";
        // Integer division leaves only full uses: 25 owned at 10 a use gives 2. A need of 0 or
        // less gives 0, which avoids dividing by zero. Max is assigned before Value, so the slider
        // starts at the new maximum.
        slider.Value = slider.Max = need > 0 ? owned / need : 0;
        ShowCount();
    }

    public void CallBtn_Add_Func() => slider.Value++;

    public void CallBtn_Subtract_Func() => slider.Value--;

    public void CallValueChanged_Slider_Func(float value)
    {
        ShowCount();
        PlaySfx(SoundDataTable.SfxType.UI_Normal);
    }

    public void CallBtn_Info_Func() => UI_GachaPerInfo_Manager.Instance.Activate_HeroStone_Func(itemData.itemType);

    public void CallBtn_Selected_Func()
    {
        // The order picks the message: a maximum of 0 means that not even one use is affordable,
        // and the chosen count would then be 0 as well. Free hero slots matter only to stones.
        if (slider.Max <= 0) Toast(UI_Toast_Manager.ToastType.LackResource);
        else if (ConsumeCnt <= 0) Toast(UI_Toast_Manager.ToastType.ChooseQuantity);
        else if (IsStone && User.hero.IsHeroSlotFull_Func()) Toast(UI_Toast_Manager.ToastType.HeroSlotFull);
        else Use(ConsumeCnt);
    }

    private void ShowCount() => consumeProgressTmp.Text = $"{ConsumeCnt}/{(int)slider.Max}";

    private void Use(int count)
    {
        // Spending decides whether anything follows: if it is refused, nothing is paid out and the
        // panel stays open. Three uses at 10 each spend 30.
        if (!User.item.TryControlItem_Func(UserSystem_Manager.ValueControlType.Spend, itemData.itemType, itemData.requireQuantity * count))
            return;

        if (IsStone) BreakStones(count);
        else if (itemData.itemCategory == ItemCategory.Box) OpenBoxes(count);
        Deactivate_Func();
    }

    private void BreakStones(int count)
    {
        // Fire, ice and grass stones pass an element and the others a grade, and the type of that
        // argument selects the overload.
        var (gacha, key) = (GachaSystem_Manager.Instance, itemData.consumableKey);
        switch (itemData.itemType)
        {
            case ItemType.StoneFire: gacha.Activate_HeroStone_Func(key, count, ElementalType.Fire); break;
            case ItemType.StoneIce: gacha.Activate_HeroStone_Func(key, count, ElementalType.Ice); break;
            case ItemType.StoneGrass: gacha.Activate_HeroStone_Func(key, count, ElementalType.Grass); break;
            case ItemType.StoneNormal: gacha.Activate_HeroStone_Func(key, count, HeroGrade.Normal); break;
            case ItemType.StoneRare: gacha.Activate_HeroStone_Func(key, count, HeroGrade.Rare); break;
            case ItemType.StoneEpic: gacha.Activate_HeroStone_Func(key, count, HeroGrade.Epic); break;
            case ItemType.StoneLegend: gacha.Activate_HeroStone_Func(key, count, HeroGrade.Legend); break;
            case ItemType.StoneMistic: gacha.Activate_HeroStone_Func(key, count, HeroGrade.Myth); break;
        }

        UI_InventoryBtn_Manager.Instance.UseConsumableItem_Func();
    }

    private void OpenBoxes(int count)
    {
        // The ranges depend on the order of the enum: values up to GoldBox48H pay gold, those
        // after it up to MeatBox48H pay meat, and higher ones pay stars. A new box needs a value
        // within its currency's range.
        var currency = itemData.itemType switch
        {
            <= ItemType.GoldBox48H => ItemType.Gold,
            <= ItemType.MeatBox48H => ItemType.Meat,
            _ => ItemType.Star,
        };
        int minutes = EnumChange.GetTimeBoxTimer_Func(itemData.itemType, EnumChange.TimeBoxTimerType.Minute);
        // The product is taken as a long, since 50,000,000 a box times 100 boxes is beyond an int.
        // The pay-out below caps it at int.MaxValue instead of letting it wrap.
        long amount = (long)User.idle.GetIdleRewardData_Func(minutes).GetItemQuantity_Func(currency) * count;

        PayOut(UI_RewardPopUp_Manager.ActiveType.WealthEarn, [new(currency, int.CreateSaturating(amount))]);
    }
}
