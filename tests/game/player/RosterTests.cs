/*
 * Checks the player's heroes, parties, weapons and items: how power is added up, what removing a
 * hero leaves behind, what a party lacks for its next level, and in which order things are listed.
 * Of builds a starting record with the heroes and items a test needs, and the test then acts
 * through User and reads the result there or from Tables. First and Second are the keys of the
 * first two heroes in such a record. Pin overrides table values where an expected number depends
 * on them.
 */
using static Driftward.Tests.Crew;
using static Driftward.Tests.Pinning;
using static Driftward.Tests.Player;
using BaseItemData = Driftward.Game.DataBase_Manager.Item.BaseItemData;
using Party = Driftward.Game.UserSystem_Manager.Hero.DeploiedHeroData;
using StatType = Driftward.Game.UserData_Hero.StatType;

namespace Driftward.Tests;

public class RosterTests
{
    [Fact]
    public void AWearersPowerFollowsItsPieceAndSurvivesARestart()
    {
        using var folder = new TempFolder();
        var setup = new GameSetup { Folder = folder.Path };
        float lastPower = GameDriver.Ask(setup, game =>
        {
            // The hero is fetched once and read after every change, so a hero already in hand must
            // show later changes to its weapon.
            var hero = User.hero.GetUserHeroData_Func(1);
            int piece = User.equipment.AddEquip_Func(EquipmentType.Weapon_Melee_3).userEquipKey;
            float bare = hero.GetPower_Func(StatType.Total), power = bare;
            Action[] gains =
            [
                () => User.hero.SetArmed_Func(1, piece),
                () => User.equipment.SetUpgradeSuccess_Func(piece),
                () => User.equipment.SetEnhance_Func(piece),
            ];
            foreach (var gain in gains)
            {
                gain();
                Assert.True(hero.GetPower_Func(StatType.Total) > power);
                power = hero.GetPower_Func(StatType.Total);
            }

            // Taking the piece off must give back exactly the bare power, and putting it on again
            // keeps the piece's gains, which the next session then compares.
            User.hero.SetDisarmed_Func(1);
            Assert.Equal(bare, hero.GetPower_Func(StatType.Total));
            User.hero.SetArmed_Func(1, piece);
            return power;
        });

        GameDriver.Play(setup, game =>
        {
            Assert.Equal(lastPower, User.hero.GetUserHeroData_Func(1).GetPower_Func(StatType.Total));
            Assert.True(User.equipment.GetUserEquipData_Func().Single().IsArmed_Func());
        });
    }

    [Fact]
    public void PowerFollowsGrowthAndAddsUpOverAPartyAndOverAllHeroes() => GameDriver.Play(
        Of(HeroType.Red, HeroGrade.Rare, 8, record =>
        {
            record.AddHero(HeroType.Kiba, HeroGrade.Epic, 20);
            record.AddHero(HeroType.Thebe, HeroGrade.Normal, 3);
        }), game =>
        {
            var heroes = Tables.hero;
            int kiba = heroes.GetPower_Func(HeroType.Kiba, 20, HeroGrade.Epic);
            int thebe = heroes.GetPower_Func(HeroType.Thebe, 3, HeroGrade.Normal);
            // The third hero stays out of the party, so party power and total power must differ by
            // exactly that hero's share.
            var party = Party.Initialize() with { userHeroKey_1 = Second, userHeroKey_3 = First };
            User.stage.SetDeployHero_Func(party);

            // Each step starts from the result of the one before: level 8 to 9, Rare to Rare_Plus
            // with the level kept, then back to level 1 with the grade kept.
            foreach (var (grow, level, grade) in new (Action, int, HeroGrade)[]
            {
                (() => User.hero.LevelUp_Func(First), 9, HeroGrade.Rare),
                (() => User.hero.OnEvolve_Func(First), 9, HeroGrade.Rare_Plus),
                (() => User.hero.LevelReset_Func(First), 1, HeroGrade.Rare_Plus),
            })
            {
                grow();
                int red = heroes.GetPower_Func(HeroType.Red, level, grade);
                Assert.Equal((red + kiba, red + kiba + thebe), (party.GetPartyPower_Func(), User.common.GetUserPower_Func()));
            }

            // The recent deployment keeps the power from the time it was set, with Red at level 8
            // and Rare, although the hero has changed three times since.
            Assert.Equal(heroes.GetPower_Func(HeroType.Red, 8, HeroGrade.Rare) + kiba, User.stage.GetRecentDeployHeroPower_Func());
            Assert.Empty(User.hero.GetUserHeroData_Func(HeroGrade.Rare));
            var hero = Assert.Single(User.hero.GetUserHeroData_Func(HeroGrade.Rare_Plus));

            const StatType All = StatType.Total;
            Pin(heroes.GetHeroData_Func(HeroType.Red), new { moveSpeed = 3, attackInterval = 2, critPer = .5f });
            Assert.Equal((3, 2, .5f), (hero.GetMoveSpeed_Func(All), hero.GetAtkInterval_Func(All), hero.GetCritPer_Func(All)));
        });

