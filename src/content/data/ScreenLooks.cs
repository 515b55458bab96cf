/*
 * Fills the interface section of the database with sprites and colours, mostly as arrays whose
 * positions carry the meaning. Build is the entry point; ItemSlots is called separately by
 * DatabaseContent for a dictionary. Lists that follow an enumeration come from Every, in ascending
 * order of its values, and the element palettes are mixed from three main colours by Lighter and
 * Darker. An array and the enumeration it belongs to must therefore keep the same order.
 */
using static Driftward.Game.DataBase_Manager.UI;

namespace Driftward.Content;

/// <summary>The pictures and colours that screens look up by game value.</summary>
public static class ScreenLooks
{
    /// <summary>
    /// Must follow the ascending order of ElementalType: the icons and the towers go by the
    /// enumeration, the colours by this array. Zip stops at the shorter side, so an element added
    /// to the enumeration alone would get an icon but no colours and no tower.
    /// </summary>
    private static readonly Color[] Elements = [Palette.Fire, Palette.Ice, Palette.Grass];
    /// <summary>
    /// Paired with Elements by position, so the first core belongs to fire, the second to ice and
    /// the third to grass.
    /// </summary>
    private static readonly Color[] FlameCores = Colors(0xFFF07A, 0xFFFFFF, 0xF4FF9A);

    /// <summary>
    /// Where a name is repeated, as with the two blue buttons or the two plus signs, two positions
    /// share one picture. Dropping the repeat would shorten the array and shift what follows. The
    /// stat icons are stored together with their stat, so they can be matched by key.
    /// </summary>
    public static DataBase_Manager.UI Build() => new()
    {
        btnSpriteArr = Sprites("ui/button-", "grey", "green", "red", "purple", "yellow", "blue", "blue"),
        bottomTapIconSpriteArr = Sprites("icons/menu/", "shop", "evolution", "lobby", "heroes", "dungeon"),
        bottomTapLockIconSprite = Sprite.Get("icons/symbols/lock"),
        confirmIconSpriteArr = Sprites("",
            "shop/hero-draw-1", "shop/hero-draw-10", "shop/pass", "shop/time-warp", "icons/symbols/reset", "shop/hero-slot",
            "icons/items/gold-box-2h", "icons/items/gold-box-6h", "icons/items/gold-box-24h"),
        toastDefaultDuration = 1.4f,
        toastAdditionDuration = .03f,

        heroGradeIconSpriteArr = [.. Every.Picture<HeroGrade>("icons/grades").Values],
        heroGradeColorArr = Colors(0x9FB0BF, 0x4DA3FF, 0xB266FF, 0xFFB02E, 0xFF4D7E),
        bgImgSpriteArr = Sprites("ui/card-back-", "normal", "rare", "epic", "legend", "myth"),
        plusImgSpriteArr = Sprites("icons/grades/", "plus", "plus"),
        heroJobSpriteArr = [.. Every.Picture<HeroJob>("icons/jobs").Values],
        statIconSpriteDataArr =
            [.. Every.Picture<CharStatType>("icons/stats").Select(icon => new StatIconSpriteData(icon.Key, icon.Value))],
        skillDesc_unlockColor = Palette.Ink,
        skillDesc_LockColor = Color.Hex(0x8C849C),
        skillInfo_ActiveColor = Color.Hex(0xE8632B),
        skillInfo_PassiveColor = Color.Hex(0x1F8FD6),
        optionCategoryColorArr = [Palette.Blue, Palette.Purple],
        heroStoneTouchCnt = 4,

        elementalIconSpriteArr = [.. Every.Picture<ElementalType>("icons/elements").Values],
        elementalColorDataArr = [.. Elements.Select(ElementColors)],
        heroInfoBgColorDataArr = [.. Elements.Zip(FlameCores, HeroHall)],
        collectionElemColorDataArr = [.. Elements.Select(CollectionCard)],
        partyBuffIconActiveColor = Palette.Yellow,
        partyBuffIconDeactiveColor = Palette.Grey,

        worldMapIslandSpriteArr = [.. Every.Value<WorldType>().Select(world => Sprite.Get($"field/{AssetName.Of(world)}/world-island"))],
        eliteFieldIcon = Sprite.Get("icons/symbols/elite"),
        bossFieldIcon = Sprite.Get("icons/symbols/boss"),
        towerDungeonDataArr = [.. Every.Value<ElementalType>().Zip(Elements, Tower)],
        equipDungeonData = new(Sprite.Get("dungeons/banner-vault")),
        equipDungeonElemDataArr = [DungeonFloor(Palette.Grey), DungeonFloor(Palette.Purple)],
        equipDungeonBgColorDataArr = [.. Colors(0x8ED462, 0xF2CE7E, 0x7FB8E8, 0xFF7A2F).Select(DungeonDepths)],

        ingame_resultDelay = .2f,
        ingame_resultRewardElemScale = 1,
        ingame_resultRewardElemActivateInterval = .15f,
        buffColor = Color.Hex(0xD8FFA8),
        debuffColor = Color.Hex(0xFF9C8F),
        abnormalIconBuffArrowSpriteArr = Sprites("icons/statuses/", "buff-arrow", "debuff-arrow"),
        abnormalIconDataArr = StatusIcons(),
        statChangerIconDataArr =
            [.. Every.Picture<CharStatType>("icons/stats").Select(icon => new StatChangerIconData(icon.Key, icon.Value))],
        abnormalIconScaleArr = [.8f, 1, 1.25f],

        questRewardBoxSpriteArr = Sprites("shop/chest-", "normal", "legend", "empty"),
        questElemBgSpriteArr = Sprites("ui/", "row", "row", "panel-inset"),
        achieveElemBgSpriteArr = Sprites("ui/", "row", "row", "panel-inset"),
        rewardBoxBgColorArr = [Palette.Dark, Palette.Yellow, Palette.Grey],
        questElemProgressColorArr = [Palette.Blue, Palette.Green, Palette.Grey],
        questElemCollectedBtnSprite = Sprite.Get("ui/button-grey"),

        packageBgDataArr = [.. Every.Value<PackageBgType>().Select(PackageBackground)],
        frontPackageAniType = AnimationType.Hero_ActiveSkill_1,
        package_rewardElemScale = 1,
        battlePassValueMultiple = 5,
        battlePassRewardElemSize = .9f,
    };

