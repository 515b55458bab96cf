/*
 * Keeps a scarecrow's numbers for health and provoking.
 */
namespace Driftward.Game;

/// <summary>A scarecrow that keeps provoking the monsters around it.</summary>
public class SkillData_Abnormal_Summon_ScareCrow : SkillData_Abnormal_Summon_Type
{
    public float hpPer = 1, provokeTime = 1, provokeRange = 1, provokeInterval = 1;

    public override Abnormal_Summon_Script.SummonType GetSummonType => Abnormal_Summon_Script.SummonType.ScareCrow_Normal;
    public float HpPer => hpPer;
    public float ProvokeTime => provokeTime;
    public float ProvokeRange => provokeRange;
    public float ProvokeInterval => provokeInterval;

    /// <summary>
    /// Health comes from the summoner's Damage, not from its health, so a change to that stat also
    /// changes how long the scarecrow stands.
    /// </summary>
    public int GetHpTotal_Func() => OfCasterDamage(hpPer);
}
