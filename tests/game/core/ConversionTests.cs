/*
 * Checks the lookups that turn the game's enums into pool keys, item types, indices, effects and
 * languages. Most tests run whole enums through a conversion, either asserting a rule per value or
 * joining the results into one string, where a dash stands for no result. Many expected names are
 * built from the enum names themselves, so renaming a member on one side alone breaks a test.
 * Where reported errors matter, the body runs inside Fresh.Run and reads LoggedErrors.
 */
using System.Globalization;
using static Driftward.Game.PoolingSystem_Manager;
using static Driftward.Tests.Listing;

namespace Driftward.Tests;

public class ConversionTests
{
    [Fact]
    public void EveryKindOfPooledThingHasAKeyOfItsOwn()
    {
        // Drops the enum's default and the unpooled values, converts the rest, then requires keys
        // that are defined, not None, and different from one another. A new enum member is picked
        // up by itself and fails here until it gets a key or is listed as unpooled.
        static void AllDistinct<T>(Func<T, PoolingType> convert, params T[] unpooled) where T : struct, Enum
        {
            // Except also removes repeated values, so two enum names with one number reach
            // ToDictionary once instead of throwing for a duplicate key.
            var keys = Enum.GetValues<T>().Except([default, .. unpooled]).ToDictionary(value => value, convert);
            Assert.DoesNotContain(keys, pair => pair.Value == PoolingType.None || !Enum.IsDefined(pair.Value));
            Assert.Distinct(keys.Values);
        }

        // The grade is held fixed so that only the hero varies; grades of one hero may share a
        // key, which is no clash between heroes.
        AllDistinct<HeroType>(hero => GetPoolingType_Func(hero, HeroGrade.Myth_Plus));
        AllDistinct<MonsterType>(monster => GetPoolingType_Func(monster, MonsterGrade.ChapBoss));
        AllDistinct<ProjectileType>(GetPoolingType_Func);
        AllDistinct<EffectType>(GetPoolingType_Func);
        AllDistinct<FinishCondition>(GetPoolingType_Func);
        AllDistinct<DamagePrintType>(GetPoolingType_Func);
        AllDistinct<Abnormal_Summon_Script.SummonType>(GetPoolingType_Func);
        AllDistinct<SkillData_SummonWay.SummonWay>(GetPoolingType_Func);
        AllDistinct<Zone_Script.ZoneType>(GetPoolingType_Func);
        // T is inferred from the excluded value here, and that in turn picks the overload of
        // GetPoolingType_Func.
        AllDistinct(GetPoolingType_Func, StageFieldType.Elite);
        AllDistinct<IslandPathType>(GetPoolingType_Func);
        AllDistinct<WorldType>(world => GetPoolingType_StageIsland_Func(world, StageIslandType.WorldBoss));
        AllDistinct(
            GetPoolingType_Func, AbnormalType.Summon, AbnormalType.Anubis_Psv_WeaknessAtk, AbnormalType.Horus_Psv_Explosion,
            AbnormalType.Horus_Psv_DmgUp, AbnormalType.Common_DamageShare);
    }

    [Fact]
    public void GradesAndIndicesStayWithinTheirFamily()
    {
        // Rare_Plus lands on the Rare view: the plus does not lead to a view of its own.
        Assert.Equal(PoolingType.Hero_Red_02_Rare_View, GetPoolingType_Func(HeroType.Red, HeroGrade.Rare_Plus));
        Assert.Equal(PoolingType.Hero_Nana_05_Myth_View, GetPoolingType_Func(HeroType.Nana, HeroGrade.Myth));
        Assert.Equal(PoolingType.Monster_Bee_Yellow_02_Boss_View, GetPoolingType_Func(MonsterType.Bee, MonsterGrade.Boss));
        Assert.Equal(PoolingType.StageIsland_Snow_B, GetPoolingType_StageIsland_Func(WorldType.Snow, StageIslandType.NormalB));
        // A missing grade, a grade number without a pool and an island index without a pool give
        // None rather than a neighbouring key.
        Assert.Equal(PoolingType.None, GetPoolingType_Func(HeroType.Red, HeroGrade.None));
        Assert.Equal(PoolingType.None, GetPoolingType_Func(MonsterType.Bee, (MonsterGrade)4));
        Assert.Equal(PoolingType.None, GetPoolingType_Island_Func(WorldType.Grass, 3));
    }

