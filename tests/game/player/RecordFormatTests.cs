/*
 * Pins the JSON form of the saved player record: the order and spelling of its members, the values
 * filled in for what a text lacks, and the changes made to texts of other versions. Small texts
 * written in the tests go through Load, which reads them over a freshly initialized record and
 * then migrates that record in place. The complete save from FullSave is read directly and is also
 * launched from a folder.
 */
using System.Text.Json.Nodes;
using System.Text.RegularExpressions;
using static Driftward.Tests.Player;

namespace Driftward.Tests;

public class RecordFormatTests
{
    [Fact]
    public void TheTextHoldsTheFieldsInTheirOrderAndNothingElse() => GameDriver.Play(game =>
    {
        var text = JsonNode.Parse(User.GetSaveUserData_Fun())!;

        // Joining the keys in document order makes a missing, extra, renamed or moved member fail
        // the same check.
        Assert.Equal(
            "version timeWarpUseCnt timeWarpTotalCnt timeWarpUsedTimeTick userLv isBgm isSfx languageID isPrologueDone "
            + "beginTimeTick playTime clockTrustedTimeTick totalUseDia isIDFA isPrivacyPolicy isLvResetFree userHeroCnt "
            + "haveHeroDataList haveHeroTypeList userHeroSlotUpCnt itemDataList userAdventureData noEpicCnt gachaCount "
            + "noEpicCnt_Equip gachaCount_Equip questUserDataArr achieveUserDataArr userLogData passLv isBuyPassPremium passLvUpCnt "
            + "passExpireTimeTick passPointBonusValue userPassDataArr userIdleData userShopData userTutorialData userMonetData "
            + "equipmentData frontPackageData",
            string.Join(' ', text.AsObject().Select(member => member.Key)));
        Assert.Equal(
            """{"userHeroKey":7,"heroType":1040,"heroGrade":30,"level":2,"userEquipKey":0}""",
            RecordJson.Write(new UserData_Hero(7, new(HeroType.Kiba, HeroGrade.Epic), 2)));
        // The tick ends in 1 because doubles near 6.39e17 lie 128 apart, so a trip through
        // floating point would lose that digit. The offer's value is a string that itself holds
        // JSON, hence the escaped quotes.
        Assert.Equal(
            """{"userPackageKey":1,"packageKey":"P","expireTimeTick":{"tick":639000000000000001},"data":"""
            + """{"key":"HeroType","value":"{\"heroType\":1040,\"heroGrade\":30}"}}""",
            RecordJson.Write(new UserData_FrontPackage(1, "P", new DateTime(639000000000000001), KibaOffer)));
        Assert.True(KibaOffer.TryGetBaseHeroData_Func(out var hero) && hero.heroType == HeroType.Kiba);
    });

    [Fact]
    public void EveryValueOfAStoredSaveIsReadAndTheSaveIsPlayedAsItIs()
    {
        using var folder = new TempFolder();
        GameDriver.Play(FullSave.Store(folder, FullSave.Text, FullSave.Text), game =>
        {
            string written = RecordJson.Write(RecordJson.Read(FullSave.Text, UserData.Initialize()));
            Assert.Equal(Names(FullSave.Text), Names(written));
            // Except works one way: it reports stored values that the written text lost, while
            // values that writing adds pass.
            Assert.Empty(FullSave.Values(FullSave.Text).Except(FullSave.Values(written)));
            Assert.Equal((16, 5), (User.hero.GetUserHeroNum_Func(), User.equipment.GetUserEquipData_Func().Count));
        });
        Assert.Empty(Directory.GetFiles(folder.Path, "*damaged*"));
    }

