/*
 * Describes what each hero's active skill does at a given level. A method receives a draft that
 * knows its level, adds the clip, the conditions, the targets and the function objects, and
 * returns the same draft for HeroSkills to build. ByLevel holds one value for each of the four
 * levels, From adds an object from a level upwards, and comparisons with s.Level switch effects or
 * classes. C# runs an object's initialiser before the call around it, so nested objects reach
 * s.Part ahead of their holder; moving one out or in changes that order.
 */
using static Driftward.Game.SoundDataTable;
using Ranking = Driftward.Game.SkillData_FocusTarget_Character.TargetConditionType;
using ShakeType = Driftward.Game.CameraSystem_Manager.ShakeType;
using ZoneSizeType = Driftward.Game.Zone_Script.ZoneSizeType;

namespace Driftward.Content;

/// <summary>The heroes' active skills. Descriptions read their numbers by class and position, so keep the order of parts.</summary>
internal static class ActiveSkills
{
    /// <summary>A melee skill needs an enemy within its reach, and still lands on one who has walked on during the wind-up.</summary>
    private const float Reach = 3, LandingReach = 4.5f;

    /// <summary>
    /// Level 2 adds the blood sucking, level 3 raises the damage from 3.5 to 5 and changes the
    /// effect, and level 4 adds a DefencePoint change of -.5 for 6 seconds. AutoIf asks for 2.2,
    /// closer than the 3 that If allows.
    /// </summary>
    public static SkillDraft Smash(SkillDraft s) => s.Strikes().If(s.EnemyWithin(Reach)).AutoIf(s.HasTarget(), s.Within(2.2f))
        .On(s.NearestEnemy(LandingReach), [s.Part(new SkillData_Function_Deal
        {
            wayClass = s.AtOnce(), dealValueByAttackDamage = s.ByLevel(3.5f, 3.5f, 5, 5), pushValue = .8f,
            dealEffectOnTarget = s.Level < 3 ? EffectType.Smash : EffectType.Smash_2, castingSfx = SfxType.Skill_Red,
            shakeType = ShakeType.Medium,
            dealAfterFunctionClassArr = [.. s.From(2, () => s.Part(new SkillData_Function_DealAfter_BloodSucking
            {
                suckingValuePer = .3f,
            }))],
            afterFunctionClassArr = [.. s.From(4, () => s.Change(CharStatType.DefencePoint, -.5f, s.Seconds(6)))],
        })]);

    /// <summary>
    /// Level 2 heals two heroes instead of one, level 3 raises the heal from 3 to 4.2 with a new
    /// effect, and level 4 adds .25 Damage for 5 seconds.
    /// </summary>
    public static SkillDraft Heal(SkillDraft s) => s.Invokes().AutoIf(s.SomebodyHurt())
        .On(s.MostWounded(s.ByLevel(1, 2, 2, 2)), [s.Part(new SkillData_Function_Heal
        {
            healValuePer = s.ByLevel(3, 3, 4.2f, 4.2f), effectClass = s.Level < 3 ? EffectType.Nana_Heal : EffectType.Nana_Heal_2,
            healSfxType = SfxType.Skill_Nana, isDontLookAt = true,
            afterFunctionClassArr = [.. s.From(4, () => s.Change(CharStatType.Damage, .25f, s.Seconds(5)))],
        })]);

    /// <summary>
    /// Volley gets functions for the target and the part, not finished objects, so it can make a
    /// separate pair for each shot. The 2 or 3 shots change at level 2, just where GrowingClip
    /// changes the clip, so keep the two in step. Poison comes with level 3 at 2 damage, and level
    /// 4 raises it to 3.5.
    /// </summary>
    public static SkillDraft PenetrateShot(SkillDraft s) => s.Plays(GrowingClip(s), EffectType.PullCharge)
        .If(s.HasTarget())
        .Volley(s.ByLevel(2, 3, 3, 3), s.ThroughTarget, () => s.Part(new SkillData_Function_Deal
        {
            dealValueByAttackDamage = 1.3f, castingSfx = SfxType.Skill_Robin,
            wayClass = s.Part(new SkillData_Function_Deal_Way_Projectile
            {
                projectileType = ProjectileType.Robin_PenetrateShot, penetrationNum = 0,
                abnormalClassArr = [.. s.From(3, () => s.Part(new SkillData_FDW_Projectile_Abnormal_Poison
                {
                    poisonData = new() { poisoningPer = .5f, durationTime = 4, damagePer = s.Level < 4 ? 2 : 3.5f },
                }))],
            }),
        }));

