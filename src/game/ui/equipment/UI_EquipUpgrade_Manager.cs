/*
 * Runs a try at upgrading from the button press to the shown outcome. Roll writes cost and outcome
 * into the record at once and starts the charge effect, and CallPS_OnChargeEffDone_Func reveals
 * the outcome when that effect ends. In between, isResultUnshown marks the try as pending and
 * blockerObj is up. Closing the screen early still announces a pending success to the other
 * screens. Enhancing takes its own path through OnEnhance_Func and ShowEnhanced, with a fixed
 * delay instead of the charge callback.
 */
using static Driftward.Game.ScreenServices;
using SfxType = Driftward.Game.SoundDataTable.SfxType;

namespace Driftward.Game;

/// <summary>Raises a piece's level by chance, which grows with every failure, and enhances an Epic piece at its highest level.</summary>
public sealed partial class UI_EquipUpgrade_Manager : Component
{
    public const string SuccessClip = "Success", FailClip = "Fail";

    private const float EnhanceSeconds = 1;

    public static UI_EquipUpgrade_Manager Instance = null!;

    public required Node groupObj, blockerObj;
    public required UI_EquipEnhance_Script uiEnhanceClass;
    public required ClipPlayer anim;
    /// <summary>Must end by itself: a try's outcome is shown when it does.</summary>
    public required ParticleEmitter chargePs;
    public required ParticleEmitter failPs, enhancePs;
    public required ParticleEmitter[] successPsArr;

    private int userEquipKey = -1;
    private float successPer;
    /// <summary>
    /// Set by Sync_Func and read by the button handler, so it must be refreshed whenever the
    /// piece's record changes.
    /// </summary>
    private BtnState btnState;
    /// <summary>
    /// The latest roll's outcome. It keeps its value after isResultUnshown is cleared.
    /// </summary>
    private bool isResult;
    private Routine? stockCor;

    /// <summary>A try is in the record, cost and outcome, but its charge is still playing.</summary>
    private bool isResultUnshown;

    public enum BtnState { None = 0, Upgradable = 1, ReachedMaxLv = 2, Enhancable = 3 }

    /// <summary>
    /// Looked up at each use, and valid only while userEquipKey names a piece.
    /// </summary>
    private UserData_Equipment Piece => OwnedEquip(userEquipKey);

    public IEnumerator Init_Cor()
    {
        Instance = this;
        uiEnhanceClass.Init_Func();
        Deactivate_Func();
        yield return UI_Title_Manager.Instance.OnLoading_Cor(1);
    }

    public void Activate_Func(int userEquipKey)
    {
        groupObj.Shown = true;
        UI_Global_Manager.Instance.SetSibling_Func(true, Node);
        this.userEquipKey = userEquipKey;
        // The last opening may have been closed in the middle of a charge, so the effect is
        // stopped before the new piece is shown.
        chargePs.Stop_Func();
        StopResultEffects();
        SetLanguage_Func();
        Sync_Func(isFirst: true);
        // Opening the screen again while it is already open keeps the running routine instead of
        // starting a second one.
        stockCor ??= StartRoutine(Countdown.Forever_Cor(ShowStock));
    }

    public void Deactivate_Func()
    {
        stockCor?.Stop();
        stockCor = null;
        // Must come before the key is reset, because the notice carries userEquipKey.
        AnnounceResult();
        ReleaseIcons();
        (userEquipKey, successPer, btnState) = (-1, 0, BtnState.None);
        groupObj.Shown = false;
    }

    public void OnEnhance_Func()
    {
        blockerObj.Shown = true;
        chargePs.Play_Func();
        enhancePs.Play_Func();
        // The record changes now, but the screen keeps the old form until ShowEnhanced runs after
        // EnhanceSeconds. Its Sync_Func also lifts the blocker.
        User.equipment.SetEnhance_Func(userEquipKey);
        StartRoutine(Coroutine_C.Invoke_Cor(ShowEnhanced, EnhanceSeconds, isUnscaledTime: true));
    }

    public void CallBtn_Close_Func() => Deactivate_Func();

    public void CallBtn_TryUpgrade_Func()
    {
        if (btnState == BtnState.ReachedMaxLv)
        {
            Toast(UI_Toast_Manager.ToastType.MaxLv);
            return;
        }

        StopResultEffects();
        PlaySfx(SfxType.Equip_Upgrade_Try);
        // Enhancing skips the check of currency and scrolls, which applies to level upgrades
        // alone.
        if (btnState == BtnState.Enhancable) uiEnhanceClass.Activate_Func(userEquipKey);
        else if (CostsOf(Piece).Any(IsShortOf)) Toast(UI_Toast_Manager.ToastType.LackResource);
        else Roll();
    }

    public void CallPS_OnChargeEffDone_Func()
    {
        // The charge effect also plays for an enhancement, and closing the screen clears the flag.
        // In both cases there is no roll to reveal.
        if (!isResultUnshown) return;

        AnnounceResult();
        if (isResult) successPsArr.Play_Func();
        else failPs.Play_Func();
        PlaySfx(isResult ? SfxType.Equip_Upgrade_Success : SfxType.Equip_Upgrade_Fail);
        // Shows the new level or the grown bonus, and lifts the blocker for the next try.
        Sync_Func(isFirst: false);
        // The steps in Roll all pass isSave: false, so this one save covers cost and outcome
        // together.
        Saving.AtOnce();
    }

    private void Roll()
    {
        // Goes up before anything is spent, which also freezes ShowStock.
        blockerObj.Shown = true;
        chargePs.Play_Func();
        isResult = successPer.CheckRandom_Func();
        isResultUnshown = true;
        anim.Play_Func(isResult ? SuccessClip : FailClip);
        // Costs are spent before the level rises, because CostsOf reads the current level. After a
        // success from 4 to 5 it would return the price of level 5.
        foreach (var cost in CostsOf(Piece)) User.item.TryControlItem_Func(UserSystem_Manager.ValueControlType.Spend, cost, isSave: false);
        if (isResult) User.equipment.SetUpgradeSuccess_Func(userEquipKey, isCheckMaxLv: false, isSave: false, isNotify: false);
        else User.equipment.SetUpgradeFail_Func(userEquipKey, isSave: false);
    }

    /// <summary>Lets the screens behind show the new level, which would have given the outcome away.</summary>
    private void AnnounceResult()
    {
        // A failure leaves the level as it was, so there is nothing to tell the other screens.
        if (isResultUnshown && isResult) User.equipment.Notify_OnEquipLvChanged_Func(userEquipKey);
        isResultUnshown = false;
    }

    private void ShowEnhanced()
    {
        // The screen may have been closed during the delay, and then there is no piece to draw.
        if (!groupObj.Shown) return;

        successPsArr.Play_Func();
        Sync_Func(isFirst: true);
    }

    private void StopResultEffects()
    {
        successPsArr.Stop_Func();
        failPs.Stop_Func();
        enhancePs.Stop_Func();
    }
}
