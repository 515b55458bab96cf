namespace Driftward.Game;

/// <summary>Grows with the share of hit points that the caster has lost.</summary>
public sealed class SkillData_F_A_SC_Bonus_RemainHp : SkillData_Function_Abnormal_StatChange_Bonus
{
    public override BonusType GetBonusType => BonusType.RemainHp;

    public override float OnActivate_Func(Character_Script caster, Character_Script target) =>
        (1 - caster.HealthPointPer) * bonusValue;
}
