/*
 * Turns an effect type into a scene node. Build starts a draft for the type, the switch in
 * Describe adds its cels, particles, sound and lifetime, and the draft then builds the node.
 * Drafts change in place as the calls chain, which is why helpers can drop a returned draft and go
 * on with the one they were given. Types with a common look share a helper that takes sizes,
 * counts or colours, and a type without an arm here passes on to SkillVisuals.Describe.
 */
using static Driftward.Content.Cel;
using static Driftward.Content.EffectDraft;
using static Driftward.Content.Hues;
using static Driftward.Game.SoundDataTable;
using static Driftward.Platform.Curve;

namespace Driftward.Content;

/// <summary>The visual effects of hits, landings, statuses, zones and monsters.</summary>
public static class Visuals
{
    /// <summary>
    /// The soul of the death effect sways 18 to either side while it climbs from 40 to 380, and is
    /// faded out by 1.1, the clip's full length. The two wings take opposite angles at the same
    /// keys, so a changed key in one needs its mirror in the other.
    /// </summary>
    private static readonly PoseClip Departing = new PoseClip("depart", 1.1f)
        .Move(PoseClip.Root, Smooth((0, 0), (.4f, 18), (.8f, -18), (1.1f, 8)), Smooth((0, 40), (1.1f, 380)))
        .Fade(PoseClip.Root, Linear((.05f, 0), (.25f, .9f), (.7f, .9f), (1.1f, 0)))
        .Turn("wing-front", Smooth((0, 25), (.2f, -25), (.4f, 25), (.6f, -25), (.8f, 25), (1, -25)))
        .Turn("wing-back", Smooth((0, -25), (.2f, 25), (.4f, -25), (.6f, 25), (.8f, -25), (1, 25)));

    public static Node Build(EffectType type) => Describe(new EffectDraft(type)).Build();