    /// <summary>
    /// Material and Ultimate borrow the normal and the myth slot. Other grades look for a picture
    /// under their own asset name, so a new grade needs either a file ui/slot-name or a case here.
    /// </summary>
    public static Dictionary<ItemGrade, Sprite> ItemSlots() => Every.Value<ItemGrade>().ToDictionary(grade => grade, grade => grade switch
    {
        ItemGrade.Material => Sprite.Get("ui/slot-normal"),
        ItemGrade.Ultimate => Sprite.Get("ui/slot-myth"),
        _ => Sprite.Get($"ui/slot-{AssetName.Of(grade)}"),
    });

    /// <summary>
    /// A status function that is filed shows an icon when there is a picture of its name. Those that only steer a leap or an entrance
    /// have none. The guards that every cast, jump and chapter boss carries have none: they would be clutter and tell the player nothing.
    /// </summary>
    private static AbnormalIconData[] StatusIcons() =>
    [
        .. from function in Character_AbnormalCondition.GetListFuctionTypeArr
           let name = $"icons/statuses/{AssetName.Of(function)}"
           where Assets.Exists($"art/{name}.svg")
           select new AbnormalIconData(function, Sprite.Get(name)),
    ];

    /// <summary>
    /// Separately borrows the legend background. For the other types the asset name is the whole
    /// file name within the shop folder, with no prefix added.
    /// </summary>
    private static PackageBgData PackageBackground(PackageBgType type) => new(type, Sprite.Get(type switch
    {
        PackageBgType.Separately => "shop/pack-bg-legend",
        _ => $"shop/{AssetName.Of(type)}",
    }));

    /// <summary>
    /// The dark shade at .55 is used twice, once alone and once as the end of the pair that starts
    /// with a light one.
    /// </summary>
    private static ElementalColorData ElementColors(Color main) =>
        new(main, Darker(main, .55f), [Lighter(main, .3f), Darker(main, .55f)], Lighter(main, .7f));

    /// <summary>
    /// The wall is lightened first and darkened second, and the order counts: about 41 % of the
    /// main colour remains (.85 * .48), with 7 % white and 52 % ink. The core colour is used
    /// unmixed, as the second of the fire colours.
    /// </summary>
    private static HeroInfoBgColorData HeroHall(Color main, Color flameCore) => new(
        bgColorArr: [main, Lighter(main, .75f)], backGraColor: Color.White.WithAlpha(.8f), wallColor: Darker(Lighter(main, .15f), .52f),
        fireColorArr: [main, flameCore], stairCColor: Lighter(main, .72f), stairGColor: Lighter(main, .35f));

    /// <summary>
    /// Going from the first argument to the last, the shades get darker: 55 % towards white, the
    /// main colour itself, then 60 % and 70 % towards ink.
    /// </summary>
    private static CollectionElemColorData CollectionCard(Color main) =>
        new(Lighter(main, .55f), main, Darker(main, .6f), Darker(main, .7f));

    /// <summary>
    /// The element chooses the pictures and the colour tints the fire, so the two must belong
    /// together; Build pairs them with Zip.
    /// </summary>
    private static DungeonResourceData_Tower Tower(ElementalType element, Color main)
    {
        // Both pictures follow one naming scheme, kind first and element second, so a new element
        // needs a banner and a floor file.
        Sprite Picture(string kind) => Sprite.Get($"dungeons/{kind}-{AssetName.Of(element)}");
        return new(Picture("banner"), Picture("floor"),
            fireGradientColorArr: [Lighter(main, .35f), main], fireWhiteColor: Lighter(main, .8f));
    }

    private static EquipDungeonElemData DungeonFloor(Color main) => new(Darker(main, .55f), Darker(main, .75f), Lighter(main, .2f));

    /// <summary>
    /// The second shade keeps a mere tenth of the main colour, so the four backgrounds end in
    /// nearly the same ink.
    /// </summary>
    private static EquipDungeonBgColorData DungeonDepths(Color main) => new(Darker(main, .55f), Darker(main, .9f));

    /// <summary>
    /// The share is how far to go towards white: 0 keeps the colour and 1 gives white. A channel at
    /// .2 with a share of .35 becomes .2 + .8 * .35 = .48.
    /// </summary>
    private static Color Lighter(Color color, float share) => Color.Lerp(color, Color.White, share);

    /// <summary>
    /// Goes towards the palette's ink and not towards black. The share is what the colour loses, so
    /// .55 leaves 45 % of it.
    /// </summary>
    private static Color Darker(Color color, float share) => Color.Lerp(color, Palette.Ink, share);

    private static Color[] Colors(params uint[] values) => [.. values.Select(rgb => Color.Hex(rgb))];

    /// <summary>
    /// The prefix is joined to the name as it stands, so it has to bring its own slash or dash:
    /// "ui/button-" and "grey" give "ui/button-grey". The result keeps the order of the names.
    /// </summary>
    private static Sprite[] Sprites(string prefix, params string[] names) => [.. names.Select(name => Sprite.Get(prefix + name))];
}
