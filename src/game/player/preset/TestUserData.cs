namespace Driftward.Game;

/// <summary>A preset for a new record: what the player owns and has done before the first step.</summary>
public sealed class TestUserData
{
    public readonly record struct Test_UserData_Hero(HeroType heroType, HeroGrade heroGrade, int heroLv);

    public readonly record struct TestItemData(ItemType itemType, int qunatity);

    /// <summary>A piece without options gets random ones.</summary>
    public readonly record struct TestEquipData(
        EquipmentType equipType, int equipLv, UserData_Equipment.UserOptionData[]? userOptionDataArr = null);

    public readonly record struct TestPackageData(string packageKey, int remainTimeSec);

    public int version;
    public int currentWorldOrder;
    public int currentStageOrder;

    /// <summary>The party for normal stages. Heroes get their keys from 1 in the order of <see cref="testClassArr"/>.</summary>
    public int[] deployHeroDataArr = [];

    public Test_UserData_Hero[] testClassArr = [];
    public int idleHour, idleMinute, idleSecond;
    public int gachaCount;
    public int noEpicGachaCount;
    public int currentTime_Day, currentTime_Hour, currentTime_Minute, currentTime_Second;
    public TestItemData[] testItemDataArr = [];
    public TestEquipData[] testEquipDataArr = [];
    public UserData.InfiniteTowerData fireTowerData = new(), iceTowerData = new(), grassTowerData = new();

    /// <summary>The IDs of the tutorial groups that count as finished.</summary>
    public string[] clearTutoGroupArr = [];

    public bool isPrologueClear;
    public bool isPrivacyPolicy;

    /// <summary>None stands for the device's language.</summary>
    public LanguageType languageType;

    public TestPackageData[] testPackageDataAr = [];

    // Nothing reads these.
    public string dataName = "", jsonUserData = "";
    public bool isAddOffsetTime, isTutoAllClear;

    public string timeSpan => GetIdleTime_Func().ToString();

    public TimeSpan GetIdleTime_Func() => new(idleHour, idleMinute, idleSecond);

    public TimeSpan GetCurrentTimeOffset_Func() => new(currentTime_Day, currentTime_Hour, currentTime_Minute, currentTime_Second);
}
