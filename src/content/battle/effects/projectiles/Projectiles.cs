/*
 * Describes each projectile as a chain of ProjectileDraft calls and builds its template node.
 * Build makes an empty draft for the type, Describe picks the arm that fills it, and the draft's
 * own Build joins the parts. Heroes' shots go straight to a picture, while monsters' shots first
 * call OfMonster, which turns the search towards heroes and settles whether this is the elite's
 * version. Cursed and Boulder hold the chains that several types share.
 */
using static Driftward.Content.Hues;
using static Driftward.Game.ProjectileType;
using static Driftward.Game.SoundDataTable;
using ShakeType = Driftward.Game.CameraSystem_Manager.ShakeType;

namespace Driftward.Content;

/// <summary>Everything that is shot, thrown, dropped or raised from the ground.</summary>
public static class Projectiles
{
    /// <summary>
    /// Makes a new draft at each call, so no two templates share nodes or components. None throws
    /// an ArgumentOutOfRangeException.
    /// </summary>
    public static Node Build(ProjectileType type) => Describe(type, new(type)).Build();

    /// <summary>
    /// A monster's normal and elite shots share one arm. OfMonster is given the elite type and
    /// compares it with the draft's own, so Bee_Elite gets the larger picture and Bee_Normal the
    /// plain one from the same words. Within an arm the calls run from left to right: the picture
    /// precedes its trail or glow, and Bursts comes after Flies, to widen the hit from one target
    /// to an area. A type without an arm throws when it is built, so a new one needs an arm here
    /// before its pool can be filled.
    /// </summary>
    private static ProjectileDraft Describe(ProjectileType type, ProjectileDraft p) => type switch
    {
        Nana => p.Picture("seed", .65f).Trail("leaf", .26f, White).Flies(11),
        Robin => p.PictureByGrade("arrow", .48f).Followed(EffectType.Arrow_Trail).Flies(16),
        Robin_PenetrateShot => p.Picture("gale-arrow", .85f).Followed(EffectType.PenetrateShotArrow).Flies(17, girth: .5f).Pierces(),
        Kiba => p.PictureByGrade("boomerang", .8f).Trail("sparkle", .22f, Frost).Flies(12, spin: 1100),
        Kiba_ActiveSkill => p.Picture("great-boomerang", 1.9f).Trail("puff", .6f, White).Returns(12),
        Kiba_ActiveSkill_Frozen => p.Picture("frost-boomerang", 2.1f).Trail("snowflake", .55f, White).Returns(12),
        Thunderer => p.Picture("spark", .65f).Glow(Gold, 1.1f).Trail("sparkle", .3f, Gold).Flies(15),
        Horus_Normal => p.Picture("ember", .5f).Trail("dot", .2f, Ember).Flies(11),
        Horus_SmallExplosion => p.Picture("ember", .62f).Trail("flame", .3f, White).Flies(11).Bursts(1.5f, EffectType.Explosion_Small),
        Horus_LargeExplosion => p.Picture("firebird", 1.1f).Trail("flame", .4f, White).Flies(11).Bursts(2.1f, EffectType.Explosion_Large),
        Gunnhild => p.Picture("crystal", .48f).Trail("snowflake", .24f, White).Flies(12),
        SnowBall => p.Picture("snowball", .5f).Trail("dot", .2f, White).Flies(10, spin: 400),
        SnowBall_Abnormal_1 => Cursed(p, .55f, damage: .4f, seconds: 6, haste: 0),
        SnowBall_Abnormal_2 => Cursed(p, .6f, damage: .4f, seconds: 6, haste: .15f),
        SnowBall_Abnormal_3 => Cursed(p, .66f, damage: .6f, seconds: 8, haste: .15f),
        SnowBall_Abnormal_4 => Cursed(p, .72f, damage: .6f, seconds: 8, haste: .3f),
        Frigg => p.Picture("pumpkin", .58f).Trail("straw", .3f, White).Flies(10, spin: 500),
        Heimdall => p.Picture("horn-blast", .8f).Trail("note", .28f, Gold).Flies(11),
        Meteus => p.Picture("comet", .6f).Trail("star", .26f, White).Flies(12),
        Meteus_Meteor => p.Meteor().Followed(EffectType.Meteus_Meteor_Ball).Bursts(2.8f, EffectType.Meteus_Meteor_Area)
            .Thuds(SfxType.Monster_JumpImpact, ShakeType.Large),

        Bee_Normal or Bee_Elite => p.OfMonster(Bee_Elite).Ranked("stinger", .39f).Flies(11),
        Troll_Normal or Troll_Elite => p.OfMonster(Troll_Elite).Ranked("stone", .63f).Flies(8, spin: 420),
        Trient_Normal or Trient_Elite => p.OfMonster(Trient_Elite).Rises("roots"),
        Bdragon_Normal or Bdragon_Elite => p.OfMonster(Bdragon_Elite).Ranked("bone", .75f).Trail("dot", .18f, Venom).Flies(9, spin: 720),
        Scorpion_Normal or Scorpion_Elite => p.OfMonster(Scorpion_Elite).Ranked("venom", .52f).Trail("dot", .2f, Venom).Flies(9),
        Cactus_Normal or Cactus_Elite => p.OfMonster(Cactus_Elite).Ranked("burr", .63f).Flies(10, spin: 600),
        Penguin_Normal or Penguin_Elite => p.OfMonster(Penguin_Elite).Ranked("slush", .55f).Trail("dot", .18f, Ice).Flies(9, spin: 400),
        Bigfoot_Normal or Bigfoot_Elite => p.OfMonster(Bigfoot_Elite).Ranked("icicle", .52f).Trail("sparkle", .22f, Ice).Flies(10),
        Ghoul_Normal or Ghoul_Elite => p.OfMonster(Ghoul_Elite).Rises("grave-hand"),
        Flamflower_Normal or Flamflower_Elite => p.OfMonster(Flamflower_Elite).Ranked("fire-bloom", .69f).Trail("dot", .2f, Ember)
            .Flies(8, spin: 500),
        Salamander_Normal or Salamander_Elite => p.OfMonster(Salamander_Elite).Ranked("lava", .55f).Trail("dot", .22f, Gold).Flies(9),
        Dragon_Normal or Dragon_Elite => p.OfMonster(Dragon_Elite).Ranked("fireball", .78f).Trail("puff", .36f, Smoke).Flies(10),
        Golem_Grass_Normal or Golem_Grass_Elite =>
            Boulder(p.OfMonster(Golem_Grass_Elite), "moss-boulder", EffectType.Golem_Grass_Normal, EffectType.Golem_Grass_Elite),
        Golem_Desert_Normal or Golem_Desert_Elite =>
            Boulder(p.OfMonster(Golem_Desert_Elite), "sand-boulder", EffectType.Golem_Desert_Normal, EffectType.Golem_Desert_Elite),
        Golem_Snow_Normal or Golem_Snow_Elite =>
            Boulder(p.OfMonster(Golem_Snow_Elite), "ice-boulder", EffectType.Golem_Snow_Normal, EffectType.Golem_Snow_Elite),
        Golem_Volcano_Normal or Golem_Volcano_Elite =>
            Boulder(p.OfMonster(Golem_Volcano_Elite), "magma-boulder", EffectType.Golem_Volcano_Normal, EffectType.Golem_Volcano_Elite),

        None => throw new ArgumentOutOfRangeException(nameof(type)),
    };

