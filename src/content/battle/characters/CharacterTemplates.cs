/*
 * Builds the nodes of heroes, monsters and chapter bosses. Each template makes one node and fills
 * the fields of its main script with components added to that same node, so a single initialiser
 * both attaches and wires them. The small helpers at the end do the same for the tree, the agent
 * and the two circles. Decisions come from CharacterTrees, whose tasks act through these
 * components.
 */
namespace Driftward.Content;

/// <summary>The bodiless characters. Each borrows a view when it spawns.</summary>
public static class CharacterTemplates
{
    /// <summary>
    /// The gaps become the agent's standingGap. HeroGap also serves the chapter boss.
    /// </summary>
    private const float PickUpRadius = .6f, HeroGap = 2, MonsterGap = 1.3f;

    /// <summary>
    /// Pick-ups are noticed by a circle on a child node of its own, with its own layer and filter,
    /// apart from the hit and feet circles. The trigger is made first because the circle's Entered
    /// event is bound to it, and the same instance is then handed to the script as triggerClass.
    /// </summary>
    public static Node Hero()
    {
        var node = new Node("Hero");
        var reach = node.AddChild("Reach");
        var trigger = reach.Add(new Hero_Trigger());
        reach.Add(new CircleCollider { Radius = PickUpRadius, Layer = Layers.Named("PickUp"), Notices = Layers.Default })
            .Entered += trigger.CallDel_TriggerEnter_Func;
        // The initialiser runs from top to bottom before the outer Add, so the parts join the node
        // in the order written and the script itself joins last.
        node.Add(new Hero_Script
        {
            behaviorTree = Tree(node, CharacterTrees.Hero()),
            navAgent = Agent(node, HeroGap),
            thisCol = HitCircle(node, radius: .45f),
            feetCol = Feet(node),
            spawnClass = node.Add(new Character_Spawn()),
            searchClass = node.Add(new Character_Search()),
            moveClass = node.Add(new Hero_Move()),
            targetClass = node.Add(new Hero_Target()),
            attackClass = node.Add(new Hero_Attack()),
            damagedClass = node.Add(new Hero_Damaged()),
            manaClass = node.Add(new Character_Mana()),
            abnormalConditionClass = node.Add(new Character_AbnormalCondition()),
            deathClass = node.Add(new Hero_Death()),
            skillClass = node.Add(new Hero_Skill()),
            orderClass = node.Add(new Hero_Order()),
            triggerClass = trigger,
            equipmentClass = node.Add(new Hero_Equipment()),
        });
        return node;
    }

    /// <summary>
    /// Movement, targeting, attack and damage use the general Character classes where a hero has
    /// its own; only death and order are particular to monsters. Feet gets no radius here, so it is
    /// a point.
    /// </summary>
    public static Node Monster()
    {
        var node = new Node("Monster");
        node.Add(new Monster_Script
        {
            behaviorTree = Tree(node, CharacterTrees.Monster()),
            navAgent = Agent(node, MonsterGap),
            thisCol = HitCircle(node, radius: .5f),
            feetCol = Feet(node),
            spawnClass = node.Add(new Character_Spawn()),
            searchClass = node.Add(new Character_Search()),
            moveClass = node.Add(new Character_Move()),
            targetClass = node.Add(new Character_Target()),
            attackClass = node.Add(new Character_Attack()),
            damagedClass = node.Add(new Character_Damaged()),
            manaClass = node.Add(new Character_Mana()),
            abnormalConditionClass = node.Add(new Character_AbnormalCondition()),
            deathClass = node.Add(new Monster_Death()),
            orderClass = node.Add(new Monster_Order()),
        });
        return node;
    }

    /// <summary>
    /// Shares the monster's order class but stands on a patch of ground of radius .8 inside a hit
    /// circle of 1.1. Its tree acts only through a skill pattern, hence the extra
    /// WorldBoss_SkillPattern.
    /// </summary>
    public static Node ChapterBoss()
    {
        var node = new Node("ChapterBoss");
        node.Add(new WorldBoss_Script
        {
            behaviorTree = Tree(node, CharacterTrees.ChapterBoss()),
            navAgent = Agent(node, HeroGap),
            thisCol = HitCircle(node, radius: 1.1f),
            feetCol = Feet(node, radius: .8f),
            spawnClass = node.Add(new Character_Spawn()),
            searchClass = node.Add(new Character_Search()),
            moveClass = node.Add(new Character_Move()),
            targetClass = node.Add(new Character_Target()),
            attackClass = node.Add(new Character_Attack()),
            damagedClass = node.Add(new Character_Damaged()),
            manaClass = node.Add(new Character_Mana()),
            abnormalConditionClass = node.Add(new Character_AbnormalCondition()),
            deathClass = node.Add(new ChapBoss_Death()),
            orderClass = node.Add(new Monster_Order()),
            skillPatternClass = node.Add(new WorldBoss_SkillPattern()),
        });
        return node;
    }

    /// <summary>A point, unless the figure covers a patch of ground.</summary>
    internal static CircleCollider Feet(Node node, float radius = 0) =>
        node.Add(new CircleCollider { Radius = radius, Layer = DataBase_Manager.Field.LayerMask_Feet });

    /// <summary>
    /// The root must be newly built for each character, as CharacterTrees does: its tasks hold that
    /// character's target and timers, which a shared tree would mix up.
    /// </summary>
    private static BehaviourTree Tree(Node node, TreeTask root) => node.Add(new BehaviourTree { Root = root });

    /// <summary>
    /// Sits on the same node as the feet circle, so only the layer tells the two apart in a search.
    /// </summary>
    private static CircleCollider HitCircle(Node node, float radius) =>
        node.Add(new CircleCollider { Radius = radius, Layer = DataBase_Manager.Field.LayerMask_FieldSearchable });

    // Light and quick to start and stop, so that a step aside in a fight is short. The gap keeps walkers apart too; an avoidance radius
    // would make them swerve, and a swerve turns a figure round.
    private static NavAgent_Script Agent(Node node, float standingGap) => node.Add(new NavAgent_Script
    {
        mass = 6,
        accelerationRate = 6,
        decelerationRate = .7f,
        slowingDistance = .4f,
        stoppingDistance = .15f,
        lookAheadDistance = .5f,
        standingGap = standingGap,
    });
}
