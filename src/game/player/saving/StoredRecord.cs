using System.Text.Json;

namespace Driftward.Game;

/// <summary>
/// Judges a stored text, and mends its record until it can be played. A flaw is what the game never writes and what cannot be mended
/// without loss. Much else may be damage or just the mark of an older build, and only the text written before it can tell which.
/// </summary>
public sealed partial class StoredRecord
{
    /// <summary>No count gets this far in a lifetime, and one near the end of its type would wrap.</summary>
    private const int LargestCount = 1_000_000_000;

    private static readonly long EarliestTick = new DateTime(1900, 1, 1).Ticks, LatestTick = new DateTime(9000, 1, 1).Ticks;

    private readonly RecordReader reader = new(IsPossible);
    private readonly UserData record;

    /// <summary>Amounts that a later write of the same player never has less of, by name.</summary>
    private readonly Dictionary<string, int> holdings = [];

    /// <exception cref="StartupException">A newer version of the game wrote the text.</exception>
    public StoredRecord(string? text)
    {
        record = UserData.Initialize();
        try { reader.Read(text ?? "", record); }
        catch (JsonException problem)
        {
            reader.Flaws.Add(string.IsNullOrEmpty(text) ? "It holds no record." : problem.Message);
            return;
        }

        if (record.version > UserData.CurrentVersion)
            throw new StartupException("The save or its backup is from a newer version of Driftward. Update the game to play on.");
        if (record.version < UserData.CurrentVersion && !reader.Gaps.Contains("UserData.version")) reader.Gaps.Clear();
        CountHoldings();
        Mend();
        if (Require(record.haveHeroDataList.Count > 0, "It has no hero.")) Record = record;
    }

    /// <summary>Mended, but not yet migrated. Null when there is nothing to play.</summary>
    public UserData? Record { get; }

    public IReadOnlyList<string> Flaws => reader.Flaws;

    private static DataBase_Manager Tables => DataBase_Manager.Instance;

    /// <summary>Why this text should be given up for its backup; null when it can be played and the backup is no better.</summary>
    public string? FindReasonToPrefer(StoredRecord backup)
    {
        if (Record is null) return Flaws[0];
        if (backup.Record is null) return null;
        string[] faults = [.. Flaws, .. GapsBeside(backup), .. LossesSince(backup)];
        return faults.Length > backup.Flaws.Count + backup.GapsBeside(this).Count() ? faults[0] : null;
    }

    private static bool IsPossible(string field, object value) => (field, value) switch
    {
        (_, ItemType type) => type >= 0,
        (_, Enum) => Enum.IsDefined(value.GetType(), value),
        (_, long tick) => tick == 0 || (tick >= EarliestTick && tick <= LatestTick),
        // -1 stands for none.
        ("highestHeroGradeID" or "retention" or "userHeroKey_0" or "userHeroKey_1" or "userHeroKey_2" or "userHeroKey_3", -1) => true,
        // These stop at the end of their type.
        ("quantity" or "progress" or "totalUseDia" or "userPower" or "higherUserPower" or "recentPartyPower", int sum) => sum >= 0,
        ("idleRewardBonusValue_Gold" or "idleRewardBonusValue_Meat" or "idleRewardBonusValue_Star", < 1f) => false,
        (_, int or float or double) => Convert.ToDouble(value) is >= 0 and <= LargestCount,
        _ => true,
    };

    private IEnumerable<string> GapsBeside(StoredRecord other) =>
        reader.Gaps.Intersect(other.reader.Found).Select(gap => $"It lacks {gap}.");

    private IEnumerable<string> LossesSince(StoredRecord backup)
    {
        // Another player's save, or an earlier one that was copied back, owes the backup nothing.
        if (record.beginTimeTick != backup.record.beginTimeTick || record.playTime < backup.record.playTime) return [];
        return holdings.Where(held => held.Value < backup.holdings.GetValueOrDefault(held.Key)).Select(held => $"It has lost {held.Key}.");
    }

    /// <summary>Only what the tables know is counted, so a key that has left them is missed by neither text.</summary>
    private void CountHoldings()
    {
        var lessons = UI_TutorialSystem_Manager.Instance.tutorialData.groupClassArr.Select(group => group.groupID);
        holdings["its version"] = record.version;
        holdings["an item"] = record.itemDataList.Select(item => item.itemType).Distinct().Count(Tables.item.IsContainItemData_Func);
        holdings["a hero type"] = record.haveHeroTypeList.Distinct().Count(IsHero);
        holdings["a lesson"] = lessons.Intersect(record.userTutorialData.clearTutoGroupIdList).Count();
        // Heroes leave only as the ingredients of an evolution.
        holdings[$"a hero since evolution {record.userLogData.evolutionHero}"] =
            record.haveHeroDataList.DistinctBy(hero => hero.userHeroKey).Count();
        foreach (var (index, set) in record.questUserDataArr.Index())
        {
            holdings[$"a quest of set {index} until {set.expireTime:s}"] =
                set.slotDataArr.Count(slot => Tables.quest.IsContainQuestData_Func(slot.questKey));
        }

        foreach (var piece in record.equipmentData.userEquipDataList)
            holdings[$"an option of weapon {piece.userEquipKey}"] = piece.optionDataArr.Count(IsKnown);
        foreach (var offer in record.frontPackageData.userPackageDataList)
            holdings[$"offer {offer.userPackageKey}"] = IsKnown(offer) ? 1 : 0;
    }

    private bool Require(bool holds, string flaw)
    {
        if (!holds) reader.Flaws.Add(flaw);
        return holds;
    }
}
