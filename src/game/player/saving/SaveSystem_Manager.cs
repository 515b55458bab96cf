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
    public bool TryGetUserData_Func(out UserData userData)
    {
        var stored = ReadBest();
        userData = stored ?? UserData.Initialize();
        if (stored is not null && RecordMigration.Apply(stored)) Save_Func();
        return stored is not null;
    }

    /// <summary>Gives up the record that was read for the backup's. False when there is no backup to play.</summary>
    public bool TryFallBack(string reason, ref UserData userData) =>
        ReadBackup().Record is not null && Preferences.TryFallBack(reason) && TryGetUserData_Func(out userData);

    /// <summary>Pays all that the player is owed, then writes: the process may not come back.</summary>
    public void OnApplicationHaveTrouble_Func()
    {
        if (!UserSystem_Manager.Instance.common.GetIsPrologueDone_Func() || Scenes.Active.Name != MaineSceneName) return;

        UserSystem_Manager.Instance.ledger.PayAll();
        Save_Func(isImmediately: true);
    }

    private static StoredRecord ReadBackup() => new(Preferences.GetOlder(SaveKey));

    private static UserData? ReadBest()
    {
        var stored = new StoredRecord(Preferences.Get(SaveKey));
        if (stored.FindReasonToPrefer(ReadBackup()) is { } reason) return Preferences.TryFallBack(reason) ? ReadBest() : null;
        if (stored.Flaws is [var flaw, ..]) Preferences.Store?.KeepCopies(flaw);
        return stored.Record;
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
}
