/*
 * Turns enumeration members into zero-based indices and back by their position in small ordered
 * tables, and maps some enumerations onto others with switches. Most GetEnumID_Func overloads
 * search a table through IndexOf, and the reverse methods read one through ValueAt; both report a
 * miss through Unlisted, which logs it and passes a fallback on. A table's order is thus the
 * numbering callers see, so reordering it or inserting into it changes their indices. Languages
 * are the exception: their index is the member's own number, and a miss falls back to English.
 */
using System.Globalization;

namespace Driftward.Game;

/// <summary>
/// The fixed conversions between the game's enumerations and array indices.
/// A value outside a table logs an error and gives -1 or None.
/// </summary>
public static partial class EnumChange
{
    /// <summary>
    /// Besides setting the grade indices 0 to 4, this order serves GetGradeType_Func, which reads
    /// it at tier - 1.
    /// </summary>
    private static readonly HeroGrade[] BaseGrades = [HeroGrade.Normal, HeroGrade.Rare, HeroGrade.Epic, HeroGrade.Legend, HeroGrade.Myth];
    /// <summary>
    /// Puts after each base grade the member numbered one higher, its plus grade, which makes ten
    /// entries: Rare is at 2 and its plus grade at 3. The enumeration must keep each pair adjacent,
    /// and this field must stay below BaseGrades, because static initialisers run in textual order
    /// and would find it null.
    /// </summary>
    private static readonly HeroGrade[] DetailGrades = [.. BaseGrades.SelectMany(grade => new[] { grade, grade + 1 })];
    private static readonly MonsterGrade[] MonsterGrades = [MonsterGrade.Normal, MonsterGrade.Boss, MonsterGrade.ChapBoss];
    private static readonly WorldType[] Worlds = [WorldType.Grass, WorldType.Desert, WorldType.Snow, WorldType.Volcano];
    private static readonly ElementalType[] Elements = [ElementalType.Fire, ElementalType.Ice, ElementalType.Grass];
    private static readonly HeroJob[] Jobs = [HeroJob.Melee, HeroJob.Ranged, HeroJob.Tank, HeroJob.Support];
    private static readonly LogPeriod[] Periods = [LogPeriod.Daily, LogPeriod.Weekly, LogPeriod.Achieve];
    private static readonly QuestState[] QuestStates = [QuestState.Progress, QuestState.Reward, QuestState.Collected];

    private static readonly UI_ShopElem_DiaMineElem_Script.MineGrade[] MineGrades =
        [UI_ShopElem_DiaMineElem_Script.MineGrade.Normal, UI_ShopElem_DiaMineElem_Script.MineGrade.Premium];

    /// <summary>A plus grade shares its base grade's index.</summary>
    public static int GetEnumID_Func(HeroGrade heroGrade) => GetHeroGradeDetailID_Func(heroGrade) is var id and >= 0 ? id / 2 : -1;

    /// <summary>
    /// Takes the halved index, so a plus is lost on the way there and back: Rare's plus grade has
    /// detail index 3, 3 / 2 = 1, and 1 gives plain Rare.
    /// </summary>
    public static HeroGrade GetHeroGrade_Func(int heroGradeID) => ValueAt(BaseGrades, heroGradeID, "_heroGradeID : ");

    public static int GetHeroGradeDetailID_Func(HeroGrade heroGrade) => IndexOf(DetailGrades, heroGrade, "_heroGrade : ");

    public static HeroGrade GetHeroGradeDetail_Func(int heroGradeDetailID) =>
        ValueAt(DetailGrades, heroGradeDetailID, "_heroGradeDetailID : ");

    public static int GetEnumID_Func(MonsterGrade grade) => IndexOf(MonsterGrades, grade, "_grade : ");

    public static int GetEnumID_Func(WorldType worldType) => IndexOf(Worlds, worldType, "? : ");

    /// <summary>
    /// Desert and Volcano share Fire, so an element doesn't identify its world. World and element
    /// indices differ too: Grass is 0 among the worlds but 2 among the elements.
    /// </summary>
    public static ElementalType GetElementalType_Func(WorldType worldType) => worldType switch
    {
        WorldType.Grass => ElementalType.Grass,
        WorldType.Desert or WorldType.Volcano => ElementalType.Fire,
        WorldType.Snow => ElementalType.Ice,
        _ => Unlisted("_worldType : ", worldType, ElementalType.None),
    };