    [Fact]
    public void ARemovedHeroLeavesItsPartiesAndItsPieceButItsTypeStaysKnown() => GameDriver.Play(game =>
    {
        (StageType Type, ElementalType Element)[] kinds =
        [
            (StageType.Normal, default), (StageType.EquipDungeon, default), (StageType.InfiniteTower, ElementalType.Fire),
            (StageType.InfiniteTower, ElementalType.Ice), (StageType.InfiniteTower, ElementalType.Grass),
        ];
        // Gives eight parties that all differ. Hero 1 sits at index % 4, and the index / 4 term
        // shifts hero 2 in the second half: party 0 has them in places 0 and 1, party 4 in 0 and
        // 2. A party stored under the wrong stage or preset is therefore noticed.
        var parties = Enumerable.Range(0, 8).Select(index => new Party { [index % 4] = 1, [(index + 1 + index / 4) % 4] = 2 }).ToArray();
        // Zip ends with the five stage kinds; the remaining three parties become presets 0 to 2.
        foreach (var ((type, element), party) in kinds.Zip(parties)) User.stage.SetDeployHero_Func(type, element, party);
        foreach (var (preset, party) in parties[5..].Index()) User.stage.SetDeployHero_Party_Func(preset, party);
        var piece = User.equipment.AddEquip_Func(EquipmentType.Weapon_Melee_1);
        User.hero.SetArmed_Func(1, piece.userEquipKey);

        User.hero.RemoveHero_Func(1);

        // Only hero 2 is left, so the player's total equals the power of the first party, to which
        // the removed hero adds nothing.
        Assert.Equal(User.common.GetUserPower_Func(), parties[0].GetPartyPower_Func());
        // Empties just the place of hero 1 in the expected parties, so hero 2 must have kept its
        // own place.
        for (int index = 0; index < parties.Length; index++) parties[index][index % 4] = Party.Empty;
        Assert.Equal(parties[..5], kinds.Select(kind => User.stage.GetDeployHeroData_Func(kind.Type, kind.Element)));
        Assert.Equal(parties[5..], Enumerable.Range(0, 3).Select(User.stage.GetDeployHeroData_Party_Func));
        Assert.Equal((false, false, false),
            (piece.IsArmed_Func(), User.hero.IsHeroHave_Func(HeroType.Red), User.hero.IsHeroLock_Func(HeroType.Red)));

        Assert.Empty(User.hero.GetUserHeroData_Func(ElementalType.Fire));
        User.hero.AddHero_Func(HeroType.Red);
        // The new hero gets key 3 although key 1 is free, so a stale reference to 1 cannot point
        // to it.
        Assert.Equal(3, User.hero.GetUserHeroData_Func(HeroType.Red).Single().userHeroKey);
    });

    [Fact]
    public void APartyLacksWhatItsHighestHeroNeedsAndTheStarsThatAnyoneDoes() => GameDriver.Play(
        Of(HeroType.Red, HeroGrade.Rare, 5, record => record.AddHero(HeroType.Horus, HeroGrade.Normal, 8)), game =>
        {
            Pin(Tables.hero.GetHeroData_Func(HeroType.Horus), new { elementalType = ElementalType.Fire });
            // Red at level 5 needs the stars and Horus at level 8 needs the most gold and meat.
            // Gold and meat are judged by the highest hero alone, stars by each hero in the party.
            Pin(Tables.hero.GetLvUpCostData_Func(5), new { Gold = 1, Meat = 1, Star = 4 });
            Pin(Tables.hero.GetLvUpCostData_Func(8), new { Gold = 100, Meat = 20, Star = 0 });
            var party = Party.Initialize() with { userHeroKey_0 = First, userHeroKey_2 = Second };
            foreach (var (gold, meat, stars, lacks, shorter) in new[]
            {
                (100, 19, 4, (false, true, false), ItemType.Meat), (99, 20, 3, (true, false, true), ItemType.Gold),
                (50, 5, 9, (true, true, false), ItemType.Meat),
            })
            {
                User.item.SetItem_Func(ItemType.Gold, gold);
                User.item.SetItem_Func(ItemType.Meat, meat);
                User.item.SetItem_Func(ItemType.Star, stars);
                Assert.Equal(lacks, (party.IsLackWealth_Gold_Func(), party.IsLackWealth_Meat_Func(), party.IsLackWealth_Star_Func()));
                Assert.Equal(shorter, party.GetLackWealth_GoldOrMeat_Func());
            }

            // Tuple items are evaluated from left to right, so buff is already set when the second
            // one reads it.
            Assert.Equal((true, 0), (User.battle.TryGetPartyBuff_Func(out int buff, party), buff));
            Assert.False(User.battle.TryGetPartyBuff_Func(out _));
        });

