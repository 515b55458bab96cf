/*
 * Draws heroes and monsters in their grades on captioned sheets, and then a smaller cast held
 * still at chosen moments of its clips. Stand puts one figure into a cell for both uses, and Poses
 * goes on to set the clip and time on the skeleton it returns.
 */
namespace Driftward.Dev;

/// <summary>The whole cast in every grade, and each figure's poses through its clips.</summary>
public sealed class FiguresChapter : IChapter
{
    private static readonly Color Meadow = Color.Hex(0x8ED462);

    /// <summary>The telling moments of the clips, in seconds.</summary>
    private static readonly (string Clip, float Time)[] Moments =
    [
        (ClipNames.Move, .11f), (ClipNames.Move, .34f), (ClipNames.Attack, .22f), (ClipNames.Attack, .32f),
        (ClipNames.Damaged, .08f), (ClipNames.Death, .6f),
    ];

    /// <summary>
    /// Six entries, like Moments. Poses takes its number of columns from the length, so another
    /// entry makes the cells of that sheet one column more.
    /// </summary>
    private static readonly (string Clip, float Time)[] SkillMoments =
    [
        (ClipNames.Collect, .32f), (Hero_View_Script.activeSkillAniName_1, .15f), (Hero_View_Script.activeSkillAniName_1, .42f),
        (Hero_View_Script.activeSkillAniName_1, .52f), (Hero_View_Script.activeSkillAniName_2, .44f),
        (Hero_View_Script.passiveSkillAniName_1, .28f),
    ];

    public string Name => "figures";

    public void Show(Gallery gallery)
    {
        gallery.Sheets("heroes", 5, 8, Figures.Heroes, hero => $"{hero.Type} {hero.Grade}",
            (cell, hero) => Stand(cell, Figures.Of(hero.Type, hero.Grade), 180), ground: Meadow);
        gallery.Sheets("monsters", 6, 10, Figures.Monsters, monster => $"{monster.Type} {monster.Grade}",
            (cell, monster) => Stand(cell, Figures.Of(monster.Type, monster.Grade), 144), ground: Meadow);

        // A single grade is enough for the poses: Epic for heroes here, Boss for monsters below.
        var heroes = Figures.Heroes.Where(hero => hero.Grade == HeroGrade.Epic).Select(hero => Figures.Of(hero.Type, hero.Grade));
        var monsters = Figures.Monsters.Where(monster => monster.Grade == MonsterGrade.Boss)
            .Select(monster => Figures.Of(monster.Type, monster.Grade));
        Poses(gallery, "hero-poses", 8, heroes, Moments);
        Poses(gallery, "skill-poses", 8, heroes, SkillMoments);
        Poses(gallery, "monster-poses", 10, monsters, Moments);
    }

    /// <summary>
    /// The query goes through all moments of one figure before the next, and there are as many
    /// columns as moments, so a row belongs to one figure. Eight rows of six moments make 48 cells
    /// to a page.
    /// </summary>
    private static void Poses(
        Gallery gallery, string name, int rows, IEnumerable<SkeletonData> cast, (string Clip, float Time)[] moments) =>
        gallery.Sheets(name, moments.Length, rows, from data in cast from moment in moments select (Data: data, moment.Clip, moment.Time),
            pose => $"{pose.Clip} {pose.Time:0.00}",
            (cell, pose) =>
            {
                var skeleton = Stand(cell, pose.Data, 136);
                // Every figure in the cast must have the clip, as the result of Find is used
                // without a check.
                skeleton.Pose(skeleton.Find(pose.Clip)!, pose.Time);
            },
            ground: Meadow);

    private static Skeleton Stand(Node cell, SkeletonData data, float height)
    {
        var skeleton = Figures.Show(cell, height, data);
        skeleton.Node.Bottom(6);
        return skeleton;
    }
}
