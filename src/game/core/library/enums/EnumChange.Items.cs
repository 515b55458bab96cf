/*
 * Answers questions about items from fixed switch tables: which key belongs to a stage, how long a
 * time box lasts, which scroll fits a job and grade, how items sort and what a weapon becomes when
 * enhanced. No state is kept between calls. A value without a row meets one of two ends: where it
 * counts as an error, Unlisted logs it and hands back a fallback, while the Try methods and the
 * sort orders stay silent. A new enumeration member therefore needs its own row wherever it should
 * be recognised.
 */
namespace Driftward.Game;

// Items, rewards and equipment.
public static partial class EnumChange
{
    public enum TimeBoxTimerType { None, Minute, Hour }

    /// <summary>
    /// The equipment dungeon ignores the element, but a tower needs Fire, Ice or Grass, so
    /// InfiniteTower with elemType left at its default logs an error and gives None. The two
    /// failing arms log different values, which shows whether the stage or its element had no key.
    /// </summary>
    public static ItemType GetDungeonKeyItemType_Func(StageType stageType, ElementalType elemType = ElementalType.None) =>
        (stageType, elemType) switch
        {
            (StageType.EquipDungeon, _) => ItemType.KeyEquipDungeon,
            (StageType.InfiniteTower, ElementalType.Fire) => ItemType.KeyFireTower,
            (StageType.InfiniteTower, ElementalType.Ice) => ItemType.KeyIceTower,
            (StageType.InfiniteTower, ElementalType.Grass) => ItemType.KeyGrassTower,
            (StageType.InfiniteTower, _) => Unlisted("_elemType : ", elemType, ItemType.None),
            _ => Unlisted("_stageType : ", stageType, ItemType.None),
        };

    public static ItemType GetDungeonKeyItemType_Func(DataBase_Manager.Stage.BaseStageData stage) =>
        GetDungeonKeyItemType_Func(stage.stageType, stage.elementalType);

    /// <summary>How much idle time a time box holds, in the unit asked for.</summary>
    public static int GetTimeBoxTimer_Func(ItemType itemType, TimeBoxTimerType timerType)
    {
        // An item that is no time box goes on as 0 hours after the error, so Hour and Minute both
        // give 0 for it.
        var hours = itemType switch
        {
            ItemType.GoldBox2H or ItemType.MeatBox2H or ItemType.StarBox2H => 2,
            ItemType.GoldBox6H or ItemType.MeatBox6H or ItemType.StarBox6H => 6,
            ItemType.GoldBox24H or ItemType.MeatBox24H or ItemType.StarBox24H => 24,
            ItemType.GoldBox48H or ItemType.MeatBox48H or ItemType.StarBox48H => 48,
            _ => Unlisted("_itemType : ", itemType, 0),
        };
        // GoldBox6H gives 6 for Hour and 6 * 60 = 360 for Minute. A timer type of None gives -1,
        // distinct from the 0 of an unknown item.
        return timerType switch
        {
            TimeBoxTimerType.Hour => hours,
            TimeBoxTimerType.Minute => hours * 60,
            _ => Unlisted("_timerType : ", timerType, -1),
        };
    }

    public static ItemType GetScrollType_Func(HeroJob heroJob, HeroGrade scrollGrade)
    {
        // The distance between neighbouring grades, measured on the Melee scrolls and applied to
        // all four jobs. It holds only while ItemType numbers Normal, Rare and Epic equally far
        // apart for each job; a member inserted between them would yield a wrong item without any
        // error.
        const int gradeStride = ItemType.ScrollWeaponMeleeRare - ItemType.ScrollWeaponMeleeNormal;
        var normalScroll = heroJob switch
        {
            HeroJob.Melee => ItemType.ScrollWeaponMeleeNormal,
            HeroJob.Support => ItemType.ScrollWeaponSupportNormal,
            HeroJob.Ranged => ItemType.ScrollWeaponRangedNormal,
            HeroJob.Tank => ItemType.ScrollWeaponTankNormal,
            _ => Unlisted("_heroJob : ", heroJob, ItemType.None),
        };
        // The None arm must come first: an unknown job, already logged above, would otherwise have
        // strides added to None and could come out as an unrelated item.
        return scrollGrade switch
        {
            _ when normalScroll == ItemType.None => ItemType.None,
            HeroGrade.Normal => normalScroll,
            HeroGrade.Rare => normalScroll + gradeStride,
            HeroGrade.Epic => normalScroll + 2 * gradeStride,
            _ => Unlisted("_scrollGrade : ", scrollGrade, ItemType.None),
        };
    }

    public static bool TryGetItemType_Func(CurrencyType currencyType, out ItemType itemType)
    {
        // A currency without an item is an ordinary answer here, so nothing is logged and None
        // serves as the mark for no match.
        itemType = currencyType switch
        {
            CurrencyType.Gold => ItemType.Gold,
            CurrencyType.Diamond => ItemType.Diamond,
            CurrencyType.KeyEquipBox => ItemType.KeyEquipBox,
            _ => ItemType.None,
        };
        return itemType != ItemType.None;
    }

    public static FieldItemType GetFieldItemType_Func(ItemType itemType) => itemType switch
    {
        ItemType.Gold => FieldItemType.Gold,
        ItemType.Star => FieldItemType.Wood,
        _ => Unlisted("(ResourceType : ", $"{itemType}) 준비된 Type이 없어서 변환할 수 없지롱~", FieldItemType.None),
    };

    public static int GetSortOrder_Func(ItemCategory category) => category switch
    {
        ItemCategory.Wealth => 100,
        ItemCategory.Stone => 90,
        ItemCategory.Box => 80,
        ItemCategory.Scroll => 70,
        ItemCategory.Key => 60,
        _ => 0,
    };

    /// <summary>
    /// This scale is separate from the one for categories: Wealth is the highest category at 100
    /// but as a grade stands at 40, below Normal.
    /// </summary>
    public static int GetSortOrder_Func(ItemGrade grade) => grade switch
    {
        ItemGrade.Ultimate => 100,
        ItemGrade.Myth => 90,
        ItemGrade.Legend => 80,
        ItemGrade.Epic => 70,
        ItemGrade.Rare => 60,
        ItemGrade.Normal => 50,
        ItemGrade.Wealth => 40,
        _ => 0,
    };

    /// <summary>A weapon's number is its job digit × 100 + its tier × 10, and tiers 1 to 4 are the grades Normal to Legend.</summary>
    public static HeroGrade GetGradeType_Func(EquipmentType equipType) => equipType.IsKnown()
        ? BaseGrades[(int)equipType % 100 / 10 - 1]
        : Unlisted("_equipType : ", equipType, HeroGrade.None);

    /// <summary>Only Epic weapons can be enhanced.</summary>
    public static bool TryGetEquipType_Enhance_Func(EquipmentType equipType, out EquipmentType enhancedType)
    {
        // Tier 3 becomes tier 4 of the same job, which GetGradeType_Func reads as Epic becoming
        // Legend. Other weapons end at None and false, without a log.
        enhancedType = equipType switch
        {
            EquipmentType.Weapon_Melee_3 => EquipmentType.Weapon_Melee_4,
            EquipmentType.Weapon_Tank_3 => EquipmentType.Weapon_Tank_4,
            EquipmentType.Weapon_Support_3 => EquipmentType.Weapon_Support_4,
            EquipmentType.Weapon_Ranged_3 => EquipmentType.Weapon_Ranged_4,
            _ => EquipmentType.None,
        };
        return enhancedType != EquipmentType.None;
    }
}
