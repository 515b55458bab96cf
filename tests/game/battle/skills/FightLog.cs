/*
 * Records by label what a fight brings about, and tells whether skills and effects have been put
 * away again. Watch runs the game for a while and calls Note again and again; Note compares every
 * character with its previous reading and adds the labels of living statuses, zones, projectiles
 * and effects to Seen. AssertSaw then checks Seen for the labels a test expects. Strays and IsCalm
 * are static and look at the scene as it is at that moment, without using the log.
 */
namespace Driftward.Tests;

/// <summary>Names what happens in a fight: "Damage", "Heal", "+Damage" for a raised stat, a status, zone, projectile or effect.</summary>
internal sealed class FightLog(GameDriver game)
{
    /// <summary>
    /// The reading from the previous Note, by character. It is meaningful within one Watch, which
    /// empties it at the start.
    /// </summary>
    private readonly Dictionary<Character_Script, (int Health, float Mana)> last = [];

    /// <summary>
    /// Grows over several watches and is not emptied here, so a test that needs a clean slate makes
    /// a new log. Tests may add labels of their own.
    /// </summary>
    public HashSet<string> Seen { get; } = [];

    /// <summary>The pooled objects of skills and their effects that are not back in their pools.</summary>
    public static IEnumerable<string> Strays =>
        from part in Scenes.Roots.SelectMany(root => root.GetAllBelow<Component>())
        where part switch
        {
            // Pooled objects stay in the scene, so being shown is what marks these as in use.
            // Skills and equipment are judged by whether they still hang below a character, and
            // the parts of skills by whether they hang below an equipment option.
            Abnormal_Script or Projectile_Script or Zone_Script => part.Node.Shown,
            Effect_Script effect => effect.Node.Shown && effect.EffectType < EffectType.IdleBox_2,
            SkillData_Warning_CircleArea warning => warning.warningGroupTrf.Shown,
            Skill_Script or Equipment_Script or Equipment_Option_Script => part.Node.Parent!.GetAbove<Character_Script>() is not null,
            SkillData_BeginCondition or SkillData_ActivateCondition or SkillData_Function or SkillData_Funcition_Abnormal_FinishCondition =>
                part.Node.GetAbove<Equipment_Option_Script>() is not null,
            _ => false,
        }
        select part.Node.Path;

    /// <summary>True when nothing is in the air or on the ground, and only statuses without a timer remain.</summary>
    public static bool IsCalm => Projectile_Script.ProjectileClassList.Count + Zone_Script.ZoneClassList.Count == 0
        && !Abnormal_Script.AbnormalClassList.Exists(status =>
            status is Abnormal_Summon_Script || status.FinishConditionClass is Abnormal_FinishCondition_Timer_Script)
        && !Effect_Script.EffectClassList.Exists(effect => effect is not Effect_WaitCall_Script);

    /// <summary>Changes that the test made itself since the last watch are not noted.</summary>
    public void Watch(double seconds)
    {
        last.Clear();
        // The condition is never true, so the full time passes and Note runs at every check.
        game.TryUntil(() =>
        {
            Note();
            return false;
        }, seconds);
    }

    /// <summary>
    /// Extra labels do not matter; the message lists both the missing and the seen ones.
    /// </summary>
    public void AssertSaw(IEnumerable<string> expected, object scene) =>
        Assert.True(Seen.IsSupersetOf(expected), $"{scene} lacks {string.Join(' ', expected.Except(Seen))}; saw {string.Join(' ', Seen)}");

    private void Note()
    {
        foreach (var character in Character_Script.CharClassList)
        {
            var now = (Health: character.HealthPoint, Mana: character.manaClass.CurrentMana);
            // A character met for the first time is compared with itself and gives no label.
            // Between two notes just the net change counts: losing 50 and regaining 50 leaves no
            // trace.
            var before = last.GetValueOrDefault(character, now);
            last[character] = now;
            if (now.Health < before.Health) Seen.Add(character is Hero_Script ? "Hurt" : "Damage");
            if (now.Health > before.Health) Seen.Add(character is Hero_Script ? "Heal" : "MonsterHeal");
            if (now.Mana > before.Mana && character is Hero_Script) Seen.Add("Mana");
            if (character.ViewClass.GetBodyLocalPos_Func() > character.GetDefaultHeight_Func() + .5f) Seen.Add("Aloft");
        }

        foreach (var status in Abnormal_Script.AbnormalClassList)
        {
            Seen.Add(status is Abnormal_Summon_Script summon ? summon.GetSummonType.ToString() : status.GetAbnormalType.ToString());
            var changers = status.FunctionClassArr.OfType<Abnormal_Function_StatChanger_Script>();
            // The sign is that of the value, so a faster attack, as a raised stat, reads
            // "+AttackInterval".
            foreach (var stat in changers.SelectMany(changer => changer.CurrentStatDataArr))
                Seen.Add((stat.value > 0 ? "+" : "-") + stat.charStatType);
        }

        Seen.UnionWith(Zone_Script.ZoneClassList.Select(zone => zone.GetZoneType.ToString()));
        Seen.UnionWith(Projectile_Script.ProjectileClassList.Select(projectile => projectile.projectileType.ToString()));
        Seen.UnionWith(Effect_Script.EffectClassList.Select(effect => effect.EffectType.ToString()));
    }
}
