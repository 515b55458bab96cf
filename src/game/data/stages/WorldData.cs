namespace Driftward.Game;

/// <summary>A world: a run of stages that ends with a chapter boss.</summary>
public sealed class WorldData : WorldRow
{
    public new readonly WorldType worldType;
    public new readonly IslandPathType islandPathType;
    public new readonly MonsterType monsterType;

    public WorldData(string key) : base(key)
    {
        worldType = ReadEnum<WorldType>(nameof(worldType));
        islandPathType = ReadEnum<IslandPathType>(nameof(islandPathType));
        monsterType = ReadEnum<MonsterType>(nameof(monsterType));
    }

    public int StageNum => stageIdList.Count;

    /// <summary>An index past the end gives the last stage.</summary>
    public StageData GetStageData_Func(int stageID) =>
        DataBase_Manager.Instance.stage.GetStageData_Func(stageIdList[Math.Min(stageID, StageNum - 1)]);

    public int GetStageDataID_Func(string stageKey) => stageIdList.IndexOf(stageKey);

    public string GetWorldName_Func(LanguageType languageType = LanguageType.None) =>
        LocalizationSystem_Manager.Instance.GetLcz_Func(nameLcz, languageType);

    /// <summary>Such as "Sprout Shoals 3".</summary>
    public string GetStageTitle_Func(int stageID) => $"{GetWorldName_Func()} {stageID + 1}";

    public MonsterType GetWorldBossType_Func() => monsterType;
}
