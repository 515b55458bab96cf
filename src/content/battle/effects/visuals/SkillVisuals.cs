/*
 * Fills a draft with the pictures, particles and settings of one hero skill, chosen by the draft's
 * type. Describe chains the motifs of EffectDraft directly or goes through a helper such as Smash,
 * Bloom or Blast when several effects share a look. The helpers take the draft as it stands, add
 * their pieces and return it, so a stronger version can put extras beneath the shared look by
 * chaining them in the argument, or above it by chaining them on the result. Swing, Gather and
 * Roar return single cels for Show.
 */
using static Driftward.Content.Cel;
using static Driftward.Content.EffectDraft;
using static Driftward.Content.Hues;
using static Driftward.Platform.Curve;

namespace Driftward.Content;

/// <summary>
/// The visual effects of the heroes' skills. Where there are two of a kind, the second is for the higher skill levels.
/// The widest ring of a skill that covers an area is drawn at twice that area's radius.
/// </summary>
internal static class SkillVisuals
{
    /// <summary>
    /// Changes and returns the draft it is given. Lasting, Streams and InTheAir come before the
    /// pieces because they don't reach back to earlier ones. After Lasting, numbers change their
    /// meaning: Anubis_Buff gives off nine wisps a second, and the two suns of Sacrifice_Ing start
    /// .9 s apart in a lap of 1.8 s, so they face each other. A type without an arm throws, so a
    /// new effect must be described here or in Visuals.
    /// </summary>
    public static EffectDraft Describe(EffectDraft e) => e.Type switch
    {
        EffectType.Concentration => e.Follows().Sigil("rune-circle", Mana, 2.6f).Glow(Frost, 2.8f, time: .8f)
            .Rise("sparkle", 9, .45f, 2.35f, .2f, Frost),

        // Red
        EffectType.Smash => Smash(e, 3),
        EffectType.Smash_2 => Smash(e.Scar("scorch", White, 2.6f), 3.6f)
            .Show(Swing("slash-fire", 3.6f, 200, 290) with { Delay = .08f }).Rise("flame", 8, .8f, 2.6f, .1f),

        // Nana
        EffectType.Nana_Heal => Bloom(e),
        EffectType.Nana_Heal_2 => Bloom(e.Emblem("wings", 3, 1.15f, lies: Depth.Behind)).Scatter("blossom", 8, .55f, 1.95f),
        EffectType.Nana_WhiteAngel_Mana => e.Follows().Emblem("wings", 2.5f, 1.1f, lies: Depth.Behind)
            .Rise("sparkle", 6, .45f, 1.8f, color: Mana),
        EffectType.Nana_WhiteAngel_Heal => e.Follows().Emblem("wings", 2.5f, 1.1f, lies: Depth.Behind).Rise("heart", 5, .45f, 1.8f),

        // Robin
        EffectType.PullCharge => e.Follows().Sigil("leaf-circle", White, 2.7f).Show(Gather(Life, 0)).Show(Gather(White, .18f))
            .Rise("leaf", 8, .45f, 2.35f, .2f),
        EffectType.PenetrateShotArrow => e.Streams().Show(Visuals.Wake(Jade, .9f, 3.4f)).Show(Visuals.Wake(White, .4f, 2.6f))
            .Spray(EffectArt.Trail("leaf", .42f, White)),

        // Thunderer
        EffectType.Thunder => Lightning(e, "bolt", 1.5f, Gold),
        EffectType.Thunder_2 => Lightning(e.Shockwave(Ice, 3.4f, delay: .08f), "bolt-forked", 2.9f, Frost),

        // Thebe
        EffectType.Abnormal_CallShield_Landing => e.Scar("crack", White, 3).Sigil("snow-sigil", Ice, 4.4f).Shockwave(White, 7.6f)
            .Dust(White, 3.4f)
            .Debris("shard", 9, .45f, 7),

        // Horus
        EffectType.Explosion_Small => Blast(e.InTheAir(), 2.4f, 0),
        EffectType.Explosion_Large => Blast(e.InTheAir(), 3, 0).Scatter("feather", 5, .5f, 1.95f, 0),
        EffectType.SpiritHeal => e.Follows().Sigil("sun-sigil", Ember, 2.8f).Emblem("fire-wings", 3, 1.3f, lies: Depth.Behind)
            .Rise("feather", 5, .45f, 1.95f).Rise("plus", 4, .45f, 1.55f),
        EffectType.Abnormal_FireSpirit_Spawn => e.InTheAir().Glow(Ember, 2.4f, .5f)
            .Show(new("ring", 2.2f, .35f) { Tint = Gold, Y = .5f, Size = Spread }).Scatter("flame", 8, .5f, 1.3f, .5f),

        // Anubis
        EffectType.DarkWolf_Casting => e.Follows().Sigil("rune-circle", Night, 3.4f).Glow(Night, 4.4f, 1.8f, .9f)
            .Emblem("jackal", 2.3f, 2.9f, 1, Depth.Behind)
            .Show(new("whirl", 6, .45f) { Delay = .35f, Lies = Depth.OnGround, Turn = Linear((0, 0), (1, -420)) })
            .Rise("wisp", 9, .6f, 2.85f, .1f),
        EffectType.Anubis_Buff => e.Follows().Lasting().Sigil("whirl", White, 2, time: .8f).Glow(Night, 2.8f, time: .7f)
            .Rise("wisp", 9, .5f, 1.8f, .2f),

        // Hathor
        EffectType.Sacrifice_Casting => e.Follows().Sigil("sun-sigil", Gold, 4.2f).Shockwave(Ember, 7, delay: .3f)
            .Show(new("rays", 4.2f, 1) { Tint = Gold, Y = 2.6f, Lies = Depth.Behind, Turn = Linear((0, 0), (1, -60)) })
            .Emblem("winged-sun", 3, 2.6f, 1).Rise("heart", 6, .45f, 2.4f),
        EffectType.Sacrifice_Ing => e.Follows().Lasting().Sigil("sun-sigil", Gold, 2.2f, time: 5)
            .Orbit("sun", 2, .55f, .9f, .55f, lap: 1.8f),

        // Sigurd
        EffectType.SigurdSmash_1 => Cleave(e, 1.8f, 6),
        EffectType.SigurdSmash_2 => Cleave(e.Sigil("snow-sigil", Frost, 4.6f), 2.6f, 9).Scatter("snowflake", 8, .65f, 2.85f),

        // Ragnar
        EffectType.Ragnar_ProtectShieldOn => e.Follows().Sigil("thorn-ring", White, 3.6f).EruptAround("thorn", .85f, 1.35f, 8)
            .Scatter("leaf", 9, .45f, 1.95f),
        EffectType.Shouting => e.Follows().Shockwave(Flame, 10).Show(Roar(0)).Show(Roar(.14f)).Show(Roar(.28f))
            .Sparks(12, 14, 1.1f, White, Flame),

        // Frigg
        EffectType.Frigg_Act => e.Follows().Sigil("leaf-circle", Gold, 3.4f).EruptAround("wheat", .65f, 1.35f, 8)
            .Rise("straw", 8, .45f, 2.6f),
        EffectType.Frigg_Psv_1 => e.Follows().Shockwave(Gold, 2.4f).EruptAround("wheat", .5f, 1, 6),
        EffectType.Frigg_Psv_2 => e.Follows().Pillar(Gold, 1.6f).Shockwave(Gold, 2.8f).EruptAround("wheat", .55f, 1.1f, 8)
            .Rise("blossom", 5, .45f, 1.8f),
        EffectType.Frigg_Bomb => Blast(e.Sound(SoundDataTable.SfxType.Monster_JumpImpact).Shockwave(Gold, 6.6f).Dust(Hues.Dust, 4), 2.6f, 1)
            .Debris("straw", 22, .7f, 9, Chest).Scatter("star", 6, .6f, 2.4f),

        // Meteus
        EffectType.Meteus_Meteor_Ball => e.Follows().Lasting().Sigil("star-sigil", Ember, 5.6f, time: 4),
        EffectType.Meteus_Meteor_Area => Blast(e.Scar("scorch", White, 4.4f).Shockwave(Gold, 5.6f).Dust(Smoke, 4.6f), 4.2f, 1.1f)
            .Debris("rock", 10, .6f, 9, color: Smoke).Scatter("star", 8, .6f, 2.8f),

        // Brunhild
        EffectType.Brunhild_Stomp => e.Sound(SoundDataTable.SfxType.Monster_JumpImpact).Scar("crack", White, 3.4f).Shockwave(Ember, 4.8f)
            .Emblem("fire-wings", 4.2f, 1.4f, .7f, Depth.Behind).EruptAround("flame", 1, 1.7f, 10).Sparks(12, 13, .3f, Gold, White),

        // Heimdall
        EffectType.Heimdall_Buff => e.Follows().Emblem("rainbow", 3.6f, 1.9f, 1.1f, Depth.Behind).Shockwave(Frost, 4)
            .Shockwave(Rose, 5.5f, delay: .2f)
            .Rise("note", 7, .6f, 2.6f, 1, Gold),
        EffectType.Heimdall_ManaHeal => e.Follows().Sigil("star-sigil", Frost, 2.6f)
            .Show(new("bifrost", 1.7f, .9f) { Lies = Depth.Behind, IsRooted = true, Size = 1, Stretch = Smooth((0, .1f), (.3f, 1)) })
            .Rise("sparkle", 10, .55f, 2.1f),
        EffectType.Heimdall_Psv => e.Follows().Emblem("rainbow", 1.5f, 2.1f).Shockwave(Frost, 2).Rise("plus", 4, .45f, 1.55f),

        _ => throw new InvalidOperationException($"Neither {nameof(Visuals)} nor {nameof(SkillVisuals)} describes the effect {e.Type}."),
    };