    /// <summary>
    /// One bolt at level 1 and three from level 2, together with the second clip. The target
    /// function asks for a random enemy for each bolt, so bolts may fall on different enemies. The
    /// chance of .4 is set at every level, but the stun beside it is filled in at level 4.
    /// </summary>
    public static SkillDraft Thunder(SkillDraft s) => s.Plays(GrowingClip(s), EffectType.Concentration)
        .If(s.HasTarget())
        .Volley(s.ByLevel(1, 3, 3, 3), () => s.Pick(TargetAlly.Enemy, Ranking.Random), () => s.Part(new SkillData_Function_Deal
        {
            wayClass = s.AtOnce(), dealValueByAttackDamage = s.ByLevel(1.8f, 1.8f, 2.3f, 2.3f), splashDealRange = 1.7f,
            dealEffectOnTarget = s.Level < 3 ? EffectType.Thunder : EffectType.Thunder_2, castingSfx = SfxType.Skill_Thunderer,
            afterActivateConditionClass = s.Chance(.4f), afterFunctionClassArr = s.From(4, () => s.Stun(1.5f)), isDontLookAt = true,
        }));

    /// <summary>
    /// The frozen projectile and the freeze data both begin at level 2, so move their two level
    /// checks together. Levels 2 and 3 freeze with .3 for 1.5, level 4 with .5 for 2, while the
    /// damage rises earlier, at level 3.
    /// </summary>
    public static SkillDraft ThrowBoomerang(SkillDraft s) => s.Strikes().If(s.HasTarget())
        .On(s.ThroughTarget(), [s.Part(new SkillData_Function_Deal
        {
            dealValueByAttackDamage = s.ByLevel(1.4f, 1.4f, 2, 2), castingSfx = SfxType.Skill_Kiba,
            wayClass = s.Part(new SkillData_Function_Deal_Way_Projectile
            {
                projectileType = s.Level < 2 ? ProjectileType.Kiba_ActiveSkill : ProjectileType.Kiba_ActiveSkill_Frozen, penetrationNum = 0,
                abnormalClassArr = [.. s.From(2, () => s.Part(new SkillData_FDW_Projectile_Abnormal_Frozen
                {
                    frozenData = new() { frozenPer = s.Level < 4 ? .3f : .5f, frozenTime = s.Level < 4 ? 1.5f : 2 },
                }))],
            }),
        })]);

    /// <summary>
    /// Summons a shield beside the hero. The shield object is made and filled first, since the
    /// summon function at the end needs it.
    /// </summary>
    public static SkillDraft CallShield(SkillDraft s)
    {
        // One value feeds both the shield's own duration and the finish condition of the summon,
        // so the two end together: 4 seconds up to level 3, then 6.
        var seconds = s.ByLevel(4, 4, 4, 6);
        // Both classes can be held as the plain shield, so the common fields are set once below
        // for either. Only reflectDmgPer belongs to the elite one, which must be set here.
        var shield = s.Part(s.Level < 3
            ? new SkillData_Abnormal_Summon_Shield()
            : new SkillData_Abnormal_Summon_EliteShield { reflectDmgPer = .4f });
        (shield.dmgPer, shield.durationTime, shield.radius, shield.defRate, shield.pushValue) =
            (s.ByLevel(2, 3, 3, 3), seconds, 3.8f, .5f, .4f);
        // Both ends of the spawn range have negative X and Y, so the shield appears slightly off
        // the hero and not on top of it.
        return s.Invokes().AutoIf(s.HasTarget(), s.Within(2.2f)).On(s.Self(), [s.Part(new SkillData_Function_Abnormal_Summon
        {
            summonTypeClass = shield, finishConditionClass = s.Seconds(seconds), castingSfx = SfxType.Skill_Thebe,
            spawnPosRandRange_Min = new Vector2(-1, -.5f), spawnPosRandRange_Max = new Vector2(-.8f, -.4f),
        })]);
    }

