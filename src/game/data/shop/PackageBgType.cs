namespace Driftward.Game;

/// <summary>The background of a package. Separately marks a package sold outside the shop rotation.</summary>
public enum PackageBgType
{
    None = 0,
    PackBG_Dia = 10,
    PackBG_Fire = 20,
    PackBG_Ice = 30,
    PackBG_Grass = 40,
    PackBG_Epic = 50,
    PackBG_Legend = 60,
    PackBG_Gold = 70,
    PackBG_Meat = 80,
    PackBG_Support = 90,
    PackBG_Ranged = 100,
    PackBG_Tank = 110,
    PackBG_Melee = 120,
    Separately = 1000,
    FrontBG_EquipDungeon = 10000,
    FrontBG_UserLVUP = 10010,
    FrontBG_NewHero = 10020,
}
