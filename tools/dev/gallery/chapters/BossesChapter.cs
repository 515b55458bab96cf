/*
 * Photographs each distinct boss skill as it is announced and as it lands, then the spare skills
 * once each. Show gathers the skills from the bosses' pattern data, and Face enters the arena
 * again for each one with three pinned, unkillable heroes and the boss. The skill is then
 * rehearsed, and its pictures are timed from its Progress phase by the delays that Moments gives.
 */
namespace Driftward.Dev;

/// <summary>Every chapter-boss pattern as it is announced and as it lands, each by a boss that uses it.</summary>
public sealed class BossesChapter : IChapter
{
    public string Name => "bosses";

    public GameSetup Setup => Arena.Setup;

    public void Show(Gallery gallery)
    {
        var (game, arena) = (gallery.Game, new Arena(gallery.Game));
        // OfType also drops nulls, so a monster type without boss data falls out here.
        var bosses = Every.Value<MonsterType>().Select(DataBase_Manager.Instance.monster.GetWorldBossData_Func).OfType<WorldBossData>();
        var uses = from boss in bosses from pattern in boss.patternBaseDataArr select (boss.monsterType, pattern.skillID);
        // When several bosses share a skill, the first one found performs it.
        foreach (var (type, key) in uses.DistinctBy(use => use.skillID))
        {
            var boss = Face(arena, type);
            // The eating pattern needs a monster within reach to eat.
            if (key == GameDataKeys.WorldBossSkill_Eat_basic) Arena.Dummy(2.5f, 0, type);
            var skill = Arena.Rehearse(boss, key);
            game.Until(() => skill.Phase == Skill_ChapBoss_Script.PatternState.Progress);
            var (announced, landed) = Moments(skill.GetSkillType);
            gallery.Shot($"{key.ToLowerInvariant()}-1", announced);
            // This delay counts from the first picture: with the default moments, 1.15 - .65
            // leaves .5 seconds.
            gallery.Shot($"{key.ToLowerInvariant()}-2", landed - announced);
        }

        foreach (var name in SpareBossSkills.All.Keys)
        {
            var boss = Face(arena, MonsterType.Dragon);
            game.Wait(2);
            var skill = Arena.RehearseSpare(boss, name);
            gallery.Shot($"spare-{name}", name switch { "swipe" => .3, "shot" => 1.3, _ => .8 });
            skill.Deactivate_Func();
        }
    }

    private static WorldBoss_Script Face(Arena arena, MonsterType type)
    {
        arena.Enter(1, HeroType.Red, HeroType.Nana, HeroType.Robin);
        Vector2[] spots = [new(-1.8f, -1.4f), new(.4f, -3), new(2.6f, -2)];
        foreach (var (hero, spot) in Arena.Heroes.Zip(spots)) Arena.MakeUnkillable(Arena.Pin(hero, spot.X, spot.Y));
        return Arena.Boss(type);
    }

    private static (double Announced, double Landed) Moments(SkillType kind) => kind switch
    {
        SkillType.ChapBoss_EatMonster => (.25, .7),
        SkillType.ChapBoss_HideAndSummons => (.45, 2.5),
        _ => (.65, 1.15),
    };
}
