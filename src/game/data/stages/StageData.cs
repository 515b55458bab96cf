namespace Driftward.Game;

/// <summary>A stage of the adventure: its fields, and what idling there pays.</summary>
public sealed class StageData : StageRow
{
    public new readonly StageIslandType stageIslandType;

    /// <summary>The chapter boss, or None.</summary>
    public new readonly MonsterType monsterType;

    public StageData(string key) : base(key)
    {
        stageIslandType = ReadEnum<StageIslandType>(nameof(stageIslandType));
        monsterType = ReadOptionalEnum<MonsterType>(nameof(monsterType));
    }

    public int FieldNum => levelDesignList.Count;

    /// <summary>Null past the last field.</summary>
    public MainLdData? GetMainLdData_Func(int stageFieldOrder) =>
        stageFieldOrder < FieldNum ? DataBase_Manager.Instance.levelDesign.GetMainLd_Func(levelDesignList[stageFieldOrder]) : null;
}
