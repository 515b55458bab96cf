/*
 * Gives a product row its typed price and rewards, and hands those rewards out. The constructor
 * parses each reward text through ParseReward into an item or a benefit, so a malformed category
 * fails while the table loads and not at purchase. OnReward_Func then tells the two apart by type:
 * benefits go to the once system, items to the reward pop-up.
 */
namespace Driftward.Game;

/// <summary>A product: its price and what it hands out.</summary>
public sealed class GoodsData : GoodsRow
{
    /// <summary>
    /// Hides the base row's member of the same name, so code that holds the product as a GoodsRow
    /// sees the base member and not this typed value.
    /// </summary>
    public new readonly CurrencyType currencyType;
    public new readonly RewardData[] rewardDataArr;

    public GoodsData(string key) : base(key)
    {
        currencyType = ReadEnum<CurrencyType>(nameof(currencyType));
        rewardDataArr = ReadList(nameof(rewardDataArr), ParseReward);
    }

    public string? GetInAppID_Func() => DataBase_Manager.Instance.inApp.GetInAppData_Func(inappTableID)?.GetInAppID_Func();

    /// <summary>Applies the benefits and lists the items in the reward pop-up, which delivers them. An offer grants its own hero.</summary>
    public void OnReward_Func()
    {
        // Set just when an item goes into the pop-up. A product with nothing but benefits or a
        // hero leaves it false, and the method ends before the pop-up and the save.
        var hasItems = false;
        foreach (var reward in rewardDataArr)
        {
            if (reward is RewardData_Once benefit)
            {
                OnceSystem_Manager.Instance.SetOnce_Func(benefit);
            }
            else if (reward is RewardData_Item { IsHero: false } item)
            {
                UI_RewardPopUp_Manager.Instace.AddElem_Func(item.itemType, item.rewardValue.ToInt());
                hasItems = true;
            }
        }

        if (!hasItems)
            return;

        UI_RewardPopUp_Manager.Instace.Activate_Func(UI_RewardPopUp_Manager.ActiveType.WealthEarn, null, true);
        SaveSystem_Manager.Instance.Save_Func(true);
    }

    /// <summary>
    /// Expects three fields: the category, then an item type or a benefit's key, then the value.
    /// The fields Item, NewHeroEpic and 1 give a RewardData_Item with IsHero true and a value of 1.
    /// </summary>
    private static RewardData ParseReward(string text)
    {
        var fields = Split(text, 3);
        return ParseEnum<RewardCategory>(fields[0]) switch
        {
            RewardCategory.Item => new RewardData_Item(ParseEnum<ItemType>(fields[1]), fields[2].ToFloat()),
            RewardCategory.Once => new RewardData_Once(fields[1], fields[2].ToFloat()),
            _ => throw new FormatException($"'{text}' is neither an Item nor a Once reward."),
        };
    }

    /// <summary>One reward of a product.</summary>
    public abstract class RewardData(float rewardValue)
    {
        public readonly float rewardValue = rewardValue;

        public abstract RewardCategory GetRewardCategory { get; }
    }

    /// <summary>An item; the value is its quantity.</summary>
    public sealed class RewardData_Item(ItemType itemType, float rewardValue) : RewardData(rewardValue)
    {
        public readonly ItemType itemType = itemType;

        public override RewardCategory GetRewardCategory => RewardCategory.Item;

        /// <summary>
        /// OnReward_Func skips these items, so a new hero item type must be added here or it would
        /// be listed in the pop-up as an ordinary item.
        /// </summary>
        public bool IsHero => itemType is ItemType.NewHeroEpic or ItemType.NewHeroLegend or ItemType.NewHeroMyth or ItemType.UnknownHero;
    }

    /// <summary>A one-time benefit; what the value means depends on its kind.</summary>
    public sealed class RewardData_Once(string onceDataKey, float rewardValue) : RewardData(rewardValue)
    {
        public readonly string onceDataKey = onceDataKey;

        public override RewardCategory GetRewardCategory => RewardCategory.Once;
    }
}
