using static Driftward.Game.ScreenServices;

namespace Driftward.Game;

/// <summary>The curtain behind which one field or scene is swapped for the next.</summary>
public sealed class UI_Loading_Manager : Component
{
    public static UI_Loading_Manager Instance = null!;

    public required Node dontDestroyObj, groupObj;
    public required ClipPlayer transitionAnim;
    public required Clip openClip, closeClip;
    public required Label loadingTmp;

    private Action? openDoneCallback, closeDoneCallback;
    private bool isCloseStartCallSelf;

    public enum LoadingType { None = 0, Full = 10, Mini = 20 }

    /// <summary>How the curtain was opened last.</summary>
    public LoadingType loadingType { get; private set; }

    public bool IsActivate => groupObj.Shown;

    public IEnumerator Init_Cor()
    {
        Instance = this;
        Scenes.Keep(dontDestroyObj);
        Deactivate_Func();
        yield return UI_Title_Manager.Instance.OnLoading_Cor(.1f);
    }

    /// <summary>Covers the screen. While the curtain is up already the call is dropped, callback and all.</summary>
    /// <param name="isCloseStartCallSelf">Uncovers the screen again right after the callback.</param>
    public void Activate_Func(bool isCloseStartCallSelf, Action? openDoneCallback)
    {
        if (groupObj.Shown) return;
        groupObj.Shown = true;
        (this.isCloseStartCallSelf, this.openDoneCallback, loadingType) = (isCloseStartCallSelf, openDoneCallback, LoadingType.Full);
        transitionAnim.Play(openClip);
        loadingTmp.Text = Texts.GetLcz_LoadingTxt_Func();
    }

    public void ActivateMini_Func()
    {
        if (!groupObj.Shown) (groupObj.Shown, loadingType) = (true, LoadingType.Mini);
    }

    public void OnLoadingClose_Func(Action? closeDoneCallback = null)
    {
        this.closeDoneCallback = closeDoneCallback;
        transitionAnim.Play(closeClip);
    }

    public void Deactivate_Func()
    {
        openDoneCallback = closeDoneCallback = null;
        groupObj.Shown = false;
    }

    public void CallAni_OpenDone_Func()
    {
        // In the background, so that the curtain keeps moving.
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
        openDoneCallback?.Invoke();
        if (isCloseStartCallSelf) OnLoadingClose_Func();
    }

    public void CallAni_CloseDone_Func()
    {
        closeDoneCallback?.Invoke();
        Deactivate_Func();
    }
}