    /// <summary>
    /// Covers 85% of the arc in the first .3 of its time and eases through the rest. From -70 to 25
    /// it stands at 10.75 degrees after .126 s, with .294 s left for the last 14.25. No opacity is
    /// set, so it holds until .55 of its time and then fades by the default.
    /// </summary>
    private static Cel Swing(string art, float width, float from, float to) => new(art, width, .42f)
    {
        Y = Chest + .1f, Turn = Linear((0, from), (.3f, float.Lerp(from, to, .85f)), (1, to)),
        Size = Smooth((0, .7f), (.3f, 1), (1, 1.08f)),
    };

    /// <summary>
    /// A shockwave in reverse: the ring starts 3 wide and closes to .3 while it fades in over the
    /// first .3 of its time. It stays opaque to the end, so it vanishes at its smallest. PullCharge
    /// starts a second one .18 s later, when the first has closed to about 1.6.
    /// </summary>
    private static Cel Gather(Color color, float delay) => new("ring", 3, .35f)
    {
        Tint = color, Y = Chest, Delay = delay, Size = Linear((0, 1), (1, .1f)), Opacity = Linear((0, 0), (.3f, 1)),
    };

    /// <summary>
    /// Each roar lasts .45 s, so the three that Shouting starts at 0, .14 and .28 overlap and the
    /// last ends at .73 s. Each grows from .75 to 5 wide and starts to fade after .135 s.
    /// </summary>
    private static Cel Roar(float delay) =>
        new("roar", 5, .45f) { Y = 1.1f, Delay = delay, Size = Spread, Opacity = Linear((.3f, 1), (1, 0)) };

