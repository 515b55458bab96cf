/*
 * Gives callers a single place to reach a character's attack, movement, target and mana
 * components, which do the work and hold the state. Most methods only forward; the exceptions are
 * the walking test, the set-up of a normal attack skill and the guard in StopMove_Func. Listeners
 * are kept by the components, in pairs of methods that add and remove the same callback. Movement
 * is also fed from the stats, as a change of move speed arrives through SetMoveSpeed_Func.
 */
using System.Diagnostics.CodeAnalysis;

namespace Driftward.Game;

// What the rest of the game asks of a character's attack, movement, targets and mana.
public abstract partial class Character_Script
{
    public bool IsMoveState => moveClass.IsMoveState;

    /// <summary>False while rooted, and for a chapter boss, which has no speed and gets about by its patterns.</summary>
    public bool CanWalk => MoveSpeed > 0 && !IsAbnormalFunctionState_Func(AbnormalFunctionType.Unmovable);

    /// <summary>Called when an attack clip has played to its end.</summary>
    public virtual void AttackDone_Func() { }

    public bool TryGetCritDmg_Func(out int critDmg) => attackClass.TryGetCritDmg_Func(out critDmg);

    public float GetAttackRange_Func(IFieldSearchable target) => attackClass.GetAttackRange_Func(target);

    /// <summary>
    /// A direct hit names its target and damage; the overload that takes a projectile leaves it to
    /// the attack component to get what it needs from that.
    /// </summary>
    public void NormalHitTheTarget_Func(IFieldSearchable hitTarget, int dmg) => attackClass.NormalHitTheTarget_Func(hitTarget, dmg);

    public void NormalHitTheTarget_Func(Projectile_Script projectile) => attackClass.NormalHitTheTarget_Func(projectile);

    /// <summary>
    /// Takes a skill from the pool that belongs to skillType, fills in its data and hooks it to the
    /// attack events. The skill type must map to a pool of Skill_NormalAttack_Script or a subclass.
    /// </summary>
    public void SubscribeSkill_NormalAttack_Func(SkillType skillType, int atkCnt, ProjectileType projectileType)
    {
        var skill = FieldPool.Take<Skill_NormalAttack_Script>(PoolingSystem_Manager.GetPoolingType_Func(skillType));
        skill.SetData_Func(atkCnt);
        // Only a ranged skill has a use for a projectile type, so one given for any other skill is
        // ignored. With None the second SetData_Func is not called, and the ranged skill keeps the
        // projectile it has.
        if (skill is Skill_NormalRangeAttack_Script ranged && projectileType != ProjectileType.None)
            ranged.SetData_Func(projectileType);
        // Comes after the data, because the attack component may use the skill from here on.
        SubscribeSkill_Attack_Func(skill, callbackSubscribe: true, insertFirst: false);
    }

    public void SubscribeSkill_Attack_Func(Skill_Script skill, bool callbackSubscribe, bool insertFirst) =>
        attackClass.Subscribe_AttackEvent_Func(skill, callbackSubscribe, insertFirst);

    public void UnsubscribeSkill_Attack_Func(Skill_Script skill) => attackClass.Unsubscribe_AttackEvent_Func(skill);

    /// <summary>
    /// Keep the delegate for the matching Unsubscribe method: two lambdas with the same text need
    /// not be equal, so one written anew there may not be found.
    /// </summary>
    public void Subscribe_NormalAtkBegin_Func(Action callback) => attackClass.normalAtkBeginObsClass.Subscribe_Func(callback);

    public void Unsubscribe_NormalAtkBegin_Func(Action callback) => attackClass.normalAtkBeginObsClass.Unsubscribe_Func(callback);

    public void Subscribe_NormalHitTheTarget_Func(Action<int> callback) => attackClass.normalHitTheTargetObsClass.Subscribe_Func(callback);

    public void Unsubscribe_NormalHitTheTarget_Func(Action<int> callback) =>
        attackClass.normalHitTheTargetObsClass.Unsubscribe_Func(callback);

    public void Subscribe_NormalAtkTry_Func(Action callback) => attackClass.normalAtkTryObsClass.Subscribe_Func(callback);

    public void Unsubscribe_NormalAtkTry_Func(Action callback) => attackClass.normalAtkTryObsClass.Unsubscribe_Func(callback);

    public void Subscribe_KillByNormalAtk_Func(Action callback) => attackClass.killByNormalAtkObsClass.Subscribe_Func(callback);

