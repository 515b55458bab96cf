namespace Driftward.Game;

/// <summary>A candidate for a quest slot.</summary>
public sealed class QuestData : QuestRow
{
    public new readonly LogPeriod questPeriod;
    public new readonly LogType conditionLogType;

    /// <summary>Null for an action that cannot be narrowed down.</summary>
    public new readonly ParamData? param;

    public QuestData(string key) : base(key)
    {
        questPeriod = ReadEnum<LogPeriod>(nameof(questPeriod));
        conditionLogType = ReadEnum<LogType>(nameof(conditionLogType));
        param = conditionLogType switch
        {
            LogType.KillMonster => new ParamData_MonsterGrade(ReadOptionalEnum<MonsterGrade>(nameof(param))),
            LogType.GetHero_Grade => new ParamData_HeroGrade(ReadOptionalEnum<HeroGrade>(nameof(param))),
            LogType.GetHero_Elem or LogType.BattleWithHero_Elem or LogType.BattleWithHero2_Elem or LogType.BattleWithHero3_Elem
                or LogType.BattleWithHero4_Elem or LogType.UseHeroStone_Elem or LogType.EnterTower or LogType.ClearTower =>
                new ParamData_ElementalType(ReadOptionalEnum<ElementalType>(nameof(param))),
            LogType.BattleWithHero_Job or LogType.BattleWithHero2_Job or LogType.BattleWithHero3_Job =>
                new ParamData_HeroJob(ReadOptionalEnum<HeroJob>(nameof(param))),
            _ => null,
        };
    }

    public enum ParamType { None = 0, MonsterGrade = 1, ElementalType = 2, HeroJob = 3, HeroGrade = 4 }

    /// <summary>True when the quest has a parameter at all; it is handed out only when it is a <typeparamref name="T"/>.</summary>
    public bool TryGetParamData_Func<T>(out T? paramData) where T : ParamData
    {
        paramData = param as T;
        return param is not null;
    }

    /// <summary>Narrows down which actions count. The value None lets all count.</summary>
    public abstract record ParamData(ParamType GetParamType);

    public sealed record ParamData_MonsterGrade(MonsterGrade monsterGrade) : ParamData(ParamType.MonsterGrade);

    public sealed record ParamData_ElementalType(ElementalType elementalType) : ParamData(ParamType.ElementalType);

    public sealed record ParamData_HeroJob(HeroJob heroJob) : ParamData(ParamType.HeroJob);

    public sealed record ParamData_HeroGrade(HeroGrade heroGrade) : ParamData(ParamType.HeroGrade);
}
