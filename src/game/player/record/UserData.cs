namespace Driftward.Game;

/// <summary>
/// The whole saved state of a player. The public fields of this record and of those it holds are the save format:
/// their names and order are written as they stand, and their initial values fill in for whatever an older save lacks.
/// </summary>
public sealed partial class UserData
{
    public const int CurrentVersion = 5;

    public int version;
    public int timeWarpUseCnt;
    public int timeWarpTotalCnt;
    public long timeWarpUsedTimeTick;
    public int userLv = 1;
    public bool isBgm = true;
    public bool isSfx = true;
    public int languageID;
    public bool isPrologueDone;
    public long beginTimeTick;
    public double playTime;
    public long clockTrustedTimeTick;
    public int totalUseDia;
    public bool isIDFA = true;
    public bool isPrivacyPolicy = true;
    public bool isLvResetFree;
    public int userHeroCnt;
    public List<UserData_Hero> haveHeroDataList = [];
    public List<HeroType> haveHeroTypeList = [];
    public int userHeroSlotUpCnt;
    public List<UserData_Item> itemDataList = [new(ItemType.Gold)];
    public UserData_Adventure userAdventureData = new();
    public int noEpicCnt;
    public int gachaCount;
    public int noEpicCnt_Equip;
    public int gachaCount_Equip;
    public UserData_Quest[] questUserDataArr = [new(LogPeriod.Daily), new(LogPeriod.Weekly)];
    public UserData_Achieve[] achieveUserDataArr = [];
    public UserData_Log userLogData;
    public int passLv = 1;
    public bool isBuyPassPremium;
    public int passLvUpCnt;
    public long passExpireTimeTick;
    public float passPointBonusValue;
    public UserData_Pass[] userPassDataArr = [];
    public UserData_Idle userIdleData = new();
    public UserData_Shop userShopData = new();
    public UserData_Tutorial userTutorialData = new();
    public UserData_Monetization userMonetData = new();
    public EquipmentData equipmentData = new();
    public FrontPackageData frontPackageData = new();

    private UserData() => userLogData = new UserData_Log(this);

    public DateTime TimeWarpUsedTime
    {
        get => DateTimeTick.ToTime(timeWarpUsedTimeTick);
        set => timeWarpUsedTimeTick = value.Ticks;
    }

    public DateTime BeginTime
    {
        get => DateTimeTick.ToTime(beginTimeTick);
        set => beginTimeTick = value.Ticks;
    }

    public DateTime passExpireTime
    {
        get => DateTimeTick.ToTime(passExpireTimeTick);
        set => passExpireTimeTick = value.Ticks;
    }

    public int TotalPlayTimeMin => (int)(playTime / 60);

    public string PassExpireTimeStr => passExpireTime.ToString();

    /// <summary>The language ID that suits this computer.</summary>
    internal static int DeviceLanguageID => EnumChange.GetEnumID_Func(System.Globalization.CultureInfo.CurrentUICulture);

    /// <summary>The record of a player who starts now, before any preset.</summary>
    public static UserData Initialize()
    {
        var now = TimeSystem_Manager.Now;
        var tables = DataBase_Manager.Instance;
        return new UserData
        {
            languageID = DeviceLanguageID,
            BeginTime = now,
            clockTrustedTimeTick = now.Ticks,
            isIDFA = !Services.IsIos,
            userIdleData = { idleRewardTime = now },
            achieveUserDataArr = [.. Enumerable.Range(0, tables.quest.GetAcheiveDataNum_Func()).Select(id => new UserData_Achieve(id))],
            userPassDataArr = [.. Enumerable.Range(0, tables.pass.GetPassDataNum_Func()).Select(id => new UserData_Pass(id))],
        };
    }

    /// <summary>A record that shares everything with this one but its items.</summary>
    internal UserData WithItemsCopied()
    {
        var copy = (UserData)MemberwiseClone();
        copy.itemDataList = itemDataList.ConvertAll(entry => new UserData_Item(entry.itemType, entry.quantity));
        return copy;
    }

    /// <summary>The first entry of the type, which is the one that counts; a type never held gets an empty one.</summary>
    internal UserData_Item FindOrAddItem(ItemType itemType)
    {
        if (itemDataList.Find(entry => entry.itemType == itemType) is { } first) return first;

        itemDataList.Add(new UserData_Item(itemType));
        return itemDataList[^1];
    }
}
