/*
 * Sets up and tears down the lobby field and answers the field system's questions about who is on
 * it. SetData_Func must run before Activate_Func, as it chooses the world, the sea colours and the
 * monster level that spawning uses. Activate_Func places the party, then the first monsters, and
 * starts the sailing; later monsters arrive when a passing island calls MonsterSpawn_Assault_Func.
 * Heroes, monsters and agents live in one roster, which Deactivate_Func empties. The island parts
 * reach the lobby through Instance.
 */
using System.Diagnostics.CodeAnalysis;

namespace Driftward.Game;

/// <summary>The field between stages: the party's ship, sailing past islands whose monsters jump aboard.</summary>
public sealed partial class Field_Lobby_Manager : FieldSystem_Script, FieldSystem_Manager.IFieldSystemControl
{
    public static Field_Lobby_Manager Instance = null!;

    public required StageMap_Script stageMapClass;
    public required Storage_Script storageClass;
    public required Lobby_Ship_Script shipClass;
    public required Lobby_Sea_Script seaClass;
    public required Lobby_IslandControl_Script IslandControlClass;

    /// <summary>The groups that may come aboard, up to the first None.</summary>
    public required MonsterGroup[] monsterGroupArr;

    public MonsterGrade monsterGrade = MonsterGrade.Normal;

    private readonly FieldRoster roster = new();
    /// <summary>
    /// Level for newly spawned monsters, taken from the stage given to SetData_Func. Monsters
    /// already aboard keep theirs.
    /// </summary>
    private int monsterLv = 1;

    public override FieldType GetFieldType => FieldType.Lobby;
    public override Field_View_Script GetFielViewClass => shipClass;
    public Node GetStageMapTrf => stageMapClass.Node;
    public List<NavAgent_Script> AllAgentList => roster.Agents;
    public WorldType WorldType { get; private set; } = WorldType.Grass;
    public int WorldGrade { get; private set; }
    /// <summary>
    /// True from SetData_Func after a world clear until WorldClear_Cor has switched to the new
    /// world.
    /// </summary>
    public bool IsWorldClearPlaying { get; private set; }

    private static DataBase_Manager.Lobby Settings => DataBase_Manager.Instance.lobby;
    private static UserSystem_Manager.Stage Progress => UserSystem_Manager.Instance.stage;

    public override void Init_Func()
    {
        // Set before the parts are initialised, because it is null until then.
        Instance = this;
        // A, B, None, C becomes A, B. Without the cut, the random pick in MonsterSpawn_Func could
        // return None.
        monsterGroupArr = [.. monsterGroupArr.TakeWhile(group => group != MonsterGroup.None)];
        storageClass.Init_Func();
        shipClass.Init_Func();
        stageMapClass.Init_Func();
        seaClass.Init_Func();
        IslandControlClass.Init_Func();
        base.Init_Func();
    }

    /// <summary>After a world clear the lobby shows the old world, without a stage map, until the ship has sailed on.</summary>
    public void SetData_Func(bool isWorldClear)
    {
        Placement_Func(shipClass, 0);
        SetFieldSizeData_Func(shipClass);
        IsWorldClearPlaying = isWorldClear;
        int worldOrder = Progress.GetCurrentWorldID_Func();
        // Progress already points to the new world here: at world 3 the lobby shows world 2 with
        // the monster level of its stage 0. Math.Max keeps world 0 from becoming -1.
        if (isWorldClear) SetData_Func(Math.Max(0, worldOrder - 1), 0, isSetStageMap: false);
        else SetData_Func(worldOrder, Progress.GetCurrentStageID_Func(), isSetStageMap: true);
    }

