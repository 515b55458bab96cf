/*
 * Stages the same small scene for each hero at the lowest and the highest skill level, fires the
 * active skill by hand and shoots it. Show starts a new fight each time, so nothing is left over
 * from the skill before. Pose places everyone, and SecondsToClimax gives the delay between the end
 * of the skill's run and the picture.
 */
namespace Driftward.Dev;

/// <summary>Every active skill in mid-action, at its first level and at its last.</summary>
public sealed class SkillsChapter : IChapter
{
    public string Name => "skills";

    public GameSetup Setup => Arena.Setup;

    public void Show(Gallery gallery)
    {
        var arena = new Arena(gallery.Game);
        foreach (var type in Every.Value<HeroType>())
        {
            foreach (var level in (int[])[1, HeroSkills.Levels])
            {
                // The second hero is there for skills that act on allies, and Pose relies on it;
                // Red cannot be its own partner, so Nana steps in.
                var hero = arena.Enter(level, type, type == HeroType.Red ? HeroType.Nana : HeroType.Red);
                Pose(hero);
                gallery.Game.Wait(1.5);
                gallery.Game.Until(() => Arena.Cast(hero));
                // The delay to the climax counts from here, so it must not start while the skill
                // still runs.
                gallery.Game.Until(() => !hero.GetHeroActiveSkill_Func()!.IsRunning);
                gallery.Shot($"{AssetName.Of(type)}-{level}", SecondsToClimax(type));
            }
        }
    }

    /// <summary>
    /// Melee heroes stand about 1.5 from the goblin and the others about 3.7, and for both it is
    /// the nearest monster, which is the one Cast aims at. The heroes are at 70% and 40% of their
    /// health, so that a heal has something to restore.
    /// </summary>
    private static void Pose(Hero_Script hero)
    {
        var isMelee = hero.AttackRange < 3 && hero.HeroType != HeroType.Brunhild;
        Arena.Pin(hero, isMelee ? -.8f : -2.4f, isMelee ? .2f : -1.6f);
        Arena.SetHealth(Arena.Pin(Arena.Heroes[1], .4f, -2.6f), .4f);
        Arena.SetHealth(hero, .7f);
        Arena.Dummy(.7f, .4f, MonsterType.Goblin);
        Arena.Dummy(2.2f, 1.2f, MonsterType.Bore);
        Arena.Dummy(1, 2, MonsterType.Mushroom);
    }

    /// <summary>From the skill's last hit event to the moment that shows it best.</summary>
    private static double SecondsToClimax(HeroType type) => type switch
    {
        HeroType.Kiba => .27,
        HeroType.Thebe or HeroType.Horus or HeroType.Frigg => .55,
        HeroType.Gunnhild => 1.1,
        HeroType.Meteus => .85,
        HeroType.Brunhild => 1.1,
        _ => .15,
    };
}
