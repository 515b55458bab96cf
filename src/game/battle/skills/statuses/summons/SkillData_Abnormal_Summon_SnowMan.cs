namespace Driftward.Game;

/// <summary>A snow man, which throws faster for each other one that stands.</summary>
public sealed class SkillData_Abnormal_Summon_SnowMan : SkillData_Abnormal_Summon_Type
{
    public float dmgPer, atkSpdUpValue;

    public override Abnormal_Summon_Script.SummonType GetSummonType => Abnormal_Summon_Script.SummonType.SnowMan;
    public float GetDmgPer => dmgPer;
    public float GetAtkSpdUpValue => atkSpdUpValue;

    public void SetData_Func(float dmgPer, float atkSpdUpValue) => (this.dmgPer, this.atkSpdUpValue) = (dmgPer, atkSpdUpValue);
}
