/*
 * Checks the hero page and the screens around it: levelling, learning skills, resets, roster
 * slots, the collection book and the welcome of new heroes. The setups build a roster through Of,
 * and pinned costs and stats make the expected numbers easy to work out by hand. The bodies tap
 * controls and compare the labels of the shared UI managers with the live or saved record. Keys
 * follow the order in which heroes are added, and Prices cuts the cost labels down to the price
 * alone.
 */
using static Driftward.Game.GameDataKeys;
using static Driftward.Tests.Crew;
using static Driftward.Tests.Pinning;
using static Driftward.Tests.Player;
using HeroSkillType = Driftward.Game.Skill_Hero_Script.HeroSkillType;

namespace Driftward.Tests;

public class HeroInfoTests
{
    [Fact]
    public void ALevelIsPaidForAndSavedAndReordersTheRoster() => GameDriver.Play(
        Of(HeroType.Red, HeroGrade.Rare, 1, record => record.AddHero(HeroType.Kiba, HeroGrade.Rare)), game =>
        {
            // The row of a level holds the price of leaving it, so row 1 pays for the step to 2
            // and row 2 for the step to 3.
            Pin(Tables.hero.GetLvUpCostData_Func(1), new { Gold = 70, Meat = 30, Star = 4 });
            Pin(Tables.hero.GetLvUpCostData_Func(2), new { Gold = 80, Meat = 35, Star = 1 });
            game.OpenHero(First);
            // A hero at level 1 has nothing to hand back, so the reset appears only after the
            // first level is bought.
            Assert.False(game.Sees("ResetLevel"));
            Assert.Equal(["70", "30", "4"], Prices(UI_HeroInfo_Manager.Instance.ingredientDataArr));
            game.Tap("LevelUpHero");

            Assert.Equal((2, new(-70, -30, -4)), (game.Saved.Hero(First).level, game.Saved.Surplus()));
            Assert.True(game.Sees("ResetLevel"));
            Assert.Equal(["80", "35", "1"], Prices(UI_HeroInfo_Manager.Instance.ingredientDataArr));

            game.Tap("HeroInfo/Back");
            // Red was added before Kiba, but its card must come second now that it has reached
            // level 2.
            Assert.Equal(["Lv. 1", "Lv. 2"], Sight.Find("RosterHero").Select(card => card.GetAllBelow<Label>().Single().Text));
        });

    [Fact]
    public void ThePageShowsTheHerosStatsWithItsWeaponAndItsSkillLevels() => GameDriver.Play(
        Of(HeroType.Red, HeroGrade.Rare, 21, record =>
        {
            PinRed(HeroGrade.Rare, 2);
            // Each weapon level above the first adds half of the base value, so at level 3 the
            // weapon gives twice its base: 50 HP and 12 damage.
            Pin((Define_EQUIPLVUP_INCREASE_RATE, .5f), (Define_EQUIPLVUP_INCREASE_MULTIPLE_VALUE, 1));
            Pin(Tables.skill.GetSkillUnlockData_Func(21), new { activeLv = 3, passiveLV = 2 });
            Pin(Tables.equipment.GetEquipData_Func(EquipmentType.Weapon_Melee_2), new { baseHp = 25, baseDmg = 6 });
            record.AddWeapon(EquipmentType.Weapon_Melee_2, 3, wornBy: First);
        }), game =>
        {
            var page = UI_HeroInfo_Manager.Instance;
            game.OpenHero(First);
            // Red alone has (40 + 20 x 10) x 2 = 480 HP and (8 + 20 x 4) x 2 = 176 damage. The
            // weapon raises them to 530 and 188. Defence is 16 + 20 x 2 = 56, without the grade
            // factor.
            Assert.Equal(("21", "530", "188", "56"), (page.lvTmp.Text, page.hpTmp.Text, page.dmgTmp.Text, page.defTmp.Text));
            Assert.Equal(["3", "2"], page.skillElemClassArr.Select(skill => skill.skillLvTmp.Text));
            var hero = game.Record.Hero(First);
            // StatType.Hero leaves the weapon out, which shows that the difference on the page
            // comes from it.
            Assert.Equal((480, 176), (hero.GetHp_Func(UserData_Hero.StatType.Hero), hero.GetDmg_Func(UserData_Hero.StatType.Hero)));

            // The power counts the weapon too. Red is the only hero deployed, so the player's
            // power has to equal his.
            int power = Tables.hero.GetPower_Func(HeroType.Red, 21, HeroGrade.Rare, def: 56, hp: 530, dmg: 188);
            Assert.Equal((power.ToString_Func(), power), (game.Read("HeroPower"), User.common.GetUserPower_Func()));

            game.Tap("LevelUpHero");
            // In the order damage, defence, HP: 4 and 10 a level are doubled by the grade, while
            // the 2 of defence are not.
            Assert.Equal(["+8", "+2", "+20"], page.lvUpTextClass.printElemArr.Select(gain => gain.valueTmp.Text));

            game.Tap(page.skillElemClassArr[1].Node);
            Assert.Equal(Lcz.Text(Localize_UISkillPassive), page.skillInfoClass.heroSkillTypeTmp.Text);
            Assert.EndsWith(Lcz.Format(Localize_UISkillLv, 2), page.skillInfoClass.nameTmp.Text);

            // Upgrades the weapon while the page is open, so the labels have to follow without the
            // page being opened again.
            User.equipment.SetUpgradeSuccess_Func(First);
            // At level 22 Red has 500 HP and 184 damage. The weapon at level 4 gives 2.5 times its
            // base, 62.5 HP and 15 damage, and the half point of HP is dropped.
            Assert.Equal(("562", "199"), (page.hpTmp.Text, page.dmgTmp.Text));
        });

