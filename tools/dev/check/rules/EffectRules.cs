/*
 * Takes the visuals out of EffectPools and checks that what is played also comes to an end. Check
 * first gathers the components and fills the effects dictionary; the passes for statuses, summons,
 * projectiles and zones look effects up there by type, so that loop must stay first. Two opposite
 * demands recur: an effect that its owner ends must be an Effect_WaitCall_Script, which NeedLoop
 * checks, and one that nobody ends must not be, which NeedSelfEnding checks.
 */
namespace Driftward.Dev;

/// <summary>Every effect, summon and projectile has the clips and events that end it, and names visuals of the right kind.</summary>
public sealed class EffectRules : ContentRules
{
    private const string File = "src/content/battle/effects";

    private readonly Dictionary<EffectType, Effect_Script> effects = [];

    public override void Check()
    {
        // ToList calls each poolingObj once and keeps the result; a lazy query would call them
        // again in every pass below.
        var parts = EffectPools.Entries.SelectMany(entry => entry.poolingObj!().Components).ToList();
        foreach (var effect in parts.OfType<Effect_Script>())
        {
            // If two effects share a type, the later one takes the place of the earlier in the
            // lookups.
            effects[effect.effectType] = effect;
            Need(effect, effect.elementClassArr.Length > 0, "has nothing to show");
            // Only one-shot effects must end by themselves, and each of their elements has to. An
            // empty array would pass this line, but the one above reports it.
            Need(effect, effect is not Effect_OneShot_Script || effect.elementClassArr.All(Ends), "has an element that never reports done");
        }

        foreach (var status in parts.OfType<Abnormal_Script>())
        {
            NeedLoop(status, status.baseActivatingEffectClass);
            NeedSelfEnding(status, status.beginEffectClass, status.baseStartEffectClass, status.baseFinishEffectClass);
        }

        foreach (var summon in parts.OfType<Abnormal_Summon_Script>())
            CheckSummon(summon);
        foreach (var projectile in parts.OfType<Projectile_Script>())
            CheckProjectile(projectile);
        foreach (var zone in parts.OfType<Zone_Script>())
            NeedLoop(zone, zone.baseZoneEffect);
    }

    /// <summary>
    /// Says whether an element can report done: a clip must not loop and needs an event, particles
    /// must not loop, and a skeleton must have the clip that it names. An element of another kind
    /// counts as never ending, so a new kind needs an arm here.
    /// </summary>
    private static bool Ends(Effect_Element_Script element) => element switch
    {
        Effect_Element_Animation_Script clip => clip.anim.DefaultClip is { Loop: false, Events.Count: > 0 },
        Effect_Element_ParticleSystem_Script particles => !particles.ps.Loop,
        Effect_Element_Skeleton figure => figure.skeletonAnimation.Find(figure.effectAniName) is not null,
        _ => false,
    };

    /// <summary>
    /// A clip that is not found gives null, and null == true is false, so a wrong clip name fails
    /// like a clip without the hit event.
    /// </summary>
    private static bool Hits(Skeleton figure, string clip) =>
        figure.Find(clip)?.Events.Any(hit => hit.Value == DataBase_Manager.Battle.OnAttackEvent) == true;

    private void CheckSummon(Abnormal_Summon_Script summon)
    {
        NeedSelfEnding(summon, summon.spawnEffectClass, summon.endEffectClass);
        var renderer = summon.viewClass.ViewRendererClass;
        // A missing clip passes, because null != 0 is true. Only a clip that is there and has no
        // events is reported.
        if (renderer is Abnormal_Summon_View_Animation clips)
            Need(summon, clips.spawnAni?.Events.Count != 0 && clips.deathAni?.Events.Count != 0,
                "has a spawn or death clip without its done event");
        // The snowman throws on a hit event of its attack clip, so it needs a skeleton view; an
        // animation view fails.
        if (summon is Abnormal_Summon_SnowMan)
            Need(summon, renderer is Abnormal_Summon_View_Skeleton rig && Hits(rig.skeletonAnimation, rig.attackAniName),
                "has no event to throw on");
    }

    private void CheckProjectile(Projectile_Script projectile)
    {
        NeedLoop(projectile, projectile.baseAttachedEffectClass);
        NeedSelfEnding(projectile, projectile.baseTriggerEffectClass);
        Need(projectile, projectile.targetClass.baseTargetType != FieldSearchableType.None, "must say which side it hits");
        // Each kind of movement lands its hit in its own way: flying ones need a speed above 0, a
        // meteor needs an event in its clip, and a spawned one needs the hit event in the clip
        // that playAniID picks. A drop has nothing to check, and an unlisted movement fails until
        // it gets an arm.
        Need(projectile, projectile.movementClass switch
        {
            Projectile_Movement_Strait_Script straight => straight.moveSpeed > 0,
            Projectile_Movement_Boomerang_Script boomerang => boomerang.moveSpeed > 0,
            Projectile_Movement_Meteor meteor => meteor.anim.DefaultClip?.Events.Count > 0,
            Projectile_Movement_Spawn_Script => projectile.viewClass is Projectile_View_Skeleton_Script rig
                && Hits(rig.skeletonAnimation, rig.playAniNameArr[rig.playAniID]),
            Projectile_Movement_Drop_Script => true,
            _ => false,
        }, "never lands its hit");
    }

    /// <summary>
    /// None passes without a lookup. Another type must already be in effects, because the indexer
    /// throws on a missing key.
    /// </summary>
    private void NeedLoop(Component owner, EffectType effect) =>
        Need(owner, effect == EffectType.None || effects[effect] is Effect_WaitCall_Script,
            $"ends {effect} itself, so that must be lasting");

    /// <summary>
    /// None or a type without a pooled effect is looked up as null, which is not lasting and so
    /// passes.
    /// </summary>
    private void NeedSelfEnding(Component owner, params EffectType[] played)
    {
        foreach (var effect in played)
            Need(owner, effects.GetValueOrDefault(effect) is not Effect_WaitCall_Script, $"plays {effect}, which nobody would end");
    }

    private void Need(Component owner, bool holds, string problem) => Require(holds, File, owner.Node.Name, problem);
}
