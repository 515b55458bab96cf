/*
 * Runs the tutorial's groups as a small state machine. At start-up, finished groups only give back
 * their unlocks, and the rest are filed under the types of their triggers. The OnBegin methods
 * report game events to TryBegin, which picks a waiting group and starts it if its conditions
 * hold. OnStep_Func performs a step and either stops for a tap or calls NextStep_Func, which the
 * dialogue and focusing views also call when their step ends. IsTutoClear_Func closes a group
 * after its last step, records it as cleared and so lets the next trigger through.
 */
using static Driftward.Game.TutorialData_Action_UiControl;
using static Driftward.Game.TutorialData_Begin_EnterLobby;
using BeginType = Driftward.Game.TutorialData_Begin.BeginType;
using MenuType = Driftward.Game.UI_BottomMenu_Manager.MenuType;

namespace Driftward.Game;

/// <summary>Plays the tutorial's groups, one at a time, and knows which of the lobby's controls they have unlocked.</summary>
public sealed class UI_TutorialSystem_Manager : Component
{
    public static UI_TutorialSystem_Manager Instance = null!;

    public required Node groupObj;
    public required UI_Tutorial_Focusing_Script focusingClass;
    public required UI_Tutorial_Dialogue_Script dialogueClass;
    public required TutorialData_Manager tutorialData;

    /// <summary>
    /// Unfinished groups by trigger type. A group with several triggers is listed once for each,
    /// and a list that runs empty is removed, so a Count of 0 means that no group is left to start.
    /// </summary>
    private readonly Dictionary<BeginType, List<TutorialData_Group>> tutorialGroupDataListDic = [];
    private readonly Dictionary<UiControlType, bool> unlockUiTypeDic = [];
    private readonly BattleHold battleHold = new();
    private TutorialData_Group? currentTutoGroupClass;
    private int currentStepID;
    private bool isTutoAllClear;

    public bool IsTutoAllClear => isTutoAllClear;

    public bool IsTutorialing => currentTutoGroupClass is not null;

    private static UserSystem_Manager.Tutorial Progress => UserSystem_Manager.Instance.tutorial;

    /// <summary>
    /// Layer 0 only publishes Instance. Sorting the groups waits for layer 1, since it reads
    /// progress through UserSystem_Manager.Instance, and other layers do nothing.
    /// </summary>
    public void Init_Func(int layer)
    {
        if (layer == 0) Instance = this;
        if (layer != 1) return;

        foreach (var group in tutorialData.groupClassArr)
        {
            if (Progress.IsClearTuto_Func(group.groupID)) RestoreUnlocks(group);
            else Register(group);
        }
        isTutoAllClear = tutorialGroupDataListDic.Count == 0;
        focusingClass.Init_Func();
        dialogueClass.Init_Func();
        groupObj.Shown = false;
    }

    public void OnBegin_HeroEnergyCharge_Func(HeroType heroType) =>
        TryBegin<TutorialData_Begin_EnergyCharging>(BeginType.EnergyCharging, begin => begin.CheckPass_Func(heroType));

    public void OnBegin_LobbyEnter_Func(UI_Result_Manager.ResultType resultType, bool isWorldClear)
    {
        // The two enums are matched by number. A result whose number OutcomeCondition lacks, say
        // 5, becomes None and then passes only triggers that name no outcome.
        var outcome = Enum.IsDefined((OutcomeCondition)resultType) ? (OutcomeCondition)resultType : OutcomeCondition.None;
        TryBegin<TutorialData_Begin_EnterLobby>(BeginType.EnterLobby, begin => begin.CheckPass_Func(outcome, isWorldClear));
    }

    public void OnBegin_UiActivate_BattlePrepare_Func() => TryBegin<TutorialData_Begin>(BeginType.UiActivate_BattlePrepare);

    public void OnBegin_HaveItem_Func(ItemType itemType, int quantity) =>
        TryBegin<TutorialData_Begin_HaveItem>(BeginType.HaveItem, begin => begin.CheckPass_Func(itemType, quantity));

    public void OnBegin_UiClose_Func(TutorialData_Begin_UiClose.CloseUi closeUi) =>
        TryBegin<TutorialData_Begin_UiClose>(BeginType.UiClose, begin => begin.CheckBegin_Func(closeUi));

    public void OnBegin_EnterLobbyUI_Func(MenuType menuType) => TryBegin<TutorialData_Begin_EnterLobbyMenu>(menuType switch
    {
        MenuType.MainLobby => BeginType.Enter_LobbyMenu_Lobby,
        MenuType.HeroManagement => BeginType.Enter_LobbyMenu_HeroManagement,
        MenuType.Shop => BeginType.Enter_LobbyMenu_Shop,
        MenuType.Evolution => BeginType.Enter_LobbyMenu_Evolution,
        MenuType.Dungeon => BeginType.Enter_LobbyMenu_Tower,
        _ => BeginType.None,
    });

    public void OnBegin_EnterDungeonList_Func() => TryBegin<TutorialData_Begin>(BeginType.Enter_DungeonList);

    public void OnBegin_EnterDungeon_Func(StageType stageType, ElementalType elementalType) =>
        TryBegin<TutorialData_Begin_EnterDungeon>(BeginType.Enter_Dungeon, begin => begin.IsCorrent_Func(stageType, elementalType));

