namespace Driftward.Game;

/// <summary>Succeeds when the boss's rotation is in the given state.</summary>
public sealed class VKT_ChapBoss_CheckPatternState(Shared<WorldBoss_SkillPattern> pattern, WorldBoss_SkillPattern.PatternState patternState)
    : TreeTask
{
    public override bool Tick() => pattern.Value.CurrentPatternState == patternState;
}
