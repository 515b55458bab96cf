/*
 * Damages a full save in many ways and checks that loading mends it, or turns to the backup where
 * mending would lose something. The broad tests call Load, which feeds two texts to
 * SaveSystem_Manager through the in-memory Texts store; the others write real files with Store and
 * play or start the game on them. Text has player level 18 and Later has 19, so the level of a
 * loaded record tells which of the two was used. Spoilings generates the damage for one field, and
 * IsPlausible lists the losses that are accepted because ordinary play could lead to the same
 * record.
 */
using System.Text.Json.Nodes;
using System.Text.RegularExpressions;
using static Driftward.Tests.FullSave;
using static Driftward.Tests.Player;

namespace Driftward.Tests;

public sealed class SpoiledRecordTests : IDisposable
{
    private const string Party = "userAdventureData.deploiedHeroData_normalStage.userHeroKey_0";
    private const string Option = "equipmentData.userEquipDataList.4.optionDataArr.0.optionKey";

    /// <summary>The write after <see cref="FullSave"/>, which the player's level tells from it.</summary>
    private static readonly string Later = With("userLv", "19");

    private readonly TempFolder folder = new();

    /// <summary>
    /// Sorting by file name gives the contents a fixed order, which the test with two damaged files
    /// relies on when it expects the save before the backup.
    /// </summary>
    private string[] SetAside => [.. Directory.GetFiles(folder.Path, "*damaged*").Order().Select(File.ReadAllText)];

    public void Dispose() => folder.Dispose();

    [Fact]
    public void NoSpoiledFieldLosesWhatTheBackupHoldsOrLeavesARecordUnmended() => GameDriver.Play(_ =>
    {
        // The undamaged text goes through the same loading, so that whatever loading itself
        // changes is not mistaken for a loss.
        string whole = Load(Text, null)!;
        // Digits are replaced before comparing, so itemDataList.0.itemType and
        // itemDataList.1.itemType count as one field. This tests the first element of a list in
        // place of them all and keeps the number of loads down.
        var fields = Members(JsonNode.Parse(Text)).DistinctBy(member => Regex.Replace(member.Path, @"\d+", "n"));
        // Two loads judge each spoiled text. With the backup, the first path and value of the
        // whole record that is missing afterwards is the loss, unless IsPlausible allows it;
        // additions do not count. Without the backup, the mended record must have no flaws, and a
        // null result, meaning a new game, has none to look for. The query yields one line per
        // failure, so a failing run names the fields and the damage.
        Assert.Empty(
            from field in fields
            from spoiled in Spoilings(field.Path, field.Value)
            let loaded = Load(spoiled.Text, Text)!
            let lost = loaded == whole ? null : Values(whole).Except(Values(loaded)).FirstOrDefault().Key
            let alone = Load(spoiled.Text, null)
            let flaw = alone is null ? null : new StoredRecord(alone).Flaws.FirstOrDefault()
            where flaw is not null || (lost is not null && !IsPlausible(field.Path, spoiled.How))
            select $"{field.Path} {spoiled.How}: {flaw ?? lost}");
    });

    [Fact]
    public void OnlyWhatCannotBeMendedWithoutLossCostsTheLastWrite() => GameDriver.Play(_ =>
    {
        // The second hero's own JSON is inserted twice below, which gives two entries that agree
        // in everything, their key included.
        string hero = JsonNode.Parse(Text)!["haveHeroDataList"]![1]!.ToJsonString();
        (string Case, string Save, string Backup, int Level)[] cases =
        [
            ("achievement slot", With("achieveUserDataArr.0.slotID", "99", Later), Text, 19),
            ("hero twice", With("haveHeroDataList.1", $"{hero},{hero}", Later), Text, 19),
            ("counter behind", With("userHeroCnt", "2", Later), Text, 19),
            ("one more item", With("itemDataList.0", """{"itemType":7,"quantity":1},{"itemType":10,"quantity":1}""", Later), Text, 19),
            ("hero gone from the last party", With("userAdventureData.deploiedHeroData_Recent.userHeroKey_0", "1", Later), Text, 19),
            ("option gone from the table", With(Option, "\"Gone\"", Later), With(Option, "\"Gone\""), 19),
            ("the same on a new weapon", With(Option, "\"Gone\"", Later), With("equipmentData.userEquipDataList.4", null,
                With("haveHeroDataList.0.userEquipKey", "0")), 19),
            ("member of a later build", With("gachaCount", null, Later), With("gachaCount", null), 19),
            ("earlier save copied back", With("playTime", "10", With("itemDataList.20", null, Later)), Text, 19),
            ("old version copied back", With("playTime", "10", With("version", "3", With("equipmentData", null,
                With("haveHeroDataList.0.userEquipKey", "0", Later)))), Text, 19),
            ("spoiled backup", Later, With("itemDataList.0.itemType", "7"), 19),
            ("unreadable backup", Later, "{", 19),
            ("both spoiled, the backup worse", With(Party, "99", Later), "{}", 19),
            ("both spoiled, the save worse", With("itemDataList", "null", Later), With(Party, "99"), 18),
            ("backup of an earlier build", With("userIdleData", null, Later), With("userIdleData.idleRewardBonusTime", null), 18),
            ("emptied list", With("userTutorialData.clearTutoGroupIdList", "[]", Later), Text, 18),
            ("test hero", With("haveHeroDataList.5.heroType", "1", Later), Text, 18),
            ("version set back", With("version", "3", Later), Text, 18),
        ];
        // Pairing the result with the name of its case makes a failure readable, as both sequences
        // are compared whole.
        Assert.Equal(
            cases.Select(row => (row.Case, row.Level)),
            cases.Select(row => (row.Case, (int)JsonNode.Parse(Load(row.Save, row.Backup)!)!["userLv"]!)));
    });

