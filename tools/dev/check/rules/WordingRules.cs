/*
 * Ties claims made in the game's texts to the table values that make them true. Most checks go
 * through Says, which takes a condition on the tables, the claim in words and the keys of the
 * texts that make it. Those texts are not read, so whoever rewords one must adjust its condition
 * here. Box hours, product names and names quoted from item cards are instead looked for in the
 * localized text itself.
 */
using System.Text.RegularExpressions;
using static Driftward.Game.GameDataKeys;

namespace Driftward.Dev;

/// <summary>The texts that spell a rule out still agree with the tables.</summary>
public sealed class WordingRules : ContentRules
{
    public override void Check()
    {
        CheckHeroes();
        CheckItems();
        CheckProducts();
        // The constant is in minutes, so 120 makes the two hours of the texts.
        Says(Constant(Define_RAPIDHUNTING_TIME) == 120, "two hours", Localize_UIRapidHuntDesc, Localize_TutorialLevel2);
        Says(Constant(Define_HERO_SLOT_INCREASE) == 10, "that ten slots are sold at a time", Localize_UIBuyHeroSlot);
        // A lower count keeps the promise as well: an Epic within 8 draws is also one within ten.
        Says(Constant(Define_DRAW_EPICCOUNT) <= 10, "that ten draws hold an Epic", Localize_TutorialShop3);
        Says(Constant(Define_EQUIPLVUP_FAIL_ADDPERCENT) > 0, "that a failure betters the odds", Localize_ToastEquipUpgradeFail);
        Says(Data.stage is { towerKeyCost: 1, equipDungeon_EnterCost: 1 }, "that a win costs one key",
            Localize_TutorialFireTower2, Localize_UIEquipDungeonDesc2);
    }

    private void CheckHeroes()
    {
        var grades = Every.Value<HeroGrade>().Select(Data.hero.GetHeroGradeData_Func).ToArray();
        // The sequence must match exactly, so a further grade that takes the same hero fails just
        // as a missing one does.
        Says(grades.Where(row => row.isSameHeroType).Select(row => row.heroGrade)
                .SequenceEqual([HeroGrade.Rare, HeroGrade.Epic, HeroGrade.Legend, HeroGrade.Myth]),
            "that the steps to a + grade from Rare on take the same hero", Localize_UIHeroEvolutionInfoDesc);
        Says(grades[0] is { ingredientCount: 3, ingredientGrade: HeroGrade.Normal }, "two Normal heroes", Localize_TutorialEvolve3);

        bool Is(HeroType hero, ElementalType element) => Data.hero.GetHeroData_Func(hero).elementalType == element;
        Says(Is(HeroType.Nana, ElementalType.Grass) && Is(HeroType.Robin, ElementalType.Grass), "that Nana and Robin are Grass",
            Localize_TutorialRobin4, Localize_TutorialIceTower2);
        Says(Is(HeroType.Thebe, ElementalType.Ice), "that Thebe is Ice", Localize_TutorialFireTower3);
        Says(Is(HeroType.Red, ElementalType.Fire), "that Red is Fire", Localize_TutorialGrassTower2);

        var costs = GameData.Rows(LvUpCostRow.Schema, key => new LvUpCostRow(key));
        // The first cost row pays for going from level 1 to 2, so the row at index i leads to
        // level i + 2. A star cost at index 18 therefore belongs to level 20.
        int[] starLevels = [.. costs.Index().Where(cost => cost.Item.Star > 0).Select(cost => cost.Index + 2)];
        // The star levels must run 20, 30, 40 and so on without a gap. If 30 were missing, 40
        // would stand at index 1, where 30 is expected, and fail.
        Says(starLevels.Index().All(level => level.Item == 20 + 10 * level.Index), "every tenth level from 20 on", Localize_ItemDescStar);
    }

    private void CheckItems()
    {
        var items = GameData.Rows(ItemRow.Schema, key => new ItemData(key));
        foreach (var box in items.Where(item => item.itemCategory == ItemCategory.Box))
        {
            int hours = EnumChange.GetTimeBoxTimer_Func(box.itemType, EnumChange.TimeBoxTimerType.Hour);
            foreach (string key in new[] { box.NameLocalizeKey, box.DescLocalizeKey })
            {
                string text = Data.localize.GetLcz_Func(key, LanguageType.English);
                // The number must stand alone: for 2 hours, "2h" matches, but "12 hours" and "24
                // hours" do not. A character has to follow it, so a number that ends the text is
                // not found.
                RequireOfRow(Regex.IsMatch(text, $@"\b{hours}\D"), key, $"does not name the {hours} hours of {box.itemType}");
            }
        }

        foreach (var stone in items.Where(item => item.itemCategory == ItemCategory.Stone))
        {
            bool isCounted = stone.itemType is not (ItemType.StoneFire or ItemType.StoneIce or ItemType.StoneGrass);
            // This holds both ways: the three elemental stones must not carry the category's key,
            // and every other stone must.
            Require(isCounted == (stone.itemCategoryLczKey == Localize_ItemCategoryStone), stone,
                "ItemCategoryStone must name just the stones that the quest UseHeroStone counts");
        }

        SaysAsOnTheCard(Localize_LoadingTip8, Localize_ItemCategoryElem);
        SaysAsOnTheCard(Localize_TutorialFireTower2, Localize_ItemStoneFire);
    }

    /// <summary>A name with a number is that of the item, or counts the draws.</summary>
    private void CheckProducts()
    {
        foreach (var product in GameData.Rows(GoodsRow.Schema, Data.goods.GetGoodsData_Func))
        {
            string name = Data.localize.GetLcz_Func(product.nameKey, LanguageType.English);
            // A digit right after a brace is a placeholder such as {0} and not a number of the
            // name. Names without a number claim nothing and are passed over.
            if (Regex.Match(name, @"(?<!\{)\d+") is not { Success: true } number) continue;
            // Only the first reward is compared. For an item, sharing the item's own name key is
            // enough, and the number is not looked at. Otherwise the digits must equal the
            // reward's value as text, so "1,000" would yield "1" and fail against 1000.
            bool isTrue = product.rewardDataArr[0] is GoodsData.RewardData_Item item
                ? product.nameKey == Data.item.GetItemData_Func(item.itemType).NameLocalizeKey
                : number.Value == $"{product.rewardDataArr[0].rewardValue}";
            Require(isTrue, product, $"does not give what its name says, '{name}'");
        }
    }

    /// <summary>Only these languages leave a name as it is in a sentence.</summary>
    private void SaysAsOnTheCard(string key, string nameKey)
    {
        foreach (var language in new[] { LanguageType.English, LanguageType.Korea, LanguageType.Japanese, LanguageType.Tw })
        {
            string name = Data.localize.GetLcz_Func(nameKey, language);
            // Contains heeds case, so the sentence must spell the name exactly as the card does.
            RequireOfRow(Data.localize.GetLcz_Func(key, language).Contains(name), key, $"does not say '{name}' in {language}");
        }
    }

    /// <summary>
    /// A false claim is reported under each of its keys, so that every text to be reworded is
    /// named.
    /// </summary>
    private void Says(bool isTrue, string claim, params string[] textKeys)
    {
        foreach (string key in textKeys)
            RequireOfRow(isTrue, key, $"says {claim}, and the tables do not");
    }
}
