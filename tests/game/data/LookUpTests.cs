/*
 * Checks that enum values, item types and row keys lead to the expected rows, pictures and
 * figures. Most tests load the tables through DataFixture and query the managers it exposes; the
 * skill test instead reads DataBase_Manager.Instance inside a played game, because it also spawns
 * a pooled view. Many assertions join the answers for an enum's values into one string through
 * Each, in the order of the values, with "-" where a look-up gives null. Reordering or extending
 * such an enum therefore changes the expected text, while the StartsWith checks cover just the
 * leading values.
 */
using static Driftward.Game.GameDataKeys;
using static Driftward.Tests.Listing;
using PortraitType = Driftward.Game.UI_HeroPortrait_Script.PortraitType;

namespace Driftward.Tests;

/// <summary>The game's own content through its look-ups. The names of rows, items and pictures say what each answer must be.</summary>
public class LookUpTests
{
    [Fact]
    public void EveryStoneAndTicketDrawsWhatItsNameSays() => Fresh.Run(() =>
    {
        var data = new DataFixture().Load();
        // Finds the grades a draw can give by walking the roll from 0 to totalPer in 101 steps of
        // one percent and keeping each grade once, in order of appearance. Multiplying before
        // dividing keeps a small whole-number total from rounding down to zero. A grade with a
        // share below one percent could fall between two steps.
        static string Grades(GachaData draw) =>
            string.Concat(Enumerable.Range(0, 101).Select(percent => draw.GetGachaGrade_Func(draw.totalPer * percent / 100)).Distinct());
        // Items reach their draw through the consumableKey of their own row; the tickets below use
        // GetGachaDataKey_Func instead.
        GachaData DrawOf(ItemType item) => data.gacha.GetGachaData_Func(data.item.GetItemData_Func(item).consumableKey);

        // The first three stones are skipped, and the remaining stones are followed by the items
        // of the Hero category. A single word per item means that its roll gives the same grade at
        // each step.
        Assert.Equal("Normal Rare Epic Legend Myth Epic Legend Myth", Each(
            [.. data.item.GetItemTypeList_Func(ItemCategory.Stone)![3..], .. data.item.GetItemTypeList_Func(ItemCategory.Hero)!],
            (ItemType item) => Grades(DrawOf(item))));
        // Elemental stones are judged by their pool, which must hold the heroes of that element.
        // Both sides are sorted, so order does not matter, but a hero listed twice in the pool
        // would fail.
        Assert.All(Every.Value<ElementalType>(), element => Assert.Equal(
            data.hero.GetHeroTypeList_Func(element)!.Order(),
            ((GachaData.HeroTypePoolData)DrawOf(Enum.Parse<ItemType>($"Stone{element}")).poolData!).poolArr.Order()));

        Assert.All(Every.Value<ItemType>().Where(item => $"{item}".StartsWith("Gacha")), ticket =>
        {
            // The ticket's name is rebuilt from its draw and compared whole. A Scroll pool with no
            // single job and the grades Rare and Epic, for instance, would have to belong to
            // GachaScrollWeaponRareEpic.
            var draw = data.gacha.GetGachaData_Func(data.gacha.GetGachaDataKey_Func(ticket)!);
            var kind = draw.poolCategory == GachaData.PoolCategory.Scroll ? "Scroll" : "Equip";
            // The list pattern matches a pool of exactly one job; a pool with several jobs adds no
            // job to the name.
            var job = draw.poolData is GachaData.HeroJobPoolData { poolArr: [var only] } ? $"{only}" : "";
            Assert.Equal($"{ticket}", $"Gacha{kind}Weapon{job}{Grades(draw)}");
        });
        // Asks about each category in turn, so an item that also answered to a second one would
        // fail.
        Assert.Equal([ItemCategory.Stone],
            Every.Value<ItemCategory>().Where(kind => data.item.IsItemCategory_Func(ItemType.StoneIce, kind)));
    });

