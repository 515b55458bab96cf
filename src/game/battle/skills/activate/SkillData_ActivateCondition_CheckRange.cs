namespace Driftward.Game;

/// <summary>Holds while the owner's target is within reach.</summary>
public sealed class SkillData_ActivateCondition_CheckRange : SkillData_ActivateCondition
{
    /// <summary>Takes the owner's attack range in place of <see cref="checkRange"/>.</summary>
    public bool isSyncAttackRange = true;

    public float checkRange = 1;

    public override ActivateCondition GetActivateCondition => ActivateCondition.CheckRange;

    public override bool CheckCondition_Func() => Owner.TryGetTarget_Func(out var target)
        && Owner.GetPos_Func().CheckDistance_Func(target.GetPos_Func(), isSyncAttackRange ? Owner.AttackRange : checkRange);
}
