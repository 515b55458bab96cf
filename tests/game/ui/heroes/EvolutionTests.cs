/*
 * Checks evolution, in which a hero rises a grade by consuming others whose levels are refunded,
 * both by hand and through the automatic screen. The setups pin recipes and add heroes in a fixed
 * order, because the tests name heroes by the keys that this order gives them. The bodies then tap
 * through the screens and compare the save with CostOfReaching, which sums the same cost table
 * that the pins change. Refunds show up as Surplus, since the players start with Plenty of each
 * currency and spend none of it on levels here.
 */
using static Driftward.Game.GameDataKeys;
using static Driftward.Tests.Crew;
using static Driftward.Tests.Pinning;
using static Driftward.Tests.Player;

namespace Driftward.Tests;

public class EvolutionTests
{
    [Fact]
    public void AnEvolutionUsesUpItsIngredientsAndRefundsTheirLevels() => GameDriver.Play(
        Of(HeroType.Red, HeroGrade.Normal, 12, record =>
        {
            // A count of 3 includes the hero that evolves, so Hathor needs two ingredients.
            Recipe(HeroGrade.Normal, count: 3, isSameHeroType: false);
            record.AddHero(HeroType.Horus, HeroGrade.Normal, 5);
            // Gives the refund a known share of stars: both consumed heroes have passed level 1,
            // so this row adds 3 for each.
            Pin(Tables.hero.GetLvUpCostData_Func(1), new { Star = 3 });
            record.AddHero(HeroType.Hathor, HeroGrade.Normal, 3);
            record.AddHero(HeroType.Kiba, HeroGrade.Normal);
            record.AddWeapon(EquipmentType.Weapon_Melee_1, wornBy: First);
        }), game =>
        {
            // Kiba is the fourth hero added. Recipe makes it ice while Hathor, the one evolving,
            // is fire, so it can't be an ingredient.
            const int OfIce = 4;
            game.Tap("EvolutionTab");
            game.TapHero(Third);
            game.TapHero(OfIce);
            game.Until(Lcz.Text(Localize_ToastWrongEvolutionIngredient), 1);
            game.TapHero(First);
            // One of the two ingredients is still missing.
            game.Refuses("Evolution/Evolve", Localize_ToastLackHero);

            game.TapHero(Second);
            game.TapHero(OfIce);
            game.Until(Lcz.Text(Localize_ToastFullEvolutionIngredient), 1);
            // Tapping a filled slot takes its hero out again, so the evolution is blocked until
            // Second is put back.
            game.Tap("Ingredient");
            Assert.False(UI_HeroEvolution_Manager.Instance.GetEvolutable_Func());
            game.TapHero(Second);
            game.Tap("Evolution/Evolve");
            game.Tap("ConfirmEvolution");
            game.TakeRewards();
            game.Tap("EvolutionDone");

            var saved = game.Saved;
            Assert.Equal([Third, OfIce], saved.haveHeroDataList.Select(hero => hero.userHeroKey));
            // Only the consumed heroes, at levels 12 and 5, are refunded. Hathor keeps its level
            // 3, so the cost of that must not appear in the surplus.
            Assert.Equal((HeroGrade.Normal_Plus, CostOfReaching(12, 5)), (saved.Hero(Third).heroGrade, saved.Surplus()));
            Assert.Equal((3, 1), (saved.Hero(Third).level, saved.userLogData.evolutionHero));
            // The hero that wore this weapon has been consumed, and the weapon must come free
            // instead of staying bound to it.
            Assert.False(User.equipment.IsArmed_Func(First));
            Assert.Equal(2, Sight.Find("EvolutionHero").Count());
            Assert.True(game.CanTap("MainLobbyTab"));
            // The two heroes left differ in grade and element, so there is nothing to pair.
            Assert.False(game.Sees("AutoEvolve"));
        });

