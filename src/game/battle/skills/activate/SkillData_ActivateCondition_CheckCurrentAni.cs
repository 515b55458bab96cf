namespace Driftward.Game;

/// <summary>Holds while the owner plays a kind of clip.</summary>
public sealed class SkillData_ActivateCondition_CheckCurrentAni : SkillData_ActivateCondition
{
    public required AnimationType aniType;

    public override ActivateCondition GetActivateCondition => ActivateCondition.CheckCurrentAni;

    public override bool CheckCondition_Func() => Owner.GetCurrentAniState_Func() == aniType;
}
