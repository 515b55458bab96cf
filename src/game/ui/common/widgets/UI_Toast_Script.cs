/*
 * Carries one pooled message from spawn to return. Actiavte_Func takes a toast from the pool and
 * fills it, but the wait begins only when CallAni_ShowDone_Func is called. After the wait
 * PlayHideAni_Func tells the animator to leave, and CallAni_HideDone_Func gives the toast back
 * through Deactivate_Func. Activate_Func must come before the wait, because it sets the duration
 * that the wait reads.
 */
using static Driftward.Game.ScreenServices;
using static Driftward.Game.UI_Toast_Manager;

namespace Driftward.Game;

/// <summary>One message on screen. It stays longer the longer its text is, and then returns itself to its pool.</summary>
public sealed class UI_Toast_Script : Component, IPooler
{
    public required TwoStateAnimator animator;
    public required Label contentTmp;

    /// <summary>
    /// Set anew by each Activate_Func, as a pooled toast carries one text after another.
    /// </summary>
    private float duration;

    public static UI_Toast_Script Actiavte_Func(ToastType toastType, string? value)
    {
        var toast = PoolingSystem_Manager.Instance.Spawn_Func<UI_Toast_Script>(PoolingType.UI_Toast)!;
        toast.Activate_Func(toastType, value);
        return toast;
    }

    void IPooler.InitializedByPoolingSystem() => Init_Func();

    public void Init_Func()
    {
        // Only the width is reset here; the height keeps the value it had.
        Node.SizeDelta = Node.SizeDelta with { X = 0 };
        Node.Offset = Vector2.Zero;
        Node.SetScale_Func(1);
        // Hides the toast without returning it: the pool is still setting it up, so there is
        // nothing to give back.
        Deactivate_Func(isInit: true);
    }

    public void Activate_Func(ToastType toastType, string? value)
    {
        Node.Shown = true;
        // The newest toast is drawn over older ones that are still on screen.
        Node.BringToFront();
        // The text has to be set before the duration, which is measured on the finished,
        // translated text with its value filled in.
        contentTmp.Text = Lcz.Format(LczKeyOf(toastType), value);
        var ui = Data.ui;
        // With a default of 1 and an addition of 0.05, for example, a text of 20 characters stays
        // for 1 + 0.05 * 20 = 2. The same message can thus stay longer in one language than in
        // another.
        duration = ui.toastDefaultDuration + ui.toastAdditionDuration * contentTmp.Text.Length;
    }

    public void Deactivate_Func(bool isInit = false)
    {
        if (!isInit) PoolingSystem_Manager.Instance.Despawn_Func(PoolingType.UI_Toast, this);
        Node.Shown = false;
    }

    public void PlayHideAni_Func() => animator.Leave();

    /// <summary>
    /// The time counts from the end of the entrance, so the entrance does not eat into the reading
    /// time.
    /// </summary>
    public void CallAni_ShowDone_Func() => Coroutine_C.Invoke_Func(PlayHideAni_Func, duration, true);

    public void CallAni_HideDone_Func() => Deactivate_Func();

    /// <summary>
    /// Some types share a text, such as MaxLv and NeedEvolute, so a text cannot be traced back to
    /// one type. The last arm throws for None and for any value without an entry.
    /// </summary>
    private static string LczKeyOf(ToastType toastType) => toastType switch
    {
        ToastType.LackResource => GameDataKeys.Localize_ToastLackResource,
        ToastType.SelectDone => GameDataKeys.Localize_ToastSelectDone,
        ToastType.Updating => GameDataKeys.Localize_ToastUpdating,
        ToastType.MaxLv or ToastType.NeedEvolute => GameDataKeys.Localize_UIHeroInfoMaxLevel,
        ToastType.LackDia => GameDataKeys.Localize_ToastLackDiamond,
        ToastType.AlreadyPurhcased => GameDataKeys.Localize_ToastAlreadyPurchased,
        ToastType.AlreadyCollect or ToastType.BattlePass_AlreadyCollected => GameDataKeys.Localize_ToastAlreadyCollected,
        ToastType.PurchaseFail => GameDataKeys.Localize_ToastPruchaseFail,
        ToastType.PurchaseDone => GameDataKeys.Localize_ToastPruchaseSuccess,
        ToastType.RestoreSuccess => GameDataKeys.Localize_ToastRestoreSuccess,
        ToastType.RestoreFail => GameDataKeys.Localize_ToastRestoreFail,
        ToastType.ADNotReady => GameDataKeys.Localize_ToastRVnotReady,
        ToastType.ChanceDone or ToastType.TimeWarp_CollectDone => GameDataKeys.Localize_ToastChanceDone,
        ToastType.SaveFail => GameDataKeys.Localize_ToastSaveFail,
        ToastType.NotDeploiedHeroes => GameDataKeys.Localize_ToastNotDeployedHeroes,
        ToastType.SameHeroDeploied => GameDataKeys.Localize_ToastSameHeroDeploied,
        ToastType.FullDeploiedHeroes => GameDataKeys.Localize_ToastFullDeploiedHeroes,
        ToastType.LackHero => GameDataKeys.Localize_ToastLackHero,
        ToastType.WrongEvolutionIngredient => GameDataKeys.Localize_ToastWrongEvolutionIngredient,
        ToastType.FullEvolutionIngredient => GameDataKeys.Localize_ToastFullEvolutionIngredient,
        ToastType.LackQuantity => GameDataKeys.Localize_ToastLockQuantity,
        ToastType.ChooseQuantity => GameDataKeys.Localize_ToastChooseQuantity,
        ToastType.UnlockContentCondition => GameDataKeys.Localize_ToastUnlockContentCondition,
        ToastType.UnlockStageCondition => GameDataKeys.Localize_ToastUnlockStage,
        ToastType.OnPressGuide_HeroLvUp => GameDataKeys.Localize_ToastHeroLVUP_PushGuide,
        ToastType.LockUI => GameDataKeys.Localize_ToastLockUI,
        ToastType.BattlePass_LackLv => GameDataKeys.Localize_ToastLackBattlePassLv,
        ToastType.BattlePass_RewardUnlock => GameDataKeys.Localize_ToastRewardUnlock,
        ToastType.BattlePass_MaxLv => GameDataKeys.Localize_ToastMaxBattlePassLv,
        ToastType.HeroSlotFull => GameDataKeys.Localize_ToastHeroSlotFull,
        ToastType.HeroSlotUp => GameDataKeys.Localize_ToastHeroSlotLVUP,
        ToastType.WaitPlay => GameDataKeys.Localize_ToastWaitPlay,
        ToastType.EquipUpgrade_Success => GameDataKeys.Localize_ToastEquipUpgradeSuccess,
        ToastType.EquipUpgrade_Fail => GameDataKeys.Localize_ToastEquipUpgradeFail,
        ToastType.Equip_NotEnoughGrade => GameDataKeys.Localize_ToastNotEnoughHeroGrade,
        ToastType.EquipDungeon_TryEnterLockDungeon => GameDataKeys.Localize_ToastEquipDungeonLock,
        _ => throw new ArgumentOutOfRangeException(nameof(toastType), toastType, "This toast has no text."),
    };
}
