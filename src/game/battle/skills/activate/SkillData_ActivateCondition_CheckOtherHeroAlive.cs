namespace Driftward.Game;

/// <summary>Holds while a hero other than the owner is on the field.</summary>
public sealed class SkillData_ActivateCondition_CheckOtherHeroAlive : SkillData_ActivateCondition
{
    public override ActivateCondition GetActivateCondition => ActivateCondition.CharAlive;

    public override bool CheckCondition_Func() => FieldSystem_Manager.Instance.GetHeroClassList_Func().Exists(hero => hero != Owner);
}