    [Fact]
    public void APoolKeyIsNamedAfterWhatItHolds()
    {
        // The underscore after the name makes the whole name count: a key beginning
        // Monster_Beetle_ would not pass for Bee.
        Assert.All(Every.Value<MonsterType>().Except([MonsterType.PinkSlime]), monster =>
            Assert.StartsWith($"Monster_{monster}_", $"{GetPoolingType_Func(monster, MonsterGrade.Normal)}"));
        // Only skills whose first name part is NormalAttack or ChapBoss are held to this rule;
        // ChapBoss_Jump, for example, must give Skill_ChapBoss_Jump.
        Assert.All(Every.Value<SkillType>().Where(skill => $"{skill}".Split('_')[0] is "NormalAttack" or "ChapBoss"), skill =>
            Assert.Equal($"Skill_{skill}", $"{GetPoolingType_Func(skill)}"));
        Assert.All([FinishCondition.Timer, FinishCondition.HpCondition, FinishCondition.Infinite], end =>
            Assert.Equal(($"Abnormal_FinishCondition_{end}", $"SD_F_A_FinishCondition_{end}"),
                ($"{GetPoolingType_Func(end)}", $"{GetPoolingType_EquipOption_Func(end)}")));
        // Three grades share two prefabs: the first two both use the normal one.
        Assert.Equal("Monster_Normal_Prefab Monster_Normal_Prefab Monster_ChapBoss_Prefab",
            Each<MonsterGrade>(grade => GetPoolingType_Func(grade)));
        // Two conversions run in a row, item to field item to key, and Star comes out as Wood.
        Assert.Equal("FieldItem_Gold FieldItem_Wood",
            Each([ItemType.Gold, ItemType.Star], item => GetPoolingType_Func(EnumChange.GetFieldItemType_Func(item))));
        Assert.All([AbnormalType.Poison, AbnormalType.Frozen, AbnormalType.Summon], status =>
            Assert.Equal($"Projectil_Abnormal_{status}", $"{GetPoolingType_ProjectileAbnormal_Func(status)}"));
    }

    [Fact]
    public void GradesElementsJobsAndPeriodsCountInTheirOrderBothWays()
    {
        // Asserts that a value's index equals its place in the Every.Value list and that valueAt,
        // when given, leads back to the same value. Without valueAt the value is compared with
        // itself, so only the index is tested.
        static void CountsInOrder<T>(Func<T, int> indexOf, Func<int, T>? valueAt = null) where T : struct, Enum =>
            Assert.All(Every.Value<T>(), (value, index) => Assert.Equal((index, value), (indexOf(value), valueAt?.Invoke(index) ?? value)));

        CountsInOrder(EnumChange.GetHeroGradeDetailID_Func, EnumChange.GetHeroGradeDetail_Func);
        CountsInOrder<ElementalType>(EnumChange.GetEnumID_Func, EnumChange.GetElementalType_Func);
        CountsInOrder<HeroJob>(EnumChange.GetEnumID_Func, EnumChange.GetHeroJob_Func);
        // Language ids start at 1, so both directions are shifted by one to fit the zero-based
        // count.
        CountsInOrder<LanguageType>(language => EnumChange.GetEnumID_Func(language) - 1, id => EnumChange.GetLanguageType_Func(id + 1));
        CountsInOrder<MonsterGrade>(EnumChange.GetEnumID_Func);
        CountsInOrder<WorldType>(EnumChange.GetEnumID_Func);
        CountsInOrder<LogPeriod>(EnumChange.GetEnumID_Func);
        CountsInOrder<QuestState>(EnumChange.GetEnumID_Func);
        CountsInOrder<UI_ShopElem_DiaMineElem_Script.MineGrade>(EnumChange.GetEnumID_Func);
        // GetEnumID_Func folds ten grades into five ids, unlike the detail id above. Rare_Plus
        // gives 1 and 1 gives back Rare, so the plus is lost on the round trip.
        Assert.Equal("Normal Normal Rare Rare Epic Epic Legend Legend Myth Myth",
            Each<HeroGrade>(grade => EnumChange.GetHeroGrade_Func(EnumChange.GetEnumID_Func(grade))));
    }

