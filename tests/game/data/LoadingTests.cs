/*
 * Checks how rows of text cells become typed game data, and what happens with duplicate, missing,
 * blank or damaged cells. DataFixture overrides chosen rows or whole tables, Load turns them into
 * look-ups by key, period, slot or floor, and the tests compare the typed answers. Failures take
 * two forms: a bad cell stops the load with a GameDataException that names its place, while a key
 * that isn't found is logged at the look-up. The last test follows a product through a running
 * game to the saved record.
 */
using static Driftward.Game.GameDataKeys;
using static Driftward.Tests.Listing;
using BeginCondition = Driftward.Game.DataBase_Manager.Package.BeginCondition;

namespace Driftward.Tests;

public class LoadingTests
{
    /// <summary>
    /// InApp rows are found by key, where the first one stays. Quest rewards are found by period
    /// and box, where the later row replaces the earlier one; "daily" and "Daily" are the same
    /// period.
    /// </summary>
    [Fact]
    public void TheFirstRowOfAKeyWinsButTheLaterRewardBox() => Fresh.Run(() =>
    {
        var data = new DataFixture()
            .Table(InAppRow.Schema, new { key = "Twice", googleID = "first" }, new { key = "Twice", googleID = "second" })
            .Table(QuestRewardRow.Schema, new { key = "Early", boxID = 2, questPeriod = "Daily" },
                new { key = "Late", boxID = 2, questPeriod = "daily" })
            .Load();
        Assert.Equal("first", data.inApp.GetInAppData_Func("Twice")?.googleID);
        Assert.Equal("Late", data.quest.GetQuestRewardData_Func(LogPeriod.Daily, 2).key);

        // A missing product logs and answers null, but a missing hero logs and throws, so callers
        // have to handle the two differently.
        Assert.Null(data.inApp.GetInAppData_Func("Never"));
        LoggedErrors.Expect("Key 없음 : Never");
        Assert.Throws<KeyNotFoundException>(() => data.hero.GetHeroData_Func(HeroType.Test));
        LoggedErrors.Expect("Key 없음 : Test");
    });

    [Fact]
    public void ADamagedCellIsNamedByRowAndColumn() => Fresh.Run(() =>
    {
        (string Key, string Column, object Cells)[] damages =
        [
            (Hero_Hero_Nana, "healthPoint", new { healthPoint = "many" }),
            (Hero_Hero_Nana, "heroJob", new { heroJob = "Cook" }),
            (Goods_Goods_Shop_Dia2, "rewardDataArr", new { rewardDataArr = new[] { "Item,Diamond" } }),
            (TowerFire_TowerFire_7, "rewardDataArr_Once", new { rewardDataArr_Once = new[] { "Gold,lots" } }),
            (QuestReward_QuestReward_Daily_1, "boxID", new { boxID = 5 }),
        ];
        // Each damage gets its own fixture, because the first bad cell ends the load and would
        // hide the rest. The cells are bad in different ways: not a number, not a known name, a
        // reward without its amount, and a box number that is well formed but not accepted.
        foreach (var (key, column, cells) in damages)
        {
            var failure = Assert.Throws<GameDataException>(() => new DataFixture().Row(key, cells).Load());
            Assert.Contains($"row '{key}', column '{column}'", failure.Message);
        }
    });

    [Fact]
    public void DamagedDataEndsTheStartAndNotJustTheLoadingRoutine() => Fresh.Run(() =>
    {
        static IEnumerator Load()
        {
            // The load has to wait for the routine's second turn, so that it fails while the steps
            // run and not inside StartRoutine.
            yield return null;
            new DataFixture().Row(Item_Gold, new { itemGrade = "Shiny" }).Load();
        }

        // While the engine is starting, the failure must come out of Steps.Run as a
        // StartupException instead of ending just this routine.
        Engine.IsStarting = true;
        Scenes.Lasting.AddChild("Loader").Add(new Clipper()).StartRoutine(Load());
        Assert.ThrowsAny<StartupException>(() => Steps.Run(2));
    });

