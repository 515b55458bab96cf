/*
 * Repairs the record in place, before migration and after CountHoldings has counted what the text
 * really held. Where a repair counts as damage it goes through Require, which adds a flaw and
 * hands the condition back, so one call both reports and decides; other repairs are silent. The
 * flaws later weigh in FindReasonToPrefer, so making a silent repair report, or the reverse, can
 * change which of save and backup is played. Weapons come before heroes and heroes before parties,
 * as each is checked against the keys that the step before has settled.
 */
using System.Text.Json;
using Option = Driftward.Game.UserData_Equipment.UserOptionData;
using Party = Driftward.Game.UserSystem_Manager.Hero.DeploiedHeroData;

namespace Driftward.Game;

public sealed partial class StoredRecord
{
    /// <summary>Buying has no limit, but this many would cost billions of diamonds, and far more would wrap the next one's price.</summary>
    private const int MostSlotExpansions = 10_000;

    private static bool IsHero(HeroType type) => DataBase_Manager.Hero.AllHeroTypeArr.Contains(type);

    /// <summary>
    /// A null key counts as unknown without asking the table.
    /// </summary>
    private static bool IsKnown(Option option) => option.optionKey is { } key && Tables.equipment.IsContainOptionData_Func(key);

    private static bool IsKnown(UserData_FrontPackage offer) =>
        Tables.package.IsContainPackageData_Func(offer.packageKey) && offer.GetPackageData_Func().dataType == PackageData.DataType.Front;

    /// <summary>
    /// Content is tried as a hero, then as an item, and otherwise must be blank in both key and
    /// value. Text that cannot be parsed is unsound rather than an error for the caller.
    /// </summary>
    private static bool IsSound(UserData_FrontPackage.Data content)
    {
        try
        {
            return content.TryGetBaseHeroData_Func(out var hero) ? IsHero(hero.heroType) && hero.heroGrade.IsKnown()
                : content.TryGetBaseItemData_Func(out var item) ? Tables.item.IsContainItemData_Func(item.itemType) && item.quantity > 0
                : string.IsNullOrEmpty(content.key + content.value);
        }
        catch (JsonException) { return false; }
    }

    private void Mend()
    {
        MendPlayer();
        MendWeapons();
        MendHeroes();
        MendAdventure();
        MendQuests();
        MendShop();
    }

    private void MendPlayer()
    {
        Limit(ref record.userLv, 1, Tuning.Count(GameDataKeys.Define_USERLEVEL_MAX), "The player's level");
        Limit(ref record.passLv, 1, Tables.pass.GetPassDataNum_Func(), "The pass's level");
        Limit(ref record.userHeroSlotUpCnt, 0, MostSlotExpansions, "The number of slot expansions");
        // Before version 4 an unknown language is no flaw and stays, as migration has its own step
        // for a language ID of 0.
        if (!Require(((LanguageType)record.languageID).IsKnown() || record.version < 4, "The language is unknown."))
            record.languageID = UserData.DeviceLanguageID;
        // The ID follows from the position, so whatever the text said is overwritten without a
        // flaw.
        foreach (var (index, level) in record.userPassDataArr.Index()) level.passID = index;
        // Only the first entry of a type counts. Migration has a rule of its own for the keys of older versions.
        if (record.version == UserData.CurrentVersion) record.itemDataList = [.. record.itemDataList.DistinctBy(item => item.itemType)];
    }

    private void MendWeapons()
    {
        var pieces = record.equipmentData.userEquipDataList;
        // Goes first, as the loop below needs table data for the type, and a dropped weapon should
        // not take part in the sharing out of keys.
        pieces.RemoveAll(piece => !Require(piece.equipType.IsKnown(), $"Weapon {piece.userEquipKey} has no known type."));
        MendKeys(pieces, piece => ref piece.userEquipKey, ref record.equipmentData.userEquipCnt, "weapon");
        foreach (var piece in pieces)
        {
            Limit(ref piece.equipLv, 1, Tables.equipment.HighestLv, $"The level of weapon {piece.userEquipKey}");
            var categories = piece.GetEquipData_Func().optionCategoryArr;
            // A known option is generated anew from its key and bonus, the only things carried
            // over from the text. An unknown one is replaced by one of its position's category,
            // without a flaw.
            piece.optionDataArr = [.. piece.optionDataArr.Select((option, index) => IsKnown(option)
                ? Option.Generate_Func(option.optionKey, option.bonusValue)
                : UserData_Equipment.GenerateOptionData_Func(categories[Math.Min(index, categories.Length - 1)]))];
        }
    }

    private void MendHeroes()
    {
        var heroes = record.haveHeroDataList;
        heroes.RemoveAll(hero => !Require(IsHero(hero.heroType), $"Hero {hero.userHeroKey} has no known type."));
        MendKeys(heroes, hero => ref hero.userHeroKey, ref record.userHeroCnt, "hero");
        record.haveHeroTypeList = [.. record.haveHeroTypeList.Distinct().Where(IsHero)];
        // Shrinks as heroes claim their weapons, so a second hero with the same weapon is disarmed
        // and leaves a flaw.
        var unworn = record.equipmentData.userEquipDataList.Select(piece => piece.userEquipKey).ToHashSet();
        foreach (var hero in heroes)
        {
            Limit(ref hero.level, 1, Tables.hero.HighestLv, $"The level of hero {hero.userHeroKey}");
            // An unknown grade costs the hero his grade, but not his place in the list.
            if (!Require(hero.heroGrade.IsKnown(), $"Hero {hero.userHeroKey} has no known grade.")) hero.heroGrade = HeroGrade.Normal;
            // IsArmed is asked first, so a hero without a weapon adds no flaw.
            if (hero.IsArmed && !Require(unworn.Remove(hero.userEquipKey), $"Hero {hero.userHeroKey} wears a weapon that is not there."))
                hero.SetDisarmed_Func();
        }
    }

