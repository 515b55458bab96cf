/*
 * Manages the skill slots of the party and two switches whose settings live in the user's battle
 * options. Activate_Func empties the slots, works out from progress which switches are unlocked
 * and applies the saved settings; ActivateHero_Func then fills the slots. Changes to a setting go
 * through SetAutoToggle_Active_Func or SetSpeedToggle_Active_Func, which keep button, option and
 * effect in step.
 */
using static Driftward.Game.GameDataKeys;
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>The party's skill buttons, and the switches for automatic skills and double speed, which progress unlocks.</summary>
public sealed class UI_HeroSkillController_Manager : Component
{
    private const string x1 = "X1", x2 = "X2";

    public static UI_HeroSkillController_Manager Instance = null!;

    public required Node groupObj, autoBtnGroupObj, speedBtnGroupObj;
    public required Image autoBtnImg, speedBtnImg;
    public required Label speedBtnTmp;

    /// <summary>In the order of the party's slots.</summary>
    public required UI_HeroSkillController_Script[] skillControllerClassArr;

    public Color activeColor = Color.White, deactiveColor = Color.White;

    /// <summary>
    /// Worked out once per Activate_Func. They decide whether a press toggles the setting or only
    /// tells the player when it unlocks.
    /// </summary>
    private bool isAutoBtnEnable, isDoubleSpeedBtnEnable;

    private static UserSystem_Manager.Battle Options => User.battle;

    public void Init_Func()
    {
        Instance = this;
        Deactivate_Func();
    }

    public void Activate_Func()
    {
        groupObj.Shown = true;
        foreach (var slot in skillControllerClassArr) slot.Deactivate_Func();

        isDoubleSpeedBtnEnable = HasReached(Define_ROUGHTUTORIAL_UNLOCK_2SPEED_WORLD, Define_ROUGHTUTORIAL_UNLOCK_2SPEED_STAGE);
        isAutoBtnEnable = HasReached(Define_ROUGHTUTORIAL_UNLOCK_AUTO_WORLD, Define_ROUGHTUTORIAL_UNLOCK_AUTO_STAGE);
        SetSpeedToggle_Enable_Func(true);
        // The automatic switch appears once double speed is unlocked. If only double speed is
        // unlocked, it is visible but locked and forced off; with both unlocked it follows the
        // saved option. Before either, it is hidden.
        SetAutoToggle_Enable_Func(isDoubleSpeedBtnEnable, isTutorialLock: isDoubleSpeedBtnEnable && !isAutoBtnEnable);
    }

    public void Deactivate_Func()
    {
        groupObj.Shown = false;
        foreach (var slot in skillControllerClassArr) slot.Deactivate_Func();
    }

    /// <summary>
    /// A position outside the array is ignored here, whereas DeactivateHero_Func and
    /// GetHeroType_Func throw on one.
    /// </summary>
    public void ActivateHero_Func(Hero_Script heroClass, int partyOrderId) =>
        skillControllerClassArr.ElementAtOrDefault(partyOrderId)?.Activate_Func(heroClass);

    public void DeactivateHero_Func(int partyOrderId) => skillControllerClassArr[partyOrderId].Deactivate_Func();

    public HeroType GetHeroType_Func(int partyID) => skillControllerClassArr[partyID].GetHeroType;

    /// <summary>
    /// A hidden button counts as off, whatever the saved option says.
    /// </summary>
    public bool GetAutoSkillState_Func() => autoBtnGroupObj.Shown && Options.GetIsAutoSkillUse;

    public bool GetSpeedDouble_Func() => speedBtnGroupObj.Shown && Options.GetIsSpeedDouble;

    public void SetSpeedToggle_Enable_Func(bool isOn)
    {
        speedBtnGroupObj.Shown = isOn;
        SetSpeedToggle_Active_Func(Options.GetIsSpeedDouble);
    }

