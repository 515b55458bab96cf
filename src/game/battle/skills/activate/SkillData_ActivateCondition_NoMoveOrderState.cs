namespace Driftward.Game;

/// <summary>Holds unless the owner is a hero who has been told to walk somewhere.</summary>
public sealed class SkillData_ActivateCondition_NoMoveOrderState : SkillData_ActivateCondition
{
    public override ActivateCondition GetActivateCondition => ActivateCondition.NoMoveOrderState;

    public override bool CheckCondition_Func() =>
        Owner is not Hero_Script hero || hero.GetOrderState_Func() != Hero_Order.HeroOrderState.MoveOverThere;
}
