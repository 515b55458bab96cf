namespace Driftward.Game;

/// <summary>Lets the boss pick its next pattern.</summary>
public sealed class VKT_ChapBoss_OnPattern(Shared<WorldBoss_SkillPattern> pattern) : ActionTask
{
    protected override void Act() => pattern.Value.OnPattern_Func();
}
