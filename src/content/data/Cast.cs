/*
 * Supplies the database with its hero and monster entries, keyed by type, and with the table that
 * sorts monsters into fighting roles. Heroes and Monsters walk the values that Every.Value lets
 * through and build one entry for each, taking pictures from a figure and, for heroes, skills from
 * HeroSkills. MonsterGroups is written by hand, so a new monster type gets a portrait entry by
 * itself but no role.
 */
using static Driftward.Game.MonsterType;

namespace Driftward.Content;

/// <summary>The portraits of heroes and monsters, and which monster plays which role in each world.</summary>
public static class Cast
{
    /// <summary>A hero's head and shoulders fill this much of a card that is 200 wide.</summary>
    private const float PortraitWidth = 184;

    /// <summary>
    /// The position here becomes the index in portraitDataArr, so the order matters. The null asks
    /// the figure for a portrait without naming a skin.
    /// </summary>
    private static readonly string?[] GradeSkins = [null, "rare", "epic", "legend", "myth"];

    /// <summary>
    /// None and Test get no entry, so indexing the dictionary with them throws.
    /// </summary>
    public static Dictionary<HeroType, DataTool_HeroData_Script> Heroes() => Every.Value<HeroType>().ToDictionary(hero => hero, Hero);

    public static Dictionary<MonsterType, DataTool_Monster_Script> Monsters() =>
        Every.Value<MonsterType>().ToDictionary(monster => monster, Monster);

    /// <summary>
    /// A row is a role and a place in the row a world, so the order within a row carries meaning:
    /// Reindeer, Polarbear and Penguin all stand third. Swapping two entries swaps their worlds.
    /// </summary>
    public static Dictionary<MonsterGroup, MonsterType[]> MonsterGroups() => new()
    {
        [MonsterGroup.MeleeSlime] = [PinkSlime, Slime_Yellow, Slime_Blue, Slime_Red],
        [MonsterGroup.MeleeSlow] = [Worm, Mummy, Livingarmor, Magman],
        [MonsterGroup.MeleeStun] = [Bore, Armadillo, Reindeer, Cerberus],
        [MonsterGroup.MeleeAgile] = [Goblin, Hyenaman, Rabbit, Imp],
        [MonsterGroup.MeleePoison] = [Mushroom, Snake, Frostwolf, Arachne],
        [MonsterGroup.MeleeDouble] = [Bear, Spider, Polarbear, Succubus],
        [MonsterGroup.RangeFixed] = [Trient, Cactus, Ghoul, Flameflower],
        [MonsterGroup.RangeGolem] = [Golem, Golem_Brown, Golem_White, Golem_Darkblue],
        [MonsterGroup.RangeMultiShot] = [Bee, Scorpion, Penguin, Salamander],
        [MonsterGroup.RangeDouble] = [Troll, Bdragon, Bigfoot, Dragon],
    };

    /// <summary>
    /// Portraits run through two steps, the figure's picture for a skin and then its fit to the
    /// card. The collection picture is the epic still at its own scale.
    /// </summary>
    private static DataTool_HeroData_Script Hero(HeroType hero)
    {
        var figure = Figure.Get("figures/heroes", hero);
        return new DataTool_HeroData_Script
        {
            portraitDataArr = [.. GradeSkins.Select(figure.Portrait).Select(OnCard)],
            portraitData_Collection = new PlacedSprite(figure.Still("epic")),
            activeSkillIconSprite = Sprite.Get($"icons/skills/{AssetName.Of(hero)}-active"),
            passiveSkillIconSprite = Sprite.Get($"icons/skills/{AssetName.Of(hero)}-passive"),
            activeSkillClassArr = HeroSkills.Active(hero),
            passiveSkillClassArr = HeroSkills.Passive(hero),
        };
    }

    /// <summary>
    /// Scales width and height alike to make the portrait 184 wide: one that is 368 wide gets a
    /// scale of .5.
    /// </summary>
    private static PlacedSprite OnCard(Sprite portrait) => new(portrait, Vector2.Zero, new Vector2(PortraitWidth / portrait.Size.X));

    /// <summary>
    /// The figure depends on the grade as well as the monster, so the three pictures may come from
    /// three figures. The elite portrait is taken from the Boss grade.
    /// </summary>
    private static DataTool_Monster_Script Monster(MonsterType monster)
    {
        Figure As(MonsterGrade grade) => Figures.FigureOf(monster, grade);
        return new DataTool_Monster_Script
        {
            portraitData = new()
            {
                normalImg = As(MonsterGrade.Normal).Portrait(),
                eliteImg = As(MonsterGrade.Boss).Portrait("elite"),
                chapBossWarningImg = new PlacedSprite(As(MonsterGrade.ChapBoss).Still("boss"), Vector2.Zero, new Vector2(2)),
            },
        };
    }
}