    [Theory]
    [InlineData(ItemType.Gold)]
    [InlineData(ItemType.Meat)]
    [InlineData(ItemType.Star)]
    public void ALevelThatCannotBePaidCostsNothing(ItemType lacking) => GameDriver.Play(
        Of(HeroType.Red, HeroGrade.Rare, 3, record => record.SetItem(lacking, 6)), game =>
        {
            Pin(Tables.hero.GetLvUpCostData_Func(3), new { Gold = 7, Meat = 7, Star = 7 });
            game.OpenHero(First);
            // The query is lazy: it reads the labels anew at each assertion, so the same variable
            // serves before and after the missing unit is earned.
            var red = UI_HeroInfo_Manager.Instance.ingredientDataArr.Where(cost => cost.costTmp.Text.StartsWith("<#ff0000"));
            Assert.Equal(lacking, Assert.Single(red).wealthType);
            // 6 is one short of the price of 7, and the other two currencies are plentiful.
            game.Refuses("LevelUpHero", Localize_ToastLackResource);

            Earn(lacking, 1);
            Assert.Empty(red);
            game.Tap("LevelUpHero");
            // The seventh unit makes the price exactly payable, so the stock has to end at 0 and
            // not below.
            Assert.Equal((4, 0), (game.Saved.Hero(First).level, game.Saved.Quantity(lacking)));
        });

    /// <summary>
    /// The advice depends on whether a higher grade exists: Normal can still evolve, while
    /// Myth_Plus is the last grade.
    /// </summary>
    [Theory]
    [InlineData(HeroGrade.Normal, Localize_UIHeroManagementSuggestEvolution)]
    [InlineData(HeroGrade.Myth_Plus, Localize_UIHeroManagementReachedMaxLv)]
    public void TheGradeCapsTheLevel(HeroGrade grade, string advice) => GameDriver.Play(
        Of(HeroType.Red, grade, 1), game =>
        {
            // Puts the cap one level above the start, so the advice is absent at level 1 and due
            // after a single purchase.
            Pin(Tables.hero.GetHeroGradeData_Func(grade), new { maxLv = 2 });
            game.OpenHero(First);
            Assert.False(game.Sees(Lcz.Text(advice)));
            game.Tap("LevelUpHero");
            game.Until(Lcz.Text(advice), 1);
            game.Refuses("LevelUpHero", Localize_UIHeroInfoMaxLevel);
        });