    [Fact]
    public void ScrollsKeysBoxesAndWeaponsAreWhatTheirNamesSay()
    {
        foreach (var job in Every.Value<HeroJob>())
        {
            Assert.All([HeroGrade.Normal, HeroGrade.Rare, HeroGrade.Epic], grade =>
                Assert.Equal($"ScrollWeapon{job}{grade}", $"{EnumChange.GetScrollType_Func(job, grade)}"));
            var tiers = Enumerable.Range(1, 4).Select(tier => Enum.Parse<EquipmentType>($"Weapon_{job}_{tier}"));
            Assert.Equal("Normal Rare Epic Legend", Each(tiers, weapon => EnumChange.GetGradeType_Func(weapon)));
            // Only the third tier has a next step, and it leads to the fourth of the same job.
            Assert.Equal($"- - Weapon_{job}_4 -",
                Each(tiers, weapon => EnumChange.TryGetEquipType_Enhance_Func(weapon, out var next) ? next : null));
        }

        // The range test relies on the time boxes standing together in ItemType, from GoldBox2H to
        // StarBox48H.
        Assert.All(Every.Value<ItemType>().Where(item => item is >= ItemType.GoldBox2H and <= ItemType.StarBox48H), box =>
        {
            // Having Box in the suffix keeps a result of 2 from matching a name that ends in 12H.
            Assert.EndsWith($"Box{EnumChange.GetTimeBoxTimer_Func(box, EnumChange.TimeBoxTimerType.Hour)}H", $"{box}");
            // Dividing by 60.0 keeps fractions: 120 minutes gives 2, while 130 gives 2.1666 and
            // fails, which whole-number division would hide.
            Assert.EndsWith($"Box{EnumChange.GetTimeBoxTimer_Func(box, EnumChange.TimeBoxTimerType.Minute) / 60.0}H", $"{box}");
        });
        Assert.Equal("KeyFireTower KeyIceTower KeyGrassTower",
            Each<ElementalType>(element => EnumChange.GetDungeonKeyItemType_Func(new(StageType.InfiniteTower, element))));
        Assert.Equal(ItemType.KeyEquipDungeon, EnumChange.GetDungeonKeyItemType_Func(StageType.EquipDungeon, ElementalType.Ice));
        Assert.Equal("Gold Diamond - - KeyEquipBox",
            Each<CurrencyType>(paid => EnumChange.TryGetItemType_Func(paid, out var item) ? item : null));
    }

    [Fact]
    public void TheInventorySortsByCategoryAndThenTheBestFirst()
    {
        // The sort is stable, so reversing the input first makes categories of equal order come
        // out backwards and fail, instead of passing thanks to their declared order. The trailing
        // space ends the checked part after Key; the order of later categories is left open.
        Assert.StartsWith("Wealth Stone Box Scroll Key ",
            Each(Every.Value<ItemCategory>().Reverse().OrderByDescending(EnumChange.GetSortOrder_Func), category => category));
        Assert.Equal("Ultimate Myth Legend Epic Rare Normal Wealth Material",
            Each(Every.Value<ItemGrade>().OrderByDescending(EnumChange.GetSortOrder_Func), grade => grade));
    }

    [Fact]
    public void WorldsSidesAndBodiesConvertForBattle()
    {
        Assert.Equal("Grass Fire Ice Fire", Each<WorldType>(world => EnumChange.GetElementalType_Func(world)));
        // The inner list runs over both sides for one caller: a hero's ally is Hero and its enemy
        // Monster, and for a monster the two swap.
        Assert.Equal("Hero Monster Monster Hero", Each([CharacterType.Hero, CharacterType.Monster], caller =>
            Each([TargetAlly.Ally, TargetAlly.Enemy], side => EnumChange.GetSearchableType_Func(caller, side))));
        Assert.Equal("Landing_Small Landing_Medium Landing_Large",
            Each<MonsterGrade>(grade => EnumChange.GetLandingEffectType_Func(EnumChange.GetPhysiqueGrade_Func(grade))));
        Assert.All(Every.Value<Zone_Script.ZoneSizeType>()[..3], size =>
            Assert.Equal($"Zone_FireWall_{size}", $"{EnumChange.GetZoneEffectType_Func(Zone_Script.ZoneType.FireWall, size)}"));
        // The slice skips the first zone type; for the two that remain, ExtraLarge resolves to
        // effects named Large.
        Assert.Equal("Zone_Sanctuary_Large_1 Zone_Sanctuary_Large_2",
            Each(Every.Value<Zone_Script.ZoneType>()[1..], zone =>
                EnumChange.GetZoneEffectType_Func(zone, Zone_Script.ZoneSizeType.ExtraLarge)));
    }

