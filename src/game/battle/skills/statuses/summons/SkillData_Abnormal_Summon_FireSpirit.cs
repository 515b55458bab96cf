/*
 * Keeps a spirit's healing numbers, and works out the size of a heal from the summoner's damage at
 * the moment of the call.
 */
namespace Driftward.Game;

/// <summary>A spirit that heals the hero it belongs to.</summary>
public class SkillData_Abnormal_Summon_FireSpirit : SkillData_Abnormal_Summon_Type
{
    public float healPer = 1, healInterval = 1;

    public override Abnormal_Summon_Script.SummonType GetSummonType => Abnormal_Summon_Script.SummonType.FireSpirit_Normal;
    public float HealPer => healPer;
    public float HealInterval => healInterval;

    public int GetHealValue_Func() => OfCasterDamage(healPer);
}
