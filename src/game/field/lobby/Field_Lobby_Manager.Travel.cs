/*
 * Moves the player into the lobby, across to the stage map and out to a stage, as timed routines.
 * The entry methods show the node and run EnterLobby_Cor, to which the dungeon variants add the
 * opening of their menu. EnterStage_Cor and CancleNormalStagePrepare_Cor move the camera between
 * ship and island and share enterStageCor as their lock. ExitLobby_Func closes the loading screen
 * over the field first, and its callback starts the clean-up, the switch to the stage and the
 * logging.
 */
using Party = Driftward.Game.UserSystem_Manager.Hero.DeploiedHeroData;
using ResultType = Driftward.Game.UI_Result_Manager.ResultType;

namespace Driftward.Game;

// Coming into the lobby, looking over to the next island, and leaving for a stage.
public sealed partial class Field_Lobby_Manager
{
    /// <summary>
    /// Far longer than the rest on the island, so that OffBlackScreen_Func decides when the black
    /// screen ends.
    /// </summary>
    private const float UntilSwitchedOff = 99999;

    /// <summary>Seconds: the camera's way to the stage map, the wait for it, and its rest on the island.</summary>
    public float cameraMoveTime = .5f, cameraMoveWaitTime = 1, islandFocusWaitTime = 1.5f;

    /// <summary>The walk to the island or back. Only one of them runs at a time.</summary>
    private Routine? enterStageCor;

    private static CameraSystem_Manager CameraSystem => CameraSystem_Manager.Instance;

    public void EnterLobby_FromInit_Func()
    {
        EnterLobby_FromNormalStage_Func(ResultType.None, isWorldClear: false, isRetry: false);
        UI_FrontPackage_Manager.Instance.Activate_EnterLobbyFirst_Func();
    }

    /// <param name="isRetry">Goes straight on to the next stage's island.</param>
    public void EnterLobby_FromNormalStage_Func(ResultType resultType, bool isWorldClear, bool isRetry) =>
        Enter(EnterLobby_Cor(resultType, isWorldClear, isRetry));

    /// <summary>
    /// The lambda runs last, when the lobby is set up and the dungeon menu is selected.
    /// </summary>
    public void EnterLobby_FromInfiniteTower_Func(ElementalType elementalType, ResultType resultType, int clearFloorID) =>
        Enter(EnterFromDungeon_Cor(resultType, () => UI_Dungeon_Manager.Instance.SelectedDungeon_Func(
            StageType.InfiniteTower, elementalType, resultType == ResultType.Victory, clearFloorID)));

    public void EnterLooby_FromEquipDungeon_Func(ResultType resultType) =>
        Enter(EnterFromDungeon_Cor(resultType, () => UI_Dungeon_Manager.Instance.SelectedDungeon_Equip_Func()));

    public void EnterStage_Func()
    {
        // A call during either walk is dropped, not queued, so two routines cannot pull the camera
        // different ways.
        if (enterStageCor is not { IsRunning: true }) enterStageCor = StartRoutine(EnterStage_Cor());
    }

    public void CancleNormalStagePrepare_Func()
    {
        if (enterStageCor is not { IsRunning: true }) enterStageCor = StartRoutine(CancleNormalStagePrepare_Cor());
    }

    public void ExitLobby_Func(string stageDataKey, Party deploiedHeroData, StageType stageType)
    {
        // A second request while the loading screen is active is ignored; otherwise the field
        // could be cleaned and a stage entered twice.
        if (UI_Loading_Manager.Instance.IsActivate) return;
        // The state changes before the loading screen starts, ahead of the clean-up in its
        // callback.
        FieldSystem_Manager.Instance.SetState_Func(FieldSystem_Manager.FieldState.Event);
        UI_Loading_Manager.Instance.Activate_Func(false, () => StartRoutine(ExitLobby_Cor(stageDataKey, deploiedHeroData, stageType)));
    }

    private void Enter(IEnumerator entry)
    {
        // Must come before StartRoutine, since hiding the lobby ends its routines.
        Node.Shown = true;
        StartRoutine(entry);
    }

    private IEnumerator EnterLobby_Cor(ResultType resultType, bool isWorldClear, bool isRetry)
    {
        var router = FieldSystem_Manager.Instance;
        CameraSystem.EnterLobby_Func();
        UI_Lobby_Manager.Instance.Activate_Func(!isWorldClear);
        // Places the ship and sets the field size, so it goes before the router is given
        // CenterPos.
        SetData_Func(isWorldClear);
        // No heroes have been placed yet, hence the false. Activate_Func puts them aboard through
        // the router, and only then can SetStrongerHero_Func choose among them.
        router.Activate_Func(this, CenterPos.Y, isSetStrongerHero: false);
        router.SetState_Func(FieldSystem_Manager.FieldState.Playing);
        Activate_Func();
        router.SetStrongerHero_Func();
        UI_Loading_Manager.Instance.OnLoadingClose_Func(null);

        // After a world clear the world map opens instead, and WorldClear_Cor gives the welcome
        // when the ship has arrived.
        if (isWorldClear) UI_WorldMap_Manager.Instance.Activate_Func(true);
        else Welcome(resultType, isWorldClear: false);
        // A running tutorial takes precedence over a retry, and the player stays in the lobby.
        if (isRetry && !UI_TutorialSystem_Manager.Instance.IsTutorialing) EnterStage_Func();
        // Lets a frame pass before EnterFromDungeon_Cor goes on to open its menu.
        yield return null;
    }

