namespace Driftward.Game;

/// <summary>A shield that strikes and provokes the enemies around it as it lands.</summary>
public class SkillData_Abnormal_Summon_Shield : SkillData_Abnormal_Summon_Type
{
    public float dmgPer = 1, radius = 1, pushValue;

    /// <summary>How long the enemies stay provoked.</summary>
    public float durationTime = 1;

    /// <summary>The share of its summoner's damage that the shield takes instead.</summary>
    public float defRate = 1;

    public override Abnormal_Summon_Script.SummonType GetSummonType => Abnormal_Summon_Script.SummonType.Shield_Normal;
    public float GetDmgPer => dmgPer;
    public float GetDefRate => defRate;
    public float GetRadius => radius;
    public float GetDurationTime => durationTime;
    public float GetPushValue => pushValue;
}
