namespace Driftward.Game;

/// <summary>Grows with the number of heroes in the stage.</summary>
public sealed class SkillData_F_A_SC_Bonus_HeroNum : SkillData_Function_Abnormal_StatChange_Bonus
{
    public override BonusType GetBonusType => BonusType.AllyHeroNum;

    public override float OnActivate_Func(Character_Script caster, Character_Script target) =>
        bonusValue * StageSystem_Manager.Instance.GetHeroNum_Func();
}