    /// <summary>
    /// The ring and the glow are 1.2 times as wide as the slash, 3.6 for a width of 3, while the
    /// sparks stay the same at both levels.
    /// </summary>
    private static EffectDraft Smash(EffectDraft e, float width) =>
        e.Shockwave(Ember, width * 1.2f).Glow(Ember, width * 1.2f).Show(Swing("slash-fire", width, -70, 25))
            .Sparks(12, 13, Chest, Gold, Ember, White);

    /// <summary>
    /// Calls Follows itself, so its callers needn't. In Nana_Heal_2 that comes after the wings,
    /// which does no harm because Build reads the flag. The wings are the first piece and the
    /// pillar the third, so the pillar lies over them although both are behind the target.
    /// </summary>
    private static EffectDraft Bloom(EffectDraft e) =>
        e.Follows().Sigil("leaf-circle", White, 3).Pillar(Hues.Dust, 2.2f, time: .9f).EruptAround("sprout", .62f, 1.15f, 6)
            .Rise("plus", 7, .6f, 1.8f);

    /// <summary>
    /// The bolt flickers by narrowing to .92 between .32 and .5 of its time and dipping to half
    /// opacity at .3, which is .12 s in. The cloud lasts .6 s and so outlives the bolt's .4 s. The
    /// colour tints the ring, glow, flash and part of the sparks, but not the bolt. Thunder_2
    /// passes in a ring of the same width, delayed by .08 s, which trails the one added here.
    /// </summary>
    private static EffectDraft Lightning(EffectDraft e, string bolt, float width, Color color) => e
        .Scar("scorch", White, 1.9f).Shockwave(color, 3.4f).Glow(color, 3.4f, .5f)
        .Show(new(bolt, width, .4f)
        {
            Size = Linear((0, 1), (.3f, 1), (.32f, .92f), (.5f, .92f), (.52f, 1)),
            Opacity = Linear((.25f, 1), (.3f, .5f), (.4f, 1), (.7f, 1), (1, 0)),
        })
        .Emblem("storm-cloud", 2.6f, 4.7f, .6f).Flash(color, 2, .25f).Sparks(12, 11, .25f, White, color);

    /// <summary>
    /// Everything but the number of bits grows with the width: 2.4 gives a ball of .47 s and sparks
    /// of speed 10.8, 4.2 gives .56 s and 18.9. The ball leaves by shrinking to nothing, so its
    /// opacity is fixed at 1 to keep the default fade off. The height is 0 for blasts in the air,
    /// which are centred on the effect's position, and about 1 for those on the ground.
    /// </summary>
    private static EffectDraft Blast(EffectDraft e, float width, float y) => e
        .Glow(Ember, width * 1.5f, y).Scatter("puff", 6, width * .3f, width * .55f, y, Smoke)
        .Show(new("blast", width, .35f + width / 20)
        {
            Y = y, Size = Smooth((0, .3f), (.25f, 1), (.6f, 1.02f), (1, 0)), Turn = Linear((0, -10), (1, 20)), Opacity = 1,
        })
        .Sparks(8, width * 4.5f, y, Gold, White);

    /// <summary>
    /// The width sizes the middle spike alone, and the ring of spikes varies by count. The middle
    /// one stands at .1 because Erupt puts anything above 0 behind the target. The same rule splits
    /// the ring: of six spikes, those at 20, 80 and 140 degrees rise behind the target and those at
    /// 200, 260 and 320 in front.
    /// </summary>
    private static EffectDraft Cleave(EffectDraft e, float width, int spikes) => e
        .Scar("crack", White, 3.2f).Shockwave(Ice, 5).Erupt("spikes-ice", width, y: .1f).EruptAround("spikes-ice", .95f, 1.55f, spikes)
        .Show(Swing("slash-ice", 3.4f, -60, 35)).Debris("shard", 10, .45f, 8);
}
