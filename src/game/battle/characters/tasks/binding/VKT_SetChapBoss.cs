/*
 * Finds the boss on the tree's node during SetUp and shares it and its skill pattern with the
 * tasks through the two variables.
 */
namespace Driftward.Game;

/// <summary>The root of a chapter boss's tree.</summary>
public sealed class VKT_SetChapBoss : CompositeTask
{
    public Shared<WorldBoss_Script> Boss { get; } = new();
    public Shared<WorldBoss_SkillPattern> Pattern { get; } = new();

    public override bool Tick() => !TickUntil(false);

    protected override void SetUp()
    {
        Boss.Value = Tree.Node.Get<WorldBoss_Script>()!;
        Pattern.Value = Boss.Value.GetSkillPatternClass_Func();
    }
}
