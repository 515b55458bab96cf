using System.Text.Json;

namespace Driftward.Game;

/// <summary>Writes the player's record to the preferences and reads it back at start-up.</summary>
public sealed class SaveSystem_Manager : Component
{
    public const string SaveKey = "!B@r#u$m%w^i&k*";
    public const string MaineSceneName = UI_Title_Manager.MainSceneName;

    /// <summary>Seconds of real time between two deferred writes.</summary>
    private const float SaveInterval = 3;

    /// <summary>Seconds of real time between two warnings that the game cannot be saved.</summary>
    private const float WarningInterval = 30;

    public static SaveSystem_Manager Instance = null!;

    private ReserveSystem reserveSystem = null!;

    /// <summary>A stored record is played, and not a new one.</summary>
    public bool HasLoaded { get; private set; }

    public void Init_Func(int layer)
    {
        if (layer == 0)
        {
            Instance = this;
            reserveSystem = new ReserveSystem(SaveInterval, SaveImmediately_Func, this);
            Engine.PauseChanged += OnPauseChanged;
            Engine.Quitting += OnApplicationHaveTrouble_Func;
        }
        else if (layer == 1)
        {
            reserveSystem.Activate_Func();
            StartRoutine(WarnWhileFailing_Cor());
        }
    }

    public void Save_Func(bool isImmediately = false) => reserveSystem.OnReserve_Func(isImmediately);

    /// <summary>Writes the record as it stands at the end of this step, and so never in the middle of a deal.</summary>
    public void SaveImmediately_Func() => Preferences.Set(SaveKey, UserSystem_Manager.Instance.GetSaveUserData_Fun);

    /// <returns>False when nothing usable is stored, and the record is a new one.</returns>
    /// <exception cref="StartupException">
    /// The save or its backup is from a newer version, or whole and yet of no use to this one. Both stay as they are.
    /// </exception>
    public bool TryGetUserData_Func(out UserData userData)
    {
        if (Preferences.GetWhole(SaveKey).Any(IsFromNewerVersion))
            throw new StartupException("The save or its backup is from a newer version of Driftward. Update the game to play on.");

        Exception reason;
        do
        {
            try
            {
                userData = RecordJson.Read(Preferences.Get(SaveKey) ?? "", UserData.Initialize());
                bool isChanged = RecordMigration.Apply(userData);
                if (userData.haveHeroDataList.Count == 0) throw new JsonException("It has no hero.");
                if (isChanged) Save_Func();
                return HasLoaded = true;
            }
            catch (Exception fault) { reason = fault; }
        }
        while (Preferences.TryFallBack(reason));

        userData = UserData.Initialize();
        return HasLoaded = false;
    }

    /// <summary>Pays all that the player is owed, then writes: the process may not come back.</summary>
    public void OnApplicationHaveTrouble_Func()
    {
        if (!UserSystem_Manager.Instance.common.GetIsPrologueDone_Func() || Scenes.Active.Name != MaineSceneName) return;

        UserSystem_Manager.Instance.ledger.PayAll();
        Save_Func(isImmediately: true);
    }

    private static bool IsFromNewerVersion(string text)
    {
        try { return RecordJson.Read(text, new Header(0)).version > UserData.CurrentVersion; }
        catch (JsonException) { return false; }
    }

    private static IEnumerator WarnWhileFailing_Cor()
    {
        while (true)
        {
            // The title and the curtain cover toasts.
            while (!Preferences.IsFailing || UI_Title_Manager.Instance is not null || UI_Loading_Manager.Instance.IsActivate)
                yield return null;
            ScreenServices.Toast(UI_Toast_Manager.ToastType.SaveFail);
            yield return Coroutine_C.GetWaitForSeconds_Cor(WarningInterval, isUnscaledTime: true);
        }
    }

    private void OnPauseChanged(bool isPaused)
    {
        if (isPaused) OnApplicationHaveTrouble_Func();
    }

    /// <summary>What every version of a record begins with.</summary>
    private sealed class Header(int version)
    {
        public int version = version;
    }
}