    [Fact]
    public void HoldingTheButtonLevelsUpUntilASkillAsksToBeLearned() => GameDriver.Play(Of(HeroType.Red, HeroGrade.Epic, 1), game =>
    {
        var page = UI_HeroInfo_Manager.Instance;
        PinRed(HeroGrade.Epic, 3);
        int skillLevel = Tables.skill.GetSkillUnlockConditionLv_Func(HeroSkillType.Passive, 1);
        // Moves the first passive skill to hero level 6, so the step from 5 to 6 is the one that
        // asks for a skill to be learned.
        Pin(Tables.skill.GetSkillUnlockData_Func(skillLevel), new { unlockLv = 6 });
        Pin(Tables.hero.GetLvUpCostData_Func(5), new { Gold = 70, Meat = 30, Star = 4 });
        game.OpenHero(First);
        // The hold has to stop by itself at level 5, where the learning screen takes over from
        // plain levelling.
        game.Hold("LevelUpHero", 15);
        game.Tap("SkillLearn/Cancel");
        // Cancelling must leave the hero at 5 with the skill locked, so the step to 6 hasn't been
        // paid for.
        Assert.Equal((5, true), (game.Saved.Hero(First).level, page.skillElemClassArr[1].IsLock));

        game.Tap("LevelUpHero");
        // Taken before learning, because the gain shown afterwards is checked against the
        // difference.
        int power = User.common.GetUserPower_Func();
        Assert.Equal(["70", "30", "4"], Prices(page.skillLearnClass.ingredientDataArr));
        game.Tap("Learn");
        game.Until("SkillLearned", 1);
        var (gold, meat, stars) = CostOfReaching(6);
        // Learning also buys the level, so the total spent is the cost of rows 1 to 5, with the
        // cancelled attempt charged nothing.
        Assert.Equal((6, new(-gold, -meat, -stars)), (game.Saved.Hero(First).level, game.Saved.Surplus()));
        Assert.Equal($"{User.common.GetUserPower_Func() - power}", page.skillLearnClass.powerValueTmp.Text);
        // At level 6 Red has (40 + 50) x 3 = 270 HP, (8 + 20) x 3 = 84 damage and 16 + 10 = 26
        // defence. The gains are those of one level.
        Assert.Equal("270 (+30) 84 (+12) 26 (+2)", page.skillLearnResultClass.statGainInfo.Read());
        Assert.False(page.skillElemClassArr[1].IsLock);
        Assert.EndsWith("Lv. 1", page.skillLearnResultClass.elemClass.botTmp.Text);
    });

    [Fact]
    public void TheSkillToLearnIsDescribedAtTheHerosLevelAndWaitsForItsPrice() => GameDriver.Play(
        Of(HeroType.Red, HeroGrade.Myth, 1, record =>
        {
            // Puts Red one level below the third level of the active skill, so the next level up
            // is the one that teaches it.
            record.Hero(First).level = Tables.skill.GetSkillUnlockConditionLv_Func(HeroSkillType.Active, 3) - 1;
            record.SetItem(ItemType.Gold, 0);
        }), game =>
        {
            game.OpenHero(First);
            game.Tap("LevelUpHero");
            // The screen has to open even without any gold, since the price is only asked for at
            // Learn.
            Assert.True(game.Sees($"SkillLearn/{LocalizationSystem_Manager.Instance.GetLcz_SkillName_Func(SkillType.Smash)} Lv. 3"));
            game.Tap("AboutSkill");

            var lines = UI_HeroInfo_Manager.Instance.skillInfoClass.descTmpArr;
            // Red knows two of the four levels of this skill, so only the first two lines may have
            // the unlocked colour.
            Assert.Equal([true, true, false, false], lines.Select(line => line.Color == Tables.ui.skillDesc_unlockColor));
            // The third line names the hero level that teaches it, which is the next one.
            Assert.Contains($"Lv.{game.Record.Hero(First).level + 1}", lines[2].Text);

            game.Tap("SkillInfo/Close");
            game.Refuses("Learn", Localize_ToastLackResource);
            // The refusal must not close the screen, so the player can still learn once the price
            // is there.
            Assert.True(game.Sees("SkillLearn"));
        });