    /// <summary>
    /// A key joins a prefix, the skill name, the subtitle and the number 3 with underscores, and an
    /// empty subtitle leaves no gap: Act_Heal_3. The NormalAttack and ChapBoss cases give null
    /// instead of a key.
    /// </summary>
    [Theory]
    [InlineData(SkillType.Heal, "", "Act_Heal_3")]
    [InlineData(SkillType.Heimdall_Passive, "A", "Psv_Heimdall_Passive_A_3")]
    [InlineData(SkillType.NormalAttack_Melee, "", null)]
    [InlineData(SkillType.ChapBoss_Jump, "", null)]
    public void OnlyHeroSkillsHaveTextKeys(SkillType skill, string subTitle, string? key) =>
        Assert.Equal(key, GetPoolingKey_Func(skill, 3, subTitle));

    [Fact]
    public void AValueOutsideATableIsReportedAndGivesTheFallback() => Fresh.Run(() =>
    {
        // Valid lookups go first, and the count of zero shows that they log nothing, so the errors
        // expected below belong to the bad values.
        Assert.Equal((1, 3), (EnumChange.GetEnumID_Func(HeroGrade.Rare_Plus), EnumChange.GetHeroGradeDetailID_Func(HeroGrade.Rare_Plus)));
        Assert.Equal(ItemType.ScrollWeaponSupportEpic, EnumChange.GetScrollType_Func(HeroJob.Support, HeroGrade.Epic));
        Assert.Equal(HeroGrade.Legend, EnumChange.GetGradeType_Func(EquipmentType.Weapon_Tank_4));
        Assert.Equal(0, LoggedErrors.Count);

        // The grade ids run from 0 to 4, so 5 is the first beyond the table.
        Assert.Equal(HeroGrade.None, EnumChange.GetHeroGrade_Func(5));
        LoggedErrors.Expect("_heroGradeID : 5");
        Assert.Equal(ItemType.None, EnumChange.GetScrollType_Func(HeroJob.Melee, HeroGrade.Legend));
        LoggedErrors.Expect("_scrollGrade : Legend");
        // The fallback here is 1, the id of the first language, not zero or None.
        Assert.Equal(1, EnumChange.GetEnumID_Func(LanguageType.None));
        LoggedErrors.Expect("_languageType : None");
    });

    /// <summary>
    /// A regional variant follows its language, so es-MX gives Es. Chinese needs more care: zh-TW
    /// and zh-HK give Tw, but zh-Hans-HK gives English although its region is HK, so matching on
    /// the region alone would fail. A language without a translation, such as is-IS, falls back to
    /// English.
    /// </summary>
    [Theory]
    [InlineData("pt-BR", LanguageType.Pt)]
    [InlineData("es-MX", LanguageType.Es)]
    [InlineData("de-AT", LanguageType.De)]
    [InlineData("fr-CA", LanguageType.Fr)]
    [InlineData("ru-RU", LanguageType.Ru)]
    [InlineData("ja-JP", LanguageType.Japanese)]
    [InlineData("ko-KR", LanguageType.Korea)]
    [InlineData("zh-TW", LanguageType.Tw)]
    [InlineData("zh-HK", LanguageType.Tw)]
    [InlineData("zh-Hans-HK", LanguageType.English)]
    [InlineData("zh-CN", LanguageType.English)]
    [InlineData("is-IS", LanguageType.English)]
    public void ADeviceLanguageWithoutATranslationIsEnglish(string culture, LanguageType language) =>
        Assert.Equal(language, EnumChange.GetCustomLanguageType_Func(new CultureInfo(culture)));

    [Fact]
    public void TheOppositeComparisonIsTrueExactlyWhenTheGivenOneIsNot()
    {
        // The target is the left side of the comparison: .6 is over .5, so Over holds for a value
        // of .5 and a target of .6.
        Assert.True(CompareType.Over.GetResult_Func(.5f, targetValue: .6f));
        Assert.True(CompareType.EqualOrOver.GetResult_Func(.5f, targetValue: .5f));
        // Skips the lowest member. The targets lie below, at and above .5; the equal one is needed
        // to tell Over from EqualOrOver.
        foreach (var type in Enum.GetValues<CompareType>().Skip(1))
            Assert.All([.4f, .5f, .6f], value =>
                Assert.NotEqual(type.GetResult_Func(.5f, value), type.GetOppositeType_Func().GetResult_Func(.5f, value)));
    }
}