    [Fact]
    public void GradesJobsElementsAndWorldsLeadToTheirOwnRows() => Fresh.Run(() =>
    {
        // The two store IDs are overridden so that the flavour check at the end can tell which
        // column was read.
        var data = new DataFixture().Row(InApp_Consumable_Goods_Shop_Dia2, new { googleID = "first", appleID = "second" }).Load();

        // Evolution moves one grade up, so the expected list is the grades shifted by one: Normal
        // gives NormalPlus, and the last grade, with nothing above it, gives None.
        Assert.Equal([.. Every.Value<HeroGrade>()[1..], HeroGrade.None], Every.Value<HeroGrade>().Select(data.hero.GetEvolutionGrade_Func));
        // The number in a weapon's key follows its grade without the plus steps: Normal is 1, Rare
        // 2, Epic 3 and Legend 4.
        Assert.All(Every.Value<HeroJob>(), job => Assert.Equal($"Weapon_{job}_1 Weapon_{job}_2 Weapon_{job}_3 Weapon_{job}_4",
            Each([HeroGrade.Normal, HeroGrade.Rare, HeroGrade.Epic, HeroGrade.Legend],
                grade => data.equipment.GetEquipData_Func(new GachaSystem_Manager.GachaResult_EquipOrScroll(grade, job)).equipType)));
        // The option is picked at random, so 500 draws are compared with the full list of the
        // category. With 20 equally likely options the odds of missing a given one are about 0.95
        // to the power 500, but a far longer list or very uneven odds would need more draws.
        Assert.All(Every.Value<OptionCategory>(), category => Assert.Equal(
            WeaponOptions.All().Where(option => option.optionCategory == category).Select(option => option.name).Order(),
            Enumerable.Range(0, 500).Select(_ => data.equipment.GetRandOptionKey_Func(category)).Distinct().Order()));
        // LifeOnHit has parts in three slots; the fourth look-up returns false and shows as "-".
        Assert.Equal("Begin Activate Function -", Each<OptionPartType>(slot =>
            data.equipment.TryGetEquipOptionData_Func("LifeOnHit", slot, out var parts) ? parts[0].GetOptionPartType : null));
        // Bone names are matched with their case, so "hitted_pos" is not found although
        // "Hitted_Pos" is.
        Assert.Equal("FirePos Overhead Hitted -", Each(["Fire_Pos", "Overhead_Pos", "Hitted_Pos", "hitted_pos"], bone =>
            DataBase_Manager.Battle.TryGetBoneType_Func(bone, out var type) ? type : null));
        // Skill IDs count from 0 while the row names count from 1, so ID 3 is Skill_Red_4_Smash.
        // Tower floors below work alike: floorID 4 is floor 5.
        Assert.Equal("Skill_Red_1_Smash Skill_Red_4_Smash", Each([0, 3], id => data.skill.GetSkillData_Func(SkillType.Smash, id)));

        Assert.Equal("TowerFire_5 TowerIce_5 TowerGrass_5",
            Each<ElementalType>(element => data.stage.GetTowerData_Func(element, floorID: 4)));
        // The counts are compared with the number of keys in each table, so adding rows needs no
        // change here.
        Assert.Equal(GameData.Keys(TowerIceRow.Schema).Count, data.stage.GetTowerFloorNum_Func(ElementalType.Ice));
        Assert.Equal(GameData.Keys(DungeonEquipRow.Schema).Count, data.stage.GetEquipDungeonHighestFloorID_Func());
        Assert.Equal(GameData.Keys(PassRow.Schema).Count, data.pass.GetPassDataNum_Func());
        Assert.Equal(GameData.Keys(QuestAchieveRow.Schema).Count, data.quest.GetAcheiveDataNum_Func());
        // The two figures do not count alike: World1_2 has order 2, but Stage3_2 has data ID 1
        // within its world.
        var world = data.world.GetWorldData_Func(World_World1_2);
        Assert.Equal((2, 1), (data.world.GetWorldOrder_Func(world), world.GetStageDataID_Func(Stage_Stage3_2)));
        Assert.Equal("PinkSlime Slime_Yellow Slime_Blue Slime_Red",
            Each<WorldType>(theme => data.monster.GetMonsterType_Func(MonsterGroup.MeleeSlime, theme)));
        // Despite its name, SetSizeValue_Func is used here for what it returns: the configured
        // size for the given type.
        Assert.Equal([data.zone.zoneSize_Small, data.zone.zoneSize_Medium, data.zone.zoneSize_Large, data.zone.zoneSize_ExtraLarge],
            Every.Value<Zone_Script.ZoneSizeType>().Select(data.zone.SetSizeValue_Func));

        // The tables are loaded once and the flavour changes afterwards, so GetInAppID_Func has to
        // read the setting at the time of the call. Android takes googleID and Ios takes appleID.
        Assert.Equal("first second", Each([StoreFlavour.Android, StoreFlavour.Ios], flavour =>
        {
            Services.Settings.Flavour = flavour;
            return data.goods.GetGoodsData_Func(Goods_Goods_Shop_Dia2).GetInAppID_Func();
        }));
    });