    /// <summary>
    /// Sends a healing spirit to the most wounded hero. As with the shield, the summoned object is
    /// prepared before the function that carries it.
    /// </summary>
    public static SkillDraft HorusSpirit(SkillDraft s)
    {
        // Level 2 brings the elite spirit, which also heals within a radius of 4.5: 1 at levels 2
        // and 3, and 2 at level 4. Its plain heal grows separately, from .7 to .8 at level 3.
        var spirit = s.Part(s.Level < 2
            ? new SkillData_Abnormal_Summon_FireSpirit()
            : new SkillData_Abnormal_Summon_EliteFireSpirit { radiusHealPer = s.Level < 4 ? 1 : 2, healRadius = 4.5f });
        (spirit.healPer, spirit.healInterval) = (s.Level < 3 ? .7f : .8f, 1);
        // The status on the target ends after 5 seconds, or 7 from level 3. The spawn point is
        // counted from the Hitted bone, with a small random offset.
        return s.Invokes().AutoIf(s.SomebodyHurt()).On(s.MostWounded(), [s.Part(new SkillData_Function_Abnormal_Summon
        {
            summonTypeClass = spirit, finishConditionClass = s.Seconds(s.Level < 3 ? 5 : 7), castingSfx = SfxType.Skill_Horus,
            spawnPosByCallerCharBoneType = BoneType.Hitted, spawnPosRandRange_Min = new Vector2(.7f, .3f),
            spawnPosRandRange_Max = new Vector2(.9f, .5f),
        })]);
    }

    /// <summary>
    /// A buff on the hero at level 1, joined by a blow around it from level 2.
    /// </summary>
    public static SkillDraft DarkWolf(SkillDraft s)
    {
        // The returned draft is dropped because the draft itself now holds the buff. Level 3
        // raises attackInterval from .7 to 1 and moveSpeed from .3 to .5, and the 5 seconds stay
        // the same.
        s.Invokes(EffectType.DarkWolf_Casting).AutoIf(s.HasTarget(), s.Within(2.2f))
            .On(s.Self(), [s.Part(new SkillData_Function_Abnormal_Anubis_Buff
            {
                attackInterval = s.Level < 3 ? .7f : 1, moveSpeed = s.Level < 3 ? .3f : .5f, finishConditionClass = s.Seconds(5),
                castingSfx = SfxType.Skill_Anubis,
            })]);
        // Level 1 ends here with the buff alone.
        if (s.Level < 2) return s;
        // A second target with its own functions: those within a radius of 3 take 2 times the
        // attack damage, and level 4 adds a stun of 1.5 seconds.
        return s.On(s.Part(new SkillData_FocusTarget_Character_Range { radius = 3 }), [s.Part(new SkillData_Function_Deal
        {
            wayClass = s.AtOnce(), dealValueByAttackDamage = 2, isDontLookAt = true, afterFunctionClassArr = s.From(4, () => s.Stun(1.5f)),
        })]);
    }

    /// <summary>
    /// One object serves the four levels, with 0 for a share that the level does not have yet.
    /// Restoring begins at level 2 with .3 and reaches .55 at level 4, resistance begins at level 3
    /// with .3, and sharePer stays at .5.
    /// </summary>
    public static SkillDraft Sacrifice(SkillDraft s) => s.Invokes(EffectType.Sacrifice_Casting).AutoIf(s.HasTarget(), s.SomebodyHurt())
        .On(s.Self(), [s.Part(new SkillData_Function_Abnormal_Sacrifice_Caller
        {
            sharePer = .5f, dmgRestorePer = s.ByLevel(0, .3f, .3f, .55f), dmgResistPer = s.ByLevel(0, 0, .3f, .3f),
            finishConditionClass = s.Seconds(6), castingSfx = SfxType.Skill_Hathor,
        })]);

    /// <summary>
    /// The throw into the air comes at every level and stands first in the list. From adds nothing
    /// at level 1, then a stun of 1.2 seconds, and of 2 at level 4. The higher damage and the
    /// second effect come with level 3.
    /// </summary>
    public static SkillDraft GlacierCleave(SkillDraft s) => s.Strikes().If(s.EnemyWithin(Reach)).AutoIf(s.HasTarget(), s.Within(2.2f))
        .On(s.NearestEnemy(LandingReach), [s.Part(new SkillData_Function_Deal
        {
            wayClass = s.AtOnce(), dealValueByAttackDamage = s.ByLevel(2.2f, 2.2f, 4, 4), splashDealRange = 2.5f,
            dealEffectOnTarget = s.Level < 3 ? EffectType.SigurdSmash_1 : EffectType.SigurdSmash_2,
            castingSfx = SfxType.Skill_Sigurd, shakeType = ShakeType.Medium,
            afterFunctionClassArr =
            [
                s.Part(new SkillData_Function_AirBorne { height = 1.3f, duration = .6f }),
                .. s.From(2, () => s.Stun(s.Level < 4 ? 1.2f : 2)),
            ],
        })]);

