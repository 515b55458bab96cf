/*
 * Launches the game on whole, spoiled, cut and unusable save files and checks which record is
 * played, what the player is told and which files are kept. FullSave supplies the texts: With
 * changes one value, Sealed writes a file as the game does, and AsFile writes one without a seal.
 * Most tests put such files into a temporary folder and play on it; Load reads a pair without the
 * title screen, and one test starts a separate process to see its exit code.
 */
using static Driftward.Tests.FullSave;
using static Driftward.Tests.Player;

namespace Driftward.Tests;

public sealed class DamagedSaveTests : IDisposable
{
    /// <summary>The write after <see cref="FullSave"/>, which the player's level tells from it.</summary>
    private static readonly string Later = With("userLv", "19");

    private readonly TempFolder folder = new();

    /// <summary>
    /// Sorted by file name, so that the contents can be compared with a list in a fixed order.
    /// </summary>
    private string[] SetAside => [.. Directory.GetFiles(folder.Path, "*damaged*").Order().Select(File.ReadAllText)];

    public void Dispose() => folder.Dispose();

    [Fact]
    public void TheNewestWholeSaveIsPlayedOrElseTheNewestThatCanBeRead()
    {
        // The level tells which record was loaded: 19 is the newer, 18 the older and 1 a new game.
        string whole = Sealed(Later), older = Sealed(Text);
        // The changed digit leaves a file that can still be read but no longer matches its seal.
        // The cut file can't be read at all. That is why two spoiled files still give 19, while
        // two cut ones give 1.
        string spoiled = whole.Replace("501340", "501341"), cut = whole[..^9], olderSpoiled = older.Replace("501340", "501341");
        // Correctly sealed, but with a number where a list belongs, so the record can't be built
        // from it.
        string useless = With("itemDataList", "7", Later);
        (string Case, string Save, string? Backup, int Level)[] cases =
        [
            ("whole", whole, older, 19),
            ("whole beside a damaged backup", whole, older[..^9], 19),
            ("a digit changed", spoiled, older, 18),
            ("cut short", cut, older, 18),
            ("of an earlier build or edited by hand", AsFile(With("userLv", "20")), older, 20),
            ("a value of the wrong type", AsFile(With("itemDataList", "7", Later)), older, 18),
            ("whole but of no use", Sealed(useless), older, 18),
            ("no hero", AsFile("{}"), older, 18),
            ("no record", "{}", older, 18),
            ("both spoiled", spoiled, olderSpoiled, 19),
            ("one cut short and one spoiled", cut, olderSpoiled, 18),
            ("both cut short", cut, older[..^9], 1),
            ("cut short without a backup", cut, null, 1),
        ];
        GameDriver.Play(_ =>
        {
            // Case names are compared along with the levels, so a failure shows which row went
            // wrong.
            Assert.Equal(
                cases.Select(row => (row.Case, row.Level)),
                cases.Select(row => (row.Case, Load(row.Save, row.Backup).userLv)));

            // No new game takes the place of what is just as it was saved.
            foreach (var (save, backup) in new[] { (Sealed(useless), null), (Sealed(useless), cut), (cut, Sealed(useless)) })
                Assert.Throws<StartupException>(() => Load(save, backup));
        });
    }

