namespace Driftward.Game;

/// <summary>A shield that also returns a share of its summoner's damage to the attacker.</summary>
public sealed class SkillData_Abnormal_Summon_EliteShield : SkillData_Abnormal_Summon_Shield
{
    public float reflectDmgPer;

    public override Abnormal_Summon_Script.SummonType GetSummonType => Abnormal_Summon_Script.SummonType.Shield_Elite;
    public float ReflectDmgPer => reflectDmgPer;
}
