/*
 * Draws the lobby's pass button from the user's pass record. Activate_Func subscribes to changes
 * of the pass points and Deactivate_Func ends the subscription. Each change starts a coroutine
 * that redraws one frame later, and UI_BattlePass_Manager also calls SyncState_Func after
 * purchases and when its screen closes.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>The lobby's pass button. It shows the level and the way to the next, or that a reward is waiting.</summary>
public sealed class UI_BattlePassBtn_Script : Component
{
    public required Node groupObj, normalStateObj, collectStateObj;
    public required Label titleTmp, lvTmp, collectTmp;
    public required Image gaugeImg;

    /// <summary>
    /// Nothing is subscribed yet at this point, so isInit skips the unsubscribing.
    /// </summary>
    public void Init_Func() => Deactivate_Func(isInit: true);

    public void Activate_Func()
    {
        // While the tutorial keeps the button locked, it is neither shown nor subscribed.
        if (!UI_TutorialSystem_Manager.Instance.IsUnlockUi_Func(TutorialData_Action_UiControl.UiControlType.BattlePass)) return;

        groupObj.Shown = true;
        SetLanguage_Func();
        User.item.Subscribe_ItemQuantityChanged_Func(ItemType.PassPoint, CallDel_PassPointChanged_Func);
        SyncState_Func();
    }

    public void Deactivate_Func(bool isInit = false)
    {
        if (!isInit) User.item.Unsubscribe_ItemQuantityChanged_Func(ItemType.PassPoint, CallDel_PassPointChanged_Func);
        groupObj.Shown = false;
    }

    public void SetLanguage_Func(LanguageType languageType = LanguageType.None)
    {
        titleTmp.SetLcz_Func(GameDataKeys.Localize_UIPassName, languageType);
        collectTmp.SetLcz_Func(GameDataKeys.Localize_UIRewardGet, languageType);
    }

    public void SyncState_Func()
    {
        collectStateObj.Shown = User.pass.IsCollectable_Func();
        normalStateObj.Shown = !collectStateObj.Shown;

        int level = User.pass.GetPassLv_Func();
        // With 40 points held and 100 needed the gauge stands at 40 of 100. With 150 held,
        // ProgressAt caps the points at 100.
        var (points, need) = UI_BattlePass_Point_Script.ProgressAt(level);
        lvTmp.SetText_Func(level);
        gaugeImg.FillAmount_Func(points, need);
    }

    public void CallBtn_Func() => UI_BattlePass_Manager.Instance.Activate_Func();

    // The record hears of new points after this button does, and only then turns them into levels.
    private void CallDel_PassPointChanged_Func(ItemType itemType, int quantity) => Coroutine_C.StartCoroutine_Func(SyncNextStep_Cor());

    private IEnumerator SyncNextStep_Cor()
    {
        yield return null;
        SyncState_Func();
    }
}
