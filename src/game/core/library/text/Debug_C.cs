/*
 * Prefixes each log line with the name of its category and passes it to Log at the matching level.
 * The category only labels the line: nothing here filters by it, so Log_Func("x") writes "Common :
 * x".
 */
namespace Driftward.Game;

/// <summary>Writes developer log lines under a category.</summary>
public static class Debug_C
{
    public const string Colon = " : ";

    [Flags]
    public enum PrintLogType
    {
        /// <summary>
        /// Single categories take one bit each, starting at bit 1, so that they can be combined.
        /// </summary>
        None = 0,
        Common = 1 << 1,
        Evolute = 1 << 2,
        InfiniteTower = 1 << 3,
        SaveSystem = 1 << 4,
        Ingame_HeroSkill = 1 << 5,
        Gacha = 1 << 6,
        Shop = 1 << 7,
        HeroStone = 1 << 8,
        Toast = 1 << 9,
        Ingame_Abnormal = 1 << 10,
        Ingame_WorldBoss = 1 << 11,
        Loading_UserData = 1 << 12,
        Log = 1 << 13,
        Quest = 1 << 14,
        Tutorial = 1 << 15,
        Log_Analytics = 1 << 16,
        Alarm = 1 << 17,
        LackWealthLogic = 1 << 18,
        BattlePass = 1 << 19,
        Equip_Option = 1 << 20,
        UI_Grid = 1 << 21,
        UI_RewardPopUp = 1 << 22,
        LevelDesign = 1 << 23,
        UI_FrontPackage = 1 << 24,
        Pooling = 1 << 25,
        ShopDiaMine = 1 << 26,
        VictoryAD = 1 << 27,
        Layer_Ingame = Ingame_HeroSkill | Ingame_Abnormal | Ingame_WorldBoss,
        /// <summary>
        /// Has the same number as Loading_UserData, as Layer_UI has with UI_Grid, so the name that
        /// such a line prints may be either one.
        /// </summary>
        Layer_Loading = Loading_UserData,
        Layer_LogAndQuest = Log | Quest,
        Layer_UI = UI_Grid,
        /// <summary>
        /// Sets every bit, including those that no category uses.
        /// </summary>
        All = -1,
    }

    public static void Log_Func(string text, PrintLogType logType = PrintLogType.Common) => Log.Info(logType + Colon + text);

    public static void Warning_Func(string text, PrintLogType logType = PrintLogType.Common) => Log.Warning(logType + Colon + text);

    public static void Error_Func(string text, PrintLogType logType = PrintLogType.Common) => Log.Error(logType + Colon + text);
}
