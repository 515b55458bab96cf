namespace Driftward.Game;

/// <summary>A curse that raises a snow man for the shooter where its bearer dies.</summary>
public sealed class SkillData_FDW_Projectile_Abnormal_SnowMan : SkillData_FDW_Projectile_Abnormal
{
    public float abnormalDurationTime = 1, snowManDmgPer = 1, snowManDurationTime = 1, atkSpdUpValue = 1;

    public override AbnormalType GetAbnormalType => AbnormalType.Summon;
    public float AbnormalDurationTime => abnormalDurationTime;
    public float SnowManDmgPer => snowManDmgPer;
    public float SnowManDurationTime => snowManDurationTime;
    public float AtkSpdUpValue => atkSpdUpValue;
}
