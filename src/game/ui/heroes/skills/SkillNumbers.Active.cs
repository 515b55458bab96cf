/*
 * Gathers the figures that describe an active skill at one level step and returns them as an
 * object array. OfActive picks a case by skill type and levelIndex, and the properties above it
 * are short paths into the skill data that the cases use. Each path is followed anew at every read
 * and casts to the shape that its skills are expected to have, so a property is fit only for cases
 * whose data has that shape.
 */
using FunctionType = Driftward.Game.SkillData_Function.FunctionType;

namespace Driftward.Game;

internal sealed partial class SkillNumbers
{
    private SkillData_Function_Deal Deal => First<SkillData_Function_Deal>();
    private int DealPercent => Percent(Deal.dealValueByAttackDamage);
    private int GroupCount => Skill().aniCallOrderArr.Length;
    /// <summary>
    /// Holds only for a deal whose wayClass is a projectile; a deal of another kind makes the cast
    /// throw.
    /// </summary>
    private SkillData_Function_Deal_Way_Projectile Shot => (SkillData_Function_Deal_Way_Projectile)Deal.wayClass!;
    private Abnormal_Script.PoisonData Poison => ((SkillData_FDW_Projectile_Abnormal_Poison)Shot.abnormalClassArr[0]).poisonData;
    private SkillData_FDW_Projectile_Abnormal_Frozen FrozenShot => (SkillData_FDW_Projectile_Abnormal_Frozen)Shot.abnormalClassArr[0];
    private SkillData_Abnormal_Summon_Shield Shield => Summoned<SkillData_Abnormal_Summon_Shield>();
    private SkillData_Abnormal_Summon_FireSpirit Spirit => Summoned<SkillData_Abnormal_Summon_FireSpirit>();
    private SkillData_Function_Abnormal_Anubis_Buff Frenzy => First<SkillData_Function_Abnormal_Anubis_Buff>();
    private SkillData_Function_Abnormal_Sacrifice_Caller Sacrifice => First<SkillData_Function_Abnormal_Sacrifice_Caller>();
    private int ShieldPercent => Percent(First<SkillData_Function_Abnormal_ProtectShield>().shieldValuePerByDamage);
    /// <summary>
    /// At the steps other than 0 and 2, OfActive casts this further to
    /// ExternalZoneData_Sanctuary_2, so the zone data must be of that type there.
    /// </summary>
    private ExternalZoneData_Sanctuary_1 Sanctuary => (ExternalZoneData_Sanctuary_1)First<SkillData_Function_SpawnZone>().zoneData;
    /// <summary>
    /// The blow is looked up by its Deal type among what follows Fn(), and not as a function of its
    /// own, so the skill data must chain one there.
    /// </summary>
    private SkillData_Function_Deal LandingBlow => (SkillData_Function_Deal)Fn().GetAfterFunction_Func(FunctionType.Deal)!;

    private ExternalZoneData_FireWall LandingFire => (ExternalZoneData_FireWall)
        ((SkillData_Function_SpawnZone)First<SkillData_Function_Jump>().GetLandingFunction_Func(FunctionType.SpawnZone)!).zoneData;

    /// <summary>
    /// Cases are tried from the top, so an arm with _ for the level takes the steps that the arms
    /// above it leave: Hathor_Active has arms for 0 and 2, so 1 and 3 both give dmgRestorePer. A
    /// pair without an arm, such as Heimdall_Active at 0, gives an empty array. The number of
    /// values differs by step: CallShield gives damage and duration at 0, but duration alone at 3.
    /// Smash at 3 negates the change, so a cut of -0.2 goes to PercentCutOff as 0.2.
    /// </summary>
    private object[] OfActive(SkillType skillType) => (skillType, levelIndex) switch
    {
        (SkillType.Heal, 0 or 2) => [Percent(First<SkillData_Function_Heal>().healValuePer)],
        (SkillType.Heal, 1) => [((SkillData_FocusTarget_Character)Skill().aniCallOrderArr[0].focusTarget!).targetNum],
        (SkillType.Heal, 3) => [Timer(After()), Percent(Change(After()))],

        (SkillType.Thunder, 0 or 2) => [DealPercent],
        (SkillType.Thunder, 1) => [GroupCount],
        (SkillType.Thunder, 3) => [Percent(Chance(Deal.afterActivateConditionClass)), Tenths(Timer(After()))],

        (SkillType.CallShield, 0 or 1) => [Percent(Shield.dmgPer), Tenths(Shield.durationTime)],
        (SkillType.CallShield, 2) => [Percent(Summoned<SkillData_Abnormal_Summon_EliteShield>().reflectDmgPer)],
        (SkillType.CallShield, 3) => [Tenths(Shield.durationTime)],

        (SkillType.Smash, 0) => [DealPercent],
        (SkillType.Smash, 1) => [Percent(((SkillData_Function_DealAfter_BloodSucking)Deal.dealAfterFunctionClassArr[0]).suckingValuePer)],
        (SkillType.Smash, 2) => [PercentCutOff(Deal.dealValueByAttackDamage)],
        (SkillType.Smash, 3) => [Timer(After()), PercentCutOff(-Change(After()))],