    /// <summary>
    /// The four levels differ only in what is passed in: from the first to the fourth the width
    /// grows from .55 to .72, damage from .4 to .6, seconds from 6 to 8 and haste from 0 to .3. The
    /// carried status lasts 4 at each level, and seconds sets only the snowman's own duration. The
    /// status data is created here for each draft, as it becomes part of that projectile's node.
    /// </summary>
    private static ProjectileDraft Cursed(ProjectileDraft p, float width, float damage, float seconds, float haste) =>
        p.Picture("cursed-snowball", width).Trail("snowflake", .26f, White).Flies(11, spin: 200)
            .Carries(new SkillData_FDW_Projectile_Abnormal_SnowMan
            {
                abnormalDurationTime = 4, snowManDmgPer = damage, snowManDurationTime = seconds, atkSpdUpValue = haste,
            });

    /// <summary>
    /// Expects a draft that has been through OfMonster, since the picture, radius, crash effect and
    /// shake all go by IsElite. An elite boulder is drawn 1.15 times 1.3, about 1.5 wide, bursts
    /// within 1.5 and shakes the camera a little; a normal one is 1.15 wide, bursts within 1.1 and
    /// does not shake it. Ranked has to precede Drops, which raises the layer of the picture.
    /// Neither asks for a sound of its own on impact.
    /// </summary>
    private static ProjectileDraft Boulder(ProjectileDraft p, string art, EffectType crash, EffectType eliteCrash) => p
        .Ranked(art, 1.15f).Drops().Bursts(p.IsElite ? 1.5f : 1.1f, p.IsElite ? eliteCrash : crash)
        .Thuds(SfxType.None, p.IsElite ? ShakeType.Small : ShakeType.None);
}
