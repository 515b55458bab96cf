/*
 * Serves as the key by which a status effect's functions are found: each reports one value as its
 * FunctionType, and Abnormal_Script.GetFunctionClass_Func gives the first match. The numbers are
 * explicit, so reordering the lines changes none.
 */
namespace Driftward.Game;

/// <summary>What a part of a status effect does.</summary>
public enum AbnormalFunctionType
{
    None = 0,
    StatChanger = 10,
    DamagedEventControl = 20,
    Untargetable = 30,
    Provoke = 40,
    ContinuousDeal = 50,
    Unmovable = 60,
    Unhittable = 70,
    LostTarget = 80,
    PauseAnimation = 90,
    DamageShare = 100,
    Unattackable = 110,
    CallNextAbnormal = 120,
    ContinuousHeal_RelativeStat = 130,
    ContinuousHeal = 131,
    ReflectDmg = 140,
    ChangeAtkAni = 150,
    DisperseProjectile = 160,
    ChangeProjectile = 170,
    CallAbnormal = 180,
    DamageResist = 190,
    DamageRestore = 200,
    WhenAttackedCall = 210,
    ProtectShield = 220,
    BloodSucking = 230,
    SnowMan_Curse = 240,
    WorldBossPatternPause = 250,
}
