/*
 * Keeps boss patterns as factories under short names, and Build turns one into a node that carries
 * the finished skill. A factory receives the skill's node before the skill exists, so that it can
 * hang warnings or a hitbox below it and hand them to the script. The dictionary is created once,
 * but its factories run anew for each Build, so built skills share no nodes.
 */
namespace Driftward.Content;

/// <summary>Patterns that are ready but in no rotation. To put one there, give its class a skill type and that type a pool.</summary>
public static class SpareBossSkills
{
    private const float BossChest = 1;

    public static IReadOnlyDictionary<string, Func<Node, Skill_ChapBoss_Script>> All { get; } =
        new Dictionary<string, Func<Node, Skill_ChapBoss_Script>>
        {
            ["cushion"] = node => new Skill_ChapBoss_Cushion_Script
            {
                cushionInterval = .2f, targetingTime = .7f, moveSpeed = 3,
                cushionDataArr = [new(Warnings.Sight(node), 1.2f), new(Warnings.Sight(node), 1), new(Warnings.Sight(node), .8f)],
            },
            ["sweep"] = node =>
                new Skill_ChapBoss_MeleeAreaAttack_Script { warningClass = Warnings.Fan(node, from: 1, to: 4, degrees: 80) },
            ["swipe"] = _ => new Skill_ChapBoss_MeleeSingleAttack_Script { attackRange = 2.5f, damage = 1.5f },
            ["pierce"] = node => new Skill_ChapBoss_PenetrateRangeAttack_Script
            {
                warningClass = Warnings.Line(node, width: 1), projectileType = ProjectileType.Dragon_Elite, damage = 1.5f,
            },
            ["shot"] = _ => new Skill_ChapBoss_RangeAttack_Script { projectileType = ProjectileType.Golem_Grass_Elite, damage = 1.2f },
            ["rush"] = node => new Skill_ChapBoss_Rush_Script
            {
                warningClass = Warnings.Line(node, width: 2.2f), triggerClass = Hitbox(node), damage = 2, moveSpeed = 2.5f,
            },
        };

    /// <summary>
    /// The name must be a key of All, spelled exactly; any other throws KeyNotFoundException.
    /// </summary>
    public static Skill_ChapBoss_Script Build(string name)
    {
        var node = new Node(name);
        return node.Add(All[name](node));
    }

    private static Trigger_FieldSearchable_Script Hitbox(Node skill)
    {
        var node = skill.AddChild("Hitbox", 0, BossChest);
        // The radius is half the 2.2 width of the rush's line warning, so the mark and the hitbox
        // are equally wide; change the two together.
        var circle = node.Add(new CircleCollider { Radius = 1.1f, Notices = DataBase_Manager.Field.LayerMask_FieldSearchable });
        return node.Add(new Trigger_FieldSearchable_Script { col = circle });
    }
}