    [Theory]
    [InlineData(LanguageType.De, 18, "Der neueste, der noch funktioniert")]
    [InlineData(LanguageType.Es, 1, "empieza un nuevo viaje")]
    public void ThePlayerIsToldInTheWindowWhatIsPlayedAndTheDamagedFilesAreKept(LanguageType language, int level, string notice)
    {
        string inGerman = Sealed(With("languageID", $"{(int)LanguageType.De}")), cut = Sealed(Later)[..^9];
        // Listed in the order that SetAside returns. With a sound backup just the save is damaged,
        // otherwise both files are.
        string[] damaged = level > 1 ? [cut] : [cut, inGerman[..^9]];
        var setup = StoreFiles(folder, cut, level > 1 ? inGerman : damaged[1]) with { SkipsToLobby = false, Language = language };
        GameDriver.Play(setup, game =>
        {
            game.Until("SaveDamaged");
            Assert.Contains(notice, string.Join(' ', Sight.Labels.Select(label => label.Text)));
            // Nothing is set aside until the player has confirmed the notice.
            Assert.Empty(Directory.GetFiles(game.Folder, "*damaged*"));
            game.Tap("SaveDamaged/Okay");
            game.Until(() => level > 1 ? WayHome.IsHome : game.Sees("Privacy"));
            Assert.Equal(level, User.common.UserLv);
            game.Until(() => Directory.GetFiles(game.Folder, "*damaged*").Length > 0);
        });
        Assert.Equal(damaged, SetAside);
        // The folder is not filled again, so this launch finds what the first one left, and the
        // notice must not return.
        GameDriver.Play(setup, game =>
        {
            game.Until(() => UI_Title_Manager.Instance is null || game.Sees("Privacy"), 30);
            Assert.False(game.Sees("SaveDamaged"));
        });
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ARecordWhoseBindingThrowsIsGivenUpForTheBackupOrANewGame(bool isBackupSound)
    {
        // The text is valid JSON, but hero grade 77 has no entry and building the game's data from
        // it throws. Store writes it without a seal, so it may be given up; the sealed one in the
        // next test is refused instead.
        string unbindable = With("haveHeroDataList.0.heroGrade", "77", Later);
        GameDriver.Play(Store(folder, unbindable, isBackupSound ? Text : unbindable) with { SkipsToLobby = false }, game =>
        {
            game.Tap("SaveDamaged/Okay");
            game.Until(() => isBackupSound ? WayHome.IsHome : game.Sees("Privacy"));
            // A change made through the user system must arrive in the record, which shows that
            // both use the replacement and not the record given up.
            User.item.SetItem_Func(ItemType.Gold, 5);
            Assert.Equal(5, game.Record.Quantity(ItemType.Gold));
            Assert.Equal(isBackupSound ? (18, 16) : (1, 2), (User.common.UserLv, User.hero.GetUserHeroNum_Func()));
            LoggedErrors.Expect("Key 없음 : 77");
            Assert.Same(game.Record.haveHeroDataList[0], User.hero.GetUserHeroData_Func(game.Record.haveHeroDataList[0].userHeroKey));
        });
    }

    [Theory]
    [InlineData("newer save")]
    [InlineData("newer backup")]
    [InlineData("undamaged")]
    public void WhatAnotherVersionCouldPlayIsRefusedInOneLineAndLeftUntouched(string problem)
    {
        // The hero list is of the wrong type on purpose: the version has to be recognised although
        // the rest can't be read.
        string newer = AsFile($$"""{ "version": {{UserData.CurrentVersion + 1}}, "haveHeroDataList": "of another kind" }""");
        string unbindable = Sealed(With("haveHeroDataList.0.heroGrade", "77"));
        var (save, backup, reason) = problem switch
        {
            "newer save" => (newer, AsFile(Text), "newer version"),
            "newer backup" => (AsFile(Text), newer, "newer version"),
            _ => (unbindable, unbindable, "is undamaged, but"),
        };
        StoreFiles(folder, save, backup);
        using var game = new GameProcess(["--data-dir", folder.Path]);
        var (code, errors) = game.Ending();
        Assert.Equal(1, code);
        Assert.Contains(reason, Assert.Single(errors.Trim().Split('\n')));
        // The backup's name sorts before the save's, hence this order.
        Assert.Equal([backup, save], Directory.GetFiles(folder.Path, "preferences*").Order().Select(File.ReadAllText));
        // The player gets a single line, and the stack trace goes to the log.
        if (save == unbindable) Assert.Contains(" at Driftward.", File.ReadAllText(Path.Combine(folder.Path, "game.log")));
    }

    [Fact]
    public void ALoweredLimitOrALostRowCostsNothingElse()
    {
        static DataFixture Retune(DataFixture tables) => tables.Constant(GameDataKeys.Define_USERLEVEL_MAX, 10);
        // Raised to the current version beforehand, so that the version number is not among the
        // changes found below.
        string current = With("version", $"{UserData.CurrentVersion}");
        var setup = Store(folder, With("userAdventureData.fireTowerData.currentFloorID", "9999", current), null);
        GameDriver.Play(setup with { SkipsToLobby = false, Tables = Retune }, game =>
        {
            game.Until(() => Records.Live is not null);
            // Both records are flattened to pairs of path and value, and what remains are the
            // pairs that loading altered: the level, lowered from 18 to the limit of 10, and the
            // floor that has no row.
            var changed = Values(RecordJson.Write(game.Record)).Except(Values(current)).ToDictionary();
            Assert.Equal(["userLv", "userAdventureData.fireTowerData.currentFloorID"], changed.Keys);
            Assert.Equal("10", changed["userLv"]);
            game.Until(() => WayHome.IsHome);
        });
        Assert.Empty(SetAside);
    }

    [Fact]
    public void AHeroWhoIsGoneOrCopiedCostsNothingElse()
    {
        // In the party for stages, the first is unknown and the second bears the third's key.
        string text = With("haveHeroDataList.4.heroType", "9999", With("haveHeroDataList.3.userHeroKey", "5"));
        GameDriver.Play(Store(folder, With("beginTimeTick", $"{long.MaxValue}", text), null), game =>
        {
            var party = game.Record.userAdventureData.deploiedHeroData_normalStage;
            // -1 marks an empty slot: the two faulty heroes lose their places, and 5 and 6 keep
            // theirs.
            Assert.Equal((-1, -1, 5, 6), (party[0], party[1], party[2], party[3]));
            Assert.Equal(15, game.Record.haveHeroDataList.DistinctBy(hero => hero.userHeroKey).Count());
            game.Tap("Adventure");
            game.Until("BattlePrepare");
        });
        Assert.Empty(SetAside);
    }

    /// <summary>The record that is loaded from two files.</summary>
    private UserData Load(string save, string? backup)
    {
        // StoreFiles writes no backup when it is given null, so one from an earlier row would
        // otherwise be read here.
        foreach (string old in Directory.GetFiles(folder.Path)) File.Delete(old);
        StoreFiles(folder, save, backup);
        using var file = new PreferenceFile(folder.Path);
        Preferences.Open(file);
        SaveSystem_Manager.Instance.TryGetUserData_Func(out var record);
        return record;
    }
}