    public void NextStep_Func()
    {
        // IsTutoClear_Func must run first, as it keeps the index below in range: with 3 steps and
        // ID 2, 2 + 1 is not below 3, so the group ends instead of reading ID 3.
        if (IsTutoClear_Func()) UI_FrontPackage_Manager.Instance.Activate_Reserve_Func(-1);
        else if (currentTutoGroupClass is { } group) OnStep_Func(group.stepClassArr[++currentStepID]);
    }

    /// <summary>Finishes the running group if this is its last step, and says whether it did.</summary>
    public bool IsTutoClear_Func()
    {
        if (currentTutoGroupClass is not { } group || currentStepID + 1 < group.stepClassArr.Length) return false;
        foreach (var begin in group.beginClassArr)
        {
            // Mirrors Register: a group with two triggers of one type was added twice, so it is
            // removed twice, and the key is still there for the second pass.
            var waiting = tutorialGroupDataListDic[begin.GetBeginType];
            waiting.Remove(group);
            if (waiting.Count == 0) tutorialGroupDataListDic.Remove(begin.GetBeginType);
        }
        Progress.ClearTuto_Func(group.groupID);
        LogSystem_Manager.Instance.SetTuto_Clear_Func(group.groupID);
        (currentTutoGroupClass, currentStepID, isTutoAllClear) = (null, 0, tutorialGroupDataListDic.Count == 0);
        groupObj.Shown = false;
        return true;
    }

    /// <summary>
    /// A control without an entry counts as locked until the last group is cleared; from then on
    /// the answer is true for any control.
    /// </summary>
    public bool IsUnlockUi_Func(UiControlType uiControlType) => isTutoAllClear || unlockUiTypeDic.GetValueOrDefault(uiControlType);

    public bool IsUnlockUi_Func(MenuType menuType) => menuType == MenuType.MainLobby || IsUnlockUi_Func(menuType switch
    {
        MenuType.HeroManagement => UiControlType.LobbyBottomTap_HeroManage,
        MenuType.Shop => UiControlType.LobbyBottomTap_Shop,
        MenuType.Evolution => UiControlType.LobbyBottomTap_Evolution,
        MenuType.Dungeon => UiControlType.LobbyBottomTap_Tower,
        _ => UiControlType.None,
    });

    private void RestoreUnlocks(TutorialData_Group group)
    {
        // Only the flags come back here. SetUiControl_Func is not called, so a screen learns of
        // these unlocks through IsUnlockUi_Func.
        foreach (var unlock in group.stepClassArr.Select(step => step.actionClass).OfType<TutorialData_Action_UiControl>())
            unlockUiTypeDic[unlock.GetUiControlType] = true;
    }

    private void Register(TutorialData_Group group)
    {
        foreach (var begin in group.beginClassArr)
        {
            tutorialGroupDataListDic.TryAdd(begin.GetBeginType, []);
            tutorialGroupDataListDic[begin.GetBeginType].Add(group);
        }
    }

    /// <summary>A trigger that comes while a group runs is dropped.</summary>
    private void TryBegin<T>(BeginType beginType, Func<T, bool>? passes = null) where T : TutorialData_Begin
    {
        if (IsTutorialing || !tutorialGroupDataListDic.TryGetValue(beginType, out var waiting)) return;
        // The first group with a passing trigger is chosen, and conditions are then checked for it
        // alone. Without a passes test the call gives null, and null != false is true, so the type
        // match is enough.
        var chosen = waiting.Find(group =>
            group.beginClassArr.OfType<T>().Any(begin => begin.GetBeginType == beginType && passes?.Invoke(begin) != false));
        if (chosen?.IsConditionDone_Func() == true) OnTuto_Func(chosen);
    }

    /// <summary>
    /// The group needs at least one step. It is stored before that step runs, because a step that
    /// does not wait calls NextStep_Func at once, which reads both fields.
    /// </summary>
    private void OnTuto_Func(TutorialData_Group group)
    {
        groupObj.Shown = true;
        if (Progress.IsTutoBegin_Func()) LogSystem_Manager.Instance.SetTuto_BeginFirst_Func();
        (currentTutoGroupClass, currentStepID) = (group, 0);
        OnStep_Func(group.stepClassArr[0]);
    }

    /// <summary>Speech and a frame wait for a tap. Every other step, and a frame without a target, goes on at once.</summary>
    private void OnStep_Func(TutorialData_Step step)
    {
        switch (step.actionClass)
        {
            case TutorialData_Action_Dialogue dialogue:
                dialogueClass.Activate_Func(dialogue);
                return;
            case TutorialData_Action_Focusing focusing when focusingClass.Activate_Func(focusing):
                return;
            case TutorialData_Action_HeroGacha gift:
                gift.Activate_Func();
                break;
            case TutorialData_Action_IngameBattlePause pause:
                HoldBattle(pause.isPause);
                break;
            case TutorialData_Action_UiControl unlock:
                // The flag is set first, so a screen that asks IsUnlockUi_Func while it updates
                // already gets true.
                unlockUiTypeDic[unlock.GetUiControlType] = true;
                unlock.SetUiControl_Func();
                break;
        }
        // Leads back into OnStep_Func, so a pause, an unlock and a speech in a row run in one call
        // that stops at the speech.
        NextStep_Func();
    }

    private void HoldBattle(bool isHeld)
    {
        // Off a stage a pause step changes nothing, and the group still goes on.
        if (!FieldSystem_Manager.Instance.IsStage) return;
        if (isHeld) battleHold.Begin();
        else battleHold.End();
    }
}