    /// <summary>
    /// The three texts are an empty one, an object without members, and JSON that breaks off in the
    /// middle of a member.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("{}")]
    [InlineData("""{ "version": 5, "userLv": """)]
    public void ARecordWithNothingToPlayIsSetAsideForTheBackup(string damage)
    {
        GameDriver.Play(Store(folder, damage, Text), _ => Assert.Equal(501_340, Held(ItemType.Gold)));
        // The set-aside file must hold the damaged text exactly as it was stored, not a mended
        // form of it.
        Assert.Equal([AsFile(damage)], SetAside);
        Assert.Contains("backup", File.ReadAllText(Path.Combine(folder.Path, "game.log")));
    }

    [Fact]
    public void WhenBothFilesAreSpoiledTheMendedSaveIsPlayedAndBothAreKept()
    {
        // Three kinds of damage are nested, each With working on the result of the inner one: an
        // item type, a weapon's option and a hero in the party.
        string Spoil(string text) => With(Party, "99", With(Option, "null", With("itemDataList.8.itemType", "7", text)));
        GameDriver.Play(Store(folder, Spoil(Later), Spoil(Text)), game =>
        {
            // Opening the weapons tab makes the game display the weapons, among them the one whose
            // option was null.
            game.Tap("OpenInventory");
            game.Tap("WeaponsTab");
            // Level 19 shows that the save is being played and not the backup, although both have
            // the same damage.
            Assert.Equal((19, 3, 120),
                (User.common.UserLv, User.stage.GetDeployHeroData_Func(StageType.Normal).Heroes().Count(), Held((ItemType)7)));
        });
        Assert.Equal([AsFile(Spoil(Later)), AsFile(Spoil(Text))], SetAside);
    }