    [Fact]
    public void BlankCellsTakeTheirDefaults() => Fresh.Run(() =>
    {
        // The two flags have opposite defaults, false for isFallBackAttackRange and true for
        // isStandingToNextSide, and a cell with just a space counts as blank too.
        var data = new DataFixture()
            .Row(Hero_Hero_Nana, new { isFallBackAttackRange = "", isStandingToNextSide = " " })
            .Row(Monster_Monster_Grass_PinkSlime_Boss, new { isFallBackAttackRange = "", isStandingToNextSide = "" })
            .Row(Quest_Quest_Daily_1, new { conditionLogType = "KillMonster", param = "" })
            .Row(TowerIce_TowerIce_1, new { Item3 = "", ItemCount3 = 0, rewardDataArr_Once = new[] { "gold," } }).Load();
        var nana = data.hero.GetHeroData_Func(HeroType.Nana);
        Assert.Equal((false, true), (nana.isFallBackAttackRange, nana.isStandingToNextSide));
        var slime = data.monster.GetMonsterData_Func(MonsterType.PinkSlime, MonsterGrade.Boss);
        Assert.Equal((false, true), (slime.isFallBackAttackRange, slime.isStandingToNextSide));
        // An empty param still gives the parameter type that KillMonster calls for, with None as
        // its grade.
        Assert.Equal(new QuestData.ParamData_MonsterGrade(MonsterGrade.None), data.quest.GetQuestData_Func(Quest_Quest_Daily_1).param);
        var floor = data.stage.GetTowerData_Func(ElementalType.Ice, 0);
        // A blank item name drops that reward, so two of the three are left.
        Assert.Equal(2, floor.rewardDataArr.Length);
        // A blank amount after the comma reads as 0 and keeps the reward, and the item's name is
        // matched without regard to case.
        Assert.Equal([new(ItemType.Gold, 0)], floor.rewardDataArr_Once);
    });

    [Fact]
    public void HeroesMonstersStagesAndTargetsReadEachCellFromItsOwnColumn() => Fresh.Run(() =>
    {
        // Both flags are set against their defaults, so an ignored cell and two swapped columns
        // would each show up.
        var shooting = new { isFallBackAttackRange = "True", isStandingToNextSide = "False", projectileType = "Kiba" };
        var data = new DataFixture()
            .Row(Hero_Hero_Red, shooting).Row(Hero_Hero_Red, new { normalAtkType = "NormalAttack_Range" })
            .Row(Monster_Monster_Grass_PinkSlime_Boss, shooting)
            .Row(Monster_Monster_Grass_PinkSlime_Boss, new { elementalType = "Ice", haveSkillTypeList = new[] { "NormalAttack_Range" } })
            .Row(Stage_Stage1_2, new { monsterType = "Troll" })
            .Row(HeroGrade_HeroGrade_Legend_1, new { ingredientGrade = "Rare_Plus" })
            .Table(TargetTypeRow.Schema,
                new { key = "Friend", target = "Ally", range = "MinHp" }, new { key = "Foe", target = "Enemy", range = "Farthest" },
                new { key = "Spot", target = "Location", range = "RandomChar" }, new { key = "Me", target = "Self" },
                new { key = "Aim", target = "Targeted" })
            .Load();

        var red = data.hero.GetHeroData_Func(HeroType.Red);
        var slime = data.monster.GetMonsterData_Func(MonsterType.PinkSlime, MonsterGrade.Boss);
        Assert.Equal((true, false, ProjectileType.Kiba), (red.isFallBackAttackRange, red.isStandingToNextSide, red.projectileType));
        Assert.Equal((true, false, ProjectileType.Kiba), (slime.isFallBackAttackRange, slime.isStandingToNextSide, slime.projectileType));
        Assert.Equal((ElementalType.Ice, MonsterType.Troll),
            (slime.elementalType, data.stage.GetStageData_Func(Stage_Stage1_2).monsterType));
        Assert.Equal(HeroGrade.Rare_Plus, data.hero.GetHeroGradeData_Func(HeroGrade.Legend).ingredientGrade);
        // One target cell fills two fields: Ally and Enemy become the type Character plus a side.
        // The range cell goes to the character or the location condition according to that type,
        // and the other condition stays None.
        Assert.Equal(
            ["Character Ally MinHp None", "Character Enemy Farthest None", "Location None None RandomChar", "Self None None None",
                "Targeted None None None"],
            GameData.Rows(TargetTypeRow.Schema, data.skill.GetTargetTypeData_Func).Select(row =>
                $"{row.targetType} {row.targetAlly} {row.targetConditionType_Character} {row.targetConditionType_Location}"));
    });