    private IEnumerator EnterFromDungeon_Cor(ResultType resultType, Action openFloors)
    {
        yield return EnterLobby_Cor(resultType, isWorldClear: false, isRetry: false);
        UI_BottomMenu_Manager.Instance.SelectedMenu_Func(UI_BottomMenu_Manager.MenuType.Dungeon);
        openFloors();
    }

    /// <summary>Gives the tutorial, and then a waiting offer, their turn.</summary>
    private static void Welcome(ResultType resultType, bool isWorldClear)
    {
        UI_TutorialSystem_Manager.Instance.OnBegin_LobbyEnter_Func(resultType, isWorldClear);
        UI_FrontPackage_Manager.Instance.Activate_Reserve_Func(-1);
    }

    private IEnumerator EnterStage_Cor()
    {
        HideMenus();
        UI_StageMap_Manager.Instance.EnterStageMap_Func();
        CameraSystem.AddFollowTarget_Func(GetStageMapTrf, cameraMoveTime);
        // With the default values the camera arrives after 0.5 of this 1 second. A wait shorter
        // than cameraMoveTime would bring the black screen while it is still moving.
        yield return Coroutine_C.GetWaitForSeconds_Cor(cameraMoveWaitTime);

        CameraSystem.OnBlackScreen_Func(UntilSwitchedOff);
        // Turns the stage map to the current stage's island and yields the position that the flag
        // needs.
        SetForwardToIsland_Func(Progress.GetCurrentStageID_Func(), out var islandPos);
        UserControl_Manager.Instance.OnFlagging_Func(islandPos, isSortingOrder: false);
        yield return Coroutine_C.GetWaitForSeconds_Cor(islandFocusWaitTime);

        CameraSystem.OffBlackScreen_Func();
        UI_BattlePrepare_Manager.Instance.Activate_NormalStage_Func();
        // The stage map stays a follow target until the battle preparation is open.
        CameraSystem.RemoveFollowTarget_Func(GetStageMapTrf);
    }

    /// <summary>
    /// Goes back in the other order: the camera returns to the ship first, and the menus reappear
    /// only after the wait.
    /// </summary>
    private IEnumerator CancleNormalStagePrepare_Cor()
    {
        CameraSystem.AddFollowTarget_Func(Node, cameraMoveTime);
        yield return Coroutine_C.GetWaitForSeconds_Cor(cameraMoveWaitTime);

        UI_StageMap_Manager.Instance.ExitStageMap_Func();
        UI_Top_Manager.Instance.Activate_Func();
        UI_BottomMenu_Manager.Instance.Activate_Func();
        UI_MainLobby_Manager.Instance.Activate_Func();
        CameraSystem.RemoveFollowTarget_Func(Node);
        UI_BattlePrepare_Manager.Instance.Deactivate_Func();
        UI_StagePorgress_Manager.Instance.Activate_Func();
    }

    private static void HideMenus()
    {
        UI_Top_Manager.Instance.Deactivate_Func();
        UI_BottomMenu_Manager.Instance.Deactivate_Func();
        UI_MainLobby_Manager.Instance.Deactivate_Func();
        UI_StagePorgress_Manager.Instance.Deactivate_Func();
    }

    /// <summary>Hides its own host, so it must not wait again after the clean-up.</summary>
    private IEnumerator ExitLobby_Cor(string stageDataKey, Party party, StageType stageType)
    {
        yield return FieldSystem_Manager.Instance.CleanField_Cor();
        storageClass.Deactivate_Func();
        // On the way to a normal stage EnterStage_Cor hides these menus; a dungeon does not take
        // that walk.
        if (stageType != StageType.Normal) HideMenus();
        UI_StageMap_Manager.Instance.Deactivate_Func();
        Deactivate_Func();
        // The lobby is torn down before this call, so the stage does not start on a field that
        // still has the lobby's heroes and monsters.
        StageSystem_Manager.Instance.EnterStage_Func(stageDataKey, party, stageType);

        LogParty(party);
        // A type other than these two gets only the party log above.
        if (stageType == StageType.Normal) Progress.SetEnterStage_Func();
        else if (stageType == StageType.InfiniteTower)
            UserSystem_Manager.Instance.log.SetEnterTower_Func(
                DataBase_Manager.Instance.stage.GetTowerData_Func(stageDataKey).GetElementalType_Func());
    }

    private static void LogParty(Party party)
    {
        var (player, analytics) = (UserSystem_Manager.Instance, LogSystem_Manager.Instance);
        // Made a list because it is gone through three times below.
        var heroes = party.Heroes().ToList();
        var parameters = analytics.GetDefaultParamArr_Func();
        // The heroes go into the same parameters that SetEnterBattle_Func then takes, so this loop
        // must come first.
        foreach (var hero in heroes) analytics.SetHeroEnterBattle_Func(hero.heroType, parameters);
        analytics.SetEnterBattle_Func(parameters);
        // One entry for each element present: two heroes of one element and one of another give
        // two calls, with counts 2 and 1.
        foreach (var (element, count) in heroes.CountBy(hero => hero.GetElementalType_Func()))
            player.log.SetBattleWithHero_Func(element, count);
        foreach (var (job, count) in heroes.CountBy(hero => hero.GetHeroJob_Func())) player.log.SetBattleWithHero_Func(job, count);
    }
}
