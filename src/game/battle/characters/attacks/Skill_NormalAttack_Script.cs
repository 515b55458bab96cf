namespace Driftward.Game;

/// <summary>A character's plain attack, run at each hit event of its attack clip.</summary>
public abstract class Skill_NormalAttack_Script : Skill_Script
{
    /// <summary>The share of the damage that each hit of the clip deals.</summary>
    public float normalAtkDmgReviseValue = 1;

    public override SkillCategory GetSkillCategory => SkillCategory.NormalAttack;

    protected Character_Script Owner => subscribeCharClass!;

    /// <param name="atkCount">The hits in one attack clip; any count but 1 and 2 leaves the share as it is.</param>
    public void SetData_Func(int atkCount)
    {
        if (atkCount is 1 or 2)
            normalAtkDmgReviseValue = 1f / atkCount;
    }

    public abstract void Activate_Func(IFieldSearchable target);

    public abstract void Activate_Func(Vector2 targetPos);

    public bool CheckAttackRange_Func(IFieldSearchable target) =>
        Owner.GetPos_Func().CheckClose_Func(target.GetPos_Func(), Owner.GetAttackRange_Func(target));

    public bool CheckAttackRange_Func(Vector2 targetPos) => Owner.GetPos_Func().CheckClose_Func(targetPos, Owner.AttackRange);

    public override void ReturnPool_Func() =>
        PoolingSystem_Manager.Instance.Despawn_Func(PoolingSystem_Manager.GetPoolingType_Func(GetSkillType), this);

    protected bool CanHit(IFieldSearchable target) => target.IsAlive_Func() && CheckAttackRange_Func(target)
        && target.GetType_Func() is FieldSearchableType.Monster or FieldSearchableType.Hero or FieldSearchableType.AbnormalSummon;

    protected (int Damage, DamagePrintType PrintType) RollHit(float share)
    {
        var isCritical = Owner.TryGetCritDmg_Func(out var damage);
        return ((int)(damage * share), isCritical ? DamagePrintType.CriticalHit : DamagePrintType.NormalHit);
    }
}
