/*
 * Sets the kinds of benefit that OnceData reads from its row; for Gacha_AllHero it also reads a
 * hero parameter. The numbers are explicit, so a new member shifts no other.
 */
namespace Driftward.Game;

/// <summary>The benefits that are applied once, at purchase.</summary>
public enum OnceType
{
    None = 0,
    Gacha_AllHero = 10,
    Gacha_Pickup = 30,
    Pass = 40,
    IdleGold = 50,
    IdleMeat = 60,
    IdleStar = 70,
    IdleMaxTime = 80,
    PassExpUP = 90,
    LvResetFree = 100,
    Gacha_Equip = 1000,
    Gacha_NewHero = 1010,
    GoldMultiple = 2000,
    MeatMultiple = 2010,
    StarMultiple = 2020,
    ScrollMultiple = 2030,
    EquipKeyMultiple = 2040,
    StoneFireMultiple = 2050,
    StoneIceMultiple = 2060,
    StoneGrassMultiple = 2070,
}