    /// <summary>
    /// Builds up to three steps on the hero itself: the shield, the shout and, from level 2, the
    /// provocation.
    /// </summary>
    public static SkillDraft WarCry(SkillDraft s)
    {
        // The shout's effect and sound sit on the Cure function and not on the shield, so taking
        // Cure out would also silence the skill. The shield grows from 5 to 8 at level 3.
        s.Invokes().AutoIf(s.HasTarget(), s.Within(3))
            .On(s.Self(), [s.Part(new SkillData_Function_Abnormal_ProtectShield
            {
                shieldValuePerByDamage = s.ByLevel(5, 5, 8, 8), finishConditionClass = s.Seconds(6),
                targetOnEff = EffectType.Ragnar_ProtectShieldOn,
            })])
            .On(s.Self(), [s.Part(new SkillData_Function_Cure
            {
                castingEff = EffectType.Shouting, castingSfx = SfxType.Skill_Ragnar, isDontLookAt = true,
            })]);
        // Level 1 has no provocation. Levels 2 and 3 provoke for 3 seconds and level 4 for 5,
        // within the same range of 5.
        return s.Level < 2 ? s : s.On(s.Self(), [s.Part(new SkillData_Function_Abnormal_Provoke
        {
            range = 5, finishConditionClass = s.Seconds(s.Level < 4 ? 3 : 5),
        })]);
    }

    /// <summary>
    /// Sets up a scarecrow that draws enemies to itself. The object is finished before the summon
    /// function takes it.
    /// </summary>
    public static SkillDraft ScareCrow(SkillDraft s)
    {
        // The elite scarecrow from level 2 adds a stun and a push; its stun grows from 1.5 to 2.5
        // at level 4. The provocation values are common to both classes: provokeTime 1.5 is longer
        // than the interval of 1, so one outlasts the wait for the next.
        var crow = s.Part(s.Level < 2
            ? new SkillData_Abnormal_Summon_ScareCrow()
            : new SkillData_Abnormal_Summon_EliteScareCrow { stunTime = s.Level < 4 ? 1.5f : 2.5f, stunRange = 3.3f, pushValue = .8f });
        (crow.hpPer, crow.provokeRange, crow.provokeTime, crow.provokeInterval) = (8, 6.5f, 1.5f, 1);
        // The scarecrow stands for 5 seconds, and for 8 from level 3.
        return s.Invokes(EffectType.Frigg_Act)
            .AutoIf(s.HasTarget(), s.InRange()).On(s.Self(), [s.Part(new SkillData_Function_Abnormal_Summon
        {
            summonTypeClass = crow, finishConditionClass = s.Seconds(s.Level < 3 ? 5 : 8), castingSfx = SfxType.Skill_Frigg,
        })]);
    }

    /// <summary>
    /// At level 1 zoneData is null and the meteor leaves no fire. From level 2 it leaves a wall
    /// worth 1.2, and 2.2 at level 4, while the impact itself grows from 2.4 to 3.4 at level 3.
    /// </summary>
    public static SkillDraft Meteor(SkillDraft s) => s.Invokes().If(s.HasTarget())
        .On(s.NearestEnemy(), [s.Part(new SkillData_Function_Deal
        {
            dealValueByAttackDamage = s.ByLevel(2.4f, 2.4f, 3.4f, 3.4f), castingSfx = SfxType.Skill_Meteus, isDontLookAt = true,
            wayClass = s.Part(new SkillData_Function_Deal_Way_Projectile
            {
                projectileType = ProjectileType.Meteus_Meteor,
                zoneData = s.Level < 2 ? null : FireWall(s, ZoneSizeType.Large, s.Level < 4 ? 1.2f : 2.2f),
            }),
        })]);