    public void SetAutoToggle_Enable_Func(bool isOn, bool isTutorialLock)
    {
        autoBtnGroupObj.Shown = isOn;
        // A lock passes false on, which also overwrites the saved option, so automatic skills stay
        // off until the player turns them on.
        SetAutoToggle_Active_Func(!isTutorialLock && Options.GetIsAutoSkillUse);
    }

    /// <summary>
    /// Writes the option and passes the state to every slot, so that the skills follow the button
    /// at once.
    /// </summary>
    public void SetAutoToggle_Active_Func(bool isOn)
    {
        autoBtnImg.Color = isOn ? activeColor : deactiveColor;
        Options.SetOption_AutoSkillUse_Func(isOn);
        foreach (var slot in skillControllerClassArr) slot.SkillAutoToggle_Func(isOn);
    }

    public void SetSpeedToggle_Active_Func(bool isOn)
    {
        (speedBtnImg.Color, speedBtnTmp.Text) = isOn ? (activeColor, x2) : (deactiveColor, x1);
        // The button alone changes nothing; this is what alters the speed of play.
        StageSystem_Manager.Instance.SetTimeScale_Func(isOn);
        Options.SetOption_SpeedDouble_Func(isOn);
    }

    public void CallBtn_AutoToggle_Func()
    {
        if (isAutoBtnEnable) SetAutoToggle_Active_Func(!Options.GetIsAutoSkillUse);
        else TellUnlock(Define_ROUGHTUTORIAL_UNLOCK_AUTO_WORLD, Define_ROUGHTUTORIAL_UNLOCK_AUTO_STAGE);
    }

    public void CallBtn_SpeedToggle_Func()
    {
        if (isDoubleSpeedBtnEnable) SetSpeedToggle_Active_Func(!Options.GetIsSpeedDouble);
        else TellUnlock(Define_ROUGHTUTORIAL_UNLOCK_2SPEED_WORLD, Define_ROUGHTUTORIAL_UNLOCK_2SPEED_STAGE);
    }

    /// <summary>
    /// Null when the stage is over or no slot holds the hero, so the tutorial must cope with having
    /// no target.
    /// </summary>
    public Node? CallTuto_GetTargetData_Func(HeroType heroType) =>
        StageSystem_Manager.Instance.IsStageEnd ? null : FindSlot(heroType)?.btnClass.Node;

    public void CallTuto_SelectTarget_Func(HeroType heroType) => FindSlot(heroType)?.CallTuto_SelectTarget_Func();

    private static bool HasReached(string worldKey, string stageKey)
    {
        var progress = User.stage;
        var reached = (progress.GetCurrentWorldID_Func(), progress.GetCurrentStageID_Func());
        // Tuples compare the world first and the stage only when the worlds are equal. For a
        // threshold of world 2, stage 3, progress of (2, 3) and (3, 0) passes, while (2, 2) and
        // (1, 9) does not.
        return reached.CompareTo((Tuning.Count(worldKey), Tuning.Count(stageKey))) >= 0;
    }

    /// <summary>Names the world to clear, or the stage when the switch opens part way through a world.</summary>
    private static void TellUnlock(string worldKey, string stageKey)
    {
        var (world, stage) = (Tuning.Count(worldKey), Tuning.Count(stageKey));
        // The switch opens on reaching a stage, so the one to clear is the one before it: for
        // world 2, stage 3 the toast names stage index 2. With stage 0 there is none before it in
        // that world, so the world's number is given.
        if (stage == 0) Toast(UI_Toast_Manager.ToastType.UnlockContentCondition, world.ToString_Func());
        else Toast(UI_Toast_Manager.ToastType.UnlockStageCondition, Data.world.GetWorldData_Func(world).GetStageTitle_Func(stage - 1));
    }

    private UI_HeroSkillController_Script? FindSlot(HeroType heroType) =>
        Array.Find(skillControllerClassArr, slot => slot.GetHeroType == heroType);
}