    [Fact]
    public void EachValueHasItsOwnPicture() => Fresh.Run(() =>
    {
        var data = new DataFixture().Load();
        var ui = data.ui;
        // Keeps the file name alone, so a picture may move to another folder without breaking the
        // expected text.
        static string Pictures<T>(Func<T, Sprite?> lookUp) where T : struct, Enum =>
            Each<T>(value => Path.GetFileName(lookUp(value)?.Name));
        // A looser check than Pictures: the value's asset name need only occur somewhere in the
        // sprite's name. A look-up that gives null fails as well, since its Name is then read.
        static void AreNamedAfter<T>(Func<T, Sprite?> lookUp) where T : struct, Enum =>
            Assert.All(Every.Value<T>(), value => Assert.Contains(AssetName.Of(value), lookUp(value)!.Name));

        AreNamedAfter<HeroGrade>(ui.GetHeroGradeIconSprite_Func);
        AreNamedAfter<HeroJob>(ui.GetJobSprite_Func);
        AreNamedAfter<CharStatType>(ui.GetStatIconSprite_Func);
        AreNamedAfter<CharStatType>(ui.GetAbnormalIcon_Func);
        AreNamedAfter<WorldType>(ui.GetWorldMapIslandSprite_Func);
        AreNamedAfter<ElementalType>(element => ui.GetElementalSprite_Func(element));
        AreNamedAfter<ElementalType>(element =>
            ui.GetInfiniteTowerColorData_Func(StageType.InfiniteTower, element)?.dungeonListElem_mainSprite);
        AreNamedAfter<ItemType>(item => data.item.GetItemData_Func(item).GetIconSprite_Func());
        AreNamedAfter<EquipmentType>(weapon => data.equipment.GetEquipData_Func(weapon).GetIconSprite_Func());
        // A grade and its plus form share one card back, so each name comes twice; the overlay
        // checked next is what tells the two apart.
        Assert.Equal("normal normal rare rare epic epic legend legend myth myth",
            Pictures<HeroGrade>(ui.GetPortraitBgSprite_Func).Replace("card-back-", ""));
        Assert.Equal("- plus - plus - plus - plus - plus",
            Pictures<HeroGrade>(grade => ui.TryGetPortraitPlusSprite_Func(grade, out var plus) ? plus : null));
        Assert.StartsWith("slot-normal slot-rare slot-epic slot-legend",
            Pictures<EquipmentType>(weapon => data.equipment.GetEquipData_Func(weapon).GetItemBgSprite_Func()));
        // The first and fourth menu types share the shop icon, so a picture does not always
        // identify its menu.
        Assert.Equal("shop lobby heroes shop evolution dungeon", Pictures<UI_BottomMenu_Manager.MenuType>(ui.GetBottomTapIconSprite_Func));
        Assert.Equal("hero-draw-1 hero-draw-10 pass time-warp reset hero-slot gold-box-2h gold-box-6h gold-box-24h",
            Pictures<UI_ConfirmPopUp_Manager.ConfirmType>(ui.GetConfirmIconSprite_Func));
        Assert.StartsWith("button-grey button-green", Pictures<DataBase_Manager.UI.BtnType>(ui.GetBtnSprite_Func));
        Assert.Equal("buff-arrow debuff-arrow", Pictures<BuffType>(ui.GetAbnormalBuffArrowSprite_Func));
        Assert.Equal("chest-normal chest-legend chest-empty", Pictures<QuestState>(ui.GetQuestRewardBoxSprite_Func));
        Assert.Equal([Palette.Fire, Palette.Ice, Palette.Grass],
            Every.Value<ElementalType>().Select(element => ui.GetElementalColor_Func(element)));
        // The array holds one colour for two neighbouring grades. Doubling each entry gives the
        // expected list: NormalPlus, at position 1, has the colour at index 0, and Rare, at
        // position 2, the one at index 1.
        Assert.Equal(ui.heroGradeColorArr.SelectMany(color => new[] { color, color }),
            Every.Value<HeroGrade>().Select(ui.GetHeroGradeColor_Func));
        // These arrays are matched with their enum by position, and their lengths must agree too.
        // A new enum value needs an entry at the same place; for the equip dungeon element, false
        // comes first and true second.
        Assert.Equal(ui.collectionElemColorDataArr, Every.Value<ElementalType>().Select(ui.GetCollectionElemColorData_Func));
        Assert.Equal(ui.heroInfoBgColorDataArr, Every.Value<ElementalType>().Select(ui.GetHeroInfoBgColorData_Func));
        Assert.Equal(ui.equipDungeonBgColorDataArr, Every.Value<WorldType>().Select(ui.GetEquipDungeonBgColorData_Func));
        Assert.Equal(ui.equipDungeonElemDataArr, new[] { false, true }.Select(ui.GetEquipDungeonElemData_Func));
        Assert.Equal(ui.abnormalIconScaleArr, Every.Value<Character_View_Script.PhysiqueGrade>().Select(ui.GetAbnormalIconScale_Func));
        Assert.StartsWith("coin - wood -", Pictures<ItemType>(data.field.GetSubmitSprite_Func));
        // The names differ between the two sides: islandSurfaceColor of the look is what the view
        // data calls islandColor_WhiteColor.
        var (snow, sea) = (FieldLooks.Worlds[WorldType.Snow], data.world.GetWorldViewData_Func(WorldType.Snow));
        Assert.Equal((snow.seaColor, snow.seaWhiteColor, snow.islandSurfaceColor),
            (sea.seaColor, sea.seaWhiteColor, sea.islandColor_WhiteColor));

        // Both Normal grades have no skin of their own, hence the two dashes; from Rare on, a
        // grade shares its skin with its plus form.
        Assert.Equal("- - rare rare epic epic legend legend myth myth",
            Each<HeroGrade>(grade => data.hero.GetHeroSprite_Func(new UserData_Hero(1, new(HeroType.Red, grade), 1))!.Skin));
        Assert.EndsWith("/kiba", data.hero.GetHeroSprite_Func(new DataBase_Manager.Hero.BaseHeroData(HeroType.Kiba, HeroGrade.Rare))!.Name);
        // Same demands the very sprite object held by the tool data, not an equal copy.
        Assert.Same(data.dataToolManagerClass.heroDataToolDic[HeroType.Red].portraitData_Collection.Sprite,
            data.hero.GetHeroData_Func(HeroType.Red).GetPortraitData_Func(HeroGrade.Normal, PortraitType.CollectionBookElem)!.sprite);
        Assert.Equal("- elite", Each([MonsterGrade.Normal, MonsterGrade.Boss], grade =>
            data.monster.GetMonsterData_Func(MonsterType.Bee, grade).portraitSprite.Skin));
    });

