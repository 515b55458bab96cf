using static Driftward.Game.GameDataKeys;
using static Driftward.Tests.Pinning;
using static Driftward.Tests.Player;
using static Driftward.Tests.Voyage;
using BaseItemData = Driftward.Game.DataBase_Manager.Item.BaseItemData;

namespace Driftward.Tests;

public class DungeonTests
{
    private const ItemType FireKey = ItemType.KeyFireTower, VaultKey = ItemType.KeyEquipDungeon;

    [Fact]
    public void ALockedDungeonOpensWithItsWorld() => Play(keys: 1, game =>
    {
        var adventure = game.Record.userAdventureData;
        adventure.currentWorldID = Constant(Define_UNLOCK_ICETOWER_WORLD) - 1;
        game.Tap("MainLobbyTab");
        game.Tap("DungeonTab");
        game.Tap("IceTower");
        Assert.True(game.Sees("IceTower/Locked") && game.Sees("Toast"));

        adventure.currentWorldID++;
        game.Tap("IceTower");
        game.Until("Tower");
    });

    [Fact]
    public void OnlyAVictorySpendsAKeyAndThePartyThenClimbs() => Play(keys: 1, game =>
    {
        static int StageLabels() => UI_StageMap_Manager.Instance.groupObj.Children.Count;
        int labels = StageLabels();
        game.Tap("FireTower");
        Assert.False(game.Sees("Floor14/Challenge"));
        game.Tap("Floor13/Challenge");
        game.EnterAndFight();
        Assert.False(game.Sees("Pause"));
        game.Tap("Surrender");
        game.Tap("Defeat/Lobby");
        game.Until("Tower");
        Assert.Equal((1, labels), (game.Record.Quantity(FireKey), StageLabels()));

        WinFloor(game, "Floor13");
        game.Until("Tower");
        Assert.False(game.Sees("Tower/Back"));
        game.Until("Tower/Back");
        Assert.Equal((0, 13), (game.Saved.Quantity(FireKey), game.Saved.userAdventureData.fireTowerData.currentFloorID));

        game.Tap("Floor14/Challenge");
        Assert.True(game.Sees("KeyOffer"));
    });

    [Fact]
    public void TheLastFloorCanBeWonAndPlayedAgainButPaysItsFirstClearOnce() => Play(keys: 2, game =>
    {
        int floors = Tables.stage.GetTowerFloorNum_Func(ElementalType.Fire);
        game.Record.userAdventureData.fireTowerData.currentFloorID = floors - 1;
        BaseItemData[] rewardDataArr = [new(ItemType.StoneFire, 5)], rewardDataArr_Once = [new(ItemType.Diamond, 70)];
        Pin(Tables.stage.GetTowerData_Func(ElementalType.Fire, floors - 1), new { rewardDataArr, rewardDataArr_Once });
        int diamonds = Held(ItemType.Diamond);
        game.Tap("FireTower");
        WinFloor(game, $"Floor{floors}");

        game.Until("Tower/Back");
        Assert.False(game.Sees($"Floor{floors + 1}"));
        game.Tap("Tower/Back");
        game.Tap("FireTower");
        WinFloor(game, $"Floor{floors}");
        game.Until("Tower/Back");
        Assert.Equal((10, diamonds + 70), (Held(ItemType.StoneFire), Held(ItemType.Diamond)));
    });

    [Fact]
    public void ScrollingKeepsOnlyTheFloorsInView() => Play(keys: 1, game =>
    {
        game.Tap("FireTower");
        for (int drag = 0; drag < 8; drag++) game.Drag(new Vector2(300, 300), new Vector2(300, 1500));
        game.Wait(1);

        Assert.True(game.CanTap("Floor1/Challenge"));
        Assert.InRange(Sight.Nodes.Count(node => node.Get<UI_InfiniteTower_FloorElem_Script>() is not null), 3, 5);
    });

    [Fact]
    public void TheVaultOpensADepthAtATime() => Play(keys: 1, game =>
    {
        game.Tap("Vault");
        game.Tap("Depth3/Challenge");
        Assert.True(game.Sees("Toast"));
        game.Tap("Depth2/Challenge");
        game.Tap("BattlePrepare/Back");
        Assert.True(game.Sees("TopBar"));

        WinFloor(game, "Depth2");
        game.Until("VaultFloors");
        Assert.Equal(0, game.Saved.Quantity(VaultKey));
        game.Tap("Depth3/Challenge");
        Assert.True(game.Sees("KeyOffer"));
    });

    [Fact]
    public void KeysComeBackWhileTheListIsOpen() => Play(keys: 0, game =>
    {
        Assert.False(game.Sees("FireTower/notice"));
        Assert.NotEmpty(game.Read("FireTower/Refill"));

        game.Away(TimeSpan.FromSeconds(Constant(Define_TOWERKEY_CHARGEINTERVAL)));
        Assert.StartsWith("1/", game.Read("FireTower/Keys"));
        Assert.True(game.Sees("FireTower/notice"));
    });

    [Fact]
    public void AllDungeonsShareOneDailyAllowanceOfAdvertisements() => Play(keys: 0, game =>
    {
        game.Record.userAdventureData.towerKeyEarnCnt = Constant(Define_TOWERKEY_AD_MAX) - 1;
        game.Tap("FireTower");
        game.Tap("MoreKeys");
        game.WatchAd("KeyOffer/WatchAd");
        game.Tap("RewardPopUp/Outside");
        game.Wait(4);
        Assert.InRange(
            game.Record.Quantity(FireKey), Constant(Define_TOWERKEY_AD_REWARDMIN), Constant(Define_TOWERKEY_AD_REWARDMAX));

        game.Tap("Tower/Back");
        game.Tap("Vault");
        game.Tap("MoreKeys");
        Assert.False(game.Sees("KeyOffer/WatchAd"));
        game.Tap("KeyOffer/Done");

        game.Away(TimeSpan.FromDays(1));
        game.Tap("MoreKeys");
        Assert.True(game.Sees("KeyOffer/WatchAd"));
    });

    [Fact]
    public void AHeroThatWasUsedUpLeavesAnEmptyPlaceInEveryDungeonsParty() => Play(keys: 1, game =>
    {
        User.hero.RemoveHero_Func(Party[0]);
        foreach (var (dungeon, floor, screen) in new[] { ("FireTower", "Floor13", "Tower"), ("Vault", "Depth2", "VaultFloors") })
        {
            game.Tap(dungeon);
            game.Tap($"{floor}/Challenge");
            Assert.Single(UI_BattlePrepare_Manager.Instance.deployHeroClass.deployPlateArr, plate => plate.isWaitDeploying);
            game.Tap("BattlePrepare/Back");
            game.Tap($"{screen}/Back");
        }
    });

    /// <summary>Plays from the list of dungeons, on the fire tower's floor 13 and the vault's depth 2.</summary>
    private static void Play(int keys, Action<GameDriver> story) => GameDriver.Play(
        new GameSetup
        {
            Record = record =>
            {
                Records.MidGame(record);
                var adventure = record.userAdventureData;
                adventure.fireTowerData.deploiedHeroData =
                    adventure.equipDungeonData.deploiedHeroData = adventure.deploiedHeroData_normalStage;
                record.SetItem(FireKey, keys);
                record.SetItem(VaultKey, keys);
            },
        },
        game =>
        {
            game.Tap("DungeonTab");
            story(game);
        });

    private static void WinFloor(GameDriver game, string floor)
    {
        game.Tap($"{floor}/Challenge");
        game.EnterAndFight();
        game.Win();
        game.Tap("Victory/Lobby");
    }
}
