using System.Text.Json;

namespace Driftward.Game;

/// <summary>Writes the player's record to the preferences and reads it back at start-up.</summary>
public sealed class SaveSystem_Manager : Component
{
    public const string SaveKey = "!B@r#u$m%w^i&k*";
    public const string MaineSceneName = UI_Title_Manager.MainSceneName;

    /// <summary>Seconds of real time between two deferred writes.</summary>
    private const float SaveInterval = 3;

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
        }
    }

    public void Save_Func(bool isImmediately = false) => reserveSystem.OnReserve_Func(isImmediately);

    /// <summary>Writes the record as it stands at the end of this step, and so never in the middle of a deal.</summary>
    public void SaveImmediately_Func() => Preferences.Set(SaveKey, UserSystem_Manager.Instance.GetSaveUserData_Fun);

    /// <returns>False when nothing usable is stored, and the record is a new one.</returns>
    public bool TryGetUserData_Func(out UserData userData)
    {
        var stored = ReadNewestUsable();
        userData = stored ?? UserData.Initialize();
        if (stored is not null && RecordMigration.Apply(stored)) Save_Func();
        return stored is not null;
    }

    /// <summary>Grants whatever the player has been shown but not yet given, then writes: the process may not come back.</summary>
    public void OnApplicationHaveTrouble_Func()
    {
        if (!UserSystem_Manager.Instance.common.GetIsPrologueDone_Func() || Scenes.Active.Name != MaineSceneName) return;

        UserSystem_Manager.Instance.ledger.PayAll();
        Save_Func(isImmediately: true);
    }

    private static UserData? ReadNewestUsable()
    {
        while (true)
        {
            try
            {
                return Parse(Preferences.Get(SaveKey));
            }
            catch (JsonException problem)
            {
                if (!Preferences.TryFallBack(problem.Message)) return null;
            }
        }
    }

    private static UserData Parse(string? text)
    {
        if (string.IsNullOrEmpty(text)) throw new JsonException("It holds no record.");

        var record = RecordJson.Read(text, UserData.Initialize());
        return record.FindDamage() is { } damage ? throw new JsonException(damage) : record;
    }

    private void OnPauseChanged(bool isPaused)
    {
        if (isPaused) OnApplicationHaveTrouble_Func();
    }
}
