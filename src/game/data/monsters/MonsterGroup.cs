namespace Driftward.Game;

/// <summary>A way of fighting; every world theme has one monster for each.</summary>
public enum MonsterGroup
{
    None = 0,
    MeleeSlime = 10,
    MeleeSlow = 20,
    MeleeStun = 30,
    MeleeAgile = 40,
    MeleePoison = 50,
    MeleeDouble = 60,
    RangeFixed = 70,
    RangeGolem = 80,
    RangeMultiShot = 90,
    RangeDouble = 100,
}
