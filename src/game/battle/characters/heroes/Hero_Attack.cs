/*
 * Adds work on field resources to the common attack by means of a second melee skill, taken from
 * the pool at spawn and given up when death is done. In each override the target's type decides
 * between that skill, with its own range and clip, and the base behaviour. A finished attack on a
 * monster is reported to the hero's orders.
 */
namespace Driftward.Game;

/// <summary>A hero's attack, which can also work a field resource and which fulfils an attack order.</summary>
public sealed class Hero_Attack : Character_Attack
{
    private const float CollectRange = 1.5f;

    private Skill_NormalMeleeAttack_Script? collectAttackClass;

    private Hero_Script Hero => (Hero_Script)charClass;

    public override void Spawn_Func()
    {
        base.Spawn_Func();
        collectAttackClass =
            PoolingSystem_Manager.Instance.Spawn_Func<Skill_NormalMeleeAttack_Script>(PoolingType.Skill_NormalAttack_Melee);
        collectAttackClass?.Subscribed_Func(charClass);
    }

    /// <summary>
    /// A resource is worked from 1.5 away whatever the hero's own range, so a long-ranged hero also
    /// walks up to it.
    /// </summary>
    public override float GetAttackRange_Func(IFieldSearchable target) =>
        target.GetType_Func() == FieldSearchableType.Resource ? CollectRange : base.GetAttackRange_Func(target);

    public override void DeathDone_Func()
    {
        base.DeathDone_Func();
        collectAttackClass?.Deactivate_Func(false);
        collectAttackClass = null;
    }

    protected override void OnAttack_Func(IFieldSearchable? target, Vector2 targetPos)
    {
        if (target?.GetType_Func() == FieldSearchableType.Resource)
        {
            // This branch bypasses the base attack, so it has to report the attack as done itself.
            collectAttackClass?.Activate_Func(target);
            AttackDone_Func(target);
        }
        else
        {
            base.OnAttack_Func(target, targetPos);
        }
    }

    protected override void AttackDone_Func(IFieldSearchable? target)
    {
        base.AttackDone_Func(target);
        // Ends an attack order if this is the ordered monster: the order asks for one attack, not
        // for the kill.
        if (target is Monster_Script monster)
            Hero.SetOrder_AttackBeginMonster_Func(monster);
    }

    protected override void PlayAni_Attack_Func(IFieldSearchable target, AnimationType aniType)
    {
        // Of the other targets' attacks, those made during a skill leave the skill's clip running.
        if (target.GetType_Func() == FieldSearchableType.Resource)
            charClass.PlayAni_Func(AnimationType.Collect);
        else if (!Hero.IsPlayingSkill)
            base.PlayAni_Attack_Func(target, aniType);
    }

    protected override bool CheckIdleAniPlayState_Func(AnimationType aniType) =>
        aniType != AnimationType.Collect && base.CheckIdleAniPlayState_Func(aniType);
}