    [Fact]
    public void RewardsKeepTheirItemsAmountsAndTracksApart() => Fresh.Run(() =>
    {
        // The amounts and item types differ within each row, so a value taken from a neighbouring
        // column would be noticed.
        var data = new DataFixture()
            .Row(TowerFire_TowerFire_3, new { Item1 = "Gold", ItemCount1 = 30, Item2 = "Meat", ItemCount2 = 20 })
            .Row(TowerFire_TowerFire_3, new { Item3 = "Star", ItemCount3 = 1, rewardDataArr_Once = new[] { "Diamond,5" } })
            .Row(Pass_Pass2, new { passRewardType = "Star", freeRewardType = "Meat" })
            .Row(Goods_Goods_Shop_Dia2, new { rewardDataArr = new[] { "Item,Meat,7", "Once,OnceIdleGold,0.25" } })
            .Row(Once_OnceGacha_AllHero, new { value1 = "Kiba" })
            .Row(QuestAchieve_QuestAchive2, new { rewardType1 = "Meat", conditionLogType = "WatchAD" }).Load();

        // Floor, pass and slot numbers count from 0 while the keys count from 1, so floorID 2
        // reads TowerFire_7's sister row TowerFire_3 and shows the order 3.
        var floor = data.stage.GetTowerData_Func(ElementalType.Fire, floorID: 2);
        Assert.Equal((3, "Gold:30 Meat:20 Star:1", "Diamond:5"),
            (floor.GetFloorOrder, Items(floor.rewardDataArr), Items(floor.rewardDataArr_Once)));
        var level = data.pass.GetPassData_Func(passID: 1);
        Assert.Equal((ItemType.Star, ItemType.Meat), (level.passRewardType, level.freeRewardType));
        // The first word of each entry chooses the reward type, and the rest is read to suit it:
        // an item with its amount, or a key of the Once table with a value.
        Assert.True(data.goods.GetGoodsData_Func(Goods_Goods_Shop_Dia2).rewardDataArr is
        [
            GoodsData.RewardData_Item { itemType: ItemType.Meat, rewardValue: 7 },
            GoodsData.RewardData_Once { onceDataKey: Once_OnceIdleGold, rewardValue: .25f },
        ]);
        // The text in value1 becomes a hero here because this row is a gacha.
        Assert.Equal(new OnceData.ValueData_Gacha(HeroType.Kiba), data.once.GetOnceData_Func(Once_OnceGacha_AllHero)?.valueData);
        Assert.True(data.quest.GetAcheiveData_Func(slotID: 1) is { rewardType1: ItemType.Meat, conditionLogType: LogType.WatchAD });

        // Boxes count from 0 as well, within their own period: box 3 is the fourth daily row.
        Assert.Equal("QuestReward_Daily_4", data.quest.GetQuestRewardData_Func(LogPeriod.Daily, boxID: 3).key);
        Assert.Equal("QuestReward_Week_1", data.quest.GetQuestRewardData_Func(LogPeriod.Weekly, boxID: 0).key);
        // Going through the item types shows both that these four count as heroes and that no
        // other does.
        Assert.Equal([ItemType.NewHeroEpic, ItemType.NewHeroLegend, ItemType.NewHeroMyth, ItemType.UnknownHero],
            Every.Value<ItemType>().Where(item => new GoodsData.RewardData_Item(item, 1).IsHero));
    });

