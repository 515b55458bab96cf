namespace Driftward.Game;

/// <summary>Holds while some hero lacks hit points.</summary>
public sealed class SkillData_ActivateCondition_HurtAnyOne : SkillData_ActivateCondition
{
    public override ActivateCondition GetActivateCondition => ActivateCondition.HurtAnyOne;

    public override bool CheckCondition_Func() =>
        Array.Exists(SkillField.Side(CharacterType.Hero), static hero => hero.HealthPoint < hero.HealthPointMax);
}