    [Fact]
    public void ADescriptionReadsTheObjectThatFightsAndPutsItBack() => GameDriver.Play(game =>
    {
        var red = Tables.hero.GetHeroData_Func(HeroType.Red);
        // At index 0, 12.5 becomes 12 and 37.5 becomes 38, so halves go to the even number. At
        // index 2, 99.9 becomes 99, so there the fraction is cut off.
        foreach (var (index, damage, percent) in new[] { (0, .125f, 12), (0, .375f, 38), (2, .999f, 99) })
        {
            var skill = UI_HeroInfo_SkillInfo_Script.GetSkillClass_Func(HeroSkillType.Active, red, index, 0)!;
            ((SkillData_Function_Deal)skill.aniCallOrderArr[0].functionClassArr[0]).dealValueByAttackDamage = damage;
            // Puts the changed object back in the pool, so the description shows the new value
            // only if it is read from that same object and not from separate data.
            skill.ReturnPool_CallBySkillInfoUI_Func();
            Assert.Contains($" {percent}%", UI_HeroInfo_SkillInfo_Script.GetDesc_Func(HeroSkillType.Active, red, index));
        }
    });

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AResetHandsEverythingBack(bool isFree) => GameDriver.Play(
        Of(HeroType.Red, HeroGrade.Epic, 30, record => record.AddHero(HeroType.Kiba, HeroGrade.Rare, 25)), game =>
        {
            Pin((Define_HEROINFO_LVREFUNDCOST, 37));
            // Makes sure that the refund includes stars, as Kiba has passed level 1.
            Pin(Tables.hero.GetLvUpCostData_Func(1), new { Star = 3 });
            game.Record.isLvResetFree = isFree;
            game.OpenHero(Second);
            game.Tap("ResetLevel");
            // With a free reset, neither the offer of free resets nor the price may be shown.
            Assert.Equal((!isFree, !isFree), (game.Sees("FreeResets"), game.Sees("LevelReset/37")));
            var (gold, meat, stars) = CostOfReaching(25);
            Assert.Equal([new(ItemType.Gold, gold), new(ItemType.Meat, meat), new(ItemType.Star, stars)], Battles.ItemsOn("LevelReset"));
            game.Tap("ConfirmReset");
            game.TakeRewards();

            int price = isFree ? 0 : 37;
            var saved = game.Saved;
            // Red's level shows that only the chosen hero is reset, and Kiba's grade that a reset
            // touches levels alone.
            Assert.Equal((30, 1, HeroGrade.Rare), (saved.Hero(First).level, saved.Hero(Second).level, saved.Hero(Second).heroGrade));
            // Surplus leaves diamonds out, so the price of the reset is checked on its own.
            Assert.Equal((CostOfReaching(25), Plenty - price), (saved.Surplus(), saved.Quantity(ItemType.Diamond)));
            Assert.Equal("1", game.Read("HeroLevel"));
        });

    [Fact]
    public void ResetsAndSlotsNeedTheirDiamonds() => GameDriver.Play(
        Of(HeroType.Red, HeroGrade.Epic, 25, record => record.SetItem(ItemType.Diamond, 1)), game =>
        {
            game.Tap("HeroManagementTab");
            game.Tap("BuySlots");
            game.Refuses("Confirm/Buy", Localize_ToastLackDiamond);
            game.Tap("Confirm/Close");

            game.TapHero(First);
            game.Tap("ResetLevel");
            game.Refuses("ConfirmReset", Localize_ToastLackDiamond);
        });

    [Fact]
    public void EachPurchaseOfSlotsCostsMore() => GameDriver.Play(
        Of(HeroType.Red, HeroGrade.Epic, 1, record =>
        {
            // With one purchase already made there are 5 + 2 = 7 slots, and the next purchase
            // costs 100 + 30 = 130.
            Pin((Define_HERO_SLOT_DEFAULT, 5), (Define_HERO_SLOT_INCREASE, 2));
            Pin((Define_HERO_SLOT_DIA, 100), (Define_HERO_SLOT_DIA_INCREASE, 30));
            record.userHeroSlotUpCnt = 1;
        }), game =>
        {
            game.Tap("HeroManagementTab");
            Assert.Equal("1/7", game.Read("HeroSlots"));
            for (int i = 0; i < 2; i++)
            {
                game.Tap("BuySlots");
                game.Tap("Confirm/Buy");
            }

            // The two purchases cost 130 and 160, and three in all give 5 + 3 x 2 = 11 slots.
            Assert.Equal((3, Plenty - 130 - 160), (game.Saved.userHeroSlotUpCnt, game.Saved.Quantity(ItemType.Diamond)));
            Assert.Equal("1/11", game.Read("HeroSlots"));
            while (!User.hero.IsHeroSlotFull_Func()) User.hero.AddHero_Func(HeroType.Nana);
            // Adding heroes until the game calls the roster full shows that the limit itself has
            // grown and not just the label.
            Assert.Equal(11, game.Record.haveHeroDataList.Count);
        });

