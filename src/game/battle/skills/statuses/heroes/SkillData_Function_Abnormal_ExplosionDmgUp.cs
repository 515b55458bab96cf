namespace Driftward.Game;

/// <summary>Raises damage. Its status has no pool, so no skill can use it yet.</summary>
public sealed class SkillData_Function_Abnormal_ExplosionDmgUp : SkillData_Function_Abnormal
{
    public float dmgBonus = 1;

    public override AbnormalType GetAbnormalType => AbnormalType.Horus_Psv_Explosion;
    public float DmgBonus => dmgBonus;

    protected override void SetAbnormal_Func(Abnormal_Script effect, Character_Script target) =>
        SetStat(effect, CharStatType.Damage, dmgBonus);
}
