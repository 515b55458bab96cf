/*
 * Scans the field's hero list at each check and stops at the first match; the owner is not left
 * out, and an empty list gives false.
 */
namespace Driftward.Game;

/// <summary>Holds while some hero lacks hit points.</summary>
public sealed class SkillData_ActivateCondition_HurtAnyOne : SkillData_ActivateCondition
{
    public override ActivateCondition GetActivateCondition => ActivateCondition.HurtAnyOne;

    public override bool CheckCondition_Func() =>
        FieldSystem_Manager.Instance.GetHeroClassList_Func().Exists(static hero => hero.HealthPoint < hero.HealthPointMax);
}