    [Fact]
    public void EqualWeaponsKeepTheirPlacesInALongList() => GameDriver.Play(game =>
    {
        // A short list keeps its order under any sort.
        int[] keys = [.. Enumerable.Range(0, 40).Select(_ => User.equipment.AddEquip_Func(EquipmentType.Weapon_Melee_3).userEquipKey)];

        // The keys are in the order of adding, and the filter leaves out weapons the player had
        // before. An unstable sort would be free to shuffle forty equal entries.
        Assert.Equal(keys, game.Record.equipmentData.userEquipDataList.Select(weapon => weapon.userEquipKey).Where(keys.Contains));
    });

    [Fact]
    public void HeroesWeaponsAndItemsAreListedBestFirst() => GameDriver.Play(
        Of(HeroType.Red, HeroGrade.Epic, 1, record =>
        {
            record.AddHero(HeroType.Kiba, HeroGrade.Rare);
            record.AddHero(HeroType.Red, HeroGrade.Normal, 2);
            record.AddHero(HeroType.Horus, HeroGrade.Rare);
            record.AddWeapon(EquipmentType.Weapon_Melee_1, 9);
            record.AddWeapon(EquipmentType.Weapon_Melee_2);
            record.AddWeapon(EquipmentType.Weapon_Tank_2);
            record.AddWeapon(EquipmentType.Weapon_Melee_2, 3);
            record.SetItem(ItemType.StoneFire, 5);
            record.SetItem(ItemType.StoneIce, 6);
            record.SetItem(ItemType.StoneMistic, 1);
            record.SetItem(ItemType.GoldBox48H, 9);
        }), game =>
        {
            User.hero.AddHero_Func(HeroType.Red, HeroGrade.Legend);
            // Level goes before grade: the Normal hero at level 2 leads, followed by Legend, Epic
            // and the two Rares.
            Assert.Equal([3, 5, 1, 4, 2], User.hero.GetUserHeroDataAll_Func().Select(hero => hero.userHeroKey));
            // The index is zero-based, so 3 asks for the fourth hero.
            Assert.True(User.hero.TryGetUserHeroData_LvOrder_Func(3, out var fourth));
            Assert.Equal(4, fourth.userHeroKey);

            User.equipment.AddEquip_Func(EquipmentType.Weapon_Ranged_3);
            // For weapons grade goes before level, so the Normal piece at level 9 comes last.
            // Between the two Melee_2 pieces, level 3 goes first.
            Assert.Equal([5, 4, 3, 2, 1], User.equipment.GetUserEquipData_Func().Select(weapon => weapon.userEquipKey));
            User.equipment.TryGetUserEquipKey_Func(HeroJob.Melee, out var melee);
            Assert.Equal([4, 2, 1], melee);

            // With the Normal maximum pinned to 9, upgrading piece 1 must leave it at level 9.
            Pin((GameDataKeys.Define_EQUIP_MAXLV_NORMAL, 9));
            User.equipment.SetUpgradeSuccess_Func(1);
            User.equipment.RemoveEquip_Func(2);
            User.equipment.TryGetUserEquipKey_Func(HeroJob.Melee, out melee);
            Assert.Equal([3, 9], melee.Select(key => User.equipment.GetUserEquipData_Func(key).equipLv));

            // Only the Epic has a grade to go to, and it goes ahead of the other Legend by its level.
            User.equipment.SetUpgradeSuccess_Func(5);
            User.equipment.AddEquip_Func(EquipmentType.Weapon_Tank_4);
            foreach (int key in (int[])[3, 5]) User.equipment.SetEnhance_Func(key);
            Assert.Equal(["5 Legend", "6 Legend", "4 Rare", "3 Rare", "1 Normal"],
                User.equipment.GetUserEquipData_Func().Select(piece => $"{piece.userEquipKey} {piece.GetEquipGrade_Func()}"));

            game.Tap("OpenInventory");
            // The order follows the item type and not the quantity or the order of adding. Nodes
            // without an item element yield null, which OfType drops.
            Assert.Equal(
                [new(ItemType.StoneMistic, 1), new(ItemType.StoneIce, 6), new(ItemType.StoneFire, 5), new(ItemType.GoldBox48H, 9)],
                Sight.Nodes.Select(node => node.Get<UI_ItemElem_Common_Script>()?.GetBaseItemData).OfType<BaseItemData>());
        });
}