    private void MendAdventure()
    {
        var adventure = record.userAdventureData;
        // Migration brings whoever is just past the last world or stage back onto it.
        Limit(ref adventure.currentWorldID, 0, Tables.world.GetWorldDataNum_Func(), "The world");
        MendDungeon(adventure.fireTowerData, Tables.stage.GetTowerFloorNum_Func(ElementalType.Fire));
        MendDungeon(adventure.iceTowerData, Tables.stage.GetTowerFloorNum_Func(ElementalType.Ice));
        MendDungeon(adventure.grassTowerData, Tables.stage.GetTowerFloorNum_Func(ElementalType.Grass));
        MendDungeon(adventure.equipDungeonData, Tables.stage.GetEquipDungeonHighestFloorID_Func());
        // The most recent party is history, and may name heroes that are gone.
        MendParty(ref adventure.deploiedHeroData_normalStage);
        MendParty(ref adventure.deploiedHeroData_Party0);
        MendParty(ref adventure.deploiedHeroData_Party1);
        MendParty(ref adventure.deploiedHeroData_Party2);
    }

    private void MendDungeon(UserData.InfiniteTowerData dungeon, int floors)
    {
        Limit(ref dungeon.currentFloorID, 0, floors, "A dungeon's floor");
        MendParty(ref dungeon.deploiedHeroData);
    }

    private void MendParty(ref Party party)
    {
        // Built anew for each party: a hero may stand in several parties, but only once in each.
        // If key 4 fills two slots, the first stays and the second is emptied with a flaw.
        var unplaced = record.haveHeroDataList.Select(hero => hero.userHeroKey).ToHashSet();
        for (int slot = 0; slot < party.Length; slot++)
        {
            // Slots of zero or below name no hero and are passed over.
            if (party[slot] > 0 && !Require(unplaced.Remove(party[slot]), $"Hero {party[slot]} of a party is not there."))
                party[slot] = Party.Empty;
        }
    }

    /// <summary>Migration draws a new quest for one that the table does not know.</summary>
    private void MendQuests()
    {
        foreach (var (index, achieve) in record.achieveUserDataArr.Index()) achieve.slotID = index;
        // Pairs the sets with their periods by position, the first daily and the second weekly,
        // and overwrites the stored period.
        foreach (var (set, period) in record.questUserDataArr.Zip([LogPeriod.Daily, LogPeriod.Weekly]))
        {
            set.logPeriod = period;
            foreach (var (index, slot) in set.slotDataArr.Index())
            {
                // Must precede the next line, which looks up the quest's data.
                if (!Tables.quest.IsContainQuestData_Func(slot.questKey)) continue;
                (slot.slotID, slot.period, slot.logType) = (index, period, slot.GetQuestData_Func().conditionLogType);
                // An unknown state or a goal of zero or less is a flaw, and costs the slot its
                // quest key.
                if (Require(slot.questState.IsKnown() && slot.questGoal > 0, $"The quest {slot.questKey} has no state or goal.")) continue;
                slot.questKey = "";
            }
        }
    }

    private void MendShop()
    {
        // Only the grade is reset, by position; the rest of each mine stays as stored.
        foreach (var (mine, model) in record.userShopData.userDiaMineArr.Zip(UserData_Shop.NewMines())) mine.mineGrade = model.mineGrade;
        var offers = record.frontPackageData.userPackageDataList;
        // An offer that the tables do not know goes silently, as IsKnown is tested first. Only a
        // known offer with unsound content leaves a flaw.
        offers.RemoveAll(offer => !IsKnown(offer) || !Require(IsSound(offer.data), $"Offer {offer.userPackageKey} has no known content."));
        MendKeys(offers, offer => ref offer.userPackageKey, ref record.frontPackageData.packageID, "offer");
    }

    /// <summary>Drops exact copies, gives a new key to whatever has none of its own, and keeps the counter ahead of all keys.</summary>
    private void MendKeys<T>(List<T> list, KeyOf<T> keyOf, ref int lastKey, string kind)
    {
        // Copies are compared by their JSON, so two entries that share a key but differ in any
        // saved field both stay, and the later one gets a new key.
        HashSet<string> seen = [];
        // Zero starts out as taken, so an entry with key 0 is given a new one.
        HashSet<int> taken = [0];
        list.RemoveAll(item => !seen.Add(RecordJson.Write(item)));
        // Appending the counter keeps Max from failing on an empty list and never lets the counter
        // fall. Different entries with keys 7, 7, 0 and a counter of 5 end as 7, 8, 9, with the
        // counter at 9.
        lastKey = list.Select(item => keyOf(item)).Append(lastKey).Max();
        foreach (var item in list)
        {
            if (!Require(taken.Add(keyOf(item)), $"The key {keyOf(item)} names no one {kind}.")) keyOf(item) = ++lastKey;
        }
    }

    private void Limit(ref int value, int least, int most, string what)
    {
        // Both ends are allowed values. The flaw names the value as it was found, before the
        // clamp: a level of 0 is reported as 0 and becomes 1.
        if (!Require(value >= least && value <= most, $"{what} cannot be {value}.")) value = Math.Clamp(value, least, most);
    }

    private delegate ref int KeyOf<in T>(T item);
}
