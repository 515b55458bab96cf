/*
 * Builds the node trees of the warnings and wires their sprites, shapes and collider into the
 * scripts that drive them. Circle makes a root of its own, as it serves as a pool template, while
 * Fan, Line and Sight hang a child below the skill's node and return the script for the skill to
 * hold. Ground marks are layered by Order, with the progress shape above the area it fills.
 */
namespace Driftward.Content;

/// <summary>The marks that announce a blow.</summary>
public static class Warnings
{
    /// <summary>The height of the circle's picture to its width.</summary>
    public const float CircleSlant = 340f / 440;

    /// <summary>The pictures are drawn large, as a warning is scaled up by several times its radius.</summary>
    private const float PixelsPerUnit = 1000;

    public static Node Circle()
    {
        var node = new Node("Warning");
        var group = node.AddChild("Mark");
        var area = Decal(group, "circle");
        var fill = Decal(group, "circle-fill", order: 1).Node;
        // Before the division the collider is 2 wide and about 1.55 high (2 × 340 / 440), so it
        // has the same slant as the picture. It starts disabled.
        var collider = node.Add(new CapsuleCollider
        {
            Size = new Vector2(2, 2 * CircleSlant) / SkillData_Warning.WarningAreaRevisionValue, Enabled = false,
        });
        node.Add(new SkillData_Warning_CircleArea
        {
            capsuleCol = collider, warningGroupTrf = group, warningAreaSRend = area, warningProgressTrf = fill,
            rimSRend = Decal(group, "circle-rim", order: 2),
        });
        return node;
    }

    public static Skill_ChapBoss_Warning_Static_FanShape Fan(Node skill, float from, float to, float degrees)
    {
        var node = skill.AddChild("Fan");
        var group = node.AddChild("Mark");
        return node.Add(new Skill_ChapBoss_Warning_Static_FanShape
        {
            attackRange_Min = from, attackRange_Max = to, attackAngle = degrees, groupTrf = group,
            warningAreaShaper = group.Add(new RingSector { Layer = DrawLayer.Decal }),
            progressShaper = group.Add(new RingSector { Layer = DrawLayer.Decal, Order = 1 }),
        });
    }

    public static Skill_ChapBoss_Warning_Static_Line Line(Node skill, float width)
    {
        var node = skill.AddChild("Line");
        // Halving the height on a parent of the bar flattens whatever the bar does below it, so
        // the bar's own scale stays free for sizing.
        var ground = node.AddChild(new Node("Ground") { LocalScale = new Vector2(1, .5f) });
        var bar = ground.AddChild("Bar");
        var area = Decal(bar, "line");
        var fill = Decal(bar, "line", order: 1);
        fill.Color = Color.White.WithAlpha(.5f);
        // The width is turned into a factor of the picture's own width: were the picture .5 wide,
        // a width of 2 would give 4. The sprite must therefore be in place before its bounds are
        // read.
        return node.Add(new Skill_ChapBoss_Warning_Static_Line
        {
            groupTrf = ground, sizeGroupTrf = bar, warningSrend = area, progressSrend = fill.Node, lineWidth = width / area.Bounds.Width,
        });
    }

    public static Skill_ChapBoss_Warning_Dynamic_Target Sight(Node skill)
    {
        var node = skill.AddChild("Sight");
        var mark = node.AddChild("Mark").Add(new SpriteView { Sprite = Sprite.Get("warnings/sight"), Layer = DrawLayer.Front });
        return node.Add(new Skill_ChapBoss_Warning_Dynamic_Target { pivotTrf = mark.Node, warningSRend = mark });
    }

    private static SpriteView Decal(Node parent, string picture, int order = 0) => parent.AddChild(picture)
        .Add(new SpriteView
        {
            Sprite = Sprite.Get($"warnings/{picture}"), PixelsPerUnit = PixelsPerUnit, Layer = DrawLayer.Decal, Order = order,
        });
}
