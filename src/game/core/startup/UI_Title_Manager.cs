/*
 * Runs the whole start-up as one routine, Init_Cor, which OnStart begins. It prepares the pop-ups,
 * gives the managers their first pass, loads the main scene, and then runs the hub's first pass,
 * the managers' second and the hub's second. In between it waits for the time server and, briefly,
 * for the shop and advertisement services. Steps add up in progressValue, which the bar shows as a
 * fraction of progressMaxValue. At the end Deactivate_Func hands over to the lobby, at once or
 * after the prologue.
 */
namespace Driftward.Game;

/// <summary>Boots the game behind the title's loading bar, then hands over to the prologue or the lobby.</summary>
public sealed class UI_Title_Manager : Component
{
    public const string TitleSceneName = "Title";
    public const string MainSceneName = "Main";

    private const float GameDataWeight = 2.376f;
    private const float ServiceWaitSeconds = 1;
    private const float PrologueDelay = 0.1f;

    /// <summary>Cleared at the hand-over; no loading step may be asked for after that.</summary>
    public static UI_Title_Manager Instance = null!;

    public required ClipPlayer titleAni;
    public required Clip idleAniClip;
    public required Label progressPerTmp;
    public required Image loadingBarImg;

    /// <summary>The weight of the main scene's load, as a multiple of <see cref="progressMaxValue"/>.</summary>
    public float sceneLoadingTimePer = 1;

    /// <summary>
    /// Set it to the total of all steps except the scene's load, whose share LoadMainScene_Cor adds
    /// to this field while running.
    /// </summary>
    public float progressMaxValue = 100;

    public required UI_Prologue_Manager uI_Prologue_Manager;
    public required UI_Loading_Manager uI_Loading_Manager;
    public required UI_SaveDamaged_Script uI_SaveDamaged_Script;
    public required UI_PrivacyPolicy_Script uI_PrivacyPolicy_Script;
    public required UI_IDFA_Script uI_IDFA_Script;
    public required UI_TimeServerFail_Script uI_TimeServerFail_Script;

    /// <summary>Developers' aids in the title scene, destroyed before anything else happens.</summary>
    public Node? testGroupObj;

    public Node[] destroyObjArrWhenOfficialVer = [];

    public required DataBase_Manager dataBase_Manager;
    public required UserSystem_Manager userSystem_Manager;
    public required PoolingSystem_Manager poolingSystem_Manager;
    public required LocalizationSystem_Manager localizationSystem_Manager;
    public required SoundSystem_Manager soundSystem_Manager;
    public required SaveSystem_Manager saveSystem_Manager;
    public required Attribution_Manager AttributionManager;
    public required InAppSystem_Manager inAppSystem_Manager;
    public required ADvertiseSystem_Manager advertiseSystem_Manager;
    public required LogSystem_Manager logSystem_Manager;

    private float progressValue;

    public IEnumerator Init_Cor()
    {
        // Set before any manager is initialised, because PoolingSystem_Manager and
        // GameSystem_Manager report their progress through it.
        Instance = this;
        Engine.Hurry = true;
        yield return PreparePopUps_Cor();
        yield return RegisterManagers_Cor();
        yield return LoadMainScene_Cor();

        // The hub is part of the main scene, so it can be found only after LoadMainScene_Cor has
        // finished.
        var gameSystem = Scenes.Find<GameSystem_Manager>()!;
        LogProgress(3);
        yield return gameSystem.Init_Cor(0);
        LogProgress(4);
        // Until the time server has answered or failed, no date in the record can be judged.
        yield return WaitWhile_Cor(() => Time.Network is { IsUndecided: true });
        yield return BindManagers_Cor();
        LogProgress(5);
        // The game goes on without services that are late.
        var deadline = Time.Real + ServiceWaitSeconds;
        // Ends as soon as both services are ready, or after one second of real time if either is
        // not.
        yield return WaitWhile_Cor(() => !(inAppSystem_Manager.IsInitialized() && advertiseSystem_Manager.IsInit) && Time.Real <= deadline);
        yield return gameSystem.Init_Cor(1);
        Engine.Hurry = false;
        LogProgress(6);
        yield return ShowNotices_Cor();

        // Set outright, because the steps counted so far need not add up to progressMaxValue.
        SetLoading_Func(1);
        LogProgress(7);
        // While the prologue is still to be played, the title and its Instance stay in place until
        // Deactivate_Func is called.
        if (userSystem_Manager.common.GetIsPrologueDone_Func())
            Deactivate_Func();
        else
            Coroutine_C.Invoke_Func(uI_Prologue_Manager.Activate_Func, PrologueDelay);
    }

    /// <summary>Moves the bar on. It gives no routine, so yielding the result waits one step.</summary>
    public IEnumerator? OnLoading_Cor(float step = 1)
    {
        progressValue += step;
        SetLoading_Func();
        return null;
    }

    /// <param name="per">The fraction to show; 0 stands for the progress made so far.</param>
    public void SetLoading_Func(float per = 0)
    {
        // With a progressValue of 50 and a maximum of 200, the label and the bar get 0.25. An
        // explicit fraction is shown without changing progressValue, so the next OnLoading_Cor
        // returns to the counted progress.
        if (per == 0)
            per = progressValue / progressMaxValue;
        progressPerTmp.Text = per.GetPercentStr_Func();
        loadingBarImg.Fill = per;
    }