    /// <summary>
    /// Arms run their calls from left to right and helper arguments first, so IdleBox_4 adds its
    /// pillar before the coins, and the second sanctuary lays its ground before the crystals and
    /// snowflakes.
    /// </summary>
    private static EffectDraft Describe(EffectDraft e) => e.Type switch
    {
        EffectType.Damanged_Common => e.InTheAir().Sound(SfxType.Ingame_NormalHit).Sparks(5, 7, 0, White, Gold).Flash(Gold, 1.15f, 0)
            .Flash(White, .8f, 0),
        EffectType.Damanged_Common_Crit => e.InTheAir().Sound(SfxType.Ingame_CritHit)
            .Show(new("ring", 2, .25f) { Tint = Gold, Size = Spread }).Sparks(9, 11, 0, Gold, Ember, White).Flash(Flame, 1.25f, 0)
            .Flash(Gold, .8f, 0),
        EffectType.Death => e.Scatter("puff", 9, 1, 1.1f, .6f).Scatter("sparkle", 5, .45f, 1.7f, color: Gold)
            .Figure("soul", 1.5f, Departing),
        EffectType.Common_Heal => e.Worn().Shockwave(Life, 2.3f).Glow(Life, 2.6f, time: .6f).Rise("plus", 5, .5f, 1.55f),
        EffectType.Blood_Sucked => e.Follows().Debris("drop", 6, .35f, 4.5f, Chest, Blood),
        EffectType.Blood_Sucking => e.Follows().Glow(Blood, 2.2f)
            .Show(new("ring", 2.2f, .35f) { Tint = Blood, Y = Chest, Size = Linear((0, 1), (1, .15f)) })
            .Rise("heart", 4, .5f, 1.45f, Chest),
        EffectType.Arrow_Trail => e.Streams().Show(Wake(White, .22f, 1.1f)),
        EffectType.ActiveSkillOn => e.Follows()
            .Show(new("rays", 3.6f, .55f) { Tint = Gold, Y = Chest, Lies = Depth.Behind, Turn = Linear((0, 0), (1, 50)) })
            .Shockwave(White, 3).Rise("sparkle", 7, .5f, 2.2f, color: White),

        EffectType.Landing_Small => e.Dust(Hues.Dust, 1.5f),
        EffectType.Landing_Medium => e.Shockwave(White, 2.4f).Dust(Hues.Dust, 2.2f),
        EffectType.Landing_Large => e.Sound(SfxType.Monster_JumpImpact).Scar("crack", White, 3.4f).Shockwave(White, 5).Dust(Hues.Dust, 4)
            .Debris("rock", 8, .5f, 7, color: Stone),

        EffectType.Golem_Skill => e.Scar("crack", White, 3.6f).Shockwave(White, 4.6f).Erupt("spikes-grass", 2.2f)
            .EruptAround("spikes-grass", 1, 1.5f, 6),
        EffectType.Golem_Grass_Normal or EffectType.Golem_Grass_Elite =>
            Crash(e, e.Type is EffectType.Golem_Grass_Elite, "spikes-grass", Stone, Hues.Dust).Debris("leaf", 5, .4f, 5),
        EffectType.Golem_Desert_Normal or EffectType.Golem_Desert_Elite =>
            Crash(e, e.Type is EffectType.Golem_Desert_Elite, "spikes-sand", Sand, Color.Hex(0xFFE2A8)),
        EffectType.Golem_Snow_Normal or EffectType.Golem_Snow_Elite =>
            Crash(e, e.Type is EffectType.Golem_Snow_Elite, "spikes-ice", Frost, White).Scatter("snowflake", 4, .45f, 1.55f),
        EffectType.Golem_Volcano_Normal or EffectType.Golem_Volcano_Elite =>
            Crash(e, e.Type is EffectType.Golem_Volcano_Elite, "spikes-magma", Smoke, Smoke).Rise("flame", 6, .65f, 2.1f),

        EffectType.Abnormal_Frozen_On => e.Worn().Shockwave(Ice, 2.4f).Scatter("snowflake", 6, .55f, 1.55f),
        EffectType.Abnormal_Frozen_Ing => e.Worn().Lasting().Show(new("ice-block", 2.1f, 1) { Size = 1 })
            .Rise("sparkle", 3, .4f, 1.95f, 1),
        EffectType.Abnormal_Frozen_Off => e.Scatter("puff", 5, .8f, .9f, .6f, Frost).Debris("shard", 10, .45f, 5.5f, Chest),
        EffectType.Abnormal_Poison_On => e.Worn().Scatter("puff", 6, .8f, .9f, color: Venom).Emblem("skull", .7f, 1.5f, .7f),
        EffectType.Abnormal_Poison_Ing => e.Worn().Lasting()
            .Show(new("puddle", 1.7f, 1.2f) { Lies = Depth.OnGround, Size = Pulse }).Rise("bubble", 7, .45f, 1.45f, .6f),
        EffectType.Abnormal_Stun => e.Worn(BoneType.Overhead).Lasting()
            .Show(new("swirl", 1.35f, .4f) { Y = .12f, Size = Pulse }).Orbit("star", 3, .52f, .68f, .12f, lap: .9f),
        EffectType.Abnormal_ProtectShield => e.Worn().Lasting().Show(new("bubble-shield", 2.35f, 1.2f) { Y = .9f, Size = Pulse }),
        EffectType.Provoke => e.Worn(BoneType.Overhead).Lasting().Rise("puff", 5, .45f, 1.1f, -.25f),

        EffectType.Zone_FireWall_Small => FireWall(e, 2, 1),
        EffectType.Zone_FireWall_Medium => FireWall(e, 3, 2),
        EffectType.Zone_FireWall_Large => FireWall(e, 4.5f, 3),
        EffectType.Zone_Sanctuary_Large_1 => Sanctuary(e),
        EffectType.Zone_Sanctuary_Large_2 => Crystals(Sanctuary(e)).Rise("snowflake", 7, .55f, 5, .2f),

        EffectType.IdleBox_2 => Riches(e, 6),
        EffectType.IdleBox_3 => Riches(e, 12).Shockwave(Gold, 3),
        EffectType.IdleBox_4 => Riches(e.Pillar(Gold, 1.8f), 20).Shockwave(Gold, 4),
        _ => SkillVisuals.Describe(e),
    };

    /// <summary>The streak behind a shot.</summary>
    internal static Cel Wake(Color color, float width, float length) =>
        new("wake", width, .2f) { Tint = color, Size = Pulse, Stretch = length / width / 4, Y = -.3f };

    /// <summary>
    /// The landing of a golem. The elite flag widens the crack, shockwave and dust and adds two
    /// rocks; the spikes name matters for elites alone. The draft comes back so that the caller can
    /// add leaves, snowflakes or flames of its own.
    /// </summary>
    private static EffectDraft Crash(EffectDraft e, bool isElite, string spikes, Color rock, Color dust)
    {
        // The result is not kept, because these calls change the draft itself.
        e.Scar("crack", White, isElite ? 2.8f : 2.2f).Shockwave(dust, isElite ? 3.4f : 2.2f).Dust(dust, isElite ? 2.8f : 2.2f)
            .Debris("rock", isElite ? 9 : 7, .55f, 6, color: rock);
        // A normal golem stops at the crash, while an elite also gets the impact sound, one large
        // cluster of spikes and five smaller ones around it.
        return isElite ? e.Sound(SfxType.Monster_JumpImpact).Erupt(spikes, 1.9f, y: .15f).EruptAround(spikes, .8f, 1.15f, 5) : e;
    }