        (SkillType.PenetrateShot, 0) => [DealPercent, GroupCount],
        (SkillType.PenetrateShot, 1) => [GroupCount],
        (SkillType.PenetrateShot, 2) => [Percent(Poison.poisoningPer), Tenths(Poison.durationTime), Percent(Poison.damagePer)],
        (SkillType.PenetrateShot, 3) => [Percent(Poison.damagePer)],

        (SkillType.ThrowBoomerang, 0 or 2) => [DealPercent],
        (SkillType.ThrowBoomerang, _) => [Percent(FrozenShot.frozenData.frozenPer), Tenths(FrozenShot.frozenData.frozenTime)],

        (SkillType.HorusSpirit, 0 or 2) => [Timer(Fn()), Percent(Timer(Fn()) * Spirit.healPer / Spirit.healInterval)],
        (SkillType.HorusSpirit, _) => [Percent(Summoned<SkillData_Abnormal_Summon_EliteFireSpirit>().radiusHealPer)],

        (SkillType.DarkWolf, 0) => [Tenths(Timer(Frenzy)), Percent(Frenzy.attackInterval), Percent(Frenzy.moveSpeed)],
        (SkillType.DarkWolf, 1) => [Percent(((SkillData_Function_Deal)Fn(group: 1)).dealValueByAttackDamage)],
        (SkillType.DarkWolf, 2) => [Percent(Frenzy.attackInterval), Percent(Frenzy.moveSpeed)],
        (SkillType.DarkWolf, 3) => [Tenths(Timer(After(group: 1)))],

        (SkillType.Hathor_Active, 0) => [Tenths(Timer(Sacrifice)), Percent(Sacrifice.sharePer)],
        (SkillType.Hathor_Active, 2) => [Percent(Sacrifice.dmgResistPer)],
        (SkillType.Hathor_Active, _) => [Percent(Sacrifice.dmgRestorePer)],

        (SkillType.Sigurd_Active, 0 or 2) => [DealPercent],
        (SkillType.Sigurd_Active, _) => [Tenths(Timer(After(index: 1)))],

        (SkillType.Ragnar_Active, 0) => [Tenths(Timer(Fn())), ShieldPercent],
        (SkillType.Ragnar_Active, 2) => [ShieldPercent],
        (SkillType.Ragnar_Active, _) => [Tenths(Timer(Fn(group: 2)))],

        (SkillType.Frigg_Active, 0) => [Percent(Summoned<SkillData_Abnormal_Summon_ScareCrow>().hpPer), Tenths(Timer(Fn()))],
        (SkillType.Frigg_Active, 2) => [Tenths(Timer(Fn()))],
        (SkillType.Frigg_Active, _) => [Tenths(Summoned<SkillData_Abnormal_Summon_EliteScareCrow>().stunTime)],

        (SkillType.Meteus_Active, 0 or 2) => [DealPercent],
        (SkillType.Meteus_Active, 1) => [Tenths(Shot.zoneData!.durationTime), Percent(Shot.zoneData.dealDmgTotal)],
        (SkillType.Meteus_Active, 3) => [Percent(Shot.zoneData!.dealDmgTotal)],

        (SkillType.Gunnhild_Active, 0) => [Tenths(Sanctuary.durationTime), Percent(Sanctuary.healPerTotal)],
        (SkillType.Gunnhild_Active, 2) => [Percent(Sanctuary.healPerTotal)],
        (SkillType.Gunnhild_Active, _) => [Percent(((ExternalZoneData_Sanctuary_2)Sanctuary).frozenPropability)],

        (SkillType.Brunhild_Active, 0 or 2) => [Percent(LandingBlow.dealValueByAttackDamage)],
        (SkillType.Brunhild_Active, _) => [Percent(LandingFire.dealDmgTotal), Tenths(LandingFire.durationTime)],

        (SkillType.Heimdall_Active, 1 or 3) => [Timer(Fn(function: 1)).ToString_Func(), Percent(Change(Fn(function: 1)))],
        (SkillType.Heimdall_Active, 2) => OfHealing((SkillData_Function_Abnormal_ContinueHeal)Fn(function: 2)),

        _ => [],
    };

    /// <summary>
    /// Healing comes once per interval, so the total is the share healed each time multiplied by
    /// how often it happens: a time of 6 with 0.05 every 0.5 gives 6 * 0.05 / 0.5 = 0.6 before
    /// Percent. The interval must not be zero. HorusSpirit works out its total in the same way.
    /// </summary>
    private static object[] OfHealing(SkillData_Function_Abnormal_ContinueHeal heal) =>
        [Tenths(Timer(heal)), Percent(Timer(heal) * heal.healValuePer / heal.healInterval)];

    private SkillData_Function After(int group = 0, int index = 0) => Fn(group).afterFunctionClassArr[index];

    /// <summary>
    /// T must fit the summon held in the skill data at the current step: CallShield asks for a
    /// SkillData_Abnormal_Summon_Shield at 0 but a SkillData_Abnormal_Summon_EliteShield at 2, and
    /// a mismatch throws.
    /// </summary>
    private T Summoned<T>() where T : SkillData_Abnormal_Summon_Type => (T)First<SkillData_Function_Abnormal_Summon>().summonTypeClass;
}