    /// <summary>
    /// Follows SetData_Func, and is paired with Deactivate_Func, which stops what is started here.
    /// </summary>
    public override void Activate_Func()
    {
        base.Activate_Func();
        storageClass.Activate_Func();
        var party = Progress.GetDeployHeroData_Func(StageType.Normal, ElementalType.None);
        for (int slot = 0; slot < party.Length; slot++)
            if (party[slot] > 0) FieldSystem_Manager.Instance.PlacementUserHero_Func(party[slot], slot);
        // Needs the heroes aboard, since each monster gets one of them as its target when it
        // spawns.
        SpawnStowaways();

        seaClass.Activate_Func();
        // A second activation keeps the running routine; two of them would move the floaters twice
        // a frame.
        floatingCor ??= StartRoutine(Floating_Cor());
        IslandControlClass.Activate_Func();
        SoundSystem_Manager.Instance.PlayBgm_Func(SoundDataTable.BgmType.Lobby, true);
    }

    public override void Deactivate_Func(bool isInit = false)
    {
        base.Deactivate_Func(isInit);
        shipClass.Deactivate_Func(isInit);
        roster.EndAll();
        // At initialisation nothing has been shown yet, so the menus, camera, tombstones and stage
        // map are left alone.
        if (!isInit)
        {
            UI_Lobby_Manager.Instance.Deactivate_Func(false);
            CameraSystem_Manager.Instance.ExitLobby_Func();
            TombStone_Script.DeactivateAll_Func();
            stageMapClass.Deactivate_Func();
        }

        // Hiding the lobby has ended its routines, also one that was in the middle of a boost.
        (floatingCor, timeWarpCor, enterStageCor) = (null, null, null);
        // A boost that was cut off never reaches its own Cruise, and its speed would last into the
        // next visit.
        Cruise();
        seaClass.Deactivate_Func(isInit);
        IslandControlClass.Deactivate_Func(isInit);
    }

    public void AddAgent_Func(Character_Script charClass) => roster.AddAgent(charClass);
    public void RemoveAgent_Func(Character_Script charClass) => roster.RemoveAgent(charClass);
    public Vector2 GetFieldCenterPos_Func() => CenterPos;
    public FieldSizeData GetFieldSizeData_Func() => GetFieldSizeData;
    public List<NavAgent_Script> GetAllAgentList_Func() => roster.Agents;
    public NavMap2D_Script GetNavMapClass_Func() => navMap2DClass;
    public void KilledMonster_Func(Monster_Script monsterClass, bool isLog) => roster.Monsters.Remove(monsterClass);
    /// <summary>
    /// A new array, so a caller can kill monsters while going through it. GetMonsterList_Func hands
    /// out the roster's own list, which changes with each spawn and kill.
    /// </summary>
    public Monster_Script[] GetMonsterClassArr_Func() => [.. roster.Monsters];
    public List<Monster_Script> GetMonsterList_Func() => roster.Monsters;
    public void KilledUserHero_Func(Hero_Script heroClass) => roster.Heroes.Remove(heroClass);
    public Hero_Script[] GetHeroClassArr_Func() => [.. roster.Heroes];
    public List<Hero_Script> GetHeroClassList_Func() => roster.Heroes;

    public Hero_Script PlacementUserHero_Func(int userHeroKey, int partyOrderID) =>
        roster.SpawnHero(userHeroKey, GetHeroSpawnPos_Func(Math_C.Case_Func(partyOrderID, 0, shipClass.GetHeroSpawnPosNum_Func() - 1)));

    /// <summary>
    /// Finds only heroes now in the roster; a deployed hero who has been killed gives false and
    /// null.
    /// </summary>
    public bool TryGetHeroClass_Func(HeroType heroType, [NotNullWhen(true)] out Hero_Script? heroClass) =>
        (heroClass = roster.Heroes.Find(hero => hero.HeroType == heroType)) is not null;