    [Fact]
    public void MissingMembersTakeTheirNewValuesAtEveryDepth() => GameDriver.Play(game =>
    {
        var record = Load($$"""
            { "version": {{UserData.CurrentVersion}}, "beginTimeTick": 639000000000000001, "unknown": [1],
              "userIdleData": { "idleRewardBonusValue_Gold": 2.0 }, "userPassDataArr": [{ "passID": 0, "isGetFree": true }],
              "userLogData": { "killMonsterArr": [9] },
              "haveHeroDataList": [{ "userHeroKey": 1, "heroType": 1000, "heroGrade": 10 }], "questUserDataArr": [{ "questPoint": 30 }],
              "userAdventureData": { "iceTowerData": { "deploiedHeroData": { "userHeroKey_0": 1 } } } }
            """);

        Assert.Equal(639000000000000001, record.beginTimeTick);
        Assert.Equal((2f, 1f), (record.userIdleData.idleRewardBonusValue_Gold, record.userIdleData.idleRewardBonusValue_Meat));
        // A short array keeps its entries and is filled up to its length. The quest array below
        // behaves alike: its one set names no period and becomes the Daily one, and a Weekly set
        // is added with 0 points.
        Assert.Equal([9, 0, 0], record.userLogData.killMonsterArr);
        Assert.Equal((-1, 1, 2),
            (record.userLogData.retention, record.haveHeroDataList[0].level, record.userShopData.userDiaMineArr.Length));
        Assert.Equal((true, Tables.pass.GetPassDataNum_Func()), (record.userPassDataArr[0].isGetFree, record.userPassDataArr.Length));
        Assert.Equal([(LogPeriod.Daily, 30), (LogPeriod.Weekly, 0)],
            record.questUserDataArr.Select(set => (set.logPeriod, set.questPoint)));
        var party = record.userAdventureData.iceTowerData.deploiedHeroData;
        Assert.Equal((1, -1), (party[0], party[1]));
    });

    [Fact]
    public void EveryVersionIsMigratedOnceAndThenRoundTrips() => GameDriver.Play(game =>
    {
        int towerMax = Constant(GameDataKeys.Define_TOWERKEY_MAX), dungeonMax = Constant(GameDataKeys.Define_DUNGEONEQUIP_KEY_MAX);
        // Runs one past the current version too, and that record must also end up stamped with the
        // current one.
        for (int version = 0; version <= UserData.CurrentVersion + 1; version++)
        {
            var record = Load($$"""
                { "version": {{version}}, "languageID": 9, "achieveUserDataArr": [{ "slotID": 0, "collectCount": 4 }],
                  "itemDataList": [{ "itemType": 310, "quantity": 0 }, { "itemType": 310, "quantity": 99 }, { "itemType": 340 }],
                  "questUserDataArr": [{ "slotDataArr": [{ "questKey": "Gone" }] }],
                  "userShopData": { "userDiaMineArr": [{ "isPurchase": true }] } }
                """);
            int[] Entries(ItemType type) => [.. record.itemDataList.Where(item => item.itemType == type).Select(item => item.quantity)];

            Assert.Equal(UserData.CurrentVersion, record.version);
            // The text has no fire tower key, so only version 0 gains an entry. The dungeon key
            // without a quantity reads as 0 unless the version is 0 or 1, and the two ice tower
            // entries become a single 99 up to version 4.
            Assert.Equal(version == 0 ? [towerMax] : [], Entries(ItemType.KeyFireTower));
            Assert.Equal([version <= 1 ? dungeonMax : 0], Entries(ItemType.KeyEquipDungeon));
            Assert.Equal(version <= 4 ? [99] : [0, 99], Entries(ItemType.KeyIceTower));
            // A version 4 text keeps its mine purchase but not language 9; version 3 loses both
            // and version 5 keeps both.
            Assert.Equal((version > 3, version > 4), (record.userShopData.userDiaMineArr[0].isPurchase, record.languageID == 9));
            Assert.True(Tables.quest.IsContainQuestData_Func(record.questUserDataArr[0].slotDataArr[0].questKey));
            Assert.Equal((4, Tables.quest.GetAcheiveDataNum_Func()),
                (record.achieveUserDataArr[0].collectCount, record.achieveUserDataArr.Length));

            // Loading the written text again must change nothing, which would fail if a migration
            // step acted twice.
            string text = RecordJson.Write(record);
            Assert.Equal(text, RecordJson.Write(Load(text)));
        }
    });

    private static UserData_FrontPackage.Data KibaOffer =>
        UserData_FrontPackage.Data.Generate_Func(new DataBase_Manager.Hero.BaseHeroData(HeroType.Kiba, HeroGrade.Epic));

    /// <summary>
    /// Drops numeric path segments, so a.0.b and a.1.b both count as a.b and lists of different
    /// lengths can still match by their member names.
    /// </summary>
    private static string[] Names(string text) =>
        [.. FullSave.Members(JsonNode.Parse(text)).Select(member => Regex.Replace(member.Path, @"\.\d+", "")).Distinct().Order()];

    private static UserData Load(string text)
    {
        var record = RecordJson.Read(text, UserData.Initialize());
        RecordMigration.Apply(record);
        return record;
    }
}
