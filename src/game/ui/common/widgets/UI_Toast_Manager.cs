/*
 * Takes a message type from a caller and hands it to UI_Toast_Script, which spawns the toast and
 * looks up its text.
 */
namespace Driftward.Game;

/// <summary>Shows short messages over every screen.</summary>
public sealed class UI_Toast_Manager : Component
{
    public static UI_Toast_Manager Instance = null!;

    public required Node elemGroupTrf;

    /// <summary>
    /// Each value but None needs an entry in UI_Toast_Script.LczKeyOf, which throws for a type
    /// without one. A new value added only here would compile, and then fail when its toast is
    /// shown.
    /// </summary>
    public enum ToastType
    {
        None = 0,
        LackResource = 10000,
        SelectDone = 10010,
        Updating = 10020,
        MaxLv = 10030,
        NeedEvolute = 10040,
        LackDia = 10050,
        AlreadyPurhcased = 10060,
        AlreadyCollect = 10070,
        PurchaseFail = 10080,
        PurchaseDone = 10090,
        RestoreSuccess = 10100,
        RestoreFail = 10110,
        ADNotReady = 10120,
        ChanceDone = 10130,
        SaveFail = 10140,
        NotDeploiedHeroes = 20000,
        SameHeroDeploied = 20010,
        FullDeploiedHeroes = 20020,
        LackHero = 30000,
        WrongEvolutionIngredient = 30010,
        FullEvolutionIngredient = 30020,
        LackQuantity = 40000,
        ChooseQuantity = 40010,
        UnlockContentCondition = 50000,
        UnlockStageCondition = 50001,
        OnPressGuide_HeroLvUp = 50010,
        LockUI = 50020,
        BattlePass_AlreadyCollected = 60000,
        BattlePass_LackLv = 60010,
        BattlePass_RewardUnlock = 60020,
        BattlePass_MaxLv = 60030,
        TimeWarp_CollectDone = 80000,
        HeroSlotFull = 90000,
        HeroSlotUp = 90010,
        WaitPlay = 100000,
        EquipUpgrade_Success = 110000,
        EquipUpgrade_Fail = 110010,
        Equip_NotEnoughGrade = 110020,
        EquipDungeon_TryEnterLockDungeon = 120000,
    }

    /// <param name="value">Fills the placeholder of a text that has one: the world or the stage that unlocks something.</param>
    public void OnToast_Func(ToastType toastType, string? value = null)
    {
        // None has to stop here, since LczKeyOf has no text for it. It is also the enum's default,
        // so passing on a ToastType field that was left unset shows nothing.
        if (toastType != ToastType.None) UI_Toast_Script.Actiavte_Func(toastType, value);
    }
}
