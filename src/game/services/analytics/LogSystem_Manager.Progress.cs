/*
 * Sends the events that mark progress, such as stages, dungeons, heroes, tutorials, play time and
 * days of return. Many names are built from a number or an enum value, so a change to the format
 * or to the enum's names changes the event. Methods that take defaultParamArr let the caller share
 * one reading among several events. Apart from the play time queue, nothing here remembers what
 * was sent, so a repeated call sends the event again.
 */
using MineGrade = Driftward.Game.UI_ShopElem_DiaMineElem_Script.MineGrade;

namespace Driftward.Game;

// The events of the player's progress. Indices count from 0, the numbers in the names from 1.
public sealed partial class LogSystem_Manager
{
    private const int RetentionMax = 14;
    private const int CheckStageMax = 30;

    public void SetEnterStage_Func(int stageIndex)
    {
        // Limits the numbered events to the first stages: index 29 sends Game_StageTry_30, index
        // 30 sends nothing.
        if (stageIndex < CheckStageMax)
            SetLog_Func($"Game_StageTry_{stageIndex + 1:00}", true);
    }

    public void SetClearStage_Func(int stageIndex, AnalyticsParameter[] defaultParamArr)
    {
        // From index 30 on, only the general event below is sent.
        if (stageIndex < CheckStageMax)
            SetLog_Func($"Game_StageClear_{stageIndex + 1:00}", defaultParamArr);
        SetLog_Func(GameDataKeys.LogEvent_Game_StageClear_ALL, defaultParamArr);
    }

    public void SetClearWold_Func(int worldIndex, AnalyticsParameter[] defaultParamArr) =>
        SetLog_Func($"Game_WorldClear_{worldIndex + 1:000}", defaultParamArr);

    public void SetClearTower_Func(ElementalType element, int floor) =>
        SetLog_Func($"Game_{element}Tower_FirstClear", true, new AnalyticsParameter("Param_Tower_Floor", floor));

    public void SetClearEquipDungeon_Func(int floorIndex, bool isNewRecord)
    {
        var defaults = GetDefaultParamArr_Func();
        // The parameter keeps the index from 0, while the name of the record event counts from 1:
        // index 4 sends EquipDungeon_Floor 4 and Game_EquipDungeonFirstClear_5.
        SetLog_Func(GameDataKeys.LogEvent_Game_EquipDungeonClear, defaults, new AnalyticsParameter("EquipDungeon_Floor", floorIndex));
        if (isNewRecord)
            SetLog_Func($"Game_EquipDungeonFirstClear_{floorIndex + 1}", defaults);
    }

    public void SetHeroEnterBattle_Func(HeroType heroType, AnalyticsParameter[] defaultParamArr) =>
        SetLog_Func($"Game_HeroBattle_{heroType}", defaultParamArr);

    public void SetEnterBattle_Func(AnalyticsParameter[] defaultParamArr) =>
        SetLog_Func(GameDataKeys.LogEvent_Game_HeroBattle_ALL, defaultParamArr);

    /// <summary>Sends one milestone at most; others that have been passed follow on later calls.</summary>
    public void SetPlayTimeMin_Func(int totalMinutes)
    {
        // Peeks first, so a milestone leaves the queue only once it is reached. With 5 and 10
        // waiting, a call at 12 minutes sends 005 and the next call 010. Until Init_Cor has filled
        // the queue at layer 1, nothing is sent.
        if (playTimeList.TryPeek(out var milestone) && totalMinutes >= milestone)
            SetLog_Func($"Game_PlayTimeMinute_{playTimeList.Dequeue():000}", true);
    }

    public void SetRetention_Func(int playDay)
    {
        // Day 14 still sends Game_RetentionDay_14, day 15 sends nothing.
        if (playDay <= RetentionMax)
            SetLog_Func($"Game_RetentionDay_{playDay:00}", true);
    }

    public void SetPrologueStart_Func() => SetLog_Func(GameDataKeys.LogEvent_Prologue_Start);

    public void SetPrologueEnd_Func() => SetLog_Func(GameDataKeys.LogEvent_Prologue_End);

    public void SetUnlockHero_Func(int heroCount, HeroType heroType)
    {
        var defaults = GetDefaultParamArr_Func();
        SetLog_Func($"Game_HeroCollection_{heroCount:00}", defaults);
        SetLog_Func($"Game_HeroGet_{heroType}", defaults);
        SetLog_Func(GameDataKeys.LogEvent_Game_HeroGet_ALL, defaults);
    }

    public void SetHighestHeroGrade_Func(HeroGrade heroGrade, AnalyticsParameter[] defaultParamArr) =>
        SetLog_Func($"Game_HeroGrade_{heroGrade}", defaultParamArr);

    public void SetTuto_BeginFirst_Func() => SetLog_Func(GameDataKeys.LogEvent_Tutorial_Start, true);

    public void SetTuto_Clear_Func(string groupID) => SetLog_Func($"Tutorial_Clear_{groupID}", true);

    public void SetAddEquip_Func(HeroGrade grade) => SetLog_Func($"Game_GetEquip_{grade}", true);

    /// <summary>
    /// A grade other than these two gives the empty name, so SetLog_Func logs an error and sends
    /// nothing.
    /// </summary>
    public void SetTakeDiaMine_Func(MineGrade mineGrade, int passDays) => SetLog_Func(
        mineGrade is MineGrade.Normal or MineGrade.Premium ? $"Game_DiaMine_{mineGrade}" : "",
        true,
        new AnalyticsParameter("DiaMine_Day", passDays));
}
