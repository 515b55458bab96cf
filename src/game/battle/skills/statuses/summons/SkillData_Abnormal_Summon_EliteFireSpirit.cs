namespace Driftward.Game;

/// <summary>A spirit that also heals the heroes around it when it goes.</summary>
public sealed class SkillData_Abnormal_Summon_EliteFireSpirit : SkillData_Abnormal_Summon_FireSpirit
{
    public float radiusHealPer = 1, healRadius = 1;

    public override Abnormal_Summon_Script.SummonType GetSummonType => Abnormal_Summon_Script.SummonType.FireSpirit_Elite;
    public float RadiusHealPer => radiusHealPer;
    public float HealRadius => healRadius;

    public int GetRadiusHealValue_Func() => OfCasterDamage(radiusHealPer);
}