    /// <summary>Hands over to the lobby behind the curtain, which the lobby opens again.</summary>
    public void Deactivate_Func() => uI_Loading_Manager.Activate_Func(false, () =>
    {
        uI_Prologue_Manager.Deactivate_Func();
        // Runs on Coroutine_C and not on this component, whose node is destroyed below while the
        // unloading may still be going on.
        Coroutine_C.StartCoroutine_Func(Deactivate_Cor(Scenes.Unload(TitleSceneName)));
        Instance = null!;
        TimeSystem_Manager.GameStart_Func();
        Node.Destroy();
    });

    public void CallAni_OpenDone_Func() => titleAni.Play_Func(idleAniClip);

    protected override void OnStart()
    {
        testGroupObj?.Destroy();
        foreach (var node in destroyObjArrWhenOfficialVer)
            node.Destroy();
        destroyObjArrWhenOfficialVer = [];
        StartRoutine(Init_Cor());
    }

    private static void LogProgress(int milestone) => Log.Info($"@ MainScene Load {milestone}");

    private static IEnumerator Deactivate_Cor(SceneOperation unload)
    {
        // The lobby is entered only once the title scene is gone, and the engine counts as
        // starting until that is done.
        while (!unload.IsDone)
            yield return null;
        Field_Lobby_Manager.Instance.EnterLobby_FromInit_Func();
        Engine.IsStarting = false;
    }

    private IEnumerator PreparePopUps_Cor()
    {
        // The notices are only prepared here; ShowNotices_Cor shows them after loading.
        yield return uI_Prologue_Manager.Init_Cor();
        yield return uI_Loading_Manager.Init_Cor();
        yield return uI_SaveDamaged_Script.Init_Cor();
        yield return uI_PrivacyPolicy_Script.Init_Cor();
        yield return uI_IDFA_Script.Init_Cor();
        yield return uI_TimeServerFail_Script.Init_Cor();
    }

    private IEnumerator RegisterManagers_Cor()
    {
        GameData.Load("gde_data");
        yield return OnLoading_Cor(GameDataWeight);

        TimeSystem_Manager.Init_Func();
        yield return dataBase_Manager.Init_Cor(0);
        yield return userSystem_Manager.Init_Cor(0);
        localizationSystem_Manager.Init_Func(0);
        // Moves the bar by five steps, one for each batch of pools in the first pass.
        yield return poolingSystem_Manager.Init_Cor(0);
        yield return OnLoading_Cor(0.1f);

        soundSystem_Manager.Init_Func(0);
        saveSystem_Manager.Init_Func(0);
        yield return OnLoading_Cor();

        yield return AttributionManager.Init_Cor();
        yield return inAppSystem_Manager.Init_Cor();
        yield return advertiseSystem_Manager.Init_Cor();
        yield return logSystem_Manager.Init_Cor(0);
    }

    private IEnumerator LoadMainScene_Cor()
    {
        var startValue = progressValue;
        var sceneProgressMaxValue = sceneLoadingTimePer * progressMaxValue;
        // The scene's share is added to the total before loading begins. With the default values
        // and a startValue of 10, the total becomes 200, and the bar runs from 10/200, or 5%, to
        // 110/200, or 55%, as the load's progress goes from 0 to 1.
        progressMaxValue += sceneProgressMaxValue;
        LogProgress(1);

        var load = Scenes.Load(MainSceneName);
        while (!load.IsDone)
        {
            yield return null;
            // Worked out afresh from startValue, since load.Progress is a running total and adding
            // it at each step would count it repeatedly. Reading it after the wait also picks up
            // the final progress before IsDone ends the loop.
            progressValue = startValue + sceneProgressMaxValue * load.Progress;
            SetLoading_Func();
        }

        LogProgress(2);
    }

    private IEnumerator BindManagers_Cor()
    {
        yield return dataBase_Manager.Init_Cor(1);
        yield return userSystem_Manager.Init_Cor(1);
        localizationSystem_Manager.Init_Func(1);
        saveSystem_Manager.Init_Func(1);
        // Must follow the user system's second pass, as it reads the player's sound switches.
        soundSystem_Manager.Init_Func(1);
        yield return poolingSystem_Manager.Init_Cor(1);
        yield return logSystem_Manager.Init_Cor(1);
    }

    /// <summary>Hurried steps would keep a core busy, and use up a deadline in no time.</summary>
    private IEnumerator WaitWhile_Cor(Func<bool> isWaiting)
    {
        Engine.Hurry = false;
        while (isWaiting()) yield return OnLoading_Cor(0.01f);
        // Left on whatever it was before, so this routine belongs only in the hurried part of
        // Init_Cor, which turns it off after the last pass.
        Engine.Hurry = true;
    }

    private IEnumerator ShowNotices_Cor()
    {
        // Holds the bar just short of full while the notices are shown one after another, each
        // waiting for the one before.
        SetLoading_Func(0.99f);
        yield return uI_SaveDamaged_Script.Activate_Cor();
        yield return uI_PrivacyPolicy_Script.Actiavte_Cor();
        yield return uI_IDFA_Script.Activate_Cor();
        yield return uI_TimeServerFail_Script.Actiavte_Cor();
    }
}
