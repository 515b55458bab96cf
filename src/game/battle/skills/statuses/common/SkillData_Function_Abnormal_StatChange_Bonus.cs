namespace Driftward.Game;

/// <summary>Scales a stat change by the state of the fight. A factor of 0 calls the change off.</summary>
public abstract class SkillData_Function_Abnormal_StatChange_Bonus : Component
{
    public float bonusValue = 1;

    public enum BonusType
    {
        None = 0,
        AllyHeroNum = 1,
        RemainHp = 10,
    }

    public abstract BonusType GetBonusType { get; }
    public float BonusValue => bonusValue;

    public abstract float OnActivate_Func(Character_Script caster, Character_Script target);
}
