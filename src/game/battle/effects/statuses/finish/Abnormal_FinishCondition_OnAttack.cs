/*
 * Counts the target's normal attacks and ends the effect when the set number is reached. The
 * attack type decides in Watch which event is counted, and both events lead to Count.
 */
using AttackType = Driftward.Game.SkillData_BeginCondition_OnAttack.AttackType;

namespace Driftward.Game;

/// <summary>Ends its effect after a number of the target's normal attacks, begun or landed.</summary>
public sealed class Abnormal_FinishCondition_OnAttack : Abnormal_FinishCondition_Script
{
    private AttackType attackType;
    private int baseCount, currentCount;

    public override FinishCondition GetFinishCondition => FinishCondition.OnAttack;

    public void SetData_OnAttack_Func(AttackType attackType, int baseCount) => (this.attackType, this.baseCount) = (attackType, baseCount);

    protected override void Watch(Character_Script target)
    {
        // The instance is pooled, so a count from an earlier use must not carry over.
        currentCount = 0;
        if (attackType == AttackType.AttackSuccess)
            target.Subscribe_NormalHitTheTarget_Func(CallDel_Hit_Func);
        else if (attackType == AttackType.AttackBegin)
            target.Subscribe_NormalAtkBegin_Func(Count);
    }

    protected override void Unwatch(Character_Script target)
    {
        // Both handlers are removed, so this does not depend on the attack type.
        target.Unsubscribe_NormalHitTheTarget_Func(CallDel_Hit_Func);
        target.Unsubscribe_NormalAtkBegin_Func(Count);
    }

    private void CallDel_Hit_Func(int dmg) => Count();

    private void Count()
    {
        // A baseCount of 3 ends the effect at the third attack; 1 or less ends it at the first.
        if (++currentCount >= baseCount)
            Finished_Func();
    }
}