    [Fact]
    public void ARecordWhoseBindingThrowsIsSetAsideForTheBackup()
    {
        // Without the shortcut to the lobby the test can reach in after the record is loaded and
        // before the game has finished with it.
        GameDriver.Play(Store(folder, Later, Text) with { SkipsToLobby = false }, game =>
        {
            game.Until(() => Records.Live is not null);
            // The text on disk is sound; a null weapon in the live record makes a later step of
            // the launch fail instead of the reading.
            game.Record.equipmentData.userEquipDataList.Add(null!);
            game.Until(() => WayHome.IsHome);
            // Changing gold through the manager and reading it from the record shows that both
            // work on the backup's record. The same hero instance on both sides confirms that no
            // manager still holds parts of the abandoned one.
            User.item.SetItem_Func(ItemType.Gold, 5);
            Assert.Equal((18, 5), (User.common.UserLv, game.Record.Quantity(ItemType.Gold)));
            Assert.Same(game.Record.haveHeroDataList[0], User.hero.GetUserHeroData_Func(19));
        });
        Assert.Equal([AsFile(Later)], SetAside);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ANewerVersionInEitherFileIsRefusedInOneLineAndLeftUntouched(bool isInBackup)
    {
        // The hero list is a string here, so reading the record as today's type could not succeed.
        // The message about a newer version must therefore come from looking at the version first.
        string newer = """{ "version": 6, "haveHeroDataList": "of another kind" }""";
        string[] texts = isInBackup ? [Text, newer] : [newer, Text];
        Store(folder, texts[0], texts[1]);
        using var game = new GameProcess(["--data-dir", folder.Path]);
        var (code, errors) = game.Ending();
        Assert.Equal(1, code);
        Assert.Contains("newer version", Assert.Single(errors.Trim().Split('\n')));
        // Both texts must be found unchanged, and a further file whose name starts with
        // preferences would break the equality too.
        Assert.Equal(texts.Select(AsFile).Order(), Directory.GetFiles(folder.Path, "preferences*").Select(File.ReadAllText).Order());
    }

    /// <summary>
    /// Returns the full record once per kind of damage, with the given field altered. Which kinds
    /// apply depends on the JSON of the value and on the name of the field.
    /// </summary>
    internal static IEnumerable<(string How, string Text)> Spoilings(string path, JsonNode? value)
    {
        // A last path part that starts with a digit is a list index. Such an element is doubled as
        // a second element, while a named member is doubled by the same name with the value 0.
        string json = value?.ToJsonString() ?? "null", name = path.Split('.')[^1];
        (string How, string? Json)[] ways =
        [
            ("missing", null), ("null", "null"), ("of another type", json[0] == '"' ? "7" : "\"seven\""),
            ("twice", char.IsDigit(name[0]) ? $"{json},{json}" : $"{json},\"{name}\":0"),
        ];
        if (json[0] == '"') ways = [.. ways, ("unknown", "\"Unknown\"")];
        // The two large numbers differ in kind: the first still fits an int, the second fits just
        // a long.
        if (double.TryParse(json, out _))
            ways = [.. ways, ("negative", "-7"), ("huge", $"{int.MaxValue}"), ("huger", $"{DateTime.MaxValue.Ticks}")];
        // Fields whose names suggest a type, state, key or level also get 9999.
        if (Regex.IsMatch(path, @"Type|Grade$|State|eriod$|ID$|Key(_\d)?$|Lv$|level$")) ways = [.. ways, ("unknown", "9999")];
        return ways.Select(way => (way.How, With(path, way.Json)));
    }

    /// <summary>The record as it is loaded from two texts; null for a new game.</summary>
    internal static string? Load(string save, string? backup)
    {
        // A fixed seed makes two loads comparable, even if loading draws random numbers.
        Rng.Seed(1);
        // OfType drops a null backup, so the queue then holds the save alone and PeekOlder finds
        // nothing.
        Preferences.Open(new Texts(new(new[] { save, backup }.OfType<string>())));
        return SaveSystem_Manager.Instance.TryGetUserData_Func(out var record) ? RecordJson.Write(record) : null;
    }

    /// <summary>Spoilings that give a record which playing on could have given too.</summary>
    private static bool IsPlausible(string path, string how) => (path.Split('.'), how) switch
    {
        ([.., "quantity" or "progress" or "totalUseDia" or "userPower" or "higherUserPower" or "recentPartyPower"], "huge") => true,
        ([.., "currentStageID" or "highestHeroGradeID" or "highestHeroLv" or "packageID" or "userPackageKey"], "unknown") => true,
        ([_, "deploiedHeroData_Recent", _] or [_, _, "userHeroKey"] or [_, _, _, "userEquipKey"], "unknown") => true,
        ([.., "userEquipDataList" or "userPackageDataList", _], "missing") or ([.., "optionDataArr", _], "twice") => true,
        ([_, "packageKeyList" or "clearTutoGroupIdList", _], "twice") or ([_, "packageKeyList", _], "missing" or "unknown") => true,
        _ => false,
    };

    /// <summary>
    /// Stands in for the preference files with a queue whose head is the current save and whose
    /// next entry is the backup. Setting a text aside removes the head, so the backup becomes what
    /// Load returns next; once the queue is empty, TrySetAside returns false. Saving reports
    /// success and stores nothing, which keeps the loads independent of each other.
    /// </summary>
    private sealed class Texts(Queue<string> newestFirst) : IPreferenceStore
    {
        public Dictionary<string, string> Load() => At(0);

        public Dictionary<string, string> PeekOlder() => At(1);

        public bool TrySetAside(string reason) => newestFirst.TryDequeue(out _);

        public bool TrySave(IReadOnlyDictionary<string, string> values) => true;

        /// <summary>
        /// Skip and Take give no element when there is no text of that age, and the result is then
        /// an empty dictionary, not an exception.
        /// </summary>
        private Dictionary<string, string> At(int age) =>
            newestFirst.Skip(age).Take(1).ToDictionary(_ => SaveSystem_Manager.SaveKey);
    }
}
