using static Driftward.Game.GameDataKeys;
using static Driftward.Tests.Player;
using static Driftward.Tests.Voyage;
using RewardData = Driftward.Game.StageSystem_Manager.RewardData;

namespace Driftward.Tests;

public class ResultTests
{
    [Fact]
    public void AVictoryIsSavedBeforeTheFirstTapAndLeadsOnToTheNextStage() => GameDriver.Play(At(1, 1), game =>
    {
        game.OpenPreparation();
        game.EnterAndFight();
        var before = game.Saved;
        game.Win();

        Assert.NotEmpty(Battles.ItemsOn("Victory"));
        foreach (var item in Battles.ItemsOn("Victory"))
            Assert.Equal(item.quantity, game.Saved.Quantity(item.itemType) - before.Quantity(item.itemType));
        game.Tap("Victory/Outside");
        Assert.True(game.Sees("Victory"));

        game.Tap("Victory/Next");
        game.Until("BattlePrepare");
        game.EnterAndFight();
        Assert.EndsWith(" 3", game.Read("Progress"));
    });

    [Theory]
    [InlineData("Victory", false)]
    [InlineData("Victory", true)]
    [InlineData("Defeat", true)]
    public void TheLastDeathPlaysOutBeforeThePanelWhateverIsTapped(string panel, bool isFast) => GameDriver.Play(At(6, 1), game =>
    {
        game.Record.userAdventureData.isIngameOption_SpeedDouble = isFast;
        game.Fight("Normal_01");
        int gold = game.Saved.Quantity(ItemType.Gold);
        if (panel == "Victory") game.SlayUntil(() => Stage.IsStageEnd);
        else foreach (var hero in Heroes.ToArray()) hero.OnDeath_Func(null);
        game.Step();
        Assert.Equal(panel == "Victory", game.Saved.Quantity(ItemType.Gold) > gold);

        while (Character_Script.CharClassList.Exists(character => !character.IsAlive))
        {
            Assert.False(game.Sees(panel) || game.CanTap("Pause"));
            game.TapAt(new Vector2(20, 960));
        }

        game.Until(panel, 2);
        game.Tap($"{panel}/Outside");
        Assert.True(game.Sees(panel));
    });

    [Theory]
    [InlineData(0)]
    [InlineData(0, 2)]
    [InlineData(1, 2, 3)]
    public void TheWinnersStandInTheMiddle(params int[] slots) => GameDriver.Play(At(1, 1), game =>
    {
        foreach (int empty in Enumerable.Range(0, 4).Except(slots)) game.Record.userAdventureData.deploiedHeroData_normalStage[empty] = -1;
        game.Fight("Normal_01");
        game.Win();
        game.Wait(1);

        var winners = Sight.Find("Victory").Single().GetAllBelow<Skeleton>().Where(figure => figure.Color.A > 0).ToList();
        Assert.Equal(slots.Length, winners.Count);
        Assert.Equal(Canvas.Size.X / 2, winners.Average(figure => figure.Node.Position.X), 1f);
    });

    [Fact]
    public void TheFirstWorldOffersOnlyTheWayHome() => GameDriver.Play(At(0, 1), game =>
    {
        game.Fight("Normal_01");
        game.Lose();
        Assert.False(game.Sees("Retry") || game.Sees("WatchAd"));
        game.Tap("Defeat/Lobby");
        game.Until(() => IsInLobby);

        game.Fight("Normal_01");
        game.Win();
        game.Wait(3);
        Assert.False(game.Sees("Next") || game.Sees("WatchAd"));
        game.Tap("Victory/Outside");
        game.Until(() => IsInLobby);
    });

    [Fact]
    public void AWorldClearOffersToMultiplyItsDiamondsAndLeadsToTheWorldMap() => GameDriver.Play(At(4, 0), game =>
    {
        game.Record.userAdventureData.currentStageID = User.stage.GetCurrentWorldData_Func().StageNum - 1;
        int before = game.Record.Quantity(ItemType.Diamond);
        game.Fight("Normal_01");
        game.Win();
        game.Wait(2);
        int paid = game.Record.Quantity(ItemType.Diamond) - before;
        int factor = int.Parse(UI_Result_Manager.Instance.victoryClass.multipleAdTmp.Text[2..]);
        Assert.False(game.Sees("Next"));

        game.WatchAd("Victory/WatchAd");
        Assert.Equal(before + paid * factor, game.Record.Quantity(ItemType.Diamond));
        game.Tap("Next World");
        game.Until("WorldMap");
    });

    [Fact]
    public void ARewardOfNothingHasNoIconAndNoOfferAndAWeaponDrawGivesOnePiece() => GameDriver.Play(At(6, 1), game =>
    {
        game.Fight("Normal_01");
        var weapons = game.Record.equipmentData.userEquipDataList;
        int owned = weapons.Count;
        RewardData[] rewards =
        [
            RewardData.Generate_Func(ItemType.Gold, 0), RewardData.Generate_Func(ItemType.Meat, 0),
            RewardData.Generate_Func(ItemType.GoldBox2H, 1), RewardData.Generate_Func(ItemType.GachaEquipWeaponRare, 3),
        ];

        UI_Result_Manager.Instance.OnVictory_Func(
            StageType.Normal, ElementalType.None, rewards, isFirstVictoryAD: false, isWorldClear: false);
        game.Until("Victory");
        game.Wait(2);

        Assert.Empty(Battles.ItemsOn("Victory"));
        Assert.Equal(owned + 1, weapons.Count);
        Assert.True(game.Sees("Victory/Weapon") && game.Sees("Next"));
        Assert.False(game.Sees("WatchAd"));
    });

    [Fact]
    public void ADefeatOffersIdleRewardsNowAndThenAndOtherwiseARetry() => GameDriver.Play(At(6, 1), game =>
    {
        game.Fight("Normal_01");
        game.Lose();
        Assert.False(game.Sees("Retry"));
        game.WatchAd("Defeat/WatchAd");
        var item = Assert.Single(Battles.ItemsOn("RewardPopUp"));
        int before = game.Record.Quantity(item.itemType);
        game.Tap("RewardPopUp/Outside");
        game.Wait(4);
        Assert.Equal((before + item.quantity, 1), (game.Record.Quantity(item.itemType), game.Record.userAdventureData.defeatRvCnt));
        game.Tap("Defeat/Retry");
        game.Record.userAdventureData.defeatRvCnt = Constant(Define_RV_DEFEAT_MAXCOUNT);
        for (int defeat = 0; defeat <= Constant(Define_RV_DEFEAT_INTERVAL); defeat++)
        {
            game.Lose();
            Assert.False(game.Sees("WatchAd"));
            game.Tap("Defeat/Retry");
        }
    });
}
