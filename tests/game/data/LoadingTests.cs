using static Driftward.Game.GameDataKeys;

namespace Driftward.Tests;

public class LoadingTests
{
    [Fact]
    public void TheFirstRowOfAKeyWinsButTheLaterRewardBox() => Fresh.Run(() =>
    {
        var data = new DataFixture()
            .Table(InAppRow.Schema, new { key = "Twice", googleID = "first" }, new { key = "Twice", googleID = "second" })
            .Table(QuestRewardRow.Schema, new { key = "Early", boxID = 2, questPeriod = "Daily" },
                new { key = "Late", boxID = 2, questPeriod = "daily" })
            .Load();
        Assert.Equal("first", data.inApp.GetInAppData_Func("Twice").googleID);
        Assert.Equal("Late", data.quest.GetQuestRewardData_Func(LogPeriod.Daily, 2).key);

        Assert.Null(data.inApp.GetInAppData_Func("Never"));
        LoggedErrors.Expect("Key 없음 : Never");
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
        foreach (var (key, column, cells) in damages)
        {
            var failure = Assert.Throws<GameDataException>(() => new DataFixture().Row(key, cells).Load());
            Assert.Contains($"row '{key}', column '{column}'", failure.Message);
        }
    });

    [Fact]
    public void DamagedDataEndsTheProgramAndNotJustTheLoadingRoutine() => Fresh.Run(() =>
    {
        static IEnumerator Load()
        {
            yield return null;
            new DataFixture().Row(Item_Gold, new { itemGrade = "Shiny" }).Load();
        }

        Scenes.Lasting.AddChild("Loader").Add(new Clipper()).StartRoutine(Load());
        Assert.ThrowsAny<StartupException>(() => Steps.Run(2));
    });

    [Fact]
    public void BlankCellsTakeTheirDefaults() => Fresh.Run(() =>
    {
        var data = new DataFixture()
            .Row(Hero_Hero_Nana, new { isFallBackAttackRange = "", isStandingToNextSide = " " })
            .Row(Quest_Quest_Daily_1, new { conditionLogType = "KillMonster", param = "" })
            .Row(TowerIce_TowerIce_1, new { Item3 = "", ItemCount3 = 0, rewardDataArr_Once = new[] { "gold," } }).Load();
        var nana = data.hero.GetHeroData_Func(HeroType.Nana);
        Assert.Equal((false, true), (nana.isFallBackAttackRange, nana.isStandingToNextSide));
        Assert.Equal(new QuestData.ParamData_MonsterGrade(MonsterGrade.None), data.quest.GetQuestData_Func(Quest_Quest_Daily_1).param);
        var floor = data.stage.GetTowerData_Func(ElementalType.Ice, 0);
        Assert.Equal(2, floor.rewardDataArr.Length);
        Assert.Equal([new(ItemType.Gold, 0)], floor.rewardDataArr_Once);
    });
}