    public static int GetEnumID_Func(ElementalType elementalType) => IndexOf(Elements, elementalType, "_elementalType : ");

    public static ElementalType GetElementalType_Func(int elementalID) => ValueAt(Elements, elementalID, "_elementalID : ");

    public static int GetEnumID_Func(HeroJob heroJob) => IndexOf(Jobs, heroJob, "_heroJob : ");

    public static HeroJob GetHeroJob_Func(int jobID) => ValueAt(Jobs, jobID, "_jobID : ");

    public static int GetEnumID_Func(LogPeriod logPeriod) => IndexOf(Periods, logPeriod, "_logPeriod : ");

    public static int GetEnumID_Func(QuestState questState) => IndexOf(QuestStates, questState, "_questState : ");

    public static int GetEnumID_Func(UI_ShopElem_DiaMineElem_Script.MineGrade elemGrade) => IndexOf(MineGrades, elemGrade, "_elemGrade : ");

    /// <summary>
    /// The cast accepts any number, so IsKnown has to check it; 0 is refused even where the
    /// enumeration declares it.
    /// </summary>
    public static LanguageType GetLanguageType_Func(int id) =>
        ((LanguageType)id).IsKnown() ? (LanguageType)id : Unlisted("_id : ", id, LanguageType.English);

    /// <summary>
    /// An unknown language gives English's number, not the -1 of the table lookups.
    /// </summary>
    public static int GetEnumID_Func(LanguageType languageType) =>
        (int)(languageType.IsKnown() ? languageType : Unlisted("_languageType : ", languageType, LanguageType.English));

    /// <summary>The game language for a device's language; English where the game has no translation.</summary>
    public static LanguageType GetCustomLanguageType_Func(CultureInfo deviceLanguage) => deviceLanguage.TwoLetterISOLanguageName switch
    {
        "fr" => LanguageType.Fr,
        "de" => LanguageType.De,
        "ja" => LanguageType.Japanese,
        "ko" => LanguageType.Korea,
        "pt" => LanguageType.Pt,
        "ru" => LanguageType.Ru,
        "es" => LanguageType.Es,
        "zh" when IsTraditionalChinese(deviceLanguage.Name.Split('-')) => LanguageType.Tw,
        _ => LanguageType.English,
    };

    /// <summary>
    /// A device set to fr-CA gets the number of Fr, and one set to it-IT, which has no row, gets
    /// that of English.
    /// </summary>
    public static int GetEnumID_Func(CultureInfo deviceLanguage) => GetEnumID_Func(GetCustomLanguageType_Func(deviceLanguage));

    public static ADvertiseSystem_Manager.AdType GetLogAdType_Func(UI_ShopElem_AD_Script.AdType adType) => adType switch
    {
        UI_ShopElem_AD_Script.AdType.EquipGacha => ADvertiseSystem_Manager.AdType.ShopEquipGacha,
        UI_ShopElem_AD_Script.AdType.EarnDia => ADvertiseSystem_Manager.AdType.ShopDia,
        _ => Unlisted("_adType : ", adType, ADvertiseSystem_Manager.AdType.None),
    };

    /// <summary>
    /// The script outranks the region: zh-Hans-HK is refused although HK is listed, while zh-TW
    /// passes on its region alone. A bare zh has neither tag, so it fails and ends as English.
    /// </summary>
    private static bool IsTraditionalChinese(string[] tags) =>
        !tags.Contains("Hans") && tags.Any(tag => tag is "Hant" or "TW" or "HK" or "MO");

    private static int IndexOf<T>(T[] table, T value, string logPrefix) where T : struct, Enum =>
        Array.IndexOf(table, value) is var index and >= 0 ? index : Unlisted(logPrefix, value, -1);

    /// <summary>
    /// The cast turns a negative index into a huge one, -1 into 4294967295, so a single comparison
    /// guards both ends of the table.
    /// </summary>
    private static T ValueAt<T>(T[] table, int index, string logPrefix) where T : struct, Enum =>
        (uint)index < table.Length ? table[index] : Unlisted(logPrefix, index, default(T));

    /// <summary>
    /// Hands the fallback back so that a switch arm or a conditional can log and still yield its
    /// value within one expression.
    /// </summary>
    private static TResult Unlisted<TValue, TResult>(string logPrefix, TValue value, TResult fallback)
    {
        Log.Error($"{logPrefix}{value}");
        return fallback;
    }
}