    [Fact]
    public void ARecipeTakesOnlyItsGradeAndTypeAndTheHighestGradeIsTheLast() => GameDriver.Play(
        Of(HeroType.Red, HeroGrade.Myth, 2, record =>
        {
            // Here the ingredient is of a lower grade than the hero that evolves, so a Myth hero
            // needs one Legend_Plus of its own type.
            Pin(Tables.hero.GetHeroGradeData_Func(HeroGrade.Myth),
                new { ingredientCount = 2, isSameHeroType = true, ingredientGrade = HeroGrade.Legend_Plus, maxLv = 240 });
            Pin(Tables.hero.GetHeroGradeData_Func(HeroGrade.Myth_Plus), new { maxLv = 277 });
            PinRed(HeroGrade.Myth, 3);
            PinRed(HeroGrade.Myth_Plus, 5);
            record.AddHero(HeroType.Red, HeroGrade.Legend_Plus);
            record.AddHero(HeroType.Horus, HeroGrade.Legend_Plus);
            // These get keys 4 to 6. They have the right type but the wrong grade, while Horus,
            // with key 3, has the right grade but the wrong type.
            foreach (var grade in (HeroGrade[])[HeroGrade.Normal, HeroGrade.Legend, HeroGrade.Myth]) record.AddHero(HeroType.Red, grade);
        }), game =>
        {
            var screen = UI_HeroEvolution_Manager.Instance;
            game.Tap("EvolutionTab");
            game.TapHero(First);
            // The query is lazy, so the grid is read when the assertion below runs through it.
            var grid = Sight.Nodes.Select(node => node.Get<UI_HeroEvolution_HeroListElem_Script>());
            Assert.Equal([Second], grid.Where(entry => entry is { lockObj.Shown: false }).Select(entry => entry!.UserHeroKey));
            // Second comes last because it fills the only ingredient slot. The wrong heroes have
            // to be tried while that slot is still empty.
            foreach (int key in (int[])[3, 4, 5, 6, Second])
            {
                game.TapHero(key);
                // The key stands on both sides only so that a failure shows which hero caused it.
                Assert.Equal((key, key == Second), (key, screen.GetEvolutable_Func()));
            }

            game.Tap("Evolution/Evolve");
            // At level 2 Red has (40 + 10) HP and (8 + 4) damage before the grade factor: times 3
            // gives 150 and 36, times 5 gives 250 and 60. Defence is 16 + 2 in both grades, as the
            // factor leaves it alone.
            Assert.Equal(["240 150 36 18", "277 250 60 18"], screen.previewClass.previewDataArr.Select(
                side => $"{side.maxLvTmp.Text} {side.hpTmp.Text} {side.dmgTmp.Text} {side.defTmp.Text}"));
            // Power comes from the game's own formula, fed with the figures worked out above, so
            // this checks what goes into it and not the formula itself.
            int before = Tables.hero.GetPower_Func(HeroType.Red, 2, HeroGrade.Myth, def: 18, hp: 150, dmg: 36);
            int after = Tables.hero.GetPower_Func(HeroType.Red, 2, HeroGrade.Myth_Plus, def: 18, hp: 250, dmg: 60);
            Assert.Equal([$"{before}", $"{after}"], screen.previewClass.previewDataArr.Select(side => side.powerTmp.Text));
            game.Tap("ConfirmEvolution");
            Assert.Equal($"(+{after - before})", screen.resultClass.statGainInfo.plusPowerTmp.Text);
            // Defence doesn't change, so its gain label is empty and the joined text ends in a
            // space.
            Assert.Equal("250 (+100) 60 (+24) 18 ", screen.resultClass.statGainInfo.Read());
            Assert.Equal(("277", "(+37)"), (screen.resultClass.maxLvTmp.Text, screen.resultClass.plusMaxLvTmp.Text));
            game.Tap("EvolutionDone");
            Assert.Equal((HeroGrade.Myth_Plus, 5), (game.Settled().Hero(First).heroGrade, game.Saved.haveHeroDataList.Count));

            // Myth_Plus is the last grade, so choosing the hero again must offer no evolution.
            game.TapHero(First);
            Assert.False(game.Sees("Evolution/Evolve"));
        });