    /// <summary>
    /// Lays a healing zone at the most wounded hero. Level 3 raises the total heal from 2.4 to 3.6.
    /// </summary>
    public static SkillDraft Sanctuary(SkillDraft s)
    {
        // From level 2 the zone also freezes, with .2 at levels 2 and 3 and .35 at level 4. The
        // plain zone has no such fields, so they are set here, and the common ones below for
        // either class.
        var zone = s.Part(s.Level < 2
            ? new ExternalZoneData_Sanctuary_1()
            : new ExternalZoneData_Sanctuary_2 { frozenInterval = 1, frozenTime = 1.2f, frozenPropability = s.Level < 4 ? .2f : .35f });
        (zone.sizeType, zone.durationTime, zone.healInterval, zone.healPerTotal) =
            (ZoneSizeType.ExtraLarge, 5, .5f, s.Level < 3 ? 2.4f : 3.6f);
        // The zone travels inside the function, so its fields must be complete by now.
        return s.Invokes(EffectType.Concentration).AutoIf(s.SomebodyHurt())
            .On(s.MostWounded(), [s.Part(new SkillData_Function_SpawnZone
            {
                zoneData = zone, castingSfx = SfxType.Skill_Gunnhild, isDontLookAt = true,
            })]);
    }

    /// <summary>
    /// Leaps at the farthest target. The blow is listed before the change of target, and the fire
    /// wall sits in the separate landing list, filled from level 2 with 1.5 and at level 4 with
    /// 2.8. Level 3 raises the blow from 2.6 to 3.6.
    /// </summary>
    public static SkillDraft BlazingLeap(SkillDraft s) => s.Strikes().If(s.HasTarget())
        .On(s.Part(new SkillData_FocusTarget_Character_Farthest()), [s.Part(new SkillData_Function_Jump
        {
            jumpSpeed = 6, heightRevise = 3, landingArea = 2.4f, castingSfx = SfxType.Skill_Brunhild,
            landingEff = EffectType.Brunhild_Stomp, landingShakeType = ShakeType.Medium,
            landingAfterFieldSearchableType = FieldSearchableType.Monster,
            afterFunctionClassArr =
            [
                s.Part(new SkillData_Function_Deal { wayClass = s.AtOnce(), dealValueByAttackDamage = s.ByLevel(2.6f, 2.6f, 3.6f, 3.6f) }),
                s.Part(new SkillData_Function_TargetChange()),
            ],
            landingAfterFunctionClassArr = [.. s.From(2, () => s.Part(new SkillData_Function_SpawnZone
            {
                zoneData = FireWall(s, ZoneSizeType.Large, s.Level < 4 ? 1.5f : 2.8f), isDontLookAt = true,
            }))],
        })]);

    /// <summary>
    /// The pick leaves out the hero itself, so the skill first checks that another hero is alive;
    /// without that check a lone hero would have nobody to strengthen. The one chosen ally gets
    /// full mana at level 1, a Damage boost from level 2 and a steady heal from level 3. Level 4
    /// lifts the boost from .2 for 5 seconds to .35 for 7.
    /// </summary>
    public static SkillDraft RallyingHorn(SkillDraft s) => s.Invokes(EffectType.Heimdall_Buff)
        .If(s.Part(new SkillData_ActivateCondition_CheckOtherHeroAlive())).AutoIf(s.HasTarget())
        .On(s.Pick(TargetAlly.Ally, Ranking.Stronger, notSelf: true),
        [
            s.Part(new SkillData_Function_ManaHeal
            {
                isChargeMax = true, effectClass = EffectType.Heimdall_ManaHeal, castingSfx = SfxType.Skill_Heimdall,
            }),
            .. s.From(2, () => s.Change(CharStatType.Damage, s.Level < 4 ? .2f : .35f, s.Seconds(s.Level < 4 ? 5 : 7))),
            .. s.From(3, () => s.Part(new SkillData_Function_Abnormal_ContinueHeal
            {
                healInterval = 1, healValuePer = .6f, finishConditionClass = s.Seconds(5),
            })),
        ]);

    /// <summary>Level 2 adds hits, and so takes the hero's second clip.</summary>
    private static AnimationType GrowingClip(SkillDraft s) =>
        s.Level < 2 ? AnimationType.Hero_ActiveSkill_1 : AnimationType.Hero_ActiveSkill_2;

    /// <summary>
    /// The meteor and the leap share this zone, so a new duration here changes both skills. The
    /// caller gives the damage as a total for the whole 4 seconds.
    /// </summary>
    private static ExternalZoneData_FireWall FireWall(SkillDraft s, ZoneSizeType size, float totalDamage) =>
        s.Part(new ExternalZoneData_FireWall { sizeType = size, durationTime = 4, dealDmgTotal = totalDamage });
}
