namespace Driftward.Game;

/// <summary>Owns the player's record. Every rule that changes it lives in one of the nested managers.</summary>
public sealed partial class UserSystem_Manager : Component
{
    public enum ValueControlType { None = -1, Earn = 0, Spend = 1 }

    /// <summary>In either pass the loading bar counts on a step for each of the larger nested managers.</summary>
    private const int LoadingSteps = 6;

    public static UserSystem_Manager Instance = null!;

    public readonly Common common = new();
    public readonly Hero hero = new();
    public readonly Stage stage = new();
    public readonly Idle idle = new();
    public readonly Item item = new();
    public readonly Ledger ledger = new();
    public readonly Shop shop = new();
    public readonly Battle battle = new();
    public readonly Quest quest = new();
    public readonly Log log = new();
    public readonly Pass pass = new();
    public readonly Tutorial tutorial = new();
    public readonly Monetization monetization = new();
    public readonly Equipment equipment = new();

    /// <summary>What a new player starts with; asked for once the tables are loaded.</summary>
    public required Func<TestUserData> defaultUserData;

    private readonly SetUserData testClass = new();
    private UserData? userData;

    private static UserData Record => Instance.userData ?? throw new InvalidOperationException("The player's record is not loaded yet.");

    private static DataBase_Manager Tables => DataBase_Manager.Instance;

    public IEnumerator Init_Cor(int layer) => layer switch
    {
        0 => Register_Cor(),
        1 => Load_Cor(),
        _ => Enumerable.Empty<object>().GetEnumerator(),
    };

    public string GetSaveUserData_Fun() => RecordJson.Write(ledger.AddedTo(Record));

    /// <summary>Earns one key of a dungeon.</summary>
    public bool Earn(StageType stageType, ElementalType elemType = ElementalType.None) =>
        item.TryControlItem_Func(ValueControlType.Earn, EnumChange.GetDungeonKeyItemType_Func(stageType, elemType), 1);

    /// <summary>Spends one key of a dungeon.</summary>
    public bool Spend(StageType stageType, ElementalType elemType = ElementalType.None) =>
        item.TryControlItem_Func(ValueControlType.Spend, EnumChange.GetDungeonKeyItemType_Func(stageType, elemType), 1);

    internal void CheckDates_Func() => new RecordDates(Record, TimeSystem_Manager.Now).Check();

    private static IEnumerator? LoadingStep() => UI_Title_Manager.Instance.OnLoading_Cor();

    private IEnumerator Register_Cor()
    {
        Instance = this;

        for (int i = 0; i < LoadingSteps; i++) yield return LoadingStep();
    }

    private IEnumerator Load_Cor()
    {
        Load();
        yield return LoadingStep();

        while (!TryBind()) Load();
        for (int i = 1; i < LoadingSteps; i++) yield return LoadingStep();
    }

    private void Load()
    {
        if (!SaveSystem_Manager.Instance.TryGetUserData_Func(out userData)) testClass.Init_Func(defaultUserData());
    }

    /// <returns>False when the record proved unusable, and the next best is to be loaded.</returns>
    private bool TryBind()
    {
        try { Bind(); }
        catch (Exception fault) when (fault is not StartupException)
        {
            if (!Preferences.TryFallBack(fault)) throw;
            return false;
        }

        return true;
    }

    /// <summary>Indexes the record in place of any earlier one, within a step, so that one that fails here is never written.</summary>
    private void Bind()
    {
        TimeSystem_Manager.CheckDates_Func();
        common.Init_Func();
        hero.Init_Func();
        item.Init_Func();
        stage.Init_Func();
        quest.Init_Func();
        pass.Init_Func();
        equipment.Init_Func();
        monetization.Init_Func();

        // A hero's power counts the piece it wears, so it has to wait for the equipment.
        foreach (var owned in hero.GetUserHeroDataAll_Func()) owned.SetPower_Func(isCalculating: true);
    }
}
