/*
 * Adds the pattern's kind to its row, parsing the skillType text with a prefix, so that "Dash"
 * would be looked up as ChapBoss_Dash.
 */
namespace Driftward.Game;

/// <summary>The numbers of one chapter-boss pattern.</summary>
public sealed class WorldBossSkillData : WorldBossSkillRow
{
    public WorldBossSkillData(string key) : base(key) =>
        SkillType = ReadText(nameof(skillType), static name => ParseEnum<SkillType>("ChapBoss_" + name));

    public SkillType SkillType { get; }
}