    [Fact]
    public void AutomaticEvolutionCoversTheFourLowestGradesAndRefundsEachIngredientOnce() => GameDriver.Play(
        Of(HeroType.Red, HeroGrade.Normal, 30, record =>
        {
            Recipe(HeroGrade.Normal, count: 3, isSameHeroType: false);
            record.AddHero(HeroType.Horus, HeroGrade.Normal, 11);
            record.AddHero(HeroType.Hathor, HeroGrade.Normal, 4);
            // Each of these grades gets one complete pair, so the first run makes one evolution in
            // each of the four grades.
            foreach (var grade in (HeroGrade[])[HeroGrade.Normal_Plus, HeroGrade.Rare, HeroGrade.Rare_Plus])
            {
                Recipe(grade, count: 2, isSameHeroType: false);
                record.AddHero(HeroType.Kiba, grade, 2);
                record.AddHero(HeroType.Thebe, grade, 2);
            }

            // Added last, so its key is 10. In the first run it finds no partner, because the
            // other Normal_Plus heroes are ice and it is fire.
            record.AddHero(HeroType.Horus, HeroGrade.Normal_Plus, 3);
        }), game =>
        {
            void EvolveAll()
            {
                game.Tap("AutoEvolve");
                game.Tap("EvolveAll");
                game.TakeRewards();
                // The second reward window holds the refund. Several ingredients may be refunded
                // at once, yet gold must appear as one summed entry.
                Assert.Single(Battles.ItemsOn("RewardPopUp"), item => item.itemType == ItemType.Gold);
                game.TakeRewards();
            }

            game.Tap("EvolutionTab");
            EvolveAll();
            // Two Normal_Plus heroes remain: Horus, who waited, and Red, who has just arrived. Red
            // must not evolve a second time in the same run.
            Assert.Equal(
                [HeroGrade.Normal_Plus, HeroGrade.Normal_Plus, HeroGrade.Rare, HeroGrade.Rare_Plus, HeroGrade.Epic],
                game.Saved.haveHeroDataList.Select(hero => hero.heroGrade).Order());
            // The four evolutions consume heroes at levels 11, 4, 2, 2 and 2. The level 30 hero
            // evolves and is not refunded yet.
            Assert.Equal((4, CostOfReaching(11, 4, 2, 2, 2)), (game.Saved.userLogData.evolutionHero, game.Saved.Surplus()));

            // The hero that has been in the grade longer is the one that evolves.
            EvolveAll();
            // Red, at level 30, is now the ingredient for Horus although its key is lower, so the
            // surplus grows by the cost of 30 levels.
            Assert.Equal((HeroGrade.Rare, CostOfReaching(11, 4, 2, 2, 2, 30)), (game.Saved.Hero(10).heroGrade, game.Saved.Surplus()));
        });

