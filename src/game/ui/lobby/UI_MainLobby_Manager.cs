/*
 * Initialises, shows and hides the lobby's buttons as a group and passes calls on to the classes
 * behind them. Init_Cor sets Instance and ends with the group hidden; Activate_Func then brings up
 * the buttons, some of them only once the tutorial has unlocked them. The public methods for
 * single buttons let one be shown while the lobby is already open. The CallTuto methods let the
 * tutorial find and press the enter-stage button without knowing its class.
 */
using static Driftward.Game.TutorialData_Action_UiControl;

namespace Driftward.Game;

/// <summary>The buttons laid over the ship.</summary>
public sealed class UI_MainLobby_Manager : Component
{
    public static UI_MainLobby_Manager Instance = null!;

    public required Node groupObj, worldMapBtnObj;
    public required UI_BattlePassBtn_Script battlePassBtnClass;
    public required UI_QuestBtn_Manager uI_QuestBtn_Manager;
    public required UI_InventoryBtn_Manager uI_InventoryBtn_Manager;
    public required UI_EnterStage_Script enterStageClass;
    public required UI_IdleBoxBtn_Script idleBoxBtnClass;
    public required UI_TimeWarpBtn_Manager timeWarpBtnClass;
    public required UI_FrontPackage_BadgeControl_Manager uI_FrontPackage_BadgeControl_Manager;

    public UI_BattlePassBtn_Script GetBattlePassBtnClass => battlePassBtnClass;

    public IEnumerator Init_Cor()
    {
        Instance = this;
        battlePassBtnClass.Init_Func();
        uI_QuestBtn_Manager.Init_Func();
        uI_InventoryBtn_Manager.Init_Func();
        idleBoxBtnClass.Init_Func();
        timeWarpBtnClass.Init_Func();
        yield return uI_FrontPackage_BadgeControl_Manager.Init_Cor();
        // Only the group and the world map button are hidden here. The classes initialised above
        // are not deactivated a second time, and enterStageClass is left alone until
        // Activate_Func.
        Deactivate_Func(isInit: true);
        yield return UI_Title_Manager.Instance.OnLoading_Cor(1);
    }

    public void Activate_Func()
    {
        groupObj.Shown = true;
        Activate_EnterStageBtn_Func();
        Activate_BattlePassBtn_Func();
        Activate_QuestBtn_Func();
        Activate_InventoryBtn_Func();
        Activate_IdleBoxBtn_Func();
        // Time warp and world map are tested here and not in the methods called:
        // Activate_WorldMapBtn_Func shows its button whatever the tutorial says. The idle box is
        // called without a test because its class makes its own.
        if (UI_TutorialSystem_Manager.Instance.IsUnlockUi_Func(UiControlType.TimeWarp)) Activate_TimeWarpBtn_Func();
        if (UI_TutorialSystem_Manager.Instance.IsUnlockUi_Func(UiControlType.WorldMap)) Activate_WorldMapBtn_Func();
        uI_FrontPackage_BadgeControl_Manager.Activate_Func();
    }

    public void Deactivate_Func(bool isInit = false)
    {
        // The world map button is a bare node without a class, so it is hidden directly. Hiding
        // the group would not be enough: Activate_Func only ever shows this button, so once shown
        // it would come back with the group even if the unlock test failed.
        groupObj.Shown = worldMapBtnObj.Shown = false;
        if (isInit) return;
        enterStageClass.Deactivate_Func();
        battlePassBtnClass.Deactivate_Func();
        uI_QuestBtn_Manager.Deactivate_Func();
        uI_InventoryBtn_Manager.Deactivate_Func();
        idleBoxBtnClass.Deactivate_Func();
        timeWarpBtnClass.Deactivate_Func();
        uI_FrontPackage_BadgeControl_Manager.Deactivate_Func();
    }

    public void SetLanguage_Func(LanguageType languageType = LanguageType.None)
    {
        // The stage progress is not among this class's own buttons and is reached through its
        // Instance, which must be set before the language is changed.
        UI_StagePorgress_Manager.Instance.SetLanguage_Func(languageType);
        battlePassBtnClass.SetLanguage_Func(languageType);
        enterStageClass.SetLanguage_Func(languageType);
    }

    public void Activate_EnterStageBtn_Func() => enterStageClass.Activate_Func();

    public void Activate_BattlePassBtn_Func() => battlePassBtnClass.Activate_Func();

    public void Activate_QuestBtn_Func() => uI_QuestBtn_Manager.Activate_Func();

    public void Activate_InventoryBtn_Func() => uI_InventoryBtn_Manager.Activate_Func();

    public void Activate_IdleBoxBtn_Func() => idleBoxBtnClass.Activate_Func();

    public void Activate_TimeWarpBtn_Func() => timeWarpBtnClass.Activate_Func();

    public void Activate_WorldMapBtn_Func() => worldMapBtnObj.Shown = true;

    public UI_IdleBoxBtn_Script GetIdleBoxBtn_Func() => idleBoxBtnClass;

    /// <summary>
    /// False opens the map as an ordinary visit, without a world having just been cleared.
    /// </summary>
    public void CallBtn_WorldMap_Func() => UI_WorldMap_Manager.Instance.Activate_Func(isWorldClear: false);

    public Node CallTuto_GetTargetData_AdventureBtn_Func() => enterStageClass.targetClassData.CallTuto_GetTargetData_Func();

    public void CallTuto_SelectAdventureBtn_Func() => enterStageClass.targetClassData.CallTuto_SelectTarget_Func();
}
