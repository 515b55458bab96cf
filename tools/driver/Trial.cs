using Party = Driftward.Game.UserSystem_Manager.Hero.DeploiedHeroData;

namespace Driftward.Driver;

/// <summary>Sends any party straight into any stage or floor with automatic skills, to see how it fares.</summary>
public sealed class Trial(GameDriver game)
{
    private const double LongestFight = 600;

    private Party party = Party.Initialize();

    /// <summary>Far enough on for automatic skills, and no beginner's bonus.</summary>
    public static GameSetup Setup => new() { Record = Records.MidGame };

    /// <summary>A fighter, a tank, a ranger and a healer.</summary>
    public static HeroType[] StandardParty => [HeroType.Red, HeroType.Thebe, HeroType.Robin, HeroType.Nana];

    public static List<Place> Stages =>
    [
        .. from world in Data.world.GetWorldDataArr_Func().Index()
           from stage in world.Item.stageIdList.Index()
           select new Place(StageType.Normal, stage.Item, world.Index, stage.Index),
    ];

    public static List<Place> VaultFloors =>
    [
        .. from floor in Enumerable.Range(0, Data.stage.GetEquipDungeonHighestFloorID_Func())
           select new Place(StageType.EquipDungeon, Data.stage.GetEquipDungeonData_Func(floor).key),
    ];

    private static DataBase_Manager Data => DataBase_Manager.Instance;
    private static StageSystem_Manager Stage => StageSystem_Manager.Instance;

    public static List<Place> TowerFloors(ElementalType tower) =>
    [
        .. from floor in Enumerable.Range(0, Data.stage.GetTowerFloorNum_Func(tower))
           select new Place(StageType.InfiniteTower, Data.stage.GetTowerData_Func(tower, floor).key),
    ];

    /// <summary>Makes the party of the next fights.</summary>
    /// <param name="weaponLevel">Of a Legend weapon for each hero; 0 for none.</param>
    public void Enlist(HeroType[] heroes, HeroGrade grade, int level, int weaponLevel = 0)
    {
        party = Party.Initialize();
        foreach (var (slot, type) in heroes.Index())
        {
            var hero = game.Record.haveHeroDataList.First(owned => owned.heroType == type);
            (hero.heroGrade, hero.level, party[slot]) = (grade, level, hero.userHeroKey);
            hero.SetDisarmed_Func();
            if (weaponLevel == 0) continue;

            var weapon = game.Record.equipmentData.userEquipDataList.First(owned => owned.GetJob_Func() == hero.GetHeroJob_Func());
            (weapon.equipType, weapon.equipLv) = (Enum.Parse<EquipmentType>($"Weapon_{hero.GetHeroJob_Func()}_4"), weaponLevel);
            hero.SetArmed_Func(weapon.userEquipKey);
        }
    }

    public void EnlistFullyGrown() => EnlistGrown(HeroGrade.Myth_Plus, 1);

    public void EnlistHalfGrown() => EnlistGrown(HeroGrade.Legend, .5f);

    /// <returns>The seconds that the fight took at normal speed, or null when it was lost.</returns>
    public double? Fight(Place place)
    {
        Enter(place);
        double start = Time.Game;
        game.Until(() => Stage.IsStageEnd, LongestFight, $"the end of {place.Key}");
        double seconds = Time.Game - start;
        var result = UI_Result_Manager.Instance;
        game.Until(() => result.victoryClass.groupObj.Shown || result.defeatClass.groupObj.Shown);
        bool isWon = result.victoryClass.groupObj.Shown;

        Stage.ExitStage_Func(StageSystem_Manager.ExitStageNextStep.None, default);
        result.Deactivate_Func();
        game.Until(() => Stage.CurrentStageFieldClass is null);
        return isWon ? seconds : null;
    }

    private void EnlistGrown(HeroGrade grade, float share) => Enlist(
        StandardParty, grade, (int)(share * Data.hero.GetHeroGradeData_Func(HeroGrade.Myth_Plus).maxLv),
        (int)(share * Data.equipment.GetMaxLv_Func(HeroGrade.Legend)));

    private void Enter(Place place)
    {
        game.Record.StandAt(place.World, place.Stage);
        foreach (var key in (ItemType[])[ItemType.KeyFireTower, ItemType.KeyIceTower, ItemType.KeyGrassTower, ItemType.KeyEquipDungeon])
            UserSystem_Manager.Instance.item.SetItem_Func(key, 1, isSave: false);

        if (FieldSystem_Manager.Instance.GetFieldType == FieldSystem_Script.FieldType.Lobby)
            Field_Lobby_Manager.Instance.ExitLobby_Func(place.Key, party, place.Type);
        else
            Stage.EnterStage_Func(place.Key, party, place.Type);
        game.Until(() => Battlefield.IsFighting);
        UI_HeroSkillController_Manager.Instance.SetAutoToggle_Enable_Func(true, isTutorialLock: false);
        UI_HeroSkillController_Manager.Instance.SetAutoToggle_Active_Func(true);
    }

    /// <summary>A row of the stage, tower or vault table. The world and the stage, from 0, are where the player stands meanwhile.</summary>
    public sealed record Place(StageType Type, string Key, int World = 6, int Stage = 0);
}