    [Fact]
    public void AutomaticEvolutionPairsByRecipeAndSkipsWhatIsUnchecked() => GameDriver.Play(
        Of(HeroType.Red, HeroGrade.Rare, 1, record =>
        {
            Recipe(HeroGrade.Rare, count: 2, isSameHeroType: true);
            Recipe(HeroGrade.Normal, count: 3, isSameHeroType: false);
            // These get keys 2 to 4. Red can pair with 3, which leaves 4 without a partner, and
            // Horus has nobody of its own type.
            foreach (var type in (HeroType[])[HeroType.Horus, HeroType.Red, HeroType.Red]) record.AddHero(type, HeroGrade.Rare);
            foreach (var type in (HeroType[])[HeroType.Nana, HeroType.Kiba, HeroType.Thebe, HeroType.Robin, HeroType.Sigurd])
                record.AddHero(type, HeroGrade.Normal);
            // Two equal heroes of Epic grade, which is above the four that the automatic screen
            // covers, so they must not show up as a pair.
            record.AddHero(HeroType.Frigg, HeroGrade.Epic);
            record.AddHero(HeroType.Frigg, HeroGrade.Epic);
        }), game =>
        {
            game.Tap("EvolutionTab");
            game.Tap("AutoEvolve");
            // Nodes without a pair give null, which OfType drops. The query is lazy and reads the
            // screen at the assertion.
            var pairs = Sight.Nodes.Select(node => node.Get<UI_AutoEvolute_ElemGroup_Script>()?.EvoluteData)
                .OfType<UI_AutoEvolute_Script.AutoEvoluteData>();
            // Rare goes by hero type, so Red 1 takes Red 3. Normal goes by element, so Kiba 6
            // takes Thebe 7 and Sigurd 9 and passes over Robin 8.
            Assert.Equal(
                ["1<3", "6<7,9"], pairs.Select(pair => $"{pair.evolutionUserHeroKey}<{string.Join(',', pair.ingredientUserHeroKeyArr)}"));
            var results = Sight.Nodes.Select(node => node.Get<UI_AutoEvolute_ElemGroup_Script>()?.resultCardClass.GetHeroGrade);
            Assert.Equal([HeroGrade.Rare_Plus, HeroGrade.Normal_Plus], results.OfType<HeroGrade>());

            // Unchecks the Normal pair, so only Red evolves: 11 heroes less one ingredient leave
            // 10.
            game.Tap("Pair");
            game.Tap("EvolveAll");
            var saved = game.Saved;
            Assert.Equal((10, 1), (saved.haveHeroDataList.Count, saved.userLogData.evolutionHero));
            Assert.Equal((HeroGrade.Rare_Plus, HeroGrade.Normal), (saved.Hero(First).heroGrade, saved.Hero(6).heroGrade));

            game.TakeRewards();
            // The consumed hero was at level 1 and had cost nothing, so no refund window may
            // follow the first one.
            Assert.False(game.Sees("RewardPopUp"));
            Assert.True(game.CanTap("AutoEvolve"));
        });

    /// <summary>
    /// Each string is a script of moves for Interrupt, which cuts into the reward windows at
    /// different moments, with quitting as the last move.
    /// </summary>
    [Theory]
    [InlineData("close wait close wait quit")]
    [InlineData("quit")]
    [InlineData("close quit")]
    [InlineData("pause close wait quit")]
    [InlineData("close wait pause close wait quit")]
    public void TheAutomaticRefundArrivesExactlyOnce(string moves) => GameDriver.Play(
        Of(HeroType.Red, HeroGrade.Rare, 1, record =>
        {
            Recipe(HeroGrade.Rare, count: 2, isSameHeroType: true);
            record.AddHero(HeroType.Red, HeroGrade.Rare, 22);
        }), game =>
        {
            game.Tap("EvolutionTab");
            game.Tap("AutoEvolve");
            game.Tap("EvolveAll");
            game.Interrupt(moves);

            // Only the level 22 hero is consumed. A lost refund would leave zero here and a
            // repeated one would double the amount.
            Assert.Equal(CostOfReaching(22), game.Saved.Surplus());
        });

    /// <summary>
    /// Pins a recipe whose ingredients have the grade of the evolving hero, which is itself part of
    /// count. With isSameHeroType false, heroes are matched by element. That parameter's name
    /// becomes the name of the pinned member, so renaming it would change what is pinned.
    /// </summary>
    private static void Recipe(HeroGrade grade, int count, bool isSameHeroType)
    {
        Pin(Tables.hero.GetHeroGradeData_Func(grade), new { ingredientCount = count, isSameHeroType, ingredientGrade = grade });
        // The tests tell them apart by element.
        foreach (var (fire, ice) in new[] { (HeroType.Horus, HeroType.Kiba), (HeroType.Hathor, HeroType.Sigurd) })
        {
            Pin(Tables.hero.GetHeroData_Func(fire), new { elementalType = ElementalType.Fire });
            Pin(Tables.hero.GetHeroData_Func(ice), new { elementalType = ElementalType.Ice });
        }
    }
}