    /// <summary>Flames stand in a sunflower's pattern, so that any size is filled evenly.</summary>
    private static EffectDraft FireWall(EffectDraft e, float width, float height)
    {
        // Stretch is worked out from the zone's height over its width, so the embers keep to the
        // shape of the wall when either number changes.
        e.Lasting().Show(new("embers", width * 1.1f, .8f) { Lies = Depth.OnGround, Size = 1, Stretch = height / width / Slant });
        // The count grows with the area, and the added 3 keeps a small wall from looking bare: 2
        // by 1 gives 1 + 3 = 4 flames, 3 by 2 gives 4 + 3 = 7, and 4.5 by 3 gives 10 + 3 = 13.
        var count = (int)(width * height * .8f) + 3;
        // The square root spreads the flames evenly by area instead of crowding them at the
        // centre, and the half step keeps the first one off the exact middle. With 4 flames the
        // radius runs from about .16 to .41, so it stays below .44 of the zone's size.
        var spots = Enumerable.Range(0, count).Select(i => new Vector2(MathF.Sqrt((i + .5f) / count) * .44f, 0).Rotated(137.5f * i));
        // Flames with a higher Y are added first, so nearer ones come after those further back.
        // Index numbers them after the sort, so i below is the place in this order and not the
        // step of the spiral.
        foreach (var (i, spot) in spots.OrderByDescending(spot => spot.Y).Index())
        {
            // Sizes cycle through .55, .69 and .83, and the delay wraps within the .5 of the cel,
            // so that neighbours do not flicker together: flame 4 gets .548 % .5 = .048.
            e.Show(new("flame", .55f + i % 3 * .14f, .5f)
            {
                X = spot.X * width, Y = spot.Y * height, Delay = i * .137f % .5f, Lies = spot.Y > -.1f ? Depth.Behind : Depth.InFront,
                Size = Pulse, Stretch = Smooth((0, .8f), (.5f, 1.25f), (1, .8f)), Turn = Smooth((0, -6), (.4f, 7), (1, -6)),
            });
        }

        // The dots reuse the flame count, so a larger wall also sends up more of them.
        return e.Rise("dot", count, .14f, width * .8f, color: Gold);
    }

    /// <summary>
    /// The ground that both sanctuary types share. It lasts until it is ended from outside, as
    /// Lasting gives it no time of its own.
    /// </summary>
    private static EffectDraft Sanctuary(EffectDraft e) => e.Lasting()
        .Show(new("sanctuary", 5.7f, 2) { Lies = Depth.OnGround, Size = 1, Stretch = 1.15f })
        .Sigil("snow-sigil", White, 4.9f, time: 16).Rise("plus", 6, .45f, 4.6f, .2f);

    /// <summary>
    /// A ring of eight ice crystals around the sanctuary, one for every 45 degrees.
    /// </summary>
    private static EffectDraft Crystals(EffectDraft e)
    {
        for (var i = 0; i < 8; i++)
        {
            // The offset of 22.5 keeps crystals off the horizontal axis, so the sign of Y below
            // gives a clear answer for each: four stand behind and four in front.
            var at = new Vector2(2.75f, 0).Rotated(22.5f + 45 * i);
            // Y is pressed to .71 to lay the circle on the slanted ground, but the depth is chosen
            // from the Y before that. The first crystal lies about 2.54 across, and its distance
            // of 1.05 in Y shrinks to .75.
            e.Show(new("spikes-ice", .8f, 1) { X = at.X, Y = at.Y * .71f, Size = 1, Lies = at.Y > 0 ? Depth.Behind : Depth.InFront });
        }

        return e;
    }

    /// <summary>
    /// One number sets both the coins and the sparkles, so a better box is richer in both: 6, 12 or
    /// 20.
    /// </summary>
    private static EffectDraft Riches(EffectDraft e, int coins) =>
        e.Glow(Gold, 3, time: .6f).Debris("coin", coins, .5f, 7, Chest).Scatter("sparkle", coins, .5f, 1.95f, 1).EndsAfter(1);
}
