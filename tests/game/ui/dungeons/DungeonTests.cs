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
    public void EachDungeonOpensWithItsOwnWorldAndOnlyAnOpenOnesKeysMarkTheTab() => Play(keys: 0, game =>
    {
        foreach (var (dungeon, key, world, screen) in new[]
        {
            ("FireTower", FireKey, 2, "Tower"), ("IceTower", ItemType.KeyIceTower, 3, "Tower"),
            ("GrassTower", ItemType.KeyGrassTower, 5, "Tower"), ("Vault", VaultKey, 4, "VaultFloors"),
        })
        {
            game.Record.StandAt(world - 1, 0);
            Earn(key, 1);
            game.Tap("MainLobbyTab");
            game.Tap("DungeonTab");
            game.Tap(dungeon);
            game.Until(Lcz.Format(Localize_ToastUnlockContentCondition, world), 1);
            Assert.Equal((true, false), (game.Sees($"{dungeon}/Locked"), game.Sees("DungeonTab/notice")));

            game.Record.StandAt(world, 0);
            Earn(key, 1);
            Assert.True(game.Sees("DungeonTab/notice"));
            game.Tap(dungeon);
            game.Tap($"{screen}/Back");
            Assert.False(game.Sees($"{dungeon}/Locked"));
            Spend(key, 2);
        }
    });

    [Theory]
    [InlineData("FireTower", "Floor13", FireKey, 2)]
    [InlineData("GrassTower", "Floor13", ItemType.KeyGrassTower, 2)]
    [InlineData("Vault", "Depth2", VaultKey, 3)]
    public void AFloorAsksForItsCostInItsOwnKeys(string dungeon, string floor, ItemType key, int cost) => Play(keys: 0, game =>
    {
        (Tables.stage.towerKeyCost, Tables.stage.equipDungeon_EnterCost) = (2, 3);
        Earn(key, cost - 1);
        game.Tap(dungeon);
        game.Reads(floor, $"X{cost}");
        game.Tap($"{floor}/Challenge");
        game.Tap("KeyOffer/Outside");

        Earn(key, 1);
        game.Tap($"{floor}/Challenge");
        game.Until("BattlePrepare", 1);
    });

    [Fact]
    public void AnEarlierFloorOfAnotherTowerIsFoughtAsShownByAPartyOfItsOwn() => Play(keys: 1, game =>
    {
        var (adventure, usual) = (game.Record.userAdventureData, Party);
        Earn(ItemType.KeyIceTower, 1);
        game.Tap("IceTower");
        game.Tap("Floor12/Info");
        game.Reads("FloorInfo", Lcz.Text(Localize_UIDungeonName1), Lcz.Format(Localize_UIFloor, 12), "31", "32", "33", "34");
        game.Tap("FloorInfo/Okay");
        game.Tap("Floor12/Challenge");
        foreach (string hero in (string[])["PickNana", "PickRed", "PickThebe"]) game.Tap(hero);
        var screen = UI_BattlePrepare_Manager.Instance;
        var advised = screen.stageElementalData.elementalInfoClass.elementalImg.Sprite;
        Assert.Equal(Tables.ui.GetElementalSprite_Func(ElementalType.Grass), advised);
        Assert.Equal(
            [(true, false), (false, true), (false, false), (false, false)],
            screen.deployHeroClass.deployPlateArr.Select(plate => (plate.superiorityStateObj.Shown, plate.inferiorityStateObj.Shown)));

        game.EnterAndFight();
        game.Until(Lcz.Format(Localize_UIFloor, 12), 1);
        Assert.Equal("Gold +31, KeyIceTower -1, Meat +32, StoneIce +33", game.Gain(game.Win));
        Assert.False(game.Sees("Victory/Next"));
        Assert.Equal(3, adventure.iceTowerData.deploiedHeroData.Heroes().Count());
        Assert.Equal((usual, usual), (Party, adventure.fireTowerData.deploiedHeroData));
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
        game.Tap("Depth1/Info");
        game.Reads("FloorInfo", Lcz.Format(Localize_UIBasement, 1), "35%", "40~60");
        game.Tap("FloorInfo/Okay");
        game.Record.StandAt(2, 0);
        game.Tap("Depth2/Challenge");
        Assert.Equal(ElementalType.Ice, UI_BattlePrepare_Manager.Instance.GetStageElementalType);
        game.Record.StandAt(6, 3);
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

        game.Away(TimeSpan.FromHours(1));
        Assert.Equal(("1/6", "0/4"), (game.Read("FireTower/Keys"), game.Read("Vault/Keys")));
        Assert.True(game.Sees("FireTower/notice"));
    });

    [Fact]
    public void AllDungeonsShareOneDailyAllowanceOfAdvertisements() => Play(keys: 0, game =>
    {
        string Watch(string offered, int left) => game.Reward(() =>
        {
            game.Tap("MoreKeys");
            game.Reads("KeyOffer", offered, Lcz.Format(Localize_UIRemainingCnt, left, 12));
            game.WatchAd("KeyOffer/WatchAd");
        });

        Tables.stage.equipDungeon_KeyEarnAD = 5;
        game.Tap("IceTower");
        Assert.Equal(["KeyIceTower +2", "KeyIceTower +3"], Enumerable.Range(0, 11).Select(i => Watch("2~3", 12 - i)).Distinct().Order());

        game.Tap("Tower/Back");
        game.Tap("Vault");
        Assert.Equal("KeyEquipDungeon +5", Watch("5", left: 1));
        game.Reported("ADS_TowerKeyIce_Impression", "ADS_TowerKeyIce_Watch", "ADS_EquipDungeon_Watch");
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
            Tables = tables => tables.Constant(Define_UNLOCK_FIRETOWER_WORLD, 2).Constant(Define_UNLOCK_ICETOWER_WORLD, 3)
                .Constant(Define_DUNGEONEQUIP_UNLOCK_WORLD, 4).Constant(Define_UNLOCK_GRASSTOWER_WORLD, 5)
                .Constant(Define_TOWERKEY_MAX, 6).Constant(Define_TOWERKEY_CHARGEINTERVAL, 3600)
                .Constant(Define_DUNGEONEQUIP_KEY_MAX, 4).Constant(Define_DUNGEONEQUIP_KEY_CHARGEINTERVAL, 7200)
                .Constant(Define_TOWERKEY_AD_MAX, 12).Constant(Define_TOWERKEY_AD_REWARDMIN, 2).Constant(Define_TOWERKEY_AD_REWARDMAX, 3)
                .Row("World1_2", new { worldType = "Snow" })
                .Row("TowerIce_12", new { ItemCount1 = 31, ItemCount2 = 32, ItemCount3 = 33, rewardDataArr_Once = new[] { "Diamond,34" } })
                .Row("DungeonEquip1_1", new { percentRewardArr = new[] { "Meat,0.35,1,1" }, fixedRewardArr = new[] { "Gold,40,60" } }),
            Record = record =>
            {
                Records.MidGame(record);
                var adventure = record.userAdventureData;
                adventure.fireTowerData.deploiedHeroData =
                    adventure.equipDungeonData.deploiedHeroData = adventure.deploiedHeroData_normalStage;
                record.SetItem(FireKey, keys);
                record.SetItem(VaultKey, keys);
                record.SetItem(ItemType.KeyIceTower, 0);
                record.SetItem(ItemType.KeyGrassTower, 0);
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
