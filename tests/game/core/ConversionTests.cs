using System.Globalization;
using static Driftward.Game.PoolingSystem_Manager;

namespace Driftward.Tests;

public class ConversionTests
{
    [Fact]
    public void EveryKindOfPooledThingHasAKeyOfItsOwn()
    {
        static void AllDistinct<T>(Func<T, PoolingType> convert, params T[] unpooled) where T : struct, Enum
        {
            var keys = Enum.GetValues<T>().Except([default, .. unpooled]).ToDictionary(value => value, convert);
            Assert.DoesNotContain(keys, pair => pair.Value == PoolingType.None || !Enum.IsDefined(pair.Value));
            Assert.Distinct(keys.Values);
        }

        AllDistinct<HeroType>(hero => GetPoolingType_Func(hero, HeroGrade.Myth_Plus));
        AllDistinct<MonsterType>(monster => GetPoolingType_Func(monster, MonsterGrade.ChapBoss));
        AllDistinct<ProjectileType>(GetPoolingType_Func);
        AllDistinct<EffectType>(GetPoolingType_Func);
        AllDistinct<FinishCondition>(GetPoolingType_Func);
        AllDistinct<IslandPathType>(GetPoolingType_Func);
        AllDistinct<WorldType>(world => GetPoolingType_StageIsland_Func(world, StageIslandType.WorldBoss));
        AllDistinct(
            GetPoolingType_Func, AbnormalType.Summon, AbnormalType.Anubis_Psv_WeaknessAtk, AbnormalType.Horus_Psv_Explosion,
            AbnormalType.Horus_Psv_DmgUp, AbnormalType.Common_DamageShare);
    }

    [Fact]
    public void GradesAndIndicesStayWithinTheirFamily()
    {
        Assert.Equal(PoolingType.Hero_Red_02_Rare_View, GetPoolingType_Func(HeroType.Red, HeroGrade.Rare_Plus));
        Assert.Equal(PoolingType.None, GetPoolingType_Func(HeroType.Red, HeroGrade.None));
        Assert.Equal(PoolingType.None, GetPoolingType_Func(MonsterType.Bee, (MonsterGrade)4));
        Assert.Equal(PoolingType.None, GetPoolingType_Island_Func(WorldType.Grass, 3));
    }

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
        Assert.Equal((1, 3), (EnumChange.GetEnumID_Func(HeroGrade.Rare_Plus), EnumChange.GetHeroGradeDetailID_Func(HeroGrade.Rare_Plus)));
        Assert.Equal(ItemType.ScrollWeaponSupportEpic, EnumChange.GetScrollType_Func(HeroJob.Support, HeroGrade.Epic));
        Assert.Equal(HeroGrade.Legend, EnumChange.GetGradeType_Func(EquipmentType.Weapon_Tank_4));
        Assert.Equal(0, LoggedErrors.Count);

        Assert.Equal(HeroGrade.None, EnumChange.GetHeroGrade_Func(5));
        LoggedErrors.Expect("_heroGradeID : 5");
        Assert.Equal(ItemType.None, EnumChange.GetScrollType_Func(HeroJob.Melee, HeroGrade.Legend));
        LoggedErrors.Expect("_scrollGrade : Legend");
        Assert.Equal(1, EnumChange.GetEnumID_Func(LanguageType.None));
        LoggedErrors.Expect("_languageType : None");
    });

    [Theory]
    [InlineData("pt-BR", LanguageType.Pt)]
    [InlineData("zh-TW", LanguageType.Tw)]
    [InlineData("zh-CN", LanguageType.English)]
    [InlineData("it-IT", LanguageType.English)]
    public void ADeviceLanguageWithoutATranslationIsEnglish(string culture, LanguageType language) =>
        Assert.Equal(language, EnumChange.GetCustomLanguageType_Func(new CultureInfo(culture)));

    [Fact]
    public void TheOppositeComparisonIsTrueExactlyWhenTheGivenOneIsNot()
    {
        Assert.True(CompareType.Over.GetResult_Func(.5f, targetValue: .6f));
        Assert.True(CompareType.EqualOrOver.GetResult_Func(.5f, targetValue: .5f));
        foreach (var type in Enum.GetValues<CompareType>().Skip(1))
            Assert.All([.4f, .5f, .6f], value =>
                Assert.NotEqual(type.GetResult_Func(.5f, value), type.GetOppositeType_Func().GetResult_Func(.5f, value)));
    }
}