    [Fact]
    public void AQuestIsFiledByPeriodAndSlotAndNarrowedByWhatItsActionHas() => Fresh.Run(() =>
    {
        // Gives each action a parameter of the kind that its name calls for: a monster grade, hero
        // grade, job or element. Actions that match no case get an empty text, which is also what
        // the check below expects back from them.
        static string ParameterOf(LogType action) => $"{action}" switch
        {
            "KillMonster" => "Boss",
            var name when name.EndsWith("_Grade") => "Epic",
            var name when name.EndsWith("_Job") => "Tank",
            var name when name.EndsWith("_Elem") || name.EndsWith("Tower") => "Ice",
            _ => "",
        };
        // The generated quests sit in slot 0, which keeps them out of the lists for slot 1.
        var quests = new DataFixture().Table(QuestRow.Schema,
        [
            .. Every.Value<LogType>().Select(action => new
            {
                key = $"Do{action}", questPeriod = "Daily", slotID = 0, conditionLogType = $"{action}", param = ParameterOf(action),
            }),
            new { key = "DailyA", questPeriod = "Daily", slotID = 1 }, new { key = "WeeklyA", questPeriod = "Weekly", slotID = 1 },
            new { key = "DailyB", questPeriod = "Daily", slotID = 1 },
        ]).Load().quest;

        // Quests that share period and slot are kept together in table order, and the weekly quest
        // of the same slot stays apart.
        Assert.Equal("DailyA DailyB", Each(quests.GetQuestDataList_Func(LogPeriod.Daily, 1), row => row));
        Assert.Equal("WeeklyA", Each(quests.GetQuestDataList_Func(LogPeriod.Weekly, 1), row => row));
        // The type of param is checked along with its value: a parameter of an unexpected type
        // falls to the last case and gives an empty text, which doesn't match "Boss", "Epic",
        // "Tank" or "Ice".
        Assert.All(Every.Value<LogType>(), action => Assert.Equal(ParameterOf(action), quests.GetQuestData_Func($"Do{action}").param switch
        {
            QuestData.ParamData_MonsterGrade narrowed => $"{narrowed.monsterGrade}",
            QuestData.ParamData_HeroGrade narrowed => $"{narrowed.heroGrade}",
            QuestData.ParamData_HeroJob narrowed => $"{narrowed.heroJob}",
            QuestData.ParamData_ElementalType narrowed => $"{narrowed.elementalType}",
            _ => "",
        }));
    });

    [Fact]
    public void APackageIsInTheRotationOrAmongTheOffersOfItsConditionsOrSoldApart() => Fresh.Run(() =>
    {
        static object Package(string key, string dataType, string packageBgType, params string[] beginConditionDataArr) =>
            new { key, dataType, packageBgType, beginConditionDataArr, heroType = "Kiba", heroGrade = "Legend" };
        var packages = new DataFixture().Table(PackageRow.Schema,
            Package("Rotating", "Default", "PackBG_Dia", "UserLVUP,5,0"), Package("Apart", "Default", "Separately"),
            Package("Timed", "Front", "FrontBG_NewHero", "MaxEquipLevel,2,4", "UserLVUP,9,0")).Load().package;

        // Rotating is in the shop although it has a condition, while the Separately background
        // keeps Apart out of this list.
        Assert.Equal("Rotating", Assert.Single(packages.GetAllShopPackageData_Func()).key);
        // Single also proves that Rotating isn't filed as an offer, although its condition is
        // UserLVUP too; Front packages are the ones listed here.
        var offer = Assert.Single(packages.GetPackageData_BeginCondition_Func(BeginCondition.UserLVUP)!);
        Assert.Equal(new(HeroType.Kiba, HeroGrade.Legend), offer.GetBaseHeroData);
        string Passing(BeginCondition condition) =>
            string.Concat(Enumerable.Range(0, 10).Where(value => offer.IsBeginConditionDone_Func(condition, value)));
        // Each text joins the digits from 0 to 9 that pass: 9 for UserLVUP and 2, 3, 4 for
        // MaxEquipLevel. A condition that the package doesn't name passes for no value.
        Assert.Equal(["", "9", "234", "", ""], Every.Value<BeginCondition>().Select(Passing));
    });

    [Fact]
    public void AProductAppliesItsBenefitsAndDeliversItsItemsButNoHero() => GameDriver.Play(game =>
    {
        string[] rewardDataArr = ["Item,Meat,7.9", "Once,OnceLVResetFree,1", "Item,NewHeroEpic,1", "Item,StoneIce,3"];
        // The game is already running, so the changed row has to be parsed before the product is
        // constructed from its key.
        new DataFixture().Row(Goods_Goods_Shop_Dia2, new { rewardDataArr }).Parse();
        // The amount is read before the reward, since the record may already hold meat.
        int meat = game.Record.Quantity(ItemType.Meat);

        new GoodsData(Goods_Goods_Shop_Dia2).OnReward_Func();

        game.Until("RewardPopUp");
        // 7.9 is cut to 7. The level reset takes effect as a flag and the hero is not delivered,
        // so neither is shown among the items.
        Assert.Equal("Meat:7 StoneIce:3", Items(Battles.ItemsOn("RewardPopUp")));
        var saved = game.TakeRewards();
        Assert.Equal((meat + 7, 3, true), (saved.Quantity(ItemType.Meat), saved.Quantity(ItemType.StoneIce), saved.isLvResetFree));
    });
}
