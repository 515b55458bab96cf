namespace Driftward.Game;

/// <summary>The weapons, numbered as job x 100 + tier x 10. The numbers are stored in saves.</summary>
public enum EquipmentType
{
    None = 0,
    Weapon_Melee_1 = 110,
    Weapon_Melee_2 = 120,
    Weapon_Melee_3 = 130,
    Weapon_Melee_4 = 140,
    Weapon_Tank_1 = 210,
    Weapon_Tank_2 = 220,
    Weapon_Tank_3 = 230,
    Weapon_Tank_4 = 240,
    Weapon_Support_1 = 310,
    Weapon_Support_2 = 320,
    Weapon_Support_3 = 330,
    Weapon_Support_4 = 340,
    Weapon_Ranged_1 = 410,
    Weapon_Ranged_2 = 420,
    Weapon_Ranged_3 = 430,
    Weapon_Ranged_4 = 440,
}