    [Fact]
    public void ARosterOfTwoHundredScrollsToItsEndAndPagesRound() => GameDriver.Play(
        Of(HeroType.Red, HeroGrade.Epic, 2, record =>
        {
            // Starts at 1 because Red is already there, so the last Nana gets key 200.
            for (int i = 1; i < 200; i++) record.AddHero(HeroType.Nana, HeroGrade.Normal);
        }), game =>
        {
            var screen = UI_HeroInfo_Manager.Instance;
            game.OpenHero(200);
            game.Tap("NextHero");
            // Going on from the last hero leads round to the first, and going back from the first
            // leads to the last.
            Assert.Equal(First, screen.SelectedElemUserHeroKey);
            game.Tap("PreviousHero");
            Assert.Equal(200, screen.SelectedElemUserHeroKey);
        });

    [Fact]
    public void TheBookHoldsEveryHeroOnceAndUnlocksAsTheyJoin() => GameDriver.Play(Of(HeroType.Red, HeroGrade.Epic, 1), game =>
    {
        var pages = UI_HeroManagement_Manager.Instance.collectionBookClass.groupElemArr.SelectMany(group => group.elemClassArr).ToList();
        // Both sides are sorted because the book groups its pages. A missing or repeated hero
        // would make the lists differ.
        Assert.Equal(DataBase_Manager.Hero.AllHeroTypeArr.Order(), pages.Select(page => page.Hero.heroType).Order());

        var sigurd = pages.Single(page => page.Hero.heroType == HeroType.Sigurd);
        // Keeps hold of the page found before Sigurd joins, so that same page has to unlock
        // without the book being built again.
        Assert.True(sigurd.IsLock);
        User.hero.AddHero_Func(HeroType.Sigurd);
        Assert.False(sigurd.IsLock);

        // The book shows a hero at the level cap of the highest grade, so this pinned cap must
        // turn up as the level.
        Pin(Tables.hero.GetHeroGradeData_Func(HeroGrade.Myth_Plus), new { maxLv = 222 });
        game.Tap("HeroManagementTab");
        game.Tap("CollectionTab");
        game.Tap(pages[0].Node);
        // Paging back from the first page leads round to the last one in the book's own order,
        // even if that hero is still locked.
        game.Tap("PreviousHero");
        Assert.True(game.Sees("HeroInfo/" + LocalizationSystem_Manager.Instance.GetLcz_Func(pages[^1].Hero.heroType)));
        Assert.Equal((false, "222"), (game.Sees("LevelUpHero"), game.Read("HeroLevel")));
    });

    [Fact]
    public void NewcomersAreWelcomedOneAfterAnother() => GameDriver.Play(game =>
    {
        var screen = UI_HeroInfo_Manager.Instance;
        screen.Add_NewHero_Func(HeroType.Kiba, HeroGrade.Rare);
        screen.Add_NewHero_Func(HeroType.Frigg, HeroGrade.Epic);
        // Called once for both heroes: they wait in a queue, and each tap on Welcome brings up the
        // next in the order they were added.
        screen.Activate_NewHero_Func();
        foreach (string name in (string[])[Localize_HeroNameKiba, Localize_HeroNameFrigg])
        {
            game.Until($"NewHero/{Lcz.Text(name)}", 2);
            game.Tap("Welcome");
        }

        // After the last newcomer the screen has to close by itself.
        Assert.False(screen.IsActive);
    });

    /// <summary>
    /// Takes the text after the last slash, which drops the part in front of the price. A label
    /// without a slash is returned whole.
    /// </summary>
    private static IEnumerable<string> Prices(UI_HeroInfo_Manager.IngredientData[] costs) =>
        costs.Select(cost => cost.costTmp.Text.Split('/')[^1]);
}