    public void Unsubscribe_KillByNormalAtk_Func(Action callback) => attackClass.killByNormalAtkObsClass.Unsubscribe_Func(callback);

    public void Subscribe_NormalAtkDone_Func(Action callback) => attackClass.normalAtkDoneObsClass.Subscribe_Func(callback);

    public void Unsubscribe_NormalAtkDone_Func(Action callback) => attackClass.normalAtkDoneObsClass.Unsubscribe_Func(callback);

    public void Subscribe_OnSkill_Func(Action callback, int insertID = -1) =>
        attackClass.onSkillObsClass.Subscribe_Func(callback, insertID);

    public void Unsubscribe_OnSkill_Func(Action callback) => attackClass.onSkillObsClass.Unsubscribe_Func(callback);

    public void SetMoveState_Func(Vector2 arrivePos, bool isCheckedVaildPos = false) =>
        moveClass.SetMoveState_Func(arrivePos, isCheckedVaildPos);

    public void SetMoveState_Func(IFieldSearchable target) => moveClass.SetMoveState_Func(target);

    /// <param name="isTargetOrderChange">Puts the target that it was approaching first in its list.</param>
    public void StopMove_Func(bool isTargetOrderChange = true)
    {
        // Only a move under way is interrupted. For a character that stands still this does
        // nothing, and the order of its targets stays as it was, whatever the argument.
        if (IsMoveState)
            moveClass.Interrupt_Func(isTargetOrderChange);
    }

    /// <summary>
    /// Its counterpart is Remove_MoveDone_Func, not an Unsubscribe method as for the other events.
    /// </summary>
    public void Subscribe_MoveDone_Func(Action<bool> callback) => moveClass.Subscribe_MoveDone_Func(callback);

    public void Remove_MoveDone_Func(Action<bool> callback) => moveClass.Remove_MoveDone_Func(callback);

    /// <summary>
    /// Also the Changed hook of moveSpeedClass, so a new value of that stat reaches the move
    /// component at once. A speed set here directly is not written back to the stat: MoveSpeed and
    /// CanWalk don't see it, and the next change of the stat sends its own value over it.
    /// </summary>
    public void SetMoveSpeed_Func(float speed) => moveClass.SetMoveSpeed_Func(speed);

    /// <summary>
    /// The agent is switched on in SpawnDone_Func and off in OnDeath_Func, so what a caller gets
    /// here may be inactive, although the object exists.
    /// </summary>
    public NavAgent_Script GetNavAgent_Func() => navAgent;

    public void AddTarget_Func(IFieldSearchable? target, bool isInsertForced = false) => targetClass.AddTarget_Func(target, isInsertForced);

    public bool TryGetTarget_Func([NotNullWhen(true)] out IFieldSearchable? target) => targetClass.TryGetTarget_Func(out target);

    public bool CheckTargetHave_Func() => targetClass.IsHaveTarget;

    public void ClearTarget_Func(IFieldSearchable target) => targetClass.ClearTarget_Func(target);

    /// <summary>
    /// The form without an argument is the one that DeathDone_Func uses when a life ends.
    /// </summary>
    public void ClearTarget_Func() => targetClass.ClearTarget_Func();

    public void ManaRegen_Func(float value) => manaClass.ManaRegen_Func(value);

    public void ManaRegen_HitTheTarget_Func() => manaClass.NormalHitTheTarget_Func();

    public void ManaRegen_Damaged_Func(int dmg) => manaClass.Damaged_Func(dmg);

    public bool TryExhaust_Func(bool isJustCheck = false) => manaClass.TryExhaust_Func(isJustCheck);

    public bool IsManaCharged_Func() => manaClass.IsManaFull;

    public void Subscribe_ManaChanged_Func(Action<float> callback, bool isCallback = false) =>
        manaClass.Subcribe_CurrentMana_Func(callback, isCallback);

    public void Unsubscribe_ManaChanged_Func(Action<float> callback) => manaClass.Unsubcribe_CurrentMana_Func(callback);

    public void Subscribe_ManaChargeState_Func(Action<bool> callback, bool isCallback = false) =>
        manaClass.Subcribe_ChargeState_Func(callback, isCallback);

    public void Unsubscribe_ManaChargeState_Func(Action<bool> callback) => manaClass.Unsubcribe_ChargeState_Func(callback);
}
