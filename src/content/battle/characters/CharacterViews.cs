/*
 * Builds the view nodes that pair a shadow sprite with a skeleton, each on its own child node, and
 * hands both to a view script along with the clip names to play. Figures supplies the skeleton's
 * data, and the names must be those under which RigClips builds the clips. One pixels-per-unit
 * value sets the size of both body and shadow, so the two have to be given the same one.
 */
namespace Driftward.Content;

/// <summary>The bodies that characters borrow: a figure over its shadow, at its size on the field.</summary>
public static class CharacterViews
{
    /// <summary>
    /// A larger number makes a smaller figure: a hero 220 pixels tall stands 220 / 124, or about
    /// 1.77 units, high.
    /// </summary>
    private const float HeroPixelsPerUnit = 124, NormalPixelsPerUnit = 116, ElitePixelsPerUnit = 88, BossPixelsPerUnit = 64;

    // In pixels of the figure.
    private const float BossCrown = 50, UprightShadow = 150, LowShadow = 215;

    public static Node Hero(HeroType hero, HeroGrade grade)
    {
        var node = new Node($"{hero} {grade}");
        var data = Figures.Of(hero, grade);
        node.Add(new Hero_View_Script
        {
            shadowSRend = Shadow(node, data, HeroPixelsPerUnit),
            skeletonAnimation = Body(node, data, HeroPixelsPerUnit),
            idleAniName = ClipNames.Idle,
            moveAniName = ClipNames.Move,
            attackAniNameArr = [ClipNames.Attack],
            damagedAniName = ClipNames.Damaged,
            deathAniName = ClipNames.Death,
            collectAniNameArr = [ClipNames.Collect],
        });
        return node;
    }

    public static Node Monster(MonsterType monster, MonsterGrade grade)
    {
        var node = new Node($"{monster} {grade}");
        var data = Figures.Of(monster, grade);
        // A grade without an arm here would throw, so a new one needs a size first.
        var pixelsPerUnit = grade switch
        {
            MonsterGrade.ChapBoss => BossPixelsPerUnit,
            MonsterGrade.Boss => ElitePixelsPerUnit,
            MonsterGrade.Normal or MonsterGrade.None => NormalPixelsPerUnit,
        };
        // Bulk is the size relative to a normal monster: 1 for normal, 116 / 88 or about 1.32 for
        // elite, 116 / 64 or about 1.81 for a chapter boss.
        node.Add(new Character_View_Script
        {
            shadowSRend = Shadow(node, data, pixelsPerUnit),
            skeletonAnimation = Body(node, data, pixelsPerUnit),
            bulk = NormalPixelsPerUnit / pixelsPerUnit,
            crownHeight = grade == MonsterGrade.ChapBoss ? BossCrown / pixelsPerUnit : 0,
            idleAniName = ClipNames.Idle,
            moveAniName = ClipNames.Move,
            attackAniNameArr = [ClipNames.Attack],
            damagedAniName = ClipNames.Damaged,
            deathAniName = ClipNames.Death,
        });
        return node;
    }

    private static Skeleton Body(Node view, SkeletonData data, float pixelsPerUnit)
    {
        var skeleton = view.AddChild("Body").Add(new Skeleton { PixelsPerUnit = pixelsPerUnit });
        skeleton.SetSDA_Func(data);
        return skeleton;
    }

    private static SpriteView Shadow(Node view, SkeletonData data, float pixelsPerUnit)
    {
        var width = BodyPlans.Of(data.Figure!) is BodyPlan.Blob or BodyPlan.Quadruped or BodyPlan.Crawler ? LowShadow : UprightShadow;
        var shadow =
            view.AddChild("Shadow").Add(new SpriteView { Sprite = Sprite.Get("field/common/character-shadow"), Layer = DrawLayer.Decal });
        // The wanted width in units is divided by the sprite's width, read before the scale is
        // set. An upright hero's shadow comes to 150 / 124, or about 1.21 units.
        shadow.Node.LocalScale = new Vector2(width / pixelsPerUnit / shadow.Bounds.Width);
        return shadow;
    }
}
