namespace Driftward.Game;

/// <summary>A blow that lands at once, when its target is still within reach.</summary>
public sealed class Skill_NormalMeleeAttack_Script : Skill_NormalAttack_Script
{
    public override SkillType GetSkillType => SkillType.NormalAttack_Melee;

    public override void Activate_Func(IFieldSearchable target)
    {
        if (!CanHit(target))
            return;

        var owner = Owner;
        var (damage, printType) = RollHit(normalAtkDmgReviseValue);
        target.OnDamaged_Func(damage, owner, out var realDmg, printType);
        owner.NormalHitTheTarget_Func(target, realDmg);
    }

    /// <summary>A blow at nobody hits nothing.</summary>
    public override void Activate_Func(Vector2 targetPos) { }
}
