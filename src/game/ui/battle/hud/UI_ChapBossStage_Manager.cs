/*
 * Shows a chapter boss fight in two stages. Activate_Func puts up the warning and starts two
 * timers, one that hides it and one that calls back to the caller. Activate_Hp_Func then
 * subscribes to the boss, whose events drive the health bar, while the caller feeds SetTimer_Func
 * with the time left. Deactivate_Func undoes all of it and readies the countdown for the next
 * fight.
 */
using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>The chapter boss's warning, then its health and the time limit, whose last seconds are counted down in the middle.</summary>
public sealed class UI_ChapBossStage_Manager : Component
{
    /// <summary>
    /// Higher than any time inside the countdown, so the first call below ten seconds always starts
    /// it.
    /// </summary>
    private const int DefaultRemainTime = 999999;
    private const float WarningSeconds = 1.5f, FightStartSeconds = 2, CountdownSeconds = 10;

    public static UI_ChapBossStage_Manager Instance = null!;

    public required Node groupObj, hpGroupObj, warningGroupObj;
    public required Label nameTxt, hpTMP, timerTMP, centerTimerTmp;
    public required Image hpImg, timerImg, portraitImg;
    public required ClipPlayer centerTimerAni;

    private WorldBoss_Script? chapBossClass;
    private int remainTime = DefaultRemainTime;

    public static string GetNameKey_Func(MonsterType monsterType) => $"BossName{monsterType}";

    public void Init_Func()
    {
        Instance = this;
        Deactivate_Func();
    }

    /// <param name="del">Called when the warning is over.</param>
    public void Activate_Func(MonsterType monsterType, Action del)
    {
        groupObj.Shown = true;
        Activate_Warning_Func(monsterType, del);
    }

    public void Activate_Warning_Func(MonsterType monsterType, Action del)
    {
        warningGroupObj.Shown = true;
        Data.monster.GetWorldBossData_Func(monsterType)?.SetChapBossWarningPortrait_Func(portraitImg);
        // Both timers start now and run side by side: the warning goes after 1.5 seconds and the
        // callback follows half a second later.
        StartRoutine(Coroutine_C.Invoke_Cor(Deactivate_Warning_Func, WarningSeconds));
        StartRoutine(Coroutine_C.Invoke_Cor(del, FightStartSeconds));
        PlaySfx(SoundDataTable.SfxType.BossIntro);
    }

    /// <summary>
    /// Only one boss is remembered for unsubscribing, so the previous one must have died or been
    /// dropped by Deactivate_Hp_Func first.
    /// </summary>
    public void Activate_Hp_Func(WorldBoss_Script chapBoss)
    {
        chapBossClass = chapBoss;
        chapBoss.Subscribe_HpChanged_Func(CallDel_SetHp_Func, isCallback: true);
        chapBoss.Subscribe_Death_Func(CallDel_Death_Func);
        nameTxt.SetLcz_Func(GetNameKey_Func(chapBoss.MonsterType));
        hpGroupObj.Shown = true;
    }

    public void SetTimer_Func(float time, float maxTime)
    {
        timerImg.FillAmount_Func(time, maxTime);
        timerTMP.Text = time.ToString_Func(time >= CountdownSeconds ? 1 : 2);
        // Lets one call through for each whole second. At 9.4 remainTime becomes 9 and the label
        // reads 10; 9.1 is stopped here; 8.9 sets 8 and reads 9. The last step, below one second,
        // reads 1.
        if (time >= CountdownSeconds || time >= remainTime) return;

        remainTime = Math.Max(0, (int)time);
        centerTimerAni.Node.Shown = true;
        centerTimerAni.Play_Func();
        centerTimerTmp.SetText_Func(remainTime + 1);
    }

    public void Deactivate_Warning_Func() => warningGroupObj.Shown = false;

    public void Deactivate_Hp_Func()
    {
        ForgetBoss();
        hpGroupObj.Shown = false;
    }

    public void Deactivate_Func()
    {
        // Comes first so that a callback still waiting from the warning cannot start a fight on a
        // closed screen.
        StopRoutines();
        Deactivate_Warning_Func();
        Deactivate_Hp_Func();
        // Left at its last low value, it would suppress the countdown of the next fight.
        remainTime = DefaultRemainTime;
        centerTimerAni.Node.Shown = groupObj.Shown = false;
    }

    private void CallDel_SetHp_Func(int hp, int maxHp)
    {
        hpImg.FillAmount_Func(hp, maxHp);
        // A blow beyond the remaining health can make it negative; the label then shows 0.
        hpTMP.SetText_Func(Math.Max(0, hp));
    }

    private void CallDel_Death_Func(IFieldSearchable target)
    {
        // Drops the subscriptions but leaves the health group on screen until Deactivate_Hp_Func.
        if (target == chapBossClass) ForgetBoss();
    }

    private void ForgetBoss()
    {
        // The handlers have to go before the field is cleared, as it is the only reference to the
        // boss. Without a boss this does nothing.
        chapBossClass?.Unsubscribe_HpChanged_Func(CallDel_SetHp_Func);
        chapBossClass?.Unsubscribe_Death_Func(CallDel_Death_Func);
        chapBossClass = null;
    }
}
