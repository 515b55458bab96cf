using static Driftward.Content.Hues;
using static Driftward.Game.SoundDataTable;
using ShakeType = Driftward.Game.CameraSystem_Manager.ShakeType;

namespace Driftward.Content;

/// <summary>Everything that is shot, thrown, dropped or raised from the ground.</summary>
public static class Projectiles
{
    public static Node Build(ProjectileType type) =>
        type < ProjectileType.Bee_Normal
            ? OfHero(new(type, FieldSearchableType.Monster)).Build()
            : OfMonster(new(type, FieldSearchableType.Hero)).Build();

    private static ProjectileDraft OfHero(ProjectileDraft p) => p.Type switch
    {
        ProjectileType.Nana => p.Picture("seed", .65f).Trail("leaf", .26f, White).Flies(11),
        ProjectileType.Robin => p.PictureByGrade("arrow", .48f).Followed(EffectType.Arrow_Trail).Flies(16),
        ProjectileType.Robin_PenetrateShot => p.Picture("gale-arrow", .85f).Followed(EffectType.PenetrateShotArrow).Flies(17, girth: .5f)
            .Pierces(),
        ProjectileType.Kiba => p.PictureByGrade("boomerang", .8f).Trail("sparkle", .22f, Frost).Flies(12, spin: 1100),
        ProjectileType.Kiba_ActiveSkill => p.Picture("great-boomerang", 1.9f).Trail("puff", .6f, White).Returns(12),
        ProjectileType.Kiba_ActiveSkill_Frozen => p.Picture("frost-boomerang", 2.1f).Trail("snowflake", .55f, White).Returns(12),
        ProjectileType.Thunderer => p.Picture("spark", .65f).Glow(Gold, 1.1f).Trail("sparkle", .3f, Gold).Flies(15),
        ProjectileType.Horus_Normal => p.Picture("ember", .5f).Trail("dot", .2f, Ember).Flies(11),
        ProjectileType.Horus_SmallExplosion => p.Picture("ember", .62f).Trail("flame", .3f, White).Flies(11)
            .Bursts(1, EffectType.Explosion_Small),
        ProjectileType.Horus_LargeExplosion => p.Picture("firebird", 1.1f).Trail("flame", .4f, White).Flies(11)
            .Bursts(1.4f, EffectType.Explosion_Large),
        ProjectileType.Gunnhild => p.Picture("crystal", .48f).Trail("snowflake", .24f, White).Flies(12),
        ProjectileType.SnowBall => p.Picture("snowball", .5f).Trail("dot", .2f, White).Flies(10, spin: 400),
        ProjectileType.SnowBall_Abnormal_1 => Cursed(p, .55f, damage: .4f, seconds: 6, haste: 0),
        ProjectileType.SnowBall_Abnormal_2 => Cursed(p, .6f, damage: .4f, seconds: 6, haste: .15f),
        ProjectileType.SnowBall_Abnormal_3 => Cursed(p, .66f, damage: .6f, seconds: 8, haste: .15f),
        ProjectileType.SnowBall_Abnormal_4 => Cursed(p, .72f, damage: .6f, seconds: 8, haste: .3f),
        ProjectileType.Frigg => p.Picture("pumpkin", .58f).Trail("straw", .3f, White).Flies(10, spin: 500),
        ProjectileType.Heimdall => p.Picture("horn-blast", .8f).Trail("note", .28f, Gold).Flies(11),
        ProjectileType.Meteus => p.Picture("comet", .6f).Trail("star", .26f, White).Flies(12),
        _ => p.Meteor().Followed(EffectType.Meteus_Meteor_Ball).Bursts(2.8f, EffectType.Meteus_Meteor_Area)
            .Thuds(SfxType.Monster_JumpImpact, ShakeType.Large),
    };

    /// <summary>An elite's shot is its kin's, drawn larger and meaner.</summary>
    private static ProjectileDraft OfMonster(ProjectileDraft p) => (p.IsElite ? p.Type - 1 : p.Type) switch
    {
        ProjectileType.Bee_Normal => p.Ranked("stinger", .39f).Flies(11),
        ProjectileType.Troll_Normal => p.Ranked("stone", .63f).Flies(8, spin: 420),
        ProjectileType.Trient_Normal => p.Rises("roots"),
        ProjectileType.Bdragon_Normal => p.Ranked("bone", .75f).Trail("dot", .18f, Venom).Flies(9, spin: 720),
        ProjectileType.Scorpion_Normal => p.Ranked("venom", .52f).Trail("dot", .2f, Venom).Flies(9),
        ProjectileType.Cactus_Normal => p.Ranked("burr", .63f).Flies(10, spin: 600),
        ProjectileType.Penguin_Normal => p.Ranked("slush", .55f).Trail("dot", .18f, Ice).Flies(9, spin: 400),
        ProjectileType.Bigfoot_Normal => p.Ranked("icicle", .52f).Trail("sparkle", .22f, Ice).Flies(10),
        ProjectileType.Ghoul_Normal => p.Rises("grave-hand"),
        ProjectileType.Flamflower_Normal => p.Ranked("fire-bloom", .69f).Trail("dot", .2f, Ember).Flies(8, spin: 500),
        ProjectileType.Salamander_Normal => p.Ranked("lava", .55f).Trail("dot", .22f, Gold).Flies(9),
        ProjectileType.Dragon_Normal => p.Ranked("fireball", .78f).Trail("puff", .36f, Smoke).Flies(10),
        ProjectileType.Golem_Grass_Normal => Boulder(p, "moss-boulder", EffectType.Golem_Grass_Normal),
        ProjectileType.Golem_Desert_Normal => Boulder(p, "sand-boulder", EffectType.Golem_Desert_Normal),
        ProjectileType.Golem_Snow_Normal => Boulder(p, "ice-boulder", EffectType.Golem_Snow_Normal),
        _ => Boulder(p, "magma-boulder", EffectType.Golem_Volcano_Normal),
    };

    private static ProjectileDraft Cursed(ProjectileDraft p, float width, float damage, float seconds, float haste) =>
        p.Picture("cursed-snowball", width).Trail("snowflake", .26f, White).Flies(11, spin: 200)
            .Carries(new SkillData_FDW_Projectile_Abnormal_SnowMan
            {
                abnormalDurationTime = 4, snowManDmgPer = damage, snowManDurationTime = seconds, atkSpdUpValue = haste,
            });

    private static ProjectileDraft Boulder(ProjectileDraft p, string art, EffectType crash) => p.Ranked(art, 1.15f).Drops()
        .Bursts(p.IsElite ? 1.5f : 1.1f, p.IsElite ? crash + 1 : crash)
        .Thuds(SfxType.None, p.IsElite ? ShakeType.Small : ShakeType.None);
}
