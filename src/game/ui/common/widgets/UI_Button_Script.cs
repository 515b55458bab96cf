using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>Makes a button sink, spring back and sound, and optionally repeat its click while it is held.</summary>
public sealed class UI_Button_Script : Component
{
    /// <summary>These only spring on a click.</summary>
    public Node[] punchTargetTrfArr = [];

    public SoundDataTable.SfxType sfxType = SoundDataTable.SfxType.UI_Normal;
    public bool isContinuousBtn;

    /// <summary>The hint shown to a player who keeps tapping a button that could be held.</summary>
    public UI_Toast_Manager.ToastType _toastType;

    private Routine? continuousBtnCor;
    private int stackBtnCnt;

    public required Button btnClass
    {
        get;
        init
        {
            field = value;
            field.Pressed += OnPointerDown_Func;
            field.Released += OnPointerUp_Func;
            field.Tapped += () => OnPointerClick_Func(isInvokeBtn: false);
        }
    }

    /// <summary>These sink while pressed and spring on a click. Nothing else should scale them.</summary>
    public required Node[] punchTrfArr { get; init; }

    private static DataBase_Manager.UI Settings => Data.ui;

    // Built together on first use, while the nodes still have their resting scale.
    private Motions Tweens => field ??= BuildTweens();

    public void OnPointerDown_Func()
    {
        OnBtnTwn_Func();
        if (!isContinuousBtn || continuousBtnCor is { IsRunning: true }) return;
        continuousBtnCor = StartRoutine(ContinuousBtn_Cor());
        CountTap();
    }

    public void OnPointerUp_Func()
    {
        foreach (var tween in Tweens.ScaleDown) tween.PlayBackward();
        continuousBtnCor?.Stop();
        continuousBtnCor = null;
    }

    /// <param name="isInvokeBtn">Also runs the button's handlers, as if the player had tapped it.</param>
    public void OnPointerClick_Func(bool isInvokeBtn)
    {
        foreach (var tween in Tweens.Punch) tween.Restart();
        PlaySfx(sfxType);
        if (isInvokeBtn) btnClass.Invoke();
    }

    public void OnBtnTwn_Func()
    {
        foreach (var tween in Tweens.ScaleDown) tween.Restart();
    }

    private Motions BuildTweens()
    {
        const float Sunk = DataBase_Manager.UI.BtnTouchScaleDown;
        return new(
            [.. punchTrfArr.Select(node => Sink(node, 0, Sunk, DataBase_Manager.UI.BtnTouchScaleDownTime))],
            [.. punchTrfArr.Concat(punchTargetTrfArr)
                .Select(node => Sink(node, Sunk, 0, DataBase_Manager.UI.BtnPunchTime).Eased(Ease.OutElastic))]);
    }

    // On real time, since the buttons of the pause menu must move too.
    private static Tween Sink(Node node, float fromDepth, float toDepth, float duration)
    {
        var rest = node.LocalScale;
        return Tween.Value(fromDepth, toDepth, duration, depth => node.LocalScale = rest - new Vector2(depth)).InRealTime().Kept().Pause();
    }

    private void CountTap()
    {
        if (++stackBtnCnt < Settings.continuousBtn_stackCount)
        {
            Coroutine_C.Invoke_Func(() => stackBtnCnt = Math.Max(0, stackBtnCnt - 1), Settings.continuousBtn_StackDelay, true);
            return;
        }

        Toast(_toastType);
        stackBtnCnt = 0;
    }

    private IEnumerator ContinuousBtn_Cor()
    {
        float interval = Settings.continuousBtn_BeginDelay;
        yield return Coroutine_C.GetWaitForSeconds_Cor(interval);
        while (isContinuousBtn)
        {
            btnClass.Invoke();
            OnBtnTwn_Func();
            PlaySfx(sfxType);
            interval = Math.Max(interval - Settings.continuousBtn_DecreaseInterval, Settings.continuousBtn_MaxInterval);
            yield return Coroutine_C.GetWaitForSeconds_Cor(interval);
        }
    }

    private sealed record Motions(Tween[] ScaleDown, Tween[] Punch);
}