    public int GetSpawnID_Func(Vector2 pos, bool isLeft) => shipClass.GetSpawnID_Func(pos, isLeft);
    public bool IsIslandOut_Func(Vector2 pos) => IslandControlClass.IsIslandOut_Func(pos);
    public Vector2 GetSubmitPos_Func(Vector2 carrierPos) => storageClass.GetSubmitPos_Func(carrierPos);
    public Vector2 GetStoragePos_Func() => storageClass.GetPos_Func();
    public Storage_Script GetStorageClass_Func() => storageClass;
    /// <summary>
    /// Differs from SetBackwardToIsland_Func only in the direction flag and in returning the
    /// position.
    /// </summary>
    public void SetForwardToIsland_Func(int stageID, out Vector2 islandPos) =>
        stageMapClass.SetForwardToIsland_Func(stageID, true, out islandPos);
    public void SetBackwardToIsland_Func(int stageID) => stageMapClass.SetForwardToIsland_Func(stageID, false, out _);
    public bool TryGetIslandPos_Func(int stageID, out Vector2 islandPos) => stageMapClass.TryGetIslandPos_Func(stageID, out islandPos);
    public int GetStageIslandNum_Func() => stageMapClass.GetIslandNum_Func();

    /// <summary>A monster leaps from a passing island onto a row of the deck, unless the ship is full.</summary>
    public void MonsterSpawn_Assault_Func(bool isLeft, int spawnID, Vector2 spawnPos)
    {
        // One that came during the clean-up would be left in mid-jump on the next field.
        if (roster.Monsters.Count >= Settings.maxMonsterNum || !FieldSystem_Manager.Instance.IsPlaying) return;
        var landing = shipClass.GetSpawnPos_Func(isLeft, spawnID).GetCircumferencePos_Func(Settings.monsterAssasultRadius);
        // The monster starts at the island, so its position must not go through GetValidPos_Func
        // before the leap.
        var monster = MonsterSpawn_Func(spawnPos, isTrustedPos: true);
        SkillData_Function_Jump.Jump_Func(monster, landing, Settings.jumpHeight, Settings.jumpTime, Settings.jumpWarningArea, null, true);
    }

    public Monster_Script MonsterSpawn_Func(Vector2 spawnPos, bool isTrustedPos)
    {
        if (!isTrustedPos) spawnPos = navMap2DClass.GetValidPos_Func(spawnPos);
        // The world narrows a randomly picked group down to one monster type.
        var type = DataBase_Manager.Instance.monster.GetMonsterType_Func(monsterGroupArr.GetRandItem_Func(), WorldType);
        var monster = roster.SpawnMonster(type, monsterLv, spawnPos, monsterGrade, 0);
        // With no heroes aboard the monster starts without a target, and the random pick from an
        // empty list is avoided.
        if (roster.Heroes.Count > 0) monster.AddTarget_Func(roster.Heroes.GetRandItem_Func(), false);
        return monster;
    }

    private void SpawnStowaways()
    {
        // Rounds to a whole number, with halves going to the even one: 2.6 gives 3 monsters, 2.5
        // gives 2. Zero or less gives none.
        float count = MathF.Round(Rng.Range(
            Tuning.Value(GameDataKeys.Define_IDLE_MONSTER_DEFAULTCOUNT_RANDOMMIN),
            Tuning.Value(GameDataKeys.Define_IDLE_MONSTER_DEFAULTCOUNT_RANDOMMAX)));
        for (int i = 0; i < count; i++)
            MonsterSpawn_Func(
                shipClass.GetRandSpawnPos_Func().GetCircumferencePos_Func(Settings.monsterAssasultRadius), isTrustedPos: true);
    }

    private void SetData_Func(int worldOrder, int stageOrder, bool isSetStageMap)
    {
        var world = DataBase_Manager.Instance.world.GetWorldData_Func(worldOrder);
        (WorldType, WorldGrade) = (world.worldType, world.worldGrade);
        // Skipped after a world clear; WorldClear_Cor calls again with true when the ship has
        // reached the new world.
        if (isSetStageMap) stageMapClass.SetData_Func(world);
        var look = DataBase_Manager.Instance.world.GetWorldViewData_Func(WorldType);
        seaClass.SetColor_Func(look.seaColor, look.seaWhiteColor);
        IslandControlClass.SetData_Func(look.islandNum);
        monsterLv = world.GetStageData_Func(stageOrder).monsterLv;
    }
}