    [Fact]
    public void SkillLevelsFiguresAndFieldsAreFoundInARunningGame() => GameDriver.Play(_ =>
    {
        var data = DataBase_Manager.Instance;
        var red = data.hero.GetHeroData_Func(HeroType.Red);
        // Levels 0 and 5 lie just outside the levels that have an active skill, and asking for
        // them must not throw.
        Assert.Equal(["", "Act_Smash_1", "Act_Smash_4", ""], new[] { 0, 1, 4, 5 }.Select(red.GetActSkillID_Func));
        Assert.All(Every.Value<HeroType>().Select(data.hero.GetHeroData_Func), hero =>
        {
            Assert.Equal((0, ""), (hero.GetPsvSkillNum_Func(0), hero.GetPsvSkillID_Func(0, 0)));
            Assert.All([1, 4], lv =>
            {
                // Collects the passive keys of one level by index. Counting them after Distinct
                // means that two indexes leading to one skill would fall short of the expected
                // number, which is read at lv - 1 because that list starts at 0.
                string[] keys = [.. Enumerable.Range(0, hero.GetPsvSkillNum_Func(lv)).Select(index => hero.GetPsvSkillID_Func(lv, index))];
                Assert.Equal(HeroSkills.Passive(hero.heroType)[lv - 1].Length, keys.Distinct().Count());
                Assert.All(keys, key => Assert.Matches($"^Psv_.*_{lv}$", key));
            });
        });
        Assert.Equal("red-active:Fire red-passive:Fire", Each([SkillType.Smash, SkillType.Friendship], skill =>
            data.skill.TryGetSkillIconSprite_Func(skill, out var icon)
                ? $"{Path.GetFileName(icon.sprite!.Name)}:{icon.elementalType}"
                : null));
        Assert.Equal("- - rare rare epic epic legend legend myth myth",
            Each<HeroGrade>(grade => data.hero.GetSDA_Func(HeroType.Red, grade)!.Skin));
        // The spawned view serves as the reference. For each kind compared, aniID 9 must give the
        // view's first clip, or null where the view has none.
        var view = PoolingSystem_Manager.Instance.Spawn_Func<Character_View_Script>(PoolingType.Hero_Red_01_Normal_View)!;
        Assert.All(Every.Value<AnimationType>().Except([AnimationType.Spawn, AnimationType.Collect]), kind => Assert.Equal(
            view.GetAniArr_Func(kind).FirstOrDefault()?.Name,
            red.GetSdaData_Func(HeroGrade.Normal)!.GetSkeletalAni_Func(kind, aniID: 9)?.Name));

        // Case does not matter for "thunder", and an unknown name falls back to the common damage
        // effect.
        Assert.Equal("None Effect_Thunder Effect_Damaged_Common",
            Each(["", "thunder", "Unheard"], name => PoolingSystem_Manager.Instance.GetEffectPoolingType_Func(name)));
        var stage = data.stage.GetStageData_Func(Stage_Stage3_2);
        // Asks for one index more than the stage has, which must give null and not throw.
        Assert.Equal([.. stage.levelDesignList.Select(data.levelDesign.GetMainLd_Func), null],
            Enumerable.Range(0, stage.levelDesignList.Count + 1).Select(stage.GetMainLdData_Func));
        var floor = data.stage.GetEquipDungeonData_Func(floorID: 0);
        // The floor picks a level design at random, so 200 draws are gathered into a set and
        // compared with the designs of its groups. Sets ignore order and repeats.
        Assert.Equal(
            floor.levelDesignKeyList.SelectMany(group => new LevelDesignRow(group).levelDesignList).Select(data.levelDesign.GetMainLd_Func)
                .ToHashSet(),
            Enumerable.Range(0, 200).Select(_ => floor.GetLevelDesignData_Func()).ToHashSet());
        var looks = data.dataToolManagerClass.fieldViewDataClass.viewLdDataDic[WorldType.Snow].fieldViewDataDic[StageType.Normal];
        Assert.Same(looks.worldGradeArr[1], data.levelDesign.GetFielViewData_WorldGrade_Func(WorldType.Snow, StageType.Normal, 1));
    });

    [Fact]
    public void ASmallCardHalvesItsPortrait() => Fresh.Run(() =>
    {
        var portrait = new HeroData.PortraitData(new(Sprite.Get("icons/symbols/lock"), Position: new(10, 20), Scale: new(3)));
        var image = new Node("Portrait").Add(new Image());
        // A full card keeps the portrait's figures, while a small one halves both offset and
        // scale: (10, 20) becomes (5, 10), and 3 becomes 1.5.
        foreach (var (card, share) in new[] { (PortraitType.Card, 1), (PortraitType.Small, .5f) })
        {
            portrait.SetPortrait_Func(image, card);
            Assert.Equal((new Vector2(10, 20) * share, new Vector2(3 * share)), (image.Node.LocalPosition, image.Node.LocalScale));
        }
    });
}
