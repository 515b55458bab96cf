/*
 * Checks items, the draws behind them and the floors of the equipment dungeon. Check reads the
 * three tables in turn and passes items to CheckItem and draws to CheckDraw. The item's category
 * settles how its draw is found: Stone and Hero items name it in consumableKey, while for Gacha
 * items it is looked up by item type.
 */
namespace Driftward.Dev;

/// <summary>Items, the draws that they open and the rewards that name them.</summary>
public sealed class ItemRules : ContentRules
{
    public override void Check()
    {
        var items = GameData.Rows(ItemRow.Schema, key => new ItemData(key));
        foreach (var type in Every.Value<ItemType>())
            Require(items.Any(item => item.itemType == type), FileOf(ItemRow.Schema), type, "has no row");
        foreach (var item in items)
            CheckItem(item);
        foreach (var draw in GameData.Rows(GachaRow.Schema, key => new GachaData(key)))
            CheckDraw(draw);
        foreach (var floor in GameData.Rows(DungeonEquipRow.Schema, Data.stage.GetEquipDungeonData_Func))
        {
            // A range of 1 to 1 passes; 0 to 5 and 3 to 2 both fail.
            Require(floor.rewardDataTotalArr.All(reward => reward.quantityMin > 0 && reward.quantityMax >= reward.quantityMin), floor,
                "a reward's minimum must be from 1 up to its maximum");
            Require(floor.levelDesignKeyList.Count > 0, floor, "has no level design");
            RequireKeys(floor, LevelDesignRow.Schema, floor.levelDesignKeyList);
        }
    }

    private void CheckItem(ItemData item)
    {
        RequireTexts(item, item.NameLocalizeKey, item.DescLocalizeKey, item.itemCategoryLczKey);
        // Comparing the two conditions demands both directions: UnknownHero must be Common, and no
        // other item may be.
        Require((item.itemCategory == ItemCategory.Common) == (item.itemType == ItemType.UnknownHero), item,
            "rewards drop items of category Common, which UnknownHero alone must have");
        Require(item.requireQuantity > 0, item, "requireQuantity must be above 0");
        // Only these four keys are held to category Key.
        if (item.itemType is ItemType.KeyFireTower or ItemType.KeyIceTower or ItemType.KeyGrassTower or ItemType.KeyEquipDungeon)
            Require(item.itemCategory == ItemCategory.Key, item, "refills only when it is of category Key");
        if (item.itemCategory is ItemCategory.Stone or ItemCategory.Hero)
            RequireKeys(item, GachaRow.Schema, item.consumableKey);
        if (item.itemCategory == ItemCategory.Gacha)
            Require(Data.gacha.GetGachaDataKey_Func(item.itemType) is not null, item, "has no table to draw from");
    }

    private void CheckDraw(GachaData draw)
    {
        // The five grade chances must add up to totalPer, so 70, 25 and 5 with two zeros need 100.
        // The small tolerance absorbs float rounding.
        var shown = draw.normalPer + draw.rarePer + draw.epicPer + draw.legendPer + draw.mythPer;
        Require(draw.totalPer > 0 && Math.Abs(draw.totalPer - shown) < .001f, draw,
            $"totalPer is not the {shown} that the player is shown");
        // A NewHero draw is let off and may have an empty poolArr.
        Require(draw.poolCategory == GachaData.PoolCategory.NewHero || draw.poolArr.Count > 0, draw, "has no candidates");
        if (draw.poolCategory == GachaData.PoolCategory.Weapon)
            Require(draw.mythPer == 0, draw, "there are no Myth weapons");
        // One sum covers both grades, so a chance for Legend or Myth alone is enough to fail.
        if (draw.poolCategory == GachaData.PoolCategory.Scroll)
            Require(draw.legendPer + draw.mythPer == 0, draw, "there are no scrolls above Epic");
    }
}
